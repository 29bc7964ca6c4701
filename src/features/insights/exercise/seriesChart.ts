/*
 * Computes where a metric series lies on a chart, in percent of the plot, without drawing it.
 * `valueAxis` finds round ends and steps for the values, and `seriesChart` places points, ticks
 * and baseline against them. Values on an ordered scale stay as recorded; others are converted
 * first, so the axis is round in the shown unit.
 */
import { dayMilliseconds, parseInstant } from '@/foundation/dates/instants'
import type { OrderedScale } from '@/foundation/formatting/orderedScale'
import { type AxisLabel, type Percent, percentOf } from '@/foundation/kit/charts/plot'
import type { ChartPolicy } from '@/foundation/training/chartPolicy'
import type { MetricSeries } from '@/foundation/training/metricSeries'

export interface SeriesChart {
  readonly kind: ChartPolicy['chart']
  readonly points: readonly { readonly x: Percent; readonly y: Percent }[]
  readonly ticks: readonly AxisLabel[]
  /** Where zero lies. */
  readonly baseline: Percent
  /** How many bars would fill the width. */
  readonly slots: number
}

export interface ValueAxis {
  readonly low: number
  readonly high: number
  readonly step: number
}

/** Round ends and steps around the values. Bars start at zero. */
export function valueAxis(values: readonly number[], { bars = false, wholeSteps = false } = {}): ValueAxis {
  // Needs at least one value, as `reduce` without a start value throws on an empty list.
  const minimum = values.reduce((a, b) => Math.min(a, b))
  const maximum = values.reduce((a, b) => Math.max(a, b))
  // Equal values have no range, so a tenth of their size, or at least 1, takes its place and the
  // logarithm stays finite.
  const range = (bars ? Math.abs(maximum) : maximum - minimum) || Math.max(Math.abs(maximum) / 10, 1)
  const power = 10 ** Math.floor(Math.log10(range / 4))
  // About four steps, each 1, 2, 5 or 10 times a power of ten. For 60 to 100 a quarter is 10, so
  // the step is 10 and the axis runs from 50 to 110.
  const round = ([1, 2, 5].find((factor) => factor * power >= range / 4) ?? 10) * power
  const step = wholeSteps ? Math.max(1, round) : round
  const margin = minimum === maximum ? step : step / 5
  const lowest = Math.floor((bars ? Math.min(0, minimum) : minimum - margin) / step) * step
  // Nothing that is counted or weighed goes below zero.
  const low = minimum >= 0 ? Math.max(0, lowest) : lowest
  return { low, high: Math.max(low + step, Math.ceil((maximum + margin) / step) * step), step }
}

export interface SeriesUnits {
  readonly scale: OrderedScale | undefined
  readonly digits: number
  /** A recorded value in the unit that is shown. */
  convert(value: number): number
  write(value: number, digits: number): string
}

/** With fewer, a bar would stand far from the edge that carries its date. */
const fewestSlots = 7

export function seriesChart(
  { points, policy }: MetricSeries,
  { scale, digits, convert, write }: SeriesUnits,
): SeriesChart {
  const bars = policy.chart === 'bars'
  const values = points.map(({ value }) => (scale ? value : convert(value)))
  const { low, high, step } = valueAxis(values, { bars, wholeSteps: !scale && digits === 0 })
  const y = (value: number) => percentOf(value, low, high)

  // Entries are spaced evenly by index, other points by their time.
  const places = points.map(({ occurredAt }, index) =>
    policy.period === 'entry' ? index : parseInstant(occurredAt).getTime(),
  )
  const first = places[0] ?? 0
  const last = places.at(-1) ?? 0
  // Both end days count: ten days apart makes 11 slots. Bars are inset by half a slot so that the
  // outer ones stay inside.
  const slots = Math.max(fewestSlots, Math.round((last - first) / dayMilliseconds) + 1)
  const inset = bars ? 50 / slots : 0
  const x = (place: number) => inset + (percentOf(place, first, last) * (100 - 2 * inset)) / 100

  // Rounding absorbs floating-point error, as 0.3 / 0.1 falls just short of 3; the added one
  // includes the upper end.
  const steps = Array.from({ length: Math.round((high - low) / step) + 1 }, (_, index) => low + index * step)
  return {
    kind: policy.chart,
    points: values.map((value, index) => ({ x: x(places[index] ?? first), y: y(value) })),
    ticks: scale
      ? scale.ticks(low, high).map((value) => ({ at: y(value), label: scale.label(value) }))
      : steps.map((value) => ({ at: y(value), label: write(value, step < 1 ? Math.max(2, digits) : digits) })),
    baseline: y(0),
    slots,
  }
}
