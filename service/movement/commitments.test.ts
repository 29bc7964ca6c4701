/*
 * Runs the commitments through a real service with an in-memory database and a fixed clock, from
 * recorded sessions to the judged result. The helpers record sessions and set a target, and the
 * tests then compare current values, past periods and goal evaluations with sums that can be
 * checked by hand. Today is Wednesday 13 March 2024 throughout, so the current week runs from the
 * 11th to the 17th, and the expected days and verdicts depend on that.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import type { z } from 'zod'
import { type ActivityEvidenceSchema, ActivityTargetRuleSchema } from '@/contract/records/activityTargets'
import { GoalIndicatorSchema } from '@/contract/records/goal'
import { changeGoalStatus, goalKind } from '../goals/goals'
import { setGoal } from '../demo/demoGoals'
import { goalsInSnapshot } from '../goals/goalsInSnapshot'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { activityTargetKind } from './activityRules'
import { commitmentsOf } from './commitments'
import { profileCommitments } from './profileCommitments'
import { chosenOnKind, dailyActivityTargets } from '../profile/activityTargets'
import { demoPeople } from '../demo/people'
import { Service } from '../service'

let service: Service
let workspace: Workspace
// A new database and person for each test keep record ids and sessions from leaking between tests.
// Noon in UTC is 13:00 in Zurich, so both agree on the day.
beforeEach(() => {
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Zurich' }))
})
// The service made in beforeEach owns the database, so it is closed after each test.
afterEach(() => service.close())

/**
 * Turns a plain object into the list of field values that an entry takes: { repetitions: 5 }
 * becomes one value with fieldCode repetitions.
 */
const told = (values: Record<string, number | string>) => ({
  values: Object.entries(values).map(([fieldCode, value]) => ({ fieldCode, value })),
})

/**
 * Records one session with a single exercise, one entry for each object passed. At 10:00 UTC the
 * local day in Zurich is the same as the day given.
 */
function done(day: string, exerciseCode: string, ...entries: Record<string, number | string>[]): void {
  recordSession(workspace, {
    startedAt: `${day}T10:00:00Z`,
    exercises: [{ exerciseCode, values: [], entries: entries.map(told) }],
  })
}

/**
 * Parsing fills in what the rule leaves out, such as the weekly period. The default day is the
 * Monday of the current week, so no past week is judged unless a test passes an earlier one.
 * Targets are listed before goal indicators, so the first commitment is this target as long as it
 * is the only one.
 */
function committed(rule: z.input<typeof ActivityTargetRuleSchema>, since = '2024-03-11') {
  workspace.add(activityTargetKind, `${since}T10:00:00Z`, {
    label: 'Target',
    rule: ActivityTargetRuleSchema.parse(rule),
  })
  return commitmentsOf(workspace, 'movement')[0]
}

// The squats fall one in the week of 19 February, two in that of the 26th (3 March is its Sunday),
// one in that of 4 March and one in the current week. The target was set on the 21st, which makes
// the first week partial, though it still gets a value and a verdict.
it('judges each past week, and leaves the one in which it was set uncounted', () => {
  for (const day of ['2024-02-22', '2024-02-26', '2024-03-03', '2024-03-05', '2024-03-12'])
    done(day, 'back_squat', { repetitions: 5 })
  // A push-up session in a week that is one squat short shows that other exercises don't help to
  // reach the threshold.
  done('2024-03-06', 'push_up', { repetitions: 5 })
  const commitment = committed(
    { evidence: { measure: 'sessions', exercises: [{ exerciseCode: 'back_squat' }] }, threshold: { value: 2 } },
    '2024-02-21',
  )
  expect(
    commitment?.history?.map(({ startOn, value, evaluation, applicability }) => [
      startOn,
      value,
      evaluation,
      applicability,
    ]),
  ).toEqual([
    ['2024-02-19', 1, 'not_met', 'partial'],
    ['2024-02-26', 2, 'met', 'full'],
    ['2024-03-04', 1, 'not_met', 'full'],
  ])
  // One of two sessions is done, and from the 13th to the 17th there are 4 days left, so the week
  // can still be met.
  expect(commitment?.movement).toMatchObject({ value: 1, evaluation: 'in_progress', daysRemaining: 4 })
  expect(commitmentsOf(workspace, 'mindfulness')).toEqual([])
})

// The four entries are 50 × 12, 70 × 5, 80 × 3 and 10 repetitions without a weight. The weights
// add up to 200 with one missing field; with the qualifier of 70, the sets of 12 and 10 drop out
// and 5 is the best. Only the 11th reaches 15 repetitions, with 17 against 13 on the 12th.
it.each<[z.input<typeof ActivityEvidenceSchema>, object]>([
  [{ measure: 'entries' }, { value: 4 }],
  [
    { measure: 'sum', fieldCode: 'weight' },
    { value: 200, unitCode: 'kg', issues: [{ code: 'missing_field', count: 1 }] },
  ],
  [
    {
      measure: 'best',
      fieldCode: 'repetitions',
      numericQualifiers: [{ fieldCode: 'weight', comparison: { value: 70 } }],
    },
    { value: 5 },
  ],
  [{ measure: 'active_days', fieldCode: 'repetitions', minimumDailyQuantity: 15 }, { value: 1 }],
])('measures %j', (evidence, expected) => {
  done('2024-03-11', 'back_squat', { weight: 50, repetitions: 12 }, { weight: 70, repetitions: 5 })
  done('2024-03-12', 'back_squat', { weight: 80, repetitions: 3 }, { repetitions: 10 })
  expect(committed({ evidence, threshold: { value: 1 } })?.movement).toMatchObject(expected)
})

// Two sends of 6A fill its single place once, and the attempted 6B fills none. The value is
// therefore 1 of 2, although the bucket still counts both sends.
it('fills a pyramid with sends alone, and no grade beyond its places', () => {
  const climb = (grade: string, ascent_outcome: string) => ({ boulder_grade: `font_boulder:${grade}`, ascent_outcome })
  done('2024-03-12', 'bouldering', climb('6A', 'flash'), climb('6A', 'completed'), climb('6B', 'attempted'))
  const commitment = committed({
    evidence: { measure: 'grade_pyramid', fieldCode: 'boulder_grade', completedOnly: true },
    threshold: { value: 2 },
    buckets: ['6A', '6B'].map((label) => ({ grade: { scaleCode: 'font_boulder', label }, requiredCount: 1 })),
  })
  expect(commitment?.movement).toMatchObject({
    value: 1,
    evaluation: 'in_progress',
    buckets: [{ count: 2 }, { count: 0 }],
  })
})

// The goal is set on 31 January, paused on 15 February and resumed on the 28th. The weeks holding
// those days are partial, and the week of the 19th, paused throughout, is inactive. Three runs
// meet the week of 5 February, while two fall short in that of 4 March. The squat session on the
// 12th adds nothing to the current week's single run.
it('judges the past weeks of a goal by their runs, and leaves out those in which it rested', () => {
  setGoal(workspace, 'running', '2024-01-31T10:00:00Z')
  const goalId = Number(workspace.list(goalKind)[0]?.id)
  for (const day of ['02-01', '02-05', '02-07', '02-11', '03-04', '03-10', '03-11'])
    done(`2024-${day}`, 'easy_run', { distance: 5000 })
  done('2024-03-12', 'back_squat', { repetitions: 5 })
  changeGoalStatus(workspace, { goalId, action: 'pause' }, '2024-02-15T10:00:00Z')
  changeGoalStatus(workspace, { goalId, action: 'resume' }, '2024-02-28T10:00:00Z')

  const [runs, longestRun] = commitmentsOf(workspace, 'movement')
  expect(runs?.history?.map((week) => [week.startOn, week.value, week.evaluation, week.applicability])).toEqual([
    ['2024-01-29', 1, 'not_met', 'partial'],
    ['2024-02-05', 3, 'met', 'full'],
    ['2024-02-12', 0, 'not_met', 'partial'],
    ['2024-02-19', 0, 'not_met', 'inactive'],
    ['2024-02-26', 0, 'not_met', 'partial'],
    ['2024-03-04', 2, 'not_met', 'full'],
  ])
  expect(runs?.goalEvaluation).toMatchObject({ numerator: 1, evaluation: 'in_progress' })
  expect(longestRun?.history).toEqual([])
})

// The week holds 5000 and 4000 metres, the month 9000 more from Sunday the 10th. That gives 2
// sessions of 2, 18,000 m of 20,000 and 9 km of 10.
it('judges each kind of indicator that goes by sessions, in its own unit', () => {
  done('2024-03-10', 'easy_run', { distance: 9000 })
  done('2024-03-11', 'easy_run', { distance: 2000 }, { distance: 3000 })
  done('2024-03-12', 'easy_run', { distance: 4000 })
  const distance = { measure: 'sum', fieldCode: 'distance' } as const
  // The target has to exist before the indicators are built, as the first of them refers to it by
  // its id.
  const target = committed({ evidence: { measure: 'sessions' }, threshold: { value: 2 } })?.owner
  const indicators = [
    { kind: 'activity_target', activityTargetId: target?.kind === 'activity_target' && target.targetId },
    { kind: 'activity', rule: { evidence: distance, period: 'month', threshold: { value: 20_000 } } },
    {
      kind: 'recurrence',
      aggregation: 'quantity_sum',
      requiredQuantity: 10,
      unitCode: 'km',
      period: 'week',
      activityEvidence: distance,
    },
  ].map((indicator) => GoalIndicatorSchema.parse({ ...indicator, indicatorKey: indicator.kind, label: 'Running' }))
  setGoal(workspace, 'running', '2024-01-31T10:00:00Z')
  const [stored] = workspace.list(goalKind)
  if (!stored) throw new Error('No goal was set.')
  const { id, body } = stored
  // Replaces the indicators of the stored goal, so that the three kinds are judged within one
  // goal.
  workspace.save(goalKind, id, { ...body, definition: { ...body.definition, indicators } })

  const [goal] = goalsInSnapshot(workspace)
  expect(goal?.evaluations).toMatchObject([
    { evaluation: 'met', numerator: 2, denominator: 2 },
    { evaluation: 'in_progress', value: 18_000, unitCode: 'm', numerator: null },
    { evaluation: 'in_progress', numerator: 9, denominator: 10, unitCode: 'km' },
  ])
  // Contributions are converted like the total, and the two entries of the 11th are added up to
  // one value for their session.
  expect(goal?.indicatorEvidence[2]?.contributions.map(({ value }) => value)).toEqual([4, 5])
  // The linked target appears once, under its own key with the goal named in linkedGoals, so three
  // commitments come out and not four.
  expect(commitmentsOf(workspace, 'movement')).toMatchObject([
    { linkedGoals: [{ goalId: id }], movement: { value: 2 } },
    { movement: { value: 18_000 } },
    { movement: { value: 9, unitCode: 'km' } },
  ])
})

// With 300 as the target, the 9th is met with 400 and the 10th missed with 100. The 11th has 100
// and a session of unknown energy, so its total may be higher and it stays unknown, as does the
// 12th without sessions. Today stands at 120 from the fifth record.
it('judges a chosen daily target by its sessions, and no day by a total that may be higher', () => {
  workspace.saveSetting(chosenOnKind, { active_energy: '2024-03-09' })
  const targets = dailyActivityTargets(workspace)
  const sessions = (
    [
      ['09', 400],
      ['10', 100],
      ['11', 100],
      ['11', null],
      ['13', 120],
    ] as const
  ).map(([day, value], index) => ({
    recordId: index + 1,
    date: `2024-03-${day}`,
    energy: value === null ? null : { value, lower: null, upper: null },
  }))
  const days = { fromOn: '2024-01-01', today: '2024-03-13', timezone: 'Europe/Zurich' }
  // An automatic target is no commitment, even with a day stored for it; the same targets count
  // once their mode is custom.
  expect(profileCommitments(workspace, targets, sessions, days)).toEqual([])

  const chosen = targets.map((entry) => ({
    ...entry,
    mode: 'custom' as const,
    target: { ...entry.automatic.target, value: 300 },
  }))
  const [energy, ...others] = profileCommitments(workspace, chosen, sessions, days)
  expect(others).toEqual([])
  expect(energy?.scalar).toMatchObject({ value: 120, evaluation: 'in_progress', recordIds: [5] })
  expect(energy?.history?.map(({ evaluation }) => evaluation)).toEqual(['met', 'not_met', 'unknown', 'unknown'])
})
