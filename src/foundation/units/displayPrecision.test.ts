/*
 * Checks the rounding of shown values by unit and metric, and the fraction digits that the width
 * of an interval leaves.
 */
import { expect, it } from 'vitest'
import { intervalFractionDigits, roundForDisplay } from './displayPrecision'

// Protein in mg moves in whole grams, so 2500 becomes 3000. Sodium has no step and stays as it is,
// and 'constructor' must not be found on the prototype of the unit table.
it.each([
  [124, 'kcal', undefined, 120],
  [125, 'kcal', undefined, 130],
  [-125, 'kcal_day', 'energy', -130],
  [1.23456, 'km', 'distance', 1.235],
  [72.46, 'kg', 'weight', 72.5],
  [1.0005, 'km', 'distance', 1.001],
  [2500, 'mg', 'protein', 3000],
  [12.345, 'mg', 'sodium', 12.345],
  [12.345, 'constructor', 'protein', 12.345],
])('rounds %s %s of %s to %s', (value, unit, metricCode, rounded) => {
  expect(roundForDisplay(value, unit, metricCode)).toBe(rounded)
})

it('never gives a negative zero', () => {
  expect(roundForDisplay(-4, 'kcal', null)).toBe(0)
})

// A width of 0.5 gives 1 − floor(−0.3) = 2 digits, and 1e-9 is capped at 6.
it('gives a wide interval fewer digits', () => {
  const widths = [50, 5, 0.5, 1e-9, 0]
  expect(widths.map((width) => intervalFractionDigits(width, 0))).toEqual([0, 1, 2, 6, undefined])
  expect(intervalFractionDigits(null, 5)).toBeUndefined()
})
