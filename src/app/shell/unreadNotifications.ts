import type { DeliveryIntent } from '@/contract/sync/notifications'
import { compareInstants } from '@/foundation/dates/instants'

/** Whether a notification that is already due was not read. The later of both clocks counts. */
export function hasUnreadNotifications(
  {
    deliveryIntents,
    serverTime,
  }: { deliveryIntents: readonly Pick<DeliveryIntent, 'readAt' | 'scheduledFor'>[]; serverTime: string },
  now: number,
): boolean {
  const reached = compareInstants(serverTime, now) > 0 ? serverTime : now
  return deliveryIntents.some(
    ({ readAt, scheduledFor }) => readAt === null && compareInstants(scheduledFor, reached) <= 0,
  )
}
