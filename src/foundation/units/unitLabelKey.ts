import { keyFromCode, type MessageKey } from '@/messages/messageKey'

const countedUnits = new Set(['serving', 'piece', 'rep', 'tablet', 'capsule', 'drop', 'spray', 'dose'])
const otherUnits = new Set(['score', 'kcal_day', 'tbsp', 'tsp'])

/** The message that names a unit beside an amount; none for units that are shown as they are. */
export function unitLabelKey(
  unit: string | null | undefined,
  amount: number | string | null | undefined,
): MessageKey | undefined {
  if (!unit) return undefined
  if (countedUnits.has(unit)) return keyFromCode(`card.ui.value.unit.${unit}${Number(amount) === 1 ? '' : 's'}`)
  return otherUnits.has(unit) ? keyFromCode(`card.ui.value.unit.${unit}`) : undefined
}
