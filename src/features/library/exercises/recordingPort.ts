/*
 * Gathers the store's methods behind one object, so that a recording form depends on this port and
 * not on the whole store. Methods passed on directly are bound, because they would lose their
 * `this` when called from the port.
 */
import type { CompanionStore } from '@/app/store/companionStore'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { exerciseOptionsLoader } from './exerciseOptionsLoader'
import { recordableExercise } from './recordableExercise'

type RecordingStore = Pick<CompanionStore, 'state' | 'exercise' | 'loadRecordingDefaults' | 'recordExercise'> & {
  readonly routines: Pick<CompanionStore['routines'], 'loadRoutines'>
}

/** What recording an exercise after the fact asks of the store. */
export const recordingPort = (store: RecordingStore, text: TextFunction) => ({
  loadOptions: exerciseOptionsLoader(store, text),
  // Being async, it turns the error for an unavailable exercise into a rejected promise.
  loadExercise: async (exerciseCode: string) => recordableExercise(store.exercise(exerciseCode), text),
  loadRoutines: store.routines.loadRoutines.bind(store.routines),
  /** The sets last recorded. */
  loadPrevious: async (exerciseCode: string, variant?: string) => {
    const { sets } = await store.loadRecordingDefaults(exerciseCode, variant)
    return sets
  },
  save: store.recordExercise.bind(store),
})
export type RecordingPort = ReturnType<typeof recordingPort>
