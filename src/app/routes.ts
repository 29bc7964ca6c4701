/*
 * Joins the route lists of the features with the few routes that belong to no feature into the
 * table that the router is created from. Home is imported directly, while the sign-in and
 * explanation views are fetched when they are opened. The root and any unknown address lead back
 * to home.
 */
import type { RouteRecordRaw } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import { text } from '@/core/locale/textAccess'
import '@/core/navigation/routeMeta'
import { connectionsRoutes } from '@/features/connections/routes'
import { healthRoutes } from '@/features/health/routes'
import { libraryRoutes } from '@/features/library/routes'
import { nutritionRoutes } from '@/features/nutrition/routes'
import { recordingRoutes } from '@/features/recording/routes'
import { socialRoutes } from '@/features/social/routes'
import CurrentView from '@/features/today/home/CurrentView.vue'
import { todayRoutes } from '@/features/today/routes'
import { insightsRoutes } from '@/features/insights/routes'

/**
 * Vue Router ranks routes by how specific their paths are, so the catch-all doesn't take addresses
 * from the others.
 */
export const routes: readonly RouteRecordRaw[] = [
  // Nearly every start shows home, so this one view does not load on demand.
  { path: paths.current, name: 'current', component: CurrentView, meta: { tab: 'current', navigation: 'root' } },
  ...todayRoutes,
  ...nutritionRoutes,
  ...insightsRoutes,
  ...libraryRoutes,
  ...recordingRoutes,
  ...healthRoutes,
  ...connectionsRoutes,
  ...socialRoutes,
  {
    path: paths.signIn,
    name: 'sign-in',
    component: () => import('@/core/account/signIn/SignInView.vue'),
    meta: { tab: '', navigation: 'standalone' },
  },
  {
    path: `${paths.explanations}/:topic`,
    component: () => import('@/foundation/kit/explanations/ExplanationsView.vue'),
    // A route parameter may be typed as a list, so it is turned into one string. The text lookup
    // is handed in as a property along with it.
    props: ({ params }) => ({ topic: String(params.topic), text }),
    meta: { tab: 'more', parent: paths.movement },
  },
  { path: '/', redirect: paths.current },
  // An old or mistyped address.
  { path: '/:unknown(.*)*', redirect: paths.current },
]
