import { readonly, ref, watch, type Ref } from 'vue'
import { DisclosureStore } from './disclosureStore'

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
