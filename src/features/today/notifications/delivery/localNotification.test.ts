/*
 * Follows a reminder from the delivery intent to the phone's notification and back from a tap. One
 * basic cue serves most cases, and each case changes only the fields it is about. The tests also
 * pin down the numeric device ids and the neutral texts that stand in for the details.
 */
import { describe, expect, it } from 'vitest'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import { localNotificationFromIntent, notificationActionFromLocal } from './localNotification'
import { notificationIdHash } from './notificationIdHash'
import { nativeReminderCopies } from './redactedNotificationCopy'

/**
 * Belongs to a plan item and offers only 'open'; its time, 08:00 at +01:00, is 07:00 UTC.
 */
const cue: DeliveryIntent = {
  id: 'abc',
  kind: 'pre_event_cue',
  planItemId: '7',
  scheduledFor: '2026-03-02T08:00:00+01:00',
  title: 'Long run',
  body: 'Two hours, easy',
  privacy: 'redacted_default',
  actions: ['open'],
  readAt: null,
  destination: { kind: 'plan-item', id: '7' },
}

// Each character adds to 31 times the hash so far: 'abc' gives (97 × 31 + 98) × 31 + 99 = 96,354.
// The empty id gives 1 instead of 0, and the runner counts by its first UTF-16 unit only. The last
// id would give 2,147,483,648, one more than a signed 32-bit number holds, so the largest one is
// expected.
it.each([
  ['', 1],
  ['a', 97],
  ['abc', 96_354],
  ['🏃', 0xd83c],
  // Its hash is the one signed 32-bit number whose absolute value is none.
  ['polygenelubricants', 2_147_483_647],
])('gives %j the device id %i', (id, expected) => expect(notificationIdHash(id)).toBe(expected))

describe('a reminder on the phone', () => {
  it('says what it is about only where the person wants it', () => {
    const hidden = localNotificationFromIntent(cue, { showDetails: false })
    // Searches the whole notification as text, so details that slipped into `extra` would be found
    // too.
    expect(JSON.stringify(hidden)).not.toMatch(/Long run|Two hours/)
    expect(hidden).toEqual({
      id: 96_354,
      title: 'Zorvel Health',
      body: 'mobile.notifications.redacted.cue',
      schedule: { at: new Date('2026-03-02T07:00:00Z'), allowWhileIdle: true },
      actionTypeId: 'CORVANE_DISCUSS',
      channelId: 'corvane_reminders',
      extra: {
        notificationId: 'abc',
        planItemId: '7',
        destinationKind: 'plan-item',
        destinationId: '7',
        canStart: false,
      },
    })
    expect(localNotificationFromIntent(cue, { showDetails: true })).toMatchObject({
      title: 'Long run',
      body: 'Two hours, easy',
    })
  })

  const fact = { topic: 'sleep', metricCode: 'sleep_duration', source: 'Seven nights', buttonLabel: 'Open' } as const
  // The columns are the change to the cue, the action type, the channel and the end of the message
  // key. The cue keeps plan item '7' unless a row clears it. Where both 'start' and 'complete' are
  // offered, 'start' decides; without a plan item 'start' brings no buttons.
  it.each<[string, Partial<DeliveryIntent>, string | undefined, string, string]>([
    ['a guided practice', { actions: ['start', 'complete'] }, 'CORVANE_GUIDED', 'corvane_reminders', 'cue'],
    ['a step to tick off', { actions: ['open', 'complete'] }, 'CORVANE_PLAN_STEP', 'corvane_reminders', 'cue'],
    ['a cue of no plan item', { planItemId: null, actions: ['start'] }, undefined, 'corvane_reminders', 'cue'],
    ['a fact', { planItemId: null, kind: 'fact', fact }, 'CORVANE_DISCUSS', 'corvane_facts', 'fact_sleep'],
    ['a check-in', { planItemId: null, kind: 'check_in' }, 'CORVANE_DISCUSS', 'corvane_check_in', 'checkIn'],
    ['a revised plan', { planItemId: null, kind: 'plan_revised' }, undefined, 'corvane_reminders', 'planRevised'],
    ['a comment', { planItemId: null, kind: 'social_comment' }, undefined, 'corvane_reminders', 'socialComment'],
  ])('offers for %s the right actions in the right channel', (_name, change, actionTypeId, channelId, copy) => {
    const notification = localNotificationFromIntent({ ...cue, ...change }, { showDetails: false })
    expect(notification).toMatchObject({ channelId, body: `mobile.notifications.redacted.${copy}` })
    // Undefined means a notification without buttons.
    expect(notification.actionTypeId).toBe(actionTypeId)
    // Rows that leave the actions alone keep the cue's 'open' and so cannot start.
    expect(notification.extra.canStart).toBe(change.actions?.includes('start') ?? false)
  })

  it('comes back from a tap as what the person chose', () => {
    const notification = localNotificationFromIntent(cue, { showDetails: false })
    const tap = (actionId: string) => notificationActionFromLocal({ actionId, notification })
    expect(tap('complete')).toEqual({
      action: 'complete',
      notificationId: 'abc',
      planItemId: '7',
      destination: { kind: 'plan-item', id: '7' },
    })
    // A plain tap and an unknown action both count as 'open'. 'start' comes through although this
    // cue has `canStart` false, because reading a tap does not look at that field.
    expect(['tap', 'start', 'discuss', 'other'].map((id) => tap(id)?.action)).toEqual([
      'open',
      'start',
      'discuss',
      'open',
    ])
    // Each of these lacks the notification id, the destination kind or both, and one alone is not
    // enough.
    for (const extra of [undefined, null, { workout: true }, { notificationId: 'abc' }, { destinationKind: 'plan' }]) {
      expect(notificationActionFromLocal({ actionId: 'tap', notification: { extra } })).toBeNull()
    }
  })
})

it('gives the phone’s own scheduler a text for everything that it may show', () => {
  const copies = nativeReminderCopies()
  expect(Object.keys(copies)).toHaveLength(3 + 17 + 10)
  expect(copies.fact_sleep?.body).toBe('mobile.notifications.redacted.fact_sleep')
  // This text has its key outside the redacted group, unlike the fact above.
  expect(copies.cycle_prediction).toEqual({ title: 'Zorvel Health', body: 'cycle.privateReminder' })
})
