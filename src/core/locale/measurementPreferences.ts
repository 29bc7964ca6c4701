import { shallowRef, watch } from 'vue'
import type { CompanionStore } from '@/app/store/companionStore'
import {
  type MeasurementPreferences,
  normaliseMeasurementPreferences,
} from '@/contract/exercises/measurementPreferences'
import { MeasurementPreferencesStore } from '@/foundation/formatting/measurementPreferencesStore'

const current = shallowRef<Readonly<MeasurementPreferences>>(normaliseMeasurementPreferences())

/** The units and scales of the signed-in person, for formatting outside components. */
export const currentMeasurementPreferences = (): Readonly<MeasurementPreferences> => current.value

type AccountStore = Pick<CompanionStore, 'state' | 'loadMeasurementPreferences' | 'saveMeasurementPreferences'>

export function createMeasurementPreferences(store: AccountStore): MeasurementPreferencesStore {
  const controller = new MeasurementPreferencesStore({
    load: () => store.loadMeasurementPreferences(),
    save: (preferences) => store.saveMeasurementPreferences(preferences),
  })
  watch(
    () => store.state.bootstrap?.account.measurementPreferences,
    (preferences) => {
      if (preferences) controller.applyPersisted(preferences)
    },
    { immediate: true },
  )
  watch(
    () => controller.preferences,
    (preferences) => {
      current.value = preferences
    },
    { immediate: true, flush: 'sync' },
  )
  return controller
}
