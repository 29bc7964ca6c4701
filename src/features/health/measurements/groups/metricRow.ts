/*
 * Turns a health metric into the row that a list shows, with its label, value and note already
 * worded. metricRowDate words the date later from the finished row, once locale and time zone are
 * at hand.
 */
import type { RecordSource } from '@/contract/records/recordSource'
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import type { Formatter } from '@/foundation/formatting/formatter'
import { healthLabValueText, type HealthMetric, healthMetricLabel, showsReadingTime } from '../healthValues'

export interface MetricRow {
  readonly code: string
  readonly label: string
  readonly value: string
  readonly recordedAt: string
  readonly source: RecordSource | null
  /** What to do about a value that can't wait. */
  readonly note?: string | null | undefined
  /**
   * Needs more than one entry; a lone reading is no history.
   */
  readonly hasHistory: boolean
  readonly datePrefix?: string
  readonly hideDate?: boolean
}

/**
 * An alert of null or undefined goes through to the note as it is, and no text is looked up.
 */
export const metricRow = (
  { code, label, latest, history, alert }: HealthMetric,
  { text, locale }: Formatter,
): MetricRow => ({
  code,
  label: healthMetricLabel(code, label, text),
  value: healthLabValueText(code, latest.value, locale(), text),
  recordedAt: latest.observedAt,
  source: latest.source,
  note: alert && text(`bodyLabs.alertStep.${alert}`),
  hasHistory: history.length > 1,
})

/** Of rows below each other that ask for the same, only the last one says so. */
export const askingOnce = <Row extends Pick<MetricRow, 'note'>>(rows: readonly Row[]): Row[] =>
  rows.map((row, index) => (row.note && row.note === rows[index + 1]?.note ? { ...row, note: null } : row))

export function metricRowDate(row: MetricRow, locale: string, timeZone: string): string {
  // A row with history shows its date even when hideDate is set.
  if (row.hideDate && !row.hasHistory) return ''
  // The time of day is added for metrics such as heart_rate; step_count gets the date alone.
  const date = new DateFormatter(() => locale).date(row.recordedAt, {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
    ...(showsReadingTime(row.code) && { hour: '2-digit', minute: '2-digit' }),
    timeZone,
  })
  return row.datePrefix ? `${row.datePrefix} ${date}` : date
}
