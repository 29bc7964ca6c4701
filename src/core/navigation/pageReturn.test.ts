// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import { backOrReplace, canReturnInApp, returnTo } from './pageReturn'
import { createTestRouter, navigated } from '@tests/support/testRouter'

// Only the entry right behind the current page counts, and a standalone page there is treated like
// nothing at all.
test.each([
  ['/current', true],
  ['/sign-in', false],
])('after %s, going back stays in the app: %s', async (before, expected) => {
  const router = createTestRouter()
  await router.push(before)
  await router.push('/nutrients')
  expect(canReturnInApp(router)).toBe(expected)
})

test('a page opened from outside is replaced by its parent', async () => {
  const router = createTestRouter()
  await router.replace('/nutrients')
  // Counted after the opening replace, so an equal length later proves that the fallback took over
  // the entry instead of adding one.
  const entries = history.length
  expect(await navigated(router, () => backOrReplace(router, '/more'))).toBe('/more')
  expect(history.length).toBe(entries)
})

test('returning to the page before goes back, and asks it for what differs', async () => {
  const router = createTestRouter()
  await router.push('/plans?day=2026-03-01&category=meal')
  await router.push('/nutrients')
  // The path matches but the day differs, so this takes two navigations: back to 2026-03-01, then
  // a replace with 2026-03-02. Hence the poll.
  returnTo(router, '/plans?day=2026-03-02')
  await expect.poll(() => router.currentRoute.value.fullPath).toBe('/plans?day=2026-03-02')
  expect(history.state.forward).toBe('/nutrients')

  await router.push('/nutrients')
  // A target without a query asks for nothing, so the day of the earlier visit stays.
  expect(await navigated(router, () => returnTo(router, '/plans'))).toBe('/plans?day=2026-03-02')
  await router.push('/nutrients')
  // A different hash rules out going back, and the replace drops the day.
  expect(await navigated(router, () => returnTo(router, '/plans#week'))).toBe('/plans#week')
})
