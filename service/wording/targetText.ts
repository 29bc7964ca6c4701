/*
 * Words a target as a lower bound, an upper bound or a range.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { ThresholdOperator } from '@/contract/records/target'
import { needAndLimit, type TargetBounds } from '@/foundation/targets/targetEvaluation'
import { numberText } from './numberText'

export function targetText(target: TargetBounds, unit: string, locale: ContentLanguage): string {
  // A missing end takes the single value of the target, and 0 if there is none: a minimum with
  // only the value 8 reads "≥ 8".
  const [low, high] = [target.lowerValue, target.upperValue].map((end) => numberText(locale, end ?? target.value ?? 0))
  if (target.operator === ThresholdOperator.Minimum && !needAndLimit(target)) return `≥ ${low} ${unit}`
  if (target.operator === ThresholdOperator.Maximum) return `≤ ${high} ${unit}`
  return `${low}–${high} ${unit}`
}
