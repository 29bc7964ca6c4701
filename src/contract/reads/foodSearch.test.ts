/*
 * Tests the defaults and limits of the food search query, and that the provider of a product
 * decides which fields it needs.
 */
import { expect, it } from 'vitest'
import { FoodProductSchema, FoodSearchQuerySchema } from './foodSearch'

it('searches the first page in English unless told otherwise', () => {
  expect(FoodSearchQuerySchema.parse({ q: ' oats ' })).toEqual({
    q: 'oats',
    brand: '',
    label: '',
    page: 1,
    language: 'en',
  })
  expect(FoodSearchQuerySchema.parse({ q: 'oats', page: '2' }).page).toBe(2)
  // In order: one letter once the spaces are trimmed, a page past 50, a language in capitals, and
  // a key that the strict schema doesn't know.
  for (const query of [
    { q: ' o ' },
    { q: 'oats', page: 51 },
    { q: 'oats', language: 'EN' },
    { q: 'oats', sort: 'name' },
  ]) {
    expect(FoodSearchQuerySchema.safeParse(query).success).toBe(false)
  }
})

it('wants the nutrients of a food of the Swiss database', () => {
  const texts = { name: 'Oats', brands: '', packageSize: '' }
  const food = { provider: 'swiss_food_composition', foodId: '341', version: '6.5', ...texts }
  const nutrition = { nutrients: [], density: null, sourceUrl: 'https://example.com', attribution: 'Food database' }
  expect(FoodProductSchema.safeParse({ ...food, nutrition }).success).toBe(true)
  // The same food without `nutrition` fails, while the `open_food_facts` product below passes
  // without it.
  expect(FoodProductSchema.safeParse(food).success).toBe(false)
  expect(FoodProductSchema.safeParse({ provider: 'open_food_facts', foodId: '12345678', ...texts }).success).toBe(true)
})
