// @vitest-environment happy-dom
import { afterEach, expect, it, onTestFinished, vi } from 'vitest'
import { z } from 'zod'
import { type StorageSource, tabStorage } from './deviceStorage'
import { storedText, storedValue } from './storedValue'

/**
 * A number is required, so an entry whose `weeks` is the text "12" fails to parse, as one of the
 * unreadable cases below needs.
 */
const schema = z.object({ weeks: z.number() })
/**
 * Returning `never` lets it stand in for a getter, a storage source and each storage method alike.
 */
const forbid = (): never => {
  throw new DOMException('Forbidden', 'SecurityError')
}

// Several tests use the keys 'window' and 'theme', so an entry left behind by one would be read by
// the next.
afterEach(() => {
  vi.restoreAllMocks()
  localStorage.clear()
  sessionStorage.clear()
})

it('keeps JSON on the device, and sees what another window wrote', () => {
  const stored = storedValue('window', schema)
  expect(stored.write({ weeks: 12 })).toBe(true)
  expect(localStorage.getItem('window')).toBe('{"weeks":12}')
  // Written past `stored`, as another window would do it: a cached value would still give 12.
  localStorage.setItem('window', '{"weeks":26}')
  expect(stored.read()).toEqual({ weeks: 26 })
  expect(stored.remove()).toBe(true)
  expect(stored.read()).toBeUndefined()
})

it('keeps a text without quotes, and what belongs to the tab only there', () => {
  const stored = storedText('theme', tabStorage)
  stored.write('dark')
  expect([sessionStorage.getItem('theme'), localStorage.getItem('theme')]).toEqual(['dark', null])
  expect(stored.read()).toBe('dark')
})

it('keeps it also where the browser forbids the mere look at its database', () => {
  Object.defineProperty(globalThis, 'indexedDB', { get: forbid, configurable: true })
  // `restoreAllMocks` does not know of a property defined by hand, so it is deleted here, even
  // when an expectation fails. That works only because it is configurable.
  onTestFinished(() => void Reflect.deleteProperty(globalThis, 'indexedDB'))
  const stored = storedText('theme')
  expect(stored.write('dark')).toBe(true)
  expect(stored.read()).toBe('dark')
})

// The first two texts already fail in `JSON.parse`; the other two are valid JSON that the schema
// refuses.
it.each(['{', '', 'null', '{"weeks":"12"}'])('reads %j as nothing and leaves it in place', (text) => {
  localStorage.setItem('window', text)
  expect(storedValue('window', schema).read()).toBeUndefined()
  expect(localStorage.getItem('window')).toBe(text)
})

it.each<[string, string | null, StorageSource | undefined]>([
  ['no key', null, undefined],
  ['no storage', 'window', () => undefined],
  ['a storage that cannot be reached', 'window', forbid],
  ['a storage that throws', 'window', () => ({ getItem: forbid, setItem: forbid, removeItem: forbid })],
])('reports that nothing was kept with %s', (_case, key, source) => {
  // In the first case the source is undefined, so the default device storage applies and only the
  // missing key prevents the access.
  const stored = storedValue(key, schema, source)
  expect([stored.write({ weeks: 12 }), stored.read(), stored.remove()]).toEqual([false, undefined, false])
})
