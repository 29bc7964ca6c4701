import type { Router } from 'vue-router'

const pause = 3000

/**
 * A phone holds all files of the app, a browser only those that it has asked for: it gets the pages that load on demand
 * while there still is a network. Returns what calls it off.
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
