/*
 * Brings a person back to the same place in a list after looking at one of its entries. A guard on
 * the router saves the scroll position, the followed link and a context when a list is left for a
 * detail page, and drops them once the person wanders off. Restoring takes the saved position out,
 * and yields it only if context and list location still match. The guard must therefore be
 * registered before the list is left.
 */
import type { RouteLocationNormalized, Router } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import { isNutrientDetailPath, listDetailReturn, listLocationKey, nutritionWindowQuery } from './listLocation'

export interface ListPosition {
  readonly left: number
  readonly top: number
  /** The address of the detail page that was opened from the list. */
  readonly href: string
}

interface SavedPosition {
  readonly context: string
  readonly path: string
  readonly location: string
  readonly position: ListPosition
}

/** Holds the place in a long list while the person looks at one of its entries. */
export class ScrollMemory {
  private saved: SavedPosition | undefined

  leaving(
    to: RouteLocationNormalized,
    from: RouteLocationNormalized,
    context: string,
    position: () => ListPosition,
  ): void {
    if (listDetailReturn(to.path, from.path)) {
      this.saved = { context, path: from.path, location: listLocationKey(from), position: position() }
      return
    }
    const list = this.saved?.path ?? ''
    // Moving on to another entry or back to the list keeps the position; from `/nutrients/iron` to
    // `/current` drops it.
    const staysWithList = listDetailReturn(from.path, list) && (to.path === list || listDetailReturn(to.path, list))
    if (!staysWithList) this.saved = undefined
  }

  returning(to: RouteLocationNormalized, from: RouteLocationNormalized, context: string): ListPosition | undefined {
    if (!listDetailReturn(from.path, to.path)) return undefined
    const saved = this.saved
    // Used up even when it does not match below, so a stale position cannot turn up on a later
    // return.
    this.saved = undefined
    return saved?.context === context && saved.location === listLocationKey(to) ? saved.position : undefined
  }
}

const memories = new WeakMap<Router, { readonly memory: ScrollMemory; readonly context: () => string }>()

/** The context changes when the lists may show something else. */
export function rememberListPositions(router: Router, context: () => string): () => void {
  const memory = new ScrollMemory()
  memories.set(router, { memory, context })
  const removeGuard = router.beforeEach((to, from) => {
    const asksForEntry = to.hash || to.query.meal || to.query.record
    if (to.path === paths.nutrition && !asksForEntry && isNutrientDetailPath(from.path) && from.query.window) {
      const window = nutritionWindowQuery(from)
      // After the redirect both windows are equal, which ends it; the position is handled only in
      // that second pass.
      if (window !== nutritionWindowQuery(to)) {
        return { path: paths.nutrition, query: { ...to.query, window }, replace: true }
      }
    }
    // The guard runs before the page changes, so the scroll offsets still belong to the page being
    // left.
    memory.leaving(to, from, context(), () => ({
      left: scrollX,
      top: scrollY,
      href: new URL(router.resolve(to).href, location.href).href,
    }))
    return true
  })
  return () => {
    removeGuard()
    memories.delete(router)
  }
}

/** Where a list goes on after one of its details; the link that was followed gets the focus back. */
export function restoreListPosition(
  router: Router,
  to: RouteLocationNormalized,
  from: RouteLocationNormalized,
): { left: number; top: number } | undefined {
  const registered = memories.get(router)
  const position = registered?.memory.returning(to, from, registered.context())
  if (!position) return undefined
  const { left, top, href } = position
  // A link's `href` property is absolute, which is why the saved address was made absolute too.
  const followed = [...document.querySelectorAll<HTMLAnchorElement>('main a[href]')].find((link) => link.href === href)
  // Without `preventScroll` the focus could move the page away from the position returned here.
  followed?.focus({ preventScroll: true })
  return { left, top }
}
