/*
 * Defines the commands that start, change, finish or discard a workout session. A start names its
 * source; the others name the session and the version they expect. Changes come either as an
 * `update` with the whole list of exercises or as a `mutate` with one small mutation. The general
 * form and the app's form share their parts, and the app's adds the times and the visibility that
 * only it sends. The `describe` texts travel with the schemas as metadata.
 */
import { z } from 'zod'
import { PrescriptionSchema } from '@/contract/exercises/prescription'
import { ActivityDetailsSchema } from '@/contract/endurance/activityDetail'
import { mostExercises } from '@/contract/records/limits'
import { displayText, instant, trimmed } from '@/contract/records/textFormats'
import { RecordingVisibility } from '@/contract/social/social'
import { GuidedSessionRequestSchema } from './guidedSession'
import {
  ActivityClockSchema,
  WorkoutExerciseSchema,
  WorkoutRestSchema,
  WorkoutSetSchema,
  fieldValues,
  halfAnchorMessage,
  isWholeAnchor,
  restAnchor,
  setLabel,
} from './workoutSession'
import { liveWorkoutStatuses } from './workoutStatus'

const key = z.uuid()
/**
 * Also used for versions, which is why a version of 0 is refused wherever this applies.
 */
const id = z.int().positive()
const title = setLabel
/**
 * Only live statuses can be set, so “finished” is refused here and a workout ends through the
 * `finish` action.
 */
const status = z.enum(liveWorkoutStatuses)
/**
 * 0 is a real choice that clears the rest, while a missing value leaves the choice to the code
 * that completes the set. The upper limit, 86,400 seconds, is one day.
 */
const restSeconds = z.int().min(0).max(86_400).optional()
/**
 * Shared by the `activity` mutation and the `activity` part of an update, so both forms carry the
 * same fields.
 */
const activityChange = { exerciseKey: key, running: z.boolean(), at: instant }

/**
 * `kind` selects exactly one form, so a bad field is reported against that form alone. The plan
 * source doesn't use `id` for its version, since 0 is valid there.
 */
export const WorkoutStartSourceSchema = z.discriminatedUnion('kind', [
  z.object({ kind: z.literal('climbing_session'), templateId: id, version: id }),
  z.object({
    kind: z.literal('routine'),
    routineId: id,
    version: id.describe('The current version that the routine read returned.'),
  }),
  z.object({
    kind: z.literal('builtin'),
    code: displayText,
    version: id.describe('The catalogue version that the routine read returned.'),
  }),
  z.object({
    kind: z.literal('plan'),
    planItemId: id,
    expectedStateVersion: z.int().min(0).describe("The plan item's exact stateVersion, 0 included."),
  }),
  z.object({
    kind: z.literal('exercises'),
    title,
    exercises: z
      .array(
        z.object({
          exerciseCode: displayText,
          variant: displayText.optional(),
          prescription: PrescriptionSchema.optional(),
        }),
      )
      .min(1)
      .max(100),
  }),
])
export type WorkoutStartSource = z.infer<typeof WorkoutStartSourceSchema>

/**
 * Each kind carries only what it needs, and the code that applies it switches on `kind`, so a new
 * kind needs a branch there too. The schema can't see the session: whether a key exists or an
 * anchored set is completed is checked on applying. `start_rest` begins at 1 second, because
 * ending a rest has its own kind. `toIndex` runs from 0 to 99, matching at most 100 exercises, and
 * may lie beyond the end of a shorter list.
 */
export const WorkoutMutationSchema = z
  .discriminatedUnion('kind', [
    z.object({ kind: z.literal('activity'), ...activityChange }),
    z.object({ kind: z.literal('complete_guided'), exerciseKey: key, request: GuidedSessionRequestSchema }),
    z.object({ kind: z.literal('clear_guided'), exerciseKey: key }),
    z.object({
      kind: z.literal('complete_set'),
      exerciseKey: key,
      setKey: key.optional().describe('Completes or corrects that set; omit it to add a new completed set.'),
      values: fieldValues
        .min(1)
        .describe('Actual measurements that the user reported, never targets that nobody confirmed.'),
      label: setLabel.optional(),
      restSeconds: restSeconds.describe(
        'An explicit rest after this set; 0 clears the rest. When omitted, the prescribed or default rest applies on first completion, none after the final prescribed set, and correcting a completed set keeps its timer.',
      ),
    }),
    z
      .object({
        kind: z.literal('start_rest'),
        seconds: z.int().min(1).max(86_400).describe('A duration; the server sets the deadline.'),
        ...restAnchor,
      })
      .refine(isWholeAnchor, { message: halfAnchorMessage }),
    z.object({ kind: z.literal('end_rest') }),
    z.object({ kind: z.literal('exercise_values'), exerciseKey: key, values: fieldValues }),
    z.object({ kind: z.literal('set'), exerciseKey: key, set: WorkoutSetSchema }),
    z.object({ kind: z.literal('remove_set'), exerciseKey: key, setKey: key }),
    z.object({ kind: z.literal('add_exercise'), exercise: WorkoutExerciseSchema }),
    z.object({
      kind: z.literal('swap_exercise'),
      exerciseKey: key,
      exerciseCode: displayText,
      variant: displayText.optional(),
    }),
    z.object({ kind: z.literal('skip_exercise'), exerciseKey: key, skipped: z.boolean() }),
    z.object({ kind: z.literal('move_exercise'), exerciseKey: key, toIndex: z.int().min(0).max(99) }),
    z.object({ kind: z.literal('status'), status }),
    z.object({ kind: z.literal('rest'), rest: WorkoutRestSchema.nullable() }),
  ])
  .describe(
    'One change. Use the exact exercise and set keys that the server returned; a new set or exercise brings a fresh UUID.',
  )
export type WorkoutMutation = z.infer<typeof WorkoutMutationSchema>

const requestId = key.describe('A fresh UUID for each command; reuse it only to retry the identical payload.')
/**
 * Spread into each command on an existing session. `expectedVersion` states which version the
 * sender saw, and must be at least 1.
 */
const onSession = { requestId, sessionId: key, expectedVersion: id }

/**
 * Has no `expectedVersion`, as the session doesn't exist yet; the caller chooses its key.
 */
const StartCommandSchema = z.object({
  action: z.literal('start'),
  requestId,
  sessionId: key.describe('A fresh UUID, never a name or slug.'),
  source: WorkoutStartSourceSchema.describe('One complete variant with the identities and versions just read.'),
})

const CompletionSchema = z.object({ exerciseKey: key, setKey: key, restSeconds })

/**
 * `rest` must be sent: null says that there is none, whereas leaving it out fails. At least one
 * exercise has to remain. Optional parts such as `notes` may be absent, and an empty note is a
 * value of its own.
 */
const UpdateCommandSchema = z.object({
  action: z.literal('update'),
  ...onSession,
  exercises: z.array(WorkoutExerciseSchema).min(1).max(mostExercises),
  status,
  rest: WorkoutRestSchema.nullable(),
  resetElapsed: z.boolean().optional(),
  notes: trimmed(0, 3000).optional(),
  title: title.optional(),
  activity: z.object(activityChange).optional(),
  recording: z.object({ exerciseKey: key, clock: ActivityClockSchema.nullable() }).optional(),
  completion: CompletionSchema.optional(),
})

const MutateCommandSchema = z.object({ action: z.literal('mutate'), ...onSession, mutation: WorkoutMutationSchema })

/**
 * `endurance` ties details to exercises by key, for at most 10 entries; the schema doesn't check
 * that the keys differ.
 */
const FinishCommandSchema = z.object({
  action: z.literal('finish'),
  ...onSession,
  detachPlan: z.boolean().optional(),
  endurance: z
    .array(z.object({ exerciseKey: key, details: ActivityDetailsSchema }))
    .max(10)
    .optional(),
})

const DiscardCommandSchema = z.object({ action: z.literal('discard'), ...onSession })

export const WorkoutSessionCommandSchema = z.discriminatedUnion('action', [
  StartCommandSchema,
  UpdateCommandSchema,
  MutateCommandSchema,
  FinishCommandSchema,
  DiscardCommandSchema,
])
export type WorkoutSessionCommand = z.infer<typeof WorkoutSessionCommandSchema>

/**
 * `extend` replaces `completion` as a whole, so the new form is itself built from
 * `CompletionSchema` to keep the keys and the rest limits.
 */
const AppUpdateCommandSchema = UpdateCommandSchema.extend({
  occurredAt: instant.optional(),
  /** `at` is when the set was done: without signal, that is long before the command arrives. */
  completion: CompletionSchema.extend({ at: instant.optional() }).optional(),
})
export type WorkoutUpdateCommand = z.infer<typeof AppUpdateCommandSchema>

/**
 * The app's own `update` and `finish` carry more than an assistant's. Each action has exactly one form here: a command
 * with a bad visibility must fail, not pass as a plain `finish` that has lost it.
 */
export const WorkoutSessionAppCommandSchema = z.discriminatedUnion('action', [
  StartCommandSchema,
  AppUpdateCommandSchema,
  MutateCommandSchema,
  FinishCommandSchema.extend({
    visibility: z.enum(RecordingVisibility).optional(),
    /** When the person finished, as with a set's completion. */
    at: instant.optional(),
  }),
  DiscardCommandSchema,
])
export type WorkoutSessionAppCommand = z.infer<typeof WorkoutSessionAppCommandSchema>
