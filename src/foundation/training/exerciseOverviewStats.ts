/*
 * Sums up what was done lately in one exercise. The progress profile picks the path: walking,
 * endurance and practice are totalled over a window of recent days, while other profiles are read
 * from the latest session and its last set. Both paths draw their totals from `fieldPeriodStat`,
 * which yields an empty list when there is nothing to show, so that stats can be spread together
 * without checks. Climbing gets no overview here.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { formatZonedDate, recentDateWindow } from '../dates/dayKeys'
import { inTimeOrder } from '../dates/instants'
import { type ExerciseHistory, type ExerciseOccurrence, occurrencesWithinDays } from '../history/exerciseHistory'
import {
  completeValueRows,
  type Coverage,
  finiteFieldValue,
  type LatestFieldValue,
  latestFieldValues,
  rowTotal,
  valueRowsForField,
} from './fieldValues'
import { sum } from '../numbers/statistics'
import { exerciseProgressProfile, type ExerciseProgressProfile } from './exerciseProgressProfile'

export interface OverviewStat {
  /**
   * Null for counts made here, such as days, sets and intervals, which belong to no single field.
   */
  readonly field: ExerciseField | null
  readonly meaning:
    | 'timeWalked'
    | 'distanceWalked'
    | 'practiceTime'
    | 'practiceDays'
    | 'activeTime'
    | 'distance'
    | 'repetitions'
    | 'sets'
    | 'workTime'
    | 'intervals'
  readonly value: number
  /** A duration to show in hours and minutes. */
  readonly volumeTime?: boolean
  readonly coverage?: Coverage
}

export interface ExerciseOverviewStats {
  readonly period: 'sevenDays' | 'selectedPeriod' | 'latestWorkout' | 'latestSet'
  readonly from: string
  readonly through: string
  readonly hasObservations: boolean
  readonly stats: readonly OverviewStat[]
  readonly lastSet: readonly LatestFieldValue<ExerciseField>[]
}

/**
 * The fields to show of the last set, by profile. A profile with an empty list shows none, and one
 * that is absent, such as `general`, falls back to the primary field of the history.
 */
const lastSetFields: Partial<Record<ExerciseProgressProfile, readonly string[]>> = {
  strength: [
    'weight',
    'repetitions',
    'repetitions_right',
    'repetitions_left',
    'duration_right',
    'duration_left',
    'repetitions_in_reserve',
    'added_load',
    'assistance_load',
    'resistance_mode',
    'set_role',
  ],
  hangboard: [
    'hang_duration',
    'added_load',
    'assistance_load',
    'edge_depth',
    'edge_depth_left',
    'edge_depth_right',
    'finger_count_left',
    'finger_count_right',
    'grip_type',
    'arm_configuration',
    'resistance_mode',
    'repetitions',
    'sets',
    'rest_duration',
  ],
  carry: ['distance', 'weight', 'added_load', 'duration'],
  hold: ['duration', 'duration_right', 'duration_left', 'added_load', 'weight'],
  timedActivity: [],
  intervals: [],
}

/**
 * Totals one field over the given occurrences, as a list of one stat, or of none if the history
 * lacks the field or no row has a total. A total of 0 still counts as a value.
 */
export function fieldPeriodStat(
  history: ExerciseHistory,
  occurrences: readonly ExerciseOccurrence[],
  fieldCode: string,
  meaning: OverviewStat['meaning'],
  volumeTime = false,
): OverviewStat[] {
  const field = history.fields.find(({ code }) => code === fieldCode)
  if (!field) return []
  // Rows stay grouped by occurrence because the coverage is worked out from the groups, nulls
  // included; only the sum uses the flattened list.
  const rows = occurrences.map((occurrence) =>
    valueRowsForField([occurrence], field).map((row) => rowTotal(row, fieldCode)),
  )
  const totals = rows.flat().filter((total) => total !== null)
  return totals.length > 0
    ? [{ field, meaning, value: sum(totals), volumeTime, coverage: completeValueRows(rows) }]
    : []
}

function volumeStats(history: ExerciseHistory, profile: ExerciseProgressProfile): OverviewStat[] {
  const { occurrences, fields, timeZone } = history
  if (profile !== 'practice') {
    const isWalk = profile === 'walking'
    return [
      ...fieldPeriodStat(history, occurrences, 'duration', isWalk ? 'timeWalked' : 'activeTime', true),
      ...fieldPeriodStat(history, occurrences, 'distance', isWalk ? 'distanceWalked' : 'distance'),
    ]
  }
  // The dedicated practice time wins over the plain duration when the history has both, so that
  // the two are never added together.
  const timeCode = fields.some(({ code }) => code === 'practice_duration') ? 'practice_duration' : 'duration'
  // Days are told apart in the time zone of the history, so two practices on one local date count
  // as one day.
  const days = new Set(occurrences.map(({ occurredAt }) => formatZonedDate(occurredAt, timeZone))).size
  const time = fieldPeriodStat(history, occurrences, timeCode, 'practiceTime', true)
  return days > 0 ? [...time, { field: null, meaning: 'practiceDays', value: days }] : time
}

/** Null for an exercise that is read by its last set alone. */
function workoutStats(
  history: ExerciseHistory,
  workout: readonly ExerciseOccurrence[],
  profile: ExerciseProgressProfile,
): OverviewStat[] | null {
  // Only `duration` is marked as volume time.
  const total = (code: string, meaning: OverviewStat['meaning']) =>
    fieldPeriodStat(history, workout, code, meaning, code === 'duration')
  // Reads one number from each entry, keeping the entries grouped by occurrence for the coverage.
  const perEntry = (read: (number: (code: string) => number | null) => number | null) =>
    workout.map(({ entries }) => entries.map(({ values }) => read((code) => finiteFieldValue(values, code))))

  if (profile === 'timedActivity') return total('duration', 'activeTime')
  if (profile === 'strength') {
    // An entry with repetitions on the right and left, say 8 and 8, is one set, not two: the first
    // number found stands for the entry.
    const rows = perEntry(
      (number) => number('repetitions') ?? number('repetitions_right') ?? number('repetitions_left'),
    )
    // Sets with 0 repetitions are counted too, as only null is left out.
    const value = rows.flat().filter((repetitions) => repetitions !== null).length
    const sets: OverviewStat = { field: null, meaning: 'sets', value, coverage: completeValueRows(rows) }
    // Strength work without any repetitions, such as sets held for time, shows its active time
    // instead of a count of sets.
    return [...total('repetitions', 'repetitions'), ...(value > 0 ? [sets] : total('duration', 'activeTime'))]
  }
  if (profile !== 'intervals') return null
  // An entry with its own count gives that number; one with just a duration or distance counts as
  // a single interval, and one with neither is left out. Entries of 6 intervals, a bare duration
  // and nothing add up to 7.
  const counts = perEntry(
    (number) => number('intervals') ?? ((number('duration') ?? number('distance')) === null ? null : 1),
  )
    .flat()
    .filter((count) => count !== null)
  const intervals: OverviewStat = { field: null, meaning: 'intervals', value: sum(counts) }
  return [...total('duration', 'workTime'), ...total('distance', 'distance'), ...(counts.length > 0 ? [intervals] : [])]
}

/** What was done lately: the last days of a volume exercise, otherwise the latest workout or set. */
export function exerciseOverviewStats(history: ExerciseHistory, now: number, days = 7): ExerciseOverviewStats | null {
  const profile = exerciseProgressProfile(history)
  // A time that is not finite cannot place a window of days, so it gives no overview.
  if (!Number.isFinite(now) || profile === 'climbing') return null

  if (profile === 'walking' || profile === 'endurance' || profile === 'practice') {
    // The same `days` must go to the filter and to the date window below, or the dates shown would
    // not match the totals.
    const recent = occurrencesWithinDays(history, now, days)
    return {
      period: days === 7 ? 'sevenDays' : 'selectedPeriod',
      ...recentDateWindow(now, history.timeZone, days),
      hasObservations: recent.occurrences.length > 0,
      stats: volumeStats(recent, profile),
      lastSet: [],
    }
  }

  const past = inTimeOrder(occurrencesWithinDays(history, now, null).occurrences, ({ occurredAt }) => occurredAt)
  const latest = past.at(-1)
  if (!latest) return null
  // The workout is every past occurrence that shares the session of the latest one, so an exercise
  // done twice in a session is totalled as a whole.
  const stats = workoutStats(
    history,
    past.filter(({ sessionId }) => sessionId === latest.sessionId),
    profile,
  )
  const lastSet = latestFieldValues(history, latest, lastSetFields[profile] ?? [history.primaryFieldCode ?? ''])
  // Only null stats count as absent here. An empty list from a timed activity, strength or
  // interval workout still gives an overview, with `latestWorkout` as its period.
  if (!stats && lastSet.length === 0) return null
  return {
    period: stats ? 'latestWorkout' : 'latestSet',
    from: latest.occurredAt,
    through: latest.occurredAt,
    hasObservations: true,
    stats: stats ?? [],
    lastSet,
  }
}
