/*
 * Builds target bounds for each operator and translates codes into periods and kinds of quantity.
 * The builders fill every field of the bounds, with null where an operator has no use for it, so
 * that targets can be compared and spread as a whole. Nothing here evaluates a target.
 */
import { IndicatorWindow } from '@/contract/records/goal'
import { ThresholdOperator } from '@/contract/records/target'
import { QuantityKind } from '@/contract/records/vocabulary'
import type { TargetBounds } from './targetEvaluation'

/** `most` is what is too much of it. */
export const minimumTarget = (value: number, most: number | null = null): TargetBounds => ({
  operator: ThresholdOperator.Minimum,
  value,
  lowerValue: null,
  upperValue: most,
})

/**
 * Built from a minimum without `most`, so its upper value is null; the operator has to follow the
 * spread to replace the one of the minimum.
 */
export const maximumTarget = (value: number): TargetBounds => ({
  ...minimumTarget(value),
  operator: ThresholdOperator.Maximum,
})

export const rangeTarget = (lowerValue: number, upperValue: number): TargetBounds => ({
  operator: ThresholdOperator.Range,
  value: null,
  lowerValue,
  upperValue,
})

/** Turns a target for what comes on top of a baseline into one for the whole. */
export function targetAboveBaseline<Target extends TargetBounds>(
  baseline: { readonly value: number } | null | undefined,
  target: Target | null | undefined,
): Target | undefined {
  // Without a baseline there is no target for the whole, rather than the bare addition passed off
  // as one.
  if (!baseline || !target) return undefined
  const { operator, value, lowerValue, upperValue } = target
  if (operator === ThresholdOperator.Range) {
    // A range lacking one end cannot be raised. With both, 50 to 60 above a baseline of 1600
    // becomes 1650 to 1660.
    if (lowerValue === null || upperValue === null) return undefined
    return { ...target, lowerValue: lowerValue + baseline.value, upperValue: upperValue + baseline.value }
  }
  // 400 above a baseline of 1600 becomes 2000; further fields of the target, such as a unit, are
  // kept by the spread.
  return value === null ? undefined : { ...target, value: value + baseline.value }
}

/**
 * A window without a case here has no period code and gives null, so callers must handle that.
 */
export function goalPeriodCode(window: IndicatorWindow): 'week' | 'month' | 'since_start' | 'phase' | null {
  switch (window) {
    case IndicatorWindow.CalendarWeek:
      return 'week'
    case IndicatorWindow.CalendarMonth:
      return 'month'
    case IndicatorWindow.SinceGoalStart:
      return 'since_start'
    case IndicatorWindow.ProgramPhase:
      return 'phase'
    default:
      return null
  }
}

/**
 * Holds metric codes as well as the field codes of a rule's evidence, since both are looked up
 * here.
 */
const quantityKinds = new Map<string, QuantityKind>([
  ['distance', QuantityKind.Distance],
  ['weekly_distance', QuantityKind.Distance],
  ['long_run', QuantityKind.Distance],
  ['elevation_gain', QuantityKind.Elevation],
  ['elevation_loss', QuantityKind.Elevation],
  ['elevation', QuantityKind.Elevation],
  ['duration', QuantityKind.Duration],
  ['active_minutes', QuantityKind.Duration],
])

/**
 * An unlisted code is no error: it counts as a plain number.
 */
export const targetQuantityKind = (metricCode: string): QuantityKind =>
  quantityKinds.get(metricCode) ?? QuantityKind.Numeric
