import { useEventListener } from '@vueuse/core'
import { type Ref, shallowRef, watch } from 'vue'
import { z } from 'zod'
import { storedValue } from '@/foundation/storage/storedValue'

const IdsSchema = z.array(z.unknown()).transform((ids) => ids.filter((id) => typeof id === 'string'))

/** The ids that the person has ticked in any window, kept on this device under a key that may change. */
export function useCheckedItems(key: () => string): {
  readonly checked: Readonly<Ref<ReadonlySet<string>>>
  toggle(id: string): void
} {
  const stored = () => storedValue(key(), IdsSchema)
  const checked = shallowRef<ReadonlySet<string>>(new Set())
  /** False when the device didn't take the last tick, which then shows for this visit only. */
  let isKept = true

  function read(): void {
    checked.value = new Set(stored().read())
  }
  watch(key, read, { immediate: true })
  useEventListener('storage', () => isKept && read())

  return {
    checked,
    toggle(id) {
      // Only this tick is added or taken away: another window may have ticked since.
      const items = new Set((isKept && stored().read()) || checked.value)
      if (checked.value.has(id)) items.delete(id)
      else items.add(id)
      checked.value = items
      isKept = stored().write([...items])
    },
  }
}
