/*
 * Describes a training status: an optional energy reading and up to four status entries, each with
 * its load figures, coverage and supporting evidence. Smaller schemas for energy, progress and
 * coverage are nested into the entry, and the entries into the status. The whole status may be
 * null, so callers have to check for that before reading any field.
 */
import { z } from 'zod'
import { MuscleLoadStatus, TrainingLoadBand, TrainingStatusKind } from './loadVocabulary'

/**
 * One array feeds both the type and the enum in TrainingEnergySchema, so a level added here is
 * accepted in both.
 */
export const trainingEnergyLevels = ['low', 'normal', 'high'] as const
export type TrainingEnergyLevel = (typeof trainingEnergyLevels)[number]

/**
 * Identifiers start at 1, while counts and amounts may be 0; amounts also take fractions.
 */
const id = z.int().positive()
const count = z.int().min(0)
const amount = z.number().min(0)

/**
 * A value means little alone: scaleMin, scaleMax and higherIsBetter travel with it because a high
 * number can be the bad end of a scale. The schema does not check that value lies between the
 * bounds.
 */
export const TrainingEnergySchema = z.object({
  on: z.string(),
  recordId: id.optional(),
  availableAt: z.string().optional(),
  level: z.enum(trainingEnergyLevels),
  value: z.number(),
  scaleMin: z.number(),
  scaleMax: z.number(),
  higherIsBetter: z.boolean(),
})
export type TrainingEnergy = z.infer<typeof TrainingEnergySchema>

/**
 * previousValue and previousOn are nullable separately, so a first result without a predecessor
 * can be expressed; test both before showing a difference.
 */
export const TrainingProgressSchema = z.object({
  exerciseCode: z.string().nullable(),
  label: z.string(),
  value: z.number(),
  previousValue: z.number().nullable(),
  unit: z.string(),
  on: z.string(),
  previousOn: z.string().nullable(),
  edgeMm: amount.nullable(),
})
export type TrainingProgress = z.infer<typeof TrainingProgressSchema>

/**
 * The baseline counts mirror the recent ones. The optional counts may be absent, which is not the
 * same as 0, so do not default them without thought. loggingCompleteness accepts the single text
 * 'unknown', so no reader can take the counts as proof of complete logging.
 */
const TrainingCoverageSchema = z.object({
  sessions: count,
  quantifiedSessions: count,
  estimatedSessions: count,
  baselineWeeks: count,
  baselineSessions: count,
  baselineQuantifiedSessions: count,
  baselineEstimatedSessions: count,
  missingEntries: count,
  unquantifiedSessions: count.optional(),
  assumedEffortSessions: count.optional(),
  assumedRoleSessions: count.optional(),
  fallbackBasisSessions: count.optional(),
  baselineUnquantifiedSessions: count.optional(),
  baselineAssumedEffortSessions: count.optional(),
  baselineAssumedRoleSessions: count.optional(),
  baselineFallbackBasisSessions: count.optional(),
  recentMissingEntries: count.optional(),
  baselineMissingEntries: count.optional(),
  loggingCompleteness: z.literal('unknown'),
})

/**
 * One shape serves every kind, with the kind-specific parts null where they do not apply. The
 * activity block has its own fromOn and throughOn, which may differ from those of the entry.
 * recent, usual and ratio are nullable one by one, so a recent load can be reported without a
 * usual one to compare it with.
 */
export const TrainingStatusEntrySchema = z.object({
  kind: z.enum(TrainingStatusKind),
  fromOn: z.string(),
  throughOn: z.string(),
  recent: amount.nullable(),
  usual: amount.nullable(),
  ratio: amount.nullable(),
  band: z.enum(TrainingLoadBand).nullable(),
  activity: z.object({
    fromOn: z.string(),
    throughOn: z.string(),
    sessions: count,
    duration: z.object({ dailyMinutes: amount, completeSessions: count }).nullable(),
  }),
  coverage: TrainingCoverageSchema,
  hrv: z.object({ average: amount, low: amount, high: amount, days: count }).nullable(),
  muscle: z
    .object({
      code: z.string(),
      label: z.string(),
      status: z.enum(MuscleLoadStatus),
      lowInHours: amount.nullable(),
    })
    .nullable(),
  discomfort: z.object({ on: z.string(), recordId: id, reported: z.boolean() }).nullable(),
  progress: TrainingProgressSchema.nullable(),
})
export type TrainingStatusEntry = z.infer<typeof TrainingStatusEntrySchema>

/** Days and times are plain texts, as the service writes them. */
export const TrainingStatusSchema = z
  .object({
    asOf: z.string(),
    evidenceAvailableAt: z.string().nullable().optional(),
    timezone: z.string(),
    energy: TrainingEnergySchema.nullable().optional(),
    statuses: z.array(TrainingStatusEntrySchema).max(4),
  })
  .nullable()
/**
 * Includes null, as the schema is nullable as a whole.
 */
export type TrainingStatus = z.infer<typeof TrainingStatusSchema>
