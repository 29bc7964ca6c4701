import type { PermissionStatus } from '@capacitor/local-notifications'
import type { DeliveryIntent, NotificationPreferences, ReminderFeed } from '@/contract/sync/notifications'
import type { PendingReminder } from '@/core/native/corvaneNotificationSync'
import type { NotificationTap } from './localNotification'

export type NotificationPermission = 'granted' | 'denied' | 'prompt'

export const notificationPermissionState = ({ display }: PermissionStatus): NotificationPermission =>
  display === 'granted' || display === 'denied' ? display : 'prompt'

export interface ReminderChanges {
  readonly scheduled: number
  readonly cancelled: number
}

/** The app's only way to the notifications of the device. */
export interface NotificationGateway {
  permissionState(): Promise<NotificationPermission>
  requestPermission(): Promise<NotificationPermission>
  /** Makes what notifications refer to exist on the device. */
  prepare(): Promise<void>
  pending(): Promise<readonly PendingReminder[]>
  /** A reminder that is scheduled already is replaced. */
  schedule(intents: readonly DeliveryIntent[], options: { showDetails: boolean }): Promise<void>
  cancel(intentIds: readonly string[]): Promise<void>
  /** Returns a function that stops listening. */
  listenForActions(onAction: (tap: NotificationTap) => void, onWorkout?: () => void): () => void
  /** Only where the device keeps the reminders in line by itself. */
  reconcile?(feed: ReminderFeed, options: { showDetails: boolean }): Promise<ReminderChanges>
  /** Tells the device of saved preferences whose plan could not be read. */
  invalidate?(preferences: NotificationPreferences): Promise<void>
  openSettings?(): Promise<void>
}
