import { hangboardExercisePath } from '@/contract/hangboard/routine'
import { paths } from '@/contract/sync/paths'
import { hangboardExerciseCode, isGuidedExercise } from '@/contract/workouts/guidedExercises'
import { supportsLiveWorkout } from '@/contract/workouts/liveExercise'

/** The exercise of a plan item that a page was opened for. */
export interface PlannedExerciseReference {
  readonly planItemId: string | number
  readonly stateVersion: number
  readonly plannedExerciseInstanceId: string | number
}

/** Where an exercise is done live; null for one that can only be written down afterwards. */
export function exerciseStartRoute(
  exerciseCode: string,
  schemaCode: string | null | undefined,
  label: string,
  variantCode?: string | null,
  planned?: PlannedExerciseReference | null,
): { path: string; query: Record<string, string> } | null {
  if (!supportsLiveWorkout(exerciseCode, schemaCode)) return null
  return {
    path: exerciseCode === hangboardExerciseCode ? hangboardExercisePath : paths.workout,
    query: {
      exerciseCode,
      title: label,
      start: '1',
      ...(isGuidedExercise(exerciseCode) && { guided: '1' }),
      ...(variantCode && { variant: variantCode }),
      ...(planned && {
        planItemId: String(planned.planItemId),
        stateVersion: String(planned.stateVersion),
        plannedExerciseInstanceId: String(planned.plannedExerciseInstanceId),
      }),
    },
  }
}
