import { z } from 'zod'
import {
  type AssistantPreferences,
  AssistantPreferencesResponseSchema,
  AssistantPreferencesSaveSchema,
} from '@/contract/assistant/preferences'
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { ProfileFactsUpdateSchema } from '@/contract/records/profileFacts'
import { type Endpoint, write, read } from '../http/endpoint'
import { kind } from '../storage/workspace'
import { activityTargets } from './activityTargets'
import { measurementPreferencesEndpoint } from './measurementPreferences'
import { saveProfileFacts } from './profileFacts'
import { tutorials } from './tutorials'

const profileFacts: Endpoint = {
  file: 'profile-facts.php',
  post: write({
    request: ProfileFactsUpdateSchema,
    answer: z.null(),
    // Recommendations for food and energy follow the person's basics.
    domains: ['nutrition', 'movement'],
    clientId: ({ requestId }) => requestId,
    run: (workspace, update) => saveProfileFacts(workspace, update),
  }),
}

const LocaleSchema = z.object({ locale: z.enum(ContentLanguage) })

const locale: Endpoint = {
  file: 'locale.php',
  post: write({
    request: LocaleSchema,
    answer: LocaleSchema,
    domains: [],
    run(workspace, chosen) {
      workspace.savePerson(chosen)
      return chosen
    },
  }),
}

const onboarding: Endpoint = {
  file: 'onboarding.php',
  post: write({
    request: z.object({ step: z.literal('welcome') }),
    answer: z.null(),
    domains: [],
    run: (workspace) => {
      workspace.savePerson({ firstRun: false })
      return null
    },
  }),
}

const assistantPreferencesKind = kind<AssistantPreferences>('assistant_preferences')

const assistantPreferences: Endpoint = {
  file: 'assistant-preferences.php',
  get: read({
    answer: AssistantPreferencesResponseSchema,
    run: (workspace) => ({ preferences: workspace.setting(assistantPreferencesKind) ?? null }),
  }),
  post: write({
    request: AssistantPreferencesSaveSchema,
    answer: AssistantPreferencesResponseSchema,
    domains: [],
    run(workspace, { preferences, onlyIfAbsent }) {
      const kept = onlyIfAbsent ? workspace.setting(assistantPreferencesKind) : undefined
      if (!kept) workspace.saveSetting(assistantPreferencesKind, preferences)
      return { preferences: kept ?? preferences }
    },
  }),
}

export const profileEndpoints: readonly Endpoint[] = [
  profileFacts,
  activityTargets,
  locale,
  onboarding,
  assistantPreferences,
  measurementPreferencesEndpoint,
  tutorials,
]
