import { computed, shallowReactive, watch, type ComputedRef } from 'vue'
import { disclosureStateKey, useHistoryDisclosures } from '../history/historyDisclosures'

/** Whether a record's row is open: as it was last left, or else as its owner says. */
export function useRememberedDisclosure(
  recordKey: () => string,
  open: () => boolean,
): { readonly expanded: ComputedRef<boolean>; toggled(open: boolean): void } {
  const history = useHistoryDisclosures()
  const opened = history?.opened ?? shallowReactive(new Map<string, boolean>())
  const stateKey = () => disclosureStateKey(recordKey(), history?.searching.value ?? false)
  const expanded = computed(() => opened.get(stateKey()) ?? open())
  const remember = (isOpen: boolean) => void opened.set(stateKey(), isOpen)

  watch(open, remember)
  return {
    expanded,
    toggled(isOpen) {
      // The platform also reports what the page itself has opened or closed.
      if (isOpen !== expanded.value) remember(isOpen)
    },
  }
}
