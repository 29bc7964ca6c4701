import { expect, it } from 'vitest'
import {
  defaultMeasurementPreferences as defaults,
  type MeasurementOptions,
  type MeasurementPreferences,
  type MeasurementPreferencesUpdate,
} from '@/contract/exercises/measurementPreferences'
import { MeasurementPreferencesStore } from './measurementPreferencesStore'

const options: MeasurementOptions = { routeScales: [], boulderScales: [] }
/**
 * A timer fires only after all queued promise callbacks have run, so by then the store has sent
 * whatever it can send without another answer.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve))

/** The server keeps every save waiting until the test answers it. */
function setUp() {
  const sent: MeasurementPreferencesUpdate[] = []
  const answers: { accept: (saved: MeasurementPreferences) => void; refuse: () => void }[] = []
  const loads: (() => void)[] = []
  const store = new MeasurementPreferencesStore({
    load: () =>
      new Promise((resolve) => {
        // The elevation unit differs from the default, so it would show if the preferences of this
        // read were applied.
        loads.push(() => resolve({ options, preferences: { ...defaults, elevationUnit: 'ft' } }))
      }),
    save(update) {
      sent.push(update)
      return new Promise((accept, reject) => {
        answers.push({ accept, refuse: () => reject(new Error('offline')) })
      })
    },
  })
  return { store, sent, answers, loads }
}

it('shows a choice at once and lets further choices wait for their turn', async () => {
  const { store, sent, answers } = setUp()
  void store.save({ weightUnit: 'lb' })
  const second = store.save({ distanceUnit: 'mi' })
  expect(store.preferences).toMatchObject({ weightUnit: 'lb', distanceUnit: 'mi' })
  await settled()
  // Both choices are already visible, but the second request must wait until the first is
  // answered.
  expect(sent).toEqual([{ weightUnit: 'lb' }])

  answers[0]?.accept({ ...defaults, weightUnit: 'lb' })
  await settled()
  expect(sent).toEqual([{ weightUnit: 'lb' }, { distanceUnit: 'mi' }])
  // The first answer still holds the default distance unit; the waiting choice is laid over it, so
  // the screen does not flicker back.
  expect(store.preferences.distanceUnit).toBe('mi')
  expect(store.saving).toBe(true)

  answers[1]?.accept({ ...defaults, weightUnit: 'lb', distanceUnit: 'mi' })
  await second
  expect([store.saving, store.failed]).toEqual([false, false])
  expect(store.preferences).toEqual({ ...defaults, weightUnit: 'lb', distanceUnit: 'mi' })
})

it('takes back only the choice that could not be saved', async () => {
  const { store, answers } = setUp()
  // Gives the server state a value that differs from the defaults, so that returning to the saved
  // state can be told from a reset.
  store.applyPersisted({ ...defaults, elevationUnit: 'ft' })
  const first = store.save({ weightUnit: 'lb' })
  const second = store.save({ distanceUnit: 'mi' })
  await settled()
  answers[0]?.refuse()
  // A refused save still resolves; the failure is reported by the failed flag and not by a
  // rejected promise.
  await first
  expect(store.failed).toBe(true)
  expect(store.preferences).toEqual({ ...defaults, distanceUnit: 'mi', elevationUnit: 'ft' })
  answers[1]?.refuse()
  await second
  expect(store.preferences).toEqual({ ...defaults, elevationUnit: 'ft' })
  expect(store.saving).toBe(false)
})

it('keeps a newer choice when an older read arrives, and still takes its options', async () => {
  const { store, answers, loads } = setUp()
  const load = store.load()
  // A load during another one returns at once, which is why only one request is counted below.
  void store.load()
  const save = store.save({ weightUnit: 'lb' })
  await settled()
  answers[0]?.accept({ ...defaults, weightUnit: 'lb' })
  await save
  expect(loads).toHaveLength(1)
  loads[0]?.()
  await load
  // Options are taken even from an outdated read, since a save never changes them; its preferences
  // are dropped, so the elevation unit stays at its default.
  expect(store.options).toBe(options)
  expect(store.preferences).toEqual({ ...defaults, weightUnit: 'lb' })
  expect(store.loading).toBe(false)
})
