import type { WorkoutExercise, WorkoutSession } from '@/contract/workouts/workoutSession'
import type { ActivityRecorderSource } from '@/features/endurance/recorder/recorderPort'
import { recordingKey, releaseRecording, storedRecording } from '@/features/endurance/recorder/storedRecording'
import type { Formatter } from '@/foundation/formatting/formatter'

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

/** A workout can end without the recorder's screen, by a discard or by a retry; the GPS must not run on. */
export function releaseRecordingsOf(ended: WorkoutSession, { source, storageKey }: RouteRecorder): void {
  for (const exercise of ended.exercises) {
    const stored = storedRecording(recordingKey(exerciseStorageKey(storageKey, ended, exercise)))
    void releaseRecording(stored.read(), source)
    stored.remove()
  }
}
