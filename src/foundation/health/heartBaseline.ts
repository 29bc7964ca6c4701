/*
 * Picks the latest usable reading of a heart metric and sets it against up to 28 earlier days
 * measured by the same source in the same way. Readings are first limited to what was known at
 * `asOf`, dated in the person's time zone and sorted newest first; the choice of `latest` and of
 * each day's reading both rely on that order. The comparison key of `latest` then decides which
 * earlier readings may enter the baseline. `reasonOf` turns the outcome into one state, and a
 * deviation is given only when that state is `Available`.
 */
import { ReadinessComponentState } from '@/contract/reads/readiness'
import type { VitalPoint, VitalSeries, VitalSource } from '@/contract/reads/vitals'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { compareInstants } from '@/foundation/dates/instants'
import { isPositiveNumber, median } from '@/foundation/numbers/statistics'
import { flattenMetricSeries, isKnownAt, medianDeviation } from './recoverySignals'

/**
 * The window ends yesterday: for a today of 29 March it runs from 1 to 28 March.
 */
const baselineDays = 28
const fewestBaselineDays = 7

type SourcedPoint = VitalPoint & { source: VitalSource }

/** Today's reading of a heart metric beside the earlier ones that were measured in the same way. */
export interface HeartBaseline {
  /**
   * Tells why a deviation is there or not; `reasonOf` reports the first obstacle it meets.
   */
  readonly reason: ReadinessComponentState
  readonly latest: SourcedPoint | null
  /** The source and the way of measuring of `latest`; null where the way is unknown. */
  readonly comparisonKey: string | null
  /** One reading a day, the newest first. */
  readonly baseline: readonly (Pick<VitalPoint, 'date' | 'observedAt' | 'recordId' | 'availableAt'> & {
    value: number
  })[]
  readonly usual: number | null
  /** The median absolute deviation from `usual`. */
  readonly mad: number | null
  readonly todayDeviation: number | null
}

/**
 * Swapping `b` and `a` gives the descending order. Readings of the same instant fall back to the
 * higher record id, where a missing id counts as 0.
 */
export const newestReadingFirst = (a: VitalPoint, b: VitalPoint): number =>
  compareInstants(b.observedAt, a.observedAt) || (b.recordId ?? 0) - (a.recordId ?? 0)

/**
 * One positive number is enough, so a reading that has just a range can become `latest`;
 * `reasonOf` then reports it as `Partial`.
 */
export const isUsableReading = ({ value, lower, upper }: VitalPoint): boolean =>
  [value, lower, upper].some(isPositiveNumber)

/** Of readings that come newest first, each day's newest one with a value. */
export function newestValueOfEachDay<Point extends VitalPoint>(
  points: readonly Point[],
): (Point & { value: number })[] {
  const days = new Map<string, Point & { value: number }>()
  for (const point of points) {
    // The first reading seen for a date wins, which is the newest only if the caller has sorted
    // the points.
    if (isPositiveNumber(point.value) && !days.has(point.date)) days.set(point.date, { ...point, value: point.value })
  }
  return [...days.values()]
}

/**
 * The source key is part of the text, so equal devices and protocols from two sources still
 * differ.
 */
const comparisonKeyOf = ({ source, measurementContext: context }: SourcedPoint) =>
  context ? JSON.stringify([source.key, context.device, context.protocol, context.conditions]) : null

function reasonOf(latest: SourcedPoint | null, usual: number | null, today: string): ReadinessComponentState {
  // The order matters: an old reading is `Stale` even if it also lacks a context or a value.
  if (!latest) return ReadinessComponentState.Missing
  if (latest.date !== today) return ReadinessComponentState.Stale
  if (!latest.measurementContext) return ReadinessComponentState.Incompatible
  if (!isPositiveNumber(latest.value)) return ReadinessComponentState.Partial
  return usual === null ? ReadinessComponentState.Baseline : ReadinessComponentState.Available
}

export function heartBaseline(history: VitalSeries | null | undefined, asOf: string, timezone: string): HeartBaseline {
  const today = formatZonedDate(asOf, timezone)
  const points = (history ? flattenMetricSeries(history) : [])
    .flatMap((series) =>
      series.points
        .filter(({ observedAt, availableAt }) => isKnownAt(asOf, observedAt, availableAt))
        .map((point) => ({
          ...point,
          date: formatZonedDate(point.observedAt, timezone),
          source: point.source ?? series.source,
        })),
    )
    .sort((a, b) => newestReadingFirst(a, b) || a.source.key.localeCompare(b.source.key, 'en'))
  const latest = points.find(isUsableReading) ?? null
  const comparisonKey = latest && comparisonKeyOf(latest)

  const from = addDays(today, -baselineDays)
  // Without a key nothing is comparable, so the baseline stays empty. Today is left out, or the
  // reading would be measured against itself.
  const comparable = points.filter(
    (point) => comparisonKey && point.date >= from && point.date < today && comparisonKeyOf(point) === comparisonKey,
  )
  const baseline = newestValueOfEachDay(comparable).map(({ date, value, observedAt, recordId, availableAt }) => ({
    date,
    value,
    observedAt,
    recordId,
    availableAt,
  }))
  const values = baseline.map(({ value }) => value)
  // Six days give no usual value, and seven do.
  const usual = values.length >= fewestBaselineDays ? median(values) : null
  const reason = reasonOf(latest, usual, today)
  const todaysValue = reason === ReadinessComponentState.Available ? latest?.value : null
  return {
    reason,
    latest,
    comparisonKey,
    baseline,
    usual,
    mad: usual === null ? null : medianDeviation(values),
    todayDeviation: todaysValue && usual !== null ? todaysValue - usual : null,
  }
}
