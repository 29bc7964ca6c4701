import {
  createRouter,
  createWebHashHistory,
  type RouteLocationNormalized,
  type Router,
  type RouterScrollBehavior,
  START_LOCATION,
} from 'vue-router'
import { loadAllMessages } from '@/core/locale/localisation'
import { focusHashTarget, stickyHeaderOffset } from '@/core/navigation/focusTarget'
import { restoreListPosition } from '@/core/navigation/scrollMemory'
import { isHistoryStep } from '@/foundation/kit/dialogs/historyStep'
import { routes } from '../routes'

/** Where the list of sources was left. */
let sourcesPosition: { left: number; top: number } | null = null

/** Many a field tells what was typed when it is left, which the phone's back button doesn't do by itself. */
function leaveField(): void {
  const { activeElement } = document
  if (activeElement instanceof HTMLInputElement || activeElement instanceof HTMLTextAreaElement) activeElement.blur()
}

/** Until `shown`, a start screen stands where the first page will be. */
export function createAppRouter(shown: () => Promise<void>): Router {
  const scrollBehavior: RouterScrollBehavior = async (to, from, savedPosition) => {
    if (from === START_LOCATION) {
      await shown()
      if (router.currentRoute.value !== to) return false
    }
    const listPosition = restoreListPosition(router, to, from)
    if (savedPosition) return savedPosition
    if (listPosition) return listPosition
    if (to.path === from.path && to.query.q !== from.query.q) return false
    // A choice made at the foot of an endurance workout leaves the page where it is.
    if (to.path === from.path && to.query.routine && to.query.routine === from.query.routine) return false
    // A chosen climbing session scrolls into view by itself.
    if (to.path === from.path && to.query.view === 'sessions' && to.query.session) return false
    if (to.hash) {
      focusHashTarget(to.hash)
      return { el: to.hash, top: stickyHeaderOffset() }
    }
    if (to.name === from.name && (to.name === 'nutrition' || to.name === 'plan')) return false
    // The card of the source that is asked for scrolls into view by itself.
    if (to.name === 'health-connect' && to.query.service) return false
    if (to.name === 'sources' && sourcesPosition) return sourcesPosition
    return { left: 0, top: 0 }
  }
  const router: Router = createRouter({ history: createWebHashHistory(), routes, scrollBehavior })
  router.beforeEach((to, from) => {
    if (from.name === 'sources' && to.name !== 'sources') sourcesPosition = { left: scrollX, top: scrollY }
  })
  // Home starts with a part of the texts; any other page waits for all of them, fetched together with its code.
  const textsFor = ({ name }: RouteLocationNormalized) => (name === 'current' ? undefined : loadAllMessages())
  // Only begun here: a failure surfaces where they are awaited.
  router.beforeEach((to) => void textsFor(to)?.catch(() => undefined))
  router.beforeResolve(textsFor)
  // The page is still there, and no dialog keeps it. A search goes on while it writes its words into the address.
  router.beforeResolve((to, from) => {
    if (to.path !== from.path || isHistoryStep(router, to)) leaveField()
  })
  return router
}
