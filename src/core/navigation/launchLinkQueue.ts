import { type DeviceStorage, tabStorage } from '@/foundation/storage/deviceStorage'
import { storedText, type StoredValue } from '@/foundation/storage/storedValue'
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
  private readonly pendingLink: StoredValue<string>
  private readonly consumedLaunch: StoredValue<string>
  /** The link that waits, where the storage would not take it. */
  private unstored: string | undefined

  constructor(
    private readonly navigator: Navigator,
    private readonly ready: () => boolean,
    private readonly apiBase: string,
    storage: DeviceStorage | undefined = tabStorage(),
  ) {
    this.pendingLink = storedText(pendingLinkKey, () => storage)
    this.consumedLaunch = storedText(consumedLaunchKey, () => storage)
  }

  /** True when the link is one of ours; it takes the place of a link that still waits. */
  queue(url: string): boolean {
    if (!parseLaunchLink(url, this.apiBase)) return false
    this.unstored = this.pendingLink.write(url) ? undefined : url
    return true
  }

  /** `launch`: the phone started the app with this link, and names it again after every reload. */
  async open(url: string, launch = false): Promise<boolean> {
    const marker = this.launchMarker(url)
    if (launch && this.consumedLaunch.read() === marker) return false
    if (!this.queue(url)) return false
    if (launch) this.consumedLaunch.write(marker)
    await this.resume()
    return true
  }

  async resume(): Promise<void> {
    if (this.flushing) return
    this.flushing = true
    try {
      for (let url = this.pending(); url !== undefined; url = this.pending()) {
        const destination = parseLaunchLink(url, this.apiBase)
        if (!destination) return void this.forget()
        await this.navigator.navigate(destination)
        if (!this.ready()) return
        this.consumedLaunch.write(this.launchMarker(url))
        // A link that cannot be removed must not be followed for ever.
        if (this.pending() === url && !this.forget()) return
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

  private pending(): string | undefined {
    return this.ready() ? (this.unstored ?? this.pendingLink.read()) : undefined
  }

  private forget(): boolean {
    this.unstored = undefined
    return this.pendingLink.remove()
  }
}
