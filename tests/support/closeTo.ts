import { expect } from 'vitest'

/** Matches a list of numbers, each to that many decimal places. */
export const allCloseTo = (numbers: readonly number[], places = 5): unknown[] =>
  numbers.map((number) => expect.closeTo(number, places))
