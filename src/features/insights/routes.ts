import { MovementSection } from '@/contract/reads/movementSection'
import { exercisePath, paths } from '@/contract/sync/paths'
import { inject } from 'vue'
import type { RouteLocationRaw, RouteRecordRaw } from 'vue-router'
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'

/** So that the server works while the page is built. The page shares this read, and shows its failure. */
function beginProgressRead(): void {
  const store = inject(CompanionStoreKey, null)
  if (store?.state.bootstrap) store.loadMovementProgress().catch(() => undefined)
}

export const movementSectionLink = (section: MovementSection): string => `${paths.movement}?section=${section}`

export const projectLink = (exerciseCode: string, projectId: number): string =>
  `${exercisePath(exerciseCode)}?view=${MovementSection.Projects}&project=${projectId}`

export const recordedExerciseLink = (exerciseCode: string, instanceId: string | number): string =>
  `${exercisePath(exerciseCode)}?recorded=${instanceId}`

export const recordedSessionLocation = (
  sessionId: string | number,
  domain: SessionDomain = 'movement',
): RouteLocationRaw => ({
  path: paths[domain],
  query: { session: String(sessionId) },
})

export const recordedExerciseLocation = (path: string, instanceId: string | number): RouteLocationRaw => ({
  path,
  query: { recorded: String(instanceId) },
})

export const insightsRoutes: readonly RouteRecordRaw[] = [
  {
    path: paths.movement,
    name: 'movement',
    component: () => import('./movement/MovementView.vue'),
    beforeEnter: beginProgressRead,
    meta: { tab: 'movement', navigation: 'root' },
  },
  {
    path: paths.movementRecords,
    name: 'movement-records',
    component: () => import('./records/MovementRecordsView.vue'),
    meta: { tab: 'movement', parent: paths.movement },
  },
]
