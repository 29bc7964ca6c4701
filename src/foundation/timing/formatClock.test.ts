/*
 * Checks that fractions are dropped, hours appear from 3600 on, and negative or NaN input shows
 * zero.
 */
import { expect, it } from 'vitest'
import { formatClock } from './formatClock'

it.each([
  [59.9, '0:59'],
  [600, '10:00'],
  [3599, '59:59'],
  [3600, '1:00:00'],
  [36_065, '10:01:05'],
  [-5, '0:00'],
  [Number.NaN, '0:00'],
])('shows %d seconds as %s', (seconds, expected) => expect(formatClock(seconds)).toBe(expected))
