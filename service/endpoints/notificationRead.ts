/*
 * Marks the listed notifications as read and answers with null.
 */
import { z } from 'zod'
import { NotificationReadCommandSchema } from '@/contract/sync/notifications'
import { type Endpoint, write } from '../http/endpoint'
import { markNotificationsRead } from '../notifications/deliveryIntents'

/**
 * Only the ids are picked from the wider command schema, so its other fields are not asked for.
 */
export const notificationRead: Endpoint = {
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
