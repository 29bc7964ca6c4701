/*
 * Checks how numbers are translated to grade labels and axis ticks, including values that match no
 * step, and which scale is used when the requested one is absent.
 */
import { expect, it } from 'vitest'
import { OrderedScale, scaleFamilyLabels } from './orderedScale'

/**
 * Steps count up from 6 but are stored in reverse, so the code under test has to sort them itself.
 */
const scale = (scaleCode: string, ...labels: string[]) => ({
  scaleCode,
  label: scaleCode,
  values: labels.map((label, index) => ({ value: 6 + index, label })).reverse(),
})
const family = {
  familyCode: 'route_grade',
  label: 'Route',
  scales: [scale('french', '6a', '6b'), scale('uiaa', 'VI+', 'VII-')],
}

it('labels values on, between and beyond the grades', () => {
  const french = new OrderedScale(family, 'unknown')
  // The tiny deviation counts as exact, 6.5 names both neighbours, and 8 and 1 fall back to the
  // nearest end.
  expect([6, 6.0000001, 6.5, 8, 1].map((value) => french.label(value))).toEqual(['6a', '6a', '6a–6b', '6b', '6a'])
  expect(() => new OrderedScale({ ...family, scales: [] })).toThrow("Ordered scale family 'route_grade' has no scales.")
})

it('spreads ticks evenly over the range', () => {
  const long = { ...family, scales: [scale('long', ...Array.from({ length: 25 }, (_, index) => `${index}`))] }
  const ticks = new OrderedScale(long).ticks(8, 27)
  // The range holds 20 values, so the inner positions are multiples of 19/5, rounded: 3.8 gives 4
  // and 11.4 gives 11.
  expect(ticks.map((tick) => tick - 8)).toEqual([0, 4, 8, 11, 15, 19])
  expect(new OrderedScale(long).ticks(8, 10)).toEqual([8, 9, 10])
})

it('leaves the scale of climbing grades to the person', () => {
  expect(scaleFamilyLabels(7, family, 'uiaa')).toEqual({
    familyCode: 'route_grade',
    defaultScaleCode: 'french',
    overrideScaleCode: null,
    labels: { french: '6b', uiaa: 'VII-' },
  })
  // A family that is not a climbing grade keeps the requested scale.
  expect(scaleFamilyLabels(7, { ...family, familyCode: 'wind' }, 'uiaa').overrideScaleCode).toBe('uiaa')
})
