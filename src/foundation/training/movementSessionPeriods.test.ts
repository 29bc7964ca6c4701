/*
 * Checks how sessions are reduced to movement and then added up over weeks and blocks of seven
 * days. The helpers build one session whose own metrics differ from the sums of its exercises, so
 * each result shows which source was used.
 */
import { expect, it } from 'vitest'
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { type ActivityPeriod, type MeasuredSession, MovementSessionPeriods } from './movementSessionPeriods'

const periods = new MovementSessionPeriods()
const exact = (value: number) => ({ value, lower: null, upper: null })
const exercise = (domainCode: SessionDomain, seconds: number, energy: number | null = null) => ({
  domainCode,
  values: [{ fieldCode: 'duration', value: seconds }],
  entries: [],
  energy: energy === null ? null : exact(energy),
})
/**
 * 60 minutes and 260 of energy for the whole session, unlike anything the exercises below add up
 * to.
 */
const metrics = [
  { metricCode: 'duration', ...exact(60) },
  { metricCode: 'active_energy', ...exact(260), recordingMethod: 'derived', uncertaintyKind: 'unknown' as const },
]
/**
 * 23:30 UTC on 3 March is already 4 March in Berlin, hence the dates expected below.
 */
const activityOf = (...exercises: MeasuredSession['exercises']) =>
  periods.sessions({
    sessions: [{ recordId: 1, occurredAt: '2026-03-03T23:30:00Z', title: '', exercises, metrics }],
    asOf: '2026-03-05T00:00:00Z',
    timezone: 'Europe/Berlin',
  })

it('counts only the movement of a session', () => {
  expect(activityOf(exercise('mindfulness', 600))).toEqual([])
  // 1800 seconds make 30 minutes; the 60 of the session would include the mindfulness, and its
  // energy is withheld likewise.
  expect(activityOf(exercise('movement', 1800), exercise('mindfulness', 600))).toMatchObject([
    { date: '2026-03-04', mixedDomains: true, minutes: { value: 30 }, energy: null },
  ])
})

it('takes the session’s energy where that of its exercises is incomplete', () => {
  // One exercise lacks its energy, so 260 replaces the known 200. The minutes come from the
  // session, not from the 2 seconds.
  expect(activityOf(exercise('movement', 1, 200), exercise('movement', 1))).toMatchObject([
    { minutes: { value: 60 }, energy: { value: 260, estimated: true } },
  ])
})

it('adds independent uncertainties by their squares, and invents none', () => {
  const session = { recordId: 1, date: '2026-03-04', minutes: { value: 30, lower: 25, upper: 35 } }
  const [week] = periods.weeks([session, { ...session, energy: exact(100) }], '2026-03-04', '2026-03-08')
  // Twice 30 ± 5 gives a spread of √(25 + 25) ≈ 7.07 around 60. The shared date is one active day.
  expect(week).toMatchObject({
    activeDays: 1,
    minutes: { value: 60, lower: expect.closeTo(52.93), upper: expect.closeTo(67.07) },
    energy: { ...exact(100), partial: true },
    sessionsWithEnergy: 1,
  })
})

it('cuts calendar weeks at the last day, and keeps only whole blocks of seven days', () => {
  const spans = (list: ActivityPeriod[]) =>
    list.map(({ startsOn, endsOn }) => `${startsOn.slice(8)}-${endsOn.slice(8)}`)
  expect(spans(periods.weeks([], '2026-03-04', '2026-03-10'))).toEqual(['02-08', '09-10'])
  // A block before 4 March would start on 25 February, ahead of the first day, so it is dropped.
  expect(spans(periods.sevenDayPeriods([], '2026-03-01', '2026-03-10'))).toEqual(['04-10'])
})
