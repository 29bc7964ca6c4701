/*
 * Describes repeating schedules and unfolds them into dated sessions. The expansion parses its
 * input, settles a first and last day as offsets from the start, then walks each day between them
 * and asks a predicate built from the rule whether it is chosen. Intervals are counted from the
 * start date, so a window selects from the series without shifting it. Dates are handled in UTC,
 * and the time of day is copied unchanged.
 */
import { z } from 'zod'
import { dayKey } from '@/contract/records/textFormats'

export const ScheduledForSchema = z.object({
  date: dayKey,
  time: z.iso.time({ precision: -1, error: 'Use local HH:MM.' }),
})
export type ScheduledFor = z.infer<typeof ScheduledForSchema>

const repetition = { interval: z.int().min(1).max(99).default(1), until: dayKey.optional() }

export const RecurrenceSchema = z.discriminatedUnion('frequency', [
  z.object({ frequency: z.literal('daily'), ...repetition }),
  z.object({
    frequency: z.literal('weekly'),
    weekdays: z
      .array(z.int().min(1).max(7))
      .min(1)
      .max(7)
      .refine((days) => new Set(days).size === days.length, {
        message: 'Choose each weekday only once; Monday is 1.',
      }),
    ...repetition,
  }),
  z.object({ frequency: z.literal('monthly'), ...repetition }),
  z.object({ frequency: z.literal('yearly'), ...repetition }),
])
export type Recurrence = z.infer<typeof RecurrenceSchema>

export interface RecurrenceWindow {
  from?: string | undefined
  through?: string | undefined
}

const dayMilliseconds = 86_400_000
/**
 * Applies when the caller names no last day.
 */
const horizonDays = 366
/**
 * Bounds the days walked, whereas the next limit bounds the sessions found; a sparse rule could
 * run very long without reaching that one.
 */
const mostDays = 3660
const mostSessions = 400

// Noon in UTC keeps its calendar date whatever is added in whole days.
const noonOf = (day: string) => Date.parse(`${day}T12:00:00Z`)
const dayOf = (noon: number) => new Date(noon).toISOString().slice(0, 10)

export function expandRecurrence(
  scheduledFor: ScheduledFor,
  recurrence?: z.input<typeof RecurrenceSchema> | null,
  window?: RecurrenceWindow | null,
): ScheduledFor[] {
  const { date, time } = ScheduledForSchema.parse(scheduledFor)
  if (!recurrence) return [{ date, time }]
  const rule = RecurrenceSchema.parse(recurrence)
  const start = noonOf(date)
  const { until } = rule
  // Days written as YYYY-MM-DD sort as text in calendar order, so no conversion is needed.
  if (until !== undefined && until < date) throw new Error('The end date must follow the start date.')
  const through = window?.through ?? dayOf(start + horizonDays * dayMilliseconds)
  // `until` can only shorten the range: a later one is cut off at the window's end or the horizon.
  const end = until !== undefined && until < through ? until : through
  const daysFromStart = (day: string) => Math.round((noonOf(day) - start) / dayMilliseconds)
  const last = daysFromStart(end)
  // With `until` already checked, this means that the window closes before the series starts.
  if (last < 0) return []
  // A window that opens before the start is clamped to offset 0, so no session precedes the
  // scheduled date.
  const first = window?.from === undefined ? 0 : Math.max(0, daysFromStart(window.from))
  if (last - first > mostDays) throw new Error('Request at most ten years of sessions at once.')

  const isChosen = sessionDays(rule, new Date(start))
  const sessions: ScheduledFor[] = []
  for (let offset = first; offset <= last; offset++) {
    const day = new Date(start + offset * dayMilliseconds)
    if (!isChosen(day, offset)) continue
    sessions.push({ date: dayOf(day.getTime()), time })
    // Tested after the push, so 400 sessions pass and the 401st throws.
    if (sessions.length > mostSessions) throw new Error('Request at most 400 sessions at once.')
  }
  // An empty result is an error only for the rule as a whole; a caller who gives a window may well
  // look at a stretch without sessions.
  if (sessions.length === 0 && !window) throw new Error('Choose a weekday that falls within the selected dates.')
  return sessions
}

/** Monday 0 to Sunday 6. */
const weekdayOf = (day: Date) => (day.getUTCDay() + 6) % 7

function sessionDays(rule: Recurrence, start: Date): (day: Date, offset: number) => boolean {
  const { interval } = rule
  // Counts calendar months and ignores the day: 31 January to 1 February is already 1.
  const months = (day: Date) =>
    12 * (day.getUTCFullYear() - start.getUTCFullYear()) + day.getUTCMonth() - start.getUTCMonth()
  switch (rule.frequency) {
    case 'daily':
      return (_day, offset) => offset % interval === 0
    case 'weekly':
      // Adding the start's weekday moves the count back to that week's Monday. From a Wednesday
      // (2), the next Monday is offset 5, and (5 + 2) / 7 gives week 1. The rule numbers Monday as
      // 1, hence the + 1.
      return (day, offset) =>
        Math.floor((offset + weekdayOf(start)) / 7) % interval === 0 && rule.weekdays.includes(weekdayOf(day) + 1)
    case 'monthly':
      return (day) => months(day) % interval === 0 && isSameDayOfMonth(day, start)
    case 'yearly':
      return (day) => months(day) % (12 * interval) === 0 && isSameDayOfMonth(day, start)
  }
}

/** A month too short for the start's day of month takes its own last day. */
function isSameDayOfMonth(day: Date, start: Date): boolean {
  // Day 0 of the following month is the last day of this one. A start on the 31st thus takes 29
  // February in 2024, yet returns to 31 in March, because the start's own day is used each time.
  const monthLength = new Date(Date.UTC(day.getUTCFullYear(), day.getUTCMonth() + 1, 0)).getUTCDate()
  return day.getUTCDate() === Math.min(start.getUTCDate(), monthLength)
}
