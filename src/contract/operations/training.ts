/*
 * Defines the server calls for training: the live workout, recorded sessions and exercises with
 * their edits, routines, and the progress that is worked out from them. A read usually turns
 * positional arguments into a query through `ask`, while the writes mostly take a command that
 * already has the shape of its request schema. Loading and saving an edit use the same endpoint
 * with different schemas, a draft on the way in and a command on the way out. Calls that can be
 * refused for reasons of their own name an error class as `refusal`.
 */
import { z } from 'zod'
import {
  CustomExerciseSchema,
  ExerciseEditCommandSchema,
  ExerciseProjectAnswerSchema,
  ExerciseProjectCommandSchema,
  ExerciseRecordingSchema,
  SessionEditCommandSchema,
} from '@/contract/exercises/exerciseRecords'
import { ExerciseEvidenceSchema } from '@/contract/reads/exerciseEvidence'
import { TrainingHistoryPageSchema } from '@/contract/reads/historyPage'
import { type TrainingHistoryQuery, TrainingHistoryQuerySchema } from '@/contract/reads/historyQuery'
import { MindfulnessProgressSchema } from '@/contract/reads/mindfulnessProgress'
import { MovementProgressSchema, SessionRecordsSchema } from '@/contract/reads/movementProgress'
import { toQueryParams } from '@/contract/reads/queryParams'
import {
  ExerciseEditDraftSchema,
  RecordedEditResultSchema,
  SessionEditDraftSchema,
} from '@/contract/reads/recordedEdits'
import {
  type MovementPreferencesPatch,
  MovementPreferencesPatchSchema,
  MovementPreferencesSchema,
} from '@/contract/records/movementPreferences'
import { MuscleLoadSchema } from '@/contract/records/muscleLoad'
import { trimmed } from '@/contract/records/textFormats'
import { parseQuickly } from '@/contract/sync/parseQuickly'
import { ExerciseRecordingError, RoutineError } from '@/contract/workouts/refusals'
import { RoutineCommandSchema } from '@/contract/workouts/routine'
import { RoutineCommandResultSchema, RoutinePageSchema, RoutineQuerySchema } from '@/contract/workouts/routinePage'
import { WorkoutSessionAppCommandSchema } from '@/contract/workouts/workoutCommand'
import { RecordingDefaultsSchema, type WorkoutAnswer, type WorkoutSession } from '@/contract/workouts/workoutSession'
import { WorkoutSessionError } from '@/contract/workouts/workoutSessionError'
import { historyAddress, idInAddress, type RecordId, weeksInAddress, withSourceApps } from './address'
import { reads, writes } from './operation'

/**
 * What a caller may write to search or page through routines; all fields are optional, so `{}` is
 * a valid query. The type is written by hand and not inferred from `RoutineQuerySchema`, so a
 * field added to one has to be added to the other.
 */
export interface RoutinesQuery {
  routineId?: number
  scope?: string
  builtInCode?: string
  search?: string
  after?: string
  catalogue?: boolean
}

/** The live workout, recorded training with its edits and its evidence, exercises and routines. */
export const trainingOperations = {
  /** Without an id, the workout that runs now; null when there is none. */
  loadWorkoutSession: reads('workout-session.php', {
    query: z.object({ sessionId: z.string().optional() }),
    answer: z.object({ session: z.custom<WorkoutSession>().nullable() }),
    // Without an argument this gives `{ sessionId: undefined }`, which the optional field of the
    // query accepts.
    ask: (sessionId?: string) => ({ sessionId }),
    checked: false,
    // Takes the session out of the object around it, so callers get the workout itself or null.
    // `z.custom` has no check function here and accepts any value, so the type rests on what the
    // server sends.
    result: ({ session }) => session,
    refusal: WorkoutSessionError,
  }),
  executeWorkoutSession: writes('workout-session.php', {
    request: WorkoutSessionAppCommandSchema,
    answer: z.custom<WorkoutAnswer>(),
    checked: false,
    refusal: WorkoutSessionError,
  }),

  loadRecordingDefaults: reads('exercise-recording.php', {
    query: z.object({ exerciseCode: trimmed(1, 80), variant: trimmed(0, 80).optional() }),
    answer: RecordingDefaultsSchema,
    // A missing variant stays undefined, which the query allows; the exercise code is required.
    ask: (exerciseCode: string, variant?: string) => ({ exerciseCode, variant }),
    checked: false,
  }),
  recordExercise: writes('exercise-recording.php', {
    request: ExerciseRecordingSchema,
    answer: z.object({ recordId: z.int() }),
    checked: false,
    refusal: ExerciseRecordingError,
  }),
  loadSessionEdit: reads('session-edit.php', {
    query: z.object({ recordId: idInAddress }),
    answer: SessionEditDraftSchema,
    // The id is passed on as it is, and `idInAddress` defines how it is read from the address.
    ask: (recordId: RecordId) => ({ recordId }),
    checked: false,
  }),
  saveSessionEdit: writes('session-edit.php', {
    request: SessionEditCommandSchema,
    answer: RecordedEditResultSchema,
    checked: false,
  }),
  loadExerciseEdit: reads('exercise-edit.php', {
    query: z.object({ recordId: idInAddress, instanceId: idInAddress }),
    answer: ExerciseEditDraftSchema,
    // An exercise is found by its record together with its instance, the same pair that a removal
    // of kind 'exercise' names. Both are of one type, so swapped arguments would compile.
    ask: (recordId: RecordId, instanceId: RecordId) => ({ recordId, instanceId }),
    checked: false,
  }),
  saveExerciseEdit: writes('exercise-edit.php', {
    request: ExerciseEditCommandSchema,
    answer: RecordedEditResultSchema,
    checked: false,
  }),
  loadSessionRecords: reads('session-records.php', {
    query: z.object({ recordId: idInAddress }),
    answer: SessionRecordsSchema,
    // Takes the id of the whole record, with no instance.
    ask: (recordId: RecordId) => ({ recordId }),
    checked: false,
  }),
  loadTrainingHistory: reads('companion-training-history.php', {
    query: TrainingHistoryQuerySchema.extend(historyAddress),
    answer: TrainingHistoryPageSchema,
    // Parsing first makes an invalid query throw before it becomes address parameters. The source
    // apps are spread last, so they win over a parameter of the same name. `historyAddress`
    // extends the query schema for the form that the fields have in the address.
    ask: (query: TrainingHistoryQuery) => ({
      ...toQueryParams(TrainingHistoryQuerySchema.parse(query)),
      ...withSourceApps,
    }),
    checked: parseQuickly,
  }),

  saveCustomExercise: writes('custom-exercises.php', {
    request: CustomExerciseSchema,
    answer: z.object({ exerciseCode: z.string() }),
    checked: false,
  }),
  changeExerciseProject: writes('exercise-project.php', {
    request: ExerciseProjectCommandSchema,
    answer: ExerciseProjectAnswerSchema,
    checked: false,
  }),
  loadRoutines: reads('routines.php', {
    query: RoutineQuerySchema,
    answer: RoutinePageSchema,
    // Nothing is converted or filled in here: the caller's object is the query, and fields that
    // were left out stay out.
    ask: (query: RoutinesQuery) => query,
    checked: false,
  }),
  saveRoutine: writes('routines.php', {
    request: RoutineCommandSchema,
    answer: RoutineCommandResultSchema,
    checked: false,
    refusal: RoutineError,
  }),

  loadExerciseEvidence: reads('exercise.php', {
    query: z.object({ code: z.string(), view: z.literal('evidence') }),
    answer: ExerciseEvidenceSchema,
    // The view is fixed, so a caller gives only the code. The literal in the query schema has to
    // be the same word, or the request would not match it.
    ask: (code: string) => ({ code, view: 'evidence' }),
    checked: parseQuickly,
  }),
  loadMovementProgress: reads('movement-progress.php', {
    query: z.object({ weeks: weeksInAddress, includeRecords: z.stringbool().default(true) }),
    answer: MovementProgressSchema,
    // The schema takes a missing `includeRecords` as true, so only the wish to leave the records
    // out has to be sent. `(8)` gives weeks 8 and undefined, `(8, false)` gives weeks 8 and false.
    // `z.stringbool()` reads texts, so in the address the value has to be the word 'false'.
    ask: (weeks: number, withRecords = true) => ({ weeks, includeRecords: withRecords ? undefined : false }),
    checked: parseQuickly,
  }),
  saveMovementPreferences: writes('movement-preferences.php', {
    request: z.object({ preferences: MovementPreferencesPatchSchema }),
    answer: MovementPreferencesSchema,
    // The patch goes under `preferences`, as the request schema expects, and not at the top level
    // of the body.
    ask: (preferences: MovementPreferencesPatch) => ({ preferences }),
  }),
  loadMindfulnessProgress: reads('mindfulness-progress.php', {
    query: z.object({ weeks: weeksInAddress }),
    answer: MindfulnessProgressSchema,
    // Uses the same `weeksInAddress` as the movement progress, so both accept the same spans.
    ask: (weeks: number) => ({ weeks }),
  }),
  loadMuscleRecovery: reads('recovery.php', { answer: MuscleLoadSchema }),
}
