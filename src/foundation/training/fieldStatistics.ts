/*
 * Works out the statistics of one field from the FieldObservations of a history, in three kinds:
 * graded on a scale, categorical and plainly numeric. Each function returns a list of one result,
 * or an empty list when the field does not suit it or has no usable value, so a caller can flatMap
 * over its fields. All three take the last observation as the latest and so depend on the time
 * order that FieldObservations sets up.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldAggregation, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { weekStart } from '../dates/dayKeys'
import { fieldScale, type OrderedScale } from '../formatting/orderedScale'
import type { ExerciseHistory } from '../history/exerciseHistory'
import { optionOf } from './fieldValues'
import { groupBy } from '../numbers/groupBy'
import { mean, sum } from '../numbers/statistics'
import type { FieldObservations, NumericObservation } from './fieldObservations'
import {
  aggregateNumbers,
  highestScaledValue,
  numericOccurrenceValue,
  type OccurrenceReading,
} from './observationSummaries'

type FieldOption = ExerciseField['options'][number]

interface LabelledValue {
  readonly value: number
  readonly label: string
}

export interface ScaledFieldStatistics {
  readonly field: ExerciseField
  readonly scale: OrderedScale
  readonly observations: number
  /** The highest first. */
  readonly distribution: readonly (LabelledValue & { readonly count: number; readonly share: number })[]
  readonly highest: OccurrenceReading
  /**
   * Null when no graded value was recorded beside an outcome that completes.
   */
  readonly highestCompleted: OccurrenceReading | null
  /**
   * In the order of the field's options, without those that have no graded value.
   */
  readonly highestByOption: readonly { readonly option: FieldOption; readonly reading: OccurrenceReading }[]
  /** The daily maxima in the week of the last observation. */
  readonly week: { readonly startsOn: string; readonly days: number } & Record<
    'average' | 'lowestDay' | 'highestDay',
    LabelledValue
  >
}

const numbersIn = (observations: readonly NumericObservation[]) => observations.map(({ value }) => value.value)

export function scaledFieldStatistics(
  field: ExerciseField,
  history: Pick<ExerciseHistory, 'scaleFamilies' | 'preferredScales'>,
  observations: FieldObservations,
): ScaledFieldStatistics[] {
  const scale = fieldScale(history, field)
  const graded = scale ? observations.numbersOf(field.code) : []
  const last = graded.at(-1)
  // Past this check graded has at least one element, which the shares, the extremes and the mean
  // below rely on.
  if (!scale || !last) return []

  // The distribution groups by these labels, not by number, so different values with the same
  // label make up one step. That step then takes the last value of its group.
  const labels = new Map([...new Set(numbersIn(graded))].map((value) => [value, scale.label(value)]))
  const labelled = (value: number) => ({ value, label: scale.label(value) })
  // An empty selection gives null here, so highestScaledValue is only called with something to
  // choose from.
  const highestOf = (among: readonly NumericObservation[]) =>
    among.length > 0 ? highestScaledValue(scale.scale, among) : null
  const { outcomeField } = observations
  // The outcome is read from the same row as the grade. Grades without one are filed under null,
  // which no option looks up.
  const byOutcome = groupBy(graded, ({ siblings }) => optionOf(siblings, outcomeField?.code))

  // Day keys such as 2024-03-10 sort as text in date order, so a plain comparison works. No upper
  // bound is needed, as the last observation has the latest day.
  const startsOn = weekStart(last.dayKey)
  const days = groupBy(
    graded.filter(({ dayKey }) => dayKey >= startsOn),
    ({ dayKey }) => dayKey,
  )
  // Each day counts once, however many climbs it had: a day with grades 9 and 6 and a day with
  // only 6 give the maxima 9 and 6, and thus an average of 7.5.
  const maxima = [...days.values()].map((day) => Math.max(...numbersIn(day)))
  return [
    {
      field,
      scale,
      observations: graded.length,
      distribution: [...groupBy(numbersIn(graded), (value) => labels.get(value)).values()]
        .map((values) => ({
          ...labelled(values.at(-1) ?? 0),
          count: values.length,
          share: values.length / graded.length,
        }))
        .sort((a, b) => b.value - a.value),
      highest: highestScaledValue(scale.scale, graded),
      highestCompleted: highestOf(graded.filter(({ siblings }) => observations.completes(siblings))),
      highestByOption: (outcomeField?.options ?? []).flatMap((option) => {
        const reading = highestOf(byOutcome.get(option.code) ?? [])
        return reading ? [{ option, reading }] : []
      }),
      week: {
        startsOn,
        days: maxima.length,
        average: labelled(mean(maxima)),
        lowestDay: labelled(Math.min(...maxima)),
        highestDay: labelled(Math.max(...maxima)),
      },
    },
  ]
}

export interface CategoricalFieldStatistics {
  readonly field: ExerciseField
  readonly counts: readonly { readonly option: FieldOption; readonly count: number }[]
  readonly latest: FieldOption
}

export function categoricalFieldStatistics(
  field: ExerciseField,
  observations: FieldObservations,
): CategoricalFieldStatistics[] {
  if (field.valueKind !== FieldValueKind.Categorical) return []
  // The empty list stands in for a missing option, and flatMap then drops it.
  const recorded = observations.of(field.code).flatMap(({ value }) => value.option ?? [])
  // If the latest recorded option is not among the field's options, there is no result at all,
  // even where earlier ones are listed.
  const latest = field.options.find(({ code }) => code === recorded.at(-1))
  if (!latest) return []
  const counts = field.options
    .map((option) => ({ option, count: recorded.filter((code) => code === option.code).length }))
    .filter(({ count }) => count > 0)
  return [{ field, counts, latest }]
}

export interface NumericFieldStatistics {
  readonly field: ExerciseField
  readonly observations: number
  /** Only of a field that adds up. */
  readonly total: number | null
  readonly average: number
  readonly maximum: number
  readonly maximumReading: OccurrenceReading
  readonly minimum: number
  readonly latest: number
  /**
   * Only weeks with a measurement appear; gaps are not filled.
   */
  readonly weeks: readonly { readonly startsOn: string; readonly value: number }[]
}

export function numericFieldStatistics(
  field: ExerciseField,
  observations: FieldObservations,
): NumericFieldStatistics[] {
  // A field with a scale family is left to scaledFieldStatistics, even if no scale is found for
  // it.
  if (field.valueKind === FieldValueKind.Categorical || field.scaleFamilyCode) return []
  const measured = observations.numbersOf(field.code)
  const last = measured.at(-1)
  if (!last) return []
  const { aggregation } = field
  const numbers = numbersIn(measured)
  // With >= the later observation wins a tie, so maximumReading points to the last time the
  // maximum was reached.
  const greatest = measured.reduce((best, next) => (next.value.value >= best.value.value ? next : best))
  return [
    {
      field,
      observations: numbers.length,
      total: aggregation === FieldAggregation.Sum ? sum(numbers) : null,
      average: mean(numbers),
      maximum: greatest.value.value,
      maximumReading: numericOccurrenceValue(greatest),
      minimum: Math.min(...numbers),
      latest: last.value.value,
      // As a getter this groups the weeks only when read, and again on each read. Without an
      // aggregation there is no rule for reducing a week, so the list is empty.
      get weeks() {
        if (!aggregation) return []
        return [...groupBy(measured, ({ dayKey }) => weekStart(dayKey))].map(([startsOn, week]) => ({
          startsOn,
          value: aggregateNumbers(aggregation, numbersIn(week)),
        }))
      },
    },
  ]
}
