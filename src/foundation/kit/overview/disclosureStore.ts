import { z } from 'zod'
import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'

const longestMap = 200
const StoredSchema = z.record(z.string(), z.unknown())

/** Remembers on this device which cards of a page are expanded. */
export class DisclosureStore {
  readonly key: string

  constructor(
    readonly storage: DeviceStorage | undefined,
    readonly scope: string,
  ) {
    this.key = `corvane:disclosures:v1:${scope}`
  }

  static forBrowser(scope: string): DisclosureStore {
    return new DisclosureStore(deviceStorage(), scope)
  }

  load(): Map<string, boolean> {
    const states = new Map<string, boolean>()
    try {
      const stored = StoredSchema.parse(JSON.parse(this.storage?.getItem(this.key) ?? 'null'))
      for (const [code, expanded] of Object.entries(stored).slice(0, longestMap)) {
        if (typeof expanded === 'boolean') states.set(code, expanded)
      }
    } catch {
      // Unreadable states are as good as none: every card then stands as its page would have it.
    }
    return states
  }

  get(code: string): boolean | undefined {
    return this.load().get(code)
  }

  set(code: string, expanded: boolean): void {
    try {
      this.storage?.setItem(this.key, JSON.stringify(Object.fromEntries(this.load().set(code, expanded))))
    } catch {
      // The card keeps its state until the page is left.
    }
  }
}
