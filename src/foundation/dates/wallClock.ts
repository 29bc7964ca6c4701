import { dayMilliseconds } from './instants'

const clocks = new Map<string, Intl.DateTimeFormat>()

/** The date and the time that clocks in the time zone show: YYYY-MM-DD HH:mm:ss. */
function wallClock(instant: string | number, timezone: string): string {
  // Swedish writes date and time as ISO 8601 does.
  const clock =
    clocks.get(timezone) ??
    new Intl.DateTimeFormat('sv-SE', { timeZone: timezone, dateStyle: 'short', timeStyle: 'medium' })
  clocks.set(timezone, clock)
  return clock.format(new Date(instant))
}

/** Seconds that the clocks of a time zone are ahead of UTC. */
export function zoneOffsetAt(instant: string | number, timezone: string): number {
  const seconds = Math.floor(new Date(instant).getTime() / 1000)
  return Date.parse(`${wallClock(instant, timezone).replace(' ', 'T')}Z`) / 1000 - seconds
}

/** The same instant, to the second, written as the clocks of a time zone show it: 2026-03-05T00:30:00+01:00. */
export function withZoneOffset(instant: string, timezone: string): string {
  const seconds = zoneOffsetAt(instant, timezone)
  const offset = new Date(Math.abs(seconds) * 1000).toISOString().slice(11, 16)
  return `${wallClock(instant, timezone).replace(' ', 'T')}${seconds < 0 ? '-' : '+'}${offset}`
}

/**
 * The instant, in UTC, at which a clock in the time zone shows a date and a time HH:mm: the first one when the clocks
 * go back over it, unless the second is no later than `latest`, and as much after the change when they skip it.
 */
export function instantAt(day: string, time: string, timezone: string, latest = -Infinity): string {
  const wanted = Date.parse(`${day}T${time}:00Z`)
  const withOffsetOf = (other: number) => wanted - zoneOffsetAt(other, timezone) * 1000
  const isShownAt = (instant: number) => wallClock(instant, timezone) === `${day} ${time}:00`
  const [before, after] = [withOffsetOf(wanted - dayMilliseconds), withOffsetOf(wanted + dayMilliseconds)] as const
  return new Date(isShownAt(after) && (!isShownAt(before) || after <= latest) ? after : before).toISOString()
}

/** The instant, in UTC, at which a day begins. */
export const startOfDay = (day: string, timezone: string): string => instantAt(day, '00:00', timezone)

/** The days from the first to the one before the last, as a span of instants. */
export const spanOfDays = (from: string, before: string, timezone: string) => ({
  from: startOfDay(from, timezone),
  before: startOfDay(before, timezone),
})

/** What happened on the days from the first to the one before the last; `at` is in UTC with milliseconds. */
export function entriesBetween<Entry extends { readonly at: string }>(
  entries: readonly Entry[],
  from: string,
  before: string,
  timezone: string,
): Entry[] {
  const span = spanOfDays(from, before, timezone)
  return entries.filter(({ at }) => at >= span.from && at < span.before)
}
