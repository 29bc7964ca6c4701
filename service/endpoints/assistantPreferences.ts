/*
 * Reads and saves the assistant preferences as one setting of the workspace, where a save can be
 * asked to give way to what is already stored.
 */
import {
  type AssistantPreferences,
  AssistantPreferencesResponseSchema,
  AssistantPreferencesSaveSchema,
} from '@/contract/assistant/preferences'
import { type Endpoint, read, write } from '../http/endpoint'
import { kind } from '../storage/workspace'

const assistantPreferencesKind = kind<AssistantPreferences>('assistant_preferences')

export const assistantPreferences: Endpoint = {
  file: 'assistant-preferences.php',
  get: read({
    answer: AssistantPreferencesResponseSchema,
    // An unset setting is answered as null, so the field is present either way.
    run: (workspace) => ({ preferences: workspace.setting(assistantPreferencesKind) ?? null }),
  }),
  post: write({
    request: AssistantPreferencesSaveSchema,
    answer: AssistantPreferencesResponseSchema,
    domains: [],
    run(workspace, { preferences, onlyIfAbsent }) {
      // With onlyIfAbsent and stored preferences, the sent ones are dropped and the stored ones
      // returned; in the other cases the sent ones replace them.
      const kept = onlyIfAbsent ? workspace.setting(assistantPreferencesKind) : undefined
      if (!kept) workspace.saveSetting(assistantPreferencesKind, preferences)
      return { preferences: kept ?? preferences }
    },
  }),
}
