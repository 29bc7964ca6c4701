import { type Component, defineAsyncComponent } from 'vue'
import type { Router } from 'vue-router'
import { loadAllMessages } from '@/core/locale/localisation'
import { firstPaint } from '@/foundation/timing/firstPaint'

export type LoadComponent = () => Promise<{ default: Component }>

/** A component that the first screen does not wait for: it is asked for once that has been drawn. */
export const afterFirstPaint = (load: LoadComponent): Component =>
  defineAsyncComponent(async () => {
    await firstPaint()
    const [component] = await Promise.all([load(), loadAllMessages()])
    return component
  })

const pause = 1000

/**
 * Once the first screen is at rest, gets the pages, cards and dialogs that load on demand: the next tap then opens one at
 * once, and a browser has them when there is no network. Returns what calls it off.
 */
export function fetchLazyPages(router: Router, others: readonly LoadComponent[] = []): () => void {
  const timer = setTimeout(async () => {
    const pages = router.getRoutes().map(({ components }) => components?.['default'])
    for (const load of [...pages, ...others]) {
      // What can't be had now is asked for again when somebody opens it.
      if (typeof load === 'function') await (load as LoadComponent)().catch(() => undefined)
    }
  }, pause)
  return () => clearTimeout(timer)
}
