/*
 * Gathers the records and the activity of an exercise for a selected range, along one of three
 * branches: climbing, strength or everything else. The branches for climbing and strength let a
 * progress object compute the figures, and `datedRecords` then takes its headline and highlights
 * and finds the date of each in the history that it is given. That history must therefore be the
 * one behind the progress object. Only climbing uses the second history, and only climbing fills
 * the distribution, the details and the weekly items.
 */
import { HistoryRange } from '@/contract/reads/historyQuery'
import { baseVariantName } from '@/features/library/exercises/exerciseVariants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { type ExerciseHistory, occurrencesWithinDays } from '@/foundation/history/exerciseHistory'
import { groupBy } from '@/foundation/numbers/groupBy'
import { exerciseProgressProfile } from '@/foundation/training/exerciseProgressProfile'
import { sessionVolumes } from '@/foundation/training/strengthVolume'
import { ClimbingProgress } from './climbingProgress'
import { exerciseActivityRecords } from './exerciseActivityRecords'
import type { ExercisePerformance, GradeShare, PerformanceItem, PerformancePeriod } from './exercisePerformance'
import { dayWithYear, type MetricTone, metricToneFor } from './fieldTexts'
import { loadOf, StrengthProgress } from './strengthProgress'
import type { Variant } from './variantSelection'

/**
 * `null` days set no limit backwards, yet workouts after the current time still stay out.
 */
const periods = {
  [HistoryRange.AllTime]: { key: 'exerciseWorkspace.allTime', days: null },
  [HistoryRange.LastYear]: { key: 'exerciseWorkspace.lastYear', days: 365 },
  [HistoryRange.Last30Days]: { key: 'exerciseWorkspace.last30Days', days: 30 },
} as const

const periodOption = (value: HistoryRange, { text }: Formatter) => ({
  value,
  label: text(periods[value].key),
  days: periods[value].days,
})

/**
 * The options appear in the order in which `HistoryRange` declares its values.
 */
export const exercisePeriodOptions = (formatting: Formatter): (PerformancePeriod & { value: HistoryRange })[] =>
  Object.values(HistoryRange).map((value) => periodOption(value, formatting))

/** The bests of `source`, for strength with the best workout in place of the best set's volume, each with its date. */
function datedRecords(history: ExerciseHistory, source: ExercisePerformance, formatting: Formatter): PerformanceItem[] {
  const { occurrences, timeZone } = history
  const records = [...(source.headline ? [source.headline] : []), ...source.highlights].filter(
    ({ code }) => code !== 'bestSetVolume',
  )
  // Session volumes make sense for lifts only, so other sources skip the extra record.
  const best = source instanceof StrengthProgress ? sessionVolumes(occurrences).best : null
  if (best) {
    const load = loadOf(history, formatting)
    const label = formatting.text(
      load.isAdded ? 'exercise.strength.maxSessionAddedLoadVolume' : 'exerciseWorkspace.maxSessionVolume',
    )
    // `records` is a new array, so adding to it leaves the lists of `source` as they were.
    records.push({
      code: 'maxSessionVolume',
      label,
      value: load.text(best.volume, 0),
      recordId: best.sessionId,
      instanceId: best.instanceId,
    })
  }
  return records.map((record) => {
    // The instance is the exact match, and both ids are compared as strings because they may
    // differ in type. The session is the fallback for a record without a matching instance; it
    // finds the first occurrence of that session.
    const occurrence =
      occurrences.find(({ instanceId }) => String(instanceId) === String(record.instanceId)) ??
      occurrences.find(({ sessionId }) => sessionId === record.recordId)
    return { ...record, date: occurrence ? formatting.date(occurrence.occurredAt, { ...dayWithYear, timeZone }) : '' }
  })
}

/**
 * Replaces the total volume by the average per workout, which stays comparable between periods of
 * different length. Workouts of 500 kg and 1,280 kg give 890 kg.
 */
function strengthActivity(
  history: ExerciseHistory,
  source: StrengthProgress,
  formatting: Formatter,
): PerformanceItem[] {
  const counts = source.activity.filter(({ code }) => code !== 'volume')
  const { average } = sessionVolumes(history.occurrences)
  // Without an average there is no volume line at all, rather than one that says 0.
  if (average === null) return counts
  const load = loadOf(history, formatting)
  const label = formatting.text(
    load.isAdded ? 'exercise.strength.averageSessionAddedLoadVolume' : 'exerciseWorkspace.averageSessionVolume',
  )
  return [...counts, { code: 'averageSessionVolume', label, value: load.text(average, 0) }]
}

/** The records of an exercise in a period, and the activity behind them. */
export class ExerciseInsights {
  readonly metricTone: MetricTone
  readonly strength: boolean
  readonly records: readonly PerformanceItem[]
  readonly activity: readonly PerformanceItem[]
  /**
   * The empty lists here and below are the final values for everything but climbing.
   */
  readonly distribution: readonly GradeShare[] = []
  readonly details: readonly PerformanceItem[] = []
  readonly weekly: readonly PerformanceItem[] = []

  /** Records come from `history`, whatever the outcome; the activity of climbing from `outcomeHistory`. */
  constructor(
    history: ExerciseHistory,
    outcomeHistory: ExerciseHistory,
    now: number,
    formatting: Formatter,
    range: HistoryRange,
    variants: readonly Variant[] = [],
  ) {
    const period = periodOption(range, formatting)
    const recent = occurrencesWithinDays(history, now, period.days)
    // The profile is taken from the whole history, so that a period without workouts does not
    // change the branch.
    const profile = exerciseProgressProfile(history)
    this.metricTone = metricToneFor(history.fields.find(({ scaleFamilyCode }) => scaleFamilyCode)?.scaleFamilyCode)
    this.strength = profile === 'strength'

    if (profile === 'climbing') {
      // `outcomeHistory` is passed uncut, because `ClimbingProgress` applies the period itself.
      const filtered = new ClimbingProgress(outcomeHistory, now, formatting.text, period)
      this.records = datedRecords(recent, new ClimbingProgress(recent, now, formatting.text, period), formatting)
      this.activity = filtered.activity
      this.distribution = filtered.distribution
      this.details = filtered.details
      this.weekly = filtered.weekly
    } else if (this.strength) {
      // Within the period every record is the best, so none is singled out as such.
      const progressOf = (of: ExerciseHistory) =>
        new StrengthProgress(of, now, formatting, { ...period, days: null, includeAllTime: false })
      const progress = progressOf(recent)
      // `||` maps an empty code to `null` as well as a missing one, so both land in the same group
      // of the plain exercise.
      const byVariant = [...groupBy(recent.occurrences, ({ variantCode }) => variantCode || null)]
      this.activity = strengthActivity(recent, progress, formatting)
      // Notes that name the variant appear once variants are listed or one was recorded in the
      // period. Otherwise the records stay unmarked.
      this.records =
        variants.length === 0 && byVariant.every(([code]) => code === null)
          ? datedRecords(recent, progress, formatting)
          : byVariant.flatMap(([code, occurrences]) => {
              // Each variant gets a history of its own, so that its bests, its best workout and
              // their dates cannot come from another variant.
              const own = { ...recent, occurrences }
              // The name comes from the listed variants, or else from the label recorded with the
              // group's first workout, and as a last resort it is the bare code.
              const note = code
                ? (variants.find((variant) => variant.code === code)?.label ?? occurrences[0]?.variantLabel ?? code)
                : baseVariantName(formatting.text, history.exerciseCode)
              // A single group holds the same occurrences as `recent`, so the progress computed
              // above can be used again.
              const source = byVariant.length === 1 ? progress : progressOf(own)
              // Every variant yields the same codes. The id adds the variant, as in
              // `heaviest:paused`, to tell the records apart.
              return datedRecords(own, source, formatting).map((record) => ({
                ...record,
                id: `${record.code}:${code ?? ''}`,
                note,
              }))
            })
    } else {
      const { records, activity } = exerciseActivityRecords(recent, formatting)
      this.records = records
      this.activity = activity
    }
  }
}
