/*
 * Binds the operations of the profile to the functions that carry them out. An operation that only
 * loads is given as a bare function, and one that saves comes with the domains that its change
 * touches, an empty list where it touches none. Most of the work lies in the imported functions;
 * the locale, the welcome and the assistants are handled here. Saved assistants are merged with
 * what is stored, so that two devices don't overwrite each other.
 */
import { type AssistantPreferences, AssistantPreferencesSchema } from '@/contract/assistant/preferences'
import { operations } from '@/contract/operations/operations'
import { withOthersChanges } from '@/contract/sync/withOthersChanges'
import { answering, type Endpoint } from '../http/endpoint'
import { kind, type Workspace } from '../storage/workspace'
import { changedMeanwhile } from '../wording/refusalFor'
import { dailyActivityTargets, saveActivityTarget } from './activityTargets'
import { readMeasurementPreferences, saveMeasurementPreferences } from './measurementPreferences'
import { saveProfileFacts } from './profileFacts'
import { readTutorials, saveTutorial } from './tutorials'

const assistantPreferencesKind = kind<AssistantPreferences>('assistant_preferences')

/**
 * Merges what was sent into what is stored, with the version that the sender started from as the
 * common ground. Throws when the result doesn't pass the schema, so nothing is saved then.
 */
function withOthersAssistants(
  workspace: Workspace,
  stored: AssistantPreferences,
  sent: AssistantPreferences,
  replaces: AssistantPreferences | undefined,
): AssistantPreferences {
  // The merged list can name an id twice. Keeping the first place of each id turns a, b, a into a,
  // b, and so keeps the person's own version.
  const { defaultId, assistants } = withOthersChanges(stored, sent, replaces)
  // An assistant that both have changed is in there twice, the person's own version first.
  const unique = assistants.filter(({ id }, place) => assistants.findIndex((other) => other.id === id) === place)
  // Checked again after merging, because two lists that are valid apart need not be valid
  // together.
  const { data } = AssistantPreferencesSchema.safeParse({ defaultId, assistants: unique })
  if (!data) throw changedMeanwhile(workspace)
  return data
}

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
      // Touches only this one field, so completing the welcome a second time changes nothing.
      workspace.savePerson({ firstRun: false })
      return null
    },
  }),

  answering(operations.loadAssistantPreferences, (workspace) => ({
    preferences: workspace.setting(assistantPreferencesKind) ?? null,
  })),
  answering(operations.saveAssistantPreferences, {
    domains: [],
    run(workspace, { preferences: sent, replaces, onlyIfAbsent }) {
      const stored = workspace.setting(assistantPreferencesKind)
      // Has to come before the merge: a first choice that arrives late must leave the stored one
      // as it is. With nothing stored the flag has no effect, and what was sent is saved.
      if (stored && onlyIfAbsent) return { preferences: stored }
      const preferences = stored ? withOthersAssistants(workspace, stored, sent, replaces) : sent
      workspace.saveSetting(assistantPreferencesKind, preferences)
      return { preferences }
    },
  }),

  answering(operations.loadMeasurementPreferences, readMeasurementPreferences),
  // The hardest sends among the records are labelled on the preferred scale.
  answering(operations.saveMeasurementPreferences, { domains: ['movement'], run: saveMeasurementPreferences }),

  answering(operations.loadTutorials, readTutorials),
  answering(operations.saveTutorial, { domains: [], run: saveTutorial }),
]
