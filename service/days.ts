const clocks = new Map<string, Intl.DateTimeFormat>()

/** The date and the time that clocks in the time zone show: YYYY-MM-DD HH:mm:ss. */
function wallClock(instant: Date | string | number, timezone: string): string {
  let clock = clocks.get(timezone)
  if (!clock) {
    // Swedish writes both as ISO 8601 does.
    clock = new Intl.DateTimeFormat('sv-SE', { timeZone: timezone, dateStyle: 'short', timeStyle: 'medium' })
    clocks.set(timezone, clock)
  }
  return clock.format(new Date(instant))
}

/** Seconds that the clocks of a time zone are ahead of UTC. */
export function zoneOffsetAt(instant: string | number, timezone: string): number {
  const seconds = Math.floor(new Date(instant).getTime() / 1000)
  return Date.parse(`${wallClock(instant, timezone).replace(' ', 'T')}Z`) / 1000 - seconds
}

/** The calendar date, YYYY-MM-DD, of an instant in a time zone. */
export const dayOf = (instant: Date | string, timezone: string): string => wallClock(instant, timezone).slice(0, 10)

const dayLength = 86_400_000

export function addDays(day: string, count: number): string {
  return new Date(Date.parse(`${day}T00:00:00Z`) + count * dayLength).toISOString().slice(0, 10)
}

export function daysBetween(from: string, to: string): number {
  return Math.round((Date.parse(`${to}T00:00:00Z`) - Date.parse(`${from}T00:00:00Z`)) / dayLength)
}

/** 1 Monday to 7 Sunday. */
export function weekdayOf(day: string): number {
  return new Date(`${day}T00:00:00Z`).getUTCDay() || 7
}

/**
 * The instant, in UTC, at which a clock in the time zone shows a date and a time HH:mm: the first one when the clocks
 * go back over it, and as much after the change when they skip it.
 */
export function instantAt(day: string, time: string, timezone: string): string {
  const wanted = Date.parse(`${day}T${time}:00Z`)
  const [before = 0, after = 0] = [-dayLength, dayLength].map((way) => zoneOffsetAt(wanted + way, timezone) * 1000)
  const isChanged = zoneOffsetAt(wanted - before, timezone) * 1000 !== before
  const isShown = zoneOffsetAt(wanted - after, timezone) * 1000 === after
  return new Date(wanted - (isChanged && isShown ? after : before)).toISOString()
}
