import { copySet } from '@/contract/workouts/sessionCopy'
import type { WorkoutExercise, WorkoutRest, WorkoutSession } from '@/contract/workouts/workoutSession'

export interface SetChange {
  readonly kind: 'removed' | 'unchecked'
  /** The set's position before the change, from 1. */
  readonly set: number
}

/** A change with the exercise and the rest as they were before it. */
export interface WorkoutSetUndo extends SetChange {
  readonly exercise: WorkoutExercise
  readonly rest: WorkoutRest | null
}

/** Puts back what the change took away, and overwrites nothing that has happened since. */
export function restoreUndoneSet(session: WorkoutSession, undo: WorkoutSetUndo, now: number): boolean {
  const exercise = session.exercises.find(({ key }) => key === undo.exercise.key)
  const before = undo.exercise.sets[undo.set - 1]
  if (exercise?.exerciseCode !== undo.exercise.exerciseCode || !before) return false
  const set = exercise.sets.find(({ key }) => key === before.key)
  if (undo.kind === 'removed' && !set) exercise.sets.splice(undo.set - 1, 0, copySet(before))
  if (undo.kind === 'unchecked' && set) set.completedAt ??= before.completedAt
  if (undo.rest && Date.parse(undo.rest.endsAt) > now) session.rest ??= { ...undo.rest }
  return true
}
