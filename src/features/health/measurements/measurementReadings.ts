/*
 * Converts stored measurements into the units a person prefers and shapes them as chart points,
 * and also writes out reference ranges. Conversion goes through displayOf, which combines the
 * stored unit, the current preferences and the metric's code. A history is sorted by instant
 * first, then each entry is converted from its own unit and reduced to a point. recentReadings
 * narrows such points to a window of days in a given zone.
 */
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { ThresholdOperator } from '@/contract/records/target'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { formatZonedDate, recentDateWindow } from '@/foundation/dates/dayKeys'
import { inTimeOrder } from '@/foundation/dates/instants'
import { estimateMidpoint } from '@/foundation/estimates/estimate'
import { type MeasurementDisplay, measurementDisplayFor } from '@/foundation/units/measurementDisplay'

/** One point of a chart; without a value it is a gap. */
export interface ChartReading {
  readonly date: string
  readonly value: number | null
  readonly lower?: number | null
  readonly upper?: number | null
  readonly excluded: boolean
}

type Reading = Pick<WorkspaceValue, 'value' | 'lower' | 'upper' | 'unit'>

interface MeasuredMetric {
  readonly code: string
  readonly latest: { readonly value: Reading }
  readonly history: readonly { readonly observedAt: string; readonly value: Reading }[]
}

/**
 * `excluded` is only carried along; it doesn't clear the value.
 */
export function measurementReading(
  date: string,
  estimate?: Omit<Reading, 'unit'> | null,
  excluded = false,
): ChartReading {
  if (!estimate) return { date, value: null, excluded }
  const { lower, upper } = estimate
  // The value is the midpoint of the estimate, so an entry with just two bounds still gets a
  // point; where there is no midpoint it is null and draws as a gap.
  return { date, value: estimateMidpoint(estimate), lower, upper, excluded }
}

/**
 * The preferences are read at each call, so results follow a change of units only when they are
 * computed again.
 */
const displayOf = (unit: string, metricCode: string) =>
  measurementDisplayFor(unit, currentMeasurementPreferences(), metricCode)

/** In the person's own units. */
export function convertedReading(date: string, estimate: Reading, metricCode: string): ChartReading {
  const display = displayOf(estimate.unit, metricCode)
  // Null has to stay null: an unknown bound must not reach the conversion as if it were a number.
  const convert = (value: number | null) => (value === null ? null : display.number(value))
  const { value, lower, upper } = estimate
  return measurementReading(date, { value: convert(value), lower: convert(lower), upper: convert(upper) })
}

/** Oldest first, each with the entry that it was made of. */
export const measurementHistoryPoints = <Metric extends MeasuredMetric>({
  code,
  history,
}: Metric): (ChartReading & { readonly entry: Metric['history'][number] })[] =>
  inTimeOrder(history, ({ observedAt }) => observedAt).map((entry) => ({
    ...convertedReading(entry.observedAt, entry.value, code),
    entry,
  }))

export const measurementFormatter = ({ code, latest }: MeasuredMetric): MeasurementDisplay =>
  displayOf(latest.value.unit, code)

/**
 * Counted in calendar days of the given zone, not in spans of 24 hours.
 */
const recentDays = 14

/** Those of the last two weeks, up to the day of the instant. */
export function recentReadings<Dated extends { readonly date: string }>(
  readings: readonly Dated[],
  instant: string,
  timeZone: string,
): Dated[] {
  const { from, through } = recentDateWindow(instant, timeZone, recentDays)
  return readings.filter(({ date }) => {
    // Each reading's instant is turned into its day in the same zone as the window, so one shortly
    // before midnight UTC may belong to the next day.
    const day = formatZonedDate(date, timeZone)
    // Both ends are included. The days are compared as text, which relies on keys whose text order
    // is their order in time.
    return day >= from && day <= through
  })
}

interface ReferencedMetric extends MeasuredMetric {
  readonly referenceLow: number | null
  readonly referenceHigh: number | null
  readonly referenceText: string | null
}

/**
 * Gives undefined when there is neither a text nor a bound, which callers use to tell whether a
 * range exists.
 */
export function referenceRangeText(
  metric: ReferencedMetric,
  locale: ContentLanguage = ContentLanguage.En,
): string | undefined {
  const { referenceText, referenceLow: lowerValue, referenceHigh: upperValue } = metric
  // A reference given as text wins over the bounds and is returned as it is, without conversion or
  // translation.
  if (referenceText) return referenceText
  if (lowerValue === null && upperValue === null) return undefined
  const { Maximum, Minimum, Range } = ThresholdOperator
  // A missing lower bound makes it a maximum and a missing upper bound a minimum. Both missing has
  // been ruled out above, so Range has two numbers.
  const operator = lowerValue === null ? Maximum : upperValue === null ? Minimum : Range
  // The bounds carry no unit of their own and are taken to be in that of the latest value.
  const target = { operator, value: null, lowerValue, upperValue, unit: metric.latest.value.unit }
  return measurementFormatter(metric).target(locale, target)
}
