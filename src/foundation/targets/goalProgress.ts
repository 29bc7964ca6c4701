/*
 * Brings the different records behind a commitment into one shape. The first source that fits
 * decides: a scalar, then a metric or plan definition, and after these the movement, the rule or
 * the plain evaluation. Each result is spread over the same neutral defaults, and later spreads
 * win, so their order carries meaning. The kind of quantity comes from the rule's evidence before
 * the definition.
 */
import type { Commitment } from '@/contract/reads/commitment'
import { IndicatorKind, IndicatorResult } from '@/contract/records/goal'
import { type ActivityTargetPeriod, type Threshold } from '@/contract/records/target'
import { QuantityKind } from '@/contract/records/vocabulary'
import { goalPeriodCode, minimumTarget, targetQuantityKind } from './targetBuilders'

type Evaluation = NonNullable<Commitment['movement']>

/** How a commitment stands, whichever kind of record holds it. */
export interface GoalProgress {
  readonly kind: 'scalar' | 'metric' | 'plan' | 'structured' | 'reported'
  readonly metricCode?: string
  readonly planId?: number
  readonly value: number | null
  readonly lower: number | null
  readonly upper: number | null
  readonly threshold: Threshold | null
  readonly unitCode: string | null
  readonly quantityKind: QuantityKind
  readonly evaluation: IndicatorResult
  readonly window: NonNullable<Commitment['goalEvaluation']>['window'] | null
  readonly period: ActivityTargetPeriod | 'phase' | null
  readonly daysRemaining: number | null
  readonly allowedShortfall: number
  readonly records: readonly { readonly recordId: number; readonly occurredAt: string | null }[]
  readonly buckets: Evaluation['buckets']
  readonly issues: Evaluation['issues']
  readonly coverage?: { readonly measured: number; readonly total: number; readonly partial: boolean }
}

/**
 * The evidence field goes first, and the definition's metric code is asked only when the field
 * settles nothing. A duration that is not summed therefore falls through to the definition.
 */
export function goalQuantityKind(rule: Commitment['rule'], definition: Commitment['definition']): QuantityKind {
  const field = rule?.evidence.fieldCode ?? ''
  // Looked up in the table instead of compared, so that gain, loss and plain elevation are all
  // recognised.
  if (targetQuantityKind(field) === QuantityKind.Elevation) return QuantityKind.Elevation
  if (field === 'distance') return QuantityKind.Distance
  if (rule?.evidence.measure === 'sum' && ['duration', 'moving_duration'].includes(field)) return QuantityKind.Duration
  return definition?.kind === IndicatorKind.MetricWindow
    ? targetQuantityKind(definition.metricCode)
    : QuantityKind.Numeric
}

/**
 * Zero is a number and gives a minimum of 0; only null and undefined give no threshold.
 */
const atLeast = (value: number | null | undefined): Threshold | null =>
  typeof value === 'number' ? minimumTarget(value) : null

export function goalProgress({
  scalar,
  definition,
  goalEvaluation,
  rule,
  movement,
}: Pick<Commitment, 'scalar' | 'definition' | 'goalEvaluation' | 'rule' | 'movement'>): GoalProgress {
  // Spread first in the results below, so that a field which a source does not set still has a
  // neutral value. Spread last, it would wipe out what the source gave.
  const empty = {
    value: null,
    lower: null,
    upper: null,
    threshold: null,
    unitCode: null,
    quantityKind: goalQuantityKind(rule, definition),
    evaluation: IndicatorResult.NotApplicable,
    window: null,
    period: null,
    daysRemaining: null,
    allowedShortfall: 0,
    records: [],
    buckets: [],
    issues: [],
  }
  // A scalar wins over any definition. It knows its records only by their ids, hence the null
  // times, and its own metric code replaces the quantity kind worked out above.
  if (scalar) {
    return {
      ...empty,
      ...scalar,
      kind: 'scalar',
      quantityKind: targetQuantityKind(scalar.metricCode),
      coverage: { measured: scalar.measuredSessions, total: scalar.sessions, partial: scalar.partial },
      records: scalar.recordIds.map((recordId) => ({ recordId, occurredAt: null })),
    }
  }

  // Spreading a missing evaluation adds nothing, so the defaults stand and the result stays not
  // applicable.
  const reported = { ...empty, ...goalEvaluation }
  if (definition?.kind === IndicatorKind.MetricWindow) {
    const { metricCode, operator, value, lowerValue, upperValue, unitCode, windowKind } = definition
    return {
      ...reported,
      kind: 'metric',
      metricCode,
      threshold: { operator, value, lowerValue, upperValue },
      unitCode: reported.unitCode ?? unitCode,
      period: goalPeriodCode(windowKind),
    }
  }
  // Built on the defaults and not on `reported`, so only value, verdict and window are carried
  // over from the evaluation. Its denominator becomes the threshold: 12 gives a minimum of 12,
  // while 0 gives none.
  if (definition?.kind === IndicatorKind.PlanProgress) {
    const { value, evaluation, window } = reported
    return {
      ...empty,
      kind: 'plan',
      planId: definition.planId,
      value,
      evaluation,
      window,
      threshold: atLeast(goalEvaluation?.denominator || null),
    }
  }

  const recurrence = definition?.kind === IndicatorKind.Recurrence ? definition : null
  // For a recurrence the evaluated denominator goes before the required count: with 3 required and
  // a denominator of 2, the threshold is a minimum of 2. The precedence differs by field: the
  // period asks the rule first, the allowed shortfall the recurrence.
  const requirement = {
    threshold:
      atLeast(recurrence && (goalEvaluation?.denominator ?? recurrence.requiredCount)) ??
      movement?.threshold ??
      rule?.threshold ??
      null,
    period: rule?.period ?? recurrence?.period ?? null,
    allowedShortfall: recurrence?.allowedShortfall ?? rule?.allowedShortfall ?? 0,
  }
  // With nothing structured to show, the numerator stands in for a missing value: a null value and
  // a numerator of 2 give 2.
  if (!movement && !rule) {
    return { ...reported, ...requirement, kind: 'reported', value: reported.value ?? goalEvaluation?.numerator ?? null }
  }
  // Keyed by record, so a record with several contributions is listed once, at its first place and
  // with its last time. Without a movement the map is empty.
  const times = new Map(movement?.contributions.map(({ recordId, occurredAt }) => [recordId, occurredAt]))
  // `requirement` follows `movement`, so its threshold and period win over those of the movement.
  return {
    ...empty,
    ...movement,
    ...requirement,
    kind: 'structured',
    records: [...times].map(([recordId, occurredAt]) => ({ recordId, occurredAt })),
  }
}
