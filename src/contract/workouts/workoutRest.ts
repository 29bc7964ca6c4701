import { isRepetitionEntryKind } from '@/contract/exercises/exerciseFields'
import type { EntryKind } from '@/contract/exercises/exerciseFields'
import { isGuidedExercise } from './guidedExercises'
import { hasGuidedCompletion, originOf } from './workoutParts'
import type { WorkoutExercise, WorkoutSession } from './workoutSession'
import { WorkoutStatus } from './workoutStatus'

export const defaultRestSeconds = 90

export interface WorkoutSetTarget {
  exerciseKey: string
  setKey?: string | undefined
}

const prescriptionOf = (session: WorkoutSession, exercise: WorkoutExercise) => originOf(session, exercise)?.prescription

/** Whether the exercise is done once the target set counts as completed. */
function isDoneWith(session: WorkoutSession, exercise: WorkoutExercise, target: WorkoutSetTarget): boolean {
  if (hasGuidedCompletion(session, exercise)) return true
  if (isGuidedExercise(exercise.exerciseCode)) return false
  const planned = prescriptionOf(session, exercise)?.entries?.length
  if (!planned) return false
  const isTarget = exercise.key === target.exerciseKey
  let completed = isTarget ? 1 : 0
  for (const set of exercise.sets) {
    if (set.completedAt !== null) completed += 1
    else if (!isTarget || set.key !== target.setKey) return false
  }
  return completed >= planned
}

/** The rest that follows a set: 0 for none, nothing when the running rest stays as it is. */
export function restSecondsAfterSet(
  session: WorkoutSession,
  target: WorkoutSetTarget,
  entryKind: EntryKind,
  override?: number,
): number | undefined {
  const exercise = session.exercises.find(({ key }) => key === target.exerciseKey)
  if (!exercise) throw new Error('Exercise not found in this session.')
  const set = target.setKey === undefined ? undefined : exercise.sets.find(({ key }) => key === target.setKey)
  if (target.setKey !== undefined && !set) throw new Error('Set not found in this exercise.')

  if (set && set.completedAt !== null) return undefined
  if (!isRepetitionEntryKind(entryKind)) return 0
  if (session.exercises.every((other) => other.skipped || isDoneWith(session, other, target))) return 0
  return override ?? prescriptionOf(session, exercise)?.restSeconds ?? defaultRestSeconds
}

/** The instant from which a rest is counted: it does not run down while the workout is paused. */
export const restReference = ({ status, pausedAt, updatedAt }: WorkoutSession, now: number): number =>
  status === WorkoutStatus.Paused ? Date.parse(pausedAt ?? updatedAt) : now

/** An anchored rest lives only as long as the completed set that it follows. */
export function clearStaleRest(session: WorkoutSession): WorkoutSession {
  const { rest } = session
  if (rest === null || (rest.exerciseKey === undefined && rest.setKey === undefined)) return session
  const exercise = session.exercises.find(({ key }) => key === rest.exerciseKey)
  const set = exercise?.skipped ? undefined : exercise?.sets.find(({ key }) => key === rest.setKey)
  return set && set.completedAt !== null ? session : { ...session, rest: null }
}
