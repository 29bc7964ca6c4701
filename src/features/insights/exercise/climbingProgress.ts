/*
 * Turns the history of a climbing exercise into ready-made text items: counts of sessions and
 * sends, the hardest grades, a spread over grades and weekly figures. The constructor does all the
 * work once. It cuts the history to the period, computes statistics from that cut and builds the
 * lists from them, so each figure describes the same stretch of time. Headline, highlights and
 * details are then picked out of the one list of insights by code and by object identity, which is
 * why that list has to exist first. Without a scaled field in the statistics, the grade items, the
 * distribution and the weekly items stay away.
 */
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { type ExerciseHistory, occurrencesWithinDays } from '@/foundation/history/exerciseHistory'
import { sum } from '@/foundation/numbers/statistics'
import type { ScaledFieldStatistics } from '@/foundation/training/fieldStatistics'
import { historyStatistics, type HistoryStatistics } from '@/foundation/training/historyStatistics'
import type { OccurrenceReading } from '@/foundation/training/observationSummaries'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import type { MessageKey } from '@/messages/messageKey'
import {
  defaultPerformanceDays,
  type ExercisePerformance,
  type GradeShare,
  type PerformanceItem,
  type PerformancePeriod,
} from './exercisePerformance'
import { type MetricTone, metricToneFor } from './fieldTexts'

/**
 * The keys serve three purposes: they are compared with the option codes of the statistics, they
 * choose the message, and they end the item codes such as `max-flash`, which the constructor looks
 * for. Renaming one breaks these matches without a type error.
 */
export const climbingStyleRecordKeys = {
  onsight: 'exercise.climbing.maxOnsight',
  flash: 'exercise.climbing.maxFlash',
  redpoint: 'exercise.climbing.maxRedpoint',
} as const satisfies Record<string, MessageKey>

function activityItems(
  { sessions, totalMinutes, categorical }: HistoryStatistics,
  text: TextFunction,
): PerformanceItem[] {
  // The outcome field is recognised by having an option that completes an ascent, not by its code.
  // If several fields had one, the first would count.
  const outcomes = categorical.find(({ field }) => field.options.some(({ completes }) => completes))
  // `undefined` means that there is no such field, and drops the item below. A sum of 0 is a real
  // result and is shown.
  const sends = outcomes && sum(outcomes.counts.filter(({ option }) => option.completes).map(({ count }) => count))
  return [
    { code: 'sessions', label: text('exercise.climbing.sessions'), value: String(sessions) },
    ...(sends === undefined
      ? []
      : [{ code: 'sends', label: text('exercise.climbing.sendsRecorded'), value: String(sends) }]),
    ...(totalMinutes === null
      ? []
      : [{ code: 'duration', label: text('exercise.climbing.totalTime'), value: formatMinutes(totalMinutes) }]),
  ]
}

/**
 * `history` must be the one from which `grades` was computed, because the readings point into its
 * occurrences by index.
 */
function gradeItems(grades: ScaledFieldStatistics, history: ExerciseHistory, text: TextFunction): PerformanceItem[] {
  // Gives a list of one item or none, so that a missing reading vanishes when the result is
  // spread.
  const item = (code: string, key: MessageKey, reading: OccurrenceReading | null | undefined): PerformanceItem[] => {
    if (!reading) return []
    // A missing occurrence makes this NaN, which `||` turns into `undefined`, as it would an id of
    // 0.
    const instanceId = Number(history.occurrences[reading.occurrenceIndex]?.instanceId) || undefined
    return [{ code, label: text(key), value: reading.label, recordId: reading.sessionId, instanceId }]
  }
  // A first try counts as a flash on a boulder and as an onsight on a route.
  const unusedStyle = grades.field.scaleFamilyCode === 'boulder_grade' ? 'onsight' : 'flash'
  return [
    ...item('max-attempted', 'exercise.climbing.maxAttempted', grades.highest),
    ...item('max-sent', 'exercise.climbing.maxSent', grades.highestCompleted),
    ...Object.entries(climbingStyleRecordKeys)
      .filter(([style]) => style !== unusedStyle)
      .flatMap(([style, key]) =>
        item(`max-${style}`, key, grades.highestByOption.find(({ option }) => option.code === style)?.reading),
      ),
  ]
}

function weeklyItems(
  { average, lowestDay, highestDay }: ScaledFieldStatistics['week'],
  text: TextFunction,
): PerformanceItem[] {
  // The set removes a repeated label: a week whose lowest and highest day are both 6A reads "6A",
  // not a range from 6A to 6A.
  const range = [...new Set([lowestDay.label, highestDay.label])].join(` ${text('common.rangeJoin')} `)
  return [
    { code: 'average-daily-max', label: text('exercise.climbing.averageDailyMax'), value: average.label },
    { code: 'daily-max-range', label: text('exercise.climbing.dailyMaxRange'), value: range },
    { code: 'week-max', label: text('exercise.climbing.weekMax'), value: highestDay.label },
  ]
}

export class ClimbingProgress implements ExercisePerformance {
  readonly input: ExerciseHistory
  readonly metricTone: MetricTone
  readonly period: string
  /**
   * The complete list, activity included. Headline, highlights and details hold the same objects,
   * not copies.
   */
  readonly insights: readonly PerformanceItem[]
  readonly headline: PerformanceItem | null
  readonly highlights: readonly PerformanceItem[]
  readonly activity: readonly PerformanceItem[]
  readonly details: readonly PerformanceItem[]
  readonly distribution: readonly GradeShare[]
  readonly weekly: readonly PerformanceItem[]

  constructor(history: ExerciseHistory, now: number, text: TextFunction, period?: PerformancePeriod) {
    // The check is on `period` and not on `period.days`, because `null` days are a valid choice
    // without a limit. With `??` they would fall back to the default number of days.
    this.input = occurrencesWithinDays(history, now, period ? period.days : defaultPerformanceDays)
    this.period = period?.label ?? text('exercise.climbing.period')
    this.metricTone = metricToneFor(history.fields.find(({ scaleFamilyCode }) => scaleFamilyCode)?.scaleFamilyCode)

    const statistics = historyStatistics(this.input)
    const { completion } = statistics
    // Items, distribution and week all describe the first scaled field; further ones are ignored.
    const [grades] = statistics.scaled
    const sendsPerAttempts =
      completion &&
      text('exercise.climbing.sendsPerAttempts', { sends: completion.completed, attempts: completion.total })
    this.activity = activityItems(statistics, text)
    this.insights = [
      ...this.activity,
      ...(grades ? gradeItems(grades, this.input, text) : []),
      ...(sendsPerAttempts
        ? [{ code: 'efficiency', label: text('exercise.climbing.sendEfficiency'), value: sendsPerAttempts }]
        : []),
    ]
    const withCodes = (...codes: string[]) => this.insights.filter(({ code }) => codes.includes(code))
    // The hardest send leads. If nothing was sent, the hardest attempt takes its place, and
    // without grades there is no headline.
    this.headline = withCodes('max-sent')[0] ?? withCodes('max-attempted')[0] ?? null
    // At most one of the two exists, since `gradeItems` leaves out the style that does not apply
    // to the scale.
    this.highlights = withCodes('max-onsight', 'max-flash')
    // Compares by identity, so a copied item would turn up here a second time. For a boulder with
    // a send and a flash, what remains is the hardest attempt, the hardest redpoint if there is
    // one, and the efficiency.
    this.details = this.insights.filter((item) => ![this.headline, ...this.highlights, ...this.activity].includes(item))
    // Shares are fractions: 0.25 becomes 25.
    this.distribution =
      grades?.distribution.map(({ label, count, share }) => ({ label, count, percentage: share * 100 })) ?? []
    this.weekly = grades ? weeklyItems(grades.week, text) : []
  }
}
