// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import { MobileSectionTracker } from './mobileSectionTracker'
import { createTestRouter, navigated } from '@tests/support/testRouter'

function track() {
  const router = createTestRouter()
  const tracker = new MobileSectionTracker(router)
  tracker.install()
  return { router, tracker }
}

// Going back finds the tab stored in the history entry of /nutrients, although the tab in memory
// is null by then.
test('a page keeps the tab it was reached from, also when history comes back to it', async () => {
  const { router, tracker } = track()
  await router.push('/nutrition')
  await router.push('/nutrients')
  expect(tracker.section.value).toBe('nutrition')
  await router.push('/notifications')
  expect(tracker.section.value).toBeNull()
  await navigated(router, () => router.back())
  expect(tracker.section.value).toBe('nutrition')
  await router.push('/timeline')
  expect(tracker.section.value).toBe('more')
})

// The first navigation comes from no matched page, so the tracker's initial 'current' is not
// carried over. Signing in is a standalone page, so the 'more' lit before it is dropped too and
// /nutrients/iron gets its own tab.
test('a page opened first, or after signing in, lights its own tab', async () => {
  const { router, tracker } = track()
  await router.push('/nutrients')
  expect(tracker.section.value).toBe('more')
  await router.push('/sign-in')
  expect(tracker.showTabs.value).toBe(false)
  await router.push('/nutrients/iron')
  expect(tracker.section.value).toBe('nutrition')
})

test.each(['/sign-in', '/current', '/welcome'])('the phone’s back button leaves the app from %s', async (path) => {
  const { router, tracker } = track()
  await router.replace(path)
  const exit = vi.fn<() => void>()
  tracker.systemBack(exit)
  expect(exit).toHaveBeenCalledOnce()
})

// Replacing the first entry leaves nothing in the app to go back to, so the button has to fall
// through to a parent or the current page. The last case shows the item's id carried into its
// parent's query.
test.each([
  ['/nutrition', '/current'],
  ['/nutrients', '/more'],
  ['/plan-items/7/workout', '/plans?item=7'],
])('the phone’s back button on a first page %s leads to %s', async (path, parent) => {
  const { router, tracker } = track()
  await router.replace(path)
  expect(await navigated(router, () => tracker.systemBack(() => {}))).toBe(parent)
})

// /nutrition is not the parent of /current, so arriving there shows that history was used.
test('the phone’s back button goes back inside the app first', async () => {
  const { router, tracker } = track()
  await router.push('/nutrition')
  await router.push('/current')
  expect(await navigated(router, () => tracker.systemBack(() => {}))).toBe('/nutrition')
})
