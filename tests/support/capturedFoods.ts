/*
 * Makes scanned products and portions for nutrition tests. A made-up answer goes through the app's
 * own Open Food Facts reader, so a product has the shape that real scanning code yields, and
 * `portionOf` wraps such a product in a captured item.
 */
import type { FoodProduct } from '@/contract/reads/foodSearch'
import type { CapturedItem } from '@/features/nutrition/capture/mealItems'
import type { PortionUnit } from '@/features/nutrition/capture/portion'
import type { CapturedProduct } from '@/features/nutrition/capture/products/capturedProduct'
import { productFromOpenFoodFacts } from '@/features/nutrition/capture/products/openFoodFacts'

export const barcode = '4006381333931'

/** Skyr of 60 kcal and 10 g of protein in 100 g, unless the fields say otherwise. */
export function packaged(fields: object = {}, tracked?: string[]): CapturedProduct {
  const nutriments = { 'energy-kcal_100g': 60, proteins_100g: 10 }
  // The fields come last and replace a default whole: `nutriments` with only fat in it drops both
  // the 60 kcal and the 10 g.
  const answer = { status: 1, product: { product_name: 'Skyr', quantity: '400 g', nutriments, ...fields } }
  const product = productFromOpenFoodFacts(barcode, answer, tracked)
  if (!product) throw new Error('The answer holds no product.')
  return product
}

const source = { sourceUrl: 'https://foods.example/', attribution: 'Food table' }

export const milk = {
  provider: 'swiss_food_composition',
  foodId: '62',
  version: '1',
  name: 'Milk',
  brands: '',
  packageSize: '',
  nutrition: {
    ...source,
    nutrients: [{ code: 'energy', amount: 50, unit: 'kcal' }],
    density: 1.03,
    serving: { ...source, gramWeight: 30, label: 'dash', sourceFoodId: '62', sourcePortionId: '1', estimated: true },
  },
} satisfies FoodProduct

/**
 * Without a product the item still carries the shared barcode. The id is 1 each time, so items of
 * one list need their ids changed.
 */
export const portionOf = (product: CapturedProduct | null, amount: number, unit: PortionUnit): CapturedItem => ({
  id: 1,
  barcode: product?.barcode ?? barcode,
  product,
  amount,
  unit,
})
