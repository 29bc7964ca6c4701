/*
 * Times one reconciliation of 500 reminders whose times have all moved. A single reconciler serves
 * the timed calls, so each call meets whatever the one before left behind. Building the list is
 * part of what is timed.
 */
import type { DeliveryIntent, NotificationPreferences } from '@/contract/sync/notifications'
import { ReminderReconciler } from '@/features/today/notifications/delivery/reminderReconciler'
import { WebNotificationGateway } from '@/features/today/notifications/delivery/webNotificationGateway'
import { type Cost, timeOf } from '../cost'

const preferences: NotificationPreferences = {
  enabled: true,
  food: true,
  movement: true,
  care: true,
  checkIn: true,
  quietHoursStart: '22:00',
  quietHoursEnd: '07:00',
  weekReviewWeekday: 1,
  weekReviewTime: '08:00',
}

/**
 * Ids come from the index alone, so a later start gives the same reminders at new times. They lie
 * an hour apart: the last is 499 hours, almost 21 days, after the first.
 */
const remindersFrom = (start: number): DeliveryIntent[] =>
  Array.from({ length: 500 }, (_, index) => ({
    id: `reminder-${index}`,
    kind: 'pre_event_cue',
    planItemId: String(index),
    scheduledFor: new Date(start + index * 3_600_000).toISOString(),
    title: 'Porridge with berries',
    body: 'Ready in ten minutes',
    privacy: 'redacted_default',
    actions: ['open', 'complete'],
    readAt: null,
    destination: { kind: 'plan-item', id: String(index) },
  }))

export default async function (): Promise<Cost> {
  const reconciler = new ReminderReconciler(new WebNotificationGateway())
  // Stays fixed while the start moves on a minute with each call, so even the first reminder lies
  // ahead of it.
  const now = new Date()
  let start = now.getTime()
  // Each time all of them have moved.
  const reconcile = () =>
    reconciler.reconcile({
      intents: remindersFrom((start += 60_000)),
      preferences,
      permission: 'granted',
      showDetails: false,
      now,
      serverTime: now.toISOString(),
    })
  return { what: 'Reconciling 500 reminders', value: await timeOf(reconcile), unit: 'ms', aim: 50 }
}
