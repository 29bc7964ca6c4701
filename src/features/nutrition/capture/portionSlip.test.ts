// @vitest-environment happy-dom
import { beforeAll, expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { milk, packaged, portionOf } from '@tests/support/capturedFoods'
import { foodSlip, portionSlip } from './portionSlip'
import { productFromFoodComposition } from './products/capturedProduct'

beforeAll(() => loadLocaleMessages('en'))

const plain = productFromFoodComposition(milk)

// Each row trips another limit: 500 servings of 30 g hold 7,500 kcal, above 5000; 6000 g of tea
// hold only 3,600 kcal but exceed 5000 g; "6 eggs" can't be read as a weight, so 250 packs are
// counted as pieces, where the limit is 50.
it.each([
  ['grams entered as servings', portionOf({ ...plain, name: 'Oats' }, 500, 'serving'), '15 kg of Oats, 7,500 kcal'],
  ['too much to weigh', portionOf(packaged({ product_name: 'Tea' }), 6000, 'g'), '6 kg of Tea, 3,600 kcal'],
  [
    'packs of unknown size',
    portionOf(packaged({ product_name: 'Eggs', quantity: '6 eggs' }), 250, 'package'),
    '250 packs of Eggs',
  ],
])('says how %s will count', (_, portion, counted) => {
  expect(portionSlip(portion, 'en', text)).toBe(`Counts as ${counted}. Is that right?`)
})

it('says nothing of a large meal, nor of what is no amount', () => {
  // 40 servings of 30 g are 1200 g and 600 kcal, within both limits.
  expect(portionSlip(portionOf(plain, 40, 'serving'), 'en', text)).toBe('')
  expect(portionSlip(portionOf(plain, Number.NaN, 'serving'), 'en', text)).toBe('')
  expect(foodSlip({ name: 'Water', quantity: 2000, unit: 'ml' }, 'en', text)).toBe('')
})
