/*
 * Checks the helpers shared by activity streams: telling an empty sample from one with zeros,
 * converting pace to speed, and finding the nearest point without reaching across a break.
 */
import { expect, it } from 'vitest'
import type { ActivityChart } from '@/contract/endurance/activities'
import { ActivitySampleSchema } from '@/contract/endurance/activityDetail'
import { isEmptyStreamSample, nearestStreamSample, paceSeriesFromSpeed } from './activityStream'

// Zero is a reading and so is `moving: false`; a sample is empty only when its fields are null.
it.each([
  [{}, true],
  [{ speedMetersPerSecond: null }, true],
  [{ speedMetersPerSecond: 0 }, false],
  [{ moving: false }, false],
  [{ heartRate: 0 }, false],
  [{ latitude: 0, longitude: 0 }, false],
])('takes a sample with %j for empty: %s', (values, empty) => {
  expect(isEmptyStreamSample(ActivitySampleSchema.parse({ elapsedMilliseconds: 0, ...values }))).toBe(empty)
})

it('turns pace into speed and leaves everything else alone', () => {
  const point = (value: number | null, notMoving = false) => ({
    elapsedMilliseconds: 0,
    value,
    breakBefore: true,
    paceBasis: null,
    notMoving,
  })
  const heartRate = { metric: 'heartRate' as const, sampleCount: 1, points: [point(140)] }
  const paces = [point(250), point(300), point(0), point(-5), point(null), point(400, true)]
  const chart: ActivityChart = {
    sampleCount: 6,
    durationMilliseconds: 6000,
    series: [heartRate, { metric: 'pace', sampleCount: 6, points: paces }],
  }
  // Compared again at the end to prove that the conversion leaves its input untouched.
  const original = structuredClone(chart)
  // A pace of zero or below has no speed and becomes null, while a stop becomes 0 even where it
  // carries a value, as 400 does here.
  const speeds = [point(4), point(1000 / 300), point(null), point(null), point(null), point(0, true)]
  expect(paceSeriesFromSpeed(chart)).toEqual({
    ...original,
    series: [heartRate, { metric: 'pace', sampleCount: 6, points: speeds }],
  })
  expect(chart).toEqual(original)
})

// At 15,000 two points are equally near and the earlier wins. 50,000 is exactly 30 seconds past
// the last point and still accepted. 30,000 is only 20 seconds from a point, yet it lies inside a
// break and finds nothing, while a time exactly on either edge of the break finds its point.
it.each([
  [[0, 10_000, 20_000], 14_999, 10_000],
  [[0, 10_000, 20_000], 15_000, 10_000],
  [[0, 10_000, 20_000], 50_000, 20_000],
  [[0, 10_000, 20_000], 50_001, undefined],
  [[0, 10_000, 20_000], -5000, 0],
  [[0, 10_000, -60_000], 30_000, undefined],
  [[0, 10_000, -60_000], 10_000, 10_000],
  [[0, 10_000, -60_000], 45_000, undefined],
  [[0, 10_000, -60_000], 60_000, 60_000],
  [[], 0, undefined],
])('finds in %j (a break before negative ones) near %d: %s', (times, time, nearest) => {
  const points = times.map((at) => ({ elapsedMilliseconds: Math.abs(at), breakBefore: at < 0 }))
  expect(nearestStreamSample(points, time)?.elapsedMilliseconds).toBe(nearest)
})
