/*
 * Declares the routes of the health area for vue-router and builds the link to a single source.
 * The views are imported dynamically, so their code is fetched when a route is first opened. Each
 * route's meta carries a tab and the path of a parent.
 */
import type { RouteRecordRaw } from 'vue-router'
import { paths } from '@/contract/sync/paths'

/**
 * Encoding keeps an id with a slash within one path segment, "a/b" becoming "a%2Fb", so it still
 * matches the :sourceId parameter below.
 */
export const sourceLink = (sourceId: string | number): string => `${paths.sources}/${encodeURIComponent(sourceId)}`

export const healthRoutes: readonly RouteRecordRaw[] = [
  {
    path: paths.health,
    name: 'health',
    component: () => import('./measurements/HealthMeasurementsView.vue'),
    meta: { tab: 'health', parent: paths.more },
  },
  {
    path: paths.cycle,
    name: 'cycle',
    component: () => import('./cycle/CycleView.vue'),
    meta: { tab: 'health', parent: paths.health },
  },
  {
    path: paths.recovery,
    name: 'recovery',
    component: () => import('./recovery/RecoveryView.vue'),
    meta: { tab: 'movement', parent: paths.movement },
  },
  {
    path: paths.labs,
    name: 'body',
    component: () => import('./measurements/labs/BodyLabsView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: paths.sources,
    name: 'sources',
    component: () => import('./documents/SourcesView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: `${paths.sources}/:sourceId`,
    name: 'source',
    // With props set to true, the sourceId from the path reaches the view as a prop. It arrives as
    // a string, even if the link was built from a number.
    component: () => import('./documents/SourceView.vue'),
    props: true,
    meta: { tab: 'more', parent: paths.sources },
  },
  {
    path: paths.sleep,
    name: 'sleep',
    component: () => import('./sleep/SleepView.vue'),
    meta: { tab: 'more', parent: paths.health },
  },
]
