/*
 * Sums a planned block up in one line of label, repeats and completion. The label is first checked
 * against the item's title, and the result is undefined when no part is left.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { dotted } from '@/foundation/formatting/dotted'
import { formatNumber } from '@/foundation/units/formatNumber'

/** Nothing for a label that only repeats another one, however it is written. */
export function distinctBlockLabel(
  label: string | null | undefined,
  otherLabels: readonly (string | null | undefined)[],
  locale: ContentLanguage,
): string | undefined {
  const own = label?.trim()
  if (!own) return undefined
  // Base sensitivity ignores case and accents, so " Warm-up " repeats "warm-up". Blank other
  // labels are skipped.
  const repeats = otherLabels.some(
    (other) => other?.trim() && own.localeCompare(other.trim(), locale, { sensitivity: 'base' }) === 0,
  )
  return repeats ? undefined : own
}

export interface PlanBlock {
  readonly itemTitle: string
  readonly blockLabel?: string | null
  readonly repeatCount: number
  readonly completion?: string | null
}

export function planBlockSummary(
  { itemTitle, blockLabel, repeatCount, completion }: PlanBlock,
  locale: ContentLanguage = 'en',
): string | undefined {
  // A single round is left out; 3 rounds give 3×.
  const repeats = repeatCount > 1 ? `${formatNumber(locale, repeatCount)}×` : undefined
  return dotted(distinctBlockLabel(blockLabel, [itemTitle], locale), repeats, completion) || undefined
}
