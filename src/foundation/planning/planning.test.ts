/*
 * Follows a plan from the choice of weekdays to dated sessions: reading days from words, suiting
 * and spreading them, turning a form into a recurrence rule, and estimating how long a session
 * takes. The last tests date whole programmes and put the results through the contract's schema.
 */
import { expect, it } from 'vitest'
import { trainingProgrammes } from '@/contract/programmes/trainingProgrammes'
import { PlanSessionSchema } from '@/contract/workouts/planCommand'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { suitedWeekdays, weekdaysIn } from './preferredDays'
import { recurrenceRule, sessionDatesOrError, spreadWeekdays, weeklySessionDates } from './sessionDates'
import { sessionDurationEstimate } from './sessionDuration'
import { datedPlanSessions, trainingPlanFromProgramme } from './trainingPlanTemplate'

const { text } = englishFormatting

// Days count as neighbours across the end of the week too: 7 and 1 are refused, 7 and 2 are not. A
// repeated day and an empty list are refused as well, and so are three days where `maxSessions`
// isn't given.
it.each([
  [[1, 2], {}, true],
  [[1, 4], {}, false],
  [[7, 2], {}, false],
  [[1, 3, 7], { maxSessions: 3 }, true],
  [[1, 2, 4, 5], { maxSessions: 4, consecutive: true }, false],
  [[3, 3], { consecutive: true }, true],
  [[], {}, true],
  [[1, 3, 5], {}, true],
])('the weekdays %j with %j are refused: %s', (weekdays, options, error) => {
  expect(weeklySessionDates('2026-01-07', '18:00', weekdays, options).error).toBe(error)
})

it('spreads sessions over the week, and turns a form into a rule', () => {
  // The list begins with the starting day, hence 6 before 2. Of seven days in a circle no more
  // than three can lie apart, so four sessions become three unless consecutive days are allowed.
  expect([spreadWeekdays(6, 2, false), spreadWeekdays(1, 4, false), spreadWeekdays(1, 4, true)]).toEqual([
    [6, 2],
    [1, 3, 5],
    [1, 2, 4, 5],
  ])
  // The frequency `weekdays` stands for Monday to Friday, whatever the form's own list says;
  // `until` counts only when `ends` is `date`.
  const form = { frequency: 'weekdays' as const, interval: 2, until: '2026-01-01', weekdays: [7] }
  expect(recurrenceRule({ ...form, ends: 'never' })).toEqual({
    frequency: 'weekly',
    interval: 2,
    weekdays: [1, 2, 3, 4, 5],
  })
  // The rule ends on 1 January, before the start on the 7th, so no date is left.
  expect(sessionDatesOrError('2026-01-07', '18:00', recurrenceRule({ ...form, ends: 'date' }))).toEqual({
    dates: [],
    error: true,
  })
})

// English and German words are both read, and a range may run over the end of the week: Friday to
// Monday gives 5, 6, 7 and 1, returned in ascending order. Days that are ruled out by "not" or
// "außer" don't count.
it.each([
  [
    ['Tuesday', 'Sat'],
    [2, 6],
  ],
  [['Mo, Mi und Fr'], [1, 3, 5]],
  [
    ['Montags bis mittwochs', 'am Wochenende'],
    [1, 2, 3, 6, 7],
  ],
  [['Fri–Mon'], [1, 5, 6, 7]],
  [['Not on Sundays', 'außer Dienstag', 'After work'], []],
])('reads the weekdays of %j', (words, days) => {
  expect(weekdaysIn(words)).toEqual(days)
})

// The days are listed from Wednesday on, so Tuesday comes last in 4, 6, 2. Of the preferred 1, 2,
// 3 only 3 and 1 are kept, with 5 as the third day; where consecutive days are allowed, 6 and 7
// both stay.
it.each([
  [[], false, [3, 5, 7]],
  [[2, 6], false, [4, 6, 2]],
  // The three in a row leave no rest between them.
  [[1, 2, 3], false, [3, 5, 1]],
  [[6, 7], true, [3, 6, 7]],
])('suits three days from Wednesday on to %j', (preferred, consecutive, days) => {
  expect(suitedWeekdays(3, 3, consecutive, preferred)).toEqual(days)
})

it('estimates sets by their repetitions and rest, and timed ones by their time', () => {
  const set = (fieldCode: string, value: number) => ({ values: [{ fieldCode, value }] })
  expect(
    sessionDurationEstimate({
      restSeconds: 90,
      entries: [set('repetitions', 10), set('duration', 45), set('weight', 5)],
    }),
  ).toBe(130 + 45 + 120)
})

it('lets the workouts take turns across weeks that begin on the start date', () => {
  const template = trainingPlanFromProgramme('express_strength', text)
  const { sessions } = datedPlanSessions(template, '2026-01-07', '18:00', [1, 3, 5])
  const first = template.weeks[0]?.sessions[0]?.title
  expect(sessions.map(({ title }) => (title === first ? 'A' : 'B')).join('')).toBe('ABABABABABAB')
  expect(sessions.slice(2, 4)).toMatchObject([
    { scheduledFor: { date: '2026-01-12' }, notes: expect.stringMatching(/^Week 1\n\n/) },
    { scheduledFor: { date: '2026-01-14' }, notes: expect.stringMatching(/^Week 2\n\n/) },
  ])
})

it.each(trainingProgrammes.map(({ id }) => id))(
  '%s has all its texts, and can be planned on the proposed days',
  (id) => {
    const template = trainingPlanFromProgramme(id, text)
    const { minDays, consecutive } = template.schedule
    const { sessions } = datedPlanSessions(
      template,
      '2026-01-05',
      '18:00',
      spreadWeekdays(1, Math.min(minDays, 4), consecutive).concat(minDays > 4 ? 6 : []),
    )
    expect(JSON.stringify(template)).not.toContain('climbingPlans.')
    expect(PlanSessionSchema.array().parse(sessions)).toHaveLength(4 * minDays)
  },
)
