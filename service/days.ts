const formatters = new Map<string, Intl.DateTimeFormat>()

function wallClock(instant: number, timezone: string): number {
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
  return Date.parse(
    `${part['year']}-${part['month']}-${part['day']}T${part['hour']}:${part['minute']}:${part['second']}Z`,
  )
}

/** No clock changes within a quarter of an hour, and months of records fall into few of them. */
const quarterHour = 900_000
const offsets = new Map<string, Map<number, number>>()

/** Milliseconds that the clocks of a time zone are ahead of UTC. */
function offsetAt(instant: number, timezone: string): number {
  let known = offsets.get(timezone)
  if (!known) offsets.set(timezone, (known = new Map()))
  const start = Math.floor(instant / quarterHour) * quarterHour
  let offset = known.get(start)
  if (offset === undefined) known.set(start, (offset = wallClock(start, timezone) - start))
  return offset
}

/** The calendar date, YYYY-MM-DD, of an instant in a time zone. */
export function dayOf(instant: Date | string, timezone: string): string {
  const time = new Date(instant).getTime()
  return new Date(time + offsetAt(time, timezone)).toISOString().slice(0, 10)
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
  for (let look = 0; look < 2; look++) instant = wanted - offsetAt(instant, timezone)
  return new Date(instant).toISOString()
}
