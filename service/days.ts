const formatters = new Map<string, Intl.DateTimeFormat>()

function localParts(instant: number, timezone: string): { day: string; asUtc: number } {
  let formatter = formatters.get(timezone)
  if (!formatter) {
    formatter = new Intl.DateTimeFormat('en-GB', {
      timeZone: timezone,
      calendar: 'gregory',
      numberingSystem: 'latn',
      hourCycle: 'h23',
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      second: '2-digit',
    })
    formatters.set(timezone, formatter)
  }
  const part = Object.fromEntries(formatter.formatToParts(instant).map(({ type, value }) => [type, value]))
  const day = `${part['year']}-${part['month']}-${part['day']}`
  return { day, asUtc: Date.parse(`${day}T${part['hour']}:${part['minute']}:${part['second']}Z`) }
}

/** The calendar date, YYYY-MM-DD, of an instant in a time zone. */
export function dayOf(instant: Date | string, timezone: string): string {
  return localParts(new Date(instant).getTime(), timezone).day
}

export function addDays(day: string, count: number): string {
  return new Date(Date.parse(`${day}T00:00:00Z`) + count * 86_400_000).toISOString().slice(0, 10)
}

export function daysBetween(from: string, to: string): number {
  return Math.round((Date.parse(`${to}T00:00:00Z`) - Date.parse(`${from}T00:00:00Z`)) / 86_400_000)
}

/** 1 Monday to 7 Sunday. */
export function weekdayOf(day: string): number {
  return new Date(`${day}T00:00:00Z`).getUTCDay() || 7
}

/** The instant, in UTC, at which a clock in the time zone shows a date and a time HH:mm. */
export function instantAt(day: string, time: string, timezone: string): string {
  const wanted = Date.parse(`${day}T${time}:00Z`)
  let instant = wanted
  // The offset at the first guess can be that of the other side of a clock change; the second look settles it.
  for (let look = 0; look < 2; look++) instant += wanted - localParts(instant, timezone).asUtc
  return new Date(instant).toISOString()
}
