/*
 * Tests the text for the end of an exercise, in English and with the default measurement
 * preferences. 59.6 s is rounded to 60 and reads as a minute, and an open end gives nothing
 * whatever its amount.
 */
import { expect, it } from 'vitest'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { formatCompletionValue } from './formatCompletionValue'

it.each([
  ['duration', 125, 's', '2 min 5 s'],
  ['duration', 3600, 's', '1 h'],
  ['duration', 59.6, 's', '1 min'],
  ['duration', 45.4, 's', '45 s'],
  ['distance', 1500, 'm', '1.5 km'],
  ['open', 5, 's', undefined],
] as const)('writes the end of an exercise: %s %s %s', (kind, amount, unit, shown) => {
  expect(formatCompletionValue(kind, amount, unit, 'en', defaultMeasurementPreferences)).toBe(shown)
})
