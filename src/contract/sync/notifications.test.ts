/*
 * These tests cover the routes built from notification keys and the limits on delivery intents and
 * reminder settings. The schema cases lay one change over a valid object, so a refusal can be
 * traced to that field.
 */
import { describe, expect, it } from 'vitest'
import { exerciseDetailPath, movementSessionPath, socialSessionPath } from './notificationVocabulary'
import { DeliveryIntentSchema, NotificationPreferencesSchema } from './notifications'

describe('the routes of notification destinations', () => {
  // The rows cover a space that needs encoding, a key without a second piece, a third piece that
  // is ignored and an ampersand inside an id.
  it.each([
    [exerciseDetailPath('running:lap 2'), '/exercises/running?detail=lap%202'],
    [exerciseDetailPath('running'), '/exercises/running?detail='],
    [socialSessionPath('anna:17:x'), '/movement?section=sessions&profile=anna&occurrence=17'],
    [movementSessionPath('a&b'), '/movement?section=sessions&session=a%26b'],
  ])('%s', (path, expected) => {
    expect(path).toBe(expected)
  })
})

it('refuses an intent that hides nothing or offers no action', () => {
  const intent = {
    id: '1',
    kind: 'check_in',
    planItemId: null,
    scheduledFor: '2026-03-02T08:00:00Z',
    title: 'How are you?',
    body: 'A short question',
    privacy: 'redacted_default',
    actions: ['open'],
    readAt: null,
    destination: { kind: 'cycle', id: null },
  }
  const accepts = (change: object) => DeliveryIntentSchema.safeParse({ ...intent, ...change }).success
  expect(accepts({})).toBe(true)
  expect(accepts({ privacy: 'public' })).toBe(false)
  expect(accepts({ actions: [] })).toBe(false)
  // Each of the three actions is known, so it is their number that makes the intent fail.
  expect(accepts({ actions: ['open', 'start', 'complete'] })).toBe(false)
})

it('keeps reminder settings within a week, a day and a clock', () => {
  const preferences = {
    enabled: true,
    food: true,
    movement: true,
    care: true,
    quietHoursStart: '22:00',
    quietHoursEnd: '07:00',
    weekReviewWeekday: 7,
    weekReviewTime: '18:00',
    checkIn: true,
  }
  const accepts = (change: object) => NotificationPreferencesSchema.safeParse({ ...preferences, ...change }).success
  // An offset may be negative, and a full day of 1440 minutes is still allowed; 1441 is one minute
  // too far.
  expect(accepts({ planReminderOffsetMinutes: -1440 })).toBe(true)
  expect(accepts({ planReminderOffsetMinutes: 1441 })).toBe(false)
  expect(accepts({ weekReviewWeekday: 0 })).toBe(false)
  // The hour needs two digits, so 7:00 is refused although 07:00 passes.
  expect(accepts({ quietHoursEnd: '7:00' })).toBe(false)
})
