import { type ActivityChart, ActivityChartSeries, type EnduranceActivityDetail } from '@/contract/endurance/activities'
import { type EnduranceSportDefinition, SpeedDisplay } from '@/contract/endurance/sports'
import { formatElapsedSeconds } from '@/foundation/formatting/activityFormats'
import type { Formatter } from '@/foundation/formatting/formatter'
import { buildActivityChart, chartValuesAt } from '@/foundation/training/activityChart'
import { paceSeriesFromSpeed } from '@/foundation/training/activityStream'
import type { MessageKey } from '@/messages/messageKey'
import { formatSportSpeed } from '../training/formatSportSpeed'
import { preciseDistance, sportOfActivity } from './activityTexts'
import { ChartAxis } from './chartAxis'

const { Pace, Elevation, Distance } = ActivityChartSeries

const paceKeys: Readonly<Record<SpeedDisplay, MessageKey>> = {
  pace: 'running.analysis.pace',
  swim_pace: 'endurance.pace',
  speed: 'endurance.speed',
}
const metricKeys = {
  heartRate: 'movement.insights.sensor.heartRate',
  cadence: 'movement.insights.sensor.cadence',
  power: 'movement.insights.sensor.power',
  elevation: 'running.route.elevation',
  distance: 'running.analysis.recordedDistance',
} as const

export const clockAt = (milliseconds: number): string => formatElapsedSeconds(milliseconds / 1000)

/** What was measured in the course of an activity, as its sport says it. */
export class MeasuredSeries {
  readonly sport: EnduranceSportDefinition
  readonly chart: ActivityChart
  /** Those that have something to draw. */
  readonly metrics: readonly ActivityChartSeries[]
  private readonly showsSpeed: boolean

  constructor(
    workout: Pick<EnduranceActivityDetail, 'exerciseCode' | 'chart' | 'samples'>,
    private readonly formatting: Formatter,
  ) {
    this.sport = sportOfActivity(workout)
    this.showsSpeed = this.sport.speedDisplay === SpeedDisplay.Speed
    const chart = workout.chart ?? buildActivityChart(workout.samples)
    this.chart = this.showsSpeed ? paceSeriesFromSpeed(chart) : chart
    this.metrics = this.chart.series
      .filter(({ metric, points }) => {
        const least = this.isPace(metric) ? 0 : -Infinity
        return (
          metric !== Distance && points.some(({ value }) => value !== null && Number.isFinite(value) && value > least)
        )
      })
      .map(({ metric }) => metric)
  }

  axis(metric: ActivityChartSeries): ChartAxis {
    return new ChartAxis(this.chart, metric, this.isPace(metric))
  }

  label(metric: ActivityChartSeries): string {
    const key = metric === Pace ? paceKeys[this.sport.speedDisplay] : metricKeys[metric]
    return this.formatting.text(key, { unit: this.formatting.measurements().distanceUnit })
  }

  valueText(metric: ActivityChartSeries, value: number | null): string {
    const { formatting } = this
    if (value === null) return formatting.text('movement.insights.noData')
    if (metric === Pace) return formatSportSpeed(this.sport, this.showsSpeed ? value : 1000 / value, formatting)
    if (metric === Distance) return preciseDistance(value, formatting)
    const number = formatting.number(value, { maximumFractionDigits: metric === Elevation ? 0 : 1 })
    return metric === Elevation ? formatting.text('running.route.elevationValue', { value: number }) : number
  }

  readingsAt(time: number) {
    const { text } = this.formatting
    const values = chartValuesAt(this.chart, time)
    const hasValue = (metric: ActivityChartSeries) => (values[metric]?.value ?? null) !== null
    const rows = [...this.metrics, ...[Distance].filter(hasValue)].map((metric) => {
      const point = values[metric]
      const key = point?.interpolated ? 'running.analysis.estimatedAt' : 'running.analysis.readingAt'
      return {
        metric,
        label: this.label(metric),
        value: this.valueText(metric, point?.value ?? null),
        note: point && text(key, { value: clockAt(point.elapsedMilliseconds) }),
      }
    })
    const remarks = [
      ...(Object.values(ActivityChartSeries).some(hasValue) ? [] : [text('running.analysis.noReading')]),
      ...(values.pace?.notMoving ? [text('running.analysis.notMoving')] : []),
    ]
    return { values, rows, remarks }
  }

  private isPace(metric: ActivityChartSeries): boolean {
    return metric === Pace && !this.showsSpeed
  }
}
