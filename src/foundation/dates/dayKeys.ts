import { cachedDateTimeFormat } from './formatterCache'
import { isDayKey, noonOf, parseInstant, type DateValue } from './instants'

/** By time zone. Long lists ask so often that looking for the format among all others would take most of the time. */
const dateFormats = new Map<string | undefined, Intl.DateTimeFormat>()

function dateFormatFor(timeZone: string | undefined): Intl.DateTimeFormat {
  const known = dateFormats.get(timeZone)
  if (known) return known
  const format = new Intl.DateTimeFormat('en-GB', { year: 'numeric', month: '2-digit', day: '2-digit', timeZone })
  dateFormats.set(timeZone, format)
  return format
}

/** The calendar date of an instant in a time zone. A bare day stays that day in every zone. */
export function formatZonedDate(instant: DateValue, timeZone?: string): string {
  if (isDayKey(instant)) return instant
  // Its digits and their order are plain: 26/12/2026.
  return dateFormatFor(timeZone).format(parseInstant(instant)).split('/').reverse().join('-')
}

export const formatZonedTime = (instant: DateValue, timeZone?: string): string =>
  cachedDateTimeFormat('en-GB', { hour: '2-digit', minute: '2-digit', hourCycle: 'h23', timeZone }).format(
    parseInstant(instant),
  )

export function addDays(dayKey: string, days: number): string {
  const date = noonOf(dayKey)
  date.setUTCDate(date.getUTCDate() + days)
  return date.toISOString().slice(0, 10)
}

/** The Monday of the week that holds the day. */
export function weekStart(dayKey: string): string {
  const weekday = noonOf(dayKey).getUTCDay() || 7
  return addDays(dayKey, 1 - weekday)
}

/** The first day of a window of so many days that ends on, and holds, the end day. */
export function windowStart(endDayKey: string, days: number): string {
  if (!Number.isInteger(days) || days < 1) throw new Error('Window length must be a positive whole number.')
  return addDays(endDayKey, 1 - days)
}

export function recentDateWindow(instant: DateValue, timeZone?: string, days = 7): { from: string; through: string } {
  const through = formatZonedDate(instant, timeZone)
  return { from: windowStart(through, days), through }
}
