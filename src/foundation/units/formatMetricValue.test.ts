/*
 * Checks the texts for durations, plain numbers, metric values and targets. Rounding comes before
 * the ends of a range are compared, so a change to a unit's step can show up here as a range that
 * collapses into one number.
 */
import { describe, expect, it } from 'vitest'
import { ThresholdOperator } from '@/contract/records/target'
import { formatMetricValue, formatTargetText, type MetricValue, type MetricValueOptions } from './formatMetricValue'
import { formatNumber, formatPlainQuantity, formatSignedChange } from './formatNumber'
import { formatMinutes } from './formatMinutes'

// 59.6 is rounded before the hours are split off, so it reads 1 h and not 60 min. A part of a
// minute keeps its sign, while an exact 0 is written out.
it.each([
  [125, '2 h 5 min'],
  [59.6, '1 h'],
  [30, '30 min'],
  [0, '0 min'],
  [-0.4, '-<1 min'],
  [-90, '-1 h 30 min'],
])('writes %s minutes as %s', (minutes, text) => {
  expect(formatMinutes(minutes)).toBe(text)
})

// -0.04 rounds to zero at one digit and loses its sign.
it('writes numbers as the language does, with one fraction digit unless asked for more', () => {
  expect([formatNumber('en', 12345.678), formatNumber('de', 12345.678), formatNumber('en', -0.04)]).toEqual([
    '12,345.7',
    '12.345,7',
    '0',
  ])
  expect(formatNumber('en', 2, { minimumFractionDigits: 2 })).toBe('2.00')
  // A plain quantity keeps up to five fraction digits.
  expect(formatPlainQuantity('en', 0.123456, 'g')).toBe('0.12346 g')
  expect([0, 1.26, -1.26].map((change) => formatSignedChange('en', change, 'kg', { metricCode: 'weight' }))).toEqual([
    '0 kg',
    '+1.3 kg',
    '-1.3 kg',
  ])
})

describe('a metric value', () => {
  // An upper end of 95 kcal rounds to 100, while 76 and 84 both round to 80 and leave one number.
  // With isLeast the number goes down instead: 409 kcal to 400, 75.9 min to 75. A unit label of
  // its own switches off the split into hours, so 75 Minuten stays whole. The width of 0.567 mg
  // earns two fraction digits, hence 10.57. Protein in grams has a step of 1, which overrules the
  // three digits asked for.
  it.each<[string | undefined, MetricValue, MetricValueOptions?]>([
    ['70–100 kcal', { value: 80, lower: 70, upper: 95, unit: 'kcal', metricCode: 'energy' }],
    ['80 kcal', { value: 80, lower: 76, upper: 84, unit: 'kcal', metricCode: 'energy' }],
    ['45 min', { value: 45, unit: 'min' }],
    ['≥ 10 mg', { value: 10.6, unit: 'mg' }, { isLeast: true, maximumFractionDigits: 0 }],
    ['≥ 0.3 mg', { value: 0.1 + 0.2, unit: 'mg' }, { isLeast: true }],
    ['≥ 400 kcal', { value: 409, unit: 'kcal' }, { isLeast: true }],
    ['≥ 1 h 15 min', { value: 75.9, unit: 'min' }, { isLeast: true }],
    ['1 h 15 min', { value: 75, unit: 'min' }],
    ['30 min', { value: 0.5, unit: 'h' }],
    ['55 min to 1 h 5 min', { value: 60, lower: 55, upper: 65, unit: 'min' }, { rangeJoin: 'to' }],
    ['75 Minuten', { value: 75, unit: 'min' }, { unitLabel: 'Minuten' }],
    ['7', { value: 7, unit: 'score' }, { unitLabel: '' }],
    ['10–10.57 mg', { value: 10.2, lower: 10, upper: 10.567, unit: 'mg' }, { estimated: true }],
    ['12 g', { value: 12.34, unit: 'g', metricCode: 'protein' }, { maximumFractionDigits: 3 }],
    ['4', { upper: 4 }],
    [undefined, { value: null, unit: 'kg' }],
  ])('reads %s', (text, value, options) => {
    expect(formatMetricValue('en', value, options)).toBe(text)
  })
})

it('writes a target with its sign, a range with its word', () => {
  const energy = { unit: 'kcal', metricCode: 'energy' }
  const { Minimum, Maximum, Range, Exact } = ThresholdOperator
  // 99 and 101 kcal both round to 100 and read as one number. A range with one known end shows
  // that end alone, and a target without a number becomes a dash.
  expect([
    formatTargetText('en', { ...energy, operator: Minimum, value: 8000 }),
    formatTargetText('de', { ...energy, operator: Maximum, value: 8000 }, { words: { maximum: 'höchstens' } }),
    formatTargetText(
      'en',
      { ...energy, operator: Range, lowerValue: 100, upperValue: 200 },
      { words: { rangeJoin: 'to' } },
    ),
    formatTargetText('en', { ...energy, operator: Range, lowerValue: 99, upperValue: 101 }),
    formatTargetText('en', { operator: Range, lowerValue: 3, upperValue: null }),
    formatTargetText('en', { operator: Exact, value: null }),
  ]).toEqual(['≥ 8,000 kcal', 'höchstens 8.000 kcal', '100 to 200 kcal', '100 kcal', '3', '-'])
})
