/*
 * Builds the checks for sets recorded against a plan. One broad set schema carries the limits, and
 * the narrower schemas for each kind of exercise are picked from it, so a limit changes in one
 * place. Confirmations come in two forms, reviewed with sets or simply as planned, which share
 * their identity, version and time.
 */
import { z } from 'zod'
import { mostInSet, mostSets } from '@/contract/records/limits'
import { instant, trimmed } from '@/contract/records/textFormats'
import { HangResistance } from '@/contract/records/vocabulary'
import { SetRecordingSchemaCode, SetRole } from './setEntry'

/**
 * Nothing here is required, so the schema bounds the fields without demanding that a set records
 * something.
 */
export const RecordedSetSchema = z.object({
  label: trimmed(1, 160).optional(),
  set_role: z.enum(SetRole).optional(),
  repetitions: z.int().min(1).max(mostInSet.repetitions).optional(),
  duration: z.int().positive().max(mostInSet.duration).optional(),
  distance: z.number().min(0).max(mostInSet.distance).optional(),
  perceived_exertion: z.number().min(1).max(mostInSet.perceived_exertion).optional(),
  weight: z.number().min(0).max(mostInSet.weight).optional(),
  resistance_mode: z.enum(HangResistance).optional(),
  added_load: z.number().min(0).max(mostInSet.added_load).optional(),
  assistance_load: z.number().min(0).max(mostInSet.assistance_load).optional(),
})

const commonFields = { label: true, set_role: true, duration: true, perceived_exertion: true } as const

/**
 * `pick` keeps each field's limits and drops the rest on parsing: a strength set with `distance`
 * passes and loses it.
 */
export const setSchemasByRecordingSchema = Object.freeze({
  [SetRecordingSchemaCode.BodyweightSet]: RecordedSetSchema.pick({
    ...commonFields,
    repetitions: true,
    resistance_mode: true,
    added_load: true,
    assistance_load: true,
  }),
  [SetRecordingSchemaCode.StrengthSet]: RecordedSetSchema.pick({ ...commonFields, repetitions: true, weight: true }),
  [SetRecordingSchemaCode.TimedHold]: RecordedSetSchema.pick({ ...commonFields, weight: true }),
  [SetRecordingSchemaCode.LoadedDistance]: RecordedSetSchema.pick({ ...commonFields, distance: true, weight: true }),
})

const sets = z.array(RecordedSetSchema).min(1).max(mostSets)

const confirmation = {
  confirmationId: z.uuid(),
  expectedStateVersion: z.int().min(0),
  occurredAt: instant,
}

/**
 * A skipped exercise still needs at least one set. `notes` must be sent, though it may be empty.
 */
export const ReviewedRecordingSchema = z.object({
  mode: z.literal('reviewed').optional(),
  ...confirmation,
  notes: trimmed(0, 2000),
  exercises: z
    .array(z.object({ plannedExerciseInstanceId: z.int().positive(), skipped: z.boolean().optional(), sets }))
    .min(1)
    .max(100),
})

export const AsPlannedRecordingSchema = z.object({ mode: z.literal('as_planned'), ...confirmation })

/**
 * The forms can't be confused: “as_planned” fails the reviewed literal, and a missing `mode`,
 * allowed there, fails the other.
 */
export const PlanItemRecordingSchema = z.union([ReviewedRecordingSchema, AsPlannedRecordingSchema])

export const PlannedRecordingExerciseSchema = z.object({
  plannedExerciseInstanceId: z.int().positive(),
  exerciseCode: z.string(),
  label: z.string(),
  schemaCode: z.enum(SetRecordingSchemaCode),
  variant: z.string().optional(),
  ranges: z.array(z.array(z.object({ fieldCode: z.string(), lower: z.number(), upper: z.number() }))).optional(),
  sets,
})

export const PlannedRecordingSchema = z.object({
  stateVersion: z.int().min(0),
  occurredAt: instant,
  exercises: z.array(PlannedRecordingExerciseSchema).min(1).max(100),
})
