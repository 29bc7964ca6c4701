/*
 * Turns eleven semicolon-separated tables into one list of foods, once, while the module loads.
 * Each table's text goes through `tableRows`, which checks its header, and each row then becomes
 * one `PlainFood`. A column or a diet that nobody knows throws during the import, so a mistyped
 * table stops whatever imports the list.
 */
import type { NutrientAmounts } from '../meals'
import breadAndCereals from './table/breadAndCereals.csv?raw'
import dairyAndEggs from './table/dairyAndEggs.csv?raw'
import dishesAndSauces from './table/dishesAndSauces.csv?raw'
import drinks from './table/drinks.csv?raw'
import fruit from './table/fruit.csv?raw'
import meatAndFish from './table/meatAndFish.csv?raw'
import nutsOilsAndSpreads from './table/nutsOilsAndSpreads.csv?raw'
import pastaRiceAndGrains from './table/pastaRiceAndGrains.csv?raw'
import potatoesAndLegumes from './table/potatoesAndLegumes.csv?raw'
import sweetsAndSnacks from './table/sweetsAndSnacks.csv?raw'
import vegetables from './table/vegetables.csv?raw'
import { type FurtherNames, furtherNameColumns, furtherNamesOf, nutrientsOf, tableRows } from './tableRows'

/** `vegan` food is vegetarian as well. */
export type Diet = 'vegan' | 'vegetarian' | ''

export interface PlainFood {
  readonly id: string
  readonly name: { readonly en: string; readonly de: string }
  readonly also: FurtherNames
  readonly diet: Diet
  /** Per 100 g; carbohydrate includes fibre. */
  readonly nutrients: NutrientAmounts
  /** Grams in a millilitre. */
  readonly density: number | null
  /**
   * Null where the serving cell is empty, whatever the grams cell holds.
   */
  readonly serving: { readonly label: { readonly en: string; readonly de: string }; readonly grams: number } | null
}

/** Nobody measures what no plant has. */
const onlyInAnimals = { cholesterol: 0, vitamin_b12: 0, vitamin_d: 0 } satisfies NutrientAmounts

const groups = [
  breadAndCereals,
  pastaRiceAndGrains,
  potatoesAndLegumes,
  vegetables,
  fruit,
  dairyAndEggs,
  meatAndFish,
  nutsOilsAndSpreads,
  sweetsAndSnacks,
  dishesAndSauces,
  drinks,
]

/**
 * A header cell that is neither here nor a nutrient code makes `tableRows` throw.
 */
const columns = [
  'id',
  'English',
  'German',
  ...furtherNameColumns,
  'diet',
  'serving',
  'serving in German',
  'grams',
  'density',
]

export const isDiet = (text: string): text is Diet => text === 'vegan' || text === 'vegetarian' || text === ''

export const plainFoods: readonly PlainFood[] = groups.flatMap((table) =>
  tableRows(table, columns).map((row): PlainFood => {
    const { id = '', English: en = '', German: de = '', diet = '', serving: label = '', grams, density } = row
    if (!isDiet(diet)) throw new Error(`The food ${en} has the unknown diet ${diet}`)
    // Measured amounts are spread last and win: a vegan row with 1.5 for `vitamin_b12` keeps 1.5,
    // and only an empty cell falls back to 0. For any other diet `false` is spread, which adds
    // nothing.
    return {
      id,
      name: { en, de },
      also: furtherNamesOf(row),
      diet,
      nutrients: { ...(diet === 'vegan' && onlyInAnimals), ...nutrientsOf(row) },
      density: density ? Number(density) : null,
      serving: label ? { label: { en: label, de: row['serving in German'] ?? label }, grams: Number(grams) } : null,
    }
  }),
)
