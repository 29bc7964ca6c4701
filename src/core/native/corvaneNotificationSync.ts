import type { LocalNotificationSchema } from '@capacitor/local-notifications'
import { registerPlugin } from '@capacitor/core'
import type { NotificationPreferences, ReminderFeed } from '@/contract/sync/notifications'
import type { DeviceCredential } from '@/core/account/deviceCredential'

interface ForDevice {
  credential: DeviceCredential
}

export interface PendingReminder {
  /** The delivery intent's id. */
  id: string
  scheduledFor: string | null
  canStart: boolean
}

/** The phone's own scheduler, which keeps reminders coming while the app is closed. */
export interface NotificationSyncPlugin {
  /** The texts to show, by notification kind, while the details stay private. */
  configure(options: ForDevice & { copies: Record<string, { title: string; body: string }> }): Promise<void>
  reconcile(
    options: ForDevice & { feed: ReminderFeed; showDetails: boolean },
  ): Promise<{ scheduled: number; cancelled: number }>
  /** The preferences changed, but the new plan could not be read. */
  invalidate(options: ForDevice & { preferences: NotificationPreferences }): Promise<void>
  openSettings(): Promise<void>
  pending(options: ForDevice): Promise<{ notifications: PendingReminder[] }>
  schedule(options: ForDevice & { notifications: LocalNotificationSchema[] }): Promise<void>
  /** By the ids of the delivery intents. */
  cancel(options: ForDevice & { ids: string[] }): Promise<void>
}

export const CorvaneNotificationSync = registerPlugin<NotificationSyncPlugin>('CorvaneNotificationSync')
