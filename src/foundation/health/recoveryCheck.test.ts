/*
 * Runs `recoveryCheck` on made-up mornings and checks its flags, its recommendation and the
 * signals behind them. Each morning names just what differs from an ordinary one, so a case shows
 * the effect of that one change. The later tests cover freshness, the choice between kinds of
 * sleep evidence, naps, and instants written with different offsets.
 */
import { expect, it } from 'vitest'
import {
  daysAgo,
  energyOf,
  evidenceOf,
  heartOf,
  loadOf,
  type Morning,
  musclesOf,
  nightOn,
  nightsOf,
  overviewOf,
  periodOn,
  readingOf,
  thisMorning,
  times,
  today,
} from '@tests/support/recoveryEvidence'
import { recoveryCheck } from './recoveryCheck'

const checkOf = (morning: Morning) => recoveryCheck(evidenceOf(morning))
/**
 * The first number is last night and the others go back from there: 430 after nights of 495 is 65
 * minutes short, while after nights of 480 it is 50 and passes.
 */
const slept = (...minutes: number[]): Morning => ({ sleep: overviewOf(nightsOf(...minutes)) })
/**
 * 410 minutes would count as short, so the cases built on this show that an incomplete recording
 * raises no flag.
 */
const lastNight = (more: Parameters<typeof periodOn>[2]) => overviewOf([nightOn(today, periodOn(today, 410, more))])
/**
 * Seven days of one value stand against earlier days of 55. With two earlier days there is no
 * usual value and hence no change.
 */
const weekOf = (value: number, earlierDays = 28) => heartOf(...times(7, value), ...times(earlierDays, 55))
/**
 * A single 75 among values of 55 lifts the week's average only to about 57.9, so these cases turn
 * on the latest value alone.
 */
const lastOf = (value: number) => heartOf(value, ...times(34, 55))
/**
 * Their median is 60 and their median deviation 10, so a reading of 75 lies within the wide
 * spread, though it stands out against a steady 55.
 */
const swinging = [50, 70, 50, 70, 60, 50, 70]
const muscles = musclesOf({ Lats: 'high' })

it.each<[string, Morning, string[], string]>([
  ['nothing unusual', {}, [], 'warm_up'],
  ['low energy', { energy: energyOf(2) }, ['energy'], 'ease'],
  ['low energy two days ago', { energy: energyOf(2, { on: `${daysAgo(2)}T20:00:00Z` }) }, [], 'warm_up'],
  ['under seven hours', slept(410), ['sleep'], 'sleep'],
  ['an hour less than usual', slept(430, 495, 495, 495), ['sleep'], 'sleep'],
  ['50 minutes less than usual', slept(430, 480, 480, 480), [], 'warm_up'],
  ['a short recording', { sleep: lastNight({ asleepMinutes: null }) }, [], 'warm_up'],
  ['a short part of a night', { sleep: lastNight({ issues: ['incomplete_stages'] }) }, [], 'warm_up'],
  ['a rising load', { loads: [loadOf(1.5)] }, ['training'], 'hold'],
  ['a rise against unknown weeks', { loads: [loadOf(2, { baselineMissingEntries: undefined })] }, [], 'warm_up'],
  ['a short night and a rise', { ...slept(410), loads: [loadOf(1.5)] }, ['sleep', 'training'], 'ease'],
  [
    'a short night and a muscle',
    { ...slept(410), muscles: musclesOf({ Lats: 'high' }) },
    ['sleep', 'muscles'],
    'alternate',
  ],
  ['a higher pulse', { pulse: weekOf(60) }, ['heart'], 'check'],
  ['a slightly higher pulse', { pulse: weekOf(57) }, [], 'warm_up'],
  ['a higher pulse than on two days', { pulse: weekOf(60, 2) }, [], 'warm_up'],
  ['a lower variability', { hrv: weekOf(49) }, ['heart'], 'check'],
  ['a higher variability', { hrv: weekOf(70) }, [], 'warm_up'],
  ['one night with a pulse of 75', { pulse: lastOf(75) }, ['heart'], 'ease'],
  ['one night with half the variability', { hrv: lastOf(27) }, ['heart'], 'ease'],
  ['one such night beside a loaded muscle', { pulse: lastOf(75), muscles }, ['heart', 'muscles'], 'ease'],
  ['one night with a pulse of 60', { pulse: lastOf(60) }, [], 'warm_up'],
  ['one night with a low pulse', { pulse: lastOf(40) }, [], 'warm_up'],
  ['such a night two days ago', { pulse: heartOf(55, 55, 75, ...times(32, 55)) }, [], 'warm_up'],
  ['a pulse of 75 that is within the spread', { pulse: heartOf(75, ...times(6, 60), ...swinging) }, [], 'warm_up'],
])('recommends after %s', (_, morning, flags, recommendation) => {
  // The arrays must match in full and in order, so the flags are expected in the order of
  // `recoverySignalCodes`.
  expect(checkOf(morning)).toMatchObject({ flags, recommendation })
})

it('counts only current evidence as available', () => {
  const old = weekOf(40)
  // Dropping the three newest points leaves a latest reading that is too old. Its 40 against 55
  // would otherwise count as a change. Muscles are available although none is loaded.
  const check = checkOf({ hrv: { ...old, points: old.points.slice(3) }, muscles: musclesOf({}), sleep: null })
  expect(check).toMatchObject({ available: ['muscles'], flags: [], heart: [{ fresh: false, changed: false }] })
})

it('prefers a reported duration to a bare recording of that day, and a measured night to both', () => {
  const legacyReadings = [{ recordId: 1, observedAt: thisMorning, durationMinutes: 390 }]
  // With null the night has just its recorded span, so the reported 390 minutes win; with 400 the
  // night itself wins.
  const signalOf = (asleepMinutes: number | null) =>
    checkOf({ sleep: { ...lastNight({ asleepMinutes }), legacyReadings } }).sleep
  expect(signalOf(null)).toMatchObject({ basis: 'reported', minutes: 390 })
  expect(signalOf(400)).toMatchObject({ basis: 'asleep', minutes: 400, score: 80 })
})

it('adds a nap to the night once it has ended', () => {
  const sleep = overviewOf([{ ...nightOn(today), additional: [periodOn(today, 30, {}, '11:00')] }])
  expect(checkOf({ sleep }).sleep?.minutes).toBe(450)
  // By noon the nap is over, and 450 + 30 gives 480; the check before it leaves the nap out.
  expect(checkOf({ sleep, asOf: `${today}T12:00:00Z` }).sleep?.minutes).toBe(480)
})

it('finds the latest by instant, whatever offset it is written in', () => {
  // In UTC these are 05:00 and 07:00, the reverse of their order as text.
  const [earlier, later] = [`${today}T14:00:00+09:00`, `${today}T02:00:00-05:00`]
  const pulse = heartOf(readingOf(0, 70, { observedAt: later }), readingOf(0, 40, { observedAt: earlier }))
  // Both readings fall on one day, so the average is the newer 70 and not the mean of the two.
  expect(checkOf({ pulse }).heart[0]).toMatchObject({ latest: { value: 70 }, average: 70 })

  const legacyReadings = [
    { recordId: 1, observedAt: later, durationMinutes: 400 },
    { recordId: 2, observedAt: earlier, durationMinutes: 300 },
  ]
  expect(checkOf({ sleep: overviewOf([], { legacyReadings }) }).sleep?.minutes).toBe(400)

  const night = nightOn(today, periodOn(today, 400, { endedAt: earlier }))
  const sleep = overviewOf([{ ...night, additional: [periodOn(today, 30, { endedAt: later })] }])
  // The nap ends after the night, so its end is the signal's instant, in the offset it was written
  // with.
  expect(checkOf({ sleep }).sleep?.observedAt).toBe(later)
})
