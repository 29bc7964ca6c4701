/*
 * Checks the two sides of the formatting: repetitions are rounded and ignore the given unit, while
 * a weight keeps its decimal and defaults to kilograms.
 */
import { expect, it } from 'vitest'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { recordMetricValue } from './recordMetrics'

it('writes most repetitions as whole repetitions, whatever the unit', () => {
  expect(recordMetricValue('mostReps', 12.4, 'en', defaultMeasurementPreferences, 'kg', 'repetitions')).toMatch(/^12\b/)
  expect(recordMetricValue('heaviest', 82.5, 'en', defaultMeasurementPreferences)).toBe('82.5 kg')
})
