import type { NutrientAmounts } from '../nutrition/meals'
import { type Diet, isDiet } from '../nutrition/foods/plainFoods'
import table from '../nutrition/foods/table/products.csv?raw'
import {
  type FurtherNames,
  furtherNameColumns,
  furtherNamesOf,
  nutrientsOf,
  tableRows,
} from '../nutrition/foods/tableRows'

/**
 * A packaged food of a brand that we made up. Barcodes that begin with 2 are for use inside one shop, so none of them
 * is on a real package.
 */
export interface Product {
  readonly barcode: string
  readonly brand: string
  readonly name: { readonly en: string; readonly de: string }
  readonly also: FurtherNames
  readonly packageSize: string
  readonly serving: string
  readonly diet: Diet
  readonly organic: boolean
  /** Per 100 g or 100 ml, as printed on the package: carbohydrate is without fibre. */
  readonly nutrients: NutrientAmounts
  readonly ingredients: string
  readonly allergens: string
}

const columns = [
  'barcode',
  'brand',
  'English',
  'German',
  ...furtherNameColumns,
  'package',
  'serving',
  'diet',
  'organic',
  'ingredients',
  'allergens',
]

export const products: readonly Product[] = tableRows(table, columns).map((row): Product => {
  const { barcode = '', brand = '', English: en = '', German: de = '', diet = '' } = row
  if (!isDiet(diet)) throw new Error(`The product ${en} has the unknown diet ${diet}`)
  return {
    barcode,
    brand,
    name: { en, de },
    also: furtherNamesOf(row),
    packageSize: row['package'] ?? '',
    serving: row['serving'] ?? '',
    diet,
    organic: row['organic'] === 'yes',
    nutrients: nutrientsOf(row),
    ingredients: row['ingredients'] ?? '',
    allergens: row['allergens'] ?? '',
  }
})
