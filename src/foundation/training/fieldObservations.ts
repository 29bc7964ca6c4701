import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { formatZonedDate } from '../dates/dayKeys'
import { inTimeOrder, parseInstant } from '../dates/instants'
import type { ExerciseOccurrence, OccurrenceValue } from '../history/exerciseHistory'
import { outcomeFieldOf, sendCodesOf } from './fieldValues'

/** One recorded value, placed in time. */
export interface FieldObservation<Value extends number | null = number | null> {
  readonly value: OccurrenceValue & { readonly value: Value }
  readonly occurrence: ExerciseOccurrence
  /** The position of the occurrence in the list that was given. */
  readonly occurrenceIndex: number
  readonly dayKey: string
  /** All values recorded beside it, itself among them. */
  readonly siblings: readonly OccurrenceValue[]
}
export type NumericObservation = FieldObservation<number>

const isNumeric = (observation: FieldObservation): observation is NumericObservation =>
  Number.isFinite(observation.value.value)

export class FieldObservations {
  /** From the oldest on; an occurrence whose time cannot be read has no place among them. */
  readonly observations: readonly FieldObservation[]
  /** The field with options that complete an attempt. */
  readonly outcomeField: ExerciseField | null
  private readonly completing: ReadonlySet<string | null>

  constructor(
    readonly fields: readonly ExerciseField[],
    occurrences: readonly ExerciseOccurrence[],
    timeZone: string,
  ) {
    this.outcomeField = outcomeFieldOf(fields) ?? null
    this.completing = new Set(sendCodesOf(this.outcomeField))
    const dated = occurrences
      .map((occurrence, occurrenceIndex) => ({ occurrence, occurrenceIndex }))
      .filter(({ occurrence }) => !Number.isNaN(parseInstant(occurrence.occurredAt).getTime()))
    this.observations = inTimeOrder(dated, ({ occurrence }) => occurrence.occurredAt).flatMap(
      ({ occurrence, occurrenceIndex }) => {
        const dayKey = formatZonedDate(occurrence.occurredAt, timeZone)
        const rows = [occurrence.values, ...occurrence.entries.map(({ values }) => values)]
        return rows.flatMap((siblings) =>
          siblings.map((value) => ({ occurrence, occurrenceIndex, value, dayKey, siblings })),
        )
      },
    )
  }

  of(fieldCode: string): FieldObservation[] {
    return this.observations.filter(({ value }) => value.code === fieldCode)
  }

  numbersOf(fieldCode: string): NumericObservation[] {
    return this.of(fieldCode).filter(isNumeric)
  }

  completes(siblings: readonly OccurrenceValue[]): boolean {
    return siblings.some(({ code, option }) => code === this.outcomeField?.code && this.completing.has(option))
  }
}
