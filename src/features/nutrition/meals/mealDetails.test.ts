/*
 * Checks how gaps in the nutrient data of a meal's foods reach the reader: as a note that names
 * the nutrients, and as a "≥" before an amount.
 */
import { expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { partialTotalsNote } from './mealDetails'
import { mealAmountText } from './mealEntries'

it('names the nutrients whose totals are partial, and says nothing without any', async () => {
  await loadLocaleMessages('en')
  // Boron comes back as its bare code, because the note passes the code as its own fallback label.
  const formatter = { text, metricLabel: (code: string, fallback: string) => (code === 'fibre' ? 'Fibre' : fallback) }
  expect(partialTotalsNote(formatter, ['fibre', 'boron'])).toContain('Fibre, boron')
  expect(partialTotalsNote(formatter)).toBe('')
})

it('calls the energy of a meal the least, where one of its foods has none', () => {
  const amount = { value: 700, lower: null, upper: null, unit: 'kcal' }
  const shown = (partialNutrientCodes: string[]) =>
    mealAmountText({ partialNutrientCodes }, 'energy', amount, englishFormatting)
  // A gap in iron leaves the energy exact; the 700 kcal become a least value only once energy
  // itself is among the partial codes.
  expect([shown(['iron']), shown(['energy'])]).toEqual(['700 kcal', '≥ 700 kcal'])
})
