/*
 * Finds out what a session holds that the server has not confirmed, and keeps it from getting
 * lost. `workOf` reduces a session to its work so that two copies can be compared;
 * `unsentExercises` cuts the unconfirmed part out as new exercises, and `withCarriedWork` appends
 * a session's exercises to another workout. `withoutRefusedTap` goes the other way and resets a
 * single tap to the acknowledged state. The sessions passed in are left unchanged; results are new
 * objects or the given session itself.
 */
import { copySession } from '@/contract/workouts/sessionCopy'
import { later } from '@/contract/workouts/workoutClocks'
import type { WorkoutStartSource, WorkoutUpdateCommand } from '@/contract/workouts/workoutCommand'
import { completedSets, definitionOf } from '@/contract/workouts/workoutParts'
import { clearStaleRest } from '@/contract/workouts/workoutRest'
import type { ActivityClock, WorkoutExercise, WorkoutSession } from '@/contract/workouts/workoutSession'
import { jsonEqual } from '@/foundation/storage/json'

// Work is what a person can't type again: completed sets and the time on activity clocks.

/** For so long after a tap, whoever tapped is still there to see it taken back. */
const attentionSpan = 10_000

/**
 * A clock started just now has zero elapsed milliseconds but counts, because `runningSince` is
 * set.
 */
export const hasRun = (clock: ActivityClock | undefined): clock is ActivityClock =>
  clock !== undefined && (clock.elapsedMilliseconds > 0 || clock.runningSince !== null)

/**
 * Sets are reduced to key and values, so a completion time that the server records differently is
 * not taken for unsent work.
 */
const workOf = (session: WorkoutSession | null) =>
  session?.exercises.flatMap((exercise) => [
    ...completedSets(exercise).map(({ key, values }) => ({ key, values })),
    ...(hasRun(exercise.activity) ? [exercise.activity] : []),
  ]) ?? []

/**
 * Any difference counts, also a set that only `acknowledged` has completed. Against null, the
 * first completed set or started clock is enough.
 */
export const holdsUnsentWork = (session: WorkoutSession | null, acknowledged: WorkoutSession | null): boolean =>
  !jsonEqual(workOf(session), workOf(acknowledged))

/** Takes back the tick or the clock change that was refused a moment ago. Anything older goes with the next update. */
export function withoutRefusedTap(
  session: WorkoutSession,
  acknowledged: WorkoutSession,
  { completion, activity }: WorkoutUpdateCommand,
  now: number,
): WorkoutSession {
  // A plain update has neither, so the check on `tap.at` below returns the session as it is.
  const tap = completion ?? activity
  const copy = copySession(session)
  const [exercise, known] = [copy, acknowledged].map(({ exercises }) =>
    exercises.find(({ key }) => key === tap?.exerciseKey),
  )
  // `now` has to be in the server's time, like `tap.at`. A tap exactly 10,000 ms old is still
  // taken back; at 10,001 ms it stays.
  if (!tap?.at || !exercise || now - Date.parse(tap.at) > attentionSpan) return session
  // A clock change can pause or resume the whole workout, so the status and pause fields go back
  // together with the clock.
  if (activity) {
    const { status, pausedAt, pausedMilliseconds } = acknowledged
    exercise.activity = known?.activity
    return { ...copy, status, pausedAt, pausedMilliseconds }
  }
  const [set, knownSet] = [exercise, known].map((one) => one?.sets.find(({ key }) => key === completion?.setKey))
  // Only the tick is reset, to null if the server doesn't know the set; values typed into it stay.
  if (set) set.completedAt = knownSet?.completedAt ?? null
  return clearStaleRest(copy)
}

function unsentClock(clock: ActivityClock | undefined, known: readonly WorkoutExercise[]): ActivityClock | undefined {
  if (!clock) return undefined
  // The furthest any copy has got. With 90,000 ms here and copies at 60,000 and 50,000, 30,000
  // remain unsent. The leading 0 covers an empty `known`, for which `Math.max` would give
  // -Infinity.
  const told = Math.max(0, ...known.map(({ activity }) => activity?.elapsedMilliseconds ?? 0))
  // A run whose start a copy already has would be counted twice if it were carried along.
  const isStartTold = known.some(({ activity }) => activity?.runningSince === clock.runningSince)
  const unsent = {
    elapsedMilliseconds: Math.max(0, clock.elapsedMilliseconds - told),
    runningSince: isStartTold ? null : clock.runningSince,
    stoppedAt: clock.stoppedAt,
  }
  return hasRun(unsent) ? unsent : undefined
}

/** The work that none of the server's copies holds, as exercises that fit into any workout. */
export function unsentExercises(
  session: WorkoutSession,
  copies: readonly (WorkoutSession | null)[],
  uuid: () => string,
): WorkoutExercise[] {
  return session.exercises.flatMap((exercise) => {
    const known = copies.flatMap((copy) => copy?.exercises.find(({ key }) => key === exercise.key) ?? [])
    // Compared by key alone: a set that a copy has completed is left out even if its values
    // differ.
    const told = new Set(known.flatMap(completedSets).map(({ key }) => key))
    const sets = completedSets(exercise)
      .filter(({ key }) => !told.has(key))
      .map((set) => ({ ...set, prescriptionIndex: undefined }))
    const activity = unsentClock(exercise.activity, known)
    // An exercise yields nothing if a copy of it has a guide, or if neither sets nor clock time
    // remain.
    if (known.some(({ guide }) => guide) || (sets.length === 0 && !activity)) return []
    const { exerciseCode, variant, location, description, values } = exercise
    // The new key keeps it apart from the original exercise should both end up in one workout.
    return { key: uuid(), exerciseCode, variant, location, description, values, sets, skipped: false, activity }
  })
}

export const sourceFor = ({ title, exercises }: WorkoutSession): WorkoutStartSource => ({
  kind: 'exercises',
  title,
  exercises: exercises.map(({ exerciseCode, variant }) => ({ exerciseCode, variant })),
})

function momentsOf({ sets, activity }: WorkoutExercise): string[] {
  // Counts back from the stop: stopped at 10:30 with 20 minutes elapsed gives 10:10.
  const clockStart = activity?.stoppedAt ? later(activity.stoppedAt, -activity.elapsedMilliseconds) : null
  return [clockStart, activity?.runningSince, ...sets.map(({ completedAt }) => completedAt)].flatMap((at) => at ?? [])
}

/** `target` with the exercises of `unsent` after its own. It keeps its date unless that has no room for their time. */
export function withCarriedWork(target: WorkoutSession, unsent: WorkoutSession): WorkoutSession {
  // Exercises with sets alone affect the date only when the target has no exercises of its own.
  const dating = unsent.exercises.filter(({ activity }) => activity || target.exercises.length === 0)
  // The target's own date takes part in the minimum, so the result can move earlier but never
  // later: a target from 10:20 and a clock begun at 10:10 give 10:10.
  const moments = [target.occurredAt ?? target.startedAt, ...dating.flatMap(momentsOf)]
  return {
    ...target,
    occurredAt: dating.length > 0 ? new Date(Math.min(...moments.map(Date.parse))).toISOString() : target.occurredAt,
    exercises: [...target.exercises, ...unsent.exercises],
    definitions: [...target.definitions, ...unsent.definitions.filter((one) => !definitionOf(target, one))],
  }
}
