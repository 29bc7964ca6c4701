/*
 * Chooses the notification gateway by platform: the web one outside a native app, otherwise one of
 * two native ones.
 */
import { Capacitor } from '@capacitor/core'
import type { DeviceCredential } from '@/core/account/deviceCredential'
import { isAndroidPlatform } from '@/core/native/platform'
import { LocalNotificationGateway } from './localNotificationGateway'
import type { NotificationGateway } from './notificationGateway'
import { NotificationSyncGateway } from './notificationSyncGateway'
import { WebNotificationGateway } from './webNotificationGateway'

export function chooseNotificationGateway(credential: DeviceCredential | null): NotificationGateway {
  if (!Capacitor.isNativePlatform()) return new WebNotificationGateway()
  // The sync gateway needs a credential, so Android without one uses local notifications, as other
  // native platforms do.
  return credential && isAndroidPlatform() ? new NotificationSyncGateway(credential) : new LocalNotificationGateway()
}
