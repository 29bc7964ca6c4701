import { enduranceSportForExercise } from '@/contract/endurance/sports'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { fieldTotalValue } from '@/foundation/estimates/fieldTotalValue'
import { sumOfKnown } from '@/foundation/numbers/statistics'
import type { RecordedExercise } from './trainings'

export function numberOf(values: readonly FieldValue[], fieldCode: string): number | null {
  const value = values.find((candidate) => candidate.fieldCode === fieldCode)?.value
  return typeof value === 'number' ? value : null
}

/** Every value of a field, whether it was recorded for the exercise or for its entries. */
export const numbersOf = ({ values, entries }: RecordedExercise, fieldCode: string): number[] =>
  [values, ...entries.map((entry) => entry.values)].flatMap((row) => numberOf(row, fieldCode) ?? [])

/** The total of a field over an exercise and its entries, with both sides and every interval; null when none has it. */
export const totalOf = (
  { values, entries }: Pick<RecordedExercise, 'values' | 'entries'>,
  fieldCode: string,
): number | null =>
  sumOfKnown([values, ...entries.map((entry) => entry.values)].flatMap((row) => fieldTotalValue(row, fieldCode) ?? []))

/** In seconds. Null where the time of a stretch is missing: that of the others is no time for the whole way. */
export function secondsOf(exercise: Pick<RecordedExercise, 'values' | 'entries'>): number | null {
  const isOpen = ({ values }: Pick<RecordedExercise, 'values'>) =>
    (numberOf(values, 'distance') ?? 0) > 0 && fieldTotalValue(values, 'duration') === null
  const lacksTime = numberOf(exercise.values, 'duration') === null && exercise.entries.some(isOpen)
  return lacksTime ? null : totalOf(exercise, 'duration')
}

/** Minutes of an exercise; null when nobody recorded them. */
export function exerciseMinutes(exercise: RecordedExercise): number | null {
  const practice = totalOf(exercise, 'practice_duration')
  if (practice !== null) return practice
  const seconds = secondsOf(exercise)
  return seconds === null ? null : seconds / 60
}

/** An exercise as sums and estimates take it: without a distance that nobody covers in that time. */
export function withoutSlips(exercise: RecordedExercise): RecordedExercise {
  const { maximumSpeed = Infinity } = enduranceSportForExercise(exercise.exerciseCode) ?? {}
  function possible<Row extends { values: FieldValue[] }>(row: Row): Row {
    const speed = (numberOf(row.values, 'distance') ?? 0) / (numberOf(row.values, 'duration') || Infinity)
    return speed > maximumSpeed
      ? { ...row, values: row.values.filter(({ fieldCode }) => fieldCode !== 'distance') }
      : row
  }
  return { ...possible(exercise), entries: exercise.entries.map(possible) }
}

export const countedDistance = (exercise: RecordedExercise): number | null =>
  totalOf(withoutSlips(exercise), 'distance')

/** Rests lie between repeated intervals, so their total is no time for a distance. */
export const repeatsIntervals = (exercise: RecordedExercise): boolean =>
  numbersOf(exercise, 'intervals').some((count) => count > 1)
