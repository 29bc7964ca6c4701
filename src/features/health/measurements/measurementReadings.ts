import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { compareInstants } from '@/foundation/dates/instants'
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

export function measurementReading(
  date: string,
  estimate?: Omit<Reading, 'unit'> | null,
  excluded = false,
): ChartReading {
  if (!estimate) return { date, value: null, excluded }
  const { lower, upper } = estimate
  return { date, value: estimateMidpoint(estimate), lower, upper, excluded }
}

const displayOf = (unit: string, metricCode: string) =>
  measurementDisplayFor(unit, currentMeasurementPreferences(), metricCode)

/** In the person's own units. */
export function convertedReading(date: string, estimate: Reading, metricCode: string): ChartReading {
  const display = displayOf(estimate.unit, metricCode)
  const convert = (value: number | null) => (value === null ? null : display.number(value))
  const { value, lower, upper } = estimate
  return measurementReading(date, { value: convert(value), lower: convert(lower), upper: convert(upper) })
}

/** Oldest first. */
export const measurementHistoryPoints = ({ code, history }: MeasuredMetric): ChartReading[] =>
  [...history]
    .sort((a, b) => compareInstants(a.observedAt, b.observedAt))
    .map(({ observedAt, value }) => convertedReading(observedAt, value, code))

export const measurementFormatter = ({ code, latest }: MeasuredMetric): MeasurementDisplay =>
  displayOf(latest.value.unit, code)
