import { parseLaunchLink } from './launchLink'
import type { NavigationDestination } from './navigationDestination'

export const pendingLinkKey = 'lithmore-pending-workspace-link'
export const consumedLaunchKey = 'lithmore-consumed-workspace-launch'

interface Navigator {
  navigate(destination: NavigationDestination): Promise<void>
}

/** Keeps the link that the person followed until the app is ready for it, also across a reload. */
export class LaunchLinkQueue {
  private flushing = false

  constructor(
    private readonly navigator: Navigator,
    private readonly ready: () => boolean,
    private readonly apiBase: string,
    private readonly storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = sessionStorage,
  ) {}

  /** True when the link is one of ours; it takes the place of a link that still waits. */
  queue(url: string): boolean {
    if (!parseLaunchLink(url, this.apiBase)) return false
    this.storage.setItem(pendingLinkKey, url)
    return true
  }

  /** `launch`: the phone started the app with this link, and names it again after every reload. */
  async open(url: string, launch = false): Promise<boolean> {
    const marker = this.launchMarker(url)
    if (launch && this.storage.getItem(consumedLaunchKey) === marker) return false
    if (!this.queue(url)) return false
    if (launch) this.storage.setItem(consumedLaunchKey, marker)
    await this.resume()
    return true
  }

  async resume(): Promise<void> {
    if (this.flushing) return
    this.flushing = true
    try {
      for (let url = this.pending(); url !== null; url = this.pending()) {
        const destination = parseLaunchLink(url, this.apiBase)
        if (!destination) return this.storage.removeItem(pendingLinkKey)
        await this.navigator.navigate(destination)
        if (!this.ready()) return
        this.storage.setItem(consumedLaunchKey, this.launchMarker(url))
        if (this.storage.getItem(pendingLinkKey) === url) this.storage.removeItem(pendingLinkKey)
      }
    } finally {
      this.flushing = false
    }
  }

  /** Tells one launch from another without keeping the secret of an invitation. */
  launchMarker(url: string): string {
    const destination = parseLaunchLink(url, this.apiBase)
    if (destination?.kind !== 'workspace') return JSON.stringify(destination)
    const [path, search] = destination.route.split('?')
    const query = new URLSearchParams(search)
    query.delete('token')
    return JSON.stringify({ ...destination, route: query.size > 0 ? `${path}?${query}` : path })
  }

  private pending(): string | null {
    return this.ready() ? this.storage.getItem(pendingLinkKey) : null
  }
}
