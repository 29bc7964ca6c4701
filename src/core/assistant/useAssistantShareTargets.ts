import { computed, onScopeDispose, watch } from 'vue'
import type { Assistant } from '@/contract/assistant/preferences'
import { Loader } from '@/foundation/async/loader'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { AssistantHandoffPort } from '../native/assistantHandoff'
import { type AssistantAvailability, assistantAvailability } from './assistantUrl'

/** Which assistants this device can reach, and how. Until the phone has listed its apps it is taken to have none. */
export function useAssistantShareTargets(handoff: () => AssistantHandoffPort | undefined) {
  const listing = new Loader(() => handoff()?.shareTargets?.())
  watch(
    handoff,
    () => {
      listing.set(undefined)
      void listing.reload()
    },
    { immediate: true },
  )
  onScopeDispose(() => listing.dispose())

  const targets = computed(() => (handoff()?.shareTargets ? (listing.data ?? []) : null))
  const availability = (assistant: Assistant) => assistantAvailability(assistant, targets.value)
  const availabilitiesOf = (assistants: readonly Assistant[]) =>
    new Map(assistants.map((assistant) => [assistant.id, availability(assistant)]))
  return { targets, availability, availabilitiesOf }
}

/** Messages that speak of the placeholders show them as they are written. */
export const literalPlaceholders = { prompt: '{prompt}', project: '{project}' }

/** Why an assistant cannot take a prompt, by its id. */
export const assistantUnavailableReasons = (
  availabilities: ReadonlyMap<string, AssistantAvailability>,
  text: TextFunction,
): ReadonlyMap<string, string> =>
  new Map(
    [...availabilities].flatMap(([id, { reason }]) =>
      reason ? [[id, text(`mealAssistant.unavailable.${reason}`, literalPlaceholders)] as const] : [],
    ),
  )
