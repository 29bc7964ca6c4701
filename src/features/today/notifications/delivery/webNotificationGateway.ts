/*
 * Keeps reminders in memory and rings them with timers of the page, so closing or reloading the
 * page loses them. Scheduling stores a reminder by id and starts its timer; when that fires, the
 * reminder leaves the map and is shown if permission still holds. A click on the notification
 * brings the window forward and tells the registered listeners.
 */
import { NotificationAction } from '@/contract/sync/notificationVocabulary'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import type { PendingReminder } from '@/core/native/corvaneNotificationSync'
import type { NotificationTap } from './localNotification'
import {
  type NotificationGateway,
  type NotificationPermission,
  notificationPermissionState,
} from './notificationGateway'
import { redactedNotificationCopy } from './redactedNotificationCopy'

/** A browser's timer that is set further ahead fires at once. */
const longestTimer = 2 ** 31 - 1

/**
 * The timer is undefined only between creating the reminder and the first call of wait.
 */
interface WaitingReminder extends PendingReminder {
  timer: ReturnType<typeof setTimeout> | undefined
}

/** Notifications of a browser, for as long as its page is open. */
export class WebNotificationGateway implements NotificationGateway {
  private readonly waiting = new Map<string, WaitingReminder>()
  private readonly listeners = new Set<(tap: NotificationTap) => void>()

  async permissionState(): Promise<NotificationPermission> {
    return this.permission
  }

  async requestPermission(): Promise<NotificationPermission> {
    if (typeof Notification !== 'undefined') await Notification.requestPermission()
    return this.permission
  }

  async prepare(): Promise<void> {
    // A browser needs neither channels nor action types.
  }

  async pending(): Promise<readonly PendingReminder[]> {
    // Copies the public fields, so the timer handle stays inside.
    return [...this.waiting.values()].map(({ id, scheduledFor, canStart }) => ({ id, scheduledFor, canStart }))
  }

  async schedule(intents: readonly DeliveryIntent[], { showDetails }: { showDetails: boolean }): Promise<void> {
    for (const intent of intents) {
      const { id, scheduledFor, actions } = intent
      // Clears an earlier timer for the same id; otherwise the old one would still ring, and at
      // the old time.
      this.forget(id)
      const reminder: WaitingReminder = {
        id,
        scheduledFor,
        canStart: actions.includes(NotificationAction.Start),
        timer: undefined,
      }
      // Stored before the timer starts, so that forget can find the handle that wait keeps writing
      // to this same object.
      this.waiting.set(id, reminder)
      this.wait(reminder, Date.parse(scheduledFor), () => this.show(intent, showDetails))
    }
  }

  async cancel(intentIds: readonly string[]): Promise<void> {
    for (const id of intentIds) this.forget(id)
  }

  listenForActions(onAction: (tap: NotificationTap) => void): () => void {
    this.listeners.add(onAction)
    return () => void this.listeners.delete(onAction)
  }

  private get permission(): NotificationPermission {
    if (typeof Notification === 'undefined') return 'denied'
    const { permission } = Notification
    return notificationPermissionState({ display: permission === 'default' ? 'prompt' : permission })
  }

  /**
   * A moment already past rings with no delay. One 30 days ahead is 2,592,000,000 ms away, so a
   * first timer runs for 2,147,483,647 ms and a second for about the remaining 444,516,353. The
   * time left is taken from the clock on each round, so lateness does not add up.
   */
  private wait(reminder: WaitingReminder, at: number, ring: () => void): void {
    const left = Math.max(0, at - Date.now())
    reminder.timer =
      left > longestTimer
        ? setTimeout(() => this.wait(reminder, at, ring), longestTimer)
        : setTimeout(() => {
            // Removed before ringing, so a reminder that has rung is no longer listed as pending,
            // even if it could not be shown.
            this.waiting.delete(reminder.id)
            ring()
          }, left)
  }

  private forget(id: string): void {
    clearTimeout(this.waiting.get(id)?.timer)
    this.waiting.delete(id)
  }

  private show(intent: DeliveryIntent, showDetails: boolean): void {
    // Checked at the moment of ringing, because the permission may have been withdrawn since
    // scheduling.
    if (this.permission !== 'granted') return
    const { id, kind, fact, planItemId, destination } = intent
    const { title, body } = showDetails ? intent : redactedNotificationCopy(kind, fact?.topic)
    let notification: Notification
    try {
      // The id as tag makes a second notification of the same reminder replace the first.
      notification = new Notification(title, { body, tag: id })
    } catch {
      // The browsers of phones give the permission, but let no page show a notification.
      return
    }
    notification.addEventListener('click', () => {
      window.focus()
      for (const listener of this.listeners) listener({ action: 'open', notificationId: id, planItemId, destination })
    })
  }
}
