/*
 * Pins which typed texts count as a number: one decimal mark and a sign are read, while grouping,
 * exponents, hexadecimal and units give null.
 */
import { expect, it } from 'vitest'
import { decimalText, parseDecimal } from './decimalText'

it.each([
  ['82,5', 82.5],
  [' 82.5 ', 82.5],
  [',5', 0.5],
  ['7,', 7],
  ['−3', -3],
  ['0', 0],
  ['', null],
  [' ', null],
  ['1,234.5', null],
  ['1e3', null],
  ['0x10', null],
  ['12 kg', null],
])('reads “%s” as %s', (text, number) => {
  expect(parseDecimal(text)).toBe(number)
})

it('writes what it can read back, in the language’s manner', () => {
  // 0.1 + 0.2 is 0.30000000000000004; ten decimals at most make it 0.3.
  expect([decimalText(1234.5, 'de'), decimalText(0.1 + 0.2, 'en'), decimalText(null)]).toEqual(['1234,5', '0.3', ''])
})
