import { expect, it } from 'vitest'
import { slipNotice } from './slipNotice'

const notice = (value: number | null, usual: { least?: number; most?: number }) =>
  slipNotice(
    value,
    usual,
    (kilograms) => `${kilograms} kg`,
    (key, values) => `${key} ${String(values?.value)}`,
  )

it('names a value beyond what is usual, as it will count, and says nothing of any other', () => {
  expect([notice(1350, { most: 1000 }), notice(1.8, { least: 20, most: 300 })]).toEqual([
    'components.slip 1350 kg',
    'components.slip 1.8 kg',
  ])
  // The bounds themselves are still usual, a missing bound limits nothing, and null is never a
  // slip.
  expect([notice(1000, { most: 1000 }), notice(0, {}), notice(null, { least: 20 })]).toEqual(['', '', ''])
})
