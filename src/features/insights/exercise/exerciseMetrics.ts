/*
 * Wraps each metric series of a history in a presenter and sorts the presenters into primary and
 * secondary ones. The constructor fixes this division, and `metric` then looks presenters up by
 * field code.
 */
import type { Formatter } from '@/foundation/formatting/formatter'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import { fieldEmphasis } from '@/foundation/training/fieldEmphasis'
import { exerciseMetricSeries } from '@/foundation/training/metricSeries'
import { MetricSeriesPresenter } from './metricSeriesPresenter'

/** The metrics of an exercise that can be charted. */
export class ExerciseMetrics {
  readonly metrics: readonly MetricSeriesPresenter[]
  readonly primaryMetrics: readonly MetricSeriesPresenter[]
  readonly secondaryMetrics: readonly MetricSeriesPresenter[]
  readonly initialMetric: MetricSeriesPresenter | null

  constructor(
    readonly input: ExerciseHistory,
    readonly formatting: Formatter,
  ) {
    this.metrics = exerciseMetricSeries(input).map((series) => new MetricSeriesPresenter(series, formatting, input))
    const { primary } = fieldEmphasis(input)
    // If no emphasis is defined, `?? true` makes every metric a primary one.
    const emphasised = this.metrics.filter(({ fieldCode }) => primary?.includes(fieldCode) ?? true)
    // An emphasis that matches no metric falls back to the first one, so `initialMetric` is null
    // only for a history without metrics.
    this.primaryMetrics = emphasised.length > 0 ? emphasised : this.metrics.slice(0, 1)
    this.secondaryMetrics = this.metrics.filter((metric) => !this.primaryMetrics.includes(metric))
    this.initialMetric = this.primaryMetrics[0] ?? null
  }

  metric(fieldCode: string, setupKey = ''): MetricSeriesPresenter | null {
    // An unknown field code yields the initial metric instead of nothing, so a stale selection
    // still shows a chart.
    const metric = this.metrics.find((candidate) => candidate.fieldCode === fieldCode) ?? this.initialMetric
    return metric?.comparison(setupKey) ?? null
  }
}
