import type { FoodProduct } from '@/contract/reads/foodSearch'
import type { FoodReference, FoodServing } from '@/contract/records/food'
import type { FoodSource } from '@/contract/records/vocabulary'

export interface Quantity {
  readonly amount: number
  readonly unit: 'g' | 'ml'
}

/** A food as a meal capture keeps it. It goes into the assistant's prompt as JSON, in the order of its fields. */
export interface CapturedProduct {
  readonly food: FoodReference
  readonly attribution: string
  /** Grams per millilitre. */
  readonly density: number | null
  readonly barcode: string
  readonly name: string
  readonly brands: string
  /** As printed, like the serving size. */
  readonly packageSize: string
  readonly servingSize: string
  readonly ingredients: string
  readonly allergens: string
  /** Per 100 ml where that is the basis. What is missing is unknown, not 0. */
  readonly nutrientsPer100g: Readonly<Record<string, number>>
  readonly nutrientUnits: Readonly<Record<string, string>>
  readonly nutritionBasis: Quantity['unit'] | null
  readonly packageQuantity: Quantity | null
  readonly servingQuantity: Quantity | null
  readonly servingSource: FoodServing | null
  readonly url: string
}

export type NumberFormat = (value: number) => string

export function productFromFoodComposition(
  result: Extract<FoodProduct, { provider: typeof FoodSource.SwissFoodComposition }>,
  formatNumber: NumberFormat = String,
): CapturedProduct {
  const { provider, foodId, version, name } = result
  const { nutrients, density, serving, sourceUrl, attribution } = result.nutrition
  return {
    food: { provider, foodId, version },
    barcode: '',
    name,
    brands: '',
    packageSize: '',
    servingSize: serving ? `${serving.label} (~${formatNumber(serving.gramWeight)} g)` : '',
    ingredients: '',
    allergens: '',
    nutrientsPer100g: Object.fromEntries(nutrients.map(({ code, amount }) => [code, amount])),
    nutrientUnits: Object.fromEntries(nutrients.map(({ code, unit }) => [code, unit])),
    nutritionBasis: 'g',
    density,
    packageQuantity: null,
    servingQuantity: serving ? { amount: serving.gramWeight, unit: 'g' } : null,
    servingSource: serving ?? null,
    url: sourceUrl,
    attribution,
  }
}
