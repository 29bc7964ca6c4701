import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'
import { dismissedNotificationSetupKeys } from './dismissedNotificationSetupKeys'

export interface NotificationSetupSituation {
  readonly enabled: boolean
  readonly deliveryFailed: boolean
  readonly hasUpcomingReminder: boolean
  readonly permission: 'granted' | 'denied' | 'prompt'
  readonly compact: boolean
}

/** Decides whether to ask for reminders to be turned on, and remembers that the person has put the question away. */
export class NotificationSetupDismissal {
  readonly key: string | undefined
  dismissed: boolean

  constructor(
    scope: string | undefined,
    private readonly storage: DeviceStorage | undefined,
  ) {
    this.key = scope && `corvane:notification-setup-dismissed:${scope}`
    this.dismissed = this.key !== undefined && (dismissedNotificationSetupKeys.has(this.key) || this.isStored(this.key))
  }

  static forBrowser(scope: string | undefined): NotificationSetupDismissal {
    return new NotificationSetupDismissal(scope, deviceStorage())
  }

  show({ enabled, deliveryFailed, hasUpcomingReminder, permission, compact }: NotificationSetupSituation): boolean {
    if (deliveryFailed) return true
    return enabled && hasUpcomingReminder && permission !== 'granted' && !(compact && this.dismissed)
  }

  dismiss(): void {
    this.dismissed = true
    if (!this.key) return
    dismissedNotificationSetupKeys.add(this.key)
    try {
      this.storage?.setItem(this.key, 'true')
    } catch {
      // It then stays away until the page is left.
    }
  }

  private isStored(key: string): boolean {
    try {
      return this.storage?.getItem(key) === 'true'
    } catch {
      return false
    }
  }
}
