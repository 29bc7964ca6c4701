/*
 * Describes a commitment as it is read: its owner, its rule, its links and how it stands, now and
 * in past periods. CommitmentSchema at the end puts together the smaller schemas above it, which
 * share the same window, bucket and evaluation shapes. Only the owner is a tagged union. The
 * movement, goal and scalar evaluations are each nullable or optional by themselves, so a reader
 * must test the one it needs instead of inferring it from the owner's kind.
 */
import { z } from 'zod'
import { ActivityTargetRuleSchema } from '@/contract/records/activityTargets'
import { ActivityTargetBinding, GoalIndicatorSchema, IndicatorResult } from '@/contract/records/goal'
import { EvidenceGap, RuleCoverage, TargetPeriod } from '@/contract/records/target'
import { ThresholdSchema } from '@/contract/records/targetSchemas'
import { dayKey } from '@/contract/records/textFormats'
import { QuantityKind } from '@/contract/records/vocabulary'

const id = z.int().positive()
/**
 * Nullable isn't optional: the key must be present even when there is no value. This holds for the
 * two helpers below as well.
 */
const idOrNull = id.nullable()
const numberOrNull = z.number().nullable()
const textOrNull = z.string().nullable()
const evaluation = z.enum(IndicatorResult)

/**
 * The base shape leaves the start and the end of the period open, while endOn is always a day.
 * Movement evaluations narrow both open ends to required days.
 */
const EvaluationWindowSchema = z.object({
  startOn: dayKey.nullable(),
  endOn: dayKey,
  periodEndOn: dayKey.nullable(),
  periodComplete: z.boolean(),
})

const GoalEvaluationSchema = z.object({
  evaluation,
  window: EvaluationWindowSchema,
  value: numberOrNull,
  lower: numberOrNull,
  upper: numberOrNull,
  unitCode: textOrNull,
  numerator: numberOrNull,
  denominator: numberOrNull,
  daysRemaining: numberOrNull,
})

/**
 * Shared by the current movement evaluation, where the list is required, and by past periods,
 * where it may be left out.
 */
const buckets = z.array(
  z.object({ value: z.number(), label: z.string(), requiredCount: z.number(), count: z.number() }),
)

/**
 * Carries the records that were counted in contributions, and in issues the gaps in the evidence
 * with a count per code. Its window always has a full period, and daysRemaining is always a
 * number, unlike in a goal evaluation.
 */
const MovementEvaluationSchema = z.object({
  value: numberOrNull,
  threshold: ThresholdSchema,
  unitCode: textOrNull,
  evaluation,
  window: EvaluationWindowSchema.extend({ startOn: dayKey, periodEndOn: dayKey }),
  daysRemaining: z.number(),
  contributions: z.array(
    z.object({
      recordId: id,
      instanceId: id,
      entryId: idOrNull,
      projectId: idOrNull,
      occurredAt: z.string(),
      value: z.number(),
      bucketValue: numberOrNull,
    }),
  ),
  buckets,
  issues: z.array(z.object({ code: z.enum(EvidenceGap), count: z.number() })),
})

/**
 * Here the window as a whole may be null, while the other two evaluations always have one.
 */
const ScalarTargetProgressSchema = z.object({
  targetId: z.number(),
  metricCode: z.string(),
  label: z.string(),
  unitCode: z.string(),
  period: z.enum(TargetPeriod),
  threshold: ThresholdSchema,
  validFrom: z.string(),
  validUntil: textOrNull,
  partial: z.boolean(),
  evaluation,
  window: EvaluationWindowSchema.nullable(),
  value: numberOrNull,
  lower: numberOrNull,
  upper: numberOrNull,
  sessions: z.number(),
  measuredSessions: z.number(),
  recordIds: z.array(z.number()),
})

/**
 * One past period with the threshold and label that go with it, so it can be shown without the
 * current definition. An allowedShortfall of 0 is valid; a negative one is refused. A commitment
 * accepts at most 12 of these, and a longer history fails to parse instead of being cut.
 */
const CommitmentPeriodSchema = z.object({
  scalarTargetId: id.optional(),
  startOn: dayKey,
  endOn: dayKey,
  label: z.string(),
  applicability: z.enum(RuleCoverage),
  evaluation,
  value: numberOrNull,
  threshold: ThresholdSchema,
  unitCode: textOrNull,
  allowedShortfall: z.number().min(0),
  quantityKind: z.enum(QuantityKind).optional(),
  recorded: z.boolean(),
  buckets: buckets.optional(),
  goalRevisionId: idOrNull,
  targetRevisionId: idOrNull,
})

/**
 * Used as it is for scheduled changes, and extended with the timezone and programme ids for
 * latestDefinition.
 */
const RuleRevisionSchema = z.object({
  revisionId: id,
  effectiveFromOn: dayKey,
  label: z.string(),
  rule: ActivityTargetRuleSchema,
})

/**
 * Spread into the goal and activity_target owners. A scalar_target owner has no revisions, so
 * narrow by kind before reading these.
 */
const revisions = { latestRevisionId: id, appliedRevisionId: id }

/** What a person has set out to do, whichever record holds it, with how it stands. */
export const CommitmentSchema = z.object({
  key: z.string(),
  label: z.string(),
  status: z.string(),
  owner: z.discriminatedUnion('kind', [
    z.object({ kind: z.literal('goal'), goalId: id, indicatorKey: z.string(), ...revisions }),
    z.object({ kind: z.literal('activity_target'), targetId: id, ...revisions }),
    z.object({ kind: z.literal('scalar_target'), targetId: id }),
  ]),
  linkedGoals: z.array(
    z.object({
      goalId: id,
      title: z.string(),
      indicatorKey: z.string(),
      bindingMode: z.enum(ActivityTargetBinding),
    }),
  ),
  linkedPlans: z.array(z.object({ planId: id, title: z.string() })).optional(),
  rule: ActivityTargetRuleSchema.nullable(),
  dailyMinimumUnitCode: textOrNull.optional(),
  definition: GoalIndicatorSchema.nullable(),
  movement: MovementEvaluationSchema.nullable(),
  goalEvaluation: GoalEvaluationSchema.nullable(),
  scalar: ScalarTargetProgressSchema.optional(),
  effectiveFromOn: dayKey.nullable(),
  timezone: z.string(),
  userProgramId: idOrNull,
  userProgramPhaseId: idOrNull,
  latestDefinition: RuleRevisionSchema.extend({
    timezone: z.string(),
    userProgramId: idOrNull,
    userProgramPhaseId: idOrNull,
  }).optional(),
  scheduled: z.array(RuleRevisionSchema),
  history: z.array(CommitmentPeriodSchema).max(12).optional(),
})
export type Commitment = z.infer<typeof CommitmentSchema>
