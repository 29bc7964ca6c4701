import { cachedDateTimeFormat } from './formatterCache'
import { dayMilliseconds, isDayKey, noonOf, parseInstant, type DateValue } from './instants'

const quarterHour = 900_000
/** Since then, days begin at a full quarter of an hour in every zone. */
const firstCachedTime = Date.UTC(1980, 0)
const mostCachedQuarters = 20_000

interface ZoneCalendar {
  readonly format: Intl.DateTimeFormat
  readonly dayByQuarter: Map<number, string>
}

/** By time zone. Long lists ask so often that formatting each instant would take most of their time. */
const calendars = new Map<string | undefined, ZoneCalendar>()

function calendarOf(timeZone: string | undefined): ZoneCalendar {
  const known = calendars.get(timeZone)
  if (known) return known
  const format = new Intl.DateTimeFormat('en-GB', { year: 'numeric', month: '2-digit', day: '2-digit', timeZone })
  const calendar = { format, dayByQuarter: new Map() }
  calendars.set(timeZone, calendar)
  return calendar
}

/** The calendar date of an instant in a time zone. A bare day stays that day in every zone. */
export function formatZonedDate(instant: DateValue, timeZone?: string): string {
  if (isDayKey(instant)) return instant
  const { format, dayByQuarter } = calendarOf(timeZone)
  const time = parseInstant(instant).getTime()
  const quarter = Math.floor(time / quarterHour)
  const cached = dayByQuarter.get(quarter)
  if (cached) return cached
  // Its digits and their order are plain: 26/12/2026.
  const day = format.format(time).split('/').reverse().join('-')
  if (dayByQuarter.size === mostCachedQuarters) dayByQuarter.clear()
  if (time >= firstCachedTime) dayByQuarter.set(quarter, day)
  return day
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

/** Negative when the second day is the earlier one. */
export const daysBetween = (from: string, to: string): number =>
  Math.round((noonOf(to).getTime() - noonOf(from).getTime()) / dayMilliseconds)

/** 1 Monday to 7 Sunday. */
export const weekdayOf = (dayKey: string): number => noonOf(dayKey).getUTCDay() || 7

/** The Monday of the week that holds the day. */
export const weekStart = (dayKey: string): string => addDays(dayKey, 1 - weekdayOf(dayKey))

export const firstOfMonth = (dayKey: string): string => `${dayKey.slice(0, 7)}-01`
export const lastOfMonth = (dayKey: string): string => addDays(firstOfMonth(addDays(firstOfMonth(dayKey), 31)), -1)

/** The first day of a window of so many days that ends on, and holds, the end day. */
export function windowStart(endDayKey: string, days: number): string {
  if (!Number.isInteger(days) || days < 1) throw new Error('Window length must be a positive whole number.')
  return addDays(endDayKey, 1 - days)
}

/** So many days up to and with the last, the oldest first. */
export const daysEnding = (lastDayKey: string, days: number): string[] =>
  Array.from({ length: days }, (_, index) => addDays(lastDayKey, index + 1 - days))

export function recentDateWindow(instant: DateValue, timeZone?: string, days = 7): { from: string; through: string } {
  const through = formatZonedDate(instant, timeZone)
  return { from: windowStart(through, days), through }
}
