/*
 * Turns captured foods into lines of text and into the items of a meal record. A portion goes from
 * its chosen unit to grams or millilitres, from there to the unit the nutrients are given for, and
 * is then scaled from the figures per 100. A figure that can't be worked out is left out, not set
 * to 0, and the last function looks for just those gaps.
 */
import { cutText } from '@/contract/records/cutText'
import { trackedNutrientCodes } from '@/contract/records/nutrients'
import type { NutrientAmount } from '@/contract/records/food'
import type { MealItem } from '@/contract/records/nutritionLog'
import { FoodSource } from '@/contract/records/vocabulary'
import { dotted } from '@/foundation/formatting/dotted'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { type PortionUnit, quantityFractionLabel, unitQuantity } from './portion'
import { type CapturedProduct, type Quantity } from './products/capturedProduct'

export interface CapturedItem {
  readonly id: number
  /** Empty for a plain food. */
  readonly barcode: string
  /** Null when the barcode was not found, or could not be looked up. */
  readonly product: CapturedProduct | null
  /**
   * Counts in the chosen unit, so 0.5 with "package" is half a pack and 60 with "g" is 60 grams.
   */
  readonly amount: number
  readonly unit: PortionUnit
}

export const capturedItemName = ({ product, barcode }: Pick<CapturedItem, 'product' | 'barcode'>): string =>
  product?.name.trim() || barcode

/**
 * The count is rounded up because it only chooses the wording: 0.5 counts as 1, and 1.5 as 2.
 */
const amountText = ({ amount, unit }: CapturedItem, text: TextFunction) =>
  `${quantityFractionLabel(amount)} ${text(`mealAssistant.units.${unit}`, { count: Math.ceil(amount) })}`

const printedSize = ({ product, unit }: CapturedItem) =>
  unit === 'package' ? product?.packageSize : unit === 'serving' ? product?.servingSize : undefined

/** Such as "1/2 pack · 400 g". */
export const capturedPortionText = (item: CapturedItem, text: TextFunction): string =>
  dotted(amountText(item, text), printedSize(item))

export const capturedItemLines = (items: readonly CapturedItem[], text: TextFunction): string =>
  items
    .map((item) => {
      // A size of "piece (~55 g)" ends up as "(piece, ~55 g)"; an empty or absent size adds no
      // note.
      const size = printedSize(item)
      // "piece (~55 g)" would put brackets in brackets.
      const note = size ? ` (${size.replace(/ \((.+)\)$/, ', $1')})` : ''
      return `${capturedItemName(item)} — ${amountText(item, text)}${note}`
    })
    .join('\n')

/** The eaten quantity in the unit that the product's nutrients are given for. */
function inBasisUnit({ amount, unit }: Quantity, { nutritionBasis, density }: CapturedProduct): number | null {
  if (unit === nutritionBasis) return amount
  // Density is in grams per millilitre, so 200 ml at 1.03 make 206 g. Millilitres without a
  // density, or grams of a product given per 100 ml, yield null.
  return unit === 'ml' && density ? amount * density : null
}

function nutrientsOf(eaten: Quantity, product: CapturedProduct, codes: readonly string[]): NutrientAmount[] {
  const basisAmount = inBasisUnit(eaten, product)
  if (basisAmount === null) return []
  return codes.flatMap((code) => {
    const per100 = product.nutrientsPer100g[code]
    const unit = product.nutrientUnits[code]
    // Compared with undefined so that a known 0 stays in. At 60 per 100 g, 200 g eaten give 60 *
    // 200 / 100 = 120.
    return per100 === undefined || !unit ? [] : [{ code, unit, amount: (per100 * basisAmount) / 100 }]
  })
}

export function mealItemsFromCapture(items: readonly CapturedItem[], tracked: readonly string[]): MealItem[] {
  const codes = trackedNutrientCodes(tracked)
  return items.map((item) => {
    const { barcode, product, amount, unit } = item
    const one = unitQuantity(unit, product)
    // Half a pack of 400 g becomes 200 g. When the size is unknown this is null, and the item
    // below keeps the typed amount, counted in pieces or servings, without nutrients.
    const eaten = one && { amount: amount * one.amount, unit: one.unit }
    return {
      food: product?.food ?? { provider: FoodSource.OpenFoodFacts, foodId: barcode },
      ...(unit === 'serving' && product?.servingSource && { serving: { ...product.servingSource, count: amount } }),
      name: cutText(capturedItemName(item), 180),
      quantity: eaten?.amount ?? amount,
      unit: eaten?.unit ?? (unit === 'package' ? 'piece' : 'serving'),
      nutrients: eaten && product ? nutrientsOf(eaten, product, codes) : [],
    }
  })
}

/** The nutrients that at least one of the foods says nothing about. */
export const missingTrackedNutrients = (items: readonly MealItem[], tracked: readonly string[]): string[] =>
  trackedNutrientCodes(tracked).filter((code) =>
    items.some(({ nutrients }) => !nutrients.some((nutrient) => nutrient.code === code)),
  )
