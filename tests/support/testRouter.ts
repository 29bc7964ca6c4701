/*
 * Builds a router whose routes all render nothing, so that tests can follow paths and route
 * metadata without real pages. `navigated` runs an action and gives the full path where the router
 * then stands.
 */
import { createRouter, createWebHashHistory, type RouteMeta, type Router } from 'vue-router'
import '@/core/navigation/routeMeta'

const page = { render: () => null }
const route = (path: string, name: string, meta: RouteMeta) => ({ path, name, meta, component: page })

/** A few routes of each kind, over the page's real history. */
export function createTestRouter(): Router {
  // The address outlives a single router, so it is reset before `createWebHashHistory` reads it;
  // otherwise a test would start where the last one stopped.
  history.replaceState(null, '', '#/')
  return createRouter({
    history: createWebHashHistory(),
    routes: [
      route('/current', 'current', { tab: 'current', navigation: 'root' }),
      route('/nutrition', 'nutrition', { tab: 'nutrition', navigation: 'root' }),
      route('/plans', 'plan', { tab: 'plans', navigation: 'root' }),
      route('/more', 'more', { tab: 'more', navigation: 'root' }),
      route('/nutrients', 'nutrients', { tab: 'more', parent: '/more' }),
      route('/nutrients/:nutrientCode', 'nutrient', { tab: 'nutrition', parent: '/nutrients' }),
      route('/exercises/:exerciseCode', 'exercise', { tab: 'movement', parent: '/exercises' }),
      route('/mindfulness/practices', 'mindfulness-practices', { tab: 'more', parent: '/more' }),
      route('/mindfulness/practices/:exerciseCode', 'mindfulness-practice', { tab: 'more' }),
      route('/plan-items/:planItemId/workout', 'plan-item-workout', {
        tab: 'plans',
        // The item moves from the path to the query: the parent of `/plan-items/7/workout` is
        // `/plans?item=7`.
        parent: ({ params }) => ({ path: '/plans', query: { item: params.planItemId } }),
      }),
      route('/timeline', 'timeline', { tab: 'more', ownTab: true, parent: '/more' }),
      route('/notifications', 'notifications', { ownTab: true, parent: '/current' }),
      route('/sign-in', 'sign-in', { tab: '', navigation: 'standalone' }),
    ],
  })
}

/** Waits for the navigation that the action starts. */
export async function navigated(router: Router, action: () => unknown): Promise<string> {
  // The hook is in place before the action runs and removes itself after one navigation. It also
  // fires for a blocked navigation, which then gives the unchanged path.
  const arrival = new Promise<void>((resolve) => {
    const stop = router.afterEach(() => {
      stop()
      resolve()
    })
  })
  action()
  await arrival
  return router.currentRoute.value.fullPath
}
