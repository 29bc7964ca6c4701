import { z } from 'zod'
import { NotificationPreferencesSchema, NotificationReadCommandSchema } from '@/contract/sync/notifications'
import { type Endpoint, write } from '../http/endpoint'
import { plansInSnapshot } from '../plans/planSnapshot'
import { keepSentNotifications, markNotificationsRead } from './deliveryIntents'
import { saveNotificationPreferences } from './preferences'

const notificationPreferences: Endpoint = {
  file: 'notification-preferences.php',
  post: write({
    request: z.object({ preferences: NotificationPreferencesSchema }),
    answer: NotificationPreferencesSchema,
    domains: [],
    run(workspace, { preferences }) {
      keepSentNotifications(workspace, plansInSnapshot(workspace))
      saveNotificationPreferences(workspace, preferences)
      return preferences
    },
  }),
}

const notificationRead: Endpoint = {
  file: 'notification_read.php',
  post: write({
    request: NotificationReadCommandSchema.pick({ notificationIds: true }),
    answer: z.null(),
    domains: [],
    run(workspace, { notificationIds }) {
      markNotificationsRead(workspace, notificationIds)
      return null
    },
  }),
}

export const notificationEndpoints: readonly Endpoint[] = [notificationPreferences, notificationRead]
