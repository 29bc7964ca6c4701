import { cachedDateTimeFormat } from './formatterCache'
import { isDayKey, noonOf, parseInstant, type DateValue } from './instants'

// The digits and the order of this language are plain: 26/12/2026 and 08:05.
const zonedText = (instant: DateValue, options: Intl.DateTimeFormatOptions): string =>
  cachedDateTimeFormat('en-GB', options).format(parseInstant(instant))

/** The calendar date of an instant in a time zone. A bare day stays that day in every zone. */
export function formatZonedDate(instant: DateValue, timeZone?: string): string {
  if (isDayKey(instant)) return instant
  const text = zonedText(instant, { year: 'numeric', month: '2-digit', day: '2-digit', timeZone })
  return text.split('/').reverse().join('-')
}

export const formatZonedTime = (instant: DateValue, timeZone?: string): string =>
  zonedText(instant, { hour: '2-digit', minute: '2-digit', hourCycle: 'h23', timeZone })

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
