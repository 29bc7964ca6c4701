/*
 * Drives the paged search with a mocked port, and checks how pages merge, what a retry repeats and
 * what happens to answers that come too late.
 */
import { expect, it, vi } from 'vitest'
import type { FoodProduct } from '@/contract/reads/foodSearch'
import type { FoodSearchPort } from './foodSearch'
import { FoodSearchResults } from './foodSearchResults'

const hit = (foodId: string, name: string): FoodProduct => ({
  provider: 'open_food_facts',
  foodId,
  name,
  brands: '',
  packageSize: '',
})

function searchFor(q: string) {
  const search = vi.fn<FoodSearchPort['products']>()
  const results = new FoodSearchResults(search, 'de')
  results.update({ ...results.criteria, q })
  return { search, results }
}

it('keeps the first page when the second fails, repeats that one, and merges what comes twice', async () => {
  const { search, results } = searchFor('oat')
  search
    .mockResolvedValueOnce({ products: [hit('96385074', 'Old'), hit('96385075', 'Misprinted')], hasMore: true })
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce({ products: [hit('4006381333931', 'Other'), hit('96385074', 'New')], hasMore: false })
  await results.find()
  await results.find(true)
  // 'Misprinted' is gone because its check digit is wrong: the weighted sum of 9638507 is 86,
  // which calls for a 4, not a 5.
  expect(results).toMatchObject({ failed: true, products: [{ name: 'Old' }] })
  await results.retry()
  await results.find(true)
  // The repeated food keeps its first place but takes its latest data, so 'New' stands before
  // 'Other'.
  expect(results).toMatchObject({ failed: false, products: [{ name: 'New' }, { name: 'Other' }] })
  // The failed page wasn't counted, so the retry asks for 2 again. The last `find(true)` sends
  // nothing, as no more pages are left.
  expect(search.mock.calls.map(([{ page }]) => page)).toEqual([1, 2, 2])
})

it('drops the answer to an earlier text, and never asks for a single letter', async () => {
  const { search, results } = searchFor('oat')
  search.mockResolvedValue({ products: [hit('96385074', 'Oats')], hasMore: false })
  const earlier = results.find()
  results.update({ ...results.criteria, q: ' o ' })
  await Promise.all([earlier, results.find()])
  expect(results).toMatchObject({ products: [], searched: false, loading: false })
  expect(search).toHaveBeenCalledOnce()
})
