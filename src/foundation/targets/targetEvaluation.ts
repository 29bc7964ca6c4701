import { TargetAttainment, ThresholdOperator } from '@/contract/records/target'
import { estimateAggregator, estimateOf, type EstimateRange } from '@/foundation/estimates/estimate'

export interface TargetBounds {
  readonly operator: ThresholdOperator
  readonly value: number | null
  readonly lowerValue: number | null
  /** Of a minimum: what is too much, far above what the target asks for. */
  readonly upperValue: number | null
}

interface Ends {
  readonly operator: ThresholdOperator
  readonly value?: number | null | undefined
  readonly upperValue?: number | null | undefined
}

/** The need and the upper limit of a minimum that has both. */
export const needAndLimit = ({ operator, value, upperValue }: Ends) =>
  operator === ThresholdOperator.Minimum && typeof value === 'number' && typeof upperValue === 'number'
    ? { need: value, limit: upperValue }
    : null

/** Whether there is too much of something of which the target asks for enough. */
export const isTooMuch = (amount: number | null, target: TargetBounds): boolean =>
  amount !== null && amount > (needAndLimit(target)?.limit ?? Number.POSITIVE_INFINITY)

/** An exact target is met within 2 %. */
export const exactTargetTolerance = 0.02
/** Within 10 % a value is around its target. */
export const aroundTargetTolerance = 0.1

/** Whether anything between the two ends, which may be one value, meets the target. */
function reaches(low: number, high: number, target: TargetBounds): boolean {
  const { operator, value, lowerValue, upperValue } = target
  switch (operator) {
    case ThresholdOperator.Minimum:
      return value !== null && high >= value && !isTooMuch(low, target)
    case ThresholdOperator.Maximum:
      return value !== null && low <= value
    case ThresholdOperator.Range:
      return lowerValue !== null && upperValue !== null && high >= lowerValue && low <= upperValue
    case ThresholdOperator.Exact:
      return value !== null && low <= value && value <= high
    default:
      return false
  }
}

const isNear = (value: number, target: number | null, tolerance: number) =>
  target !== null && Math.abs(value - target) <= Math.abs(target) * tolerance

export const targetMet = (value: number, target: TargetBounds): boolean =>
  target.operator === ThresholdOperator.Exact
    ? isNear(value, target.value, exactTargetTolerance)
    : reaches(value, value, target)

function isAround(value: number, { operator, value: bound, lowerValue, upperValue }: TargetBounds): boolean {
  // A limit is a limit: being a little above it is not being near a goal.
  if (operator === ThresholdOperator.Maximum) return false
  if (operator !== ThresholdOperator.Range) return isNear(value, bound, aroundTargetTolerance)
  return (
    lowerValue !== null &&
    upperValue !== null &&
    value >= lowerValue - Math.abs(lowerValue) * aroundTargetTolerance &&
    value <= upperValue + Math.abs(upperValue) * aroundTargetTolerance
  )
}

export function evaluateTarget(
  value: number | null,
  lower: number | null,
  upper: number | null,
  target: TargetBounds,
): TargetAttainment {
  if (value === null) return TargetAttainment.Missing
  if (targetMet(value, target)) return TargetAttainment.OnTarget
  const mayReach =
    lower !== null &&
    upper !== null &&
    (lower !== value || upper !== value) &&
    reaches(Math.min(lower, upper), Math.max(lower, upper), target)
  return mayReach || isAround(value, target) ? TargetAttainment.AroundTarget : TargetAttainment.OutsideTarget
}

export const attainmentOf = (estimate: EstimateRange | null | undefined, target: TargetBounds): TargetAttainment =>
  estimate ? evaluateTarget(estimate.value, estimate.lower, estimate.upper, target) : TargetAttainment.Missing

const periodsPerForgivenMiss = 14

/** Periods from the oldest on. A running streak survives one miss in any 14 periods. */
export function targetStreaks(periods: readonly { readonly met: boolean; readonly excluded: boolean }[]): {
  current: number
  best: number
} {
  let current = 0
  let best = 0
  let forgiven = Number.NEGATIVE_INFINITY
  for (const [position, { met, excluded }] of periods.entries()) {
    if (excluded) continue
    if (met) {
      current += 1
    } else if (current > 0 && position - forgiven >= periodsPerForgivenMiss) {
      forgiven = position
      current += 1
    } else {
      current = 0
    }
    best = Math.max(best, current)
  }
  return { current, best }
}

export interface TargetPeriodValue {
  readonly value: number
  readonly lower: number | null
  readonly upper: number | null
  readonly coverageProbability?: number | null
  /** The period does not count, such as a day without complete data. */
  readonly excluded?: boolean
}

export interface TargetAttainmentSummary {
  readonly average: number | null
  readonly averageLower: number | null
  readonly averageUpper: number | null
  readonly coverageProbability: number | null
  readonly uncertaintyModel: string | null
  readonly assumedCorrelation: number | null
  /** The share of counted periods that meet the target. */
  readonly attainment: number | null
  readonly periodsWithData: number
  readonly currentStreak: number | null
  readonly bestStreak: number | null
}

export function targetAttainmentSummary(
  periods: readonly TargetPeriodValue[],
  target: TargetBounds | null,
): TargetAttainmentSummary {
  const counted = periods.filter(({ excluded }) => !excluded)
  const average = estimateAggregator.mean(counted.map(estimateOf))
  const streaks =
    target && target.operator !== ThresholdOperator.Maximum
      ? targetStreaks(periods.map(({ value, excluded = false }) => ({ met: targetMet(value, target), excluded })))
      : null
  return {
    average: average?.value ?? null,
    averageLower: average?.lower ?? null,
    averageUpper: average?.upper ?? null,
    coverageProbability: average?.coverageProbability ?? null,
    uncertaintyModel: average?.model ?? null,
    assumedCorrelation: average?.assumedCorrelation ?? null,
    attainment:
      target && counted.length > 0
        ? counted.filter(({ value }) => targetMet(value, target)).length / counted.length
        : null,
    periodsWithData: counted.length,
    currentStreak: streaks?.current ?? null,
    bestStreak: streaks?.best ?? null,
  }
}
