/*
 * Checks the reuse of parsed bodies by object identity, since an equal copy would pass `toEqual`
 * as well.
 */
import { expect, it } from 'vitest'
import { mostCachedCharacters, storedBody } from './storedBody'

it('follows a record that another process changes, and lets no reader change what the next one gets', () => {
  const first = storedBody(1, '{"values":[1]}') as { values: number[] }
  expect(() => first.values.push(2)).toThrow(TypeError)
  expect(storedBody(1, '{"values":[1]}')).toBe(first)
  expect(storedBody(1, '{"values":[3]}')).toEqual({ values: [3] })
})

it('lets go of bodies by their size, however few they are', () => {
  // The text has 8,000,004 characters with its brackets and quotes: one fits, a second exceeds
  // 16,000,000 and empties the cache.
  const large = JSON.stringify(['a'.repeat(mostCachedCharacters / 2)])
  const first = storedBody(1, large)
  expect(storedBody(1, large)).toBe(first)
  storedBody(2, large)
  expect(storedBody(1, large)).not.toBe(first)
})
