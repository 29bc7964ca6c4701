import { expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { partialTotalsNote } from './mealDetails'

it('names the nutrients whose totals are partial, and says nothing without any', async () => {
  await loadLocaleMessages('en')
  const formatter = { text, metricLabel: (code: string, fallback: string) => (code === 'fibre' ? 'Fibre' : fallback) }
  expect(partialTotalsNote(formatter, ['fibre', 'boron'])).toContain('Fibre, boron')
  expect(partialTotalsNote(formatter)).toBe('')
})
