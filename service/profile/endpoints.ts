import type { AssistantPreferences } from '@/contract/assistant/preferences'
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { kind } from '../storage/workspace'
import { dailyActivityTargets, saveActivityTarget } from './activityTargets'
import { readMeasurementPreferences, saveMeasurementPreferences } from './measurementPreferences'
import { saveProfileFacts } from './profileFacts'
import { readTutorials, saveTutorial } from './tutorials'

const assistantPreferencesKind = kind<AssistantPreferences>('assistant_preferences')

export const profileEndpoints: readonly Endpoint[] = [
  answering(operations.saveProfileFacts, {
    // Recommendations for food and energy follow the person's basics.
    domains: ['nutrition', 'movement'],
    clientId: ({ requestId }) => requestId,
    run: (workspace, update) => saveProfileFacts(workspace, update),
  }),
  answering(operations.loadDailyActivityTargets, dailyActivityTargets),
  answering(operations.saveDailyActivityTarget, {
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: saveActivityTarget,
  }),

  answering(operations.saveLocale, {
    domains: [],
    run(workspace, chosen) {
      workspace.savePerson(chosen)
      return chosen
    },
  }),
  answering(operations.completeWelcome, {
    domains: [],
    run(workspace) {
      workspace.savePerson({ firstRun: false })
      return null
    },
  }),

  answering(operations.loadAssistantPreferences, (workspace) => ({
    preferences: workspace.setting(assistantPreferencesKind) ?? null,
  })),
  answering(operations.saveAssistantPreferences, {
    domains: [],
    run(workspace, { preferences, onlyIfAbsent }) {
      const kept = onlyIfAbsent ? workspace.setting(assistantPreferencesKind) : undefined
      if (!kept) workspace.saveSetting(assistantPreferencesKind, preferences)
      return { preferences: kept ?? preferences }
    },
  }),

  answering(operations.loadMeasurementPreferences, readMeasurementPreferences),
  // The hardest sends among the records are labelled on the preferred scale.
  answering(operations.saveMeasurementPreferences, { domains: ['movement'], run: saveMeasurementPreferences }),

  answering(operations.loadTutorials, readTutorials),
  answering(operations.saveTutorial, { domains: [], run: saveTutorial }),
]
