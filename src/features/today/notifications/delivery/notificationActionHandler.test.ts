/*
 * Runs taps through the handler against stubs that write to one shared log, so a single comparison
 * shows which calls were made and in what order. The first table covers the actions, the second
 * the places that destinations lead to. The test between them builds a handler of its own with a
 * mark that stays pending, because it has to look before handle() can finish.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import type { NavigationDestination } from '@/core/navigation/navigationDestination'
import type { NotificationTap } from './localNotification'
import { NotificationActionHandler } from './notificationActionHandler'

const log: unknown[] = []
const handler = new NotificationActionHandler(
  {
    completePlanItem: async (id) => void log.push(`complete ${id}`),
    markNotificationsRead: async (ids) => void log.push(`read ${ids}`),
  },
  {
    startPlanItem: async (id) => void log.push(`start ${id}`),
    navigate: async (destination) => void log.push(destination),
  },
)
// Emptied in place: the stubs hold this very array, so a new one would not receive their entries.
beforeEach(() => void (log.length = 0))

/**
 * A tap that is complete by default; a case names just the fields that matter to it, and an
 * explicit null replaces the default '7'.
 */
const tap = (change: Partial<NotificationTap>): NotificationTap => ({
  action: 'open',
  notificationId: 'n',
  planItemId: '7',
  destination: { kind: 'plan-day', id: '2026-03-02' },
  ...change,
})
const day = { kind: 'plan-day', day: '2026-03-02' }
const discussion = { kind: 'notifications', notificationId: 'n', discuss: true }

it.each<[string, Partial<NotificationTap>, unknown[]]>([
  ['starts the plan item', { action: 'start' }, ['start 7', 'read n']],
  ['completes the item, then opens its place', { action: 'complete' }, ['complete 7', 'read n', day]],
  ['only opens without a plan item', { action: 'complete', planItemId: null }, ['read n', day]],
  ['opens the discussion', { action: 'discuss' }, ['read n', discussion]],
  [
    'opens the activity of others without a mark',
    { action: 'discuss', notificationId: 'activity:summary' },
    [{ kind: 'workspace', route: '/social' }],
  ],
])('%s', async (_name, change, expected) => {
  await handler.handle(tap(change))
  expect(log).toEqual(expected)
})

it('opens the place while the server has yet to take the mark', () => {
  const navigate = vi.fn(async () => undefined)
  // The promise of the mark does not settle, so handle() stays pending and must not be awaited
  // here.
  const store = { completePlanItem: async () => undefined, markNotificationsRead: () => new Promise<void>(() => {}) }
  void new NotificationActionHandler(store, { navigate, startPlanItem: async () => undefined }).handle(tap({}))
  // Holds without a wait: for a plain open, handle() reaches navigate before its first await.
  expect(navigate).toHaveBeenCalledWith(day)
})

const page = (route: string): NavigationDestination => ({ kind: 'workspace', route })
it.each<[string, string | null, unknown]>([
  ['route', '/cycle?day=1', page('/cycle?day=1')],
  ['route', null, undefined],
  ['plan-item', null, { kind: 'plan-item', planItemId: '7' }],
  ['plan', '3', { kind: 'plan', planId: '3' }],
  ['goal', '4', { kind: 'goal', goalId: '4' }],
  ['week-review', null, { kind: 'week-review' }],
  ['assistant', 'iron', discussion],
  ['social-invitation', 'ref', { kind: 'social-invitation', invitationRef: 'ref' }],
  ['endurance-activity', 'running', page('/exercises/running?detail=')],
  ['training-record', 'a/b', page('/movement?section=sessions&session=a%2Fb')],
  ['social-session', 'anna:17', page('/movement?section=sessions&profile=anna&occurrence=17')],
  ['social-followers', null, page('/social/followers')],
  ['cycle', null, page('/cycle')],
  ['of a later version', 'x', undefined],
])('a destination of kind %s with the id %s leads to its place', async (kind, id, expected) => {
  await handler.handle(tap({ destination: { kind, id } }))
  // Where no place is expected the log must end with the mark, which shows that navigate was not
  // called.
  expect(log).toEqual(expected ? ['read n', expected] : ['read n'])
})
