/*
 * Pins down how `sleepNight` turns recorded periods into time asleep, time awake, local clock
 * times and a weekly summary. The cases are built with shared helpers and concentrate on the
 * borders between measured, estimated and unusable data.
 */
import { expect, it } from 'vitest'
import type { SleepPeriod } from '@/contract/reads/sleep'
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import { daysAgo, periodOn, today } from '@tests/support/recoveryEvidence'
import { awakeMinutes, localDateAndMinute, nightAsleepMinutes, sleepDuration, sleepWeekSummary } from './sleepNight'

const { Unknown, Awake, OutOfBed, Deep, AwakeInBed } = SleepStage
const stages = (...given: [SleepStage, number][]) => given.map(([stage, minutes]) => ({ stage, minutes }))
/**
 * Taken from a period of 420 minutes but placed in one of 480, so an expected 420 can come only
 * from the session's own duration.
 */
const reportedAsleep = periodOn(today, 420).sessions.map((session) => ({ ...session, durationKind: 'asleep' as const }))

// The estimates count nine tenths of the unexplained time: 480 − 200 − 30 leaves 250, and 200 +
// 225 is 425; with no stages at all, 480 × 0.9 is 432.
it.each<[string, Partial<SleepPeriod>, number, string]>([
  ['measured', { asleepMinutes: 380 }, 380, 'sleep.overview.asleep'],
  [
    'partly staged',
    { asleepMinutes: 200, issues: ['incomplete_stages'], stages: stages([Awake, 30]) },
    425,
    'sleep.overview.estimatedAsleep',
  ],
  ['unstaged', { asleepMinutes: null, stages: [] }, 432, 'sleep.overview.estimatedAsleep'],
  ['reported by the source', { asleepMinutes: null, sessions: reportedAsleep }, 420, 'sleep.overview.asleep'],
  ['contradictory', { asleepMinutes: 300, issues: ['conflicting_stages'] }, 480, 'sleep.sessionDuration'],
  ['mismatched', { asleepMinutes: 300, issues: ['duration_mismatch'] }, 480, 'sleep.sessionDuration'],
])('tells the duration of eight recorded hours: %s', (_, period, minutes, label) => {
  const estimated = label.includes('estimated')
  expect(sleepDuration(periodOn(today, 480, period))).toEqual({ minutes, label, estimated })
})

// The nap without stages adds 30 × 0.9 = 27 minutes to the 400, and its estimate marks the whole
// sum as estimated.
it('adds up the periods of a night, unless one of them is contradictory', () => {
  const night = periodOn(today, 400)
  const nap = periodOn(today, 30, { asleepMinutes: null, stages: [] })
  expect(nightAsleepMinutes([night, nap])).toEqual({ minutes: 427, estimated: true })
  expect(nightAsleepMinutes([night, { ...nap, issues: ['conflicting_stages'] }])).toBeNull()
  expect(nightAsleepMinutes([])).toBeNull()
})

// A known stage of zero minutes is no evidence, so the last case gives null and not 0.
it.each([
  [stages([Awake, 12], [AwakeInBed, 5], [OutOfBed, 3], [Deep, 80]), 20],
  [stages([Deep, 80]), 0],
  [stages([Unknown, 80], [Awake, 0]), null],
])('counts the time awake only where stages are known: %j', (given, expected) => {
  expect(awakeMinutes({ stages: given })).toBe(expected)
})

// An offset of zero must count as an offset: falling back to Berlin would move 23:30 to 00:30 on
// the next day.
it.each([
  ['its own offset', '2026-03-09T23:30:00Z', 3600, '2026-03-10', 30],
  ['another zone than the account', '2026-03-10T04:10:00Z', -18_000, '2026-03-09', 1390],
  ['an offset of zero', '2026-03-09T23:30:00Z', 0, '2026-03-09', 1410],
  ['before the clocks go forward', '2026-03-29T00:59:00Z', null, '2026-03-29', 119],
  ['after they went forward', '2026-03-29T01:00:00Z', null, '2026-03-29', 180],
  ['after they went back', '2026-10-25T01:00:00Z', null, '2026-10-25', 120],
])('reads the clock of a recording: %s', (_, instant, offset, date, minutes) => {
  expect(localDateAndMinute(instant, offset, 'Europe/Berlin')).toEqual({ date, minutes })
})

// The thirteen nights lie 2 to 14 days back, one short of enough. Today, a zero and a night 31
// days back don't fill the gap, but one exactly 30 days back does: seven sevens and seven eights
// have the median 7.5.
it('knows the usual night from fourteen earlier ones of the last thirty days', () => {
  const earlier = Array.from({ length: 13 }, (_, index) => ({ date: daysAgo(index + 2), value: index < 7 ? 7 : 8 }))
  const uncounted = [
    { date: today, value: 9 },
    { date: daysAgo(1), value: 0 },
    { date: daysAgo(31), value: 8 },
  ]
  const week = sleepWeekSummary([...earlier, ...uncounted], today)
  expect(week.usualHours).toBeNull()
  expect(week.nights.map(({ hours }) => hours)).toEqual([7, 7, 7, 7, 7, null, 9])
  expect(sleepWeekSummary([...earlier, { date: daysAgo(30), value: 8 }], today).usualHours).toBe(7.5)
})
