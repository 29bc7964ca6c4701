/*
 * Defines and checks targets for activity: what evidence counts, which threshold it has to reach
 * in which period, and how such a target is saved or revised. Selectors and qualifiers build the
 * evidence, evidence and threshold build the rule, and the rule goes into the save. A second
 * group, for daily energy and minutes, has its own read and update shapes. Rules that span several
 * fields sit in refinements, which see the values after the defaults are filled in. The
 * description texts are part of the schemas and address whoever fills them in.
 */
import { z } from 'zod'
import { FieldScope } from '@/contract/exercises/exerciseFields'
import {
  ActivityTargetPeriod,
  BestDirection,
  EvidenceMeasure,
  TargetMetric,
  TargetPeriod,
  ThresholdOperator,
  VariantPolicy,
} from './target'
import { GradeSchema, ThresholdSchema } from './targetSchemas'
import { dayKey, text, trimmed } from './textFormats'
import { SessionDomain } from './timelineEntity'

const codeText = trimmed(1, 80)

/**
 * The two sides must agree: an exact policy without variantCode fails, and so does a variantCode
 * under another policy. With both left out, the defaults 'all' and null pass.
 */
export const ExerciseSelectorSchema = z
  .object({
    exerciseCode: codeText,
    variantPolicy: z.enum(VariantPolicy).default(VariantPolicy.All),
    variantCode: codeText.nullable().default(null),
  })
  .refine(({ variantPolicy, variantCode }) => (variantPolicy === VariantPolicy.Exact) === (variantCode !== null), {
    message: 'Only exact variant selection takes variantCode.',
  })
export type ExerciseSelector = z.infer<typeof ExerciseSelectorSchema>

/**
 * A qualifier without a scope applies to entries. That matters in ActivityEvidenceSchema, where an
 * entry qualifier rules out summing an instance field.
 */
export const NumericQualifierSchema = z.object({
  fieldCode: codeText,
  scope: z.enum(FieldScope).default(FieldScope.Entry),
  comparison: ThresholdSchema,
})
export type NumericQualifier = z.infer<typeof NumericQualifierSchema>

/**
 * The options within one qualifier are alternatives, so a second qualifier for the same field and
 * scope is rejected by the evidence check; add the option code to this list instead.
 */
export const OptionQualifierSchema = z.object({
  fieldCode: codeText,
  scope: z.enum(FieldScope).default(FieldScope.Entry),
  optionCodes: z.array(codeText).min(1).max(12).describe('Any of these options qualifies.'),
})
export type OptionQualifier = z.infer<typeof OptionQualifierSchema>

/**
 * These measures read a field on their own. active_days is not among them because it needs a field
 * only together with minimumDailyQuantity, which the check handles separately.
 */
const fieldMeasures: readonly EvidenceMeasure[] = [
  EvidenceMeasure.Sum,
  EvidenceMeasure.Best,
  EvidenceMeasure.GradePyramid,
]

/**
 * The object rules check each field alone and the refinement checks how they fit together. The
 * refinement does not stop at the first problem, so one parse can return several messages, in the
 * order of the checks.
 */
export const ActivityEvidenceSchema = z
  .object({
    activityDomain: z
      .enum(SessionDomain)
      .optional()
      .describe('Which sessions count: movement when absent, mindfulness for recorded practices.'),
    minimumDailyQuantity: z
      .number()
      .positive()
      .optional()
      .describe(
        'For active_days alone: the chosen field is totalled per local calendar day over all sessions, and the day counts when the total reaches this value. Single sessions are not filtered by it.',
      ),
    measure: z
      .enum(EvidenceMeasure)
      .describe(
        'How the evidence becomes one number: sessions counts sessions, sum totals a numeric field, best takes the single best entry value. A weekly running distance is a sum of the distance field.',
      ),
    bestDirection: z
      .enum(BestDirection)
      .optional()
      .describe(
        'For best alone: higher when absent, lower for values such as times where less is better. The threshold operator does not imply it.',
      ),
    exercises: z.array(ExerciseSelectorSchema).max(40).default([]),
    categoryCodes: z
      .array(codeText)
      .max(8)
      .optional()
      .describe('A shortcut: saving replaces the categories by the exact exercises they hold; reads return those.'),
    projectIds: z.array(z.int().positive()).max(40).default([]).describe('Climbing projects.'),
    fieldCode: codeText
      .nullable()
      .default(null)
      .describe('The field that sum, best, grade_pyramid and daily minimums use.'),
    fieldScope: z.enum(FieldScope).default(FieldScope.Entry),
    numericQualifiers: z
      .array(NumericQualifierSchema)
      .max(8)
      .default([])
      .describe(
        'Each condition must hold on the counted entry itself: a repetitions benchmark with a load condition counts only entries with that load.',
      ),
    optionQualifiers: z.array(OptionQualifierSchema).max(8).default([]),
    completedOnly: z.boolean().default(false),
  })
  .superRefine((evidence, context) => {
    const report = (message: string) => context.addIssue({ code: 'custom', message })
    const { measure, fieldCode, fieldScope, numericQualifiers, optionQualifiers } = evidence
    // Both kinds go into one list because they share the key of scope and field, and a field may
    // not be qualified once by number and once by option.
    const qualifiers = [...numericQualifiers, ...optionQualifiers]
    // Compares with undefined because the field is optional and has no default; a given value is
    // above 0.
    const hasDailyMinimum = evidence.minimumDailyQuantity !== undefined

    if (evidence.bestDirection !== undefined && measure !== EvidenceMeasure.Best) {
      report('bestDirection is only meaningful for a best measure.')
    }
    if (hasDailyMinimum && measure !== EvidenceMeasure.ActiveDays) {
      report('minimumDailyQuantity is only meaningful for active_days.')
    }
    // Works in both directions, as it compares two booleans. 'sum' without a field gives true
    // against false and is reported; 'sessions' with 'distance' gives false against true and is
    // reported as well.
    if ((hasDailyMinimum || fieldMeasures.includes(measure)) !== (fieldCode !== null)) {
      report(
        'sum, best, grade_pyramid and active_days with minimumDailyQuantity require a fieldCode; other counts do not.',
      )
    }
    if (measure === EvidenceMeasure.GradePyramid && fieldScope !== FieldScope.Entry) {
      report('Grade pyramids use entry-level grades.')
    }
    // Counts distinct keys. Two qualifiers with the key 'entry:added_load' leave a set of size 1
    // for a list of 2, which is reported; 'entry:added_load' and 'instance:added_load' are two
    // keys and pass.
    if (new Set(qualifiers.map(({ scope, fieldCode }) => `${scope}:${fieldCode}`)).size < qualifiers.length) {
      report('Use one qualifier per field and scope; categorical choices within it are OR.')
    }
    // Grade pyramids are left out here because the check above already rejects them at instance
    // scope.
    const measuresField = measure === EvidenceMeasure.Sum || measure === EvidenceMeasure.Best || hasDailyMinimum
    // Anything that may pick some entries of an instance and leave others: a project, completion
    // or an entry qualifier. Instance qualifiers are absent, since they accept or reject the
    // instance as a whole.
    const selectsEntries =
      evidence.projectIds.length > 0 ||
      evidence.completedOnly ||
      qualifiers.some(({ scope }) => scope === FieldScope.Entry)
    // A value stored once for an instance has no known share per entry. If an instance holds a
    // distance of 10 and one of its entries is completed, neither 10 nor a part of it would be
    // right for completedOnly. Measures that merely count are not affected.
    if (fieldScope === FieldScope.Instance && measuresField && selectsEntries) {
      report(
        'An instance measure cannot allocate a whole-instance value to qualifying entries. Use instance qualifiers or an entry measure.',
      )
    }
  })
export type ActivityEvidence = z.infer<typeof ActivityEvidenceSchema>

/**
 * Both days belong to the range, so an override for one day has the same date twice. The order of
 * the dates is checked in the rule, together with overlaps.
 */
const ExpectationOverrideSchema = z.object({ startsOn: dayKey, endsOn: dayKey, threshold: ThresholdSchema })

/**
 * A rule with evidence and threshold alone is weekly, has no dates, allows no shortfall and has
 * neither buckets nor overrides. The refinement then checks dates, buckets and overrides against
 * the period and the measure.
 */
export const ActivityTargetRuleSchema = z
  .object({
    evidence: ActivityEvidenceSchema,
    period: z
      .enum(ActivityTargetPeriod)
      .default(ActivityTargetPeriod.Week)
      .describe(
        'A calendar period; goal for the fixed interval from startsOn to endsOn; since_start to count from startsOn on, without resets and without an end date.',
      ),
    startsOn: dayKey.nullable().default(null),
    endsOn: dayKey.nullable().default(null),
    threshold: ThresholdSchema,
    allowedShortfall: z
      .number()
      .min(0)
      .default(0)
      .describe(
        'How far the result may stay below a minimum threshold and still count as met. Screens still show the unreduced requirement.',
      ),
    buckets: z
      .array(z.object({ grade: GradeSchema, requiredCount: z.int().min(1).max(10000) }))
      .max(12)
      .default([])
      .describe('Required counts per grade of a grade pyramid.'),
    expectationOverrides: z
      .array(ExpectationOverrideSchema)
      .max(104)
      .default([])
      .describe('Dated expectations that replace the threshold for their dates.'),
  })
  .superRefine((rule, context) => {
    const report = (message: string) => context.addIssue({ code: 'custom', message })
    const { period, startsOn, endsOn, expectationOverrides } = rule

    // The overrides are included because each replaces the main threshold for its dates, so a
    // shortfall would apply to them too.
    const thresholds = [rule.threshold, ...expectationOverrides.map((override) => override.threshold)]
    // Staying below is a shortfall only against a minimum. A shortfall of 1 with a minimum as main
    // threshold is still reported if one override uses 'maximum'. With the default of 0 the
    // operators do not matter here.
    if (rule.allowedShortfall > 0 && thresholds.some(({ operator }) => operator !== ThresholdOperator.Minimum)) {
      report('An allowed shortfall requires minimum thresholds, including dated expectations.')
    }
    // A goal period is the interval between its two dates, so neither can be open.
    if (period === ActivityTargetPeriod.Goal && (startsOn === null || endsOn === null)) {
      report('A fixed goal period requires startsOn and endsOn.')
    }
    // Counting from a start has no end, so endsOn is refused rather than ignored.
    if (period === ActivityTargetPeriod.SinceStart && (startsOn === null || endsOn !== null)) {
      report('since_start requires startsOn and no endsOn. Use goal for a fixed interval.')
    }
    // Day keys such as 2026-01-05 run from year to day with fixed widths, so comparing them as
    // text compares them as dates. Equal dates pass and mean one day.
    if (startsOn !== null && endsOn !== null && startsOn > endsOn) report('endsOn must not precede startsOn.')
    // The length comparison binds tighter than !==, so this compares two booleans: is it a
    // pyramid, and are there buckets. Either one without the other is reported.
    if ((rule.evidence.measure === EvidenceMeasure.GradePyramid) !== rule.buckets.length > 0) {
      report('Only a grade_pyramid has required grade buckets.')
    }
    let previousEnd = ''
    // Sorts a copy, because sort works in place and would reorder the caller's rule. Once sorted
    // by start, each override needs comparing with just the one before it.
    for (const override of [...expectationOverrides].sort((a, b) => a.startsOn.localeCompare(b.startsOn))) {
      // The <= makes both ends inclusive: after an override ending on 2026-01-11, the next may
      // start on 2026-01-12 but not on 2026-01-11. The first condition catches a range whose end
      // lies before its start. Each offending override adds its own message, so the same text can
      // occur more than once.
      if (override.endsOn < override.startsOn || override.startsOn <= previousEnd) {
        report('Expectation overrides must have ordered, nonoverlapping dates.')
      }
      // Keeping the latest end is enough, without tracking the largest one: an override that ends
      // before its predecessor has already been reported, so the rule is rejected anyway.
      previousEnd = override.endsOn
    }
  })
  .describe(
    'Discover exercise codes and fields with get_exercises. Evidence of a session count selects exercises by code: {"measure":"sessions","exercises":[{"exerciseCode":"bouldering"}]}. Evidence of a distance sums the distance field over a category: {"measure":"sum","categoryCodes":["running"],"fieldCode":"distance"}.',
  )
export type ActivityTargetRule = z.infer<typeof ActivityTargetRuleSchema>

/**
 * Serves new targets and revisions alike; the two ids decide which it is. The rule is passed
 * whole, so its defaults apply on a revision too: a field left out takes its default within this
 * save.
 */
export const MovementTargetSaveSchema = z
  .object({
    targetId: z.int().positive().optional(),
    expectedRevisionId: z
      .int()
      .positive()
      .optional()
      .describe('The newest revision, counting revisions scheduled for later dates.'),
    label: trimmed(1, 180),
    rule: ActivityTargetRuleSchema,
    effectiveFromOn: dayKey
      .optional()
      .describe(
        'The first period the revision applies to; the current period when absent. A later date schedules the change, and periods before it keep the earlier rule.',
      ),
    timezone: text(1, 80).optional(),
    userProgramId: z.int().positive().nullable().default(null),
    userProgramPhaseId: z.int().positive().nullable().default(null),
    rationale: trimmed(1, 5000),
  })
  .superRefine((save, context) => {
    // Both ids or neither. With a targetId alone, the writer would not say which revision the
    // change is based on, and a change made in between could go unnoticed.
    if ((save.targetId === undefined) !== (save.expectedRevisionId === undefined)) {
      context.addIssue({
        code: 'custom',
        message: 'A revision requires both targetId and expectedRevisionId; a new target has neither.',
      })
    }
    // One-sided on purpose of meaning: a programme without a phase is fine, a phase without a
    // programme is not.
    if (save.userProgramPhaseId !== null && save.userProgramId === null) {
      context.addIssue({ code: 'custom', message: 'A program phase requires its program enrollment.' })
    }
  })
export type MovementTargetSave = z.infer<typeof MovementTargetSaveSchema>

/**
 * Narrows the target metrics to the two that have a daily target here. The values are taken from
 * TargetMetric, so they cannot drift apart from it.
 */
export const ActivityTargetMetric = {
  Energy: TargetMetric.ActiveEnergy,
  Minutes: TargetMetric.ActiveMinutes,
} as const
export type ActivityTargetMetric = (typeof ActivityTargetMetric)[keyof typeof ActivityTargetMetric]

/**
 * Custom is the one mode that goes with a value in an update; automatic and none require a null
 * target there.
 */
export const ActivityTargetMode = {
  Automatic: 'automatic',
  Custom: 'custom',
  None: 'none',
} as const
export type ActivityTargetMode = (typeof ActivityTargetMode)[keyof typeof ActivityTargetMode]

export const ActivityTargetBasis = {
  General: 'general',
  Program: 'program',
  Plan: 'plan',
  History: 'history',
} as const
export type ActivityTargetBasis = (typeof ActivityTargetBasis)[keyof typeof ActivityTargetBasis]

/**
 * Source pages by topic, kept as plain texts; they take no part in the checks.
 */
export const activityTargetReferences = {
  guidance: 'https://www.cdc.gov/physical-activity-basics/guidelines/adults.html',
  guidanceYoung: 'https://www.cdc.gov/physical-activity-basics/guidelines/children.html',
  guidanceAfterBirth: 'https://csepguidelines.ca/guidelines/postpartum',
  guidanceToKeepWeight: 'https://doi.org/10.1249/MSS.0b013e3181949333',
  energy: 'https://pacompendium.com/',
} as const

/**
 * A flat shape for reading: all keys are present, and those that an operator does not use can be
 * null. Updates use a stricter shape for each operator instead, so a target read here cannot be
 * sent back unchanged.
 */
const DailyTargetSchema = z.strictObject({
  operator: z.enum(ThresholdOperator),
  value: z.number().nullable(),
  lowerValue: z.number().nullable(),
  upperValue: z.number().nullable(),
  period: z.enum(TargetPeriod),
  unit: z.string(),
})

/**
 * automatic is required in every entry, so the calculated target is available even when the mode
 * is custom or none, and target itself may be null. weightKg must be above 0 even where usesWeight
 * is false; assumedWeight and usesWeight tell how far to rely on it.
 */
export const ActivityTargetsSchema = z.array(
  z.strictObject({
    metricCode: z.enum(ActivityTargetMetric),
    mode: z.enum(ActivityTargetMode),
    target: DailyTargetSchema.nullable(),
    automatic: z.strictObject({
      target: DailyTargetSchema,
      basis: z.enum(ActivityTargetBasis),
      weightKg: z.number().positive(),
      assumedWeight: z.boolean(),
      usesWeight: z.boolean(),
      weeklyModerateMinutes: z.number().min(0),
      historySessions: z.int().min(0),
    }),
  }),
)
export type ActivityTargets = z.infer<typeof ActivityTargetsSchema>

/**
 * The operator picks the allowed keys: a minimum takes value, a range takes both bounds, and other
 * operators are refused. Because the shapes are strict, a minimum with a lowerValue fails. Bounds
 * of 500 and 400 fail, while equal bounds pass. target may be null but not absent, and the last
 * check lets a missing mode through with either; with a mode, 'custom' needs a value and the
 * others need null.
 */
export const ActivityTargetUpdateSchema = z
  .strictObject({
    requestId: z.uuid(),
    metricCode: z.enum(ActivityTargetMetric),
    mode: z.enum(ActivityTargetMode).optional(),
    target: z
      .discriminatedUnion('operator', [
        z.strictObject({ operator: z.literal(ThresholdOperator.Minimum), value: z.number().min(0) }),
        z
          .strictObject({
            operator: z.literal(ThresholdOperator.Range),
            lowerValue: z.number().min(0),
            upperValue: z.number().min(0),
          })
          .refine(({ lowerValue, upperValue }) => lowerValue <= upperValue, {
            message: 'The upper bound must not be below the minimum.',
          }),
      ])
      .nullable(),
  })
  .refine(({ mode, target }) => mode === undefined || (mode === ActivityTargetMode.Custom) === (target !== null), {
    message: 'Only custom targets accept a value.',
  })
export type ActivityTargetUpdate = z.infer<typeof ActivityTargetUpdateSchema>
