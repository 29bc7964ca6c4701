/*
 * Reduces goal evaluations to what is shown or passed on: the context of a single indicator, and
 * the tally of many periods. Both functions are pure and independent of each other. Missing parts
 * of a context become null, never undefined.
 */
import {
  IndicatorKind,
  IndicatorResult,
  type GoalEvaluation,
  type GoalEvaluationContext,
  type GoalIndicator,
} from '@/contract/records/goal'
import { RuleCoverage } from '@/contract/records/target'

export function goalEvaluationContext(
  indicator: GoalIndicator,
  evaluation: GoalEvaluation | null | undefined,
): GoalEvaluationContext {
  // Narrowed once, so that period and aggregation can be read below and are null for every other
  // kind of indicator.
  const recurrence = indicator.kind === IndicatorKind.Recurrence ? indicator : null
  const window = evaluation?.window
  return {
    kind: indicator.kind,
    role: indicator.role,
    window: window ? { from: window.startOn, to: window.endOn, periodEnd: window.periodEndOn } : null,
    numerator: evaluation?.numerator ?? null,
    denominator: evaluation?.denominator ?? null,
    recurrencePeriod: recurrence?.period ?? null,
    recurrenceAggregation: recurrence?.aggregation ?? null,
  }
}

export interface GoalEvaluationCounts {
  readonly met: number
  readonly assessed: number
  readonly excluded: number
}

/** Only periods that the rule covers in full, and that have a verdict, are assessed. */
export function goalEvaluationCounts(
  periods: readonly { readonly applicability: RuleCoverage; readonly evaluation: IndicatorResult }[],
): GoalEvaluationCounts {
  const covered = periods.filter(({ applicability }) => applicability === RuleCoverage.Full)
  // Counts among the covered periods only, so a partly covered period adds to neither met nor
  // missed.
  const count = (result: IndicatorResult) => covered.filter(({ evaluation }) => evaluation === result).length
  const met = count(IndicatorResult.Met)
  const assessed = met + count(IndicatorResult.NotMet)
  // Taken from all periods, so assessed and excluded add up to their number; an empty list gives
  // three zeros.
  return { met, assessed, excluded: periods.length - assessed }
}
