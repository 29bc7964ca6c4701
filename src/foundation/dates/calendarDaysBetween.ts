import { daysBetween, formatZonedDate } from './dayKeys'
import type { DateValue } from './instants'

/** Whole dates from one instant to a later one in a time zone; none when it is not later. */
export function calendarDaysBetween(later: DateValue, earlier: DateValue, timeZone?: string): number {
  return Math.max(0, daysBetween(formatZonedDate(earlier, timeZone), formatZonedDate(later, timeZone)))
}
