/*
 * Builds the body and lab panel from a synced workspace body, with all texts, units and dates
 * already formatted. The entries of `body.labs` feed two lists: body measurements are grouped into
 * metric rows, and what isLabResult lets through becomes lab rows. Lab rows are sorted by urgency
 * first, then built with a verdict and a note, then thinned by askingOnce so that a shared note
 * isn't repeated, and only then summarised, because the summary depends on whether the note
 * survived. Advice on values that are merely outside their range is worked out once for the whole
 * list. Weight comes from its own field of the body through weightSummary.
 */
import { LabAlert } from '@/contract/reads/labReference'
import type { Observation, WellbeingScore } from '@/contract/reads/workspaceReads'
import { isBodyMeasurementCode } from '@/contract/records/bodyMeasurements'
import type { RecordSource } from '@/contract/records/recordSource'
import { WellbeingScoreKind } from '@/contract/records/vocabulary'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import type { WorkspaceBody } from '@/contract/sync/workspace'
import { formatWorkspaceValue } from '@/core/locale/workspaceFormatting'
import { inTimeOrder } from '@/foundation/dates/instants'
import { estimateMidpoint } from '@/foundation/estimates/estimate'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import { isHealthMetricCode } from '@/foundation/health/healthMetricCodes'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import type { HealthChartReading } from '../chart/healthChartLayout'
import { groupBodyMeasurements, healthGroupIcon } from '../groups/healthGroups'
import { askingOnce, type MetricRow, metricRow } from '../groups/metricRow'
import { hasLatestValue, type HealthMetric, healthMetricLabel } from '../healthValues'
import { referenceRangeText } from '../measurementReadings'
import { hasMetricData } from '../wellbeingMarkers'
import { readingDay, weightSummary } from './weightSummary'

type LabReferenceStatus = 'in_range' | 'out_of_range' | 'unknown'

/**
 * A null bound leaves that side open; with both null there is nothing to judge by.
 */
interface LabValue {
  readonly latest: { readonly value: Pick<WorkspaceValue, 'value' | 'lower' | 'upper'> }
  readonly referenceLow: number | null
  readonly referenceHigh: number | null
}

/** Unknown without a reference, and for a result that is no number, such as one below what can be measured. */
export function labReferenceStatus({ latest, referenceLow, referenceHigh }: LabValue): LabReferenceStatus {
  // A result given only as a span is judged by its middle: 5 to 7 against 3.5 to 5 counts as 6 and
  // is out of range. A lone lower bound has no midpoint and ends as unknown.
  const value = estimateMidpoint(latest.value)
  if (value === null || (referenceLow === null && referenceHigh === null)) return 'unknown'
  // Both comparisons are strict, so a value equal to a bound is in range: 5 against 3.5 to 5 is
  // fine, 5.2 is not.
  const isOutside = (referenceLow !== null && value < referenceLow) || (referenceHigh !== null && value > referenceHigh)
  return isOutside ? 'out_of_range' : 'in_range'
}

interface DatedValue {
  readonly date: string
  readonly value: string
  readonly source: RecordSource | null
}

/**
 * `latestRange` is null unless the latest weight has two differing bounds, and `change` is null
 * when there is no baseline to compare with.
 */
export interface PanelWeight {
  readonly latest: string
  readonly latestRange: string | null
  readonly date: string
  readonly source: RecordSource | null
  readonly change: string | null
  readonly points: readonly HealthChartReading[]
  readonly unit: string
}

export interface LabRow {
  readonly code: string
  readonly label: string
  readonly value: string
  /** The range and whose it is, or why there is none. */
  readonly reference: string
  /**
   * Follows from referenceRangeText alone, so it is false where `reference` holds only a reason,
   * such as the one for minors.
   */
  readonly hasRange: boolean
  readonly summary: string
  /** What to do about a value that can't wait. */
  readonly note: string | null
  readonly source: RecordSource | null
  /** Newest first. */
  readonly history: readonly DatedValue[]
}

/**
 * `weight` is null without any weighing, and `observations` is empty as soon as the body has a
 * single entry in `labs`.
 */
export interface BodyLabs {
  readonly weight: PanelWeight | null
  readonly groups: readonly { code: string; icon: NavigationIconName; title: string; metrics: readonly MetricRow[] }[]
  /** What can't wait comes first. */
  readonly labs: readonly LabRow[]
  /** What to do about values outside their range. A report may have many, so it is said once. */
  readonly outsideStep: string | null
  readonly observations: readonly (DatedValue & { readonly id: string; readonly label: string; note: string | null })[]
  readonly wellbeing: readonly WellbeingScore[]
}

/**
 * The weekday is added for the panel's single dates; lab rows and chart points use the shorter
 * `readingDay`.
 */
const longDay = { weekday: 'long', ...readingDay } as const

function panelWeight(body: WorkspaceBody, formatting: Formatter): PanelWeight | null {
  // The account's zone has to be passed on, since weightSummary otherwise dates its points in UTC.
  const summary = weightSummary(body, formatting.locale(), formatting.timeZone())
  if (!summary) return null
  // `latestAt` and `baseline` are taken out here because they only go into the date and the
  // sentence about the change; what remains in `shown` is passed on as it is.
  const { latestAt, latestSource: source, change, baseline, ...shown } = summary
  return {
    ...shown,
    source,
    date: formatting.date(latestAt, longDay),
    change: change && baseline && formatting.text('mobile.body.changeSinceBaseline', { change, baseline }),
  }
}

/**
 * Hiding the history and changing the date prefix go together: repeated fetches of an unchanged
 * profile would otherwise look like repeated measurements.
 */
function bodyRow(metric: HealthMetric, formatting: Formatter): MetricRow {
  const row = metricRow(metric, formatting)
  // A service's profile is fetched again and again: its entries are no weighings.
  if (metric.code !== 'profile_body_weight') return row
  return { ...row, hasHistory: false, datePrefix: formatting.text('bodyData.retrieved') }
}

/**
 * Joins the range with whose it is, as in "Reference: 12–16 g/dL · women".
 */
function referenceOf(metric: HealthMetric, { text, locale }: Formatter): string {
  const range = referenceRangeText(metric, locale())
  const basis = metric.referenceBasis && text(`bodyLabs.basis.${metric.referenceBasis}`)
  // A basis without a range stands alone, as it then explains why there is none ("under 18 it
  // depends on age"). The general text is used only when there is no basis either.
  if (!range) return basis ?? text('bodyLabs.noReference')
  return dotted(text('sources.reference', { value: range }), basis)
}

const isForPregnancy = ({ referenceBasis: basis }: HealthMetric) =>
  basis === 'pregnancy' || basis === 'second_trimester'

/**
 * A value that can't be judged counts as not outside, so it gets neither a verdict nor a step.
 */
const isOutside = (metric: HealthMetric) => labReferenceStatus(metric) === 'out_of_range'

function outsideStep(labs: readonly HealthMetric[], { text }: Formatter): string | null {
  // Metrics with an alert are left out because their own note already says what to do, and more
  // urgently.
  const outside = labs.filter((metric) => !metric.alert && isOutside(metric))
  if (outside.length === 0) return null
  // One outside value with a pregnancy range is enough to choose the pregnancy wording for the
  // whole report.
  return text(outside.some(isForPregnancy) ? 'bodyLabs.outsideInPregnancy' : 'bodyLabs.outsideNextStep')
}

/**
 * A lab row before its summary exists. Date and verdict stay apart until askingOnce has settled
 * which rows keep their note.
 */
type JudgedRow = Omit<LabRow, 'summary'> & { readonly date: string; readonly verdict: string | false }

/**
 * The latest value and the history entries pass through the same `dated`, so they are written
 * alike. The history is sorted by instant and then reversed into a new array, which leaves the
 * metric's own order alone.
 */
function labRow(metric: HealthMetric, formatting: Formatter): JudgedRow {
  const { text } = formatting
  const dated = ({ observedAt, value, source }: HealthMetric['history'][number]): DatedValue => ({
    date: formatting.date(observedAt, readingDay),
    value: formatWorkspaceValue(value, metric.code, formatting.locale()),
    source: source ?? null,
  })
  const { date, value, source } = dated(metric.latest)
  const { alert } = metric
  // An alert takes precedence over the plain range verdict and needs no reference at all. Without
  // one the verdict is the outside text or `false`, which adds nothing to the summary.
  const verdict = alert ? text(`bodyLabs.alert.${alert}`) : isOutside(metric) && text('bodyLabs.outsideRange')
  return {
    code: metric.code,
    label: healthMetricLabel(metric.code, metric.label, text),
    value,
    reference: referenceOf(metric, formatting),
    hasRange: referenceRangeText(metric) !== undefined,
    date,
    verdict,
    note: alert ? text(`bodyLabs.alertStep.${alert}`) : null,
    source,
    history: inTimeOrder(metric.history, ({ observedAt }) => observedAt)
      .toReversed()
      .map(dated),
  }
}

/** A note says what the verdict does. */
const summarised = ({ date, verdict, ...row }: JudgedRow): LabRow => ({
  ...row,
  summary: dotted(date, !row.note && verdict),
})

/**
 * The order in which LabAlert declares its values is the order of urgency, so moving one there
 * reorders the panel. Metrics without an alert get the length of this list and sort behind them
 * all; equal ones keep their order.
 */
const alerts = Object.values(LabAlert)
/** The lower, the more urgent. */
const urgency = ({ alert }: HealthMetric) => (alert ? alerts.indexOf(alert) : alerts.length)

/**
 * Leaves out what is shown elsewhere or isn't a lab value. Both the rows and the outside step must
 * use this same filter, or the step could speak of a value that has no row. As filtering makes a
 * new array, the sort that follows it doesn't reorder `body.labs`.
 */
const isLabResult = ({ code }: HealthMetric) =>
  !isHealthMetricCode(code) && !isBodyMeasurementCode(code) && code !== 'body_weight'

/** Dates are in the zone of `formatting`, the account's. */
export const bodyLabs = (
  body: WorkspaceBody,
  observations: readonly Observation[],
  formatting: Formatter,
): BodyLabs => ({
  weight: panelWeight(body, formatting),
  groups: groupBodyMeasurements(body.labs.filter(hasLatestValue)).map(({ code, items }) => ({
    code,
    icon: healthGroupIcon(code),
    title: formatting.text(`bodyData.groups.${code}`),
    metrics: items.map((metric) => bodyRow(metric, formatting)),
  })),
  labs: askingOnce(
    body.labs
      .filter(isLabResult)
      .sort((a, b) => urgency(a) - urgency(b))
      .map((metric) => labRow(metric, formatting)),
  ).map(summarised),
  outsideStep: outsideStep(body.labs.filter(isLabResult), formatting),
  observations: (body.labs.length > 0 ? [] : observations).map(({ id, label, value, observedAt, source, alert }) => ({
    id,
    label,
    value: formatWorkspaceValue(value, null, formatting.locale()),
    date: formatting.date(observedAt, longDay),
    source,
    note: alert ? formatting.text(`bodyLabs.alertStep.${alert}`) : null,
  })),
  wellbeing: body.wellbeing.filter((marker) => marker.code !== WellbeingScoreKind.Sleep && hasMetricData(marker)),
})
