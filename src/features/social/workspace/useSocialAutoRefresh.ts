/*
 * Refreshes a view when the page becomes visible, the network returns, social data changes or a
 * polled minute passes. Each trigger sets one shared wish, and run serves it once nothing else is
 * loading.
 */
import { useEventListener, useIntervalFn } from '@vueuse/core'
import { onActivated, onBeforeUnmount, onDeactivated, watch } from 'vue'
import { socialChangedEvent } from '@/core/store/sessionController'
import type { SocialController } from '../host/socialController'

/** Keeps an open social view fresh. Requests that come during a read or a command become one refresh after it. */
export function useSocialAutoRefresh(
  controller: SocialController,
  { canRefresh, poll, deactivate }: { canRefresh(): boolean; poll(): boolean; deactivate?(): void },
): void {
  const { state } = controller
  let isWanted = false
  let isRunning = false
  let isActive = true

  async function run(): Promise<void> {
    if (!isActive || document.hidden || !isWanted || isRunning || state.loading || state.busy) return
    // Cleared before the wait, so a request made during the refresh sets it again and is served by
    // the run that follows.
    isWanted = false
    if (!canRefresh()) return
    isRunning = true
    await controller.refreshInPlace()
    isRunning = false
    void run()
  }

  function request(): void {
    if (document.hidden || !canRefresh()) return
    isWanted = true
    void run()
  }

  function rest(): void {
    isActive = false
    deactivate?.()
  }

  watch(() => [state.loading, state.busy], run)
  useEventListener(document, 'visibilitychange', request)
  useEventListener(window, ['online', socialChangedEvent], request)
  useIntervalFn(() => poll() && request(), 60_000)
  onDeactivated(rest)
  onActivated(() => {
    // Activation also fires on the first mount, when the view is still active and needs no
    // refresh.
    if (isActive) return
    isActive = true
    request()
  })
  onBeforeUnmount(() => {
    rest()
    controller.clear()
  })
}
