// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { favorites } from '@/foundation/kit/buttons/favorites'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { FavoritesStore } from '../browse/favoritesStore'
import MovementLaunch from './MovementLaunch.vue'

const session = {
  sessionId: 'a',
  title: 'Legs',
  status: 'active',
  startedAt: '2026-03-01T08:00:00Z',
  exercises: [],
  definitions: [],
}

/**
 * Opens the page with a request to start in its address. A workout is always stored under
 * 'running', but only the cases that pass this `storageKey` point the component to it.
 */
async function launch(props: { storageKey?: string; explore?: boolean; resumeOnly?: boolean }) {
  localStorage.setItem('running', JSON.stringify({ session }))
  const router = await routerAt('/movement?start=1')
  // 'my_own' has no name to show and must drop out of the list; 'dip' is also among the recent
  // exercises and must appear once.
  const codes = ['pull_up', 'my_own', 'dip']
  const liked = new FavoritesStore({
    list: async () => codes.map((code) => ({ scope: 'exercise', code })),
    set: async () => [],
  })
  const recent = [
    { exerciseCode: 'row', label: 'Row' },
    { exerciseCode: 'dip', label: 'Dip' },
  ]
  const wrapper = mountWithApp(MovementLaunch, {
    router,
    provide: { [favorites as symbol]: liked },
    props: { text, recent, ...props },
  })
  // Lets pending promises, such as the favourites' list and a navigation, settle before anything
  // is checked.
  await flushPromises()
  return { wrapper, router }
}

// Storage outlives a single test, and a workout left behind could change the next one.
afterEach(() => localStorage.clear())

// The stored workout wins over choosing a new one, though both cases allow exploring.
it.each([
  [{ storageKey: 'running', explore: true }, '/workout?resume=1'],
  [{ explore: true }, '/workout?choose=1'],
])('carries out a request to start with %j, and going back does not repeat it', async (props, address) => {
  const { router } = await launch(props)
  expect(router.currentRoute.value.fullPath).toBe(address)
  router.back()
  await flushPromises()
  // The entry in the history has lost `start=1`; with it, going back would launch the workout
  // again.
  expect(router.currentRoute.value.fullPath).toBe('/movement')
})

it('offers the favourites that have a name, then the other recent exercises', async () => {
  const { wrapper } = await launch({})
  expect(wrapper.findAll('dialog[open] li a').map((link) => link.attributes('href'))).toEqual([
    '/exercises/dip?start=1',
    '/exercises/pull_up?start=1',
    '/exercises/row?start=1',
  ])
})

it('shows nothing but a stored workout when it is only there to resume', async () => {
  expect((await launch({ resumeOnly: true })).wrapper.text()).toBe('')
  const { wrapper, router } = await launch({ resumeOnly: true, storageKey: 'running' })
  // The address asked for a start, yet the page stays and merely offers the workout.
  expect([wrapper.get('a').text(), router.currentRoute.value.path]).toEqual([
    `${text('workout.resume')}Legs`,
    '/movement',
  ])
})
