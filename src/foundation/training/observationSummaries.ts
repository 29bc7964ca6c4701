/*
 * Reduces the observations of a field to single figures for display. Some results are readings
 * that keep their label and session, so that a figure can be traced back; others are plain numbers
 * or counts. The functions are independent of one another and leave their input unchanged.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldAggregation, FieldScope, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { scaleValueLabel, type Scale } from '../formatting/orderedScale'
import type { ExerciseOccurrence } from '../history/exerciseHistory'
import { sum } from '../numbers/statistics'
import type { FieldObservations, NumericObservation } from './fieldObservations'

/** A value with its label and the session it comes from. */
export interface OccurrenceReading {
  readonly value: number
  readonly label: string
  readonly occurredAt: string
  readonly sessionId: ExerciseOccurrence['sessionId']
  readonly occurrenceIndex: number
}

/**
 * The label is made from the same number that is returned, so the two can't differ.
 */
const reading = (
  { value, occurrence, occurrenceIndex }: NumericObservation,
  labelOf: (value: number) => string,
): OccurrenceReading => ({
  value: value.value,
  label: labelOf(value.value),
  occurredAt: occurrence.occurredAt,
  sessionId: occurrence.sessionId,
  occurrenceIndex,
})

/** Of equal values the latest one counts. Needs at least one observation. */
export function highestScaledValue(scale: Scale, observations: readonly NumericObservation[]): OccurrenceReading {
  // The >= lets a later equal value replace the best so far, so "latest" holds only if the
  // observations come oldest first. Without a starting value, reduce throws on an empty list.
  const highest = observations.reduce((best, next) => (next.value.value >= best.value.value ? next : best))
  return reading(highest, (value) => scaleValueLabel(scale, value))
}

export const numericOccurrenceValue = (observation: NumericObservation): OccurrenceReading =>
  reading(observation, String)

/** Needs at least one number, except for a sum. */
export function aggregateNumbers(aggregation: FieldAggregation, numbers: readonly number[]): number {
  // With no numbers, an average would be NaN, a maximum -Infinity and a minimum Infinity, hence
  // the need for at least one.
  const total = sum(numbers)
  switch (aggregation) {
    case FieldAggregation.Sum:
      return total
    case FieldAggregation.Average:
      return total / numbers.length
    case FieldAggregation.Maximum:
      return Math.max(...numbers)
    case FieldAggregation.Minimum:
      return Math.min(...numbers)
  }
}

export interface EntryCompletionCounts {
  /**
   * Counts entries, whereas total adds up their attempts, so the two don't form a share of
   * completed entries.
   */
  readonly completed: number
  readonly total: number
  readonly field: ExerciseField
}

/** How many attempts were made and how many entries were completed, as for the routes of a climbing session. */
export function entryCompletionCounts(observations: FieldObservations): EntryCompletionCounts | null {
  // The first whole-number field that is summed per entry is taken as the attempts; its place in
  // the list decides if there are several.
  const field = observations.fields.find(
    ({ scope, aggregation, valueKind }) =>
      scope === FieldScope.Entry && aggregation === FieldAggregation.Sum && valueKind === FieldValueKind.Integer,
  )
  const counted = field ? observations.numbersOf(field.code) : []
  // Without an outcome field nothing could count as completed, and a 0 would look like failure, so
  // the answer is null.
  if (!field || !observations.outcomeField || counted.length === 0) return null
  // Three routes with 1, 3 and 2 attempts, two of them completed, give completed 2 and total 6. An
  // entry without a recorded number of attempts is in neither count.
  return {
    completed: counted.filter(({ siblings }) => observations.completes(siblings)).length,
    total: counted.reduce((total, { value }) => total + value.value, 0),
    field,
  }
}
