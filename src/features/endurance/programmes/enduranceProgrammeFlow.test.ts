/*
 * Checks the programme flow from opening it in a mode to the command it would send. Each test sets
 * choices directly on the flow and then reads `canSubmit`, the planned sessions or the command.
 * The clock and the time zone are fixed, so the expected dates hold on any day.
 */
import { randomUUID } from 'node:crypto'
import { expect, it } from 'vitest'
import { EnduranceProgrammeCommandSchema, enduranceProgrammeSession } from '@/contract/endurance/programmes'
import type { EnduranceProgrammeState, EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { EnduranceProgrammeFlow, type ProgrammeFlowMode } from './enduranceProgrammeFlow'
import { programmeWeekSummary } from './programmeTexts'

const programmeId = 'five-kilometre-base'

/**
 * Without `run` no programme is under way; an empty object gives an active one in week 1. The
 * evidence defaults to three linked sessions and none skipped, and the last planned session is on
 * 6 March at 06:30.
 */
function opened(mode: ProgrammeFlowMode, run?: Partial<EnduranceProgrammeState['run']>, linked = 3, skipped = 0) {
  const read: EnduranceTrainingRead = {
    routines: [],
    sessions: [],
    evidence: { linkedSessionCount: linked, skippedSessionCount: skipped, recordIds: [] },
    programme: run && {
      planId: 7,
      revision: 4,
      run: { programmeId, week: 1, status: 'active', reduced: false, ...run },
      sessions: [{ date: '2026-03-06', time: '06:30' }],
    },
  }
  // Still the first of March in UTC.
  const flow = new EnduranceProgrammeFlow(() => '2026-03-01T23:30:00Z', 'Europe/Berlin')
  flow.open(programmeId, mode, read)
  return flow
}

/**
 * Parsing against the contract makes a malformed command fail the test; null means that the flow
 * is not ready to send one.
 */
function commandOf(flow: EnduranceProgrammeFlow) {
  const command = flow.command(randomUUID())
  return command && EnduranceProgrammeCommandSchema.parse(command)
}

it('starts tomorrow at the chosen time, once the person says it fits and no other programme runs', () => {
  const flow = opened('preview')
  expect(commandOf(flow)).toBeNull()
  Object.assign(flow, { eligible: true, time: '07:15' })
  // In Berlin it is already 00:30 on 2 March, so tomorrow is the 3rd, and the sessions follow two
  // days apart.
  expect(commandOf(flow)).toMatchObject({
    action: 'start',
    calendar: null,
    sessions: ['2026-03-03', '2026-03-05', '2026-03-07'].map((date) => ({ date, time: '07:15' })),
  })
  expect(Object.assign(flow, { time: '' }).canSubmit).toBe(false)
  // The empty run is an active programme, which blocks a start even though the person is eligible.
  expect(Object.assign(opened('preview', {}), { eligible: true }).canSubmit).toBe(false)
})

it('aims at a race goal until the finish date is cleared', () => {
  const flow = Object.assign(opened('preview'), { eligible: true })
  flow.chooseGoal({ goalId: 3, goalRevisionId: 5, raceOn: '2026-06-28' })
  expect(commandOf(flow)).toMatchObject({ calendar: { targetOn: '2026-06-28', goalId: 3, goalRevisionId: 5 } })
  // 6 May is 53 days before the race: seven weeks, plus the four days between a stage's first and
  // third session.
  expect(flow.sessions[0]?.date).toBe('2026-05-06')
  // There is no month 13, so this date blocks submitting until the goal is cleared.
  flow.useFinishDate('2026-13-01')
  expect(flow.canSubmit).toBe(false)
  flow.chooseGoal(null)
  expect(commandOf(flow)).toMatchObject({ calendar: null })
})

// Advancing passes with a comfortable response, three linked sessions and none skipped; one change
// to any of these blocks it. An interrupted week may be reduced even with nothing linked.
// Discomfort allows a pause but no repeat, a missing response blocks, and a resume cannot pause.
it.each([
  ['review', 'comfortable', 'advance', 3, 0, true],
  ['review', 'comfortable', 'advance', 2, 0, false],
  ['review', 'comfortable', 'advance', 3, 1, false],
  ['review', 'demanding', 'advance', 3, 0, false],
  ['review', 'interrupted', 'reduce', 0, 3, true],
  ['review', '', 'repeat', 3, 0, false],
  ['review', 'discomfort', 'repeat', 3, 0, false],
  ['review', 'discomfort', 'pause', 3, 0, true],
  ['resume', 'discomfort', 'pause', 3, 0, false],
] as const)('%s, felt %s, %s with %i linked and %i skipped: %s', (mode, response, decision, linked, skipped, may) => {
  expect(Object.assign(opened(mode, {}, linked, skipped), { response, decision }).canSubmit).toBe(may)
})

it('schedules after a day of rest, and sends no dates to pause or to finish', () => {
  const plan = { action: 'review', planId: 7, expectedRevision: 4, response: 'comfortable' }
  const reviewed = (week: number, choices: Partial<EnduranceProgrammeFlow>) =>
    commandOf(Object.assign(opened('review', { week }), { response: 'comfortable' }, choices))
  // The last session was on the 6th, so the 7th stays free and the next stage starts on the 8th,
  // at the time used before.
  expect(reviewed(1, { notes: 'Windy' })).toMatchObject({
    ...plan,
    notes: 'Windy',
    sessions: ['2026-03-08', '2026-03-10', '2026-03-12'].map((date) => ({ date, time: '06:30' })),
  })
  expect(reviewed(1, { decision: 'pause' })).toEqual({ ...plan, decision: 'pause', requestId: expect.any(String) })
  // Week 7 is the last stage, counted from 0, so advancing from it finishes the programme and the
  // command has no sessions.
  expect(reviewed(7, { decision: 'advance' })).toEqual({ ...plan, decision: 'advance', requestId: expect.any(String) })
})

// The run is in week 1. Repeating keeps its stage and its reduced state, reducing switches that
// state on, and advancing shows stage 2 in full. A preview shows stage 0 in full, whatever the run
// says.
it.each([
  ['resume', 'repeat', true, 1, true],
  ['review', 'repeat', true, 1, true],
  ['review', 'reduce', false, 1, true],
  ['review', 'advance', true, 2, false],
  ['preview', 'repeat', true, 0, false],
] as const)(
  'shows for %s and %s (reduced before: %s) stage %i, reduced: %s',
  (mode, decision, reduced, week, shown) => {
    const flow = Object.assign(opened(mode, { reduced }), { decision })
    expect(flow.runs[1]).toEqual(enduranceProgrammeSession(programmeId, week, 1, shown))
  },
)

it('sums a stage up by time, and its race by distance', () => {
  const summaries = opened('preview').programme.weeks.map((week) => programmeWeekSummary(week, englishFormatting))
  // The final stage ends in the race, whose summary gives 5 km where the other two sessions give
  // minutes.
  expect(summaries.at(-1)).toMatch(/^Session 1: \d+ min · Session 2: \d+ min · Session 3: 5 km$/)
})
