/*
 * Checks how a programme is laid out on the calendar and which issue, if any, the chosen dates
 * raise. `choice` builds the input from bare dates and fixes today at Monday, 2 March 2026, so the
 * results don't depend on the day of the run. The last test goes through `scheduleIssue`, which
 * also weighs the time of day.
 */
import { expect, it } from 'vitest'
import { projectProgrammeSchedule, scheduleIssue } from './programmeSchedule'

const on = '2026-03-02'
const choice = (dates: string[], targetOn?: string) => ({
  programmeId: 'five-kilometre-base',
  sessions: dates.map((date) => ({ date })),
  targetOn,
  on,
})

it('counts the weeks back from a finish date', () => {
  // Eight weeks of three sessions: the first lies 7 * 7 + 2 * 2 = 53 days before the finish.
  const { weeks, startsOn, finishesOn } = projectProgrammeSchedule(choice([], '2026-06-28'))
  expect(weeks.at(-1)?.sessions.map(({ date }) => date)).toEqual(['2026-06-24', '2026-06-26', '2026-06-28'])
  expect([startsOn, finishesOn]).toEqual(['2026-05-06', '2026-06-28'])
})

it('repeats the chosen days and times around the current week', () => {
  const sessions = [{ date: '2026-03-02', time: '06:30' }, { date: '2026-03-05' }]
  // The chosen dates belong to week 2, so week 3 lies 7 days later and week 0 lies 14 days
  // earlier. Week 0 is past without an issue, as only the current week is compared with today.
  const { weeks, issue } = projectProgrammeSchedule({ programmeId: 'general-fitness', currentWeek: 2, sessions, on })
  expect(weeks[3]?.sessions).toEqual([
    { date: '2026-03-09', time: '06:30' },
    { date: '2026-03-12', time: '17:00' },
  ])
  expect(weeks[0]?.sessions[0]?.date).toBe('2026-02-16')
  expect(issue).toBeNull()
})

// 2, 5 and 8 March keep their gaps, but the last is 6 days after the first, where 5 is the most.
it.each([
  [['2026-03-02', '2026-03-04', '2026-03-07'], undefined, null],
  [['2026-03-02', '2026-03-03', '2026-03-06'], undefined, 'spacing'],
  [['2026-03-02', '2026-03-05', '2026-03-08'], undefined, 'spacing'],
  [['2026-03-06', '2026-03-04', '2026-03-02'], undefined, 'spacing'],
  [['2026-03-02', '2026-03-04'], undefined, 'spacing'],
  [['2026-02-30', '2026-03-04', '2026-03-06'], undefined, 'spacing'],
  [['2026-03-01', '2026-03-02', '2026-03-03'], undefined, 'too_soon'],
  [['2026-05-06', '2026-05-08', '2026-05-10'], '2026-06-28', null],
  [['2026-05-06', '2026-05-08', '2026-05-11'], '2026-06-28', 'dates_differ'],
  [['2026-03-02', '2026-03-04', '2026-03-06'], '2026-04-01', 'too_soon'],
])('finds in %j towards %s the issue %s', (dates, targetOn, issue) => {
  expect(projectProgrammeSchedule(choice(dates, targetOn)).issue).toBe(issue)
})

it('calls a time that has passed by its name, unless a finish date is to blame', () => {
  const today = choice(['2026-03-02', '2026-03-04', '2026-03-06'])
  // A session that starts this very minute counts as passed.
  expect([scheduleIssue(today, '16:59'), scheduleIssue(today, '17:00')]).toEqual([null, 'future_time'])
  expect(scheduleIssue(choice(['2026-03-01', '2026-03-03', '2026-03-05']), '08:00')).toBe('future_time')
  expect(scheduleIssue({ ...today, targetOn: '2026-04-01' }, '08:00')).toBe('too_soon')
})
