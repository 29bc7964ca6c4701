import { addDays, dayOf } from '../days'
import type { Training } from './trainings'

export interface TrainingDay {
  date: string
  sessions: Training[]
}

const mean = (numbers: readonly number[]): number | null =>
  numbers.length > 0 ? numbers.reduce((sum, number) => sum + number, 0) / numbers.length : null

/** Every day from the first to the last, also those without training. */
export function trainingDays(
  trainings: readonly Training[],
  first: string,
  last: string,
  timezone: string,
): TrainingDay[] {
  const days = new Map<string, Training[]>()
  for (let day = first; day <= last; day = addDays(day, 1)) days.set(day, [])
  for (const training of trainings) days.get(dayOf(training.at, timezone))?.push(training)
  return [...days].map(([date, sessions]) => ({ date, sessions }))
}

export const activeMinutes = (trainings: readonly Training[]): number =>
  trainings.reduce((sum, { body }) => sum + (body.data.durationMinutes ?? 0), 0)

export const averageEffort = (trainings: readonly Training[]): number | null =>
  mean(trainings.flatMap(({ body }) => body.data.rpe ?? []))
