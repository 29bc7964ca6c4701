import { type ActivityChart, ActivityChartSeries } from '@/contract/endurance/activities'
import { type Percent, percentOf, withinPlot } from '@/foundation/kit/charts/plot'
import type { ActivityChartPoint } from '@/foundation/training/activityChart'

/** A few steps at walking pace must not flatten the line of the whole run. */
function paceBounds(sorted: readonly number[]): [number, number] {
  const quantile = (share: number) => sorted[Math.min(sorted.length - 1, Math.floor(share * sorted.length))] ?? 0
  const margin = (quantile(0.95) - quantile(0.05)) * 0.15
  return [Math.max(quantile(0), quantile(0.05) - margin), Math.min(quantile(1), quantile(0.95) + margin)]
}

/** Places one series in the plot. A pace axis has the fastest pace at the top. */
export class ChartAxis {
  readonly points: readonly ActivityChartPoint[]
  readonly low: number = 0
  readonly high: number = 1

  constructor(
    readonly chart: ActivityChart,
    readonly metric: ActivityChartSeries,
    readonly paceAxis = metric === ActivityChartSeries.Pace,
  ) {
    this.points = chart.series.find((series) => series.metric === metric)?.points ?? []
    const values = this.points.flatMap(({ value }) => value ?? []).sort((one, other) => one - other)
    if (values.length === 0) return
    const lowest = metric === ActivityChartSeries.Elevation ? (values[0] ?? 0) : 0
    const [low, high] = paceAxis ? paceBounds(values) : [lowest, values.at(-1) ?? 1]
    this.low = low
    this.high = high
  }

  get top(): number {
    return this.paceAxis ? this.low : this.high
  }

  get bottom(): number {
    return this.paceAxis ? this.high : this.low
  }

  x(elapsedMilliseconds: number): Percent {
    return percentOf(elapsedMilliseconds, 0, Math.max(1, this.chart.durationMilliseconds))
  }

  y(value: number): Percent {
    return withinPlot(percentOf(value, this.bottom, this.top))
  }

  get line(): { x: Percent; y: Percent | null; breakBefore: boolean }[] {
    return this.points.map(({ elapsedMilliseconds, value, breakBefore }) => ({
      x: this.x(elapsedMilliseconds),
      y: value === null ? null : this.y(value),
      breakBefore,
    }))
  }
}
