/*
 * Turns a form's repetition into a recurrence rule, and weekdays into dated sessions. Both ways of
 * getting dates end in `sessionDatesOrError`, so a caller sees a failure as a flag beside an empty
 * list and needs no `catch`. Weekdays run from 1 to 7 throughout, and `% 7` followed by `+ 1`
 * carries Sunday over to Monday.
 */
import { expandRecurrence, type Recurrence, type ScheduledFor } from '@/contract/workouts/recurrence'
import { addDays } from '@/foundation/dates/dayKeys'
import { isDayKey } from '@/foundation/dates/instants'

export const sessionFrequencies = ['once', 'daily', 'weekdays', 'weekly', 'monthly', 'yearly'] as const

/** How a session repeats, as a form holds it. Weekdays count from 1, Monday. */
export interface SessionSchedule {
  frequency: (typeof sessionFrequencies)[number]
  interval?: number | null
  ends: 'never' | 'date'
  until: string
  weekdays: number[]
}

export interface SessionDates {
  readonly dates: ScheduledFor[]
  readonly error: boolean
}

export function recurrenceRule({
  frequency,
  interval,
  ends,
  until,
  weekdays,
}: SessionSchedule): Recurrence | undefined {
  if (frequency === 'once') return undefined
  // An empty interval means 1. `until` is left out unless the form ends on a date, whatever text
  // the field still holds.
  const repetition = { interval: interval ?? 1, ...(ends === 'date' && { until }) }
  if (frequency !== 'weekly' && frequency !== 'weekdays') return { frequency, ...repetition }
  // 'weekdays' is a weekly rule from Monday to Friday and ignores the days ticked in the form.
  return { frequency: 'weekly', ...repetition, weekdays: frequency === 'weekly' ? weekdays : [1, 2, 3, 4, 5] }
}

export function sessionDatesOrError(date: string, time: string, recurrence?: Recurrence): SessionDates {
  try {
    return { dates: expandRecurrence({ date, time }, recurrence), error: false }
  } catch {
    return { dates: [], error: true }
  }
}

/** Training days with rest between them, the first on the given weekday. */
export function spreadWeekdays(start: number, sessions: number, consecutive: boolean): number[] {
  // Offsets in days from `start`. Four days is the most this gives, and three without
  // `consecutive`, however many sessions are asked for.
  const dense = sessions >= 4 && consecutive ? [0, 1, 3, 4] : [0, 2, 4]
  const offsets = sessions <= 1 ? [0] : sessions === 2 ? [0, 3] : dense
  // From Saturday (6), the offsets 0, 2, 4 give 6, 1, 3.
  return offsets.map((offset) => ((start - 1 + offset) % 7) + 1)
}

/** Whole weeks from the start date on. Unless `consecutive`, every session is followed by a free day. */
export function weeklySessionDates(
  start: string,
  time: string,
  chosen: readonly number[],
  { weeks = 1, minSessions = 1, maxSessions = 2, consecutive = false } = {},
): SessionDates {
  const weekdays = chosen.toSorted((a, b) => a - b)
  // For 7 the next day is 1, so Sunday and Monday count as neighbours too.
  const lacksRest = !consecutive && weekdays.some((day) => weekdays.includes((day % 7) + 1))
  if (lacksRest || weekdays.length < minSessions || weekdays.length > maxSessions || !isDayKey(start)) {
    return { dates: [], error: true }
  }
  // The start day counts, hence the -1: one week from 2 March ends on 8 March.
  const until = addDays(start, weeks * 7 - 1)
  return sessionDatesOrError(start, time, { frequency: 'weekly', interval: 1, weekdays, until })
}
