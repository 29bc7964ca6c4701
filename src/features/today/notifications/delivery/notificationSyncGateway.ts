/*
 * Sends scheduling, cancelling and listing to the native plugin in place of the inherited
 * versions, and adds reconciling, invalidating and opening the settings. The account's credential
 * goes with each call except the one that opens the settings. Both ways of handing over reminders,
 * reconcile and schedule, prepare first, so the plugin is configured before it receives them.
 */
import type { DeliveryIntent, NotificationPreferences, ReminderFeed } from '@/contract/sync/notifications'
import type { DeviceCredential } from '@/core/account/deviceCredential'
import { CorvaneNotificationSync, type PendingReminder } from '@/core/native/corvaneNotificationSync'
import { localNotificationFromIntent } from './localNotification'
import { LocalNotificationGateway } from './localNotificationGateway'
import type { ReminderChanges } from './notificationGateway'
import { nativeReminderCopies } from './redactedNotificationCopy'

/** Hands the whole plan to the phone's own scheduler, which also works while the app is closed. */
export class NotificationSyncGateway extends LocalNotificationGateway {
  constructor(private readonly credential: DeviceCredential) {
    super()
  }

  /**
   * The inherited preparation comes first, then the plugin gets the credential and the redacted
   * texts. As this runs again before each reconcile and each non-empty schedule, a change of
   * language reaches the plugin with the next of them.
   */
  override async prepare(): Promise<void> {
    await super.prepare()
    await CorvaneNotificationSync.configure({ credential: this.credential, copies: nativeReminderCopies() })
  }

  async reconcile(feed: ReminderFeed, { showDetails }: { showDetails: boolean }): Promise<ReminderChanges> {
    await this.prepare()
    return CorvaneNotificationSync.reconcile({ credential: this.credential, feed, showDetails })
  }

  async invalidate(preferences: NotificationPreferences): Promise<void> {
    await CorvaneNotificationSync.invalidate({ credential: this.credential, preferences })
  }

  async openSettings(): Promise<void> {
    await CorvaneNotificationSync.openSettings()
  }

  override async pending(): Promise<readonly PendingReminder[]> {
    const { notifications } = await CorvaneNotificationSync.pending({ credential: this.credential })
    return notifications
  }

  /**
   * An empty list returns before prepare, so it costs no native call. Each intent becomes a local
   * notification under the given showDetails.
   */
  override async schedule(intents: readonly DeliveryIntent[], options: { showDetails: boolean }): Promise<void> {
    if (intents.length === 0) return
    await this.prepare()
    const notifications = intents.map((intent) => localNotificationFromIntent(intent, options))
    await CorvaneNotificationSync.schedule({ credential: this.credential, notifications })
  }

  override async cancel(intentIds: readonly string[]): Promise<void> {
    if (intentIds.length === 0) return
    await CorvaneNotificationSync.cancel({ credential: this.credential, ids: [...intentIds] })
  }
}
