// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { h, KeepAlive, type VNode } from 'vue'
import { createMemoryHistory, createRouter, RouterView } from 'vue-router'
import { z } from 'zod'
import { mountWithApp } from '@tests/support/mountWithApp'
import { useQueryParam } from './useQueryParam'

/**
 * The two differ on purpose: `weeks` falls back to 12 and replaces the history entry, `sport`
 * falls back to undefined and pushes a new one.
 */
const useFilters = () => ({
  weeks: useQueryParam('weeks', z.coerce.number().int().default(12)),
  sport: useQueryParam('sport', z.enum(['running', 'cycling']).optional(), { push: true }),
})

/**
 * Mounts the view at an address and returns the refs of its first setup. The navigation is awaited
 * before mounting, so that the route is matched when RouterView first renders and `views` is
 * filled when it is read.
 */
async function openAt(location: string) {
  const views: ReturnType<typeof useFilters>[] = []
  const Progress = {
    setup() {
      views.push(useFilters())
      return () => null
    },
  }
  const router = createRouter({
    history: createMemoryHistory(),
    routes: [
      { path: '/progress', component: Progress },
      { path: '/other', component: { render: () => null } },
    ],
  })
  await router.push(location)
  // KeepAlive holds on to the instance while the other page is shown, so the returned refs still
  // belong to the view when it comes back.
  const kept = ({ Component }: { Component: VNode }) => h(KeepAlive, null, [Component])
  mountWithApp(() => h(RouterView, null, { default: kept }), { router })
  const [filters] = views
  if (!filters) throw new Error('The view is not shown.')
  // Setting a ref starts a navigation without handing out its promise, so pending promises are
  // flushed before the address is read.
  const address = () => flushPromises().then(() => router.currentRoute.value.fullPath)
  return { ...filters, router, address }
}

// A key without a value arrives as null and must become undefined first, or coercion would turn it
// into 0 instead of 12. Of a repeated key the first value counts.
it.each([
  ['', 12],
  ['?weeks=26', 26],
  ['?weeks=0', 0],
  ['?weeks=many', 12],
  ['?weeks', 12],
  ['?weeks=4&weeks=8', 4],
])('reads %j as %d', async (query, expected) => {
  expect((await openAt(`/progress${query}`)).weeks.value).toBe(expected)
})

it('joins changes made together, keeps the rest of the address and leaves defaults out', async () => {
  const { weeks, sport, address } = await openAt('/progress?tab=2#chart')
  weeks.value = 26
  // The first navigation has not finished here, so the address still lacks `weeks`; the second one
  // has to carry both changes.
  sport.value = 'cycling'
  expect(await address()).toBe('/progress?tab=2&weeks=26&sport=cycling#chart')
  // Both values now equal their fallbacks, so their keys become undefined and drop out of the
  // address.
  weeks.value = 12
  sport.value = undefined
  expect(await address()).toBe('/progress?tab=2#chart')
})

it('adds a step to the history only when asked to', async () => {
  const { weeks, sport, router, address } = await openAt('/progress')
  sport.value = 'running'
  await address()
  weeks.value = 4
  await address()
  // The push for `sport` added one entry and `weeks` replaced that same entry, so a single step
  // back reaches the bare page.
  router.back()
  expect(await address()).toBe('/progress')
})

it('neither follows nor changes the address of another page while its view is kept', async () => {
  const { weeks, router, address } = await openAt('/progress?weeks=26')
  await router.push('/other?weeks=4')
  expect(weeks.value).toBe(26)
  // The matched component is no longer the view's own, so this change is dropped instead of
  // landing on the other page.
  weeks.value = 8
  expect(await address()).toBe('/other?weeks=4')
  await router.push('/progress?weeks=52')
  expect(weeks.value).toBe(52)
})
