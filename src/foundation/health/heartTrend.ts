/*
 * Lays a vital history out as one entry for each day of the last weeks and adds a trailing
 * seven-day mean where enough values exist. Both trends index their points by date, walk the same
 * window up to the history's `throughOn` and share `trailingMean`. For single readings the mean is
 * taken from the series of the day's own source; for daily averages it comes from the chosen set
 * of days.
 */
import type { VitalDailyPoint, VitalPoint, VitalSeries } from '@/contract/reads/vitals'
import { addDays, daysEnding } from '@/foundation/dates/dayKeys'
import { mean, meanOfKnown } from '@/foundation/numbers/statistics'
import { flattenMetricSeries } from './recoverySignals'

const daysInWeek = 7
/**
 * Fewer values than this within the seven days leave the trend null.
 */
const fewestTrendDays = 4

interface TrendDays<Point> {
  readonly fromOn: string
  readonly throughOn: string
  /** One for each day; `trend` is the mean of the seven days that end on it. */
  readonly points: readonly { readonly date: string; readonly point: Point | null; readonly trend: number | null }[]
  /**
   * For single readings this includes days with just a range; for daily averages it counts days
   * with a value.
   */
  readonly recordedDays: number
}

export interface HeartTrend extends TrendDays<VitalPoint> {
  readonly averageDays: number
  /** Null where the values come from several sources. */
  readonly average: { readonly value: number; readonly lower: null; readonly upper: null } | null
}

export interface DailyHeartTrend extends TrendDays<VitalDailyPoint> {
  readonly average: number | null
}

/**
 * If a date occurs twice, the later point in the list replaces the earlier one.
 */
const byDate = <Point extends { date: string }>(points: readonly Point[]) =>
  new Map(points.map((point) => [point.date, point]))

function trailingMean(points: ReadonlyMap<string, { value: number | null }> | undefined, date: string): number | null {
  // Days without a point or value are skipped, not counted as zero, so the sum is divided by the
  // number of values found.
  const values = daysEnding(date, daysInWeek).flatMap((day) => points?.get(day)?.value ?? [])
  return values.length >= fewestTrendDays ? mean(values) : null
}

/**
 * Both ends are included, hence the 1: four weeks start 27 days before `throughOn`.
 */
const windowOf = ({ throughOn }: VitalSeries, weeks: number) => ({
  fromOn: addDays(throughOn, 1 - daysInWeek * weeks),
  throughOn,
})

/** The single readings of the last weeks. A trend never mixes sources, and breaks where the source changes. */
export function heartTrendSeries(history: VitalSeries, weeks: number): HeartTrend {
  const own = byDate(history.points)
  const bySource = new Map(flattenMetricSeries(history).map(({ source, points }) => [source.key, byDate(points)]))
  // A point without a source of its own belongs to the source of the whole history.
  const sourceOf = (point: VitalPoint) => (point.source ?? history.source).key

  const points = daysEnding(history.throughOn, daysInWeek * weeks).map((date) => {
    const point = own.get(date) ?? null
    const before = own.get(addDays(date, -1))
    // A day that follows a gap is not a break. The mean still comes from one source, because it is
    // looked up by the source of this point.
    const continues = point !== null && point.value !== null && (!before || sourceOf(before) === sourceOf(point))
    return { date, point, trend: continues ? trailingMean(bySource.get(sourceOf(point)), date) : null }
  })
  const recorded = points.flatMap(({ point }) =>
    point && (point.value ?? point.lower ?? point.upper) !== null ? point : [],
  )
  const values = recorded.flatMap(({ value }) => value ?? [])
  // Sources of range-only readings don't count here. Requiring exactly one source also keeps
  // `mean` from getting an empty list.
  const sources = new Set(recorded.filter(({ value }) => value !== null).map(sourceOf))
  return {
    ...windowOf(history, weeks),
    points,
    recordedDays: recorded.length,
    averageDays: values.length,
    average: sources.size === 1 ? { value: mean(values), lower: null, upper: null } : null,
  }
}

/** The daily averages of the last weeks, of one source or of all; null for a history that has none. */
export function dailyTrendSeries(history: VitalSeries, weeks: number, sourceKey = ''): DailyHeartTrend | null {
  const { daily } = history
  if (!daily) return null
  // A key that matches no series leaves `chosen` undefined, which yields days without points
  // instead of null.
  const chosen = sourceKey ? daily.series.find(({ source }) => source.key === sourceKey) : daily
  const days = byDate(chosen?.points ?? [])
  const points = daysEnding(history.throughOn, daysInWeek * weeks).map((date) => {
    const point = days.get(date) ?? null
    // A day without a point gets no trend, even if the days before it would suffice for a mean.
    return { date, point, trend: point && trailingMean(days, date) }
  })
  const values = points.flatMap(({ point }) => point?.value ?? [])
  return { ...windowOf(history, weeks), points, recordedDays: values.length, average: meanOfKnown(values) }
}
