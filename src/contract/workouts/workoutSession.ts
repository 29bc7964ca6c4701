/*
 * Describes a workout while it runs and after it ends, with its exercises, sets, clocks and rest.
 * Those parts are Zod schemas whose types are inferred from them, so a limit set here holds
 * wherever a schema parses a value. The session that gathers them, like its snapshot, definitions,
 * earlier sets and bests, is a plain interface that only the compiler checks. An answer to a
 * command may omit the four descriptive lists, so its reader must be ready to find them undefined.
 */
import { z } from 'zod'
import type { ExerciseField, ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import { FieldValueSchema } from '@/contract/exercises/fieldValueSchema'
import type { EntryKind } from '@/contract/exercises/exerciseFields'
import type { ExerciseGuidance, ExerciseVariant } from '@/contract/exercises/guidance'
import type { Prescription } from '@/contract/exercises/prescription'
import { GuideObservationsSchema } from '@/contract/endurance/guidedObservations'
import { PlaceSchema } from '@/contract/records/place'
import { displayText, instant, text, trimmed } from '@/contract/records/textFormats'
import type { CompletionKind } from '@/contract/records/vocabulary'
import type { PlannedExercise } from '@/contract/sync/planItem'
import type { GuidedSessionRequest } from './guidedSession'
import type { WorkoutStartSource } from './workoutCommand'
import type { WorkoutStatus } from './workoutStatus'

/**
 * Shared by sets and exercises, so a change of the limit reaches both. An empty array passes.
 */
export const fieldValues = z.array(FieldValueSchema).max(40)
export const setLabel = trimmed(1, 160)

/**
 * Both instants must be present, with null for none: `nullable` without `optional` refuses an
 * object that lacks the key.
 */
export const ActivityClockSchema = z.object({
  elapsedMilliseconds: z.number().min(0),
  runningSince: instant.nullable(),
  stoppedAt: instant.nullable(),
})
export type ActivityClock = z.infer<typeof ActivityClockSchema>

/**
 * `prescriptionIndex` counts from zero and ends at 99, so 100 is refused. `completedAt` has to be
 * given even when it is null, whereas `finishedAt` may be left out but not be null.
 */
export const WorkoutSetSchema = z.object({
  key: z.uuid(),
  finishedAt: instant.optional(),
  prescriptionIndex: z.int().min(0).max(99).optional(),
  values: fieldValues,
  label: setLabel.optional(),
  project: z.object({ projectId: z.int().positive() }).optional(),
  notes: text(0, 5000).optional(),
  externalUrl: z.url().max(2048).optional(),
  completedAt: instant.nullable(),
})
export type WorkoutSet = z.infer<typeof WorkoutSetSchema>

/** The sets of the last session of an exercise and variant. */
export const RecordingDefaultsSchema = z.object({
  sets: z.array(z.object({ values: WorkoutSetSchema.shape.values, label: WorkoutSetSchema.shape.label })),
})
export type RecordingDefaults = z.infer<typeof RecordingDefaultsSchema>

/**
 * `recording` tells three cases apart: no key, null and a clock. Code that drops nulls, or treats
 * them as missing, would lose the middle one.
 */
export const WorkoutExerciseSchema = z.object({
  key: z.uuid(),
  location: PlaceSchema.optional(),
  exerciseCode: displayText,
  variant: displayText.optional(),
  description: trimmed(1, 5000).optional(),
  values: fieldValues,
  sets: z.array(WorkoutSetSchema).max(200),
  skipped: z.boolean(),
  guide: GuideObservationsSchema.optional(),
  activity: ActivityClockSchema.optional(),
  /** Null says that a route exercise still waits for its phone recording. */
  recording: ActivityClockSchema.nullable().optional(),
})
export type WorkoutExercise = z.infer<typeof WorkoutExerciseSchema>

/**
 * A bare shape, so that other object schemas can spread it in. It can't carry a rule across its
 * two keys, so a schema that spreads it has to add `isWholeAnchor` itself.
 */
export const restAnchor = { exerciseKey: z.uuid().optional(), setKey: z.uuid().optional() }

/**
 * Compares absence with absence. With both keys missing it is true === true and passes; with only
 * `setKey` given it is true === false and fails.
 */
export const isWholeAnchor = (rest: { exerciseKey?: string | undefined; setKey?: string | undefined }) =>
  (rest.exerciseKey === undefined) === (rest.setKey === undefined)
export const halfAnchorMessage = 'Provide both exerciseKey and setKey to anchor rest, or omit both.'

export const WorkoutRestSchema = z
  .object({ endsAt: instant, ...restAnchor })
  .refine(isWholeAnchor, { message: halfAnchorMessage })
export type WorkoutRest = z.infer<typeof WorkoutRestSchema>

export interface WorkoutSnapshotEntry {
  key: string
  exerciseCode: string
  variant?: string
  label?: string
  notes?: string
  prescription: Prescription
  plannedExerciseInstanceId?: number
  /** How a planned guided practice counts as done. */
  guidedSettings?: {
    completionKind: CompletionKind
    completionValue: number | null
    completionUnit: string | null
    repeatCount: number
  }
  hangboard?: PlannedExercise['hangboard']
}

export interface GuidedCompletion {
  exerciseKey: string
  request: GuidedSessionRequest
  completedAt: string
}

export interface WorkoutExerciseDefinition {
  exerciseCode: string
  label: string
  schemaCode: string
  entryKind: EntryKind
  /**
   * The field's `code` is taken out and comes back as `fieldCode`; its other properties follow
   * `ExerciseField`.
   */
  fields: (Omit<ExerciseField, 'code'> & { fieldCode: string })[]
  custom?: boolean
  guidance?: ExerciseGuidance | null
  variants?: ExerciseVariant[]
  repSeconds?: number
}

export interface WorkoutPreviousSets {
  exerciseCode: string
  variant?: string
  /**
   * Takes only what `RecordingDefaultsSchema` also holds, so keys, times and notes of earlier sets
   * are no part of the type.
   */
  sets: Pick<WorkoutSet, 'values' | 'label'>[]
}

/**
 * Null keeps the lack of a record apart from a record whose value is 0.
 */
type WorkoutRecord = { value: number } | null

export interface WorkoutBests {
  exerciseCode: string
  variant?: string
  heaviest: WorkoutRecord
  estimatedMax: WorkoutRecord
  mostReps: WorkoutRecord
  bestSetVolume: WorkoutRecord
}

export interface WorkoutSession {
  sessionId: string
  version: number
  status: WorkoutStatus
  source: WorkoutStartSource
  title: string
  notes?: string
  instructions?: string
  occurredAt?: string
  startedAt: string
  updatedAt: string
  pausedAt: string | null
  pausedMilliseconds?: number
  elapsedResetSeconds?: number
  finishedAt?: string
  /**
   * Unlike the lists marked readonly below, this array may be changed in place as far as the
   * compiler is concerned.
   */
  exercises: WorkoutExercise[]
  snapshot: readonly WorkoutSnapshotEntry[]
  guidedCompletions?: readonly GuidedCompletion[]
  rest: WorkoutRest | null
  recordId?: number
  serverTime: string
  definitions: readonly WorkoutExerciseDefinition[]
  previous: readonly WorkoutPreviousSets[]
  bests: readonly WorkoutBests[]
  scales: readonly ScaleFamily[]
}

/** What describes a workout's exercises, and changes only when they do. */
export type WorkoutDescriptions = Pick<WorkoutSession, 'definitions' | 'previous' | 'bests' | 'scales'>

/** The answer to a command may leave out the descriptions that the app holds already. */
export type WorkoutAnswer = Omit<WorkoutSession, keyof WorkoutDescriptions> & Partial<WorkoutDescriptions>
