/*
 * Decides for an exercise field how its values are grouped into chart points and drawn, then
 * reduces the values of one group to a single number. The policy from the first step supplies the
 * `aggregation` and `weighted` settings that steer the second.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldAggregation, FieldScope } from '@/contract/exercises/exerciseFields'
import { fieldDisplayStyle, type FieldDisplayStyle, secondsOnlyFieldCodes } from '../formatting/fieldDisplay'
import { averagedFieldCodes } from '../history/exerciseCodes'
import { sum } from '../numbers/statistics'
import { type ExerciseIdentity, exerciseProgressTraits } from './exerciseProgressProfile'
import { aggregateNumbers } from './observationSummaries'

/** How the values of a field are grouped into points, and drawn. */
export interface ChartPolicy extends FieldDisplayStyle {
  readonly period: 'day' | 'session' | 'entry'
  readonly aggregation: FieldAggregation
  readonly chart: 'bars' | 'line' | 'points'
  /** A mean counts each value by the time it was held. */
  readonly weighted: boolean
}

export function fieldChartPolicy(exercise: ExerciseIdentity, field: ExerciseField): ChartPolicy {
  const { profile, individualEfforts, dailyVolume } = exerciseProgressTraits(exercise)
  const aggregation = field.aggregation ?? FieldAggregation.Maximum
  const isSum = aggregation === FieldAggregation.Sum
  const perEffort = individualEfforts && field.scope === FieldScope.Entry
  // Walking is grouped by day whatever the field. Elsewhere only summed fields of a daily volume
  // exercise are, unless they are read per effort or counted in seconds only.
  const perDay = profile === 'walking' || (!perEffort && isSum && dailyVolume && !secondsOnlyFieldCodes.has(field.code))
  // Single efforts, and endurance values not grouped by day, are drawn as points without a
  // connecting line.
  const standsAlone = perEffort || (exercise.schemaCode === 'endurance' && !perDay)
  return {
    period: perDay ? 'day' : perEffort ? 'entry' : 'session',
    aggregation,
    chart: perDay && isSum ? 'bars' : standsAlone ? 'points' : 'line',
    ...fieldDisplayStyle(exercise, field.code),
    weighted: averagedFieldCodes.has(field.code),
  }
}

export interface WeightedValue {
  readonly value: number | null
  readonly weight: number | null
}

/** Null without values, and for a weighted mean of which a weight is missing. */
export function aggregatePoints(
  values: readonly WeightedValue[],
  { aggregation, weighted }: Pick<ChartPolicy, 'aggregation' | 'weighted'>,
): number | null {
  const numbers = values.map(({ value }) => value).filter((value) => value !== null)
  // A lone value needs no weight, so it is returned even when its weight is unknown.
  if (numbers.length <= 1) return numbers[0] ?? null
  if (aggregation !== FieldAggregation.Average || !weighted) return aggregateNumbers(aggregation, numbers)
  const held = values.flatMap(({ value, weight }) => (value === null || weight === null ? [] : [{ value, weight }]))
  // A mean over part of the values would mislead, so one missing weight voids the result.
  if (held.length < numbers.length) return null
  // 100 held for 60 and 200 held for 180 give 42,000 / 240 = 175, where a plain mean would give
  // 150.
  return sum(held.map(({ value, weight }) => value * weight)) / sum(held.map(({ weight }) => weight))
}
