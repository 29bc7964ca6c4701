/*
 * Holds the vocabulary of set roles and recording schemas, the types inferred from the entry
 * schemas, and the test for whether an entry holds anything. The schemas import these constants at
 * runtime, so this side imports them as types only, which leaves no import cycle in the running
 * code.
 */
import type { z } from 'zod'
import type {
  AsPlannedRecordingSchema,
  PlanItemRecordingSchema,
  PlannedRecordingExerciseSchema,
  PlannedRecordingSchema,
  RecordedSetSchema,
  ReviewedRecordingSchema,
} from './setEntrySchemas'

export const SetRole = {
  Working: 'working',
  Warmup: 'warmup',
  Technique: 'technique',
  Drop: 'drop',
  Failure: 'failure',
} as const
export type SetRole = (typeof SetRole)[keyof typeof SetRole]
export const setRoles = Object.freeze(Object.values(SetRole))

export const SetRecordingSchemaCode = {
  BodyweightSet: 'bodyweight_set',
  StrengthSet: 'strength_set',
  TimedHold: 'timed_hold',
  LoadedDistance: 'loaded_distance',
} as const
export type SetRecordingSchemaCode = (typeof SetRecordingSchemaCode)[keyof typeof SetRecordingSchemaCode]

export type RecordedSet = z.infer<typeof RecordedSetSchema>
export type ReviewedRecording = z.infer<typeof ReviewedRecordingSchema>
export type AsPlannedRecording = z.infer<typeof AsPlannedRecordingSchema>
export type PlanItemRecording = z.infer<typeof PlanItemRecordingSchema>
export type PlannedRecordingExercise = z.infer<typeof PlannedRecordingExerciseSchema>
export type PlannedRecording = z.infer<typeof PlannedRecordingSchema>

interface RecordedEntry {
  values?: readonly unknown[] | undefined
  label?: string | null | undefined
  notes?: string | null | undefined
  externalUrl?: string | null | undefined
  project?: unknown
}

/**
 * Counts the presence of a value, not its size: `values` with a single 0 is filled. A role or a
 * completion time doesn't count, because neither is looked at.
 */
export function isSetFilled(entry: RecordedEntry): boolean {
  return Boolean(
    entry.values?.length || entry.project || [entry.label, entry.notes, entry.externalUrl].some((text) => text?.trim()),
  )
}
