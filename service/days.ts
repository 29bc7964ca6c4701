const quarterHour = 900_000
const zones = new Map<string, { readonly clock: Intl.DateTimeFormat; readonly days: Map<number, string> }>()

function zoneNamed(timezone: string) {
  let zone = zones.get(timezone)
  if (!zone) {
    // Swedish writes date and time as ISO 8601 does.
    const clock = new Intl.DateTimeFormat('sv-SE', { timeZone: timezone, dateStyle: 'short', timeStyle: 'medium' })
    zone = { clock, days: new Map() }
    zones.set(timezone, zone)
  }
  return zone
}

/** The date and the time that clocks in the time zone show: YYYY-MM-DD HH:mm:ss. */
const wallClock = (instant: string | number, timezone: string): string =>
  zoneNamed(timezone).clock.format(new Date(instant))

/** Seconds that the clocks of a time zone are ahead of UTC. */
export function zoneOffsetAt(instant: string | number, timezone: string): number {
  const seconds = Math.floor(new Date(instant).getTime() / 1000)
  return Date.parse(`${wallClock(instant, timezone).replace(' ', 'T')}Z`) / 1000 - seconds
}

/** The calendar date, YYYY-MM-DD, of an instant in a time zone. */
export function dayOf(instant: Date | string, timezone: string): string {
  const { days } = zoneNamed(timezone)
  // To ask a clock takes long, and days begin at a full quarter of an hour everywhere.
  const quarter = Math.floor(new Date(instant).getTime() / quarterHour)
  const day = days.get(quarter) ?? wallClock(quarter * quarterHour, timezone).slice(0, 10)
  days.set(quarter, day)
  return day
}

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

/** The first day of the week that a day lies in. */
export const mondayOf = (day: string): string => addDays(day, 1 - weekdayOf(day))

export const firstOfMonth = (day: string): string => `${day.slice(0, 7)}-01`
export const lastOfMonth = (day: string): string => addDays(firstOfMonth(addDays(firstOfMonth(day), 31)), -1)

/**
 * The instant, in UTC, at which a clock in the time zone shows a date and a time HH:mm: the first one when the clocks
 * go back over it, and as much after the change when they skip it.
 */
export function instantAt(day: string, time: string, timezone: string): string {
  const wanted = Date.parse(`${day}T${time}:00Z`)
  const withOffsetOf = (other: number) => wanted - zoneOffsetAt(other, timezone) * 1000
  const isShownAt = (instant: number) => wallClock(instant, timezone) === `${day} ${time}:00`
  const [before, after] = [withOffsetOf(wanted - dayLength), withOffsetOf(wanted + dayLength)] as const
  return new Date(!isShownAt(before) && isShownAt(after) ? after : before).toISOString()
}

/** The instant, in UTC, at which a day begins. */
export const startOfDay = (day: string, timezone: string): string => instantAt(day, '00:00', timezone)

/** The days from the first to the one before the last, as a span of instants. */
export const spanOfDays = (from: string, before: string, timezone: string) => ({
  from: startOfDay(from, timezone),
  before: startOfDay(before, timezone),
})

/** What happened on the days from the first to the one before the last. */
export function entriesBetween<Entry extends { readonly at: string }>(
  entries: readonly Entry[],
  from: string,
  before: string,
  timezone: string,
): Entry[] {
  const span = spanOfDays(from, before, timezone)
  return entries.filter(({ at }) => at >= span.from && at < span.before)
}
