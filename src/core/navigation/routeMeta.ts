import type { RouteLocationNormalized, RouteLocationRaw } from 'vue-router'

export type RouteParent = RouteLocationRaw | ((route: RouteLocationNormalized) => RouteLocationRaw)

declare module 'vue-router' {
  interface RouteMeta {
    /** The section that the route belongs to; what is no bottom tab counts as `more`, and empty belongs nowhere. */
    tab?: string
    /** Without a value the route is a sub-page that leads back to its parent. */
    navigation?: 'root' | 'standalone'
    /** Where back leads when nothing in the app came before. */
    parent?: RouteParent
    hideTabs?: boolean
    /** Lights its own tab, or none, in place of the one that the person came from. */
    ownTab?: boolean
    exerciseDomain?: 'movement' | 'mindfulness'
  }
}
