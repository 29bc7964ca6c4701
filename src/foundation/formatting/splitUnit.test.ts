/*
 * Rows hold a text, its value and its unit; no unit means the text stays whole.
 */
import { expect, it } from 'vitest'
import { splitUnit } from './splitUnit'

it.each([
  ['63,6 kg', '63,6', 'kg'],
  ['≥ 90 g', '≥ 90', 'g'],
  ['2.150 bis 2.240 kcal', '2.150 bis 2.240', 'kcal'],
  ['118/76 mmHg', '118/76', 'mmHg'],
  ['6 h 20 min', '6 h 20 min', undefined],
  ['60 kg × 5', '60 kg × 5', undefined],
  ['30 Dec to 6 Jan', '30 Dec to 6 Jan', undefined],
  ['6A', '6A', undefined],
])('reads %s as %s and the unit %s', (text, value, unit) => {
  // `toEqual` passes over undefined properties, so a missing unit matches.
  expect(splitUnit(text)).toEqual({ value, unit })
})
