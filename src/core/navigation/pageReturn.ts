import type { RouteLocationRaw, RouteLocationResolved, Router } from 'vue-router'
import { jsonEqual } from '@/foundation/storage/json'

/** The page before this one, when going back in history stays in the app. */
function previousPage(router: Router): RouteLocationResolved | undefined {
  const { back } = router.options.history.state
  if (typeof back !== 'string' || !back.startsWith('/') || back.startsWith('//')) return undefined
  if (back === router.currentRoute.value.fullPath) return undefined
  const page = router.resolve(back)
  return page.matched.length > 0 && page.meta.navigation !== 'standalone' ? page : undefined
}

export const canReturnInApp = (router: Router): boolean => previousPage(router) !== undefined

export function backOrReplace(router: Router, fallback: RouteLocationRaw): void {
  if (canReturnInApp(router)) router.back()
  else void router.replace(fallback)
}

/** Goes back when the target lies right behind this page, so that leaving a page never adds an entry to history. */
export function returnTo(router: Router, target: RouteLocationRaw): void {
  const { path, hash, query } = router.resolve(target)
  const previous = previousPage(router)
  if (previous?.path !== path || (hash && previous.hash !== hash)) {
    void router.replace(target)
    return
  }
  const asksForMore = Object.entries(query).some(([key, value]) => !jsonEqual(value, previous.query[key]))
  if (asksForMore) {
    const removeHook = router.afterEach(() => {
      removeHook()
      void router.replace(target)
    })
  }
  router.back()
}
