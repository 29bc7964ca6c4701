/*
 * Builds targets, judges how an estimate stands to one, and writes one out as text. Judging and
 * writing both start from the same pair of bounds, in which an open side is infinite.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { EnergyTarget } from '@/contract/reads/energyBalance'
import { TargetAttainment, ThresholdOperator } from '@/contract/records/target'
import type { Estimate } from './estimates'
import { numberText } from './numberText'

export type Target = EnergyTarget

export const minimum = (value: number): Target => ({
  operator: ThresholdOperator.Minimum,
  value,
  lowerValue: null,
  upperValue: null,
})
export const maximum = (value: number): Target => ({ ...minimum(value), operator: ThresholdOperator.Maximum })
export const range = (lowerValue: number, upperValue: number): Target => ({
  operator: ThresholdOperator.Range,
  value: null,
  lowerValue,
  upperValue,
})

/** How near a value may come to a target to count as around it. */
const tolerance = 0.1

/** The lowest and the highest value that meet the target. */
function boundsOf({ operator, value, lowerValue, upperValue }: Target): readonly [number, number] {
  // A minimum of 50 gives 50 to Infinity, a maximum of 50 gives -Infinity to 50. A bound whose
  // number is missing becomes the infinity that no finite value can meet.
  return [
    operator === ThresholdOperator.Maximum ? -Infinity : (lowerValue ?? value ?? Infinity),
    operator === ThresholdOperator.Minimum ? Infinity : (upperValue ?? value ?? -Infinity),
  ]
}

export function attainmentOf(estimate: Estimate | null, target: Target): TargetAttainment {
  if (!estimate) return TargetAttainment.Missing
  const { value, lower, upper } = estimate
  const [low, high] = boundsOf(target)
  if (value >= low && value <= high) return TargetAttainment.OnTarget
  // The estimate's own span overlaps the target, though its value lies outside. Without a span,
  // lower equal to upper, this does not apply.
  const reachesIt = lower < upper && upper >= low && lower <= high
  // A range of 100 to 200 is nearly met from 90 to 220. A maximum gets no such margin: an exact
  // 105 against at most 100 is outside.
  const isNear =
    target.operator !== ThresholdOperator.Maximum && value >= low * (1 - tolerance) && value <= high * (1 + tolerance)
  return reachesIt || isNear ? TargetAttainment.AroundTarget : TargetAttainment.OutsideTarget
}

export function targetText(target: Target, unit: string, locale: ContentLanguage): string {
  const text = (value: number) => numberText(locale, value)
  const [low, high] = boundsOf(target)
  if (high === Infinity) return `≥ ${text(low)} ${unit}`
  if (low === -Infinity) return `≤ ${text(high)} ${unit}`
  return `${text(low)}–${text(high)} ${unit}`
}
