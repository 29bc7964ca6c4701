// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'
import { shallowReactive } from 'vue'
import { createRouter, createWebHashHistory } from 'vue-router'
import type { CompanionNavigationController } from '@/core/navigation/companionNavigationController'
import { LaunchLinkQueue } from '@/core/navigation/launchLinkQueue'
import { isInWelcome, startWithWelcome } from './firstRun'

const page = { render: () => null }

beforeEach(() => sessionStorage.clear())

/**
 * Plays the start of the app for a new person: the address is opened while no bootstrap is held,
 * and the bootstrap with `firstRun` arrives afterwards. `replace` leaves no earlier entry in the
 * history, which is how the address counts as the one that brought the person here.
 */
async function arriveAt(address: string) {
  history.replaceState(null, '', '#/')
  const router = createRouter({
    history: createWebHashHistory(),
    routes: ['current', 'welcome', 'account', 'connect', 'goals'].map((name) => ({
      path: `/${name}`,
      name,
      component: page,
    })),
  })
  // Shallow is enough, as the bootstrap is always replaced as a whole.
  const state = shallowReactive<{ bootstrap: { account: { firstRun?: true } } | null }>({ bootstrap: null })
  const navigate = vi.fn<CompanionNavigationController['navigate']>(async () => {})
  const links = new LaunchLinkQueue({ navigate }, () => !isInWelcome(router, state), 'https://health.example/api')
  await router.replace(address)
  startWithWelcome(router, state, links)
  state.bootstrap = { account: { firstRun: true } }
  const path = () => router.currentRoute.value.path
  // Both grounds for being in the welcome have to go before the queue may open a link: the
  // `firstRun` mark and the welcome's own route.
  const finish = async () => {
    state.bootstrap = { account: {} }
    await router.replace('/connect')
    await links.resume()
  }
  return { router, links, navigate, path, finish }
}

test('the link that a new person followed is opened once the welcome is done', async () => {
  const { links, navigate, path, finish } = await arriveAt('/goals?goal=4')
  // The watcher doesn't wait for its redirect, so the address is polled.
  await expect.poll(() => path()).toBe('/welcome')
  await links.resume()
  expect(navigate).not.toHaveBeenCalled()
  await finish()
  expect(navigate.mock.calls).toEqual([[{ kind: 'workspace', route: '/goals?goal=4' }]])
})

test('a new person may change their settings, and every other way leads back to the welcome', async () => {
  const { router, navigate, path, finish } = await arriveAt('/current')
  await expect.poll(() => path()).toBe('/welcome')
  await router.push('/account')
  // Gives a redirect the time to happen; without the wait, a wrong one would go unnoticed.
  await new Promise((resolve) => setTimeout(resolve))
  expect(path()).toBe('/account')
  // This address was pushed from "/account", so the history has an entry to go back to. It is not
  // taken for the entry and not queued, which is why nothing is opened at the end.
  await router.push('/goals')
  await expect.poll(() => path()).toBe('/welcome')
  await finish()
  expect(navigate).not.toHaveBeenCalled()
})
