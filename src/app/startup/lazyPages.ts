import type { Router } from 'vue-router'

const pause = 1000

/**
 * Once the first screen is at rest, gets the pages that load on demand: the next tap then opens one at once, and a
 * browser has them when there is no network. Returns what calls it off.
 */
export function fetchLazyPages(router: Router): () => void {
  const timer = setTimeout(async () => {
    for (const { components } of router.getRoutes()) {
      const page = components?.['default']
      // A page that can't be had now is asked for again when somebody opens it.
      if (typeof page === 'function') await (page as () => Promise<unknown>)().catch(() => undefined)
    }
  }, pause)
  return () => clearTimeout(timer)
}
