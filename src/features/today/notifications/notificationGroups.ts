/*
 * Splits items of any type by time, reading the instant and the local day of each through the
 * caller's functions.
 */
import { compareInstants, parseInstant } from '@/foundation/dates/instants'

export interface NotificationGroups<Item> {
  today: Item[]
  earlier: Item[]
  scheduled: Item[]
}

/** What has come, newest first and apart for today, and what is still to come, soonest first. */
export function groupNotificationsByDay<Item>(
  items: readonly Item[],
  timeOf: (item: Item) => string,
  now: Date,
  dayOf: (time: string | Date) => string,
): NotificationGroups<Item> {
  const oldestFirst = (left: Item, right: Item) => compareInstants(timeOf(left), timeOf(right))
  const isPast = (item: Item) => parseInstant(timeOf(item)) <= now
  // The filter makes a new array, so sorting leaves the caller's items as they were; swapping the
  // arguments puts the newest first.
  const past = items.filter(isPast).sort((left, right) => oldestFirst(right, left))
  const today = dayOf(now)
  const isToday = (item: Item) => dayOf(timeOf(item)) === today
  return {
    today: past.filter(isToday),
    earlier: past.filter((item) => !isToday(item)),
    scheduled: items.filter((item) => !isPast(item)).sort(oldestFirst),
  }
}
