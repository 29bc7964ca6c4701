// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { milk } from '@tests/support/capturedFoods'
import { mountWithApp } from '@tests/support/mountWithApp'
import { foodSearch, type FoodSearchPort } from './foodSearch'
import MealProductSearch from './MealProductSearch.vue'

// Gives the real clock back even when the test fails halfway.
afterEach(() => void vi.useRealTimers())

it('searches in place on a wide screen once typing rests, and keeps Escape to itself', async () => {
  vi.useFakeTimers()
  const products = vi.fn<FoodSearchPort['products']>().mockResolvedValue({ products: [milk], hasMore: false })
  const search = mountWithApp(MealProductSearch, { props: { text }, provide: { [foodSearch as symbol]: { products } } })
  // Each pause ends 1 ms short of the 400 ms that typing must rest, and the next letter starts the
  // wait anew.
  for (const typed of ['m', 'mi', 'mil']) {
    await search.get('input').setValue(typed)
    await vi.advanceTimersByTimeAsync(399)
  }
  expect(products).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  // The last millisecond completes the wait for 'mil'. 'mi' would be long enough to search for,
  // but was typed over after 399 ms.
  expect(products.mock.calls.map(([{ q }]) => q)).toEqual(['mil'])
  expect(search.text()).toContain('Plain food')

  // Emptied first, so that Escape meets a field without text.
  await search.get('input').setValue('')
  await search.get('input').trigger('keydown', { key: 'Escape' })
  expect(search.find('[aria-label="Search results"]').exists()).toBe(false)
})
