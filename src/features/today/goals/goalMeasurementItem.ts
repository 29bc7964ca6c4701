/*
 * Builds the row that shows one measurement of a goal from texts and evaluation data. It settles
 * the period first, then chooses between a plain value with its target and a count that holds
 * both. Formatting is passed in, so nothing here depends on a locale.
 */
import { type GoalEvaluationContext, IndicatorKind, IndicatorResult, RecurrenceMeasure } from '@/contract/records/goal'
import type { TextFunction } from '@/foundation/formatting/textFunction'

/** One measured row of a goal. */
export interface GoalMeasurementItem {
  readonly id: string
  readonly label: string
  readonly value: string
  readonly target?: string
  readonly period?: string
  readonly evaluation: IndicatorResult
  readonly evaluationLabel?: string
  /** From 0 to 1. */
  readonly progress?: number
}

export interface GoalMeasurementInput {
  readonly id: string
  readonly label: string
  readonly current: string
  readonly target: string
  readonly evaluation: IndicatorResult
  readonly context: GoalEvaluationContext
  readonly progress?: number
}

export interface GoalMeasurementFormatters {
  number(value: number): string
  date(dayKey: string): string
  range(from: string, through: string): string
  readonly text: TextFunction
}

function periodOf({ kind, window }: GoalEvaluationContext, { date, range }: GoalMeasurementFormatters) {
  if (!window) return undefined
  // A recurrence runs to the end of its period where that is known, even if the window itself ends
  // sooner.
  const end = kind === IndicatorKind.Recurrence ? (window.periodEnd ?? window.to) : window.to
  if (window.from === null) return date(end)
  // A start after the end gives no period instead of a reversed range.
  return window.from > end ? undefined : range(window.from, end)
}

export function goalMeasurementItem(
  { id, label, current, target, evaluation, context, progress }: GoalMeasurementInput,
  formatters: GoalMeasurementFormatters,
): GoalMeasurementItem {
  const { text, number } = formatters
  const { recurrenceAggregation, numerator, denominator } = context
  const period = periodOf(context, formatters)
  const evaluationLabel = text(`goals.evaluation.${evaluation}`)
  // Needs a denominator above zero, so a count never reads as something out of nothing.
  const isCounted =
    recurrenceAggregation === RecurrenceMeasure.CompletedCount &&
    numerator !== null &&
    denominator !== null &&
    denominator > 0
  if (!isCounted) return { id, label, value: current, target, period, evaluation, evaluationLabel, progress }
  // Leaves out the target, since a count of 3 out of 4 already names it.
  return {
    id,
    label,
    value: text('goals.evidence.count', { value: number(numerator), target: number(denominator) }),
    period,
    evaluation,
    // The count itself says that it is under way.
    evaluationLabel: evaluation === IndicatorResult.InProgress ? undefined : evaluationLabel,
    progress,
  }
}
