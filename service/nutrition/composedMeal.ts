import { nutrientCatalogue, type NutrientCode } from '@/contract/records/nutrients'
import type { Confidence } from '@/contract/records/vocabulary'
import { sum } from '@/foundation/numbers/statistics'
import { rounded } from '../snapshot/workspaceValue'
import type { MealData, NutrientAmounts } from './meals'

export interface MealPart {
  readonly component: MealData['details']['components'][number]
  readonly grams: number
  /** Of the whole part. */
  readonly nutrients: NutrientAmounts
}

/** A nutrient counts as incomplete when what has no amount of it makes up more than this share of the meal. */
const pinch = 0.05
/** An amount that leaves out more than this share of the meal would only mislead. */
const tooMuch = 0.25

/** What a weight of food holds, from its amounts per 100 g. */
export const amountsIn = (per100g: NutrientAmounts, grams: number): NutrientAmounts =>
  Object.fromEntries(Object.entries(per100g).map(([code, amount]) => [code, (amount * grams) / 100]))

/** A meal from its parts, with the nutrients added up. */
export function composedMeal(
  title: string,
  parts: readonly MealPart[],
  { spread, confidence, assumptions = [] }: { spread: number; confidence: Confidence; assumptions?: string[] },
): MealData {
  const weight = sum(parts.map(({ grams }) => grams))
  const nutrients: NutrientAmounts = {}
  const partial: NutrientCode[] = []
  for (const { code } of nutrientCatalogue) {
    const measured = parts.filter((part) => part.nutrients[code] !== undefined)
    const measuredWeight = sum(measured.map(({ grams }) => grams))
    if (measuredWeight < weight * (1 - tooMuch) || measuredWeight === 0) continue
    const amount = sum(measured.map((part) => part.nutrients[code] ?? 0))
    nutrients[code] = rounded(amount)
    if (measuredWeight < weight * (1 - pinch)) partial.push(code)
  }
  const { energy = null, ...others } = nutrients
  return {
    title,
    description: parts.map(({ component }) => component.name).join(', '),
    energyKcal: energy && Math.round(energy),
    ...(energy && spread > 0
      ? { energyKcalLower: Math.round(energy * (1 - spread)), energyKcalUpper: Math.round(energy * (1 + spread)) }
      : {}),
    details: {
      components: parts.map(({ component }) => component),
      nutrients: others,
      partial,
      spread,
      assumptions,
      confidence,
    },
  }
}
