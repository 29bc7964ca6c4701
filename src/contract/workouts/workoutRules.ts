/*
 * Turns an update command, which carries the full list of exercises, into the next session.
 * Exercises missing from the command are gone, but for those that remain the stored stopwatch and
 * prescription targets outrank what was sent. The status is applied first, then a recording clock,
 * and last an activity or a set completion, which the mutation code finishes. The order matters,
 * since those steps work on the copy as the earlier ones left it.
 */
import { enduranceFromPrescription } from '@/contract/endurance/enduranceConversion'
import { guideObservationEntries } from '@/contract/endurance/guidedObservations'
import { routeRecordingExerciseCodes, supportsStructuredTraining } from '@/contract/endurance/sports'
import { EntryKind } from '@/contract/exercises/exerciseFields'
import { copySession } from './sessionCopy'
import { currentInstant, isTooLate, setWorkoutStatus, workoutElapsedSeconds } from './workoutClocks'
import type { WorkoutUpdateCommand } from './workoutCommand'
import { completeSet, keepPrescriptionIndex, runActivity } from './workoutMutation'
import { clearStaleRest } from './workoutRest'
import type { WorkoutExercise, WorkoutSession } from './workoutSession'

function guidedExercise(
  session: WorkoutSession,
  existing: WorkoutExercise | undefined,
  incoming: WorkoutExercise,
  guide: NonNullable<WorkoutExercise['guide']>,
): WorkoutExercise {
  if (!supportsStructuredTraining(incoming.exerciseCode) || existing?.activity) {
    throw new Error('Keep the guided observations with their original exercise.')
  }
  // An exercise with no plan fails the same check, because undefined never equals its code. Past
  // this point the plan is known to exist.
  const planned = session.snapshot.find((entry) => entry.key === incoming.key)
  if (planned?.exerciseCode !== incoming.exerciseCode) {
    throw new Error('The guided prescription changed. Reload the original workout.')
  }
  // The guide's observations replace the sets that were sent, and of the planned values just the
  // workout type is kept.
  return {
    ...incoming,
    values: planned.prescription.values?.filter((value) => value.fieldCode === 'workout_type') ?? [],
    sets: guideObservationEntries(enduranceFromPrescription(incoming.exerciseCode, planned.prescription), guide),
    activity: undefined,
  }
}

/** A clock that has measured nothing may come with an update: starting it then keeps the values chosen beforehand. */
function freshClockOf({ activity }: WorkoutExercise): WorkoutExercise['activity'] {
  const isFresh = activity?.elapsedMilliseconds === 0 && activity.runningSince === null && activity.stoppedAt === null
  return isFresh ? activity : undefined
}

function updatedExercise(
  session: WorkoutSession,
  existing: WorkoutExercise | undefined,
  incoming: WorkoutExercise,
): WorkoutExercise {
  if (incoming.guide) return guidedExercise(session, existing, incoming, incoming.guide)
  // Sets are matched by key, not position, so they can be reordered without losing their targets.
  const existingSets = new Map(existing?.sets.map((set) => [set.key, set]))
  return {
    ...incoming,
    sets: incoming.sets.map((set) => keepPrescriptionIndex(existingSets.get(set.key), set)),
    activity: existing?.activity ?? freshClockOf(incoming),
    recording: existing?.recording,
  }
}

function setRecordingClock(
  session: WorkoutSession,
  { exerciseKey, clock }: NonNullable<WorkoutUpdateCommand['recording']>,
): void {
  const exercise = session.exercises.find(({ key }) => key === exerciseKey)
  if (!exercise || exercise.activity || !routeRecordingExerciseCodes.includes(exercise.exerciseCode)) {
    throw new Error('Read the original phone recording before updating its clock.')
  }
  if (exercise.recording && clock === null) {
    throw new Error('A started recording must be finished or explicitly discarded.')
  }
  exercise.recording = clock && { ...clock }
}

export function applyWorkoutUpdate(
  session: WorkoutSession,
  update: WorkoutUpdateCommand,
  now: string = currentInstant(),
  entryKind: EntryKind = EntryKind.Observation,
): WorkoutSession {
  const existing = new Map(session.exercises.map((exercise) => [exercise.key, exercise]))
  // Missing notes clear the stored ones, while an empty title or a missing start time keeps what
  // the session had.
  const next = copySession({
    ...session,
    exercises: update.exercises.map((incoming) => updatedExercise(session, existing.get(incoming.key), incoming)),
    rest: update.rest,
    notes: update.notes,
    title: update.title || session.title,
    occurredAt: update.occurredAt ?? session.occurredAt,
  })
  if (update.occurredAt !== undefined && isTooLate(update.occurredAt, now)) {
    throw new Error('Choose a start time that is not in the future.')
  }
  // Without signal, an update comes long after the tap that it tells of.
  const { at: tappedAt = now } = update.completion ?? update.activity ?? {}
  // A set tapped at 10:05 and sent at 10:20 is stamped 10:05. A tap too far ahead of the present,
  // as from a fast device clock, counts as now.
  const at = isTooLate(tappedAt, now) ? now : tappedAt
  setWorkoutStatus(next, update.status, at)
  if (update.recording) setRecordingClock(next, update.recording)
  if (update.activity) return runActivity(next, update.activity, now)
  // Resets add up: the time elapsed so far joins what earlier resets took off.
  if (update.resetElapsed) {
    next.elapsedResetSeconds = (next.elapsedResetSeconds ?? 0) + workoutElapsedSeconds(next, Date.parse(now))
  }
  if (!update.completion) return clearStaleRest(next)

  const { exerciseKey, setKey, restSeconds } = update.completion
  const set = next.exercises.find(({ key }) => key === exerciseKey)?.sets.find(({ key }) => key === setKey)
  if (!set) throw new Error('Read the workout before completing this set.')
  if (set.values.length === 0) throw new Error('Enter at least one value before completing this set.')
  // Puts the stored stamp back in place of the one sent, so completeSet can tell a first
  // completion from a correction, which keeps its stamp and starts no new rest.
  set.completedAt = existing.get(exerciseKey)?.sets.find(({ key }) => key === setKey)?.completedAt ?? null
  // The copy already holds the command's rest, which could be null. A correction that asks for no
  // new rest gets the session's own back.
  if (set.completedAt !== null && restSeconds === undefined) next.rest = session.rest && { ...session.rest }
  return completeSet(next, { exerciseKey, setKey, restSeconds, values: set.values, label: set.label }, at, entryKind)
}
