/*
 * Lets a person save their notification preferences and mark notifications as read.
 */
import { operations } from '@/contract/operations/operations'
import { withOthersChanges } from '@/contract/sync/withOthersChanges'
import { answering, type Endpoint } from '../http/endpoint'
import { plansInSnapshot } from '../plans/planSnapshot'
import { keepSentNotifications, markNotificationsRead } from './deliveryIntents'
import { notificationPreferences, saveNotificationPreferences } from './preferences'

export const notificationEndpoints: readonly Endpoint[] = [
  answering(operations.saveNotificationPreferences, {
    domains: [],
    run(workspace, { preferences: sent, replaces }) {
      const preferences = withOthersChanges(notificationPreferences(workspace), sent, replaces)
      // Has to come before saving, as it plans by the stored preferences. If they were saved first
      // and switched notifications off, those already due would be passed over instead of kept.
      keepSentNotifications(workspace, plansInSnapshot(workspace))
      saveNotificationPreferences(workspace, preferences)
      return preferences
    },
  }),
  answering(operations.markNotificationsRead, {
    domains: [],
    run(workspace, { notificationIds }) {
      markNotificationsRead(workspace, notificationIds)
      return null
    },
  }),
]
