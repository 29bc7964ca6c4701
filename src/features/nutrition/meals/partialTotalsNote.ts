import type { Formatter } from '@/foundation/formatting/formatter'

/** Names the nutrients that some of a meal's foods say nothing about; empty when the totals are complete. */
export function partialTotalsNote(
  formatter: Pick<Formatter, 'text' | 'metricLabel'>,
  nutrientCodes: readonly string[] = [],
): string {
  if (nutrientCodes.length === 0) return ''
  const nutrients = nutrientCodes.map((code) => formatter.metricLabel(code, code)).join(', ')
  return formatter.text('mealAssistant.direct.partialTotals', { nutrients })
}
