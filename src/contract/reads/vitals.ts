/*
 * Describes the history of heart values: single points, optional daily summaries and the sources
 * behind them. VitalSeriesSchema ties these together, with a main list of points and optional
 * lists split by source. Apart from the measurement context, the objects are strict, so an extra
 * key fails the parse.
 */
import { z } from 'zod'
import { dayKey, instantWithOffset, trimmed } from '@/contract/records/textFormats'

/** The lab codes that have a heart history, in the order in which the heart card offers them. */
export const vitalSeriesCodes = ['resting_heart_rate', 'heart_rate_variability', 'heart_rate'] as const
export type VitalSeriesCode = (typeof vitalSeriesCodes)[number]

/**
 * Starts at 1, unlike a count that may be 0: a recording without samples or a day without
 * recordings is invalid. It also checks recordId.
 */
const count = z.int().positive()

/**
 * A context is complete or null: device, protocol and conditions are each required and may not be
 * empty.
 */
export const MeasurementContextSchema = z.object({
  device: trimmed(1, 240),
  protocol: trimmed(1, 240),
  conditions: trimmed(1, 240),
})
export type MeasurementContext = z.infer<typeof MeasurementContextSchema>

export const VitalSourceSchema = z.strictObject({
  key: z.string(),
  label: z.string().nullable(),
  connectedService: z.string().nullable(),
  dataOriginPackageName: z.string().nullable(),
})
export type VitalSource = z.infer<typeof VitalSourceSchema>

/**
 * value, lower and upper may each be null, and recording is null for a point without a recorded
 * span. Consumers have to handle a dated point that has no value.
 */
export const VitalPointSchema = z.strictObject({
  date: dayKey,
  value: z.number().nullable(),
  lower: z.number().nullable(),
  upper: z.number().nullable(),
  observedAt: instantWithOffset,
  recordId: count.optional(),
  availableAt: instantWithOffset.optional(),
  measurementContext: MeasurementContextSchema.nullable().optional(),
  recording: z
    .strictObject({ startedAt: instantWithOffset, endedAt: instantWithOffset, sampleCount: count })
    .nullable(),
  source: VitalSourceSchema.optional(),
})
export type VitalPoint = z.infer<typeof VitalPointSchema>

/**
 * Unlike a single point, a day needs all its numbers and at least one source, so a day without
 * data is left out rather than sent with nulls.
 */
export const VitalDailyPointSchema = z.strictObject({
  date: dayKey,
  value: z.number(),
  minimum: z.number(),
  maximum: z.number(),
  recordings: count,
  samples: count,
  sources: z.array(VitalSourceSchema).min(1),
})
export type VitalDailyPoint = z.infer<typeof VitalDailyPointSchema>

/**
 * The cap applies to each list separately, so every source in series may bring up to 370 points of
 * its own.
 */
const points = z.array(VitalPointSchema).max(370)
const dailyPoints = z.array(VitalDailyPointSchema).max(370)

/**
 * When daily is present, both its combined points and its split by source are required.
 */
export const VitalSeriesSchema = z.strictObject({
  fromOn: dayKey,
  throughOn: dayKey,
  source: VitalSourceSchema,
  points,
  series: z.array(z.strictObject({ source: VitalSourceSchema, points })).optional(),
  daily: z
    .strictObject({
      points: dailyPoints,
      series: z.array(z.strictObject({ source: VitalSourceSchema, points: dailyPoints })),
    })
    .optional(),
})
export type VitalSeries = z.infer<typeof VitalSeriesSchema>
