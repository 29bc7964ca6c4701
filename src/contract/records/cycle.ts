/*
 * Defines what a menstrual cycle record, a read of the whole cycle page and a command to change it
 * may contain. The code lists feed the enums of the schemas, and the types are inferred from both,
 * so a new code is added in one place. Period and day schemas make up the read, while the commands
 * are joined in one union that `kind` tells apart. Read schemas take dates and notes more loosely
 * than commands do.
 */
import { z } from 'zod'
import { dayKey, text } from './textFormats'

/**
 * The constant and the type share one name: as a value it gives the codes, as a type it is the
 * union of them. The same pattern holds for the other code objects here.
 */
export const CycleTrackingStatus = {
  Active: 'active',
  PausedDueToPregnancy: 'paused_due_to_pregnancy',
  NoData: 'no_data',
} as const
export type CycleTrackingStatus = (typeof CycleTrackingStatus)[keyof typeof CycleTrackingStatus]

export const MenstrualFlow = {
  Spotting: 'spotting',
  Light: 'light',
  Moderate: 'moderate',
  Heavy: 'heavy',
  Varies: 'varies',
  NotRecorded: 'not_recorded',
} as const
export type MenstrualFlow = (typeof MenstrualFlow)[keyof typeof MenstrualFlow]

export const PeriodDateUncertainty = {
  Exact: 'exact',
  EstimatedRange: 'estimated_range',
  Unknown: 'unknown',
} as const
export type PeriodDateUncertainty = (typeof PeriodDateUncertainty)[keyof typeof PeriodDateUncertainty]

/**
 * The flow of a single day, which differs from that of a period: it has `none` but neither
 * `varies` nor `not_recorded`. A day without a recorded flow has null instead, so the two lists
 * can't be swapped.
 */
export const cycleFlowCodes = ['none', 'spotting', 'light', 'moderate', 'heavy'] as const
export type CycleFlowCode = (typeof cycleFlowCodes)[number]

export const cycleSymptomCodes = [
  'cramps',
  'headache',
  'breast_tenderness',
  'bloating',
  'back_pain',
  'acne',
  'fatigue',
  'nausea',
  'hot_flushes',
  'night_sweats',
  'sleep_changes',
  'vaginal_dryness',
] as const
export type CycleSymptomCode = (typeof cycleSymptomCodes)[number]

export const cycleMoodCodes = ['calm', 'happy', 'low', 'anxious', 'irritable', 'sensitive'] as const
export type CycleMoodCode = (typeof cycleMoodCodes)[number]

export const ovulationTestResults = ['positive', 'negative', 'unclear'] as const
export type OvulationTestResult = (typeof ovulationTestResults)[number]

export const cervicalFluidCodes = ['dry', 'sticky', 'creamy', 'watery', 'egg_white'] as const
export type CervicalFluidCode = (typeof cervicalFluidCodes)[number]

export const cycleFactorCodes = [
  'pregnancy',
  'breastfeeding',
  'hormonal_contraception',
  'perimenopause',
  'menopause',
] as const
export type CycleFactorCode = (typeof cycleFactorCodes)[number]

/**
 * Four of the five cycle factors return here under the same codes. Perimenopause is a factor but
 * no reason, so a factor code can't simply be passed on as a reason.
 */
export const cyclePredictionReasons = [
  'disabled',
  'pregnancy',
  'breastfeeding',
  'hormonal_contraception',
  'menopause',
  'insufficient_history',
  'variable_cycles',
  'outdated_history',
  'uncertain_dates',
] as const
export type CyclePredictionReason = (typeof cyclePredictionReasons)[number]

export const cyclePredictionBases = ['history', 'entered_length'] as const
export type CyclePredictionBasis = (typeof cyclePredictionBases)[number]

/**
 * Period and day commands make this nullable; the remove command doesn't, so a removal has to name
 * a record.
 */
const recordId = z.int().positive()

/**
 * Observations are nullable but not optional: each key must be present, with null for what wasn't
 * recorded. Only `dateUncertain` may be left out. The limit of 12 symptoms equals the number of
 * symptom codes, so a thirteenth code needs a higher limit before a day can hold them all.
 */
export const CycleDayDetailsSchema = z.object({
  date: dayKey,
  dateUncertain: z.boolean().optional(),
  flow: z.enum(cycleFlowCodes).nullable(),
  symptoms: z.array(z.enum(cycleSymptomCodes)).max(12),
  mood: z.enum(cycleMoodCodes).nullable(),
  ovulationTest: z.enum(ovulationTestResults).nullable(),
  basalTemperatureC: z.number().min(30).max(43).nullable(),
  cervicalMucus: z.enum(cervicalFluidCodes).nullable(),
  sexualActivity: z.boolean().nullable(),
})
export type CycleDayDetails = z.infer<typeof CycleDayDetailsSchema>

/** The time between two periods when another one in between seems to be missing. */
export const CycleGapSchema = z.object({ startedOn: dayKey, days: z.int().positive() })
export type CycleGap = z.infer<typeof CycleGapSchema>

/**
 * With a 21st answer the preferences as a whole fail to parse, so a list that grows has to be
 * shortened before it is sent.
 */
export const mostAnsweredGaps = 20

export const CyclePreferencesSchema = z.object({
  periodPredictions: z.boolean(),
  fertileWindow: z.boolean(),
  reminders: z.boolean(),
  initialCycleDays: z.int().min(15).max(90).nullable(),
  initialPeriodDays: z.int().min(1).max(20).nullable(),
  /** What the person said of gaps: one long cycle, or days that don't count. */
  answeredGaps: z
    .array(z.object({ startedOn: dayKey, isCycle: z.boolean() }))
    .max(mostAnsweredGaps)
    .optional(),
})
export type CyclePreferences = z.infer<typeof CyclePreferencesSchema>

/**
 * One object shared by all who import it, hence frozen: to change a preference, spread it into a
 * new object. The freeze is shallow, which is enough while each value is a boolean or null.
 */
export const defaultCyclePreferences: Readonly<CyclePreferences> = Object.freeze({
  periodPredictions: true,
  fertileWindow: false,
  reminders: false,
  initialCycleDays: null,
  initialPeriodDays: null,
})

/**
 * Takes the dates as they are stored and compares none of them; the order of start and end is
 * checked in the period command alone.
 */
export const CyclePeriodSchema = z.object({
  sourceLabel: z.string().nullable().optional(),
  recordId,
  startedOn: dayKey,
  startedOnLower: dayKey.nullable(),
  startedOnUpper: dayKey.nullable(),
  endedOn: dayKey.nullable(),
  endedOnLower: dayKey.nullable(),
  endedOnUpper: dayKey.nullable(),
  flow: z.enum(MenstrualFlow),
  uncertaintyKind: z.enum(PeriodDateUncertainty),
  notes: z.string().nullable(),
})
export type CyclePeriod = z.infer<typeof CyclePeriodSchema>

export const CycleDaySchema = CycleDayDetailsSchema.extend({
  recordId,
  notes: z.string(),
  sourceLabel: z.string().nullable().optional(),
})
export type CycleDay = z.infer<typeof CycleDaySchema>

export const DateWindowSchema = z.object({ from: dayKey, through: dayKey })
export type DateWindow = z.infer<typeof DateWindowSchema>

/**
 * `prediction` and `predictionReason` are nullable independently of each other, so a reader has to
 * check each for itself. The typical lengths may be fractions, such as 28.5 days, while the
 * completed cycles count whole days. `openGaps` and `bleedingAfterMenopause` may be absent
 * altogether.
 */
export const CycleReadSchema = z.object({
  today: dayKey,
  trackingStatus: z.enum(CycleTrackingStatus),
  preferences: CyclePreferencesSchema,
  factors: z.array(z.enum(cycleFactorCodes)),
  pregnancyProgram: z.boolean(),
  dueDate: dayKey.nullable(),
  lastPeriod: CyclePeriodSchema.nullable(),
  periods: z.array(CyclePeriodSchema),
  days: z.array(CycleDaySchema),
  typicalCycleDays: z.number().positive().nullable(),
  typicalPeriodDays: z.number().positive().nullable(),
  cycleDay: z.int().positive().nullable(),
  completedCycles: z.array(z.object({ startedOn: dayKey, days: z.int().positive() })),
  cycleRange: z.object({ min: z.number(), max: z.number() }).nullable(),
  /** Left out of the estimates until the person has said what they are. Newest first. */
  openGaps: z.array(CycleGapSchema).optional(),
  prediction: z
    .object({
      expectedOn: dayKey,
      startWindow: DateWindowSchema,
      periodWindow: DateWindowSchema.nullable(),
      fertileWindow: DateWindowSchema.nullable(),
      basis: z.enum(cyclePredictionBases),
      cyclesUsed: z.int().min(0),
    })
    .nullable(),
  predictionReason: z.enum(cyclePredictionReasons).nullable(),
  /** A recent one, which begins no cycle. */
  bleedingAfterMenopause: z.boolean().optional(),
  symptomCounts: z.array(z.object({ symptom: z.enum(cycleSymptomCodes), days: z.int().positive() })),
})
export type CycleRead = z.infer<typeof CycleReadSchema>

const requestId = z.uuid()
const notes = text(0, 4000)

/**
 * Spread into the period command and used again for its `replaces`, so that both have the same
 * fields. The check of the end date belongs to the command only; the replaced entry isn't held to
 * it.
 */
const periodFields = {
  startedOn: dayKey,
  endedOn: dayKey.nullable(),
  flow: z.enum(MenstrualFlow),
  notes,
  exactDates: z.boolean(),
}

/**
 * Day keys have the year first and padded numbers, so comparing them as strings puts them in date
 * order: '2026-03-09' >= '2026-03-10' is false and is reported at `endedOn`. Null means no end
 * date and passes.
 */
export const CyclePeriodCommandSchema = z
  .object({
    requestId,
    recordId: recordId.nullable(),
    ...periodFields,
    /** The entry as the form was given it. Once it has changed, the command is refused. */
    replaces: z.object(periodFields).optional(),
  })
  .refine(({ startedOn, endedOn }) => endedOn === null || endedOn >= startedOn, {
    path: ['endedOn'],
    message: 'The end date must follow the start date.',
  })

export const CycleDayCommandSchema = z.object({
  requestId,
  recordId: recordId.nullable(),
  details: CycleDayDetailsSchema,
  notes,
  /** The entry as the form was given it. Once it has changed, the command is refused: no timeline could bring it back. */
  replaces: z.object({ details: CycleDayDetailsSchema, notes }).optional(),
})

// These two keep what was saved elsewhere since the form was given what it `replaces`.

export const CycleSettingsCommandSchema = z.object({
  requestId,
  preferences: CyclePreferencesSchema,
  replaces: CyclePreferencesSchema.optional(),
})

/**
 * Five is the number of factor codes. An empty list is valid and states that no factor applies.
 */
const factors = z.array(z.enum(cycleFactorCodes)).max(5)
export const CycleFactorsCommandSchema = z.object({ requestId, factors, replaces: factors.optional() })

export const CycleRemoveCommandSchema = z.object({ requestId, recordId })

/**
 * `kind` picks the one schema that `data` is checked against, so the issues concern that command
 * only and not the four others.
 */
export const CycleCommandSchema = z.discriminatedUnion('kind', [
  z.object({ kind: z.literal('period'), data: CyclePeriodCommandSchema }),
  z.object({ kind: z.literal('day'), data: CycleDayCommandSchema }),
  z.object({ kind: z.literal('settings'), data: CycleSettingsCommandSchema }),
  z.object({ kind: z.literal('factors'), data: CycleFactorsCommandSchema }),
  z.object({ kind: z.literal('remove'), data: CycleRemoveCommandSchema }),
])
export type CycleCommand = z.infer<typeof CycleCommandSchema>
