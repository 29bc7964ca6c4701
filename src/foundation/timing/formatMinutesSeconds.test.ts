/*
 * Checks that fractions round up, hours stay in the minutes, and negative or NaN input gives zero.
 */
import { expect, it } from 'vitest'
import { formatMinutesSeconds } from './formatMinutesSeconds'

it.each([
  [61.2, '1:02'],
  [0, '0:00'],
  [-3, '0:00'],
  [59.001, '1:00'],
  [3600, '60:00'],
  [Number.NaN, '0:00'],
])('writes %d seconds as %s', (seconds, text) => {
  expect(formatMinutesSeconds(seconds)).toBe(text)
})
