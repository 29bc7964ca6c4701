import { type Ref, shallowRef, watch } from 'vue'
import { deviceStorage } from '@/foundation/storage/deviceStorage'

function storedItems(key: string): ReadonlySet<string> {
  try {
    const stored: unknown = JSON.parse((key && deviceStorage()?.getItem(key)) || '[]')
    return new Set(Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : [])
  } catch {
    // Unreadable ticks are as good as none.
    return new Set()
  }
}

/** The ids that the person has ticked, kept on this device under a key that may change. */
export function useCheckedItems(key: () => string): {
  readonly checked: Readonly<Ref<ReadonlySet<string>>>
  toggle(id: string): void
} {
  const checked = shallowRef<ReadonlySet<string>>(new Set())
  watch(
    key,
    (current) => {
      checked.value = storedItems(current)
    },
    { immediate: true },
  )
  return {
    checked,
    toggle(id) {
      const items = new Set(checked.value)
      if (!items.delete(id)) items.add(id)
      checked.value = items
      if (!key()) return
      try {
        deviceStorage()?.setItem(key(), JSON.stringify([...items]))
      } catch {
        // The tick then holds until the page is left.
      }
    },
  }
}
