// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, expect, it, onTestFinished, vi } from 'vitest'
import type { Place } from '@/contract/records/place'
import { text } from '@/core/locale/textAccess'
import { simulatedCentre } from '@/foundation/tracking/simulatedTrack'
import type { GeographicPoint } from '@/foundation/training/routeGeometry'
import { mountWithApp } from '@tests/support/mountWithApp'
import PlaceField from './PlaceField.vue'
import { placeLocation } from './placeLocation'
import { type PlaceSearch, placeSearch } from './placeSearch'

// With an empty module as the map renderer, the picker is tested without a drawn map.
vi.mock('../maps/mapRenderer', () => ({}))

const here = { latitude: 1, longitude: 2 }
const crag = { name: 'Crag', address: 'Spain', coordinates: { latitude: 41, longitude: 1 } }

/**
 * Mounts the field with a search that finds the crag and a reverse look-up that answers "Gym".
 * With locatedByDevice no location is provided, so the component has to use its own source.
 */
function open(modelValue?: Place, { locatedByDevice = false } = {}) {
  const places = {
    search: vi.fn<PlaceSearch['search']>(async () => [crag]),
    reverse: vi.fn<PlaceSearch['reverse']>(async () => ({ ...crag, name: 'Gym' })),
  }
  // Does nothing until the component asks for the position; from then on it resolves that request,
  // which lets a test decide when the position arrives.
  let arrive: (point: GeographicPoint) => void = () => {}
  const current = () => new Promise((resolve) => (arrive = resolve))
  const view = mountWithApp(PlaceField, {
    props: { modelValue, text },
    provide: { [placeSearch as symbol]: places, ...(!locatedByDevice && { [placeLocation as symbol]: { current } }) },
  })
  async function press(name: string) {
    await view.get(`button[aria-label^="${name}"]`).trigger('click')
    await flushPromises()
  }
  async function locate() {
    arrive(here)
    await flushPromises()
  }
  // Gives the latest emitted value. It is undefined both after clearing and when nothing was
  // emitted.
  return { view, places, press, locate, value: () => view.emitted('update:modelValue')?.at(-1)?.[0] }
}

// Restores real timers even if the test that fakes them fails halfway.
afterEach(() => vi.useRealTimers())

it('keeps the point while its name is typed, and clears both together', async () => {
  const { view, value, press } = open({ label: 'Gym', coordinates: here })
  // A name of blanks alone drops the label from the value but leaves the point.
  await view.get('input').setValue('  ')
  expect(value()).toEqual({ coordinates: here })
  await press('Clear place')
  expect(value()).toBeUndefined()
})

// The empty place takes the position and the name found for it. The one that already has a label
// comes back unchanged, without coordinates.
it.each([
  [undefined, { label: 'Gym', coordinates: here }],
  [{ label: 'My wall' }, { label: 'My wall' }],
])('pins and names the person’s position only for an empty place (%j)', async (place, chosen) => {
  const { press, locate, value } = open(place)
  await press('Choose place')
  await locate()
  await press('Use this place')
  expect(value()).toEqual(chosen)
})

it('takes the position from where the recorder of this device takes it', async () => {
  history.replaceState(null, '', '?recorder=simulated')
  // Registered before mounting, so the query is removed from the address even when an expectation
  // fails.
  onTestFinished(() => history.replaceState(null, '', location.pathname))
  const { press, value } = open(undefined, { locatedByDevice: true })
  await press('Choose place')
  await press('Use this place')
  expect(value()).toMatchObject({ coordinates: simulatedCentre })
})

it('searches once the typing rests, and keeps the result when the position comes late', async () => {
  const { view, places, press, locate, value } = open()
  await press('Choose place')
  // Just the timeout functions are faked, and only once the picker is open; promises go on
  // settling as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const search = view.get('[role="combobox"]')
  // "c" rests for 900 ms and still starts no search, "cr" is replaced after 400 ms, and "cra" is
  // searched within its 500 ms.
  for (const [typed, pause] of [
    ['c', 900],
    ['cr', 400],
    ['cra', 500],
  ] as const) {
    await search.setValue(typed)
    await vi.advanceTimersByTimeAsync(pause)
  }
  expect(places.search.mock.calls.map(([query]) => query)).toEqual(['cra'])
  await search.trigger('keydown', { key: 'ArrowDown' })
  await search.trigger('keydown', { key: 'Enter' })
  // The position arrives after a result was picked. It must neither replace the crag nor start a
  // reverse look-up.
  await locate()
  await press('Use this place')
  expect(value()).toEqual({ label: 'Crag', coordinates: crag.coordinates })
  expect(places.reverse).not.toHaveBeenCalled()
})

it('asks for a name where none is found', async () => {
  const { view, places, press } = open({ coordinates: here })
  // Overrides the answer before the picker opens, since opening it looks up the name of the
  // existing point.
  places.reverse.mockRejectedValue(new Error('offline'))
  await press('Change place')
  expect(view.text()).toContain('No name found for this spot')
  expect(view.get('button[aria-label="Use this place"]').attributes()).toHaveProperty('disabled')
})
