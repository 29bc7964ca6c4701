/*
 * Checks how reminders are sorted into those that have come and those still ahead, and which due
 * ones are unread. One fixed moment and one list of intents serve the whole test, so the expected
 * ids can be read off the list.
 */
import { expect, it } from 'vitest'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import { dueUnreadNotificationIds, notificationCentreGroups, scheduledNotifications } from './notificationCentre'

/**
 * The change is spread last, so it overrides the defaults, such as the empty readAt that makes an
 * intent unread.
 */
const intent = (id: string, scheduledFor: string, change?: Partial<DeliveryIntent>): DeliveryIntent => ({
  id,
  kind: 'check_in',
  planItemId: null,
  scheduledFor,
  title: 'How are you?',
  body: 'Nothing was recorded for four days.',
  privacy: 'redacted_default',
  actions: ['open'],
  readAt: null,
  destination: { kind: 'plan', id: '1' },
  ...change,
})

/**
 * This is 09:00 in Zurich, the exact moment of the intent 'now', which must count as having come.
 */
const now = new Date('2026-03-02T08:00:00Z')
const fact = { topic: 'sleep', metricCode: 'sleep_duration', source: 'Seven nights', buttonLabel: 'See sleep' } as const
const intents = [
  intent('yesterday', '2026-03-01T22:30:00Z'),
  intent('now', '2026-03-02T09:00:00+01:00', { kind: 'fact', fact }),
  intent('later', '2026-03-03T09:00:00+01:00'),
  // Written further west, it sorts last as a text and comes first.
  intent('soon', '2026-03-02T04:00:00-05:00'),
  intent('read', '2026-02-27T10:00:00Z', { readAt: '2026-02-27T11:00:00Z' }),
]

it('shows what has come by the account’s own days, and what is still to come', () => {
  // 'yesterday' falls at 23:30 on 1 March in Zurich, so it belongs to the earlier group.
  const groups = notificationCentreGroups(intents, now, 'Europe/Zurich', 'en')
  expect(groups.map(({ key, title, entries }) => [key, title, entries.map(({ id }) => id)])).toEqual([
    ['today', 'notificationCenter.groups.today', ['now']],
    ['earlier', 'notificationCenter.groups.earlier', ['yesterday', 'read']],
  ])
  expect(groups[0]?.entries[0]).toEqual({
    id: 'now',
    kindLabel: 'notificationCenter.settings.facts',
    kindClass: 'tone-other',
    time: '09:00',
    date: 'Mon 2 Mar',
    hasPassed: true,
    unread: true,
    actionLabel: 'See sleep',
    intent: intents[1],
  })
  // 'soon' is 09:00 UTC on 2 March, one hour ahead, and 'later' is 08:00 UTC on the next day.
  // Neither counts as unread before its moment, although readAt is null.
  const scheduled = scheduledNotifications(intents, now, 'Europe/Zurich', 'en')
  expect(scheduled.map(({ id, unread, actionLabel }) => [id, unread, actionLabel])).toEqual([
    ['soon', false, 'notificationCenter.openPlan'],
    ['later', false, 'notificationCenter.openPlan'],
  ])
  // 'read' is due but has a readAt, and the other two left out are still ahead.
  expect(dueUnreadNotificationIds(intents, now)).toEqual(['yesterday', 'now'])
  expect(notificationCentreGroups([], now, 'UTC', 'en')).toEqual([])
})
