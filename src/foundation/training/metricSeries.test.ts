/*
 * Checks the series that exerciseMetricSeries makes from a history: the points of each field, the
 * comparisons between like setups, and the policy that names period and chart. The cases go from
 * lifts and bodyweight sets through hangs and holds to walks and runs, because each kind groups
 * its entries differently: by session, by single effort, by day or by weighted mean.
 */
import { describe, expect, it } from 'vitest'
import { historyOf, inMarch, type Told } from '@tests/support/exerciseHistories'
import type { ExerciseHistory } from '../history/exerciseHistory'
import { exerciseMetricSeries, type MetricPoint } from './metricSeries'

/**
 * A missing series fails the test here with its code, instead of later as an access to undefined.
 */
const seriesOf = (history: ExerciseHistory, code: string) =>
  exerciseMetricSeries(history).find(({ field }) => field.code === code) ?? expect.fail(`No series of ${code}`)
const valuesOf = ({ points }: { points: readonly MetricPoint[] }) => points.map(({ value }) => value)
const set = (weight: number, repetitions: number) => ({ weight, repetitions })

describe('a lift', () => {
  // The later session is listed first, so the expected points also prove the sorting by time.
  const history = historyOf('back_squat', inMarch(9, [set(62.5, 8), set(70, 5)]), inMarch(2, [set(55, 8), set(60, 8)]))

  it('has a point for each set, and compares each setup session by session', () => {
    const weight = seriesOf(history, 'weight')
    expect(valuesOf(weight)).toEqual([55, 60, 62.5, 70])
    // Sets of 8 and the set of 5 are different setups, so they are never compared. Within a setup
    // each session gives its heaviest set: 60 out of 55 and 60, then 62.5.
    expect(weight.comparisons?.map(valuesOf)).toEqual([[60, 62.5], [70]])
    expect(weight.comparisons?.[0]?.policy).toMatchObject({ period: 'session', chart: 'line' })
    // The point keeps both sets it was drawn from, not just the heavier one.
    expect(weight.comparisons?.[0]?.points[0]?.records.map(({ entryIndex }) => entryIndex)).toEqual([0, 1])
  })

  it('keys its repetitions by weight, and tells variants apart', () => {
    // Four different weights make four setups, each with its own repetitions.
    expect(seriesOf(history, 'repetitions').comparisons).toHaveLength(4)
    const varied = historyOf(
      'back_squat',
      inMarch(2, [set(60, 8)]),
      inMarch(3, [set(60, 8)], {}, { variantCode: 'paused' }),
    )
    // Weight and repetitions are the same in both sessions, so only the variant can separate them.
    expect(seriesOf(varied, 'weight').comparisons?.map(({ setup }) => setup.variantCode)).toEqual([null, 'paused'])
  })

  it('orders by instant, not by text, and leaves out a time that cannot be read', () => {
    // The weight also serves as the day argument, and it shows in the result which session a point
    // came from.
    const at = (occurredAt: string, weight: number) => inMarch(weight, [set(weight, 5)], {}, { occurredAt })
    // 10:00+02:00 is 08:00 UTC and so comes before 09:30Z, although as text it would sort after
    // it.
    const mixed = historyOf(
      'back_squat',
      at('2026-03-02T09:30:00Z', 2),
      at('2026-03-02T10:00:00+02:00', 1),
      at('soon', 3),
    )
    expect(valuesOf(seriesOf(mixed, 'weight'))).toEqual([1, 2])
  })
})

describe('a bodyweight exercise', () => {
  const plain = inMarch(2, [{ repetitions: 8 }, { repetitions: 9, resistance_mode: 'assisted', assistance_load: 10 }])
  const codes = (history: ExerciseHistory) => exerciseMetricSeries(history).map(({ field }) => field.code)

  it('charts its added load, first, once there is one; plain sets count as 0 and assisted ones not at all', () => {
    expect(codes(historyOf('pull_up', plain))).not.toContain('added_load')
    const loaded = historyOf('pull_up', plain, inMarch(4, [{ repetitions: 5, added_load: 5 }]))
    // Three sets are recorded but only two points come out: the plain set as 0 and the loaded one
    // as 5. The assisted set would be wrong as 0, since it was easier than a plain one.
    expect(codes(loaded)[0]).toBe('added_load')
    expect(valuesOf(seriesOf(loaded, 'added_load'))).toEqual([0, 5])
  })

  // A mode that changes the load needs its amount as well: added_load and assisted are complete
  // only with a value, while bodyweight needs none. With no mode stated, the setup is incomplete.
  it.each<[Told, boolean]>([
    [{ resistance_mode: 'bodyweight' }, true],
    [{ resistance_mode: 'added_load' }, false],
    [{ resistance_mode: 'added_load', added_load: 5 }, true],
    [{ resistance_mode: 'assisted' }, false],
    [{ resistance_mode: 'assisted', assistance_load: 10 }, true],
    [{}, false],
  ])('has a complete setup with %o: %s', (told, complete) => {
    const [point] = seriesOf(historyOf('pull_up', inMarch(2, [{ repetitions: 5, ...told }])), 'repetitions').points
    expect(point?.setup?.complete).toBe(complete)
  })
})

// The edge must belong to the hand in use: edge_depth_right does not complete a left-handed hang.
// Without an arm configuration even a plain edge_depth is not enough.
it.each<[Told, boolean]>([
  [{ arm_configuration: 'one_arm_right', edge_depth_right: 20 }, true],
  [{ arm_configuration: 'one_arm_left', edge_depth_right: 20 }, false],
  [{ arm_configuration: 'two_arms', edge_depth: 20 }, true],
  [{ edge_depth: 20 }, false],
])('knows the edge of a hang with %o: %s', (told, complete) => {
  const all = {
    grip_type: 'half_crimp',
    resistance_mode: 'bodyweight',
    hang_duration: 7,
    repetitions: 6,
    rest_duration: 3,
    ...told,
  }
  const [point] = seriesOf(historyOf('hangboard_repeaters', inMarch(2, [all], all)), 'hang_duration').points
  expect(point?.setup?.complete).toBe(complete)
})

it('keeps each effort of a hold, even within a complete setup', () => {
  const hold = (duration: number) => ({ duration, resistance_mode: 'bodyweight' })
  const { comparisons } = seriesOf(historyOf('plank', inMarch(2, [hold(40), hold(45)])), 'duration')
  // Both efforts share a setup and a session, where a lift would keep only its best; a hold keeps
  // 40 and 45.
  expect(comparisons?.map(valuesOf)).toEqual([[40, 45]])
})

it('adds up the walks of a day, and counts those that lack the value', () => {
  const walk = (sessionId: number, told: Told) => inMarch(2, [told], {}, { sessionId })
  const history = historyOf(
    'walking_session',
    walk(1, { distance: 2000 }),
    walk(2, { distance: 1500 }),
    walk(3, { duration: 600 }),
  )
  const { points, policy } = seriesOf(history, 'distance')
  expect(policy).toMatchObject({ period: 'day', chart: 'bars' })
  // The distances add up to 2000 + 1500 = 3500. The third walk has only a duration, so it adds
  // nothing to the value but still appears among the sessions and in the total of 3. The point
  // stands for a day, so occurredAt is a day key.
  expect(points).toMatchObject([
    { value: 3500, occurredAt: '2026-03-02', sessionIds: [1, 2, 3], coverage: { complete: 2, total: 3 } },
  ])
})

it('weights heart rates by their time, and shows them one by one when a time is missing', () => {
  const rates = (...sections: Told[]) =>
    valuesOf(seriesOf(historyOf('easy_run', inMarch(2, sections)), 'average_heart_rate'))
  // Weighted by time this is (120 × 600 + 160 × 1800) / 2400 = 150, where a plain mean would give
  // 140.
  expect(rates({ average_heart_rate: 120, duration: 600 }, { average_heart_rate: 160, duration: 1800 })).toEqual([150])
  // One section without a duration is enough to rule out weighting, so both rates stay as points
  // of their own.
  expect(rates({ average_heart_rate: 120 }, { average_heart_rate: 160, duration: 1800 })).toEqual([120, 160])
  expect(rates({ average_heart_rate: 120 })).toEqual([120])
})
