/*
 * Checks that catalogue codes are unique and that sample nutrients resolve to the expected
 * publications in the expected order.
 */
import { expect, test } from 'vitest'
import { nutrientCatalogue, nutrientReferences, nutrientReferenceSources } from './nutrients'

test('the catalogue holds each nutrient once', () => {
  const codes = nutrientCatalogue.map(({ code }) => code)
  expect(codes).toEqual([...new Set(codes)])
})

// Vitamin D3 and sodium expect something other than their group's usual sources, which pins that
// the code is looked at before the group.
test.each([
  ['vitamin_d3', 'vitamins', ['foodComposition']],
  ['vitamin_c', 'vitamins', ['vitamins', 'vitaminsAndMinerals']],
  ['choline', 'other', ['vitamins', 'vitaminsAndMinerals']],
  ['iron', 'minerals', ['elements', 'vitaminsAndMinerals']],
  ['sodium', 'minerals', ['healthyDiet']],
  ['fiber', 'essentials', ['macronutrients']],
  ['caffeine', 'other', ['caffeine']],
  ['hydration', 'other', ['dietaryReferenceIntakes']],
  ['omega_3', 'fats', ['dietaryReferenceIntakes']],
] as const)('%s in %s rests on %j', (code, group, keys) => {
  expect(nutrientReferenceSources(code, group)).toEqual(keys.map((key) => nutrientReferences[key]))
})
