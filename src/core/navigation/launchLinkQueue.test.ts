// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'
import { parseLaunchLink } from './launchLink'
import { consumedLaunchKey, LaunchLinkQueue, pendingLinkKey } from './launchLinkQueue'
import type { NavigationDestination } from './navigationDestination'

const apiBase = 'https://health.example/app/api'
const invitation = (token: string) => `https://health.example/app/social.php?invitation=abc#token=${token}`

// The pattern is matched before decoding, so a%2Fb passes as one segment and becomes a/b. The day
// 2024-1-5 fails on its digit counts, while %E0%A4%A matches the goals pattern but cannot be
// decoded, which also gives null.
test.each([
  ['corvane://plan-items/42?x=1', { kind: 'plan-item', planItemId: '42' }],
  ['corvane:///recipes/7', { kind: 'recipe', recipeId: '7' }],
  ['corvane://exercises/back_squat', { kind: 'exercise', exerciseCode: 'back_squat' }],
  ['corvane://days/2024-01-05', { kind: 'plan-day', day: '2024-01-05' }],
  ['corvane://days/2024-1-5', null],
  ['corvane://notifications', { kind: 'notifications', notificationId: null }],
  ['corvane://notifications/a%2Fb', { kind: 'notifications', notificationId: 'a/b' }],
  ['corvane://goals/%E0%A4%A', null],
  ['corvane://sign-in?code=secret', null],
  ['corvane://open?route=%2Fnutrition%3Frecord%3D5', { kind: 'workspace', route: '/nutrition?record=5' }],
  ['https://health.example/app/open.php?route=%2Fweek', null],
  ['https://elsewhere.example/app/open.php?route=%2Fgoals', null],
  ['javascript:alert(1)', null],
])('%s opens %o', (url, destination) => {
  expect(parseLaunchLink(url, apiBase)).toEqual(destination)
})

// The pending link and the launch marker outlive a queue, so one test's leftovers would make the
// next refuse or follow a link.
beforeEach(() => sessionStorage.clear())

function createQueue() {
  // An object rather than a plain boolean, so that a test can change readiness after the queue has
  // been built.
  const app = { ready: true }
  const navigate = vi.fn<(destination: NavigationDestination) => Promise<void>>(async () => {})
  return { app, navigate, links: new LaunchLinkQueue({ navigate }, () => app.ready, apiBase) }
}

// With no storage the link waits in memory. The second resume finds nothing, because forgetting
// clears that copy even when the removal from storage fails.
test('a link is followed once even where the storage refuses everything', async () => {
  const refuse = () => expect.fail('Forbidden')
  const navigate = vi.fn(async () => {})
  const links = new LaunchLinkQueue({ navigate }, () => true, apiBase, {
    getItem: refuse,
    setItem: refuse,
    removeItem: refuse,
  })
  await links.open('corvane://goals/1', true)
  await links.resume()
  expect(navigate.mock.calls).toEqual([[{ kind: 'goal', goalId: '1' }]])
})

// Queueing overwrites the waiting link, so goal 1 is never opened, and the second resume shows
// that goal 2 was removed once followed.
test('a link waits until the app is ready, and the last one counts', async () => {
  const { app, navigate, links } = createQueue()
  app.ready = false
  await links.open('corvane://goals/1')
  await links.open('corvane://goals/2')
  expect(navigate).not.toHaveBeenCalled()
  app.ready = true
  await links.resume()
  await links.resume()
  expect(navigate.mock.calls).toEqual([[{ kind: 'goal', goalId: '2' }]])
})

// Following a link writes its marker even when it did not come as a launch, so the launch report
// of the same link is turned down. A different link has a different marker and is opened.
test('one launch is opened once, whichever way it was reported first', async () => {
  const { navigate, links } = createQueue()
  await links.open('corvane://current')
  expect(await links.open('corvane://current', true)).toBe(false)
  expect(await links.open('corvane://shopping', true)).toBe(true)
  expect(await links.open('corvane://shopping', true)).toBe(false)
  expect(navigate).toHaveBeenCalledTimes(2)
})

// A rejected navigation leaves the loop before the link is removed. In the second attempt
// navigation succeeds but readiness is gone afterwards, which also keeps the link. The check reads
// the storage itself, as a queue that is not ready reports nothing pending.
test('a link stays pending when it could not be opened or the account changes meanwhile', async () => {
  const { app, navigate, links } = createQueue()
  navigate.mockRejectedValueOnce(new Error('No such page.'))
  await expect(links.open('corvane://shopping')).rejects.toThrow('No such page.')
  navigate.mockImplementationOnce(async () => void (app.ready = false))
  await links.resume()
  expect(sessionStorage.getItem(pendingLinkKey)).toBe('corvane://shopping')
})

test('the token of an invitation is kept for the view alone', async () => {
  const { navigate, links } = createQueue()
  await links.open(invitation('0123456789abcdef'), true)
  expect(navigate).toHaveBeenCalledWith({
    kind: 'workspace',
    route: '/social/invitation/abc?token=0123456789abcdef',
  })
  expect(sessionStorage.getItem(consumedLaunchKey)).not.toContain('0123456789abcdef')
  // Another token with the same invitation abc gives the same marker, since the token is cut out
  // before the comparison, so this counts as the launch already opened.
  expect(await links.open(invitation('fedcba9876543210'), true)).toBe(false)
})
