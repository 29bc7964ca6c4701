/*
 * Sums up a whole exercise history: sessions, minutes, entries, the last week, sends and the
 * statistics of each field. The history first passes through withAddedLoad, and its adjusted
 * fields and occurrences feed both FieldObservations and the counts. The field functions then run
 * over the same adjusted fields, so the order of those fields is the order of the results.
 */
import { formatZonedDate, weekStart } from '../dates/dayKeys'
import { inTimeOrder } from '../dates/instants'
import type { ExerciseHistory, OccurrenceValue } from '../history/exerciseHistory'
import { sum, sumOfKnown } from '../numbers/statistics'
import { addedLoadOf, hasAddedLoad, isLoadedRepetitionFields } from './addedLoad'
import { FieldObservations } from './fieldObservations'
import {
  categoricalFieldStatistics,
  type CategoricalFieldStatistics,
  numericFieldStatistics,
  type NumericFieldStatistics,
  scaledFieldStatistics,
  type ScaledFieldStatistics,
} from './fieldStatistics'
import { entryCompletionCounts, type EntryCompletionCounts } from './observationSummaries'

export interface HistoryStatistics {
  readonly sessions: number
  readonly totalMinutes: number | null
  /**
   * Includes entries whose time cannot be read, which the week leaves out.
   */
  readonly entries: number
  /** The week of the last entry. */
  readonly week: { readonly startsOn: string; readonly entries: number; readonly days: number } | null
  readonly scaled: readonly ScaledFieldStatistics[]
  readonly categorical: readonly CategoricalFieldStatistics[]
  readonly numeric: readonly NumericFieldStatistics[]
  readonly completion: EntryCompletionCounts | null
}

const isAddedLoad = ({ code }: { readonly code: string }) => code === 'added_load'

/**
 * Writes the load that addedLoadOf derives into the row as a value of its own. A row that already
 * has an added_load value, or for which none can be derived, is returned unchanged, so this never
 * adds a second one.
 */
function withStatedLoad(values: OccurrenceValue[]): OccurrenceValue[] {
  const value = addedLoadOf(values)
  return value === null || values.some(isAddedLoad) ? values : [...values, { code: 'added_load', value, option: null }]
}

/** Once a bodyweight exercise has been loaded, the load leads and plain sets count as 0; before that it is left out. */
function withAddedLoad(history: ExerciseHistory): ExerciseHistory {
  if (!isLoadedRepetitionFields(history.fields.map(({ code }) => code))) return history
  const others = history.fields.filter((field) => !isAddedLoad(field))
  // Dropping the field keeps an exercise that was never loaded from showing a statistic made up of
  // zeros.
  if (!hasAddedLoad(history.occurrences)) return { ...history, fields: others }
  return {
    ...history,
    fields: [...history.fields.filter(isAddedLoad), ...others],
    occurrences: history.occurrences.map((occurrence) => ({
      ...occurrence,
      entries: occurrence.entries.map(({ values }) => ({ values: withStatedLoad(values) })),
    })),
  }
}

export function historyStatistics(history: ExerciseHistory): HistoryStatistics {
  // The scales are still taken from the original history below, which works because withAddedLoad
  // replaces only fields and occurrences.
  const { fields, occurrences, timeZone } = withAddedLoad(history)
  const observations = new FieldObservations(fields, occurrences, timeZone)
  const inOrder = inTimeOrder(occurrences, ({ occurredAt }) => occurredAt)
  // Occurrences can share a session. Keyed by session, its duration counts once: two occurrences
  // in one session of 60 minutes add 60, not 120.
  const minutesBySession = new Map(inOrder.map(({ sessionId, durationMinutes }) => [sessionId, durationMinutes]))
  // Holds one day key per entry rather than per occurrence, so its length counts entries: a
  // session with two climbs puts its day in twice. Unreadable times are removed before formatting,
  // since they have no day.
  const entryDays = inOrder
    .filter(({ entries, occurredAt }) => entries.length > 0 && !Number.isNaN(Date.parse(occurredAt)))
    .flatMap(({ entries, occurredAt }) => Array<string>(entries.length).fill(formatZonedDate(occurredAt, timeZone)))
  // Undefined when no entry has a readable time, and the week is then null.
  const lastDay = entryDays.at(-1)
  const startsOn = lastDay && weekStart(lastDay)
  const inWeek = startsOn ? entryDays.filter((day) => day >= startsOn) : []
  return {
    sessions: minutesBySession.size,
    totalMinutes: sumOfKnown([...minutesBySession.values()].filter((minutes) => minutes !== null)),
    entries: sum(occurrences.map(({ entries }) => entries.length)),
    week: startsOn ? { startsOn, entries: inWeek.length, days: new Set(inWeek).size } : null,
    scaled: fields.flatMap((field) => scaledFieldStatistics(field, history, observations)),
    categorical: fields.flatMap((field) => categoricalFieldStatistics(field, observations)),
    numeric: fields.flatMap((field) => numericFieldStatistics(field, observations)),
    completion: entryCompletionCounts(observations),
  }
}
