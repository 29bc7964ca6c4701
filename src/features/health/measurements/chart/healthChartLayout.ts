/*
 * Turns health readings into places on a chart, given in percent of its width and height.
 * healthChartLayout sorts the readings by time, keeps those with a value or a range for the
 * points, and has axisOf choose a grid that covers values, trend and reference band. Points,
 * trend, band and ticks are then placed against that one pair of axes. timeAxisLabels words the
 * two ends that the layout returns as first and last.
 */
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { dayMilliseconds, inTimeOrder } from '@/foundation/dates/instants'
import { estimateMidpoint } from '@/foundation/estimates/estimate'
import type { LinePoint } from '@/foundation/kit/charts/linePath'
import { type AxisLabel, type Percent, percentOf, type Span } from '@/foundation/kit/charts/plot'
import type { RecordOrigin } from '@/foundation/kit/icons/recordSourceInfo'

/**
 * A value of null with both bounds is a range. Without value and bounds the reading still takes
 * part through its trend.
 */
export interface HealthChartReading {
  readonly date: string
  readonly value: number | null
  readonly lower?: number | null
  readonly upper?: number | null
  readonly trend?: number | null
  readonly source?: RecordOrigin | null
  readonly description: string
  readonly detail?: { readonly date: string; readonly value: string; readonly context?: string }
}

export interface ReferenceBand {
  readonly low: number
  readonly high: number
  readonly label: string
}

export interface ChartDomain {
  readonly from: string
  readonly through: string
}

export interface PlacedReading {
  /** Stays the same when readings come and go around it. */
  readonly key: string
  readonly reading: HealthChartReading
  readonly x: Percent
  readonly y: Percent
  readonly lower: Percent | null
  readonly upper: Percent | null
}

/**
 * The trend has an entry for each reading, the points only for those with a value, so an index
 * into one doesn't fit the other.
 */
export interface HealthChartLayout {
  readonly first: string
  readonly last: string
  readonly trend: readonly LinePoint[]
  readonly reference: Span | null
  readonly ticks: readonly { readonly value: number; readonly at: Percent }[]
  readonly points: readonly PlacedReading[]
}

/** Round steps with some air around the values; a steady measurement must not look like a wild one. */
function axisOf(values: readonly number[]) {
  const [min, max] = [Math.min(...values), Math.max(...values)]
  // The spread counts as at least a tenth of the highest value and at least 1. For 62 to 64 that
  // is 6.4 instead of 2, and a third of it is about 2.1.
  const rawStep = Math.max(max - min, 0.1 * Math.abs(max), 1) / 3
  const magnitude = 10 ** Math.floor(Math.log10(rawStep))
  // 2.1 goes up to 5, as 2 is too small; above 5 the step is 10 times the magnitude.
  const step = magnitude * ([1, 2, 5].find((multiple) => rawStep / magnitude <= multiple) ?? 10)
  // A fifth of a step is kept free at either end: 62 less 1 goes down to 60, and 64 plus 1 is 65.
  const lowest = Math.floor((min - 0.2 * step) / step) * step
  return { step, bottom: min >= 0 ? Math.max(0, lowest) : lowest, top: Math.ceil((max + 0.2 * step) / step) * step }
}

/** Null when there is nothing to draw: no value, or a single one with no stretch of time around it. */
export function healthChartLayout(
  readings: readonly HealthChartReading[],
  reference?: Omit<ReferenceBand, 'label'> | null,
  domain?: ChartDomain | null,
): HealthChartLayout | null {
  const sorted = inTimeOrder(readings, ({ date }) => date)
  const valued = sorted.flatMap((reading) => {
    const value = estimateMidpoint(reading)
    return value === null ? [] : { reading, value }
  })
  // The ends of a domain win over the readings; an empty list without a domain leaves both
  // undefined.
  const first = domain?.from ?? sorted[0]?.date
  const last = domain?.through ?? sorted.at(-1)?.date
  if (!first || !last || valued.length < (domain ? 1 : 2)) return null

  // Bounds, trend and reference go in too, or they could be placed outside the chart.
  const { step, bottom, top } = axisOf([
    ...valued.flatMap(({ reading, value }) => [value, reading.lower ?? value, reading.upper ?? value]),
    ...sorted.flatMap(({ trend }) => trend ?? []),
    ...(reference ? [reference.low, reference.high] : []),
  ])
  const x = (date: string) => percentOf(Date.parse(date), Date.parse(first), Date.parse(last))
  const y = (value: number) => percentOf(value, bottom, top)
  // A type test and not a truth test, because zero is a value.
  const knownY = (value: number | null | undefined) => (typeof value === 'number' ? y(value) : null)
  const earlier = new Map<string, number>()

  return {
    first,
    last,
    trend: sorted.map(({ date, trend }, index) => {
      // The first reading is compared with itself, so its pause is 0 and a line starts there.
      // Readings at the same instant break the line too.
      const pause = Date.parse(date) - Date.parse(sorted[index - 1]?.date ?? date)
      return { x: x(date), y: knownY(trend), breakBefore: pause <= 0 || pause > dayMilliseconds }
    }),
    reference: reference ? { from: y(reference.low), to: y(reference.high) } : null,
    ticks: Array.from({ length: Math.round((top - bottom) / step) + 1 }, (_, index) => {
      const value = bottom + index * step
      return { value, at: y(value) }
    }),
    points: valued.map(({ reading, value }) => {
      const { date, lower, upper } = reading
      // Counts the readings with the same date text in time order: the first key ends in -0, the
      // next in -1.
      const count = earlier.get(date) ?? 0
      earlier.set(date, count + 1)
      return { key: `${date}-${count}`, reading, x: x(date), y: y(value), lower: knownY(lower), upper: knownY(upper) }
    }),
  }
}

/** The two ends of the time axis: times within a day, else dates. */
export function timeAxisLabels(
  { first, last }: Pick<HealthChartLayout, 'first' | 'last'>,
  locale: string,
  timeZone: string,
): AxisLabel[] {
  const isOneDay = formatZonedDate(first, timeZone) === formatZonedDate(last, timeZone)
  const span = Date.parse(last) - Date.parse(first)
  // A night from 21:00 to 00:30 crosses midnight but lasts less than a day, so it gets both date
  // and time.
  const options: Intl.DateTimeFormatOptions = {
    ...(!isOneDay && { month: 'short', day: 'numeric' }),
    ...((isOneDay || span < dayMilliseconds) && { hour: '2-digit', minute: '2-digit' }),
    // Blood tests lie years apart.
    ...(span > 365 * dayMilliseconds && { year: 'numeric' }),
    timeZone,
  }
  const dates = new DateFormatter(() => locale)
  return [
    { at: 0, label: dates.format(first, options) },
    { at: 100, label: dates.format(last, options) },
  ]
}
