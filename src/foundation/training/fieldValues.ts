import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldScope } from '@/contract/exercises/exerciseFields'
import { fieldTotalValue } from '../estimates/fieldTotalValue'
import type { ExerciseOccurrence, OccurrenceValue } from '../history/exerciseHistory'

type ScopedField = { readonly code: string; readonly scope: FieldScope }
type RecordedValues = Pick<ExerciseOccurrence, 'values' | 'entries'>

/** One row of values for each place where a field can be recorded; an occurrence without entries gives an empty row. */
export function valueRowsForField(
  occurrences: readonly RecordedValues[],
  field: Pick<ScopedField, 'scope'>,
): OccurrenceValue[][] {
  return occurrences.flatMap(({ values, entries }) => {
    if (field.scope === FieldScope.Instance) return [values]
    return entries.length > 0 ? entries.map((entry) => entry.values) : [[]]
  })
}

export interface LatestFieldValue<Field> {
  readonly field: Field
  readonly value: number | null
  readonly option: string | null
}

/** The values of an occurrence as it ended: those of the instance and of its last entry. */
export function latestFieldValues<Field extends ScopedField>(
  exercise: { readonly fields: readonly Field[] },
  occurrence: RecordedValues,
  codes: readonly string[],
): LatestFieldValue<Field>[] {
  return codes.flatMap((code) => {
    const field = exercise.fields.find((candidate) => candidate.code === code)
    const values = field?.scope === FieldScope.Instance ? occurrence.values : occurrence.entries.at(-1)?.values
    const recorded = values?.find((value) => value.code === code)
    if (!field || !recorded || (recorded.value === null && !recorded.option)) return []
    return [{ field, value: recorded.value, option: recorded.option }]
  })
}

export function finiteFieldValue(
  values: readonly { readonly code: string; readonly value: unknown }[],
  code: string,
): number | null {
  const value = values.find((candidate) => candidate.code === code)?.value
  return typeof value === 'number' && Number.isFinite(value) ? value : null
}

export interface Coverage {
  readonly complete: number
  readonly total: number
}

export function completeValueRows(rows: Iterable<readonly (number | null)[]>): Coverage {
  const all = [...rows]
  const isComplete = (row: readonly (number | null)[]) => row.length > 0 && row.every(Number.isFinite)
  return { complete: all.filter(isComplete).length, total: all.length }
}

/** Counts occurrences; one is complete when all its values are known. */
export function completeRowsByOccurrence(
  points: readonly { readonly occurrenceIndex: number; readonly value: number | null }[],
): Coverage {
  const rows = new Map<number, (number | null)[]>()
  for (const { occurrenceIndex, value } of points) {
    const row = rows.get(occurrenceIndex)
    if (row) row.push(value)
    else rows.set(occurrenceIndex, [value])
  }
  return completeValueRows(rows.values())
}

export const optionOf = (values: readonly OccurrenceValue[], code: string | undefined): string | null =>
  values.find((value) => value.code === code)?.option ?? null

/** The field that says how an attempt ended. */
export const outcomeFieldOf = (fields: readonly ExerciseField[]): ExerciseField | undefined =>
  fields.find(({ options }) => options.some(({ completes }) => completes))

/** The outcomes that count as sent. */
export const sendCodesOf = (outcomeField: ExerciseField | null | undefined): string[] =>
  outcomeField?.options.filter(({ completes }) => completes).map(({ code }) => code) ?? []

/** What one row adds to the total of a field: both sides together, or every interval. */
export const rowTotal = (row: readonly OccurrenceValue[], code: string): number | null =>
  fieldTotalValue(
    row.map(({ code: fieldCode, value }) => ({ fieldCode, value })),
    code,
  )
