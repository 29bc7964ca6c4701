// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { barcode, milk, packaged, portionOf } from '@tests/support/capturedFoods'
import { capturedItemLines, mealItemsFromCapture, missingTrackedNutrients } from './mealItems'
import { packageFraction } from './portion'
import { productFromFoodComposition } from './products/capturedProduct'
import { summarizeItemNutrients } from './review/nutrientTotals'

/**
 * A food without a package, with 50 of energy in 100 g and servings of 30 g.
 */
const plain = productFromFoodComposition(milk)

// The packaged food has 60 of energy in 100 g or 100 ml: half of its 400 g gives 120, and a can of
// 330 ml gives 198. The plain food has a density of 1.03, so 200 ml weigh 206 g and give 103.
// Where weight and volume cannot be converted, or the size is unknown, the quantity is kept but no
// nutrient is worked out.
it.each([
  ['half a package', portionOf(packaged(), 0.5, 'package'), 200, 'g', 120],
  ['a can', portionOf(packaged({ quantity: '330 ml' }), 1, 'package'), 330, 'ml', 198],
  ['millilitres by their density', portionOf(plain, 200, 'ml'), 200, 'ml', 103],
  ['servings', portionOf(plain, 2, 'serving'), 60, 'g', 30],
  ['millilitres of something weighed', portionOf(packaged(), 100, 'ml'), 100, 'ml', undefined],
  ['grams of a drink', portionOf(packaged({ quantity: '1 l' }), 100, 'g'), 100, 'g', undefined],
  ['a package of unknown size', portionOf(packaged({ quantity: '6 eggs' }), 1, 'package'), 1, 'piece', undefined],
  ['a serving of unknown size', portionOf(packaged({ serving_size: 'a bowl' }), 2, 'serving'), 2, 'serving', undefined],
])('scales %s', (_, captured, quantity, unit, energy) => {
  const [item] = mealItemsFromCapture([captured], [])
  expect([item?.quantity, item?.unit, item?.nutrients[0]?.amount]).toEqual([quantity, unit, energy])
})

it('records a barcode that nobody knows without nutrients, and totals only what is known', () => {
  // One barcode without a product, 100 g of the packaged food, and two servings of 30 g of the
  // plain one.
  const captured = [portionOf(null, 150, 'g'), portionOf(packaged(), 100, 'g'), portionOf(plain, 2, 'serving')]
  const items = mealItemsFromCapture(captured, ['iron'])
  expect(items).toMatchObject([
    { food: { provider: 'open_food_facts', foodId: barcode }, name: barcode, nutrients: [] },
    { nutrients: [{ code: 'energy' }, { code: 'protein' }] },
    { serving: { count: 2, gramWeight: 30 } },
  ])
  // Protein is listed as missing although the packaged food has it. The unknown barcode is left
  // out of this check.
  expect(missingTrackedNutrients(items.slice(1), ['iron'])).toEqual(['carbohydrate', 'protein', 'fat', 'fiber', 'iron'])
  // The energy is 60 from the packaged food and 30 from the plain one; the unknown barcode adds
  // nothing.
  expect(summarizeItemNutrients(items)).toMatchObject([
    { metricCode: 'energy', estimate: { value: 90 } },
    { metricCode: 'protein', estimate: { value: 10 } },
  ])
})

// The package holds 400 g, so 100 g are a quarter and two servings of 100 g a half. One and a half
// packages stop at 1. Millilitres of something weighed and a text that is no number both give 0.
it.each([
  ['100', 'g', 0.25],
  ['2', 'serving', 0.5],
  ['1,5', 'package', 1],
  ['100', 'ml', 0],
  ['some', 'g', 0],
] as const)('shows %s %s as a share of the package', (amount, unit, share) => {
  expect(packageFraction(amount, unit, packaged({ serving_size: '100 g' }))).toBe(share)
})

it('cuts the long name of a food between two characters, since the service refuses half of one', () => {
  // The apple takes up two UTF-16 units, the 180th and the 181st. A cut after the 180th would keep
  // half of it, so it has to go entirely.
  const product = packaged({ product_name: `${'a'.repeat(179)}🍎` })
  expect(mealItemsFromCapture([portionOf(product, 60, 'g')], [])[0]?.name).toBe('a'.repeat(179))
})

it('lists portions in the right number, without brackets in brackets', async () => {
  // The lines expected below are in English, so those messages have to be loaded first.
  await loadLocaleMessages('en')
  // The serving size has brackets of its own, which must turn into a comma inside those of the
  // line.
  const egg = { ...plain, name: 'Egg', servingSize: 'piece (~55 g)' }
  // Two servings take the plural, while half a package takes the singular and is written as a
  // fraction.
  const items = [portionOf(egg, 2, 'serving'), portionOf(packaged({ product_name: 'Quark' }), 0.5, 'package')]
  expect(capturedItemLines(items, text).split('\n')).toEqual([
    'Egg — 2 servings (piece, ~55 g)',
    expect.stringMatching(/ — 1\/2 pack \(.+\)$/),
  ])
})
