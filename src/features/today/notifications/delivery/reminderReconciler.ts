/*
 * Compares the reminders wanted by the account with those pending on the device and makes only the
 * changes needed. A gateway that can reconcile by itself gets the full feed, provided the server's
 * time is known. Otherwise the difference is worked out here, stale reminders are cancelled and
 * new or moved ones scheduled. Either way the caller gets the counts of both.
 */
import { NotificationAction } from '@/contract/sync/notificationVocabulary'
import type { DeliveryIntent, NotificationPreferences } from '@/contract/sync/notifications'
import type { PendingReminder } from '@/core/native/corvaneNotificationSync'
import { compareInstants } from '@/foundation/dates/instants'
import type { NotificationGateway, NotificationPermission, ReminderChanges } from './notificationGateway'

export const testReminderPrefix = 'test:'

export interface ReminderPlan {
  readonly intents: readonly DeliveryIntent[]
  readonly preferences: NotificationPreferences
  readonly permission: NotificationPermission
  readonly showDetails: boolean
  readonly now: Date
  readonly serverTime: string | null
}

/**
 * A reminder counts as unchanged when its moment and its start action both match. One with no
 * known moment never matches and is scheduled again.
 */
const isScheduledAs = (intent: DeliveryIntent, reminder: PendingReminder | undefined): boolean =>
  reminder !== undefined &&
  reminder.scheduledFor !== null &&
  compareInstants(reminder.scheduledFor, intent.scheduledFor) === 0 &&
  reminder.canStart === intent.actions.includes(NotificationAction.Start)

/** Brings what the device has scheduled in line with the account's reminders. */
export class ReminderReconciler {
  constructor(private readonly gateway: NotificationGateway) {}

  async reconcile(plan: ReminderPlan): Promise<ReminderChanges> {
    const { intents, preferences, permission, showDetails, now, serverTime } = plan
    if (this.gateway.reconcile && serverTime !== null) {
      const feed = {
        contractVersion: 1 as const,
        serverTime,
        deliveryIntents: [...intents],
        notificationPreferences: preferences,
      }
      return this.gateway.reconcile(feed, { showDetails })
    }

    const pending = new Map((await this.gateway.pending()).map((reminder) => [reminder.id, reminder]))
    // Without permission, or with reminders switched off, nothing is eligible, so the pending
    // reminders are cancelled. Waiting tests depend on the permission but not on the preference.
    const isAllowed = permission === 'granted'
    const eligible =
      isAllowed && preferences.enabled
        ? intents.filter(({ scheduledFor }) => compareInstants(scheduledFor, now) > 0)
        : []
    const kept = new Set(eligible.map(({ id }) => id))
    // A test belongs to no plan: it stays until its moment, which is seconds away.
    const isWaitingTest = ({ id, scheduledFor }: PendingReminder) =>
      isAllowed && id.startsWith(testReminderPrefix) && scheduledFor !== null && compareInstants(scheduledFor, now) > 0

    // With a and b pending and a plan of b at a new time plus c, a is cancelled while b and c are
    // scheduled. A moved reminder is not cancelled first; scheduling under the same id has to
    // replace it.
    const cancelled = [...pending.values()].filter((reminder) => !kept.has(reminder.id) && !isWaitingTest(reminder))
    const scheduled = eligible.filter((intent) => !isScheduledAs(intent, pending.get(intent.id)))
    await this.gateway.cancel(cancelled.map(({ id }) => id))
    await this.gateway.schedule(scheduled, { showDetails })
    return { scheduled: scheduled.length, cancelled: cancelled.length }
  }
}
