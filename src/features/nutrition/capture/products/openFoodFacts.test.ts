// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest'
import { isTransportFailure } from '@/core/diagnostics/failureDetails'
import { barcode, packaged } from '@tests/support/capturedFoods'
import { validGtin } from './gtin'
import { lookupOpenFoodFactsProduct, packageQuantity, productFromOpenFoodFacts } from './openFoodFacts'

// Puts the real fetch back, so that a stub doesn't reach the next test.
afterEach(() => void vi.unstubAllGlobals())

// For 96385074 the weighted sum from the right is 4+21+0+15+8+9+6+27 = 90, a multiple of 10. The
// rows of zeros would pass that sum too, so it is their length that rules them out.
it.each([
  ['96385074', '96385074'],
  ['036000 291452', '036000291452'],
  ['4006381-333931', barcode],
  ['10614141000415', '10614141000415'],
  ['4006381333932', null],
  ['00000000000', null],
  ['000000000000000', null],
  ['9638507A', null],
])('checks the barcode %s', (typed, gtin) => expect(validGtin(typed)).toBe(gtin))

// The separate quantity fields win over the printed size, unless their unit is neither g nor ml,
// as with "oz". A size in closing brackets counts for a serving only.
it.each([
  [{ product_quantity: '500', product_quantity_unit: 'g' }, 'product', '1 l', { amount: 500, unit: 'g' }],
  [{ product_quantity: 12, product_quantity_unit: 'oz' }, 'product', '1,5 kg', { amount: 1500, unit: 'g' }],
  [{}, 'product', '33cl', { amount: 330, unit: 'ml' }],
  [{}, 'product', ' 1.5 L ', { amount: 1500, unit: 'ml' }],
  [{}, 'product', '0 g', null],
  [{}, 'product', '6 x 330 ml', null],
  [{}, 'product', '2 bars (30 g)', null],
  [{}, 'serving', '2 bars (30 g) ', { amount: 30, unit: 'g' }],
] as const)('reads the size of %j as %s from "%s"', (product, prefix, size, quantity) => {
  expect(packageQuantity(product, prefix, size)).toEqual(quantity)
})

// Sizes in g and ml contradict each other, so the basis stays open even though "100g" is stated.
// The number 7 is no text and gives no size, which leaves that statement to decide.
it.each([
  [{ quantity: '1 l', serving_size: '250 ml' }, 'ml'],
  [{ quantity: '400 g', serving_size: '250 ml', nutrition_data_per: '100g' }, null],
  [{ quantity: 7, nutrition_data_per: '100g' }, 'g'],
  [{ quantity: '' }, null],
])('finds the basis of %j', (fields, basis) => expect(packaged(fields).nutritionBasis).toBe(basis))

it.each([
  ['0 as a value', { fat_100g: 0, proteins_100g: '3.5' }, { fat: 0, protein: 3.5 }],
  ['nothing doubtful', { fat_100g: 1, fat_modifier: '<', fiber_100g: -1, proteins_100g: ' ', iron_100g: 'some' }, {}],
  [
    'tracked nutrients in their unit',
    { iron_100g: 0.002, zinc_100g: 1, 'omega-3-fat_100g': 2 },
    { iron: 2, omega_3: 2 },
  ],
  ['kilojoules where there are no kilocalories', { energy_100g: 418.4 }, { energy: expect.closeTo(100) }],
  ['kilocalories first', { energy_100g: 418.4, 'energy-kcal_100g': 0 }, { energy: 0 }],
  ['no vague kilojoules', { energy_100g: 4, energy_modifier: '<' }, {}],
])('takes %s', (_, nutriments, amounts) => {
  expect(packaged({ nutriments }, ['iron', 'omega_3', 'folate']).nutrientsPer100g).toEqual(amounts)
})

// A status other than 1 is turned down even with a product object, and status 1 still needs an
// object, not a list.
it.each([null, [], { status: 0, product: {} }, { status: 1, product: [] }])('finds no product in %j', (answer) => {
  expect(productFromOpenFoodFacts(barcode, answer)).toBeNull()
})

it('asks anonymously for the tracked fields, and tells an unknown product from a failure', async () => {
  const fetch = vi.fn<typeof globalThis.fetch>()
  vi.stubGlobal('fetch', fetch)
  const lookUp = () => lookupOpenFoodFactsProduct(barcode, new AbortController().signal, ['iron', 'folate'])
  fetch.mockResolvedValueOnce(new Response('', { status: 404 }))
  expect(await lookUp()).toBeNull()
  expect(fetch).toHaveBeenCalledWith(
    expect.stringMatching(
      /,nutriments.energy_100g,.*,nutriments.iron_100g,nutriments.iron_modifier&app_name=Lithmore$/,
    ),
    expect.objectContaining({ credentials: 'omit', referrerPolicy: 'no-referrer' }),
  )
  fetch.mockResolvedValueOnce(new Response('', { status: 503 }))
  await expect(lookUp()).rejects.toThrow('Product lookup failed')
  // Fetch rejects with a TypeError when the network fails, and the lookup tags it for
  // isTransportFailure to recognise.
  fetch.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  await expect(lookUp()).rejects.toSatisfy(isTransportFailure)
})
