/*
 * Applies one command of the app to a workout and answers the workout as it was stored. A start
 * command makes a new workout; the others need a live one whose version equals the one that the
 * app expects. Updates and mutations go through the contract's rules, and the exercises that come
 * out of them are checked against the person's catalogue and the size limits before the result is
 * saved. A save raises the version by one, which is how a later command with an older version is
 * noticed.
 */
import { isUnstartedRouteSession } from '@/contract/workouts/liveExercise'
import type { WorkoutSessionAppCommand } from '@/contract/workouts/workoutCommand'
import { applyWorkoutMutation } from '@/contract/workouts/workoutMutation'
import { isLiveWorkout } from '@/contract/workouts/workoutParts'
import { applyWorkoutUpdate } from '@/contract/workouts/workoutRules'
import type { WorkoutSession } from '@/contract/workouts/workoutSession'
import { WorkoutSessionErrorCode } from '@/contract/workouts/workoutSessionError'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import { personExercises } from '../../catalogue/personExercises'
import { Refusal } from '../../http/refusal'
import type { Stored, Workspace } from '../../storage/workspace'
import { inKeptYears } from '../../storage/years'
import { requireDefinition } from '../recordSession'
import { refusalFor } from '../../wording/refusalFor'
import { finishedWorkout } from './finishWorkout'
import { currentWorkout, type StoredWorkout, workoutById, workoutKind } from './liveWorkouts'
import { newWorkout } from './startWorkout'

type Command<Action> = Extract<WorkoutSessionAppCommand, { action: Action }>

/**
 * These refusals bring a code of their own, so that the app can tell a stale view of the workout
 * from a command that was wrong in itself.
 */
const outdated = (message: string) => new Refusal(409, message, WorkoutSessionErrorCode.WorkoutVersionConflict)

const discarded = (workout: StoredWorkout): StoredWorkout => ({
  ...workout,
  status: WorkoutStatus.Discarded,
  rest: null,
})

/**
 * Checks the workout that results and not the command, so that one function serves starts, updates
 * and mutations alike.
 */
function checkExercises(workspace: Workspace, { exercises }: StoredWorkout): void {
  const catalogue = personExercises(workspace)
  // A set keeps one of equal keys: the keys a, b, a give a size of 2 against a length of 3, so
  // there is a double.
  const hasDoubles = (list: readonly { key: string }[]) => new Set(list.map(({ key }) => key)).size < list.length
  if (exercises.length > 100)
    throw refusalFor(workspace, 422, {
      en: 'A workout holds at most 100 exercises.',
      de: 'Ein Training hat höchstens 100 Übungen.',
    })
  if (hasDoubles(exercises)) throw new Refusal(422, 'Each exercise needs a key of its own.')
  for (const { exerciseCode, variant, sets } of exercises) {
    const { label, variants } = requireDefinition(catalogue, exerciseCode)
    // An exercise without a list of variants refuses a variant that is named; a missing variant
    // passes.
    if (variant && !variants?.some(({ code }) => code === variant))
      throw new Refusal(422, `${label}: there is no variant "${variant}".`)
    if (sets.length > 200)
      throw refusalFor(workspace, 422, {
        en: `${label}: an exercise holds at most 200 sets.`,
        de: `${label}: Eine Übung hat höchstens 200 Sätze.`,
      })
    if (hasDoubles(sets)) throw new Refusal(422, `${label}: each set needs a key of its own.`)
  }
}

function saveNext(workspace: Workspace, { id, body }: Stored<StoredWorkout>, next: StoredWorkout): StoredWorkout {
  // The version is counted from the stored body, and whatever version `next` carries is
  // overwritten: a stored version 4 becomes 5 even if the rules have touched the number.
  const saved = { ...next, version: body.version + 1, updatedAt: workspace.now.toISOString() }
  workspace.save(workoutKind, id, saved)
  return saved
}

function start(workspace: Workspace, { sessionId, source }: Command<'start'>): StoredWorkout {
  if (workoutById(workspace, sessionId)) throw new Refusal(422, 'A new workout needs a session id of its own.')
  const other = currentWorkout(workspace)
  // A route session that has not begun gives way and is stored as discarded. Any other current
  // workout stays, and the start is refused.
  if (other && !isUnstartedRouteSession(other.body)) throw outdated('Another workout is still in progress.')
  if (other) saveNext(workspace, other, discarded(other.body))
  const workout = newWorkout(workspace, sessionId, source)
  // The source can name exercises as well, so a new workout passes the same checks before it is
  // added.
  checkExercises(workspace, workout)
  workspace.add(workoutKind, workspace.now, workout, sessionId)
  return workout
}

/** Runs the rules that the app has run already to predict this answer. */
function changed(workspace: Workspace, workout: StoredWorkout, command: Command<'update' | 'mutate'>): StoredWorkout {
  const now = workspace.now.toISOString()
  // The shared rules work on the session as the app holds it, which has fields that are not
  // stored. They are filled with the time and empty lists here and taken off again below, so that
  // they don't end up in storage.
  const session: WorkoutSession = { ...workout, serverTime: now, definitions: [], previous: [], bests: [], scales: [] }
  const target =
    command.action === 'update' ? command.completion : 'exerciseKey' in command.mutation ? command.mutation : undefined
  const exercises = command.action === 'update' ? command.exercises : workout.exercises
  // The code is looked up in the list that the command brings along, since an update may complete
  // a set of an exercise that it has only just added. Without a target no kind of entry is passed
  // on.
  const targetCode = exercises.find(({ key }) => key === target?.exerciseKey)?.exerciseCode ?? ''
  const entryKind = personExercises(workspace).get(targetCode)?.entryKind
  try {
    const next =
      command.action === 'update'
        ? applyWorkoutUpdate(session, command, now, entryKind)
        : applyWorkoutMutation(session, command.mutation, now, entryKind)
    const { serverTime: _1, definitions: _2, previous: _3, bests: _4, scales: _5, ...stored } = next
    return stored
  } catch (error) {
    // The rules say no with a plain error; any other kind is a fault of this service.
    throw error instanceof Error && error.name === 'Error' ? new Refusal(422, error.message) : error
  }
}

export function applyWorkoutCommand(workspace: Workspace, command: WorkoutSessionAppCommand): StoredWorkout {
  // A start comes first because it has no stored workout, and so no version to compare.
  if (command.action === 'start') return start(workspace, command)
  const stored = workoutById(workspace, command.sessionId)
  if (!stored || !isLiveWorkout(stored.body)) throw outdated('This workout has ended.')
  // Checked before any change, so that of two commands built on version 4 the first makes it 5 and
  // the second is refused instead of overwriting the first.
  if (stored.body.version !== command.expectedVersion) throw outdated('This workout was changed elsewhere.')
  // Discarding and finishing return here; the checks further down are for updates and mutations.
  if (command.action === 'discard') return saveNext(workspace, stored, discarded(stored.body))
  if (command.action === 'finish') return saveNext(workspace, stored, finishedWorkout(workspace, stored.body, command))
  const next = changed(workspace, stored.body, command)
  if (next.occurredAt) inKeptYears(workspace, next.occurredAt)
  checkExercises(workspace, next)
  return saveNext(workspace, stored, next)
}
