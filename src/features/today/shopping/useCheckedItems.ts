import { type Ref, shallowRef, watch } from 'vue'
import { z } from 'zod'
import { storedValue } from '@/foundation/storage/storedValue'

const IdsSchema = z.array(z.unknown()).transform((ids) => ids.filter((id) => typeof id === 'string'))

/** The ids that the person has ticked, kept on this device under a key that may change. */
export function useCheckedItems(key: () => string): {
  readonly checked: Readonly<Ref<ReadonlySet<string>>>
  toggle(id: string): void
} {
  const checked = shallowRef<ReadonlySet<string>>(new Set())
  watch(
    key,
    (current) => {
      checked.value = new Set(storedValue(current, IdsSchema).read())
    },
    { immediate: true },
  )
  return {
    checked,
    toggle(id) {
      const items = new Set(checked.value)
      if (!items.delete(id)) items.add(id)
      checked.value = items
      storedValue(key(), IdsSchema).write([...items])
    },
  }
}
