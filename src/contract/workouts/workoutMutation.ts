/*
 * Applies one mutation to a workout session and returns the changed session.
 * `applyWorkoutMutation` copies the session first, then a switch on the kind hands it to a
 * function that checks and writes. Errors are thrown for changes that would lose completed work or
 * point at something that isn't there. Since exercises and sets may vanish under a rest, the
 * branches end by clearing a rest that has gone stale, except where an activity removes the rest
 * outright.
 */
import { EntryKind } from '@/contract/exercises/exerciseFields'
import { guidedRecordingExercise } from './guidedSession'
import { copyExercise, copySession, copySet } from './sessionCopy'
import {
  clockToleranceMilliseconds,
  currentInstant,
  earliestClockChange,
  isTooLate,
  setWorkoutStatus,
  startActivityClock,
  stopActivityClock,
} from './workoutClocks'
import type { WorkoutMutation } from './workoutCommand'
import { hasGuidedCompletion } from './workoutParts'
import { clearStaleRest, restReference, restSecondsAfterSet } from './workoutRest'
import type { WorkoutExercise, WorkoutRest, WorkoutSession, WorkoutSet } from './workoutSession'
import { WorkoutStatus } from './workoutStatus'

type Mutation<Kind extends WorkoutMutation['kind']> = Extract<WorkoutMutation, { kind: Kind }>

/**
 * Work counts as completed through a finished set or through a guided result, which may have left
 * no sets.
 */
const hasCompletedWork = (session: WorkoutSession, exercise: WorkoutExercise) =>
  exercise.sets.some((set) => set.completedAt !== null) || hasGuidedCompletion(session, exercise)

function exerciseOf(session: WorkoutSession, key: string, message = 'Exercise not found in this session.') {
  const exercise = session.exercises.find((candidate) => candidate.key === key)
  if (!exercise) throw new Error(message)
  return exercise
}

/**
 * With an existing index of 2, an entry without one gets 2, one with 2 passes, and one with 3
 * throws. A set that had no index takes the incoming set as it is.
 */
export function keepPrescriptionIndex(existing: WorkoutSet | undefined, incoming: WorkoutSet): WorkoutSet {
  const prescriptionIndex = existing?.prescriptionIndex
  if (prescriptionIndex === undefined || incoming.prescriptionIndex === prescriptionIndex) return incoming
  if (incoming.prescriptionIndex !== undefined) throw new Error("Keep this entry's original prescription target.")
  return { ...incoming, prescriptionIndex }
}

export function applyWorkoutMutation(
  session: WorkoutSession,
  mutation: WorkoutMutation,
  now: string = currentInstant(),
  entryKind: EntryKind = EntryKind.Observation,
): WorkoutSession {
  // The copy is made before any check, so a mutation that throws midway leaves the caller's
  // exercises and rest as they were.
  return mutate(copySession(session), mutation, now, entryKind)
}

// From here on, functions own the session that they are given and write into it, but not into the change.

function mutate(session: WorkoutSession, mutation: WorkoutMutation, now: string, entryKind: EntryKind): WorkoutSession {
  switch (mutation.kind) {
    case 'activity':
      return runActivity(session, mutation, now)
    case 'complete_guided':
      return completeGuided(session, mutation, now)
    case 'clear_guided':
      return clearGuided(session, mutation)
    case 'complete_set':
      return completeSet(session, mutation, now, entryKind)
    case 'start_rest': {
      const { seconds, exerciseKey, setKey } = mutation
      return setRest(session, { endsAt: restEnd(session, seconds, now), exerciseKey, setKey })
    }
    case 'end_rest':
      return setRest(session, null)
    case 'rest':
      return setRest(session, mutation.rest && { ...mutation.rest })
    case 'status':
      setWorkoutStatus(session, mutation.status, now)
      return clearStaleRest(session)
    case 'add_exercise':
      // A clock that arrives with the exercise would bypass the checks on time and on other
      // running clocks in `runActivity`.
      if (mutation.exercise.activity) throw new Error('Start the added activity with its tracking action.')
      session.exercises.push(copyExercise(mutation.exercise))
      return clearStaleRest(session)
    default:
      changeExercise(session, mutation)
      return clearStaleRest(session)
  }
}

function changeExercise(
  session: WorkoutSession,
  mutation: Mutation<'exercise_values' | 'set' | 'remove_set' | 'swap_exercise' | 'skip_exercise' | 'move_exercise'>,
): void {
  // The lookup comes before the switch, so an unknown key fails for each of these kinds.
  const exercise = exerciseOf(session, mutation.exerciseKey, 'Exercise not found in this session. Reload the workout.')
  switch (mutation.kind) {
    case 'exercise_values':
      exercise.values = mutation.values.map((value) => ({ ...value }))
      return
    case 'set':
      putSet(exercise, copySet(mutation.set))
      return
    case 'remove_set':
      // An unknown set key changes nothing and raises no error, so removing a set twice is
      // harmless.
      exercise.sets = exercise.sets.filter((set) => set.key !== mutation.setKey)
      return
    case 'skip_exercise':
      // Only skipping is refused; taking a skip back is possible at any time.
      if (mutation.skipped && hasGuidedCompletion(session, exercise)) {
        throw new Error('Clear the completed guide explicitly before skipping it.')
      }
      exercise.skipped = mutation.skipped
      return
    case 'swap_exercise':
      // Nothing could stop the clock of a phone recording once another exercise stands in its place.
      if (hasCompletedWork(session, exercise) || exercise.recording) {
        throw new Error(
          'Keep completed work. Add the replacement as another exercise or remove its completed sets explicitly first.',
        )
      }
      // The exercise keeps its key and its place. Values and sets are emptied because they were
      // entered for the exercise it replaces.
      exercise.exerciseCode = mutation.exerciseCode
      exercise.variant = mutation.variant
      exercise.values = []
      exercise.sets = []
      exercise.skipped = false
      return
    case 'move_exercise':
      // The index refers to the list after removal: moving A in A, B, C to 2 leaves B, C, then
      // gives B, C, A. `splice` puts an index beyond the end at the end.
      session.exercises.splice(session.exercises.indexOf(exercise), 1)
      session.exercises.splice(mutation.toIndex, 0, exercise)
  }
}

function putSet(exercise: WorkoutExercise, set: WorkoutSet): void {
  const index = exercise.sets.findIndex(({ key }) => key === set.key)
  // A known key replaces the set in place, so its order stays; a new key goes last.
  if (index === -1) exercise.sets.push(set)
  else exercise.sets[index] = keepPrescriptionIndex(exercise.sets[index], set)
}

function restEnd(session: WorkoutSession, seconds: number, now: string): string {
  return new Date(restReference(session, Date.parse(now)) + seconds * 1000).toISOString()
}

function setRest(session: WorkoutSession, rest: WorkoutRest | null): WorkoutSession {
  session.rest = rest
  // The comparison is by identity. If `clearStaleRest` dropped the rest just written, its anchor
  // was not valid, and the caller gets an error instead of a rest that silently disappears.
  if (clearStaleRest(session).rest !== rest) {
    throw new Error('Anchor rest to an existing completed set, or omit both exerciseKey and setKey.')
  }
  return session
}

/**
 * Writes into the session it is given, so callers from outside have to pass one they own.
 */
export function completeSet(
  session: WorkoutSession,
  completion: Omit<Mutation<'complete_set'>, 'kind'>,
  now: string,
  entryKind: EntryKind,
): WorkoutSession {
  const { exerciseKey, setKey, values } = completion
  const existing = session.exercises.find(({ key }) => key === exerciseKey)?.sets.find(({ key }) => key === setKey)
  // Without `setKey` a new set is meant. With one, a missing set is an error, as adding it would
  // turn a correction into an extra set.
  if (setKey !== undefined && !existing) {
    throw new Error('Set not found. Read this exercise before correcting it.')
  }
  // Worked out before the set is written, while the session still shows whether this is a first
  // completion or a correction. `??` lets an explicit 0 through.
  const restSeconds = completion.restSeconds ?? restSecondsAfterSet(session, completion, entryKind)
  // Spreading the existing set keeps what the command doesn't carry, such as its prescription
  // index. A set completed at 10:00 and corrected at 10:05 keeps 10:00.
  const set: WorkoutSet = {
    ...existing,
    key: setKey ?? crypto.randomUUID(),
    values,
    label: completion.label ?? existing?.label,
    completedAt: existing?.completedAt ?? now,
  }
  changeExercise(session, { kind: 'set', exerciseKey, set })
  // No rest was asked for or prescribed, so a running timer stays if it is still valid.
  if (restSeconds === undefined) return clearStaleRest(session)
  if (restSeconds === 0) return setRest(session, null)
  // Has to follow the write above: `setRest` refuses an anchor to a set that isn't completed yet.
  return setRest(session, { endsAt: restEnd(session, restSeconds, now), exerciseKey, setKey: set.key })
}

export function runActivity(
  session: WorkoutSession,
  { exerciseKey, running, at }: Omit<Mutation<'activity'>, 'kind'>,
  now: string,
): WorkoutSession {
  const exercise = exerciseOf(session, exerciseKey)
  const earliest = earliestClockChange(session, exercise.activity)
  // If the clock last stopped at 10:05, a start at 10:04 is refused. The upper bound allows the
  // tolerance for device clocks, so a time 30 seconds after `now` passes.
  if (Date.parse(at) < Date.parse(earliest) || isTooLate(at, now)) {
    throw new Error('The activity time is outside this session. Check the device clock.')
  }
  // At most one activity runs at a time; the exercise itself is left out so that a repeated start
  // does no harm.
  if (running && session.exercises.some((other) => other !== exercise && other.activity?.runningSince)) {
    throw new Error('Stop the current activity before starting another exercise.')
  }
  if (running) startActivityClock(exercise, at)
  else stopActivityClock(exercise, at)
  session.rest = null
  // With a single exercise, its clock and the workout pause and resume together.
  // `setWorkoutStatus` touches the same clock again, but starting a running clock or stopping a
  // stopped one changes nothing.
  if (session.exercises.length === 1) {
    setWorkoutStatus(session, running ? WorkoutStatus.Active : WorkoutStatus.Paused, at)
  }
  return session
}

function completeGuided(
  session: WorkoutSession,
  { exerciseKey, request }: Mutation<'complete_guided'>,
  now: string,
): WorkoutSession {
  const exercise = exerciseOf(session, exerciseKey)
  const result = guidedRecordingExercise(request)
  // The guide's own session id marks a result, so sending it again can't count it twice, even for
  // another exercise.
  if (session.guidedCompletions?.some((completion) => completion.request.sessionId === request.sessionId)) {
    throw new Error('This guided result already belongs to a workout exercise.')
  }
  if (exercise.exerciseCode !== result.exerciseCode || exercise.variant !== result.variant) {
    throw new Error('The completed guide must match this exercise and variant.')
  }
  if (exercise.skipped || hasCompletedWork(session, exercise)) {
    throw new Error('Keep completed work. Add another exercise or explicitly clear this guided result first.')
  }
  // For a workout begun at 10:00, a guide started at 9:59 passes and one at 9:58 doesn't.
  const isTooEarly = Date.parse(request.startedAt) < Date.parse(session.startedAt) - clockToleranceMilliseconds
  if (isTooEarly || isTooLate(request.startedAt, now)) {
    throw new Error('The guide must start within this workout. Check the device clock.')
  }
  exercise.values = result.values
  // The sets are stored as completed, so later swaps and new activities see them as work to keep.
  exercise.sets = (result.entries ?? []).map(({ values }) => ({
    key: crypto.randomUUID(),
    values,
    completedAt: now,
  }))
  // Builds a new array instead of pushing, because `copySession` leaves this list shared with the
  // caller's session.
  session.guidedCompletions = [...(session.guidedCompletions ?? []), { exerciseKey, request, completedAt: now }]
  return clearStaleRest(session)
}

function clearGuided(session: WorkoutSession, { exerciseKey }: Mutation<'clear_guided'>): WorkoutSession {
  const exercise = exerciseOf(session, exerciseKey)
  if (!hasGuidedCompletion(session, exercise)) throw new Error('This exercise has no completed guided result to clear.')
  // Only the completions of this exercise go. Its values and sets are emptied with them, after
  // which the exercise can be swapped, skipped or guided again.
  session.guidedCompletions = session.guidedCompletions?.filter((completion) => completion.exerciseKey !== exerciseKey)
  exercise.values = []
  exercise.sets = []
  return clearStaleRest(session)
}
