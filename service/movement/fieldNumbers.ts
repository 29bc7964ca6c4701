import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { RecordedExercise } from './trainings'

export function numberOf(values: readonly FieldValue[], fieldCode: string): number | null {
  const value = values.find((candidate) => candidate.fieldCode === fieldCode)?.value
  return typeof value === 'number' ? value : null
}

/** Every value of a field, whether it was recorded for the exercise or for its entries. */
export const numbersOf = ({ values, entries }: RecordedExercise, fieldCode: string): number[] =>
  [values, ...entries.map((entry) => entry.values)].flatMap((row) => numberOf(row, fieldCode) ?? [])
