/*
 * One discriminated union checks every kind of imported health record and picks the schema by
 * recordType. Each option spreads the shared base fields, and those that cover a span add the
 * period fields. Rules that compare fields with each other are refinements on the heart rate,
 * nutrition and hydration schemas. Pages, import batches and the preview are then built on that
 * union, so a single bad record makes the whole page or batch fail.
 */
import { z } from 'zod'
import { SleepDurationKind } from '@/contract/reads/sleepVocabulary'
import { bodyMeasurements, importedMeasurements } from '@/contract/records/bodyMeasurements'
import { dayKey, displayText, instantWithOffset, trimmed } from '@/contract/records/textFormats'
import { HealthConnectStatusSchema } from './healthImportSchemas'
import { extraNutrientFields, healthConnectNutrientFields } from './healthNutrients'
import { HealthRecordBaseSchema, packageName } from './healthRecordBase'
import { HealthRecordMetadataSchema, HeartRateSummarySchema, SleepSessionSchema, zoneOffset } from './sleepRecord'
import { WorkoutRecordSchema } from './workoutRecord'

/**
 * The bare shape is spread into each strict object, so the shared fields count as its own known
 * keys and a later key of the same name can replace one.
 */
const base = HealthRecordBaseSchema.shape
const period = { startedAt: instantWithOffset, endedAt: instantWithOffset }
const dataOriginAppName = trimmed(1, 160).optional()
const upTo = (max: number) => z.number().min(0).max(max)
/** One of the source's own codes, passed on unchanged. */
const sourceCode = z.int().min(0)

/**
 * The instants are compared as numbers because their offsets may differ: 09:00:00+01:00 sorts
 * after 08:00:02+00:00 as text, yet it is two seconds earlier. Equal times do not count as
 * ordered.
 */
const isOrdered = ({ startedAt, endedAt }: { startedAt: string; endedAt: string }) =>
  Date.parse(endedAt) > Date.parse(startedAt)

const HeartRateRecordSchema = z
  .strictObject({
    ...base,
    ...period,
    recordType: z.literal('heart_rate'),
    value: upTo(300),
    sampleCount: z.int().min(0),
    minimum: z.number().positive().max(300).nullable(),
    maximum: z.number().positive().max(300).nullable(),
  })
  .refine(({ startedAt, endedAt, value, sampleCount, minimum, maximum }) => {
    // Unlike nutrition and hydration, a summary may start and end at the same instant.
    if (Date.parse(endedAt) < Date.parse(startedAt)) return false
    // Without samples there is no range, so the value must be 0 and both bounds null. A count of 0
    // with a minimum of 50 is refused.
    if (sampleCount === 0) return value === 0 && minimum === null && maximum === null
    // With samples both bounds are required and inclusive: 55 fits between 50 and 60, while 61
    // does not.
    return minimum !== null && maximum !== null && minimum <= value && value <= maximum
  }, 'Heart rate summary must match its interval and sampled range.')

/**
 * Systolic and diastolic values arrive as separate records that share these fields and differ only
 * in recordType.
 */
const bloodPressure = {
  ...base,
  value: upTo(300),
  bodyPosition: sourceCode.optional(),
  measurementLocation: sourceCode.optional(),
}

/**
 * The amounts use a partial record because a plain Zod record keyed by an enum would demand every
 * nutrient. An empty object passes, and an unlisted key such as gold is refused.
 */
const NutritionRecordSchema = z
  .strictObject({
    ...base,
    ...period,
    recordType: z.literal('nutrition'),
    name: trimmed(1, 240).optional(),
    mealType: sourceCode.optional(),
    startZoneOffsetSeconds: zoneOffset.optional(),
    endZoneOffsetSeconds: zoneOffset.optional(),
    energyKcal: upTo(100_000).optional(),
    energyFromFatKcal: upTo(100_000).optional(),
    nutrientsGrams: z.partialRecord(
      z.enum([...Object.keys(healthConnectNutrientFields), ...extraNutrientFields]),
      upTo(100_000),
    ),
  })
  .refine(isOrdered, { path: ['endedAt'], message: 'Nutrition must end after it starts.' })

const HydrationRecordSchema = z
  .strictObject({ ...base, ...period, recordType: z.literal('hydration'), milliliters: upTo(100_000) })
  .refine(isOrdered, { path: ['endedAt'], message: 'Hydration must end after it starts.' })

/**
 * Each imported measurement code gives one schema, with the code as its recordType and its own
 * highest value as the upper limit. A code must not equal another recordType in the union, since
 * Zod refuses a repeated discriminator value.
 */
const measurementRecords = importedMeasurements.map((code) =>
  z.strictObject({ ...base, recordType: z.literal(code), value: upTo(bodyMeasurements[code].highest) }),
)

/**
 * The order of keys matters for daily steps: the literal package name comes after the base spread
 * and narrows the shared field, and placed before it the general rule would win. Sleep is capped
 * at 10,080 minutes, which is seven days.
 */
export const HealthRecordSchema = z.discriminatedUnion('recordType', [
  z.strictObject({
    ...base,
    ...period,
    recordType: z.literal('menstrual_period'),
    dataOriginAppName,
    startZoneOffsetSeconds: zoneOffset,
    endZoneOffsetSeconds: zoneOffset,
  }),
  z.strictObject({
    ...base,
    recordType: z.literal('menstrual_flow'),
    dataOriginAppName,
    zoneOffsetSeconds: zoneOffset,
    flow: z.int().min(0).max(3),
  }),
  z.strictObject({ ...base, recordType: z.literal('weight'), kilograms: z.number().positive().max(1000) }),
  z.strictObject({ ...base, recordType: z.literal('body_fat'), percentage: upTo(100) }),
  WorkoutRecordSchema,
  z.strictObject({
    ...base,
    ...period,
    recordType: z.literal('sleep'),
    durationMinutes: upTo(10_080),
    durationKind: z.enum(SleepDurationKind).optional(),
    session: SleepSessionSchema.optional(),
    heartRate: HeartRateSummarySchema.optional(),
  }),
  z.strictObject({
    ...base,
    recordType: z.literal('steps_daily'),
    dataOriginPackageName: z.literal('health_connect_aggregate'),
    date: dayKey,
    timezone: displayText,
    count: z.int().min(0).max(1_000_000),
    contributingOrigins: z.array(packageName).max(50),
  }),
  z.strictObject({
    ...base,
    ...period,
    recordType: z.literal('mindfulness'),
    dataOriginAppName,
    mindfulnessSessionType: sourceCode,
    startZoneOffsetSeconds: zoneOffset,
    endZoneOffsetSeconds: zoneOffset,
    title: z.string().nullable(),
    notes: z.string().nullable(),
    metadata: HealthRecordMetadataSchema,
  }),
  z.strictObject({ ...base, recordType: z.literal('resting_heart_rate'), value: z.number().positive().max(300) }),
  HeartRateRecordSchema,
  z.strictObject({ ...bloodPressure, recordType: z.literal('systolic_blood_pressure') }),
  z.strictObject({ ...bloodPressure, recordType: z.literal('diastolic_blood_pressure') }),
  z.strictObject({ ...base, recordType: z.literal('heart_rate_variability'), value: z.number().min(1).max(200) }),
  z.strictObject({ ...base, recordType: z.literal('respiratory_rate'), value: upTo(1000) }),
  z.strictObject({ ...base, recordType: z.literal('oxygen_saturation'), value: upTo(100) }),
  ...measurementRecords,
  z.strictObject({
    ...base,
    recordType: z.literal('vo2_max'),
    value: upTo(100),
    measurementMethod: sourceCode.optional(),
  }),
  z.strictObject({
    ...base,
    recordType: z.literal('body_temperature'),
    value: upTo(100),
    measurementLocation: sourceCode.optional(),
  }),
  z.strictObject({
    ...base,
    recordType: z.literal('blood_glucose'),
    value: upTo(900),
    specimenSource: sourceCode.optional(),
    mealType: sourceCode.optional(),
    relationToMeal: sourceCode.optional(),
  }),
  NutritionRecordSchema,
  HydrationRecordSchema,
])
export type HealthRecord = z.infer<typeof HealthRecordSchema>

/** One page of records read from the phone; no token follows the last page. */
export const HealthRecordPageSchema = z.object({
  records: z.array(HealthRecordSchema).max(250),
  nextPageToken: z.string().nullable(),
})
export type HealthRecordPage = z.infer<typeof HealthRecordPageSchema>

/**
 * A page may be empty, but a batch needs at least one record, so a preview without records has to
 * carry a null batch. The limit of 250 is the same for both, which lets a full page fit into one
 * batch.
 */
export const HealthImportBatchSchema = z.strictObject({
  contractVersion: z.literal(1),
  batchId: z.uuid(),
  deviceId: trimmed(1, 240),
  createdAt: instantWithOffset,
  records: z.array(HealthRecordSchema).min(1).max(250),
})
export type HealthImportBatch = z.infer<typeof HealthImportBatchSchema>

/** What the phone's health source tells of itself, and the records that it has read. */
export const HealthPreviewSchema = z.object({
  preview: HealthConnectStatusSchema,
  batch: HealthImportBatchSchema.nullable(),
})
