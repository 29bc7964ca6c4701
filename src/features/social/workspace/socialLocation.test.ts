// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { effectScope, nextTick, shallowReactive } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { type SocialLocation, socialLocationPath, socialRoutes } from '../routes'
import { socialLocationFromRoute, useSocialLocation } from './socialLocation'

/**
 * Only used to resolve addresses against the real routes. No test navigates, so the memory history
 * stays where it is.
 */
const router = createRouter({ history: createMemoryHistory(), routes: socialRoutes })

// Each location is turned into a path and read back, and must come out equal. The slash in `a/b`
// must stay within one parameter, and the plus in `a+b` must not turn into a space. Handles such
// as `routines` must not be taken for the page of that name.
it.each<SocialLocation>([
  { view: 'feed' },
  { view: 'followers' },
  { view: 'invitations' },
  { view: 'routines' },
  { view: 'routines', routineId: 7, publisherHandle: 'lena' },
  { view: 'routine', publicationRef: 'a/b' },
  { view: 'sharing', recipientHandle: 'lena' },
  { view: 'profile', handle: 'lena', domain: 'movement', scopeMode: 'available' },
  { view: 'invitation', invitationRef: 'i', token: 'a+b' },
  // Parameters that read like pages.
  { view: 'profile', handle: 'routines' },
  { view: 'profile', handle: 'following' },
  { view: 'profile', handle: 'followers' },
  { view: 'invitation', invitationRef: 'following' },
])('finds %j again at its own address', (location) => {
  expect(socialLocationFromRoute(router.resolve(socialLocationPath(location)))).toEqual(location)
})

// Unusable parameters are dropped while the view is kept: 0 and 1.5 are no routine ids, a
// publisher given twice is no single handle, and `following` is not a scope mode that a profile
// address accepts.
it.each([
  ['/social/discover', { view: 'following' }],
  ['/social/session/p/o', { view: 'session', profileRef: 'p', occurrenceRef: 'o' }],
  ['/social/routines?routineId=0', { view: 'routines' }],
  ['/social/routines?routineId=1.5&publisher=a&publisher=b', { view: 'routines' }],
  ['/social/profile/lena?scopeMode=following', { view: 'profile', handle: 'lena' }],
])('reads %s', (address, location) => {
  expect(socialLocationFromRoute(router.resolve(address))).toEqual(location)
})

it('takes a token out of the address and keeps it for that invitation alone', async () => {
  const route = shallowReactive({ ...router.resolve('/social/invitation/one?token=secret') })
  const dropToken = vi.fn()
  const location = effectScope().run(() => useSocialLocation(route, dropToken))
  const opened = location?.value
  const go = (address: string) => (Object.assign(route, router.resolve(address)), nextTick())

  // `dropToken` is a mock and changes no address, so the test itself moves to the one without the
  // token. The location must remain the very same object, as a new one would look like a move to
  // another place.
  await go('/social/invitation/one')
  expect(dropToken).toHaveBeenCalledOnce()
  expect(location?.value).toBe(opened)
  expect(opened).toMatchObject({ token: 'secret' })

  // Another invitation must not inherit the token that was kept for the first.
  await go('/social/invitation/two')
  expect(location?.value).toEqual({ view: 'invitation', invitationRef: 'two' })
})

// Two followers watch one route, the first started on the feed and the second on the followers
// page. Each ignores addresses of the other's kind and those outside the social area, so after the
// return to `/social` the second still holds `followers`.
it('stays with the feed, or with the pages beside it, while the others are shown', async () => {
  const route = shallowReactive({ ...router.resolve('/social') })
  const follow = () => effectScope().run(() => useSocialLocation(route, vi.fn()))
  const go = (address: string) => (Object.assign(route, router.resolve(address)), nextTick())
  const feed = follow()
  await go('/social/followers')
  const people = follow()
  Object.assign(route, { path: '/movement', params: {}, query: { occurrence: 'o' } })
  await nextTick()
  await go('/social')
  expect([feed?.value, people?.value]).toEqual([{ view: 'feed' }, { view: 'followers' }])
})
