/*
 * Builds the link that starts a planned workout and declares the route that it leads to; both take
 * their path from `paths.workout`, so they can't drift apart.
 */
import type { RouteLocationRaw, RouteRecordRaw } from 'vue-router'
import type { PlanItem } from '@/contract/sync/planItem'
import { paths } from '@/contract/sync/paths'

/** Starts the workout of a plan item at once. */
export const plannedWorkoutLink = ({ id, stateVersion }: Pick<PlanItem, 'id' | 'stateVersion'>): RouteLocationRaw => ({
  path: paths.workout,
  query: { planItemId: id, stateVersion, start: '1' },
})

export const recordingRoutes: readonly RouteRecordRaw[] = [
  {
    path: paths.workout,
    name: 'gym-workout',
    // Imported on demand, so the view's code loads only when the route is visited.
    component: () => import('./workout/GymWorkoutView.vue'),
    meta: { tab: 'movement', parent: paths.movement, hideTabs: true },
  },
]
