// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest'
import { barcode, milk, packaged } from '@tests/support/capturedFoods'
import { MealCaptureDraft, type ProductLookup } from './mealCaptureDraft'

// Runs even after a failed test, so that fake timers do not leak into the tests that follow.
afterEach(() => void vi.useRealTimers())

/**
 * Settles only when its signal is aborted, so a look-up with it ends by the deadline or by being
 * cancelled.
 */
const neverAnswers: ProductLookup = (_, signal) =>
  new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('Aborted'))))

it('looks up only a valid barcode, and applies only the latest answer', async () => {
  const lookup = vi.fn<ProductLookup>().mockImplementationOnce(neverAnswers).mockResolvedValue(packaged())
  const report = vi.fn()
  const draft = new MealCaptureDraft(lookup, report)
  // The last digit is a check digit and would have to be 1, so no look-up may start.
  draft.setBarcode('4006381333932')
  await draft.findProduct()
  expect(draft).toMatchObject({ lookupMessage: 'mealAssistant.invalidBarcode', lookupComplete: false })
  expect(lookup).not.toHaveBeenCalled()

  draft.setBarcode('4006381 333-931')
  // The second call cancels the first, whose look-up then rejects. Its ticket is no longer
  // current, so it may leave neither a message nor a report. The space and the hyphen in the
  // barcode do no harm.
  await Promise.all([draft.findProduct(), draft.findProduct()])
  expect(draft).toMatchObject({ barcode, product: { name: 'Skyr' }, lookupMessage: '', lookingUp: false })
  expect(report).not.toHaveBeenCalled()
})

it('keeps the name under which a product was found', async () => {
  const draft = new MealCaptureDraft(() => Promise.resolve(packaged()))
  const found = { provider: 'open_food_facts', foodId: barcode, brands: '', packageSize: '' } as const
  // The database answers with Skyr, but the name from the search result wins.
  await draft.selectProduct({ ...found, name: 'Quark nach isländischer Art' })
  expect(draft.product).toMatchObject({ barcode, name: 'Quark nach isländischer Art' })
  draft.setBarcode(barcode)
  // A barcode looked up directly brings no name from a search, so that of the database is used.
  await draft.findProduct()
  expect(draft.product?.name).toBe('Skyr')
})

it('gives a look-up up after 12 seconds, and still takes the bare barcode', async () => {
  vi.useFakeTimers()
  const report = vi.fn()
  const draft = new MealCaptureDraft(neverAnswers, report)
  draft.setBarcode(barcode)
  void draft.findProduct()
  // One millisecond short of the deadline the look-up is still running; the next one ends it.
  await vi.advanceTimersByTimeAsync(11_999)
  expect(draft.lookingUp).toBe(true)
  await vi.advanceTimersByTimeAsync(1)
  expect(draft.lookupMessage).toBe('mealAssistant.lookupFailed')
  expect(report).toHaveBeenCalledWith('product-lookup', expect.any(Error))
  // A failed look-up also counts as complete, so the barcode can be added with a product of null.
  draft.portionAmount = '150'
  expect(draft.addProduct()).toMatchObject({ barcode, product: null, amount: 150 })
})

// The limit of 100000 holds for the typed number and for the weight: 9000 servings are below it as
// a number, but at 30 g each they weigh 270000 g. Millilitres need a density, which is null here,
// and the food has no package. A fraction may have spaces around it, but not a zero below the
// line.
it.each([
  [' 2 / 3 ', 'serving', true],
  ['100000', 'g', true],
  ['100001', 'g', false],
  ['9000', 'serving', false],
  ['', 'g', false],
  ['1/0', 'g', false],
  ['abc', 'g', false],
  ['1', 'package', false],
  ['1', 'ml', false],
] as const)('decides whether "%s" %s of a food without a density can be added', async (amount, unit, can) => {
  const draft = new MealCaptureDraft()
  await draft.selectProduct({ ...milk, nutrition: { ...milk.nutrition, density: null } })
  Object.assign(draft, { portionAmount: amount, portionUnit: unit })
  expect(draft.canAddProduct).toBe(can)
})

it('replaces an edited food in its place, and drops the selection with a food that is removed', async () => {
  const draft = new MealCaptureDraft()
  // Throws when nothing was added, so that the tests below get an item and not undefined.
  async function add(amount: string) {
    await draft.selectProduct(milk)
    draft.portionAmount = amount
    const item = draft.addProduct()
    if (!item) throw new Error('The food was not added.')
    return item
  }
  const first = await add('0,5')
  const second = await add('2')
  draft.editProduct(first)
  // The amount typed as 0,5 comes back as a fraction.
  expect(draft.portionAmount).toBe('1/2')
  draft.portionAmount = '3'
  draft.addProduct()
  // The edited food keeps its id and its place before the second one.
  expect(draft.products).toMatchObject([{ id: first.id, amount: 3 }, second])
  draft.editProduct(second)
  // The second food is being edited when it is removed, so the selection has to go as well.
  draft.removeProduct(second.id)
  expect([draft.hasSelection, draft.products.length]).toEqual([false, 1])

  const paragraphs = draft.prompt((key) => key.replace('mealAssistant.prompt.', ''), 'About lunch').split('\n\n')
  expect(paragraphs.slice(0, -1)).toEqual(['About lunch', 'foodData', 'selectedPortion', 'product'])
  expect(Object.keys(JSON.parse(paragraphs.at(-1) ?? ''))).not.toContain('url')
})
