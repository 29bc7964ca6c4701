// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { routerAt, setUpWithApp } from '@tests/support/mountWithApp'
import { useVariantQuery } from '../exercises/useVariantQuery'
import { useQueryFilters } from './useQueryFilters'

/**
 * Runs the filters inside an app with a real router, because they read and write its current
 * address.
 */
async function filtersAt(address: string, prefix?: string) {
  const router = await routerAt(address)
  const { result } = setUpWithApp(() => useQueryFilters(['a', 'b', 'c'], 'tag', prefix), { router })
  // Navigation ends later than the assignment that caused it, so the path is read only after
  // pending promises are done.
  const settled = async () => (await flushPromises(), router.currentRoute.value.fullPath)
  return { ...result, router, settled }
}

// The result follows the allowed list, not the address: c, nonsense, a, c becomes a, c. Writing c,
// b, x likewise stores b, c.
it('reads and writes only allowed codes, once each and in their own order', async () => {
  const { selectedTags, settled } = await filtersAt('/list?tag=c&tag=nonsense&tag=a&tag=c')
  expect(selectedTags.value).toEqual(['a', 'c'])
  selectedTags.value = ['c', 'b', 'x']
  expect(selectedTags.value).toEqual(['b', 'c'])
  expect(await settled()).toBe('/list?tag=b&tag=c')
})

// Three writes follow without waiting. Each must include the ones before it, or the last
// navigation would bring back the search and the tag. The plain q lacks the prefix, so it is
// neither read nor removed.
it('lets changes in a row build on each other, and leaves the keys of the page alone', async () => {
  const { query, selectedTags, tags, values, settled } = await filtersAt('/x?q=own&r.q=row&r.tag=a&r.day=2', 'r.')
  expect(values.value).toEqual({ q: 'row', tag: 'a', day: '2' })
  query.value = ''
  selectedTags.value = []
  tags(['2'], 'day').value = []
  expect([await settled(), values.value]).toEqual(['/x?q=own', {}])
})

it('takes back a change that the router refuses, and adds no step to the history', async () => {
  const { query, router, settled } = await filtersAt('/first')
  await router.push('/list')
  query.value = 'row'
  await settled()
  // This guard refuses each navigation until the function it returned is called.
  const allowAgain = router.beforeEach(() => false)
  query.value = 'rowing'
  expect([await settled(), query.value]).toEqual(['/list?q=row', 'row'])
  allowAgain()
  // Going back from the changed list reaches the first page directly, which shows that the search
  // replaced the history entry instead of adding one.
  router.back()
  expect(await settled()).toBe('/first')
})

// An unknown code reads as null, and so does a key given twice, even if both values are allowed.
it.each([
  ['variant=wide', 'wide'],
  ['variant=other', null],
  ['variant=wide&variant=wide', null],
])('reads %s as the variant %s', async (query, expected) => {
  const { result } = setUpWithApp(() => useVariantQuery(() => [{ code: 'wide' }]), {
    router: await routerAt(`/x?${query}`),
  })
  expect(result.value).toBe(expected)
})
