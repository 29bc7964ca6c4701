/*
 * Checks the two ways of totalling bounded values and the energy balance built on the second.
 * Linear sums add the bounds themselves, while uncertain sums add deviations as a root sum of
 * squares and drop the bounds when a part is open.
 */
import { expect, it } from 'vitest'
import { sumBoundedValues, sumUncertainValues } from './boundedValue'
import { energyBalance } from './energyBalance'

const amount = (value: number, lower: number | null = null, upper: number | null = null) => ({ value, lower, upper })

it('adds bounds linearly and marks a total that lacks an item', () => {
  expect(sumBoundedValues([amount(100), null])).toEqual({ ...amount(100), partial: true })
  // The item without bounds counts with its value on both sides: 90 + 50 and 110 + 50.
  expect(sumBoundedValues([amount(100, 90, 110), amount(50)])).toEqual(amount(150, 140, 160))
  expect(sumBoundedValues([null])).toBeNull()
})

it('claims no bounds for a total with an unbounded estimate', () => {
  // Both amounts deviate by 10, so the total deviates by √(10² + 10²), about 14.1, not by 20.
  const spread = Math.sqrt(200)
  expect(sumUncertainValues([amount(100, 90, 110), amount(50, 40, 60)])).toEqual(
    amount(150, 150 - spread, 150 + spread),
  )
  // An estimate without bounds has an unknown error, so the total keeps its value but loses both
  // bounds.
  expect(sumUncertainValues([amount(100, 90, 110), { ...amount(50), estimated: true }])).toEqual({
    ...amount(150),
    estimated: true,
  })
  expect(sumUncertainValues([])).toBeNull()
})

/**
 * Deviations are 100, 100 and 50. Used energy therefore spreads by √12500, about 111.8, and the
 * balance by √22500 = 150, which gives 100 - 150 = -50 and 100 + 150 = 250.
 */
const day = {
  consumed: amount(2000, 1900, 2100),
  baseline: amount(1600, 1500, 1700),
  active: amount(300, 250, 350),
  foodComplete: true,
}

it('balances intake against resting and active energy', () => {
  expect(energyBalance(day)).toEqual({
    used: amount(1900, 1900 - Math.sqrt(12_500), 1900 + Math.sqrt(12_500)),
    balance: { value: 100, lower: expect.closeTo(-50), upper: expect.closeTo(250) },
    balanceUncertainty: { lower: -50, upper: 250, partial: false },
    overlapsZero: true,
  })
})

it('still tells the uncertainty of the known part when food is missing', () => {
  // The balance loses its bounds and so cannot overlap zero, while the spread of the recorded
  // amounts stays.
  expect(energyBalance({ ...day, foodComplete: false })).toMatchObject({
    balance: { ...amount(100), estimated: true, partial: true },
    balanceUncertainty: { lower: -50, upper: 250, partial: true },
    overlapsZero: false,
  })
})

it('has no balance without the active energy', () => {
  expect(energyBalance({ ...day, active: null })).toEqual({
    used: null,
    balance: null,
    balanceUncertainty: null,
    overlapsZero: false,
  })
})
