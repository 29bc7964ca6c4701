/*
 * Runs typed texts through `readNumber` in English and German and, where two readings remain,
 * through `numberQuestion` as well. The first table has no limits, so the language alone settles
 * "1.800"; the second shows how limits rule a reading out before the language is asked.
 */
import { expect, it } from 'vitest'
import { numberQuestion } from './numberComplaint'
import { type NumberLimits, readNumber } from './typedNumber'

const oneOf = (whole: string, decimal: string) => `${whole} or ${decimal}`
const read = (typed: string, language: 'en' | 'de', limits?: NumberLimits) => {
  const reading = readNumber(typed, language, limits)
  const question = numberQuestion(reading, language, (_key, values) =>
    oneOf(String(values?.whole), String(values?.decimal)),
  )
  // An empty question means that nothing is in doubt, so a row expects either the two candidates
  // as text or the value itself.
  return question || reading.value
}

// "1.800" is in doubt in English, where the point is the decimal mark, and 1800 in German, where
// it marks thousands. "0.125" and "1800.125" are never in doubt, since a grouped number starts
// with one to three digits and not with 0.
it.each([
  ['1,800', 1800, oneOf('1800', '1,8')],
  ['1.800', oneOf('1800', '1.8'), 1800],
  ['1 800', 1800, 1800],
  ['1’800', 1800, 1800],
  ["1'800", 1800, 1800],
  ['1\u202F800', 1800, 1800],
  ['12\u00A0345\u00A0678', 12_345_678, 12_345_678],
  ['1,234.5', 1234.5, 1234.5],
  ['1.234,5', 1234.5, 1234.5],
  ['−1 234,5', -1234.5, -1234.5],
  ['1,234,567', 1_234_567, 1_234_567],
  ['1.234.567', 1_234_567, 1_234_567],
  ['72,5', 72.5, 72.5],
  ['72.5', 72.5, 72.5],
  ['0,5', 0.5, 0.5],
  ['.5', 0.5, 0.5],
  ['1,80', 1.8, 1.8],
  ['0.125', 0.125, 0.125],
  ['1800.125', 1800.125, 1800.125],
  // The forms that the question names can be typed to answer it.
  ['1.125', oneOf('1125', '1.1250'), 1125],
  ['1.1250', 1.125, 1.125],
  ['5.000', oneOf('5000', '5'), 5000],
  ['5,5 km', null, null],
  ['90 g', null, null],
  ['1 80', null, null],
  ['1,80,000', null, null],
])('takes “%s” as %s in English and as %s in German', (typed, english, german) => {
  expect([read(typed, 'en'), read(typed, 'de')]).toEqual([english, german])
})

/**
 * With this range "5.125" can only be 5.125, as 5125 lies above 999.
 */
const kilometres = { usual: { most: 999 } }

// The fourth entry is the German result where it differs from the English one. Where neither
// reading fits, as with "1.800" between 10 and 500, no question is asked: the language decides, or
// `integer` settles it for the whole number.
it.each<[string, NumberLimits, number | string, (number | string)?]>([
  // Nobody runs 5125 km, whatever the language.
  ['5.125', kilometres, 5.125],
  ['5,125', kilometres, 5.125],
  ['42.195', kilometres, 42.195],
  ['−5.125', { min: -90, max: 90 }, -5.125],
  ['36,525', { min: 30, max: 43 }, 36.525],
  // Nobody lives on 1.8 kcal.
  ['1.800', { usual: { least: 300, most: 6000 } }, 1800],
  ['1,800', { usual: { least: 300, most: 6000 } }, 1800],
  ['1.800', { integer: true }, 1800],
  ['1,800', { integer: true }, 1800],
  // What the field refuses is refused as the number that it most likely is.
  ['1.800', { integer: true, max: 1440 }, 1800],
  ['1,80', { integer: true }, 1.8],
  ['1 800', kilometres, 1800],
  ['1.800', { usual: { least: 10, most: 500 } }, 1.8, 1800],
  ['1.800', { usual: { most: 5000 } }, oneOf('1800', '1.8'), 1800],
])('takes “%s” within %j as %s', (typed, limits, english, german = english) => {
  expect([read(typed, 'en', limits), read(typed, 'de', limits)]).toEqual([english, german])
})
