import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { plansInSnapshot } from '../plans/planSnapshot'
import { keepSentNotifications, markNotificationsRead } from './deliveryIntents'
import { saveNotificationPreferences } from './preferences'

export const notificationEndpoints: readonly Endpoint[] = [
  answering(operations.saveNotificationPreferences, {
    domains: [],
    run(workspace, { preferences }) {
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
