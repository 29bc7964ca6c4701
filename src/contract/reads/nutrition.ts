/*
 * Validates the nutrition part of a workspace and derives its types. Readings per time window are
 * the common piece: markers and nutrient readings both hold a list of them, while target insights
 * use a fixed object with a summary for each window. WorkspaceNutritionSchema joins these with
 * recommendations, meals, supplements and days, and fills in several absent lists. Most objects
 * are strict and refuse unknown keys, but the insights and what they contain drop such keys
 * silently. Lists of codes and periods are checked for duplicates after their entries have been
 * read.
 */
import { z } from 'zod'
import { MealTextsSchema } from '@/contract/records/mealTexts'
import { EnergyEstimateAvailability, energyRequirementKeys } from '@/contract/records/nutrients'
import { RecordSourceSchema } from '@/contract/records/recordSource'
import { TargetAttainment, TargetPeriod, ThresholdOperator } from '@/contract/records/target'
import { code, dayKey, identifier, instantWithOffset, longText, text, trimmed } from '@/contract/records/textFormats'
import { Confidence, FoodSource, NoteSeverity, RecordRevisionStatus } from '@/contract/records/vocabulary'
import { WorkspaceValueSchema } from '@/contract/records/workspaceValue'

/**
 * The windows of the readings and the keys of `windows` in NutritionTargetInsightSchema both come
 * from here. A new code needs a new key there, and a higher `max` in NutritionReadingsSchema.
 */
export const NutritionWindowCode = { SevenDays: '7d', ThirtyDays: '30d', Phase: 'phase' } as const
export type NutritionWindowCode = (typeof NutritionWindowCode)[keyof typeof NutritionWindowCode]

/**
 * A set drops repeats, so a smaller set means that a code occurs twice: `iron`, `iron` gives 1
 * against 2. An empty list passes with 0 against 0.
 */
const haveUniqueCodes = (entries: readonly { code: string }[]) =>
  new Set(entries.map((entry) => entry.code)).size === entries.length

/**
 * From one to three readings, at most one per window. Two readings for `7d` leave one period in
 * the set against a length of 2, so the list fails. An empty list fails too: a window without a
 * value still needs its reading, with `current` as null and a `state`.
 */
export const NutritionReadingsSchema = z
  .array(
    z.strictObject({
      period: z.enum(NutritionWindowCode),
      current: WorkspaceValueSchema.nullable(),
      state: z.enum(TargetAttainment),
    }),
  )
  .min(1)
  .max(3)
  .refine((readings) => new Set(readings.map(({ period }) => period)).size === readings.length, {
    message: 'Nutrition periods must be unique.',
  })
export type NutritionReadings = z.infer<typeof NutritionReadingsSchema>

/**
 * `series` reads as an empty list when it is absent, but `readings` has no default and must hold
 * at least one entry. A day in the series can have a null value and still be listed.
 */
export const NutritionMarkerSchema = z.strictObject({
  code,
  label: trimmed(1, 120),
  targetLabel: trimmed(1, 180),
  readings: NutritionReadingsSchema,
  generalReference: z.boolean(),
  series: z
    .array(z.strictObject({ date: dayKey, value: WorkspaceValueSchema.nullable(), excluded: z.boolean() }))
    .max(120)
    .default([]),
})
export type NutritionMarker = z.infer<typeof NutritionMarkerSchema>

/**
 * `caution` is left undefined when it is absent; null is refused.
 */
export const NutritionRecommendationSchema = z.strictObject({
  code,
  targetLabel: trimmed(1, 180),
  generalReference: z.boolean(),
  caution: longText.optional(),
})
export type NutritionRecommendation = z.infer<typeof NutritionRecommendationSchema>

/**
 * Carries only a code and its readings, without the labels that a marker has.
 * WorkspaceNutritionSchema makes sure that no code occurs twice in its list.
 */
export const NutrientReadingSchema = z.strictObject({ code, readings: NutritionReadingsSchema })
export type NutrientReading = z.infer<typeof NutrientReadingSchema>

/**
 * Takes over the texts of MealTextsSchema except its `notes`, because `notes` here is a list of
 * messages with a severity. Keys written after the spread win over spread keys of the same name,
 * so their order matters. A component's quantity is above zero or null, never 0. `nutrients` and
 * `notes` read as empty when absent, whereas `partialNutrientCodes` stays undefined.
 */
export const WorkspaceMealSchema = z.strictObject({
  id: identifier,
  ...MealTextsSchema.omit({ notes: true }).shape,
  /** The person's notes, or the names of the foods. */
  description: longText,
  occurredAt: instantWithOffset,
  revisionStatus: z.enum(RecordRevisionStatus),
  energy: WorkspaceValueSchema.nullable(),
  components: z
    .array(
      z.strictObject({
        name: trimmed(1, 180),
        quantity: z.number().positive().nullable(),
        unit: trimmed(1, 32).nullable(),
        provider: z.enum(FoodSource),
        providerFoodId: trimmed(1, 160).nullable(),
      }),
    )
    .max(80),
  assumptions: z.array(longText).max(30),
  partialNutrientCodes: z.array(code).max(80).optional(),
  confidence: z.enum(Confidence),
  source: RecordSourceSchema.nullable(),
  nutrients: z
    .array(
      z.strictObject({
        code,
        label: trimmed(1, 120),
        groupLabel: trimmed(1, 120).nullable(),
        amount: WorkspaceValueSchema.nullable(),
      }),
    )
    .max(80)
    .default([]),
  notes: z
    .array(z.strictObject({ severity: z.enum(NoteSeverity), message: longText, suggestion: longText.nullable() }))
    .max(10)
    .default([]),
})
export type WorkspaceMeal = z.infer<typeof WorkspaceMealSchema>

/**
 * `routine` and `instructions` must be sent, with null where there is no text.
 */
export const SupplementRegimenSchema = z.strictObject({
  id: identifier,
  itemKey: trimmed(1, 160),
  name: trimmed(1, 180),
  routine: longText.nullable(),
  instructions: longText.nullable(),
})
export type SupplementRegimen = z.infer<typeof SupplementRegimenSchema>

/**
 * One day with the ids of up to 80 items. The schema doesn't compare the ids with the current
 * supplements, so a reader has to cope with an id that isn't among them.
 */
export const SupplementIntakeDaySchema = z.strictObject({ date: dayKey, itemIds: z.array(identifier).max(80) })
export type SupplementIntakeDay = z.infer<typeof SupplementIntakeDaySchema>

/**
 * The key must be sent, with null in place of a missing number. Readers have to tell null from 0.
 */
const amount = z.number().nullable()
/** Some food had no amount: what is known is the least that was eaten. */
const someUnknown = z.boolean().optional()

/**
 * The averages and the attainment can each be null on their own, so a count in `periodsWithData`
 * is no promise that they hold numbers.
 */
export const NutritionWindowSummarySchema = z.object({
  average: amount,
  averageLower: amount,
  averageUpper: amount,
  attainment: amount,
  periodsWithData: z.int().min(0),
  partial: someUnknown,
})
export type NutritionWindowSummary = z.infer<typeof NutritionWindowSummarySchema>

/**
 * Unlike a list of readings, `windows` needs all three keys, so a window without data is sent as a
 * summary with nulls. In the series, `value`, `lower` and `upper` must be numbers; a day with
 * nothing known can't be given as null there.
 */
export const NutritionTargetInsightSchema = z.object({
  metricCode: text(1, 80),
  label: text(1, 180),
  unit: text(1, 40),
  operator: z.enum(ThresholdOperator),
  value: amount,
  lowerValue: amount,
  upperValue: amount,
  period: z.enum(TargetPeriod),
  rationale: z.string(),
  /** What the person has to know beside the target, which alone would mislead. */
  caution: z.string().optional(),
  origin: z.string(),
  windows: z.object({
    [NutritionWindowCode.SevenDays]: NutritionWindowSummarySchema,
    [NutritionWindowCode.ThirtyDays]: NutritionWindowSummarySchema,
    [NutritionWindowCode.Phase]: NutritionWindowSummarySchema,
  }),
  series: z
    .array(
      z.object({
        date: dayKey,
        value: z.number(),
        lower: z.number(),
        upper: z.number(),
        coverageProbability: amount,
        excluded: z.boolean(),
        partial: someUnknown,
      }),
    )
    .max(730),
})
export type NutritionTargetInsight = z.infer<typeof NutritionTargetInsightSchema>

/**
 * The three lists hold plain codes, and parsing doesn't check that a code belongs to one of the
 * `targets`.
 */
export const NutritionInsightsSchema = z.object({
  today: dayKey,
  targets: z.array(NutritionTargetInsightSchema).max(40),
  overviewCodes: z.array(z.string()).max(40),
  dailyCodes: z.array(z.string()).max(40),
  suppressedCodes: z.array(z.string()).max(100),
})
export type NutritionInsights = z.infer<typeof NutritionInsightsSchema>

/**
 * Absent `insights` and `featuredMarkerCode` become null, and absent recommendations, nutrient
 * readings and supplements become empty. `markers`, `meals` and `days` have no default, so an
 * answer without them fails. The default of `supplements` is a function because the object holds
 * arrays: each parse needs its own, or a push into one result would show in the next. The
 * uniqueness messages are compared word for word in the tests.
 */
export const WorkspaceNutritionSchema = z.strictObject({
  insights: NutritionInsightsSchema.nullable().default(null),
  generalReferenceStatus: z.enum(EnergyEstimateAvailability),
  generalReferenceNeeds: z.array(z.enum(energyRequirementKeys)).max(4).optional(),
  markers: z.array(NutritionMarkerSchema).max(40),
  featuredMarkerCode: code.nullable().default(null),
  recommendations: z
    .array(NutritionRecommendationSchema)
    .max(100)
    .refine(haveUniqueCodes, { message: 'Nutrition recommendation codes must be unique.' })
    .default([]),
  /** Of the nutrients whose usual foods the person can't all eat: those that are left. */
  safeFoods: z
    .array(z.strictObject({ code, foods: z.string() }))
    .max(100)
    .optional(),
  nutrientReadings: z
    .array(NutrientReadingSchema)
    .max(100)
    .refine(haveUniqueCodes, { message: 'Nutrient reading codes must be unique.' })
    .default([]),
  meals: z.array(WorkspaceMealSchema).max(300),
  supplements: z
    .strictObject({
      current: z.array(SupplementRegimenSchema).max(100),
      intakes: z.array(SupplementIntakeDaySchema).max(120),
    })
    .default(() => ({ current: [], intakes: [] })),
  days: z
    .array(z.strictObject({ date: dayKey, mealsRecorded: z.int().min(0), energy: WorkspaceValueSchema.nullable() }))
    .max(120),
})
export type WorkspaceNutrition = z.infer<typeof WorkspaceNutritionSchema>
