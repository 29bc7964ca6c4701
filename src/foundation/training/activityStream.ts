import { ActivityChartSeries, type ActivityChart } from '@/contract/endurance/activities'
import type { ActivitySample } from '@/contract/endurance/activityDetail'

/** The longest silence within one stretch of a series. */
export const streamBreakMilliseconds = 30_000
/** Two times this close count as the same moment. */
export const streamAlignMilliseconds = 5000

/** Where each series of a chart finds its values; pace comes from the speed, or from distance over time. */
export const streamMetricFields = Object.freeze({
  [ActivityChartSeries.HeartRate]: 'heartRate',
  [ActivityChartSeries.Cadence]: 'cadence',
  [ActivityChartSeries.Power]: 'power',
  [ActivityChartSeries.Elevation]: 'elevationMeters',
  [ActivityChartSeries.Distance]: 'distanceMeters',
} as const) satisfies Readonly<Partial<Record<ActivityChartSeries, keyof ActivitySample>>>

const valueFields = [...Object.values(streamMetricFields), 'latitude', 'longitude', 'moving'] as const

export function isEmptyStreamSample(sample: ActivitySample): boolean {
  return (sample.speedMetersPerSecond ?? null) === null && valueFields.every((field) => sample[field] === null)
}

type ChartPoint = ActivityChart['series'][number]['points'][number]

function speedOf({ value, notMoving }: ChartPoint): number | null {
  if (notMoving) return 0
  return value !== null && value > 0 ? 1000 / value : null
}

/** The same chart with metres per second in the place of seconds per kilometre. */
export function paceSeriesFromSpeed(chart: ActivityChart): ActivityChart {
  return {
    ...chart,
    series: chart.series.map((series) =>
      series.metric === ActivityChartSeries.Pace
        ? { ...series, points: series.points.map((point) => ({ ...point, value: speedOf(point) })) }
        : series,
    ),
  }
}

/** The point of a series nearest to a time; nothing in a gap of the recording, or too far from any point. */
export function nearestStreamSample<Point extends { elapsedMilliseconds: number; breakBefore?: boolean }>(
  points: readonly Point[],
  time: number,
): Point | undefined {
  let nearest: Point | undefined
  let shortest = Number.POSITIVE_INFINITY
  let previous: Point | undefined
  for (const point of points) {
    const isInGap = previous && time > previous.elapsedMilliseconds && time < point.elapsedMilliseconds
    if (point.breakBefore && isInGap) return undefined
    const distance = Math.abs(point.elapsedMilliseconds - time)
    if (distance < shortest) [nearest, shortest] = [point, distance]
    previous = point
  }
  return shortest <= streamBreakMilliseconds ? nearest : undefined
}
