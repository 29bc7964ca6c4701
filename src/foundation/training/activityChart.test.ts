/*
 * Exercises the chart builder from samples to drawn points: stops, gaps and breaks in a short
 * series, thinning of a long one, and reading a value at a moment between points.
 */
import { expect, it } from 'vitest'
import { type ActivitySample, ActivitySampleSchema } from '@/contract/endurance/activityDetail'
import { buildActivityChart, chartValuesAt } from './activityChart'

/**
 * The schema fills fields left out with null, which is what makes `at(1)` a sample of nothing.
 */
const at = (seconds: number, values: Partial<ActivitySample> = {}) =>
  ActivitySampleSchema.parse({ elapsedMilliseconds: seconds * 1000, ...values })
/**
 * 4 m/s becomes 1000 / 4 = 250 seconds per kilometre, the value expected in the pace lines below.
 */
const speed = { speedMetersPerSecond: 4 }
/** The values of the first series, with a bar before each break. */
const lineOf = (...samples: ActivitySample[]) =>
  buildActivityChart(samples)
    .series[0]?.points.map(
      ({ value, breakBefore, notMoving }) => `${breakBefore ? '| ' : ''}${notMoving ? 'stop' : value}`,
    )
    .join(' ')

// A silence of 30 seconds still joins two points while 31 breaks them. A break flagged on a sample
// that has no speed must wait for the next pace point instead of being lost.
it.each([
  ['no samples', [], undefined],
  [
    'stops',
    [at(0, speed), at(1, { speedMetersPerSecond: 0 }), at(2, { moving: false }), at(3, speed)],
    '250 stop stop 250',
  ],
  ['a sample of nothing', [at(0, speed), at(1), at(2, speed)], '250 null | 250'],
  ['silences', [at(0, { heartRate: 1 }), at(30, { heartRate: 2 }), at(61, { heartRate: 3 })], '1 2 | 3'],
  ['a break on another series', [at(0, speed), at(1, { heartRate: 1, breakBefore: true }), at(2, speed)], '250 | 250'],
])('draws %s', (_, samples, line) => {
  expect(lineOf(...samples)).toBe(line)
})

it('thins a long series, and keeps its ends, its peak, its dip and its break', () => {
  const rates: Record<number, number> = { 7001: 199, 9002: 60 }
  const samples = Array.from({ length: 20_000 }, (_, second) =>
    at(second, { heartRate: rates[second] ?? 140, breakBefore: second === 12_345 }),
  )
  // With the default limit of 600 a bucket spans 101 samples. The sample at 12,345 is no landmark
  // of its bucket, so its break must move on to the next kept point, at 12,423.
  const [{ points, sampleCount } = expect.fail('No series')] = buildActivityChart(samples).series
  expect(sampleCount).toBe(20_000)
  expect(points.length).toBeLessThanOrEqual(600)
  expect(points.map((point) => point.elapsedMilliseconds / 1000)).toEqual(
    expect.arrayContaining([0, 7001, 9002, 19_999]),
  )
  expect(points.filter(({ breakBefore }) => breakBefore)).toEqual([
    points.find((point) => point.elapsedMilliseconds >= 12_345_000),
  ])
})

// Second 4 is within five seconds of a point and takes it as it is; second 6 lies 6/20 of the way
// from 100 to 120. Second 40 falls in a silence of 40 seconds, and second 66 is too far past the
// end.
it.each([
  [4, { value: 100, elapsedMilliseconds: 0 }],
  [6, { value: 106, elapsedMilliseconds: 6000, interpolated: true }],
  [40, undefined],
  [66, undefined],
])('reads second %i', (second, reading) => {
  const chart = buildActivityChart([at(0, { heartRate: 100 }), at(20, { heartRate: 120 }), at(60, { heartRate: 90 })])
  expect([chartValuesAt(chart, second * 1000).heartRate]).toMatchObject([reading])
})
