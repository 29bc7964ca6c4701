/*
 * Switches the units of measurement for a test, by completing a partial choice with the app's
 * normaliser and applying it to preferences over a fresh store state.
 */
import {
  type MeasurementPreferences,
  normaliseMeasurementPreferences,
} from '@/contract/exercises/measurementPreferences'
import { createMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { createCompanionStoreState } from '@/core/store/companionStoreKey'

export const poundsAndMiles = { weightUnit: 'lb', distanceUnit: 'mi', elevationUnit: 'ft' } as const

/** The signed-in person measures in these units from now on; in the usual ones without any. */
export function chooseUnits(chosen: Partial<MeasurementPreferences> = {}): void {
  const preferences = normaliseMeasurementPreferences(chosen)
  const options = { routeScales: [], boulderScales: [] }
  // Loading and saving both answer with the same preferences, so neither needs a server or can
  // contradict what is applied.
  createMeasurementPreferences({
    state: createCompanionStoreState(),
    loadMeasurementPreferences: async () => ({ options, preferences }),
    saveMeasurementPreferences: async () => preferences,
  }).applyPersisted(preferences)
}
