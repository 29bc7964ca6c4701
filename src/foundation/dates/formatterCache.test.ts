import { expect, it, vi } from 'vitest'
import { memoizeLocaleFormatter } from './formatterCache'

it('shares a formatter between equal requests and drops the oldest of more than 64', () => {
  const create = vi.fn((_locales: unknown, options: Intl.NumberFormatOptions | undefined) => ({ options }))
  const cached = memoizeLocaleFormatter(create)

  const first = cached('en-GB', { minimumFractionDigits: 1, style: 'percent' })
  // Locale case, the order of options and an undefined option do not change the key.
  expect(cached(['en-gb'], { style: 'percent', currency: undefined, minimumFractionDigits: 1 })).toBe(first)
  expect(cached('de-DE', { minimumFractionDigits: 1, style: 'percent' })).not.toBe(first)

  // With the two entries above, these 62 fill the cache to exactly 64, so nothing is dropped yet.
  for (let digits = 1; digits <= 62; digits++) cached('en-GB', { maximumFractionDigits: digits })
  expect(cached('en-GB', { minimumFractionDigits: 1, style: 'percent' })).toBe(first)
  // The 65th entry pushes out the one inserted first; the hit just before does not save it, since
  // reading leaves the order alone.
  cached('en-GB', { maximumFractionDigits: 63 })
  expect(cached('en-GB', { minimumFractionDigits: 1, style: 'percent' })).not.toBe(first)
})

it('refuses a malformed locale and keeps nothing for it', () => {
  const create = vi.fn(() => ({}))
  // The locale is put in canonical form before the factory runs, and that step throws.
  expect(() => memoizeLocaleFormatter(create)('not a locale')).toThrow(RangeError)
  expect(create).not.toHaveBeenCalled()
})
