/*
 * Pins two rules: a field value keeps its type, with text trimmed and limited in length, and the
 * kind of an entry decides which field codes apply to it.
 */
import { describe, expect, it } from 'vitest'
import { EntryKind, fieldAppliesToEntryKind } from './exerciseFields'
import { FieldValueSchema } from './fieldValueSchema'

describe('a field value', () => {
  it('keeps a text a text and a number a number', () => {
    expect(FieldValueSchema.parse({ fieldCode: 'weight', value: '12' }).value).toBe('12')
    expect(FieldValueSchema.parse({ fieldCode: 'weight', value: 12 }).value).toBe(12)
    // 82 characters go in, but the spaces are trimmed before the length is measured, so the 80
    // left are accepted.
    expect(FieldValueSchema.parse({ fieldCode: ' grade ', value: ` ${'x'.repeat(80)} ` })).toEqual({
      fieldCode: 'grade',
      value: 'x'.repeat(80),
    })
  })

  it.each([Number.NaN, Infinity, '', 'x'.repeat(81)])('refuses %s', (value) => {
    expect(FieldValueSchema.safeParse({ fieldCode: 'weight', value }).success).toBe(false)
  })
})

// `repetitions_in_reserve` is refused for a route by its prefix, just as `repetitions` would be.
it.each([
  [EntryKind.Set, 'set_role', true],
  [EntryKind.Observation, 'set_role', false],
  [EntryKind.Observation, 'repetitions', true],
  [EntryKind.Interval, 'repetitions', true],
  [EntryKind.Route, 'repetitions_in_reserve', false],
  [EntryKind.Route, 'attempts', true],
])('an entry of kind %s and the field %s: %s', (kind, fieldCode, offered) => {
  expect(fieldAppliesToEntryKind(kind, fieldCode)).toBe(offered)
})
