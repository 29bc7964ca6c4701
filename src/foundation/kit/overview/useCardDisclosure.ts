/*
 * Keeps the expanded cards of a scope as one stored object, from card code to boolean, under a key
 * that ends in the scope. The composable looks its card up whenever scope or key changes and falls
 * back to the default. A toggle flips the ref first and then writes the new value. While the scope
 * is empty or undefined there is no store, and the state lives in the ref alone.
 */
import { readonly, ref, type Ref, watch } from 'vue'
import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'
import { isPlainObject, type PlainObject } from '@/foundation/storage/json'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'

const longestMap = 200
/**
 * A stored value that isn't a plain object counts as an empty map, so `load` can go through
 * entries without testing for it.
 */
const states = { parse: (stored: unknown): PlainObject => (isPlainObject(stored) ? stored : {}) }

/** Remembers on this device which cards of a page are expanded. */
export class DisclosureStore {
  readonly key: string
  private readonly stored: StoredValue<PlainObject>

  constructor(
    readonly storage: DeviceStorage | undefined,
    readonly scope: string,
  ) {
    this.key = `corvane:disclosures:v1:${scope}`
    this.stored = storedValue(this.key, states, () => storage)
  }

  static forBrowser(scope: string): DisclosureStore {
    return new DisclosureStore(deviceStorage(), scope)
  }

  load(): Map<string, boolean> {
    const states = new Map<string, boolean>()
    // Entries beyond the limit are ignored and values that aren't boolean are dropped. Since `set`
    // starts from this result, it doesn't write them back either.
    for (const [code, expanded] of Object.entries(this.stored.read() ?? {}).slice(0, longestMap)) {
      if (typeof expanded === 'boolean') states.set(code, expanded)
    }
    return states
  }

  get(code: string): boolean | undefined {
    return this.load().get(code)
  }

  set(code: string, expanded: boolean): void {
    // One stored object holds the cards of the whole scope, so it is read afresh before each
    // write; otherwise what another card has saved meanwhile would be lost.
    this.stored.write(Object.fromEntries(this.load().set(code, expanded)))
  }
}

/** Whether a card is expanded, remembered on this device while there is a scope to remember it in. */
export function useCardDisclosure(
  scope: () => string | undefined,
  key: () => string,
  expandedByDefault = true,
): { readonly expanded: Readonly<Ref<boolean>>; toggle(): void } {
  const expanded = ref(expandedByDefault)
  const store = () => {
    const name = scope()
    return name ? DisclosureStore.forBrowser(name) : undefined
  }
  watch(
    [scope, key],
    () => {
      // `??` rather than `||`: a stored false has to win over a default of true.
      expanded.value = store()?.get(key()) ?? expandedByDefault
    },
    { immediate: true, flush: 'sync' },
  )
  return {
    expanded: readonly(expanded),
    toggle() {
      expanded.value = !expanded.value
      store()?.set(key(), expanded.value)
    },
  }
}
