/*
 * Works out the lit bottom tab after each successful navigation and decides where a back press
 * leads. The tab is shared through a ref and also written into the state of the history entry,
 * from which it is read when the person returns to that entry. Nothing updates the tab until
 * install has been called, and the function it returns ends that. The phone's button prefers
 * history inside the app and falls back on the same parent lookup as the page heading.
 */
import { computed, type ComputedRef, readonly, type Ref, ref } from 'vue'
import type { RouteLocationNormalized, RouteLocationRaw, Router } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import { type BottomTab, bottomTabOf } from './appSections'
import { canReturnInApp, returnTo } from './pageReturn'
import './routeMeta'

type ParentOverride = (route: RouteLocationNormalized) => RouteLocationRaw | undefined

const sectionForTab = (tab: string | undefined): BottomTab => bottomTabOf(tab) ?? 'more'

/** Knows which bottom tab is lit, and where back leads. */
export class MobileSectionTracker {
  private readonly currentSection = ref<BottomTab | null>('current')
  readonly section: Readonly<Ref<BottomTab | null>> = readonly(this.currentSection)
  readonly canReturn: ComputedRef<boolean>
  readonly showTabs: ComputedRef<boolean>

  constructor(
    private readonly router: Router,
    private readonly parentOverride: ParentOverride = () => undefined,
  ) {
    const meta = computed(() => router.currentRoute.value.meta)
    this.canReturn = computed(() => meta.value.navigation === undefined)
    this.showTabs = computed(() => meta.value.navigation !== 'standalone' && !meta.value.hideTabs)
  }

  install(): () => void {
    const { history } = this.router.options
    return this.router.afterEach((to, from, failure) => {
      // A navigation that failed leaves the person on the old page, so its tab must stay lit.
      if (failure) return
      const section = this.sectionFor(to, from)
      this.currentSection.value = section
      // A page keeps its tab also when the person comes back to it later.
      if (history.state.mobileSection === section) return
      // Replaces the entry instead of adding one, as an extra entry would cost the person another
      // back press.
      history.replace(to.fullPath, { ...history.state, mobileSection: section })
    })
  }

  /** The page heading's way back. */
  back(): void {
    const route = this.router.currentRoute.value
    const parent = this.parentOverride(route) ?? route.meta.parent ?? paths.current
    returnTo(this.router, typeof parent === 'function' ? parent(route) : parent)
  }

  /** The phone's own back button; `exit` leaves the app. */
  systemBack(exit: () => void): void {
    const { path, meta } = this.router.currentRoute.value
    // Until the welcome is done, every other page leads back to it.
    if (meta.navigation === 'standalone' || path === paths.welcome) exit()
    else if (canReturnInApp(this.router)) this.router.back()
    else if (this.canReturn.value) this.back()
    else if (path === paths.current) exit()
    else void this.router.replace(paths.current)
  }

  /**
   * Null, meaning no tab is lit, comes only from a page with ownTab whose tab is not on the bottom
   * bar; the other ways end in 'more' at the latest.
   */
  private sectionFor(to: RouteLocationNormalized, from: RouteLocationNormalized): BottomTab | null {
    const { tab, ownTab, navigation } = to.meta
    if (ownTab) return bottomTabOf(tab) ?? null
    if (navigation === 'root') return sectionForTab(tab)
    const remembered = bottomTabOf(this.router.options.history.state.mobileSection)
    if (remembered) return remembered
    // On a first navigation nothing is matched yet, so opening /nutrients directly lights that
    // page's own tab and not the initial 'current'.
    const cameFromPage = from.matched.length > 0 && from.meta.navigation !== 'standalone'
    return (cameFromPage ? this.currentSection.value : null) ?? sectionForTab(tab)
  }
}
