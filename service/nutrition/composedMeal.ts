import { type MealTextFields, mealTextFields, type MealTexts } from '@/contract/records/mealTexts'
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

interface Certainty {
  readonly spread: number
  readonly confidence: Confidence
  readonly assumptions?: string[]
}

const usualGaps = {
  /** A nutrient counts as incomplete when what has no amount of it makes up more than this share of the meal. */
  pinch: 0.05,
  /** An amount that leaves out more than this share of the meal would only mislead. */
  tooMuch: 0.25,
}

export const scaledAmounts = (amounts: NutrientAmounts, factor: number): NutrientAmounts =>
  Object.fromEntries(Object.entries(amounts).map(([code, amount]) => [code, amount * factor]))

const foodNames = (components: readonly MealPart['component'][]): string =>
  components.map(({ name }) => name).join(', ')

/** What the person wrote about the meal. */
export const textsOf = (meal: MealData): MealTextFields =>
  mealTextFields({ ...meal, notes: meal.description === foodNames(meal.details.components) ? '' : meal.description })

export function withTexts(meal: MealData, written: MealTexts): MealData {
  const { notes, ...texts } = mealTextFields(written)
  return { ...meal, ...texts, description: notes || foodNames(meal.details.components) }
}

/** What a weight of food holds, from its amounts per 100 g. */
export const amountsIn = (per100g: NutrientAmounts, grams: number): NutrientAmounts =>
  Object.fromEntries(Object.entries(per100g).map(([code, amount]) => [code, (amount * grams) / 100]))

/** A meal from its parts, with the nutrients added up. */
export function composedMeal(
  title: string,
  parts: readonly MealPart[],
  { spread, confidence, assumptions = [] }: Certainty,
  { pinch, tooMuch } = usualGaps,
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
    description: foodNames(parts.map(({ component }) => component)),
    energyKcal: energy,
    ...(energy && spread > 0
      ? { energyKcalLower: rounded(energy * (1 - spread)), energyKcalUpper: rounded(energy * (1 + spread)) }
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

/**
 * A meal as the person entered it. It keeps every amount that they were shown, names each gap, and remembers what
 * each food gave, so that its amounts can be changed.
 */
export function itemisedMeal(title: string, parts: readonly MealPart[], certainty: Certainty): MealData {
  const meal = composedMeal(title, parts, certainty, { pinch: 0, tooMuch: 1 })
  return { ...meal, details: { ...meal.details, shares: parts.map(({ grams, nutrients }) => ({ grams, nutrients })) } }
}
