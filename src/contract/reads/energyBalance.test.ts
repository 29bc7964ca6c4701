/*
 * Covers the rule that an energy amount lies within its bounds, and which parts of a balance may
 * be missing.
 */
import { expect, test } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { EnergyAmountSchema, EnergyBalanceSchema } from './energyBalance'

// Bounds equal to the value pass, and a null bound is not compared. The expected issues are the
// bare message because the rule belongs to the whole amount and has no path.
test.each([
  [{ value: 500, lower: null, upper: null }, []],
  [{ value: 500, lower: 500, upper: 500 }, []],
  [{ value: 500, lower: 520, upper: null }, ['Energy bounds must contain the estimate.']],
  [{ value: 500, lower: null, upper: 480 }, ['Energy bounds must contain the estimate.']],
])('energy amount %j', (amount, issues) => {
  expect(parseIssues(EnergyAmountSchema, amount)).toEqual(issues)
})

test('an energy balance may lack its history and active target, not its food target', () => {
  const balance = {
    consumed: null,
    baseline: null,
    active: null,
    foodComplete: false,
    asOf: '2026-03-01T08:00:00Z',
    foodTarget: null,
  }
  expect(parseIssues(EnergyBalanceSchema, balance)).toEqual([])
  expect(parseIssues(EnergyBalanceSchema, { ...balance, foodTarget: undefined })).toHaveLength(1)
  // An absent history is fine, an empty one is not: it needs seven days.
  expect(parseIssues(EnergyBalanceSchema, { ...balance, history: [] })).toHaveLength(1)
})
