/*
 * Prepares one metric for its chart: readings with their descriptions, the unit and the reference
 * band. Points arrive sorted and converted from measurementHistoryPoints, and each one's original
 * entry is used for its text and source and then dropped. The band is converted by the unit of the
 * latest value, so it lies on the same scale as the points.
 */
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { HealthChartReading, ReferenceBand } from './chart/healthChartLayout'
import { formatReadingDate, healthLabValueText, type HealthMetric, readingUnitLabel } from './healthValues'
import { measurementHistoryPoints, measurementFormatter, recentReadings } from './measurementReadings'

/**
 * `reference` needs both bounds; a range open on one side gives no band.
 */
export interface MetricChart {
  readonly readings: readonly HealthChartReading[]
  readonly unit: string | undefined
  readonly reference: ReferenceBand | null
}

/** A metric's history in the person's own units. `now` is the server's time. */
export function metricChart(metric: HealthMetric, formatting: Formatter, now: string | undefined): MetricChart {
  const { code, referenceLow: low, referenceHigh: high } = metric
  const { text } = formatting
  const timeZone = formatting.timeZone() ?? 'UTC'
  const display = measurementFormatter(metric)
  const whose = metric.referenceBasis && text(`bodyLabs.basis.${metric.referenceBasis}`)
  // `entry` is taken out of the spread so that the stored record doesn't travel on with the
  // reading.
  const readings = measurementHistoryPoints(metric).map(({ entry, ...reading }) => {
    const date = formatReadingDate(entry.observedAt, code, formatting.localeTag, timeZone)
    const value = healthLabValueText(code, entry.value, formatting.locale(), text)
    return {
      ...reading,
      source: entry.source ?? null,
      description: `${date} · ${value}`,
      detail: { date, value },
    }
  })
  // Without the server's time no window can be set, so a step count then has no readings at all,
  // while other metrics show their full history.
  const recent = () => (now ? recentReadings(readings, now, timeZone) : [])
  return {
    readings: code === 'step_count' ? recent() : readings,
    unit: readingUnitLabel(code, display.unit, text('card.ui.value.unit.kcal_day')),
    reference:
      low === null || high === null
        ? null
        : {
            low: display.number(low),
            high: display.number(high),
            label: dotted(text('mobile.charts.referenceRange'), whose),
          },
  }
}
