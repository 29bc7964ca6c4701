/*
 * Reads and saves a person's choices for the movement page as one setting, with the schema's
 * defaults where nothing is saved.
 */
import {
  type MovementPreferences,
  type MovementPreferencesPatch,
  MovementPreferencesSchema,
} from '@/contract/records/movementPreferences'
import { kind, type Workspace } from '../storage/workspace'

const preferencesKind = kind<MovementPreferences>('movement_preferences')

export const movementPreferences = (workspace: Workspace): MovementPreferences =>
  workspace.setting(preferencesKind) ?? MovementPreferencesSchema.parse({})

/** What the change leaves out stays as it is. */
export function saveMovementPreferences(workspace: Workspace, change: MovementPreferencesPatch): MovementPreferences {
  // Only undefined is left out. A null passes through and overwrites the saved choice, which
  // returns it to automatic.
  const given = Object.fromEntries(Object.entries(change).filter(([, value]) => value !== undefined))
  // Parsing comes before saving, so a change that the schema rejects throws and leaves the setting
  // untouched.
  const preferences = MovementPreferencesSchema.parse({ ...movementPreferences(workspace), ...given })
  workspace.saveSetting(preferencesKind, preferences)
  return preferences
}
