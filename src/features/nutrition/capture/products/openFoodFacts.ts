/*
 * Fetches a product from Open Food Facts by its barcode and turns the answer into a captured
 * product. The same list of tracked nutrients decides which fields are requested and which are
 * read, so both sides go through one helper. The answer is untyped, so values are checked as they
 * are read, and what is missing or of the wrong kind becomes null, an empty text or a left-out
 * nutrient. An unknown product gives null, while other failures reject.
 */
import { cutText } from '@/contract/records/cutText'
import { trackedNutrientCodes } from '@/contract/records/nutrients'
import { openFoodFactsNutrientFields } from '@/contract/records/openFoodFacts'
import { FoodSource } from '@/contract/records/vocabulary'
import { productDatabaseAddress } from '@/core/account/serviceAddresses'
import { tagTransportError } from '@/core/diagnostics/failureDetails'
import { finiteNumber } from '@/foundation/numbers/finiteNumber'
import { isPlainObject, type PlainObject } from '@/foundation/storage/json'
import { type CapturedProduct, type Quantity } from './capturedProduct'

/**
 * Anything that is no plain object reads as an empty one, so callers can look up fields without a
 * check.
 */
export const asPlainObject = (value: unknown): PlainObject => (isPlainObject(value) ? value : {})

/** The database holds numbers as numbers and as texts. */
function amountOf(value: unknown): number | null {
  const number = finiteNumber(value)
  return number !== null && number >= 0 ? number : null
}

/**
 * Turns 0 into null as well, since a size of 0 is no size; nutrients use amountOf, where 0 stays.
 */
export const positiveNumber = (value: unknown): number | null => amountOf(value) || null

const printedUnits: Readonly<Record<string, Quantity>> = {
  g: { amount: 1, unit: 'g' },
  kg: { amount: 1000, unit: 'g' },
  ml: { amount: 1, unit: 'ml' },
  cl: { amount: 10, unit: 'ml' },
  l: { amount: 1000, unit: 'ml' },
}
/**
 * Anchored at both ends, so "6 x 330 ml" gives nothing rather than a wrong 330 ml.
 */
const wholeQuantity = /^(\d+(?:[.,]\d+)?)\s*(kg|g|ml|cl|l)$/i
const closingQuantity = /\((\d+(?:[.,]\d+)?)\s*(kg|g|ml|cl|l)\)$/i

/**
 * Takes the separate quantity fields first and reads the printed text only if they don't serve.
 * "1,5 kg" becomes 1.5 * 1000 = 1500 g, and "33cl" becomes 330 ml. For a serving, "2 bars (30 g)"
 * gives 30 g.
 */
export function packageQuantity(product: PlainObject, prefix: 'product' | 'serving', size: string): Quantity | null {
  const amount = positiveNumber(product[`${prefix}_quantity`])
  const unit = product[`${prefix}_quantity_unit`]
  if (amount && (unit === 'g' || unit === 'ml')) return { amount, unit }
  const printed = wholeQuantity.exec(size.trim()) ?? (prefix === 'serving' ? closingQuantity.exec(size.trim()) : null)
  const count = positiveNumber(printed?.[1]?.replace(',', '.'))
  const one = printedUnits[printed?.[2]?.toLowerCase() ?? '']
  return count && one ? { amount: count * one.amount, unit: one.unit } : null
}

const kilojoulesField = 'energy'
const kilojoulesInKilocalorie = 4.184

/**
 * Tracked codes that have no entry in the field table are dropped, so they are neither requested
 * nor read.
 */
const fieldsOf = (tracked: readonly string[]) =>
  trackedNutrientCodes(tracked).flatMap((code) => {
    const entry = openFoodFactsNutrientFields[code]
    return entry ? [{ code, ...entry }] : []
  })

/**
 * A kilocalorie figure with a modifier ends in null at once, without a try at the kilojoules.
 */
function per100(nutriments: PlainObject, field: string): number | null {
  // "Less than" and "about" are no amounts.
  if (nutriments[`${field}_modifier`]) return null
  const amount = amountOf(nutriments[`${field}_100g`])
  if (amount !== null || field !== openFoodFactsNutrientFields.energy?.field) return amount
  // Calls itself just once more: the kilojoule field isn't the kilocalorie field, so the inner
  // call returns at the check above.
  const kilojoules = per100(nutriments, kilojoulesField)
  return kilojoules === null ? null : kilojoules / kilojoulesInKilocalorie
}

function basisOf(product: PlainObject, whole: Quantity | null, serving: Quantity | null): Quantity['unit'] | null {
  // With a pack in g and a serving in ml nobody can tell which one "per 100" means, so the basis
  // stays unknown and portions in g or ml get no nutrients.
  if (whole && serving && whole.unit !== serving.unit) return null
  return (whole ?? serving)?.unit ?? (product.nutrition_data_per === '100g' ? 'g' : null)
}

export function productFromOpenFoodFacts(
  barcode: string,
  body: unknown,
  tracked: readonly string[] = [],
): CapturedProduct | null {
  const { status, product } = asPlainObject(body)
  if (status !== 1 || !isPlainObject(product)) return null
  const text = (field: string, longest: number) => {
    const value = product[field]
    return typeof value === 'string' ? cutText(value, longest) : ''
  }
  const nutrients = fieldsOf(tracked).flatMap(({ code, field, unit, factor }) => {
    // The factor brings the database's figure into the unit that is stored beside it.
    const amount = per100(asPlainObject(product.nutriments), field)
    return amount === null ? [] : [{ code, unit, amount: amount * factor }]
  })
  const packageSize = text('quantity', 100)
  const servingSize = text('serving_size', 100)
  const whole = packageQuantity(product, 'product', packageSize)
  const serving = packageQuantity(product, 'serving', servingSize)
  return {
    food: { provider: FoodSource.OpenFoodFacts, foodId: barcode },
    attribution: 'Open Food Facts contributors (ODbL).',
    density: null,
    barcode,
    name: text('product_name', 250),
    brands: text('brands', 250),
    packageSize,
    servingSize,
    ingredients: text('ingredients_text', 1000),
    allergens: text('allergens', 500),
    nutrientsPer100g: Object.fromEntries(nutrients.map(({ code, amount }) => [code, amount])),
    nutrientUnits: Object.fromEntries(nutrients.map(({ code, unit }) => [code, unit])),
    nutritionBasis: basisOf(product, whole, serving),
    packageQuantity: whole,
    servingQuantity: serving,
    servingSource: null,
    url: `${productDatabaseAddress()}/product/${barcode}`,
  }
}

/**
 * A product field that productFromOpenFoodFacts reads has to be listed here, or the answer won't
 * carry it. Nutrients are added per lookup.
 */
const productFields = [
  'product_name',
  'brands',
  'quantity',
  'serving_size',
  'product_quantity',
  'product_quantity_unit',
  'serving_quantity',
  'serving_quantity_unit',
  'nutrition_data_per',
  'ingredients_text',
  'allergens',
]

/** Null when the database doesn't know the product. It is told nothing about the person. */
export async function lookupOpenFoodFactsProduct(
  barcode: string,
  signal: AbortSignal,
  tracked: readonly string[] = [],
): Promise<CapturedProduct | null> {
  // Kilojoules are requested whatever is tracked, because per100 falls back on them, and each
  // modifier comes along because it can void its amount.
  const nutriments = [kilojoulesField, ...fieldsOf(tracked).map(({ field }) => field)].flatMap((field) => [
    `nutriments.${field}_100g`,
    `nutriments.${field}_modifier`,
  ])
  const query = `fields=${[...productFields, ...nutriments].join(',')}&app_name=Lithmore`
  const response = await fetch(`${productDatabaseAddress()}/api/v2/product/${barcode}.json?${query}`, {
    credentials: 'omit',
    referrerPolicy: 'no-referrer',
    signal,
  }).catch((error: unknown) => {
    // Only a TypeError stands for a failed connection. An abort through the signal rejects with
    // another error, which is passed on untouched.
    throw error instanceof TypeError ? tagTransportError(error, { transport: 'network' }) : error
  })
  // Has to come before the general check, which would make an error of an unknown product.
  if (response.status === 404) return null
  if (!response.ok) throw new Error('Product lookup failed')
  return productFromOpenFoodFacts(barcode, await response.json(), tracked)
}
