/*
 * Checks conversions by the unit table's factors, and that bad input throws.
 */
import { expect, it } from 'vitest'
import { Unit, unitTable } from './unit'

it('converts between units of one dimension', () => {
  const { kg, lb, km, mi, ft, m, s, min } = unitTable
  expect([kg.convert(100, lb), km.convert(5, mi), ft.convert(1000, m), s.convert(90, min)]).toEqual([
    220.46226218487757, 3.1068559611866697, 304.8, 1.5,
  ])
})

it('refuses what cannot be converted', () => {
  const { kg, km } = unitTable
  expect(() => kg.convert(1, km)).toThrow("Cannot convert 'kg' to incompatible unit 'km'.")
  // Finiteness is checked even when a unit is converted to itself.
  expect(() => kg.convert(Number.NaN, kg)).toThrow('A physical quantity must be finite.')
  // A scale of zero would make conversions into that unit divide by zero.
  expect(() => new Unit({ ...kg.definition, code: 'st', scaleToBase: 0 })).toThrow(
    "Unit 'st' has invalid conversion metadata.",
  )
})
