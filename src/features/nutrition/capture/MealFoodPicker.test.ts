// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { assert, expect, it, vi } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { barcode, milk, packaged, portionOf } from '@tests/support/capturedFoods'
import { mountWithApp } from '@tests/support/mountWithApp'
import { MealCaptureDraft } from './mealCaptureDraft'
import MealFoodPicker from './MealFoodPicker.vue'
import { foodSearch } from './search/foodSearch'

it('begins no other food while the portion of one is typed', async () => {
  const capture = new MealCaptureDraft(async () => packaged())
  // The meal already holds one food, so the one added below has to come second.
  capture.reset([portionOf(packaged(), 100, 'g')])
  const products = vi.fn(async () => ({ products: [milk], hasMore: false }))
  const picker = mountWithApp(MealFoodPicker, {
    props: {
      capture,
      formatNumber: String,
      reportFailure: vi.fn(),
      disabled: false,
      captureDisabled: false,
      scanning: false,
    },
    provide: { [foodSearch as symbol]: { products } },
  })
  // Looks the button up anew at each call, so its state is that of the latest rendering, and a
  // missing one fails with its label.
  const button = (label: string) =>
    picker.findAll('button').find((each) => each.text().includes(label)) ?? assert.fail(`There is no “${label}”.`)
  // The three ways to begin another food: scanning, searching, and choosing a search result.
  const mayBegin = () => [
    button(text('mealAssistant.scanAnother')).attributes('disabled') === undefined,
    picker.get('input[type=search]').attributes('disabled') === undefined,
    button('Skyr').attributes('disabled') === undefined,
  ]
  expect(mayBegin()).toEqual([true, true, true])

  // This food needs no barcode look-up, so the form for its portion is there as soon as the
  // promises have settled.
  await capture.selectProduct(milk)
  await flushPromises()
  const amount = () => picker.get<HTMLInputElement>('form input[maxlength="12"]')
  await amount().setValue('2')
  expect(mayBegin()).toEqual([false, false, false])
  // Beginning another selection would clear the typed amount, so the 2 that is still there shows
  // that neither click got through.
  for (const label of [text('mealAssistant.scanAnother'), 'Skyr']) await button(label).trigger('click')
  expect(amount().element.value).toBe('2')

  await picker.get('form').trigger('submit')
  // Submitting adds the food in servings, the unit preset for it, and sets the three controls free
  // again.
  expect(capture.products).toMatchObject([
    { barcode, amount: 100 },
    { amount: 2, unit: 'serving' },
  ])
  expect(mayBegin()).toEqual([true, true, true])
})
