import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { compareInstants } from '@/foundation/dates/instants'

type Trip = Pick<PlanItem, 'kind' | 'status' | 'scheduledAt'>

/**
 * The plan item that the shopping list is for. The plan reaches back to earlier lists, so it is today's trip or the last
 * before it, or else the next.
 */
export function shoppingTrip<Item extends Trip>(
  items: readonly Item[],
  today: string,
  timeZone: string,
): Item | undefined {
  const trips = items
    .filter(({ kind, status }) => kind === PlanItemKind.Shopping && status !== PlanItemStatus.Cancelled)
    .sort((a, b) => compareInstants(a.scheduledAt, b.scheduledAt))
  return trips.findLast(({ scheduledAt }) => formatZonedDate(scheduledAt, timeZone) <= today) ?? trips[0]
}
