import { expect, it } from 'vitest'
import { parseDecimal } from './decimalText'
import { numberQuestion } from './numberComplaint'
import { type CertainReading, plainNumber } from './typedNumber'

const oneOf = (whole: string, decimal: string) => `${whole} or ${decimal}`
const read = (typed: string, language: 'en' | 'de', certain?: CertainReading) => {
  const plain = plainNumber(typed, language, certain)
  const question = numberQuestion(plain, language, (_key, values) =>
    oneOf(String(values?.whole), String(values?.decimal)),
  )
  return question || parseDecimal(plain)
}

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

it('is in no doubt where only a whole number will do, or none of a thousand and more', () => {
  const readAs = (certain: CertainReading) =>
    (['1.800', '42.195', '1,80'] as const).map((typed) => read(typed, 'en', certain))
  expect([readAs('whole'), readAs('decimal')]).toEqual([
    [1800, 42_195, 1.8],
    [1.8, 42.195, 1.8],
  ])
  expect([read('1,800', 'de', 'whole'), read('42,195', 'de', 'decimal')]).toEqual([1800, 42.195])
})
