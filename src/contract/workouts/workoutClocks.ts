/*
 * Keeps the time of a workout and of its exercises. An activity clock is a stored total plus the
 * instant since which it runs, so nothing has to tick: elapsed time is computed from a given
 * “now”. Pausing stops the activity clocks, and resuming adds the pause to a total that is left
 * out of the training time. The functions that change a clock or status write into the object they
 * are given.
 */
import type { ActivityClock, WorkoutExercise, WorkoutSession } from './workoutSession'
import { WorkoutStatus, type LiveWorkoutStatus } from './workoutStatus'

/** How far a device clock may run ahead of the server's. */
export const clockToleranceMilliseconds = 60_000

/**
 * Exactly 60 seconds ahead is still accepted.
 */
export const isTooLate = (instant: string, now: string) =>
  Date.parse(instant) > Date.parse(now) + clockToleranceMilliseconds

export const currentInstant = () => new Date().toISOString()

export const later = (instant: string, milliseconds: number) =>
  new Date(Date.parse(instant) + milliseconds).toISOString()

/**
 * An end before the start counts as 0, so clocks that disagree can't take time away from a total.
 */
const millisecondsBetween = (start: string, end: string) => Math.max(0, Date.parse(end) - Date.parse(start))

/** A clock can't be started or stopped before its last change, nor before the workout is said to have begun. */
export function earliestClockChange(
  { startedAt, occurredAt = startedAt }: Pick<WorkoutSession, 'startedAt' | 'occurredAt'>,
  clock: ActivityClock | undefined,
): string {
  // A running clock can't stop before it started, nor a stopped one restart before it stopped.
  // Without either, the earlier of the two workout times applies.
  return (
    clock?.runningSince ?? clock?.stoppedAt ?? (Date.parse(occurredAt) < Date.parse(startedAt) ? occurredAt : startedAt)
  )
}

export function ensureExerciseActivity(exercise: WorkoutExercise): void {
  if (exercise.skipped) throw new Error('Restore this exercise before starting it.')
  if (exercise.activity) return
  if (exercise.sets.some((set) => set.completedAt !== null)) {
    throw new Error('Keep the recorded entries. Add another exercise to track a new activity.')
  }
  // Typed values and added sets give way to the clock; the unfinished sets that carry a
  // prescription stay.
  exercise.values = []
  exercise.sets = exercise.sets.filter((set) => set.prescriptionIndex !== undefined)
  exercise.activity = { elapsedMilliseconds: 0, runningSince: null, stoppedAt: null }
}

export function startActivityClock(exercise: WorkoutExercise, at: string): void {
  ensureExerciseActivity(exercise)
  // Starting a running clock again keeps its first start, so no time is lost.
  if (exercise.activity && exercise.activity.runningSince === null) exercise.activity.runningSince = at
}

export function stopActivityClock(exercise: WorkoutExercise, at: string): void {
  const clock = exercise.activity
  if (!clock || clock.runningSince === null) return
  clock.elapsedMilliseconds += millisecondsBetween(clock.runningSince, at)
  clock.runningSince = null
  clock.stoppedAt = at
}

export function setWorkoutStatus(session: WorkoutSession, status: LiveWorkoutStatus, now: string): void {
  const wasPaused = session.status === WorkoutStatus.Paused
  if (status === WorkoutStatus.Paused) {
    if (!wasPaused) session.pausedAt = now
    // A repeated pause keeps the first instant; `updatedAt` stands in when a paused session has
    // none.
    session.pausedAt ??= session.updatedAt
    for (const exercise of session.exercises) stopActivityClock(exercise, session.pausedAt)
  } else if (wasPaused) {
    // After a pause of 5 minutes, 300,000 ms are added and a running rest ends 5 minutes later.
    const pause = millisecondsBetween(session.pausedAt ?? session.updatedAt, now)
    session.pausedMilliseconds = (session.pausedMilliseconds ?? 0) + pause
    if (session.rest) session.rest.endsAt = later(session.rest.endsAt, pause)
    session.pausedAt = null
    // Only a workout with a single exercise restarts its clock by itself; with several, each stays
    // stopped.
    const [first, second] = session.exercises
    if (first?.activity && !second) startActivityClock(first, now)
  }
  session.status = status
}

type WorkoutTimes = Pick<
  WorkoutSession,
  'status' | 'startedAt' | 'updatedAt' | 'pausedAt' | 'finishedAt' | 'pausedMilliseconds' | 'elapsedResetSeconds'
>

export function workoutElapsedSeconds(session: WorkoutTimes, now: number): number {
  const stands = session.pausedAt !== null || session.status === WorkoutStatus.Paused
  // A pause takes precedence over the finish time; with neither, the clock runs to `now`.
  const endedAt = stands ? (session.pausedAt ?? session.updatedAt) : session.finishedAt
  const end = endedAt === undefined ? now : Date.parse(endedAt)
  const trained = end - Date.parse(session.startedAt) - (session.pausedMilliseconds ?? 0)
  return Math.max(0, Math.floor(trained / 1000) - (session.elapsedResetSeconds ?? 0))
}

export function activityElapsedSeconds(exercise: Pick<WorkoutExercise, 'activity'>, now: number): number {
  if (!exercise.activity) return 0
  const { elapsedMilliseconds, runningSince } = exercise.activity
  const running = runningSince === null ? 0 : Math.max(0, now - Date.parse(runningSince))
  return Math.max(0, Math.floor((elapsedMilliseconds + running) / 1000))
}
