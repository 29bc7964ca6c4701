import { z } from 'zod'
import { stopActivityClock } from '@/contract/workouts/workoutClocks'
import { originOf } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise, WorkoutSession } from '@/contract/workouts/workoutSession'
import type { ActivityRecorderSource } from '@/features/endurance/recorder/recorderPort'
import {
  inReview,
  recordingKey,
  releaseRecording,
  storedRecording,
  StoredRecordingSchema,
} from '@/features/endurance/recorder/storedRecording'
import type { Formatter } from '@/foundation/formatting/formatter'
import { jsonEqual } from '@/foundation/storage/json'
import { storedText, storedValue } from '@/foundation/storage/storedValue'
import { parseStoredWorkout, workoutText } from '../session/storedWorkout'

/** What a device needs to record a route. */
export interface RouteRecorder {
  readonly source: ActivityRecorderSource
  readonly formatting: Formatter
  /** The workout's. */
  readonly storageKey: string
}

export const exerciseStorageKey = (
  workoutKey: string,
  { sessionId }: WorkoutSession,
  { key }: WorkoutExercise,
): string => [workoutKey, sessionId, key].join(':')

export const routeRecordingOf = (workoutKey: string, session: WorkoutSession, exercise: WorkoutExercise) =>
  storedRecording(recordingKey(exerciseStorageKey(workoutKey, session, exercise)))

/** A workout can end without the recorder's screen, by a discard or by a retry; the GPS must not run on. */
export function releaseRecordingsOf(ended: WorkoutSession, { source, storageKey }: RouteRecorder): void {
  for (const exercise of ended.exercises) {
    const stored = routeRecordingOf(storageKey, ended, exercise)
    void releaseRecording(stored.read(), source)
    stored.remove()
  }
}

/**
 * Whoever leaves the phone to somebody else finds the recording paused: it must not grow by another person's way.
 */
export function pauseRecordingsOf(workoutKey: string, source: ActivityRecorderSource | undefined): void {
  const workout = storedText(workoutKey)
  const state = parseStoredWorkout(workout.read() ?? null)
  const { session, clockOffset } = state
  if (!session) return
  const now = Date.now()
  for (const exercise of session.exercises) {
    const stored = routeRecordingOf(workoutKey, session, exercise)
    const recording = stored.read()
    if (!recording || recording.events.at(-1)?.kind === 'pause') continue
    stored.write({ ...inReview(recording, now), reviewing: recording.reviewing, autoPaused: false })
    void source?.stop()
    // The workout's own clock is what other pages show.
    const clock = exercise.recording ?? undefined
    stopActivityClock({ ...exercise, activity: clock }, new Date(now + clockOffset).toISOString())
  }
  workout.write(workoutText(state))
}

const StrandedSchema = z.object({ activity: z.unknown(), recording: StoredRecordingSchema })
const strandedRecording = (workoutKey: string) => storedValue(`${workoutKey}:stranded`, StrandedSchema)

/** A recording fits only a workout with the same steps. */
const activityOf = (session: WorkoutSession, exercise: WorkoutExercise) => ({
  exerciseCode: exercise.exerciseCode,
  prescription: originOf(session, exercise)?.prescription ?? null,
})

/** Keeps the workout's recording, which may be running, for the next workout of its kind. True when there was one. */
export function strandRecordingOf(ended: WorkoutSession, { storageKey }: RouteRecorder): boolean {
  return ended.exercises.some((exercise) => {
    const stored = routeRecordingOf(storageKey, ended, exercise)
    const recording = stored.read()
    const stranded = recording && { activity: activityOf(ended, exercise), recording }
    return stranded !== undefined && strandedRecording(storageKey).write(stranded) && stored.remove()
  })
}

/** No screen shows a recording without a workout: it must not run on, and waits to be saved. */
export function finishStrandedRecording({ source, storageKey }: RouteRecorder): void {
  const entry = strandedRecording(storageKey)
  const stranded = entry.read()
  if (!stranded || stranded.recording.reviewing) return
  void source.stop()
  entry.write({ ...stranded, recording: inReview(stranded.recording, Date.now()) })
}

export function adoptStrandedRecording(workoutKey: string, session: WorkoutSession, exercise: WorkoutExercise): void {
  const [entry, own] = [strandedRecording(workoutKey), routeRecordingOf(workoutKey, session, exercise)]
  const stranded = entry.read()
  if (!stranded || own.read() || !jsonEqual(stranded.activity, activityOf(session, exercise))) return
  if (own.write(stranded.recording)) entry.remove()
}
