import { fieldAppliesToEntryKind, FieldScope } from '@/contract/exercises/exerciseFields'
import type { WorkoutUpdateCommand } from '@/contract/workouts/workoutCommand'
import { definitionOf } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise, WorkoutSession } from '@/contract/workouts/workoutSession'
import type { LiveWorkoutStatus } from '@/contract/workouts/workoutStatus'
import { withSetRole } from '@/features/recording/fields/setRole'
import { jsonClone } from '@/foundation/storage/json'
import { mergeSession } from './workoutMerge'

/** An update that waits for its turn, and the working copy as it was predicted to be after it. */
export interface QueuedUpdate {
  readonly command: WorkoutUpdateCommand
  readonly view: WorkoutSession
}

/** What an update tells beyond the state of the working copy. */
export type UpdateEvents = Pick<WorkoutUpdateCommand, 'completion' | 'activity' | 'recording'>

function withSetRoles(session: WorkoutSession, exercise: WorkoutExercise): WorkoutExercise {
  const definition = definitionOf(session, exercise)
  if (!definition) return exercise
  const fields = definition.fields.filter(
    ({ scope, fieldCode }) => scope === FieldScope.Entry && fieldAppliesToEntryKind(definition.entryKind, fieldCode),
  )
  return { ...exercise, sets: exercise.sets.map((set) => ({ ...set, values: withSetRole(set.values, fields) })) }
}

export function updateCommand(
  session: WorkoutSession & { status: LiveWorkoutStatus },
  requestId: string,
  events: UpdateEvents,
): WorkoutUpdateCommand {
  const { sessionId, version, status, rest, notes, title, occurredAt } = session
  return jsonClone({
    action: 'update',
    requestId,
    sessionId,
    expectedVersion: version,
    exercises: session.exercises.map((exercise) => withSetRoles(session, exercise)),
    status,
    rest,
    notes,
    title,
    occurredAt,
    ...events,
  })
}

const isPlain = ({ completion, activity, recording }: WorkoutUpdateCommand) => !completion && !activity && !recording

/** Every update carries the whole working copy, so of two plain ones in a row the later is enough. */
export function enqueued(queue: readonly QueuedUpdate[], entry: QueuedUpdate): QueuedUpdate[] {
  const last = queue.at(-1)?.command
  const replaces = last && isPlain(last) && isPlain(entry.command) && last.status === entry.command.status
  return [...(replaces ? queue.slice(0, -1) : queue), entry]
}

/** The waiting update, with whatever the server made differently of the one before it. */
export function foldedOnto(
  { command, view }: QueuedUpdate,
  sent: WorkoutSession,
  answer: WorkoutSession,
): QueuedUpdate {
  const asked = {
    ...view,
    exercises: command.exercises,
    rest: command.rest,
    notes: command.notes,
    title: command.title ?? view.title,
    status: command.status,
  }
  const { exercises, rest, notes, title } = mergeSession(sent, asked, answer)
  return { command: { ...command, exercises, rest, notes, title }, view: mergeSession(sent, view, answer) }
}
