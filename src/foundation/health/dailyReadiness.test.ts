/*
 * Feeds invented mornings through `recoveryCheck` and looks at the readiness estimate that comes
 * out. The helpers each build one part of a morning, and a test spreads or combines them; what a
 * morning leaves out is filled in by `evidenceOf`. The first table looks at one factor at a time,
 * the second at the score, band and profile together. The remaining tests hold the comparison key,
 * the handling of clock changes and the refusal of a foreign model.
 */
import { expect, it } from 'vitest'
import type { ReadinessComponent } from '@/contract/reads/readiness'
import { addDays } from '@/foundation/dates/dayKeys'
import { instantAt, zoneOffsetAt } from '@/foundation/dates/wallClock'
import {
  daysAgo,
  energyOf,
  evidenceOf,
  heartOf,
  loadOf,
  type Morning,
  nightOn,
  nightsOf,
  overviewOf,
  periodOn,
  times,
  today,
} from '@tests/support/recoveryEvidence'
import { estimateDailyReadiness } from './dailyReadiness'
import { recoveryCheck } from './recoveryCheck'

const estimateOf = (morning: Morning) => recoveryCheck(evidenceOf(morning)).estimate
const slept = (...minutes: number[]): Morning => ({ sleep: overviewOf(nightsOf(...minutes)) })
const wentToBed = (...starts: string[]): Morning => ({
  sleep: overviewOf(starts.map((start, back) => nightOn(daysAgo(back), periodOn(daysAgo(back), 450, {}, start)))),
})
/**
 * The slice drops today from the usual nights, as the night under test takes its place; four
 * earlier ones remain.
 */
const lastNight = (more: Parameters<typeof periodOn>[2]): Morning => ({
  sleep: overviewOf([nightOn(today, periodOn(today, 500, more)), ...nightsOf(...times(5, 450)).slice(1)]),
})
const unstaged = lastNight({ asleepMinutes: null, stages: [], issues: ['incomplete_stages'] })
/**
 * Today's value comes first, then seven earlier days at 60.
 */
const heart = (value: number) => heartOf(value, ...times(7, 60))

// Null points mean that the factor is left out, which differs from 0. A usual night of 600 minutes
// is capped at 540, so 465 is 75 short and costs 10; a usual 420 is raised to 450, so 375 is 75
// short as well. A rating of 4 on a reversed scale from 1 to 5 lies a quarter of the way up, and 2
// × 0.25 − 1 gives half the weight as a loss. A load ratio of 1.625 is halfway from 1.25 to 2, and
// a single earlier week halves its cost again.
it.each<[ReadinessComponent, string, Morning, number | null, string]>([
  ['sleep', 'the reference', slept(450), 0, 'available'],
  ['sleep', 'ten hours', slept(630), 20, 'available'],
  ['sleep', 'five hours', slept(300), -20, 'available'],
  ['sleep', 'a long usual night counts as nine hours', slept(465, ...times(10, 600)), -10, 'available'],
  ['sleep', 'a short usual night is no excuse', slept(375, ...times(10, 420)), -10, 'available'],
  ['sleep', 'six earlier nights are no baseline', slept(450, ...times(6, 600)), 0, 'available'],
  ['sleep', 'without stages', unstaged, 0, 'estimated'],
  ['sleep', 'contradictory', lastNight({ issues: ['conflicting_stages'] }), null, 'partial'],
  ['sleep', 'of yesterday', { sleep: overviewOf([nightOn(daysAgo(1))]) }, null, 'stale'],
  ['timing', 'three nights', wentToBed('22:00', '22:00', '22:00'), null, 'baseline'],
  ['timing', 'around midnight', wentToBed('00:10', '23:50', '23:50', '23:50'), 0, 'available'],
  ['timing', '90 minutes late', wentToBed('23:30', '22:00', '22:00', '22:00'), -2, 'available'],
  ['timing', 'an estimated night', unstaged, null, 'estimated'],
  ['hrv', '15% lower', { hrv: heart(51) }, -1.25, 'available'],
  ['hrv', 'higher', { hrv: heart(90) }, 0, 'available'],
  ['hrv', 'within a wide spread', { hrv: heartOf(46, 40, 50, 50, 60, 70, 70, 80) }, 0, 'available'],
  ['pulse', 'three times the tolerance', { pulse: heart(69) }, -5, 'available'],
  ['pulse', 'lower', { pulse: heart(45) }, 0, 'available'],
  ['energy', 'at the top', { energy: energyOf(5) }, 20, 'available'],
  ['energy', 'on a reversed scale', { energy: energyOf(4, { higherIsBetter: false }) }, -10, 'available'],
  ['energy', 'off its scale', { energy: energyOf(6) }, null, 'unsupported'],
  ['energy', '13 hours old', { energy: energyOf(5), asOf: `${today}T20:00:00Z` }, null, 'stale'],
  ['energy', 'of last evening', { energy: energyOf(5, { on: `${daysAgo(1)}T23:00:00Z` }) }, null, 'stale'],
  ['activity', 'up to 125%', { loads: [loadOf(1.25)] }, 0, 'available'],
  ['activity', 'the steepest rise', { loads: [loadOf(1.625), loadOf(3)] }, -10, 'available'],
  ['activity', 'one earlier week', { loads: [loadOf(1.625, { baselineWeeks: 1 })] }, -2.5, 'estimated'],
  ['activity', 'without a ratio', { loads: [loadOf(null)] }, null, 'partial'],
  ['activity', 'of yesterday', { loads: [loadOf(2)], asOf: `${daysAgo(-1)}T01:00:00Z` }, null, 'stale'],
])('weighs %s: %s', (code, _, morning, points, reason) => {
  expect(estimateOf(morning).factors.find((factor) => factor.code === code)).toMatchObject({ points, reason })
})

const rated = { energy: energyOf(3) }

// The sums start from a reference of 60, and the band follows the rounded score. With an energy of
// 1 the score loses 20, and 3.75 missing minutes of sleep take another 0.5: 39.5 becomes 40, which
// is already mixed. At the other edge 70.5 extra minutes add 9.4, and 69.4 becomes 69, which is
// not yet favorable. Training load alone gives no score, and neither does a morning without usable
// sleep.
it.each<[Morning, number | null, string, string | null]>([
  [{ loads: [loadOf(2)] }, null, 'unavailable', null],
  [{ ...rated, hrv: heart(60), sleep: null }, null, 'unavailable', null],
  [{ ...rated, hrv: heart(60), sleep: overviewOf(nightsOf(450), { knownMinor: true }) }, null, 'unavailable', null],
  [{ energy: energyOf(5) }, 80, 'favorable', 'sleep_check_in'],
  [{ hrv: heart(51) }, 59, 'mixed', 'sleep_heart'],
  [{ energy: energyOf(1), pulse: heart(60), ...slept(446.25) }, 40, 'mixed', 'sleep_heart_check_in'],
  [{ ...rated, ...slept(520.5) }, 69, 'mixed', 'sleep_check_in'],
  [{ energy: energyOf(1), pulse: heart(60), loads: [loadOf(2)] }, 30, 'limited', 'full'],
])('scores morning %#', (morning, score, band, profile) => {
  expect(estimateOf(morning)).toMatchObject({ score, band, profile })
})

it('keeps the form of the comparison key, which saved days carry', () => {
  // The load of strength is given first and comes out second, since the key sorts its loads. The
  // single earlier week shows as the last flag of endurance.
  const loads = [loadOf(1), { ...loadOf(1, { baselineWeeks: 1 }), kind: 'endurance' as const }]
  expect(JSON.parse(estimateOf({ ...rated, hrv: heart(60), loads }).comparisonKey ?? '')).toEqual([
    'daily_readiness_v1',
    'full',
    ['sleep', 'hrv', 'energy', 'activity'],
    'asleep',
    'polar',
    false,
    '["Watch","Strap","Night","Asleep"]',
    null,
    [1, 5, true],
    [
      ['endurance', false, false, true],
      ['strength', false, false, false],
    ],
  ])
})

it.each([
  ['the clocks went forward', '2026-03-29', 'Europe/Berlin'],
  ['the clocks went back', '2026-10-25', 'Europe/Berlin'],
  ['the last night was spent in another zone', '2026-03-10', 'Europe/Lisbon'],
])('sees no shift in the same bedtime by the clock when %s', (_, last, lastZone) => {
  const nights = [0, 1, 2, 3].map((back) => {
    const [date, zone] = [addDays(last, -back), back === 0 ? lastZone : 'Europe/Berlin']
    const [startedAt, endedAt] = [instantAt(addDays(date, -1), '23:00', zone), instantAt(date, '07:00', zone)]
    // Taken at each end of the night, because the clocks may change between bedtime and waking.
    const offsets = {
      startZoneOffsetSeconds: zoneOffsetAt(startedAt, zone),
      endZoneOffsetSeconds: zoneOffsetAt(endedAt, zone),
    }
    return nightOn(date, periodOn(date, 450, { startedAt, endedAt, ...offsets }))
  })
  // The instants differ by an hour in UTC, yet the bedtime on the local clock is 23:00 each night,
  // so both distances must be 0.
  const estimate = estimateOf({ asOf: `${last}T09:00:00Z`, timezone: 'Europe/Berlin', sleep: overviewOf(nights) })
  expect(estimate).toMatchObject({ date: last, regularityMinutes: 0, latestShiftMinutes: 0 })
})

it('refuses the input of another model', () => {
  // A snapshot is a complete input, so changing its model is enough to reach the check.
  const input = { ...estimateOf({}).snapshot, model: 'daily_readiness_v2' }
  expect(() => estimateDailyReadiness(input)).toThrow('Unsupported daily readiness model')
})
