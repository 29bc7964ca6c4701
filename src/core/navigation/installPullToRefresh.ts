import { watch } from 'vue'
import { CorvaneRefresh, type RefreshPlugin } from '@/core/native/corvaneRefresh'

/** A pull would take these away from under the person's fingers. */
const busyLayers = 'dialog[open], :popover-open, [data-overview-editing]'
const textEntry = 'input, textarea, select, [contenteditable]:not([contenteditable=false])'
const defaultInset = 64

/** Tells the phone when the page can be pulled down to refresh it, and refreshes it then. */
export async function installPullToRefresh(
  isEnabled: () => boolean,
  onRefresh: () => Promise<unknown>,
  plugin: RefreshPlugin = CorvaneRefresh,
  page: Document = document,
): Promise<() => void> {
  let disposed = false
  let refreshing = false
  let sent = ''

  const isAllowed = () => isEnabled() && !page.querySelector(busyLayers) && !page.activeElement?.matches(textEntry)

  const sync = () => {
    const bottom = page.querySelector('.app-header')?.getBoundingClientRect().bottom
    const configuration = { enabled: !disposed && isAllowed(), topInset: Math.round(bottom ?? defaultInset) }
    const text = JSON.stringify(configuration)
    if (text === sent) return
    sent = text
    plugin.configure(configuration).catch(() => {
      // Sent again with the next change on the page.
      if (sent === text) sent = ''
    })
  }

  const refresh = async () => {
    if (refreshing) return
    refreshing = true
    try {
      if (!disposed && isAllowed()) await onRefresh()
    } catch {
      // What failed to load says so itself.
    }
    try {
      await plugin.complete()
    } catch {
      // The phone has dropped its indicator.
    }
    refreshing = false
  }

  const listening = new AbortController()
  const observer = new MutationObserver(sync)
  observer.observe(page.body, {
    subtree: true,
    childList: true,
    attributes: true,
    attributeFilter: ['open', 'data-overview-editing'],
  })
  for (const event of ['toggle', 'focusin', 'focusout']) {
    page.addEventListener(event, sync, { capture: true, signal: listening.signal })
  }
  page.defaultView?.addEventListener('resize', sync, { signal: listening.signal })
  const stopWatching = watch(isEnabled, sync, { immediate: true, flush: 'post' })
  const listener = await plugin.addListener('refresh', () => void refresh())

  return () => {
    disposed = true
    stopWatching()
    observer.disconnect()
    listening.abort()
    sync()
    listener.remove().catch(() => {
      // The page is going away, and its listeners with it.
    })
  }
}
