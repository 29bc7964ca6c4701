import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem, PlannedExercise } from '@/contract/sync/planItem'
import { singleGuidedExercise } from '@/contract/workouts/guidedExercises'
import { supportsLiveWorkout } from '@/contract/workouts/liveExercise'

export type PlanItemLaunch =
  { readonly kind: 'guided'; readonly exercise: PlannedExercise } | { readonly kind: 'workout' }

type LaunchedItem = Pick<PlanItem, 'status' | 'workout'> & Partial<Pick<PlanItem, 'stateVersion'>>

/** How the person can start a plan item right away, if at all. Without a state version the server does not know it. */
export function planItemLaunch({ status, workout, stateVersion }: LaunchedItem): PlanItemLaunch | undefined {
  if (status !== PlanItemStatus.Pending || !workout) return undefined
  const exercise = singleGuidedExercise(workout)
  if (exercise) return { kind: 'guided', exercise }
  const exercises = workout.blocks.flatMap((block) => block.exercises)
  const canRun =
    stateVersion !== undefined &&
    exercises.length > 0 &&
    exercises.every(({ exerciseCode, schemaCode }) => supportsLiveWorkout(exerciseCode, schemaCode))
  return canRun ? { kind: 'workout' } : undefined
}
