/*
 * Joins the stored preferences with what the device can reach and settles which assistant a prompt
 * goes to. A new scope makes a new store, which puts the loader back to the cached copy; the
 * preferences follow, and with them the selection.
 */
import { computed, inject, onScopeDispose, ref, watch } from 'vue'
import type { Assistant } from '@/contract/assistant/preferences'
import { assistantProviders } from '@/contract/assistant/providers'
import { Loader } from '@/foundation/async/loader'
import type { AssistantHandoffPort } from '../native/assistantHandoff'
import { assistantPreferences } from './assistantPorts'
import { AssistantPreferencesStore } from './assistantPreferencesStore'
import { useAssistantShareTargets } from './useAssistantShareTargets'

/** The person's assistants and the one to send to. Starts from the device's copy; the owner says when to `load`. */
export function useAssistantPreferences(
  scope: () => string | undefined,
  handoff: () => AssistantHandoffPort | undefined,
) {
  const port = inject(assistantPreferences, undefined)
  const store = computed(() => new AssistantPreferencesStore(scope(), port))
  const loader = new Loader(() => store.value.load())
  const reset = () => loader.set(store.value.cached())
  // Synchronous, so that nobody reads the former scope's data once the scope has changed.
  watch(store, reset, { immediate: true, flush: 'sync' })
  onScopeDispose(() => loader.dispose())

  const preferences = computed(() => loader.data ?? store.value.cached())
  const selectedId = ref('')
  // A new preferences object, such as one from a reload, also replaces a choice made by hand.
  watch(preferences, ({ defaultId }) => (selectedId.value = defaultId), { immediate: true, flush: 'sync' })

  const reach = useAssistantShareTargets(handoff)
  const assistant = computed((): Assistant => {
    const { assistants } = preferences.value
    // With a, b and c, and b selected, the order is b, a, b, c. The first with a route wins; if
    // none has one, b stays.
    const candidates = [...assistants.filter(({ id }) => id === selectedId.value), ...assistants]
    return candidates.find((each) => reach.availability(each).route) ?? candidates[0] ?? assistantProviders[0]
  })

  return {
    preferences,
    selectedId,
    assistant,
    availability: computed(() => reach.availability(assistant.value)),
    availabilities: computed(() => reach.availabilitiesOf(preferences.value.assistants)),
    loading: computed(() => loader.loading),
    failed: computed(() => loader.failed),
    reset,
    load: loader.reload,
    // Hands the loader the data it already holds, so unlike `reset` this does not go back to the
    // cached copy.
    cancel: () => loader.set(loader.data),
  }
}
