/*
 * Pins how text lengths are counted: each emoji takes two units, so two fill the maximum of 4 and
 * three reach 6.
 */
import { expect, test } from 'vitest'
import { parseIssues } from './parseIssues'
import { text, trimmed } from './textFormats'

test('a length counts 16-bit units, as a text field does', () => {
  expect(parseIssues(text(1, 4), '🎉🎉')).toEqual([])
  expect(parseIssues(text(1, 4), '🎉🎉🎉')).toEqual(['Too big: expected string to have <=4 characters'])
})

// The non-breaking space is trimmed too, leaving four units.
test('white space around a trimmed text does not count and is gone', () => {
  expect(trimmed(1, 4).parse(' \u00a0abcd\n')).toBe('abcd')
  expect(parseIssues(trimmed(1, 4), ' \n ')).toEqual(['Too small: expected string to have >=1 characters'])
})
