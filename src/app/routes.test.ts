// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import { createMemoryHistory, createRouter, type RouteRecordRaw } from 'vue-router'
import type { NotificationDestinationKind } from '@/contract/sync/notificationVocabulary'
import { paths } from '@/contract/sync/paths'
import { hasScreen } from '@/core/navigation/appSections'
import { CompanionNavigationController } from '@/core/navigation/companionNavigationController'
import { parseLaunchLink } from '@/core/navigation/launchLink'
import type { NavigationDestination } from '@/core/navigation/navigationDestination'
import { workspaceTutorialCatalogue } from '@/core/tutorials/workspaceTutorials'
import { notificationNavigation } from '@/features/today/notifications/notificationNavigation'
import { routes } from './routes'

/**
 * Swaps each view for one that renders nothing, so navigating loads no page code. Routes without a
 * component, such as redirects, pass through unchanged.
 */
const withoutView = (route: RouteRecordRaw): RouteRecordRaw =>
  route.component ? { ...route, component: { render: () => null } } : route

/**
 * Every call gives a new router with its own history in memory, so no test starts from where
 * another one ended.
 */
const openRouter = () => createRouter({ history: createMemoryHistory(), routes: routes.map(withoutView) })

/** The address at which the app's own routes arrive. */
async function arrival(destination: NavigationDestination | null): Promise<string> {
  // Runs a destination through the real navigation controller and the real route table; only the
  // views and the store are replaced.
  const router = openRouter()
  const day = { date: '2026-03-02', label: 'Monday', itemIds: [] }
  // The controller gets just enough of a store to resolve a destination. It holds one day,
  // 2026-03-02, and finds it for any item.
  const navigation = new CompanionNavigationController(router, {
    state: { ready: true, bootstrap: null },
    days: [day],
    // Every id is found as a pending meal of the same plan, which is why a link to item 7 can
    // arrive at that day with the item in the query.
    item: () => ({ planId: 'week', kind: 'meal', status: 'pending' }),
    dayForItem: () => day,
    itemsForDay: () => [],
    showNotice: () => undefined,
    resume: async () => undefined,
    messages: { showError: () => () => undefined },
  })
  // With no destination the router stays at its start location, whose address is "/". A link that
  // can't be parsed thus fails the comparison with the expected address.
  if (destination) await navigation.navigate(destination)
  return router.currentRoute.value.fullPath
}

test('every fixed address, and the end of every tutorial, has a screen', () => {
  // These three paths need a further segment, so they are tried with a made-up code at the end.
  // All other paths are tried as they stand.
  const { exerciseCategories, practiceCategories, explanations, ...pages } = paths
  const addresses = [
    ...Object.values(pages),
    ...[exerciseCategories, practiceCategories, explanations].map((path) => `${path}/code`),
    ...workspaceTutorialCatalogue.flatMap(({ route }) => route ?? []),
  ]
  const router = openRouter()
  // The catch-all route matches any address, so a bare match would prove nothing. Comparing the
  // filtered list with an empty one makes a failure name the addresses that lack a screen.
  expect(addresses.filter((address) => !hasScreen(router, address))).toEqual([])
})

// Pairs of a link from outside and the address it must open. Some are translated on the way: the
// query of a web link is decoded and its "record" becomes "meal", and the invitation's token moves
// from the fragment into the query.
test.each([
  ['corvane://plan-items/7', '/plans?day=2026-03-02&item=7'],
  ['corvane://recipes/7', '/plans/recipes/7'],
  ['corvane://exercises/back_squat', '/exercises/back_squat'],
  ['corvane://shopping', '/shopping'],
  ['corvane://days/2026-03-02', '/plans?day=2026-03-02'],
  ['corvane://plans/7', '/plans?plan=7'],
  ['corvane://goals/7', '/goals?goal=7'],
  ['corvane://week-review', '/week'],
  ['corvane://notifications', '/notifications'],
  ['corvane://open?route=/labs', '/labs'],
  ['https://health.example/open.php?route=/nutrition%3Frecord%3D7', '/nutrition?meal=7'],
  ['https://health.example/social.php?profile=lena&domain=movement', '/social/profile/lena?domain=movement'],
  [`https://health.example/social.php?routine=${'a'.repeat(36)}`, `/social/routine/${'a'.repeat(36)}`],
  [
    'https://health.example/social.php?invitation=7#token=0123456789abcdef',
    '/social/invitation/7?token=0123456789abcdef',
  ],
])('the link %s opens %s', async (link, address) => {
  expect(await arrival(parseLaunchLink(link, 'https://health.example/api'))).toBe(address)
})

/**
 * The record type demands an entry for each kind, so a new kind can't be added to the vocabulary
 * without an address here. Some ids carry two values around a colon: "lena:7" becomes the profile
 * "lena" and the occurrence 7.
 */
const notified: Record<NotificationDestinationKind, [id: string | null, address: string]> = {
  route: ['/nutrition', '/nutrition'],
  'plan-item': ['7', '/plans?day=2026-03-02&item=7'],
  plan: ['7', '/plans?plan=7'],
  goal: ['7', '/goals?goal=7'],
  'plan-day': ['2026-03-02', '/plans?day=2026-03-02'],
  'week-review': [null, '/week'],
  assistant: [null, '/notifications?discuss=1#notification-1'],
  'social-invitation': ['7', '/social/invitation/7'],
  'endurance-activity': ['running_session:7', '/exercises/running_session?detail=7'],
  'training-record': ['7', '/movement?section=sessions&session=7'],
  'social-session': ['lena:7', '/movement?section=sessions&profile=lena&occurrence=7'],
  'social-followers': [null, '/social/followers'],
  cycle: [null, '/cycle'],
}

test.each(Object.keys(notified) as NotificationDestinationKind[])(
  'a notification of %s opens its page',
  async (kind) => {
    const [id, address] = notified[kind]
    // The notification's own id matters for the assistant, whose address ends in
    // "#notification-1".
    const destination = notificationNavigation({ notificationId: '1', planItemId: null, destination: { kind, id } })
    expect(await arrival(destination)).toBe(address)
  },
)
