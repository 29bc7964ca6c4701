/*
 * Saves the person's notification preferences and answers with them as sent.
 */
import { z } from 'zod'
import { NotificationPreferencesSchema } from '@/contract/sync/notifications'
import { type Endpoint, write } from '../http/endpoint'
import { keepSentNotifications } from '../notifications/deliveryIntents'
import { saveNotificationPreferences } from '../notifications/preferences'
import { plansInSnapshot } from '../plans/planSnapshot'

export const notificationPreferences: Endpoint = {
  file: 'notification-preferences.php',
  post: write({
    request: z.object({ preferences: NotificationPreferencesSchema }),
    answer: NotificationPreferencesSchema,
    domains: [],
    run(workspace, { preferences }) {
      // Runs while the old preferences still stand. Saving first would let the new ones bear on
      // what counts as already sent.
      keepSentNotifications(workspace, plansInSnapshot(workspace))
      saveNotificationPreferences(workspace, preferences)
      return preferences
    },
  }),
}
