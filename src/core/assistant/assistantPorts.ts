import type { InjectionKey } from 'vue'
import type { AssistantContext, AssistantContextRequest } from '@/contract/assistant/context'
import type { AssistantPreferences } from '@/contract/assistant/preferences'

export interface AssistantPreferencesPort {
  /** Null when the account has none. */
  load(): Promise<AssistantPreferences | null>
  /** Answers what the account has from then on. */
  save(
    preferences: AssistantPreferences,
    onlyIfAbsent?: boolean,
    /** As the form was given them; what was saved elsewhere since then stays. */
    replaces?: AssistantPreferences,
  ): Promise<AssistantPreferences>
}
export const assistantPreferences: InjectionKey<AssistantPreferencesPort> = Symbol('assistantPreferences')

export interface AssistantContextPort {
  load(reference: AssistantContextRequest): Promise<AssistantContext>
}
export const assistantContext: InjectionKey<AssistantContextPort> = Symbol('assistantContext')
