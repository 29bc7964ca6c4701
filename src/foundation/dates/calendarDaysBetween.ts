import { formatZonedDate } from './dayKeys'
import type { DateValue } from './instants'

const dayMilliseconds = 86_400_000

/** Whole dates from one instant to a later one in a time zone; none when it is not later. */
export function calendarDaysBetween(later: DateValue, earlier: DateValue, timeZone?: string): number {
  const midnight = (instant: DateValue) => Date.parse(`${formatZonedDate(instant, timeZone)}T00:00:00Z`)
  return Math.max(0, Math.round((midnight(later) - midnight(earlier)) / dayMilliseconds))
}
