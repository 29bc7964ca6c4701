/*
 * Checks how health values and references are worded, which metrics the page takes in what order,
 * and which readings a chart gets.
 */
import { expect, it } from 'vitest'
import { healthMetric, inBerlin } from '@tests/support/healthMetrics'
import { formatHealthValue, orderedHealthLabs } from './healthValues'
import { referenceRangeText } from './measurementReadings'
import { metricChart } from './metricChart'

const noon = '2026-03-01T12:00:00Z'

// The unusual rows: -0.001 rounds to zero and loses its sign, 25 seconds are less than a minute
// but not nothing, and body_fat_percentage is no health metric code, so it is left to another
// formatter.
it.each([
  ['heart_rate', 61.26, 'bpm', '61.3 bpm'],
  ['skin_temperature_deviation', 0.123, 'delta_celsius', '+0.12 °C'],
  ['skin_temperature_deviation', -0.3, 'Δ°C', '-0.3 °C'],
  ['skin_temperature_deviation', -0.001, 'Δ°C', '0 °C'],
  ['step_count', 8123.4, 'steps', '8,123'],
  ['sleep_duration', 7.5, 'h', '7 h 30 min'],
  ['sleep_duration', 25, 's', '<1 min'],
  ['oxygen_saturation', 97, 'percent', '97 %'],
  ['ultrahuman_sleep_score', 81, 'score', '81'],
  ['body_fat_percentage', 25, 'percent', undefined],
])('writes %s of %s %s', (code, value, unit, written) => {
  expect(formatHealthValue(code, value, unit, 'en')).toBe(written)
})

it('leaves ranges to others', () => {
  // Bounds of 60 and 63 differ from the value and make a range; two bounds equal to it don't.
  expect(formatHealthValue('heart_rate', 61, 'bpm', 'en', 60, 63)).toBeUndefined()
  expect(formatHealthValue('heart_rate', 61, 'bpm', 'en', 61, 61)).toBe('61 bpm')
})

it('orders the health metrics and leaves out the rest', () => {
  const labs = ['respiratory_rate', 'ferritin', 'step_count'].map((code) => healthMetric(code, 'x', { [noon]: 1 }))
  expect(orderedHealthLabs({ labs }).map(({ code }) => code)).toEqual(['step_count', 'respiratory_rate'])
})

it('charts the steps of the last 14 days of the person’s zone, in the order of their instants', () => {
  // Berlin is an hour ahead, so 22:30 falls on 1 March and 23:30 on 2 March, while the end is
  // 00:30 on 15 March. Fourteen days up to then begin on 2 March. The 4 was taken at 14:00 UTC,
  // three hours after the 3, although its local time reads earlier.
  const steps = healthMetric('step_count', 'steps', {
    '2026-03-01T22:30:00Z': 1,
    '2026-03-01T23:30:00Z': 2,
    '2026-03-10T09:00:00-05:00': 4,
    '2026-03-10T12:00:00+01:00': 3,
  })
  const { readings, unit } = metricChart(steps, inBerlin, '2026-03-14T23:30:00Z')
  expect([readings.map(({ value }) => value), unit]).toEqual([[2, 3, 4], undefined])
})

it('words a one-sided reference, but draws a band only between two bounds', () => {
  const ferritin = healthMetric('ferritin', 'µg/L', { [noon]: 20 }, { referenceLow: 30 })
  expect(referenceRangeText(ferritin)).toBe('≥ 30 µg/L')
  expect(metricChart(ferritin, inBerlin, noon).reference).toBeNull()
  expect(metricChart({ ...ferritin, referenceHigh: 150 }, inBerlin, noon).reference).toMatchObject({
    low: 30,
    high: 150,
  })
})
