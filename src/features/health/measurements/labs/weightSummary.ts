/*
 * Sums up a person's weighings: the latest one, its change against the baseline and a chart point
 * for each entry. Everything hangs on the order by instant, since the last entry after sorting
 * supplies the latest value, its date and the unit for the change. Texts are written in the given
 * locale, while `latestAt` stays a raw instant for the caller to format.
 */
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { RecordSource } from '@/contract/records/recordSource'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import type { WorkspaceBody } from '@/contract/sync/workspace'
import { formatWorkspaceValue } from '@/core/locale/workspaceFormatting'
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import { inTimeOrder } from '@/foundation/dates/instants'
import { estimateMidpoint } from '@/foundation/estimates/estimate'
import { formatSignedChange } from '@/foundation/units/formatNumber'
import type { HealthChartReading } from '../chart/healthChartLayout'
import { convertedReading, measurementFormatter } from '../measurementReadings'

/**
 * `baseline` can be present while `change` is null, so a caller has to check both before writing a
 * sentence with them.
 */
export interface WeightSummary {
  readonly latest: string
  readonly latestRange: string | null
  readonly latestAt: string
  readonly latestSource: RecordSource | null
  readonly change: string | null
  readonly baseline: string | null
  readonly unit: string
  readonly points: readonly HealthChartReading[]
}

const code = 'body_weight'
export const readingDay = { day: 'numeric', month: 'short', year: 'numeric' } as const

export function weightSummary(
  { weight, baselineWeight }: Pick<WorkspaceBody, 'weight' | 'baselineWeight'>,
  locale: ContentLanguage = ContentLanguage.En,
  timeZone = 'UTC',
): WeightSummary | null {
  // Sorting by instant matters because offsets differ: 06:00+09:00 on 2 March comes before 23:30Z
  // on 1 March.
  const weights = inTimeOrder(weight, ({ observedAt }) => observedAt)
  const latest = weights.at(-1)
  if (!latest) return null
  const written = (value: WorkspaceValue) => formatWorkspaceValue(value, code, locale)
  const dates = new DateFormatter(() => locale)
  // The formatter looks only at the code and the unit of the latest value, so an empty history is
  // enough.
  const display = measurementFormatter({ code, latest, history: [] })
  const { lower, upper, unit } = latest.value
  const now = estimateMidpoint(latest.value)
  // Amounts in different units can't be subtracted, so a baseline of 180 lb against a latest
  // weight in kg counts as no baseline for the change.
  const before = baselineWeight?.unit === unit ? estimateMidpoint(baselineWeight) : null
  return {
    latest: written({ ...latest.value, value: now, lower: null, upper: null }),
    latestRange: lower !== null && upper !== null && lower !== upper ? written(latest.value) : null,
    latestAt: latest.observedAt,
    latestSource: latest.source ?? null,
    change:
      now === null || before === null
        ? null
        : formatSignedChange(locale, display.number(now - before), display.unit, { metricCode: code }),
    baseline: baselineWeight && written(baselineWeight),
    unit: display.unit,
    points: weights.map(({ observedAt, value, source }) => {
      // The zone decides the day: 23:30Z on 1 March is 2 March in Berlin.
      const detail = { date: dates.date(observedAt, { ...readingDay, timeZone }), value: written(value) }
      const description = `${detail.date} · ${detail.value}`
      return { ...convertedReading(observedAt, value, code), source, detail, description }
    }),
  }
}
