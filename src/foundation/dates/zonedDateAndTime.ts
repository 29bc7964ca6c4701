import { formatZonedDate, formatZonedTime } from './dayKeys'
import type { DateValue } from './instants'

export interface DateAndTime {
  readonly date: string
  readonly time: string
}

/** What the calendar and the clock of a time zone show at an instant, as date and time fields take it. */
export const zonedDateAndTime = (instant: DateValue, timeZone?: string): DateAndTime => ({
  date: formatZonedDate(instant, timeZone),
  time: formatZonedTime(instant, timeZone),
})
