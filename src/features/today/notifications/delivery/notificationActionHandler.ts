/*
 * Turns a tap on a notification into calls on the store and the navigation controller. The
 * activity summary goes straight to the social page; otherwise a start or completion comes first,
 * then the read mark, then the destination, which is left out after a start.
 */
import type { CompanionStore } from '@/app/store/companionStore'
import { paths } from '@/contract/sync/paths'
import type { CompanionNavigationController } from '@/core/navigation/companionNavigationController'
import type { NotificationTap } from './localNotification'
import { activitySummaryNotificationId } from './notificationIdentifiers'
import { notificationNavigation } from '../notificationNavigation'

/** Does what the person has chosen on a notification, and marks it read. */
export class NotificationActionHandler {
  constructor(
    private readonly store: Pick<CompanionStore, 'completePlanItem' | 'markNotificationsRead'>,
    private readonly navigation: Pick<CompanionNavigationController, 'navigate' | 'startPlanItem'>,
  ) {}

  async handle(tap: NotificationTap): Promise<void> {
    const { action, notificationId, planItemId } = tap
    if (notificationId === activitySummaryNotificationId) {
      return this.navigation.navigate({ kind: 'workspace', route: paths.social })
    }
    if (action === 'start' && planItemId) {
      await this.navigation.startPlanItem(planItemId)
      return this.store.markNotificationsRead([notificationId])
    }
    // Awaited before the mark, so a completion that fails leaves the notification unread.
    if (action === 'complete' && planItemId) await this.store.completePlanItem(planItemId)
    // The place opens without waiting for the server to take the mark.
    const marked = this.store.markNotificationsRead([notificationId])
    const destination =
      action === 'discuss'
        ? ({ kind: 'notifications', notificationId, discuss: true } as const)
        : notificationNavigation(tap)
    // Some taps lead nowhere, such as a route without an id; they end with the mark.
    if (destination) await this.navigation.navigate(destination)
    // Awaited last, so a mark that fails still rejects handle().
    await marked
  }
}
