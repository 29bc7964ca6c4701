import { watch } from 'vue'
import type { Router } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import { appRouteLink } from '@/core/navigation/launchLink'
import type { LaunchLinkQueue } from '@/core/navigation/launchLinkQueue'

interface AccountState {
  readonly bootstrap: { readonly account: { readonly firstRun?: true | undefined } } | null
}

const openPaths: readonly string[] = [paths.welcome, paths.signIn, paths.settings]

/** Whether the person has yet to go through the welcome, or is still on its way out of it. */
export const isInWelcome = (router: Router, state: AccountState): boolean =>
  state.bootstrap?.account.firstRun === true || router.currentRoute.value.name === 'welcome'

/** Sends a new person to the welcome. The address that brought them here is opened once the welcome is done. */
export function startWithWelcome(
  router: Router,
  state: AccountState,
  links: Pick<LaunchLinkQueue, 'queue'>,
): () => void {
  return watch(
    () => [state.bootstrap?.account.firstRun, router.currentRoute.value] as const,
    ([firstRun, route]) => {
      if (!firstRun || route.matched.length === 0 || openPaths.includes(route.path)) return
      const isEntry = !router.options.history.state.back && route.name !== 'current'
      if (isEntry) links.queue(appRouteLink(route.fullPath))
      void router.replace(paths.welcome)
    },
    { immediate: true },
  )
}
