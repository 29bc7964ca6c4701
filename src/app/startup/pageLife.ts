import { App } from '@capacitor/app'
import { dispatchGuidedSessionInterrupt } from '@/foundation/timing/guidedSessionInterrupt'

interface Foreground {
  pause(): void
  resume(): void
}

/** Follows whether the person has the app in front of them. */
export async function followForeground(isNative: boolean, { pause, resume }: Foreground): Promise<() => void> {
  if (isNative) {
    const listener = await App.addListener('appStateChange', ({ isActive }) => {
      if (isActive) return resume()
      dispatchGuidedSessionInterrupt()
      pause()
    })
    return () => void listener.remove()
  }
  const follow = () => (document.hidden ? pause() : resume())
  document.addEventListener('visibilitychange', follow)
  return () => document.removeEventListener('visibilitychange', follow)
}

/** Runs once, when the page is left. */
export function endWithPage(end: () => void): void {
  window.addEventListener('pagehide', end, { once: true })
  // A browser may keep the page and show it again on the way back, with nothing in it running any more.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted) location.reload()
  })
}
