/*
 * Derives records and activity along two separate ways. The progress profile decides which field
 * codes count as an effort; for these, the metric series are stripped of warm-ups, grouped by
 * setup and reduced to their highest point. The counts come straight from the history statistics,
 * warm-ups included. A profile without measured fields still gets its number of sessions, but no
 * records and no number of sets.
 */
import type { Formatter } from '@/foundation/formatting/formatter'
import { type ExerciseHistory } from '@/foundation/history/exerciseHistory'
import { optionOf } from '@/foundation/training/fieldValues'
import { groupBy } from '@/foundation/numbers/groupBy'
import { exerciseProgressProfile, type ExerciseProgressProfile } from '@/foundation/training/exerciseProgressProfile'
import { historyStatistics } from '@/foundation/training/historyStatistics'
import type { MetricPoint } from '@/foundation/training/metricSeries'
import { ExerciseMetrics } from './exerciseMetrics'
import type { PerformanceItem } from './exercisePerformance'
import { dayWithYear, displayOf } from './fieldTexts'

/**
 * The order of the codes is the order of the records. A profile that is absent here has no efforts
 * to compare.
 */
const measuredFields: Partial<Record<ExerciseProgressProfile, readonly string[]>> = {
  hold: ['duration', 'duration_right', 'duration_left'],
  carry: ['distance'],
}

function bestEfforts(
  history: ExerciseHistory,
  fieldCodes: readonly string[],
  formatting: Formatter,
): PerformanceItem[] {
  const { metrics } = new ExerciseMetrics(history, formatting)
  // A point names its sets by ids and entry index. This map leads from those back to the entry,
  // where `set_role` is read.
  const occurrences = new Map(
    history.occurrences.map((occurrence) => [`${occurrence.sessionId}:${occurrence.instanceId}`, occurrence]),
  )
  // Judges a point by its first set. If the set or its index is missing, the index -1 finds no
  // entry and the point counts as a proper effort.
  const isWarmUp = ({ records: [set] }: MetricPoint) => {
    const entry = set && occurrences.get(`${set.sessionId}:${set.instanceId}`)?.entries[set.entryIndex ?? -1]
    return optionOf(entry?.values ?? [], 'set_role') === 'warmup'
  }
  return fieldCodes.flatMap((fieldCode) => {
    const metric = metrics.find((candidate) => candidate.fieldCode === fieldCode)
    if (!metric) return []
    // Warm-ups go before the grouping, so a setup with nothing but warm-ups yields no record at
    // all.
    const efforts = metric.series.points.filter((point) => !isWarmUp(point))
    return [...groupBy(efforts, ({ setup }) => setup?.key ?? '')].map(([setupKey, points]) => {
      // `>=` lets the later of equal points win: 45 s on day 2 and again on day 4 gives day 4. The
      // reduction has no start value and would throw on an empty list, but a group exists only
      // because a point fell into it.
      const { value, setup, occurredAt, records } = points.reduce((best, next) =>
        next.value >= best.value ? next : best,
      )
      return {
        code: `${fieldCode}:${setupKey}`,
        label: `${formatting.text('movement.insights.aggregation.maximum')} · ${metric.label}`,
        value: metric.describe(value),
        note: setup && metric.setupLabel(setup),
        recordId: records[0]?.sessionId,
        instanceId: records[0]?.instanceId,
        entryIndex: records[0]?.entryIndex,
        date: formatting.date(occurredAt, { ...dayWithYear, timeZone: history.timeZone }),
      }
    })
  })
}

/** For exercises that are neither lifted nor climbed: the longest hold or carry of each setup, and how much was done. */
export function exerciseActivityRecords(
  history: ExerciseHistory,
  formatting: Formatter,
): Record<'records' | 'activity', PerformanceItem[]> {
  const { text } = formatting
  const profile = exerciseProgressProfile(history)
  const measured = measuredFields[profile]
  const { sessions, entries, numeric } = historyStatistics(history)
  if (sessions === 0) return { records: [], activity: [] }

  const activity = [
    { code: 'workouts', label: text('movement.insights.activity.sessions'), value: formatting.number(sessions) },
  ]
  if (measured)
    activity.push({ code: 'sets', label: text('exercise.overview.sets'), value: formatting.number(entries) })
  const time = numeric.find(({ field }) => field.code === 'duration')
  // The total is shown only if every set has a duration. With 2 durations for 3 sets it would pass
  // off a part as the whole.
  if (profile === 'hold' && time?.observations === entries && time.total !== null) {
    const value = displayOf(time.field, formatting).value(time.total, formatting.locale())
    activity.push({ code: 'workTime', label: text('exercise.overview.workTime'), value })
  }
  return { records: measured ? bestEfforts(history, measured, formatting) : [], activity }
}
