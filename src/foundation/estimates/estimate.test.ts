/*
 * Checks the limits of a single estimate, the arithmetic of sums and means, and the cases in which
 * a combined estimate may still state a coverage. Expected bounds are derived from the deviations,
 * not from the bounds themselves.
 */
import { describe, expect, it } from 'vitest'
import { Estimate, estimateAggregator, estimateMidpoint, sumEstimatesByDate } from './estimate'

it('refuses bounds and coverage that cannot be', () => {
  // The upper bound defaults to 5 here, so it is the lower bound of 6 that is refused.
  expect(() => new Estimate(5, 6)).toThrow('Uncertainty bounds must contain the point estimate.')
  expect(() => new Estimate(5, 4, 6, 1.1)).toThrow('Coverage probability must be between zero and one inclusive.')
  expect(() => new Estimate(5).scale(Number.NaN)).toThrow('An estimate can only be scaled by a finite number.')
})

it('swaps the bounds when scaled by a negative number', () => {
  expect(new Estimate(5, 4, 7).scale(-1)).toEqual(new Estimate(-5, -7, -4))
})

it('adds independent deviations as a root sum of squares', () => {
  const estimates = [new Estimate(10, 8, 12), new Estimate(20, 17, 23)]
  // The deviations are 2 and 3, so the sum spreads by √(4 + 9), about 3.6; the mean divides both
  // the value and that spread by two.
  const spread = Math.sqrt(13)
  expect(estimateAggregator.sum(estimates)).toMatchObject({ value: 30, lower: 30 - spread, upper: 30 + spread })
  expect(estimateAggregator.mean(estimates)).toMatchObject({ value: 15, lower: 15 - spread / 2 })
  expect(estimateAggregator.sum([])).toBeUndefined()
  // Dates come out in the order of their first entry, unsorted. The two entries for `b` have no
  // bounds, so their total of 4 has no width.
  expect([
    ...sumEstimatesByDate([
      { date: 'b', value: 1 },
      { date: 'a', value: 2, lower: 1, upper: 2 },
      { date: 'b', value: 3 },
    ]),
  ]).toMatchObject([
    ['b', { value: 4, lower: 4, upper: 4 }],
    ['a', { value: 2, lower: 1, upper: 2 }],
  ])
})

describe('the coverage of a combined estimate', () => {
  // Has no width, so it must not influence the coverage of the others.
  const sure = new Estimate(3)
  // The lopsided case reaches 1 below and 2 above its value. A coverage of 1 passes through from a
  // single uncertain estimate but is not claimed for two.
  it.each([
    ['stays when all agree', [new Estimate(10, 8, 12, 0.9), new Estimate(5, 4, 6, 0.9), sure], 0.9],
    ['is that of the only uncertain one', [new Estimate(10, 9, 12, 1), sure], 1],
    ['is unknown when the claims differ', [new Estimate(10, 8, 12, 0.9), new Estimate(5, 4, 6, 0.8)], undefined],
    ['is unknown beside a lopsided range', [new Estimate(10, 8, 12, 0.9), new Estimate(5, 4, 7, 0.9)], undefined],
    ['is unknown when several claim certainty', [new Estimate(10, 8, 12, 1), new Estimate(5, 4, 6, 1)], undefined],
  ])('%s', (_, estimates, coverage) => {
    expect(estimateAggregator.compatibleCoverage(estimates)).toBe(coverage)
  })
})

it('takes the middle of a range without a point', () => {
  expect(estimateMidpoint({ value: null, lower: 4, upper: 6 })).toBe(5)
  // Zero is a real point value and must win over the middle of the range.
  expect(estimateMidpoint({ value: 0, lower: 4, upper: 6 })).toBe(0)
  expect(estimateMidpoint({ lower: 4 })).toBeNull()
})
