/** A point in time as a date, as epoch milliseconds or as text; a text may also be a bare day key. */
export type DateValue = Date | number | string

/** 24 hours. Where the clocks change, a day of the calendar is longer or shorter: `addDays` counts those. */
export const dayMilliseconds = 86_400_000

const dayKeyForm = /^\d{4}-\d{2}-\d{2}$/
const serverTimestamp = /^(\d{4}-\d{2}-\d{2}) (\d{2}:\d{2}:\d{2})$/

/** The day at 12:00 UTC; an invalid date for anything but a day of the calendar. */
export function noonOf(dayKey: string): Date {
  const noon = new Date(`${dayKey}T12:00:00Z`)
  // The platform reads 30 February as 1 March.
  const exists = !Number.isNaN(noon.getTime()) && noon.toISOString().slice(0, 10) === dayKey
  return exists ? noon : new Date(Number.NaN)
}

export const isDayKey = (value: unknown): value is string =>
  typeof value === 'string' && dayKeyForm.test(value) && !Number.isNaN(noonOf(value).getTime())

export function parseInstant(value: DateValue): Date {
  if (value instanceof Date) return value
  if (typeof value === 'string') {
    if (dayKeyForm.test(value)) return new Date(isDayKey(value) ? `${value}T12:00:00` : Number.NaN)
    const [, day, time] = serverTimestamp.exec(value) ?? []
    if (day !== undefined) return new Date(`${day}T${time}Z`)
  }
  return new Date(value)
}

export const minutesAfter = (instant: string, minutes: number): string =>
  new Date(Date.parse(instant) + minutes * 60_000).toISOString()

export const minutesBetween = (from: string, to: string): number => (Date.parse(to) - Date.parse(from)) / 60_000

function sortTime(value: DateValue): number {
  const time = parseInstant(value).getTime()
  return Number.isNaN(time) ? Number.NEGATIVE_INFINITY : time
}

/** For sorting, oldest first; a time that cannot be read counts as the oldest. */
export const compareInstants = (a: DateValue, b: DateValue): number => Math.sign(sortTime(a) - sortTime(b)) || 0

/** Oldest first, equal times in their given order. Each time is read once, which matters in long lists. */
export const inTimeOrder = <Item>(items: readonly Item[], timeOf: (item: Item) => DateValue): Item[] =>
  items
    .map((item) => ({ item, time: sortTime(timeOf(item)) }))
    .sort((a, b) => a.time - b.time || 0)
    .map(({ item }) => item)
