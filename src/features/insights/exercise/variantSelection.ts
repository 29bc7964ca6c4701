import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import type { OverviewSelection, OverviewSelectionGroup } from '@/foundation/kit/overview/pendingOverviewSelection'

export interface Variant {
  readonly code: string
  readonly label: string
}

/** The variants to choose from, the exercise itself under the empty code; also those that are no longer listed. */
export function variantFilterGroups(
  { occurrences }: Pick<ExerciseHistory, 'occurrences'>,
  variants: readonly Variant[],
  label: string,
  baseLabel: string,
): OverviewSelectionGroup[] {
  const labels = new Map([['', baseLabel], ...variants.map((variant) => [variant.code, variant.label] as const)])
  for (const { variantCode, variantLabel } of occurrences) {
    if (variantCode && !labels.has(variantCode)) labels.set(variantCode, variantLabel ?? variantCode)
  }
  if (labels.size === 1) return []
  return [{ code: 'variants', label, options: [...labels].map(([code, name]) => ({ code, label: name })) }]
}

/** Names what is chosen in each group that has a list of its own. */
export function selectionScope(
  groups: readonly OverviewSelectionGroup[],
  selection: OverviewSelection,
  text: TextFunction,
): string {
  return groups
    .flatMap(({ code, label, options }) => {
      const names = selection[code]?.map((chosen) => options.find((option) => option.code === chosen)?.label ?? chosen)
      return names ? `${label}: ${names.join(', ') || text('movementOverview.noneSelected')}` : []
    })
    .join(' · ')
}
