/*
 * Spreads trainings over calendar days in the person's timezone and sums up their minutes and
 * effort. An unknown length adds 0 minutes, whereas an unrated session is left out of the average
 * effort.
 */
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { meanOfKnown, sum } from '@/foundation/numbers/statistics'
import type { Training } from './trainings'

export interface TrainingDay {
  date: string
  sessions: Training[]
}

/** Every day from the first to the last, also those without training. */
export function trainingDays(
  trainings: readonly Training[],
  first: string,
  last: string,
  timezone: string,
): TrainingDay[] {
  const days = new Map<string, Training[]>()
  // Filling the map first keeps empty days and fixes the ascending order of the result; a `first`
  // after `last` gives none.
  for (let day = first; day <= last; day = addDays(day, 1)) days.set(day, [])
  const start = startOfDay(first, timezone)
  for (const training of trainings) {
    // A training after `last` finds no day here and is dropped.
    if (training.at >= start) days.get(formatZonedDate(training.at, timezone))?.push(training)
  }
  return [...days].map(([date, sessions]) => ({ date, sessions }))
}

export const activeMinutes = (trainings: readonly Training[]): number =>
  sum(trainings.map(({ body }) => body.data.durationMinutes ?? 0))

export const averageEffort = (trainings: readonly Training[]): number | null =>
  meanOfKnown(trainings.flatMap(({ body }) => body.data.rpe ?? []))
