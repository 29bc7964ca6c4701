/*
 * Turns a planned recording into an editable form and the form back into what is sent, keeping the
 * plan beside the edited copies.
 */
import type {
  PlannedRecording,
  PlannedRecordingExercise,
  RecordedSet,
  ReviewedRecording,
} from '@/contract/workouts/setEntry'
import { jsonClone } from '@/foundation/storage/json'

export interface ReviewedExercise {
  readonly planned: PlannedRecordingExercise
  /** The running number of its first set in the whole form. */
  readonly firstNumber: number
  /**
   * A skipped set stays in the list with its flag, so the running numbers don't shift.
   */
  readonly sets: { values: RecordedSet; skipped: boolean }[]
  skipped: boolean
}

/**
 * The sets are copied so that typing leaves the plan alone. Two exercises of two sets each start
 * at 1 and 3.
 */
export function reviewedExercises({ exercises }: PlannedRecording): ReviewedExercise[] {
  return exercises.map((planned, position) => ({
    planned,
    firstNumber: 1 + exercises.slice(0, position).flatMap(({ sets }) => sets).length,
    sets: planned.sets.map((set) => ({ values: { ...set }, skipped: false })),
    skipped: false,
  }))
}

/** A recording needs a set for every exercise, so one that was left out keeps those proposed. */
export const recordedExercises = (exercises: readonly ReviewedExercise[]): ReviewedRecording['exercises'] =>
  exercises.map(({ planned: { plannedExerciseInstanceId, sets: proposed }, sets, skipped }) => {
    const done = sets.flatMap((set) => (set.skipped ? [] : set.values))
    // Leaving out every set one by one amounts to skipping the exercise.
    const isSkipped = skipped || done.length === 0
    return jsonClone({ plannedExerciseInstanceId, sets: isSkipped ? proposed : done, skipped: isSkipped || undefined })
  })

/**
 * An explicit mode wins. Without one, a load of 0 still counts, as only undefined means absent.
 */
export function resistanceOf({ resistance_mode: mode, added_load: added, assistance_load: assistance }: RecordedSet) {
  return mode ?? (added !== undefined ? 'added_load' : assistance !== undefined ? 'assisted' : '')
}
