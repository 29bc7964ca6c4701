/*
 * Defines goals from the definition that is written to the goal with evidence that the workspace
 * reads. Code objects feed the enums, and seven kinds of indicator extend one base and are joined
 * by `kind`. A written and a stored definition share their fields and the check across them, but
 * differ in links: only the written one accepts bare ids. Defaults are filled in before the checks
 * across fields run, so those checks compare with null and needn't expect undefined. Evaluations,
 * reviews and the workspace goal are strict and refuse unknown keys.
 */
import { z } from 'zod'
import { ActivityEvidenceSchema, ActivityTargetRuleSchema } from './activityTargets'
import { provenanceFields, SourceMaterialSchema } from './recordSource'
import { IndicatorPeriod, ThresholdOperator } from './target'
import { dayKey, identifier, inAppPath, instantWithOffset, longText, text, trimmed } from './textFormats'
import { SessionDomain } from './timelineEntity'
import { Confidence, GoalStatus, PlanItemStatus, PlanStatus, RecordRevisionStatus, UncertaintyKind } from './vocabulary'
/**
 * Frozen because all importers share the one array. It follows GoalStatus, so a status added there
 * appears here too.
 */
export const goalStatuses = Object.freeze(Object.values(GoalStatus))

export const GoalAction = {
  Pause: 'pause',
  Resume: 'resume',
  Complete: 'complete',
  Reopen: 'reopen',
  Retire: 'retire',
} as const
export type GoalAction = (typeof GoalAction)[keyof typeof GoalAction]

export const GoalPlacement = {
  Featured: 'featured',
  Standard: 'standard',
  HiddenFromCurrent: 'hidden_from_current',
} as const
export type GoalPlacement = (typeof GoalPlacement)[keyof typeof GoalPlacement]

export const GoalKind = {
  Outcome: 'outcome',
  Practice: 'practice',
  Maintenance: 'maintenance',
  Exploration: 'exploration',
} as const
export type GoalKind = (typeof GoalKind)[keyof typeof GoalKind]

export const GoalReviewCadence = {
  OnDemand: 'on_demand',
  Weekly: 'weekly',
  Biweekly: 'biweekly',
  Monthly: 'monthly',
  ProgramPhase: 'program_phase',
  Custom: 'custom',
} as const
export type GoalReviewCadence = (typeof GoalReviewCadence)[keyof typeof GoalReviewCadence]

export const IndicatorKind = {
  MetricWindow: 'metric_window',
  Recurrence: 'recurrence',
  PlanProgress: 'plan_progress',
  Milestone: 'milestone',
  Reflection: 'reflection',
  Activity: 'activity',
  ActivityTarget: 'activity_target',
} as const
export type IndicatorKind = (typeof IndicatorKind)[keyof typeof IndicatorKind]

export const IndicatorRole = {
  Primary: 'primary',
  Supporting: 'supporting',
  Context: 'context',
} as const
export type IndicatorRole = (typeof IndicatorRole)[keyof typeof IndicatorRole]

export const IndicatorAggregation = {
  Latest: 'latest',
  Mean: 'mean',
  Median: 'median',
  Sum: 'sum',
  Change: 'change',
  TargetAttainment: 'target_attainment',
} as const
export type IndicatorAggregation = (typeof IndicatorAggregation)[keyof typeof IndicatorAggregation]

export const IndicatorWindow = {
  RollingDays: 'rolling_days',
  CalendarWeek: 'calendar_week',
  CalendarMonth: 'calendar_month',
  SinceGoalStart: 'since_goal_start',
  ProgramPhase: 'program_phase',
} as const
export type IndicatorWindow = (typeof IndicatorWindow)[keyof typeof IndicatorWindow]

export const RecurrenceMeasure = {
  CompletedCount: 'completed_count',
  QuantitySum: 'quantity_sum',
} as const
export type RecurrenceMeasure = (typeof RecurrenceMeasure)[keyof typeof RecurrenceMeasure]

export const PlanProgressMeasure = {
  ScheduledCompletion: 'scheduled_completion',
  ReconciledCompletion: 'reconciled_completion',
} as const
export type PlanProgressMeasure = (typeof PlanProgressMeasure)[keyof typeof PlanProgressMeasure]

export const GoalLinkRole = {
  Measurement: 'measurement',
  Constraint: 'constraint',
  Strategy: 'strategy',
  Context: 'context',
  Checkpoint: 'checkpoint',
  SupportingEvidence: 'supporting_evidence',
} as const
export type GoalLinkRole = (typeof GoalLinkRole)[keyof typeof GoalLinkRole]

/**
 * Has no entry for sources, although a definition links them: the workspace goal lists its sources
 * apart from its `relationships`.
 */
export const GoalLinkKind = {
  Target: 'target',
  Plan: 'plan',
  Program: 'program',
  Milestone: 'milestone',
} as const
export type GoalLinkKind = (typeof GoalLinkKind)[keyof typeof GoalLinkKind]

export const CheckInOutcome = {
  Completed: 'completed',
  Partial: 'partial',
  NotCompleted: 'not_completed',
  NotApplicable: 'not_applicable',
  Reflection: 'reflection',
} as const
export type CheckInOutcome = (typeof CheckInOutcome)[keyof typeof CheckInOutcome]

export const CheckInRole = {
  Primary: 'primary',
  Supporting: 'supporting',
} as const
export type CheckInRole = (typeof CheckInRole)[keyof typeof CheckInRole]

export const CheckInStatus = {
  Active: 'active',
  Retracted: 'retracted',
} as const
export type CheckInStatus = (typeof CheckInStatus)[keyof typeof CheckInStatus]

export const GoalAssessment = {
  OnTrack: 'on_track',
  AtRisk: 'at_risk',
  OffTrack: 'off_track',
  InsufficientEvidence: 'insufficient_evidence',
  AchievedCandidate: 'achieved_candidate',
} as const
export type GoalAssessment = (typeof GoalAssessment)[keyof typeof GoalAssessment]

export const GoalRecommendedAction = {
  Continue: 'continue',
  Monitor: 'monitor',
  AdjustPlan: 'adjust_plan',
  ReviseGoal: 'revise_goal',
  CollectEvidence: 'collect_evidence',
  ConsiderClosing: 'consider_closing',
} as const
export type GoalRecommendedAction = (typeof GoalRecommendedAction)[keyof typeof GoalRecommendedAction]

export const IndicatorResult = {
  Met: 'met',
  NotMet: 'not_met',
  InProgress: 'in_progress',
  Unknown: 'unknown',
  NotApplicable: 'not_applicable',
} as const
export type IndicatorResult = (typeof IndicatorResult)[keyof typeof IndicatorResult]

/**
 * A review lists these as reasons, at most six, which is their number here. A seventh trigger
 * needs a higher limit there.
 */
export const GoalReviewTrigger = {
  DefinitionChanged: 'definition_changed',
  DependencyInvalidated: 'dependency_invalidated',
  TargetChanged: 'target_changed',
  PlanChanged: 'plan_changed',
  ProgramPhaseChanged: 'program_phase_changed',
  ReviewDue: 'review_due',
} as const
export type GoalReviewTrigger = (typeof GoalReviewTrigger)[keyof typeof GoalReviewTrigger]

export const ActivityTargetBinding = {
  FollowCurrent: 'follow_current',
  Pinned: 'pinned',
} as const
export type ActivityTargetBinding = (typeof ActivityTargetBinding)[keyof typeof ActivityTargetBinding]

/**
 * Any whole number from 1 up. It also serves for counts and revision numbers, where zero makes no
 * sense either.
 */
const id = z.int().positive()
/**
 * A number left out becomes null. Zero is a real value, so the checks below compare with null and
 * don't test for truth.
 */
const optionalNumber = z.number().nullable().default(null)

/**
 * Carries no check across fields, so that each kind can extend it first and add its own checks
 * afterwards. The key starts with a lower-case letter and goes on with lower-case letters, digits
 * or underscores: `runs_2` passes, `2_runs` doesn't.
 */
export const IndicatorBaseSchema = z.object({
  indicatorKey: trimmed(1, 80).regex(/^[a-z][a-z0-9_]*$/),
  activityDomain: z.enum(SessionDomain).nullable().optional(),
  effectiveFromOn: dayKey.optional(),
  periodTimezone: text(1, 80).optional(),
  stableIndicatorId: id
    .optional()
    .describe('The existing indicator that this one continues, also under a new label; absent for a new indicator.'),
  role: z.enum(IndicatorRole).default(IndicatorRole.Primary),
  label: trimmed(1, 180),
  description: trimmed(1, 1000).nullable().default(null),
  sortOrder: z.int().min(0).max(1000).default(0),
})

/**
 * Which of the number fields must be set depends on `operator`, and whether `windowSize` must be
 * depends on `windowKind`. The two rules are independent, so one indicator can get an issue for
 * each.
 */
export const MetricWindowIndicatorSchema = IndicatorBaseSchema.extend({
  kind: z.literal(IndicatorKind.MetricWindow),
  metricCode: trimmed(1, 80),
  unitCode: trimmed(1, 32),
  aggregation: z.enum(IndicatorAggregation),
  windowKind: z.enum(IndicatorWindow),
  windowSize: z.int().min(1).max(3650).nullable().default(null),
  operator: z.enum(ThresholdOperator),
  value: optionalNumber,
  lowerValue: optionalNumber,
  upperValue: optionalNumber,
  targetId: id.nullable().default(null),
  minimumCoverage: z.number().min(0).max(1).default(0),
}).superRefine(({ operator, value, lowerValue, upperValue, windowKind, windowSize }, context) => {
  if (operator === ThresholdOperator.Range) {
    // Equal bounds pass, since only a lower value above the upper one is refused: 60 to 70 and 70
    // to 70 are ranges, 70 to 60 isn't. Whatever part is wrong, even a surplus `value`, the issue
    // stands at `lowerValue`.
    if (value !== null || lowerValue === null || upperValue === null || lowerValue > upperValue) {
      context.addIssue({
        code: 'custom',
        path: ['lowerValue'],
        message: 'A range operator requires ordered lowerValue and upperValue.',
      })
    }
  } else if (value === null || lowerValue !== null || upperValue !== null) {
    // Stands at `value` also when that field is right and a bound is the surplus one, as with
    // value 70 and lowerValue 60.
    context.addIssue({ code: 'custom', path: ['value'], message: 'A scalar operator requires only value.' })
  }
  // Compares two yes-or-no answers, so it catches both mistakes. A rolling window of 14 days gives
  // true and true and passes; a calendar week with size 7 gives false and true, and rolling days
  // without a size give true and false.
  if ((windowKind === IndicatorWindow.RollingDays) !== (windowSize !== null)) {
    context.addIssue({
      code: 'custom',
      path: ['windowSize'],
      message: 'windowSize is required only for a rolling-days window.',
    })
  }
})

/**
 * Allows two forms: a count, such as 3 with neither quantity nor unit, or a quantity with its
 * unit, such as 20 and `km`, and no count. `activityEvidence` has no default on purpose: a default
 * of null would make an absent choice look like a return to reported check-ins.
 */
export const RecurrenceIndicatorSchema = IndicatorBaseSchema.extend({
  kind: z.literal(IndicatorKind.Recurrence),
  aggregation: z.enum(RecurrenceMeasure),
  requiredCount: id.nullable().default(null),
  requiredQuantity: z.number().positive().nullable().default(null),
  unitCode: trimmed(1, 32).nullable().default(null),
  period: z.enum(IndicatorPeriod),
  allowedShortfall: z.number().min(0).default(0),
  activityEvidence: ActivityEvidenceSchema.nullable()
    .optional()
    .describe(
      'When set, recorded exercises count instead of the check-ins that the person reports. Absent on a revision keeps the previous choice; null goes back to reported check-ins.',
    ),
  expectationOverrides: z
    .array(z.object({ startsOn: dayKey, endsOn: dayKey, requiredValue: z.number().positive() }))
    .max(104)
    .optional(),
}).refine(
  ({ aggregation, requiredCount, requiredQuantity, unitCode }) =>
    aggregation === RecurrenceMeasure.CompletedCount
      ? requiredCount !== null && requiredQuantity === null && unitCode === null
      : requiredCount === null && requiredQuantity !== null && unitCode !== null,
  { path: ['aggregation'], message: 'Recurrence threshold fields must match the aggregation.' },
)

export const PlanProgressIndicatorSchema = IndicatorBaseSchema.extend({
  kind: z.literal(IndicatorKind.PlanProgress),
  planId: id,
  measure: z.enum(PlanProgressMeasure),
  itemKind: trimmed(1, 64).nullable().default(null),
})

/**
 * Neither flag has a default, so both must be given, and at least one must be true: with both
 * false there would be nothing to judge the milestone by.
 */
export const MilestoneIndicatorSchema = IndicatorBaseSchema.extend({
  kind: z.literal(IndicatorKind.Milestone),
  recordId: id,
  useDueDate: z.boolean(),
  useCompletionState: z.boolean(),
}).refine(({ useDueDate, useCompletionState }) => useDueDate || useCompletionState, {
  path: ['useCompletionState'],
  message: 'A milestone indicator must use its due date, completion state, or both.',
})

/**
 * A reflection may do without a scale. If it has one, it needs both bounds and both labels.
 */
export const ReflectionIndicatorSchema = IndicatorBaseSchema.extend({
  kind: z.literal(IndicatorKind.Reflection),
  prompt: trimmed(1, 1000),
  scaleMinimum: z.int().nullable().default(null),
  scaleMaximum: z.int().nullable().default(null),
  scaleMinimumLabel: trimmed(1, 120).nullable().default(null),
  scaleMaximumLabel: trimmed(1, 120).nullable().default(null),
  minimumReviewCadenceDays: z.int().min(1).max(3650).default(30),
}).superRefine(({ scaleMinimum, scaleMaximum, scaleMinimumLabel, scaleMaximumLabel }, context) => {
  // Counts the parts that are null. None or all four missing is fine; bounds 1 and 5 without
  // labels leave two missing and are reported.
  const missing = [scaleMinimum, scaleMaximum, scaleMinimumLabel, scaleMaximumLabel].filter((part) => part === null)
  const report = (message: string) => context.addIssue({ code: 'custom', path: ['scaleMinimum'], message })
  if (missing.length > 0 && missing.length < 4) report('A reflection scale is all-or-none.')
  // Runs only when no part is missing, which the compiler can't conclude from the count; hence
  // Number(), which leaves a number as it is. Without that condition a null would count as 0.
  // Equal bounds such as 5 and 5 are refused.
  if (missing.length === 0 && Number(scaleMinimum) >= Number(scaleMaximum)) {
    report('The reflection scale minimum must be below its maximum.')
  }
})

export const ActivityIndicatorSchema = IndicatorBaseSchema.extend({
  kind: z.literal(IndicatorKind.Activity),
  rule: ActivityTargetRuleSchema,
})

/**
 * The default mode is in place before the check, so a `pinnedRevisionId` without a `bindingMode`
 * is refused as well: it would belong to a binding that follows the current revision.
 */
export const ActivityTargetIndicatorSchema = IndicatorBaseSchema.extend({
  kind: z.literal(IndicatorKind.ActivityTarget),
  activityTargetId: id,
  bindingMode: z.enum(ActivityTargetBinding).default(ActivityTargetBinding.FollowCurrent),
  pinnedRevisionId: id.nullable().default(null),
}).refine(
  ({ bindingMode, pinnedRevisionId }) => (bindingMode === ActivityTargetBinding.Pinned) === (pinnedRevisionId !== null),
  { message: 'Only a pinned activity-target binding specifies pinnedRevisionId.' },
)

/**
 * `kind` picks the schema, so only the issues of that kind are reported. A new kind needs its code
 * in IndicatorKind, a schema with that literal and an entry here. The inferred type is that of the
 * parsed result, in which the defaults are already filled in.
 */
export const GoalIndicatorSchema = z.discriminatedUnion('kind', [
  MetricWindowIndicatorSchema,
  RecurrenceIndicatorSchema,
  PlanProgressIndicatorSchema,
  MilestoneIndicatorSchema,
  ReflectionIndicatorSchema,
  ActivityIndicatorSchema,
  ActivityTargetIndicatorSchema,
])
export type GoalIndicator = z.infer<typeof GoalIndicatorSchema>

export const GoalLinkSchema = z.object({ entityId: id, role: z.enum(GoalLinkRole) })
export type GoalLink = z.infer<typeof GoalLinkSchema>

/**
 * Without a default, unlike the written lists: a stored goal has to give each list, if only an
 * empty one.
 */
const readLinks = z.array(GoalLinkSchema).max(20)

/** The links of a stored goal; a definition being written may also give bare ids. */
export const GoalLinksSchema = z.object({
  targets: readLinks,
  plans: readLinks,
  programs: readLinks,
  milestones: readLinks,
  sources: readLinks,
})
export type GoalLinks = z.infer<typeof GoalLinksSchema>

/**
 * Tries a bare id first and turns it into a link with the role of the list: 12 among the targets
 * becomes entity 12 with `measurement`. A full link fails as a number, is taken by the second
 * schema and keeps its own role. The result has one form, so later code needn't tell them apart.
 */
const writtenLinks = (role: GoalLinkRole) =>
  z
    .array(z.union([id.transform((entityId): GoalLink => ({ entityId, role })), GoalLinkSchema]))
    .max(20)
    .default([])

/**
 * A plain object and not a schema, so that the written and the stored definition can each spread
 * it beside their own `links`. Changes here reach both. `race` has no default, because absent and
 * null mean different things on a revision.
 */
const definitionFields = {
  kind: z.enum(GoalKind),
  title: trimmed(1, 255),
  statement: trimmed(1, 2000),
  motivation: trimmed(1, 2000),
  successDescription: trimmed(1, 2000),
  startsOn: dayKey.nullable().default(null).describe('For a race, the start of the training block.'),
  targetOn: dayKey.nullable().default(null).describe('For a race, the race date.'),
  race: z
    .object({
      distanceMeters: z.number().positive().max(1_000_000),
      targetTimeSeconds: z.number().positive().max(604_800).nullable().default(null),
    })
    .nullable()
    .optional()
    .describe('Running race context. Absent on a revision keeps it; null removes it.'),
  reviewCadence: z.enum(GoalReviewCadence).default(GoalReviewCadence.OnDemand),
  reviewIntervalDays: z.int().min(1).max(3650).nullable().default(null),
  currentProminence: z.enum(GoalPlacement).default(GoalPlacement.Standard),
  sortOrder: z.int().min(0).max(1000).default(0),
  indicators: z.array(GoalIndicatorSchema).max(20).default([]),
}

/**
 * Holds the rules that no single field can check, for written and stored definitions alike. It
 * doesn't stop at the first broken rule, so a form can show the issues together.
 */
function checkDefinition(goal: z.infer<z.ZodObject<typeof definitionFields>>, context: z.RefinementCtx) {
  const report = (path: string, message: string) => context.addIssue({ code: 'custom', path: [path], message })
  const { startsOn, targetOn, indicators } = goal
  // A race that is absent or null asks for no date.
  if (goal.race && targetOn === null) report('targetOn', 'A race Goal needs its race date in targetOn.')
  // Day keys sort as strings in date order. The two may be the same day, as for a goal that lasts
  // one day.
  if (startsOn !== null && targetOn !== null && targetOn < startsOn) {
    report('targetOn', 'targetOn cannot precede startsOn.')
  }
  // True when just one side holds: a custom cadence without an interval, or an interval with any
  // other cadence.
  if ((goal.reviewCadence === GoalReviewCadence.Custom) !== (goal.reviewIntervalDays !== null)) {
    report('reviewIntervalDays', 'reviewIntervalDays is required only for custom cadence.')
  }
  // Only recurrences have a `period`, so the kind is tested first; that also lets the compiler
  // accept the second test.
  const hasGoalPeriod = indicators.some(
    (indicator) => indicator.kind === IndicatorKind.Recurrence && indicator.period === IndicatorPeriod.Goal,
  )
  // A period that spans the whole goal has no bounds unless both dates are known. The issue stands
  // at `startsOn` even if only `targetOn` is missing.
  if (hasGoalPeriod && (startsOn === null || targetOn === null)) {
    report('startsOn', 'A goal-period recurrence requires both startsOn and targetOn.')
  }
  // A set drops repeated keys, so it is smaller than the list when a key occurs twice: two
  // indicators with the key `runs` give 1 < 2. However many keys repeat, there is one issue.
  // Evaluations and evidence name their indicator by this key, which would be ambiguous otherwise.
  if (new Set(indicators.map(({ indicatorKey }) => indicatorKey)).size < indicators.length) {
    report('indicators', 'Indicator keys must be unique.')
  }
}

/**
 * `prefault` sends the empty object through the links schema, where each of the five lists gets
 * its own default. With `default` the empty object would be the result as it is, and the lists
 * would be undefined.
 */
export const GoalDefinitionSchema = z
  .object({
    ...definitionFields,
    links: z
      .object({
        targets: writtenLinks(GoalLinkRole.Measurement),
        plans: writtenLinks(GoalLinkRole.Strategy),
        programs: writtenLinks(GoalLinkRole.Context),
        milestones: writtenLinks(GoalLinkRole.Checkpoint),
        sources: writtenLinks(GoalLinkRole.SupportingEvidence),
      })
      .prefault({}),
  })
  .superRefine(checkDefinition)
export type GoalDefinition = z.infer<typeof GoalDefinitionSchema>

/**
 * Takes the key as any text of 1 to 80 characters; the stricter pattern applies where an indicator
 * is defined.
 */
export const GoalIndicatorCommandSchema = z.object({
  goalId: id,
  indicatorKey: text(1, 80),
  expectedGoalRevisionId: id,
  rationale: trimmed(1, 5000),
})
export type GoalIndicatorCommand = z.infer<typeof GoalIndicatorCommandSchema>

/**
 * May be empty or null here, whereas a unit that is written with an indicator has at least one
 * character.
 */
const unitCode = text(0, 40).nullable()
const amount = z.number().nullable()

/**
 * Shared by evaluations and the indicator results of a review. The keys must all be present, with
 * null where there is no number. No range is checked, not even for `coverage`.
 */
const resultFields = {
  value: amount,
  lower: amount,
  upper: amount,
  unitCode,
  numerator: amount,
  denominator: amount,
  coverage: amount,
}

/**
 * `daysRemaining` may be negative or null. The two counts of periods aren't compared with each
 * other, and `expectedPeriods` may be null, so check it before dividing by it.
 */
export const GoalEvaluationSchema = z.strictObject({
  indicatorKey: identifier,
  kind: z.enum(IndicatorKind),
  evaluation: z.enum(IndicatorResult),
  window: z.strictObject({
    startOn: dayKey.nullable(),
    endOn: dayKey,
    periodEndOn: dayKey.nullable(),
    periodComplete: z.boolean(),
    expectedPeriods: z.int().min(0).nullable(),
    periodsWithData: z.int().min(0),
  }),
  ...resultFields,
  daysRemaining: amount,
})
export type GoalEvaluation = z.infer<typeof GoalEvaluationSchema>

/**
 * The results here name their indicator by `goalIndicatorId`, while an evaluation uses
 * `indicatorKey`; the two can't be matched directly.
 */
export const GoalReviewSchema = z.strictObject({
  goalReviewId: id,
  goalRevisionId: id,
  status: z.enum(RecordRevisionStatus),
  periodStart: dayKey,
  periodEnd: dayKey,
  evidenceThrough: dayKey,
  assessment: z.enum(GoalAssessment),
  recommendedAction: z.enum(GoalRecommendedAction),
  summary: longText,
  nextStep: longText.nullable(),
  nextReviewOn: dayKey.nullable(),
  confidence: z.enum(Confidence),
  ...provenanceFields,
  createdAt: instantWithOffset,
  indicatorResults: z
    .array(
      z.strictObject({
        goalIndicatorId: id,
        evaluation: z.enum(IndicatorResult),
        ...resultFields,
        uncertaintyKind: z.enum(UncertaintyKind).nullable(),
        confidence: z.enum(Confidence),
        evidenceSummary: text(0, 3000),
      }),
    )
    .max(20),
  freshness: z.strictObject({
    definitionStale: z.boolean(),
    dependencyInvalidated: z.boolean(),
    reviewDue: z.boolean(),
    reasons: z.array(z.enum(GoalReviewTrigger)).max(6),
  }),
})
export type GoalReview = z.infer<typeof GoalReviewSchema>

/**
 * Carries the same value, bounds and unit as a result, but no numerator, denominator or coverage.
 * One record may match up to 20 plan items; without a match the list is empty, not absent.
 */
export const GoalContributionSchema = z.strictObject({
  recordId: id,
  createdAt: instantWithOffset,
  title: text(0, 180),
  ...provenanceFields,
  value: amount,
  lower: amount,
  upper: amount,
  unitCode,
  notes: text(0, 3000).nullable(),
  planMatches: z
    .array(
      z.strictObject({
        planId: id,
        planTitle: text(0, 240),
        planItemId: id,
        planItemTitle: text(0, 240),
        relationship: text(0, 40),
      }),
    )
    .max(20),
})
export type GoalContribution = z.infer<typeof GoalContributionSchema>

/**
 * Checked for length only. Unlike `createdAt`, it isn't held to the form of an instant, so don't
 * rely on its being one when parsing it.
 */
const planTime = text(0, 40).nullable()

export const GoalRelatedPlanSchema = z.strictObject({
  planId: id,
  title: text(0, 240),
  status: z.enum(PlanStatus),
  startsAt: planTime,
  endsAt: planTime,
  items: z
    .array(
      z.strictObject({
        planItemId: id,
        title: text(0, 240),
        status: z.enum(PlanItemStatus),
        scheduledAt: planTime,
        completedAt: planTime,
        recordIds: z.array(id).max(200),
      }),
    )
    .max(200),
})
export type GoalRelatedPlan = z.infer<typeof GoalRelatedPlanSchema>

/**
 * Strict throughout except for `definition`, which drops keys it doesn't know, so a field added to
 * definitions doesn't make the goal unreadable. The definition takes full links only, and runs the
 * same check as a written one. Lists beyond their limit are refused, not shortened: whoever builds
 * the goal must keep, for instance, to 100 reviews and 200 contributions for each indicator.
 * `latestReview` stands apart from `reviews`, and the schema doesn't compare them.
 */
export const WorkspaceGoalSchema = z.strictObject({
  goalId: id,
  goalRevisionId: id,
  revisionNumber: id,
  status: z.enum(GoalStatus),
  sortOrder: z.int().min(0),
  currentProminence: z.enum(GoalPlacement),
  definition: z.object({ ...definitionFields, links: GoalLinksSchema }).superRefine(checkDefinition),
  evaluations: z.array(GoalEvaluationSchema).max(20),
  reviews: z.array(GoalReviewSchema).max(100),
  latestReview: GoalReviewSchema.nullable(),
  definitionProvenance: z.strictObject({ ...provenanceFields, confidence: z.enum(Confidence) }),
  indicatorEvidence: z
    .array(
      z.strictObject({
        indicatorKey: identifier,
        contributions: z.array(GoalContributionSchema).max(200),
        relatedPlan: GoalRelatedPlanSchema.nullable(),
      }),
    )
    .max(20),
  relationships: z
    .array(
      z.strictObject({
        kind: z.enum(GoalLinkKind),
        entityId: id,
        role: z.enum(GoalLinkRole),
        title: text(0, 240),
        href: inAppPath,
      }),
    )
    .max(100),
  sources: z.array(SourceMaterialSchema.extend({ role: text(0, 40) })).max(20),
})
export type WorkspaceGoal = z.infer<typeof WorkspaceGoalSchema>

/**
 * Its window says `from`, `to` and `periodEnd` where an evaluation says `startOn`, `endOn` and
 * `periodEndOn`, and it may be null as a whole, so one can't stand in for the other. The two
 * recurrence fields must be given for each kind, as null if they don't apply.
 */
export const GoalEvaluationContextSchema = z.strictObject({
  kind: z.enum(IndicatorKind),
  role: z.enum(IndicatorRole),
  window: z.strictObject({ from: dayKey.nullable(), to: dayKey, periodEnd: dayKey.nullable() }).nullable(),
  numerator: amount,
  denominator: amount,
  recurrencePeriod: z.enum(IndicatorPeriod).nullable(),
  recurrenceAggregation: z.enum(RecurrenceMeasure).nullable(),
})
export type GoalEvaluationContext = z.infer<typeof GoalEvaluationContextSchema>
