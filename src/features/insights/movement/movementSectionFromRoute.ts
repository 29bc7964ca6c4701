import { computed, type ComputedRef } from 'vue'
import type { RouteLocationNormalizedLoaded } from 'vue-router'
import { MovementSection } from '@/contract/reads/movementSection'

type ShownSection = typeof MovementSection.Overview | typeof MovementSection.Sessions

/** The section that the address names. A page that is kept behind another one stays where it was. */
export function movementSectionFromRoute(
  route: Pick<RouteLocationNormalizedLoaded, 'path' | 'query'>,
): ComputedRef<ShownSection> {
  const { path } = route
  return computed((last?: ShownSection) => {
    if (route.path !== path) return last ?? MovementSection.Overview
    const isInSessions = route.query.session !== undefined || route.query.section === MovementSection.Sessions
    return isInSessions ? MovementSection.Sessions : MovementSection.Overview
  })
}
