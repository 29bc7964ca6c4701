import type { RouteLocationRaw } from 'vue-router'
import { isHangboardRepeaters } from '@/contract/workouts/guidedSession'

/** Where the guide of a planned exercise starts right away. */
export const guidedStartLocation = (exerciseCode: string, plannedExerciseInstanceId: string): RouteLocationRaw => ({
  path: `${isHangboardRepeaters(exerciseCode) ? '/exercises' : '/mindfulness/practices'}/${encodeURIComponent(exerciseCode)}`,
  query: { planned: plannedExerciseInstanceId, start: '1' },
})
