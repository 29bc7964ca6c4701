/*
 * Checks which unit a person sees for a given one, how values, ranges and targets are converted
 * into it, and which label key a counted unit gets. The preferences replace only weight, distance
 * and elevation and leave the rest at the defaults.
 */
import { expect, it } from 'vitest'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { QuantityKind } from '@/contract/records/vocabulary'
import { measurementDisplayFor } from './measurementDisplay'
import { unitLabelKey } from './unitLabelKey'

const imperial = {
  ...defaultMeasurementPreferences,
  weightUnit: 'lb',
  distanceUnit: 'mi',
  elevationUnit: 'ft',
} as const

// Metres alone become feet; a metric code or a quantity kind that says distance turns them into
// miles, while km needs neither. Sleep in seconds is shown in minutes, but a rest stays in
// seconds.
it.each([
  ['kg', null, null, 'lb'],
  ['m', 'elevation_gain', null, 'ft'],
  ['m', null, null, 'ft'],
  ['m', 'distance', null, 'mi'],
  ['m', null, QuantityKind.Distance, 'mi'],
  ['km', null, null, 'mi'],
  ['s', 'sleep_duration', null, 'min'],
  ['h', null, QuantityKind.Duration, 'min'],
  ['s', 'rest_duration', null, 's'],
  ['bpm', null, null, 'bpm'],
  [null, null, null, ''],
])('shows %s (%s, %s) in "%s" to a person who thinks in pounds and miles', (unit, code, kind, shown) => {
  expect(measurementDisplayFor(unit, imperial, code, kind).unit).toBe(shown)
})

// 100 kg is about 220.462 lb: the value and the range show one fraction digit, the target two.
it('converts values, ranges and targets, and leaves out what is missing', () => {
  const pounds = measurementDisplayFor('kg', imperial)
  expect(pounds.value('en', { value: 100, metricCode: 'weight' })).toBe('220.5 lb')
  expect(pounds.value('en', { value: null, lower: 100, upper: 110 }, { rangeJoin: 'to' })).toBe('220.5 to 242.5 lb')
  expect(pounds.value('en', { value: null })).toBeUndefined()
  expect(pounds.target('en', { operator: 'minimum', value: 100, unit: 'kg' })).toBe('≥ 220.46 lb')
})

// The text '1' counts as one just like the number, while 0.5 takes the plural. For g there is no
// key.
it('names a counted unit in the singular for exactly one', () => {
  expect(
    [
      ['serving', 1],
      ['serving', '1'],
      ['serving', 0.5],
      ['tbsp', 2],
      ['g', 1],
    ].map(([unit, amount]) => unitLabelKey(String(unit), amount)),
  ).toEqual([
    'card.ui.value.unit.serving',
    'card.ui.value.unit.serving',
    'card.ui.value.unit.servings',
    'card.ui.value.unit.tbsp',
    undefined,
  ])
})
