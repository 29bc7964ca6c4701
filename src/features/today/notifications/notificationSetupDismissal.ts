import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'
import { storedText, type StoredValue } from '@/foundation/storage/storedValue'

/** The reminder prompts put away in this page's life; it holds where nothing can be stored. */
export const dismissedNotificationSetupKeys = new Set<string>()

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
  private readonly stored: StoredValue<string>

  constructor(scope: string | undefined, storage: DeviceStorage | undefined) {
    this.key = scope && `corvane:notification-setup-dismissed:${scope}`
    this.stored = storedText(this.key, () => storage)
    this.dismissed =
      this.key !== undefined && (dismissedNotificationSetupKeys.has(this.key) || this.stored.read() === 'true')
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
    this.stored.write('true')
  }
}
