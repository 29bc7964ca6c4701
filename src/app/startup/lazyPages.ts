import type { Component } from 'vue'
import type { Router, RouteRecordNormalized } from 'vue-router'
import { loadAllMessages } from '@/core/locale/localisation'
import { isReachable } from '@/core/navigation/loadAnew'
import { nothingAskedFor } from '@/foundation/async/askedFor'
import { type LoadComponent, onDemand, onDemandLoads } from '@/foundation/kit/feedback/onDemand'
import { firstPaint } from '@/foundation/timing/firstPaint'

/** A component that the first screen does not wait for: it is asked for once that has been drawn. */
export const afterFirstPaint = (load: LoadComponent, options?: { isDialog: boolean }): Component =>
  onDemand(async () => {
    await firstPaint()
    const [component] = await Promise.all([load(), loadAllMessages()])
    return component
  }, options)

const pause = 1000

/** Puts a page in the place of its loader, as the router does at the first visit, which then has nothing to ask for. */
async function fetchPage({ components }: RouteRecordNormalized): Promise<void> {
  const load = components?.['default']
  if (components && typeof load === 'function') components['default'] = (await (load as LoadComponent)()).default
}

/** The font has the signs of the app's own texts in a file of their own, which would arrive after their page. */
export const fetchSigns = async () => document.fonts.load(getComputedStyle(document.body).font, '≥≈→')

const pauseWithoutConnection = 10_000

/** Many browsers never ask again for a script that they once could not get: without a connection none is asked for. */
async function connection(): Promise<void> {
  while (!(await isReachable())) await new Promise((resolve) => setTimeout(resolve, pauseWithoutConnection))
}

/**
 * Once the first screen is at rest, gets the pages, cards and dialogs that load on demand, after what else they need: the
 * next tap then opens one at once, and a browser has them when there is no network. Returns what calls it off.
 */
export function fetchLazyPages(router: Router, needs: readonly (() => Promise<unknown>)[] = []): () => void {
  const timer = setTimeout(async () => {
    const pages = router.getRoutes().map((record) => () => fetchPage(record))
    // The set grows while it is gone through: each script that arrives adds what it loads on demand.
    for (const loads of [needs, pages, onDemandLoads]) {
      for (const load of loads) {
        await nothingAskedFor()
        if (!navigator.onLine) await connection()
        // What can't be had now is asked for again when somebody opens it.
        await load().catch(connection)
      }
    }
  }, pause)
  return () => clearTimeout(timer)
}
