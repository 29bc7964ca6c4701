/*
 * Gathers the records and the activity of a strength exercise as labelled items. The history is
 * cut to the period, `recordItems` words its records and `activityItems` its totals, and both take
 * the load's name and unit from `loadOf`. The first record becomes the headline and the rest the
 * highlights. Those that are also records of all time get a note, so the records of all time must
 * be worked out first.
 */
import { FieldDisplay } from '@/foundation/formatting/fieldDisplay'
import type { Formatter } from '@/foundation/formatting/formatter'
import { type ExerciseHistory, occurrencesWithinDays } from '@/foundation/history/exerciseHistory'
import { type PersonalRecord, personalRecords } from '@/foundation/training/personalRecords'
import type { SetRecordCode } from '@/foundation/training/setRecordValues'
import { strengthVolumeTotals } from '@/foundation/training/strengthVolume'
import { recordMetricValue } from '../movement/recordMetrics'
import {
  defaultPerformanceDays,
  type ExercisePerformance,
  type PerformanceItem,
  type PerformancePeriod,
} from './exercisePerformance'

/**
 * Also decides the headline: the first of these codes that has a record is the one shown on top.
 */
export const strengthRecordOrder: readonly SetRecordCode[] = ['estimatedMax', 'heaviest', 'bestSetVolume', 'mostReps']

/** How an exercise's load is named and written. */
export function loadOf({ fields }: ExerciseHistory, formatting: Formatter) {
  // The first of the two load fields in the exercise's own order. An exercise with neither is
  // treated as a weight in kilograms.
  const field = fields.find(({ code }) => code === 'weight' || code === 'added_load')
  const unit = field?.unitCode ?? field?.unitSymbol ?? 'kg'
  const code = field?.code ?? 'weight'
  const display = new FieldDisplay(unit, code, formatting.measurements())
  return {
    unit,
    code,
    isAdded: code === 'added_load',
    text: (value: number, digits?: number) => display.value(value, formatting.locale(), digits),
  }
}

function recordItems(history: ExerciseHistory, formatting: Formatter): PerformanceItem[] {
  const { text } = formatting
  const load = loadOf(history, formatting)
  const labels: Record<SetRecordCode, string> = {
    estimatedMax: text('exercise.strength.estimatedMax'),
    heaviest: text(load.isAdded ? 'exercise.strength.heaviestAddedLoad' : 'exercise.strength.heaviest'),
    bestSetVolume: text(load.isAdded ? 'exercise.strength.bestAddedLoadVolume' : 'exercise.strength.bestSetVolume'),
    mostReps: text('exercise.strength.mostReps'),
  }
  // Repetitions are written as a count and the heaviest load together with its repetitions; the
  // other two codes share the common record format.
  function valueOf(code: SetRecordCode, { value, reps }: PersonalRecord): string {
    if (code === 'mostReps') return text('exercise.strength.reps', { count: value })
    if (code === 'heaviest') return text('exercise.strength.loadReps', { load: load.text(value), reps })
    return recordMetricValue(code, value, formatting.locale(), formatting.measurements(), load.unit, load.code)
  }
  const records = personalRecords(history.occurrences)
  // A code without a record adds no item, so the list may be shorter than the order, or empty.
  return strengthRecordOrder.flatMap((code) => {
    const record = records[code]
    if (!record) return []
    const { sessionId: recordId, entryIndex, occurrenceIndex } = record
    // The index counts within the occurrences that the records were computed from, so both must
    // use the same list.
    const instanceId = history.occurrences[occurrenceIndex]?.instanceId
    return [{ code, label: labels[code], value: valueOf(code, record), recordId, instanceId, entryIndex }]
  })
}

function activityItems(history: ExerciseHistory, formatting: Formatter): PerformanceItem[] {
  const { text } = formatting
  const { workouts, sets, volume } = strengthVolumeTotals(history.occurrences)
  // Without workouts the list is empty instead of showing zeros. A volume of null drops just that
  // item.
  if (workouts === 0) return []
  const load = loadOf(history, formatting)
  const volumeLabel = text(load.isAdded ? 'exercise.strength.addedLoadVolume' : 'exercise.strength.volume')
  return [
    { code: 'workouts', label: text('exercise.strength.workouts'), value: formatting.number(workouts) },
    { code: 'sets', label: text('exercise.strength.sets'), value: formatting.number(sets) },
    ...(volume === null ? [] : [{ code: 'volume', label: volumeLabel, value: load.text(volume) }]),
  ]
}

/**
 * Compares where a record was set, not its value: an equal lift in another session or entry is a
 * different record.
 */
const isSameRecord = (a: PerformanceItem, b: PerformanceItem) =>
  a.code === b.code && a.recordId === b.recordId && a.instanceId === b.instanceId && a.entryIndex === b.entryIndex

export class StrengthProgress implements ExercisePerformance {
  readonly period: string
  readonly headline: PerformanceItem | null
  readonly highlights: readonly PerformanceItem[]
  readonly activity: readonly PerformanceItem[]
  /** The records of all time. */
  readonly details: readonly PerformanceItem[]
  readonly detailsTitle: string
  readonly distribution = []
  readonly weekly = []

  constructor(history: ExerciseHistory, now: number, formatting: Formatter, period?: PerformancePeriod) {
    const { text } = formatting
    // A period whose days are null means no limit, so the default of 30 days applies only when no
    // period is given at all. A `??` on the days would confuse the two.
    const recent = occurrencesWithinDays(history, now, period ? period.days : defaultPerformanceDays)
    this.details =
      period?.includeAllTime === false ? [] : recordItems(occurrencesWithinDays(history, now, null), formatting)
    // Reads `details`, which must be set by now. When the period leaves out all time, that list is
    // empty and no item gets the note. Without any record the headline is null.
    const [headline = null, ...highlights] = recordItems(recent, formatting).map((item) =>
      this.details.some((best) => isSameRecord(best, item)) ? { ...item, note: text('exercise.strength.best') } : item,
    )
    this.headline = headline
    this.highlights = highlights
    this.activity = activityItems(recent, formatting)
    this.detailsTitle = text('exercise.strength.allTime')
    this.period = period?.label ?? text('exercise.strength.period')
  }
}
