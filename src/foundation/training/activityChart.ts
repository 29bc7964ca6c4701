/*
 * Turns activity samples into one series of points per metric, thins long series for drawing, and
 * reads the series back at a chosen time. A null value means either a stop or a gap, told apart by
 * `notMoving`, and `breakBefore` tells the line not to join a point to the one before. Building,
 * thinning and reading rely on the same two marks, so a break has to survive when the sample or
 * point that carried it is dropped. Samples are expected in order of time.
 */
import { type ActivityChart, ActivityChartSeries, PaceBasis } from '@/contract/endurance/activities'
import type { ActivitySample } from '@/contract/endurance/activityDetail'
import {
  isEmptyStreamSample,
  streamAlignMilliseconds,
  streamBreakMilliseconds,
  streamMetricFields,
} from './activityStream'

/** Without a value it marks a stop, which the line goes on after, or a gap, which breaks it. */
export type ActivityChartPoint = ActivityChart['series'][number]['points'][number] & { interpolated?: true }
export type ChartValues = Partial<Record<ActivityChartSeries, ActivityChartPoint>>

const fewestPoints = 8
/**
 * One slot each for a bucket's lowest, highest and first missing value. With the fewest points of
 * 8, that leaves two ends and two buckets of three.
 */
const pointsOfBucket = 3

const isGap = ({ value, notMoving }: ActivityChartPoint) => value === null && !notMoving

type Reading = Pick<ActivityChartPoint, 'value'> & Partial<Pick<ActivityChartPoint, 'notMoving' | 'paceBasis'>>

function paceOf({ speedMetersPerSecond: speed = null, moving, distanceMeters }: ActivitySample): Reading | undefined {
  // Without a speed, a sample counts as a stop only if it is marked as not moving and has no
  // distance either; otherwise it adds no point to the pace series.
  if (speed === null) return moving === false && distanceMeters === null ? { value: null, notMoving: true } : undefined
  // Zero speed has to be caught here, since the division below would give Infinity.
  const notMoving = moving === false || speed === 0
  return { value: notMoving ? null : 1000 / speed, notMoving, paceBasis: PaceBasis.RecordedSpeed }
}

function readingOf(sample: ActivitySample, metric: ActivityChartSeries): Reading | undefined {
  if (metric === ActivityChartSeries.Pace) return paceOf(sample)
  const value = sample[streamMetricFields[metric]]
  return value === null ? undefined : { value }
}

function pointsOf(samples: readonly ActivitySample[], empty: readonly boolean[], metric: ActivityChartSeries) {
  const points: ActivityChartPoint[] = []
  let isBroken = false
  samples.forEach((sample, index) => {
    // Stays set until a point is really added, so a break on a sample without this metric reaches
    // the next sample that has it.
    isBroken ||= sample.breakBefore === true
    // A wholly empty sample becomes a gap point in the series, whereas a sample that merely lacks
    // this metric is skipped and leaves no mark.
    const reading: Reading | undefined = empty[index] ? { value: null } : readingOf(sample, metric)
    if (!reading) return
    const { elapsedMilliseconds } = sample
    const { value, notMoving = false, paceBasis = null } = reading
    const previous = points.at(-1)
    // The first point never carries a break, as there is nothing to part it from. A point after a
    // gap always does.
    const breakBefore =
      previous !== undefined &&
      (isBroken || isGap(previous) || elapsedMilliseconds - previous.elapsedMilliseconds > streamBreakMilliseconds)
    points.push({ elapsedMilliseconds, value, breakBefore, paceBasis, notMoving })
    isBroken = false
  })
  return points
}

export function buildActivityChart(samples: readonly ActivitySample[], limit = 600): ActivityChart {
  const empty = samples.map(isEmptyStreamSample)
  return {
    sampleCount: samples.length,
    durationMilliseconds: samples.at(-1)?.elapsedMilliseconds ?? 0,
    series: Object.values(ActivityChartSeries).flatMap((metric) => {
      const points = pointsOf(samples, empty, metric)
      if (points.length === 0) return []
      return [{ metric, sampleCount: points.length, points: thinChartPoints(points, Math.max(fewestPoints, limit)) }]
    }),
  }
}

/** Where a bucket has its lowest value, its highest and its first missing one; -1 for none. */
function landmarksOf(points: readonly ActivityChartPoint[], from: number, until: number): number[] {
  let [lowest, highest, missing] = [-1, -1, -1]
  let [least, most] = [Infinity, -Infinity]
  for (let index = from; index < until; index++) {
    const value = points[index]?.value ?? null
    if (value === null) {
      // One missing point is enough for a bucket; the others are dropped, and gaps among them turn
      // into breaks while thinning.
      if (missing < 0) missing = index
      continue
    }
    // Strict comparisons keep the earliest of equal values, so a flat bucket yields a single
    // point.
    if (value < least) [least, lowest] = [value, index]
    if (value > most) [most, highest] = [value, index]
  }
  return [lowest, highest, missing]
}

/** Peaks, dips and breaks survive. */
export function thinChartPoints(points: ActivityChartPoint[], limit: number): ActivityChartPoint[] {
  if (points.length <= limit) return points
  // Two places are set aside for the ends. For 20,000 points and a limit of 600 there are 199
  // buckets of 101, so at most 597 + 2 points remain.
  const size = Math.ceil(points.length / Math.max(1, Math.floor((limit - 2) / pointsOfBucket)))
  const kept = new Set([0, points.length - 1])
  for (let from = 0; from < points.length; from += size) {
    // A -1 for a missing landmark may enter the set, where it matches no index.
    for (const index of landmarksOf(points, from, Math.min(points.length, from + size))) kept.add(index)
  }
  const thinned: ActivityChartPoint[] = []
  let breakBefore = false
  points.forEach((point, index) => {
    // Breaks of dropped points, and dropped gaps themselves, are carried to the next kept point,
    // so the line never runs across them.
    breakBefore ||= point.breakBefore
    if (kept.has(index)) {
      thinned.push({ ...point, breakBefore })
      breakBefore = false
    } else breakBefore ||= isGap(point)
  })
  return thinned
}

function pointAt(points: readonly ActivityChartPoint[], time: number): ActivityChartPoint | undefined {
  const next = points.findIndex(({ elapsedMilliseconds }) => elapsedMilliseconds > time)
  const after = points[next]
  // Past the last point there is no `after`, and the last point serves as `before`; ahead of the
  // first there is no `before`.
  const before = after ? points[next - 1] : points.at(-1)
  const away = (point?: ActivityChartPoint) => (point ? Math.abs(point.elapsedMilliseconds - time) : Infinity)
  const nearest = away(before) <= away(after) ? before : after
  // A point this close is returned unchanged, even if it is a stop or a gap without a value.
  if (away(nearest) <= streamAlignMilliseconds) return nearest
  if (!before || !after || before.value === null || after.value === null || after.breakBefore) return undefined
  // At 6 seconds between 100 at 0 and 120 at 20, the share is 0.3 and the value 106.
  const share = away(before) / (after.elapsedMilliseconds - before.elapsedMilliseconds)
  return {
    ...before,
    elapsedMilliseconds: time,
    value: before.value + share * (after.value - before.value),
    notMoving: before.notMoving && after.notMoving,
    interpolated: true,
  }
}

/** What each series reads at a time; nothing across a break, or far beyond its ends. */
export function chartValuesAt(chart: ActivityChart, time: number): ChartValues {
  const values: ChartValues = {}
  for (const { metric, points } of chart.series) {
    const point = pointAt(points, time)
    if (point) values[metric] = point
  }
  return values
}
