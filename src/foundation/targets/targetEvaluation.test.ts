/*
 * Pins down the limits at which a value, its uncertainty and a row of periods change their
 * verdict. Most cases sit right at a tolerance or just beyond it, so a changed comparison or
 * constant shows at once. The last tests cover the summary, which combines average, attainment and
 * streaks, and the raising of a target by a baseline.
 */
import { describe, expect, it } from 'vitest'
import type { ThresholdOperator } from '@/contract/records/target'
import { minimumTarget, targetAboveBaseline } from './targetBuilders'
import { evaluateTarget, targetAttainmentSummary, targetStreaks, type TargetBounds } from './targetEvaluation'

const scalar = (operator: ThresholdOperator, value: number): TargetBounds => ({
  operator,
  value,
  lowerValue: null,
  upperValue: null,
})
const range: TargetBounds = { operator: 'range', value: null, lowerValue: 50, upperValue: 60 }

describe('a value against its target', () => {
  // A tenth is allowed around a target: 90 is still near a minimum of 100 and 89 is not, and a
  // range of 50 to 60 widens to 45 to 66. An exact 100 is met from 98 to 102. An exact 0 has no
  // width at all, so 0.01 is already outside.
  it.each<[TargetBounds, string, number[]]>([
    [minimumTarget(100), 'on-target', [100, 150]],
    [minimumTarget(100), 'around-target', [90, 95]],
    [minimumTarget(100), 'outside-target', [89]],
    [minimumTarget(100, 400), 'on-target', [100, 400]],
    [minimumTarget(100, 400), 'around-target', [95]],
    [minimumTarget(100, 400), 'outside-target', [80, 401]],
    [scalar('maximum', 100), 'on-target', [100, 0]],
    [scalar('maximum', 100), 'outside-target', [101, 105]],
    [range, 'on-target', [50, 60]],
    [range, 'around-target', [45, 66]],
    [range, 'outside-target', [44, 67]],
    [scalar('exact', 100), 'on-target', [98, 102]],
    [scalar('exact', 100), 'around-target', [97.9, 110]],
    [scalar('exact', 100), 'outside-target', [111]],
    [scalar('exact', 0), 'outside-target', [0.01]],
    [{ ...range, upperValue: null }, 'outside-target', [55]],
  ])('%o: %s', (target, attainment, values) => {
    // Lower and upper equal the value, so uncertainty plays no part and only the distance to the
    // target decides.
    expect(values.map((value) => evaluateTarget(value, value, value, target))).toEqual(values.map(() => attainment))
  })

  it('is around it when its uncertainty reaches it', () => {
    // 80 is too far from 100 by itself, but the upper end of 105 reaches it. With an upper end of
    // 99, as below, nothing does.
    expect(evaluateTarget(80, 70, 105, minimumTarget(100))).toBe('around-target')
    // A maximum has no tolerance, so an uncertainty whose lower end is within the limit is the
    // only way to be around it.
    expect(evaluateTarget(105, 95, 110, scalar('maximum', 100))).toBe('around-target')
    expect(evaluateTarget(80, 70, 99, minimumTarget(100))).toBe('outside-target')
    expect(evaluateTarget(null, 70, 105, minimumTarget(100))).toBe('missing')
  })
})

// A miss is forgiven when the last forgiven one lies at least 14 positions back: with 13 periods
// between, the misses at 1 and 15 both pass and the run is 17. With 12 between, the second one at
// 14 ends a run of 14. A miss at the very start has no run to save.
describe('a streak', () => {
  // + met, - missed, . excluded
  it.each([
    ['++-++', 5, 5],
    ['-++', 2, 2],
    ['++-++-+', 1, 5],
    ['+-' + '+'.repeat(13) + '-+', 17, 17],
    ['+-' + '+'.repeat(12) + '-+', 1, 14],
    ['+-' + '.'.repeat(13) + '-+', 4, 4],
  ])('%s runs %i, at best %i', (periods, current, best) => {
    // Excluded periods take up positions but do not lengthen a run, so the last case forgives both
    // misses and still counts only 4.
    const marks = [...periods].map((mark) => ({ met: mark === '+', excluded: mark === '.' }))
    expect(targetStreaks(marks)).toEqual({ current, best })
  })
})

it('summarises periods, without streaks for a limit', () => {
  const period = (value: number, excluded = false) => ({
    value,
    lower: value - 3,
    upper: value + 3,
    coverageProbability: 0.9,
    excluded,
  })
  // The excluded 999 would spoil the average of 100 and the attainment of one in two if it were
  // counted.
  const periods = [period(90), period(110), period(999, true)]
  // The margins of 3 combine as the root of their squares, halved for the mean of two: about 2.12,
  // so the lower end is near 97.88.
  const average = { average: 100, averageLower: 100 - Math.sqrt(18) / 2, coverageProbability: 0.9, periodsWithData: 2 }
  expect(targetAttainmentSummary(periods, minimumTarget(100))).toMatchObject({
    ...average,
    attainment: 0.5,
    currentStreak: 1,
    bestStreak: 1,
  })
  const noStreaks = { currentStreak: null, bestStreak: null }
  // Here 90 is the value that meets the target and 110 the one that misses it, so the share is
  // again a half.
  expect(targetAttainmentSummary(periods, scalar('maximum', 100))).toMatchObject({ attainment: 0.5, ...noStreaks })
  expect(targetAttainmentSummary(periods, null)).toMatchObject({ ...average, attainment: null, ...noStreaks })
  // Without counted periods the share is null, not 0, which would read as every period missed.
  expect(targetAttainmentSummary([], minimumTarget(1))).toMatchObject({ average: null, attainment: null })
})

it('raises a target by the baseline', () => {
  const baseline = { value: 1600 }
  expect(targetAboveBaseline(baseline, { ...minimumTarget(400), unit: 'kcal' })).toEqual({
    ...minimumTarget(2000),
    unit: 'kcal',
  })
  expect(targetAboveBaseline(baseline, range)).toMatchObject({ lowerValue: 1650, upperValue: 1660 })
  // Half a range gives no target at all, rather than one with a single raised end.
  expect(targetAboveBaseline(baseline, { ...range, upperValue: null })).toBeUndefined()
  expect(targetAboveBaseline(null, range)).toBeUndefined()
})
