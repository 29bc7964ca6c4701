import type { RouteLocationRaw } from 'vue-router'
import { exercisePath, practicePath } from '@/contract/sync/paths'
import { isHangboardRepeaters } from '@/contract/workouts/guidedExercises'

/** Where the guide of a planned exercise starts right away. */
export const guidedStartLocation = (exerciseCode: string, plannedExerciseInstanceId: string): RouteLocationRaw => ({
  path: isHangboardRepeaters(exerciseCode) ? exercisePath(exerciseCode) : practicePath(exerciseCode),
  query: { planned: plannedExerciseInstanceId, start: '1' },
})
