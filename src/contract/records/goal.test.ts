/*
 * Checks the rules that span several fields of a goal: those within one indicator, those of a
 * definition and those of a goal as the workspace reads it. Most cases lay a small change over a
 * base object and compare the full list of issues, path and message included, so a second,
 * unexpected issue fails them too. The bases leave out fields that have defaults, which tests
 * those defaults along the way.
 */
import { describe, expect, test } from 'vitest'
import { GoalDefinitionSchema, GoalIndicatorSchema, WorkspaceGoalSchema } from './goal'
import { parseIssues } from './parseIssues'

const metric = {
  kind: 'metric_window',
  indicatorKey: 'weight',
  label: 'Weight',
  metricCode: 'body_weight',
  unitCode: 'kg',
  aggregation: 'mean',
  windowKind: 'calendar_week',
  operator: 'maximum',
  value: 70,
}
const recurrence = {
  kind: 'recurrence',
  indicatorKey: 'runs',
  label: 'Runs',
  aggregation: 'completed_count',
  requiredCount: 3,
  period: 'week',
}
const reflection = { kind: 'reflection', indicatorKey: 'feel', label: 'Feeling', prompt: 'How was it?' }
/**
 * Gives all four parts of a scale, so that a case can test the order of the bounds without
 * tripping over the all-or-none rule.
 */
const scale = (scaleMinimum: number, scaleMaximum: number) => ({
  scaleMinimum,
  scaleMaximum,
  scaleMinimumLabel: 'Poor',
  scaleMaximumLabel: 'Great',
})
/**
 * Invalid as it stands, since both flags are false: its case in the table needs no change to get
 * the issue.
 */
const milestone = {
  kind: 'milestone',
  indicatorKey: 'race',
  label: 'Race',
  recordId: 1,
  useDueDate: false,
  useCompletionState: false,
}
const target = { kind: 'activity_target', indicatorKey: 'climb', label: 'Climb', activityTargetId: 4 }

const wrongWindow = 'windowSize: windowSize is required only for a rolling-days window.'
const wrongRecurrence = 'aggregation: Recurrence threshold fields must match the aggregation.'
/**
 * No path stands before this message, because the refinement names none and the issue belongs to
 * the indicator as a whole.
 */
const wrongBinding = 'Only a pinned activity-target binding specifies pinnedRevisionId.'

// Each row holds a base, the change laid over it and the expected issues. Where a rule ties two
// fields together, both directions have a row: a window size without rolling days, and rolling
// days without a size.
test.each([
  [metric, {}, []],
  [metric, { windowKind: 'rolling_days', windowSize: 14 }, []],
  [metric, { windowSize: 7 }, [wrongWindow]],
  [metric, { windowKind: 'rolling_days' }, [wrongWindow]],
  [metric, { lowerValue: 60 }, ['value: A scalar operator requires only value.']],
  [metric, { operator: 'range' }, ['lowerValue: A range operator requires ordered lowerValue and upperValue.']],
  [recurrence, {}, []],
  [recurrence, { unitCode: 'km' }, [wrongRecurrence]],
  [recurrence, { aggregation: 'quantity_sum' }, [wrongRecurrence]],
  [reflection, {}, []],
  [reflection, scale(1, 5), []],
  [reflection, { scaleMinimum: 1, scaleMaximum: 5 }, ['scaleMinimum: A reflection scale is all-or-none.']],
  [reflection, scale(5, 5), ['scaleMinimum: The reflection scale minimum must be below its maximum.']],
  [milestone, {}, ['useCompletionState: A milestone indicator must use its due date, completion state, or both.']],
  [target, {}, []],
  [target, { pinnedRevisionId: 2 }, [wrongBinding]],
  [target, { bindingMode: 'pinned' }, [wrongBinding]],
])('indicator %j with %j', (indicator, change, issues) => {
  expect(parseIssues(GoalIndicatorSchema, { ...indicator, ...change })).toEqual(issues)
})

/**
 * Holds just the fields without a default. Dates, links and indicators are left out and filled in
 * by the parse.
 */
const definition = {
  kind: 'outcome',
  title: 'Run 10 km',
  statement: 'Run ten kilometres',
  motivation: 'Health',
  successDescription: 'Finished',
}

describe('goal definition', () => {
  // Counts over the whole goal instead of a week, so it needs both dates. Its case gives only
  // `startsOn`, which shows that one of them isn't enough.
  const goalRecurrence = { ...recurrence, period: 'goal' }

  test.each([
    [{ race: null }, []],
    [{ indicators: [recurrence] }, []],
    [{ race: { distanceMeters: 10_000 } }, ['targetOn: A race Goal needs its race date in targetOn.']],
    [{ startsOn: '2026-03-02', targetOn: '2026-03-01' }, ['targetOn: targetOn cannot precede startsOn.']],
    [{ reviewCadence: 'custom' }, ['reviewIntervalDays: reviewIntervalDays is required only for custom cadence.']],
    [
      { startsOn: '2026-03-02', indicators: [goalRecurrence] },
      ['startsOn: A goal-period recurrence requires both startsOn and targetOn.'],
    ],
    [{ indicators: [recurrence, recurrence] }, ['indicators: Indicator keys must be unique.']],
  ])('with %j', (change, issues) => {
    expect(parseIssues(GoalDefinitionSchema, { ...definition, ...change })).toEqual(issues)
  })

  test('takes bare ids as links in the usual role of their list', () => {
    // Mixes both forms: the bare 12 gets the role of its list, while the source keeps `context`
    // although its list would give `supporting_evidence`. The three lists not mentioned come back
    // empty.
    const written = { targets: [12], sources: [{ entityId: 3, role: 'context' }] }
    expect(GoalDefinitionSchema.parse({ ...definition, links: written }).links).toEqual({
      targets: [{ entityId: 12, role: 'measurement' }],
      plans: [],
      programs: [],
      milestones: [],
      sources: [{ entityId: 3, role: 'context' }],
    })
  })
})

describe('workspace goal', () => {
  const links = { targets: [], plans: [], programs: [], milestones: [], sources: [] }
  const goal = {
    goalId: 1,
    goalRevisionId: 2,
    revisionNumber: 1,
    status: 'active',
    sortOrder: 0,
    currentProminence: 'standard',
    definition: { ...definition, links, addedLater: true },
    evaluations: [],
    reviews: [],
    latestReview: null,
    definitionProvenance: {
      sourceType: 'conversation',
      sourceLabel: null,
      sourceExcerpt: null,
      occurredAt: '2026-03-01T08:00:00+01:00',
      confidence: 'high',
    },
    indicatorEvidence: [],
    relationships: [],
    sources: [],
  }

  test('ignores what a definition adds, and nothing else', () => {
    expect(WorkspaceGoalSchema.parse(goal).definition).not.toHaveProperty('addedLater')
    expect(parseIssues(WorkspaceGoalSchema, { ...goal, addedLater: true })).toHaveLength(1)
  })

  test('checks its definition and takes no bare ids as links', () => {
    // Replaces fields inside the definition and keeps the rest of the goal valid, so the issue can
    // only come from the change.
    const withDefinition = (change: object) => ({ ...goal, definition: { ...goal.definition, ...change } })
    expect(parseIssues(WorkspaceGoalSchema, withDefinition({ links: { ...links, targets: [12] } }))).toHaveLength(1)
    // The same check as for a written definition, now with `definition` before its path.
    expect(parseIssues(WorkspaceGoalSchema, withDefinition({ indicators: [recurrence, recurrence] }))).toEqual([
      'definition.indicators: Indicator keys must be unique.',
    ])
  })
})
