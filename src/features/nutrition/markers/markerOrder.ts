/** Offered first, with or without a target. */
export const leadingNutrientCodes = ['energy', 'protein', 'carbohydrate', 'fat'] as const

/** Moves a code among the places that its group holds in the order; every other code stays where it is. */
export function reorderWithinGroup(
  order: readonly string[],
  group: readonly string[],
  code: string,
  index: number,
): string[] {
  if (!group.includes(code) || group[index] === undefined) return [...order]
  const moved = group.filter((other) => other !== code).toSpliced(index, 0, code)
  return order.map((other) => (group.includes(other) ? (moved.shift() ?? other) : other))
}

export const toggled = (codes: readonly string[], code: string): string[] =>
  codes.includes(code) ? codes.filter((other) => other !== code) : [...codes, code]
