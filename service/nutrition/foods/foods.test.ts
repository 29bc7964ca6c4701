/*
 * Guards the built-in foods and the search over them. The first group reads the tables directly
 * and checks that names, figures and barcodes hold together, then that what the search returns
 * fits the contract. The second group sends queries through the same schemas and looks mainly at
 * the names that come back and their order. Many expectations rest on the tables as well as on the
 * code, so a new food or another name for one can change which hit comes first.
 */
import { describe, expect, it } from 'vitest'
import { FoodProductSchema, FoodSearchQuerySchema, FoodSearchResultSchema } from '@/contract/reads/foodSearch'
import type { NutrientAmounts } from '../meals'
import { referenceIntakes } from '../referenceIntakes'
import { searchBrands, searchFoods } from './foodSearch'
import { plainFoods } from './plainFoods'
import { products } from '../../outside/products'

const search = (query: object) => {
  // Parsing the query first lets a case give only the fields it is about.
  const result = FoodSearchResultSchema.parse(searchFoods(FoodSearchQuerySchema.parse(query)))
  return { ...result, names: result.products.map(({ name }) => name) }
}

/** Acids and sweeteners carry energy that no column names. */
const unnamedEnergy = 20

function energyOf(amounts: NutrientAmounts, carbohydrateHasFiber: boolean): number {
  const { protein = 0, carbohydrate = 0, fiber = 0, fat = 0, alcohol = 0 } = amounts
  // In plain foods the carbohydrate includes the fibre, in products it doesn't. For 60 g of
  // carbohydrate and 10 g of fibre that makes 50 × 4 + 10 × 2 = 220 kcal in the one and 260 in the
  // other.
  const digested = carbohydrateHasFiber ? carbohydrate - fiber : carbohydrate
  return 4 * protein + 4 * digested + 2 * fiber + 9 * fat + 7 * alcohol
}

function hasCheckDigit(barcode: string): boolean {
  // Counted from the right, the digits weigh 1 and 3 in turn, the check digit itself 1. For
  // 2000000000008 the sum is 8 + 2 = 10, which passes.
  const sum = [...barcode]
    .reverse()
    .reduce((total, digit, index) => total + Number(digit) * (index % 2 === 0 ? 1 : 3), 0)
  return /^2\d{12}$/.test(barcode) && sum % 10 === 0
}

describe('the food table', () => {
  it('names every food once in each language', () => {
    // Empty tables would pass the checks below, which only look for offenders.
    expect(plainFoods.length + products.length).toBeGreaterThan(250)
    for (const values of [
      plainFoods.map(({ id }) => id),
      plainFoods.map(({ name }) => name.en),
      plainFoods.map(({ name }) => name.de),
      products.map(({ barcode }) => barcode),
    ]) {
      // Keeps blank values and each repeat after the first, so a failure shows the values
      // themselves.
      expect(values.filter((value, index) => !value || values.indexOf(value) !== index)).toEqual([])
    }
  })

  it('has figures that agree with each other', () => {
    const foods = [
      ...plainFoods.map(({ name, nutrients }) => ({ name, nutrients, counted: energyOf(nutrients, true) })),
      ...products.map(({ name, nutrients }) => ({ name, nutrients, counted: energyOf(nutrients, false) })),
    ]
    const doubtful = foods.filter(({ nutrients, counted }) => {
      const { energy, protein = 0, carbohydrate = 0, fat = 0, hydration = 0 } = nutrients
      // Pairs of a part and its whole. Where the nearer whole is unknown, a wider one stands in,
      // such as carbohydrate for sugars.
      const parts = [
        [nutrients.sugars, carbohydrate],
        [nutrients.added_sugars, nutrients.sugars ?? carbohydrate],
        [nutrients.saturated_fat, fat],
        [nutrients.linoleic_acid, nutrients.polyunsaturated_fat ?? fat],
        [(nutrients.monounsaturated_fat ?? 0) + (nutrients.polyunsaturated_fat ?? 0), fat],
      ]
      // The energy may be off by 20 or by 12 percent, whichever is more: 20 at 100 kcal, 72 at
      // 600. A part may pass its whole by 5 percent and 0.2, so 10.7 of 10 still fits. The negated
      // comparison also catches NaN, which a test for less than zero would let through.
      return (
        energy === undefined ||
        Math.abs(energy - counted) > Math.max(unnamedEnergy, 0.12 * energy) ||
        protein + carbohydrate + fat + hydration > 104 ||
        parts.some(([part = 0, whole = 0]) => part > whole * 1.05 + 0.2) ||
        Object.values(nutrients).some((amount) => !(amount >= 0))
      )
    })
    expect(doubtful).toEqual([])
  })

  it('knows the saturated fat of what is rich in fat, and something of every nutrient that has a target', () => {
    // The saturated fat has no default here, so an unknown amount is told apart from a recorded
    // zero.
    const lacking = plainFoods.filter(
      ({ nutrients: { fat = 0, saturated_fat } }) => fat > 5 && saturated_fat === undefined,
    )
    expect(lacking.map(({ name }) => name.en)).toEqual([])
    const targets = [...referenceIntakes({ age: 30, sex: 'female', height: 170, weight: 60 }).keys()]
    // An amount of zero doesn't count: some food must really contain the nutrient.
    expect(targets.filter((code) => !plainFoods.some(({ nutrients }) => nutrients[code]))).toEqual([])
  })

  it('has barcodes that scan and that no real package can have', () => {
    expect(products.filter(({ barcode }) => !hasCheckDigit(barcode))).toEqual([])
  })

  it('fits the contract in both languages', () => {
    for (const language of ['en', 'de']) {
      // Fifteen pages of twenty reach 300 hits for each letter. Pages past the end are empty and
      // do no harm, but much larger tables may need more of them.
      const hits = [...'abcdefghijklmnopqrstuvwxyz'].flatMap((letter) =>
        Array.from({ length: 15 }, (_, page) =>
          searchFoods({ q: letter, brand: '', label: '', page: page + 1, language }),
        ).flatMap((result) => result.products),
      )
      // A food turns up under several letters, so ids are counted once. The sizes agree only if
      // the letters together reach every food and no two foods share an id.
      expect(new Set(hits.map(({ foodId }) => foodId)).size).toBe(plainFoods.length + products.length)
      for (const hit of hits) FoodProductSchema.parse(hit)
    }
  })
})

describe('the food search', () => {
  it('finds foods by any part of their name in the language asked for, the nearest first', () => {
    expect(search({ q: 'weiss reis', language: 'de' }).names).toContain('Weißer Reis, gekocht')
    // The brand is part of the searchable text, so one word may match the brand and the other the
    // name.
    expect(search({ q: 'wiesmolk milk' }).names).toEqual(['Organic whole milk'])
    expect(search({ q: 'nothing of the sort' }).names).toEqual([])
    // Punctuation leaves no words, and the search must then return nothing: a check of every word
    // in an empty list would match all foods.
    expect(search({ q: '?!' }).names).toEqual([])
  })

  // By its shown name, "White rice, cooked" is of the kind rice and scores 1,000 plus the 10
  // letters of "white rice". "Rice cakes" is of the kind cake, only contains the word, and scores
  // 3,009, so it comes later.
  it.each([
    ['en', 'apple', ['Apple', 'Green apple'], 'Apple juice'],
    ['en', 'milk', ['Whole milk', 'Skimmed milk'], 'Milk chocolate'],
    ['en', 'rice', ['White rice, cooked', 'Brown rice, cooked'], 'Rice cakes'],
    ['en', 'egg', ['Egg', 'Boiled egg'], 'Egg noodles, cooked'],
    ['de', 'Apfel', ['Apfel', 'Grüner Apfel'], 'Apfelsaft'],
    ['de', 'Milch', ['Vollmilch', 'Magermilch'], 'Milchschokolade'],
    ['de', 'Reis', ['Weißer Reis, gekocht', 'Naturreis, gekocht'], 'Reiswaffeln'],
    ['de', 'Brot', ['Vollkornbrot', 'Weißbrot', 'Roggenbrot'], 'Brötchen'],
    ['de', 'Eis', ['Vanilleeis'], 'Naturreis, gekocht'],
  ])('in %s puts what is %s before what only has it in its name', (language, q, first, later) => {
    const { names } = search({ q, language })
    expect(names.slice(0, first.length)).toEqual(first)
    expect(names.slice(first.length)).toContain(later)
  })

  // Only the first hit counts. No doubled letters are left when "aple" is compared with "apple",
  // so the distance is 0 plus a tenth of the one missing letter, well under the limit of 1.5.
  // "Äpfel" and "Aepfel" need no guess, since both fold to "apfel".
  it.each([
    ['en', 'Banana', ['bannana', 'bananas', 'bannan']],
    ['en', 'Apple', ['aple']],
    ['en', 'Coffee', ['cofee', 'coffe']],
    ['en', 'Carrot', ['carot']],
    ['en', 'Strawberries', ['strawberry', 'strawbery']],
    ['en', 'Raspberries', ['rasberry']],
    ['en', 'Tomato', ['tomatoes', 'tomatos']],
    ['en', 'Broccoli', ['brocoli', 'brocolli']],
    ['en', 'Plain yoghurt', ['yogurt', 'joghurt']],
    ['de', 'Banane', ['bannana', 'Bananen', 'Bannane']],
    ['de', 'Ei', ['Eier']],
    ['de', 'Kaffee', ['Kafee', 'Kaffe']],
    ['de', 'Butter', ['Buter']],
    ['de', 'Apfel', ['Äpfel', 'Aepfel']],
    ['de', 'Hähnchenbrust, roh', ['Hänchen', 'Haehnchen']],
    ['de', 'Zwiebel', ['Zwieble', 'Zwiebeln']],
  ])('in %s finds %s for %j', (language, name, queries) => {
    expect(queries.map((q) => search({ q, language }).names[0])).toEqual(queries.map(() => name))
  })

  it('guesses nothing where a word is known or too far from all others', () => {
    // The word is known, so it isn't replaced, even though the brand filter leaves no food.
    expect(search({ q: 'milk', brand: 'pellavino' }).names).toEqual([])
    expect(['sushi', 'lasagne', 'xyz'].flatMap((q) => search({ q }).names)).toEqual([])
  })

  it('takes no food for another one that is spelt alike', () => {
    const missing = {
      en: `ale, bass, boar, bran, brownie, cannelloni, chai, chop, crepes, curd, groats, macaroon, oregano, paneer, pâté,
        pepperoni, perch, quince, risotto, roe, sage, seaweed, taco, toastie, toffee, tonic, whiting`,
      de: `Blutwurst, Brasse, Chai, Gebäck, Grünkern, Hefe, Hummer, Kassler, Korn, Kresse, Limone, Maronen, Mate, Mett,
        Risotto, Rosé, Schmalz, Strudel, Taube, Teff, Wels`,
    }
    // Returns the queries that found something, so a failure names them. Some are listed as
    // missing foods; others, such as risotto, have to fail by their distance from the known words.
    const found = (language: 'en' | 'de') =>
      missing[language].split(/,\s+/).filter((q) => search({ q, language }).names[0])
    expect([found('en'), found('de')]).toEqual([[], []])
  })

  it('takes no short word for another, and no part of a name that it does not show', () => {
    // In a short word a changed letter costs 2, above the limit of 1.5, so "cike" doesn't become
    // "cake". "Kake" fails earlier, as the first letters differ.
    expect(['cike', 'kake'].flatMap((q) => search({ q }).names)).toEqual([])
    // Part of a word counts only in the name that is shown, not in the other names of a food.
    expect(search({ q: 'cola' }).names).not.toContain('Rocket')
  })

  it('narrows by brand and label and goes on page by page', () => {
    const organic = search({ q: 'drink', label: 'organic' }).names
    expect(organic).toEqual(['Organic soya drink'])
    expect(search({ q: 'yogurt', label: 'vegan' }).names).toEqual(['Soya yoghurt natural'])
    expect(search({ q: 'yogurt', brand: 'wiesmolk' }).names).toEqual(['Strawberry yoghurt', 'Drinking yoghurt mango'])
    // Two letters match at the start or end of a word, as in "cooked", which gives enough hits for
    // a second page.
    const first = search({ q: 'ed' })
    const second = search({ q: 'ed', page: 2 })
    expect(first.hasMore).toBe(true)
    expect(first.names.filter((name) => second.names.includes(name))).toEqual([])
    // The letters may stand anywhere in the brand, not just at its start.
    expect(searchBrands({ q: 'la' }).brands).toEqual(['Pellavino'])
  })
})
