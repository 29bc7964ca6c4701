/*
 * Describes one past period of a commitment as a mark with a state, a label and detail lines. The
 * applicability decides first whether the period's evaluation counts at all, and the state and the
 * label both follow that decision. Amounts and thresholds share one display from
 * metricQuantityDisplay, so they appear in the same unit.
 */
import type { Commitment } from '@/contract/reads/commitment'
import type { IndicatorResult } from '@/contract/records/goal'
import { RuleCoverage } from '@/contract/records/target'
import { QuantityKind } from '@/contract/records/vocabulary'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { Pip } from '@/foundation/kit/charts/pip'
import { metricQuantityDisplay } from './metricQuantityDisplay'

export type PastPeriod = NonNullable<Commitment['history']>[number]

const pips: Readonly<Record<IndicatorResult, Pip['state']>> = {
  met: 'met',
  not_met: 'missed',
  in_progress: 'open',
  unknown: 'unknown',
  not_applicable: 'none',
}

/** How one past period of a commitment went. */
export function describePeriod(
  period: PastPeriod,
  formatting: Formatter,
  distanceUnit = formatting.measurements().distanceUnit,
) {
  const { text, locale, measurements } = formatting
  const { startOn, endOn, applicability, evaluation, value, threshold, buckets = [], allowedShortfall } = period
  const day = (date: string) => formatting.date(date, { month: 'short', day: 'numeric' })
  // Without full coverage the evaluation is ignored, even if it says met: the label gives the
  // reason for the applicability and the state is none.
  const counts = applicability === RuleCoverage.Full
  const outcome = text(
    counts ? `movement.insights.state.${evaluation}` : `movement.insights.historyReason.${applicability}`,
  )
  const display = metricQuantityDisplay(
    period.unitCode,
    period.quantityKind ?? QuantityKind.Numeric,
    distanceUnit,
    measurements(),
  )
  // A value that cannot be shown becomes the "no data" text, and the target still follows it.
  const amount = display.value(locale(), { value }, 2) ?? text('movement.insights.noData')
  // Buckets replace the line with the amount, one line for each, such as a label with 2 / 3. An
  // allowed shortfall is added last and just when it is above zero.
  return {
    startOn,
    start: day(startOn),
    state: counts ? pips[evaluation] : 'none',
    label: `${formatting.range(day(startOn), day(endOn))}: ${outcome}`,
    lines: [
      ...(buckets.length > 0
        ? [
            text('movement.insights.gradePyramid'),
            ...buckets.map(({ label, count, requiredCount }) => `${label} · ${count} / ${requiredCount}`),
          ]
        : [`${amount} · ${display.target(locale(), threshold, { rangeJoin: text('common.rangeJoin') })}`]),
      ...(allowedShortfall > 0 ? [text('movement.insights.allowedShortfall', { count: allowedShortfall })] : []),
    ],
  }
}
