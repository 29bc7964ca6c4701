import type { TextFunction } from '@/foundation/formatting/textFunction'
import { clamp } from '@/foundation/numbers/statistics'
import type { MetricSeriesPresenter } from '../exercise/metricSeriesPresenter'
import type { ShareChartGeometry, ShareImageCard } from './shareImageCard'

const plot = { left: 92, right: 928, top: 20, bottom: 208 }
const widestBar = 48

function geometryOf({ points, ticks, baseline, slots }: MetricSeriesPresenter['chart']): ShareChartGeometry {
  const { left, right, top, bottom } = plot
  const heightOf = (percent: number) => bottom - ((bottom - top) * percent) / 100
  return {
    left,
    right,
    yTicks: ticks.map(({ at, label }) => ({ y: heightOf(at), label })),
    points: points.map(({ x, y }) => ({ x: left + ((right - left) * x) / 100, y: heightOf(y) })),
    barWidth: clamp((0.6 * (right - left)) / slots, 2, widestBar),
    baseline: heightOf(baseline),
  }
}

export function progressShareCard(title: string, metric: MetricSeriesPresenter, text: TextFunction): ShareImageCard {
  const { selectedSetup } = metric
  const { chart } = metric.drawn
  // The note beside the chart says what to choose there, which nobody can do in a picture.
  const allSetups = metric.comparisonNote && text('exercise.progress.allSetups')
  const comparison = selectedSetup ? metric.setupLabel(selectedSetup) : allSetups
  return {
    kind: 'progress',
    eyebrow: text('shareImage.progress'),
    title,
    subtitle: `${metric.label} · ${metric.aggregationDescription}`,
    highlight: metric.latestDescription,
    details: [metric.latestContext, metric.changeDescription, comparison, metric.coverageDescription].flatMap(
      (detail) => detail || [],
    ),
    rows: [],
    remainder: '',
    chart: {
      geometry: geometryOf(chart),
      kind: chart.kind,
      unit: metric.scaleCode ? '' : metric.unitSymbol,
      firstDate: metric.firstDateLabel,
      lastDate: metric.latestDateLabel,
    },
  }
}
