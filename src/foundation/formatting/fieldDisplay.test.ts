/*
 * Runs exercise, unit and field through the style choice and the display together, so each row
 * pins the final text a person reads. The rows differ in one aspect at a time: the exercise, the
 * field code, the unit or the preferences.
 */
import { expect, it } from 'vitest'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { FieldDisplay, fieldDisplayStyle } from './fieldDisplay'

const metric = defaultMeasurementPreferences
const imperial = { ...metric, distanceUnit: 'mi' } as const
const run = { exerciseCode: 'easy_run', schemaCode: 'endurance' }
const swim = { exerciseCode: 'swimming_session', schemaCode: 'endurance' }
const lift = { exerciseCode: 'deadlift', schemaCode: 'strength_set' }

// Running time is rounded to whole minutes, so 90 s gives 2 min, while hang_duration stays in
// seconds even for a run. Swimming 0.4 km is shown in the short unit: 400 m or 1,312.3 ft.
it.each([
  [run, 's', 'duration', 90, metric, '2 min'],
  [run, 's', 'duration', 30, metric, '<1 min'],
  [run, 's', 'duration', 4500, metric, '1 h 15 min'],
  [run, 's', 'hang_duration', 7, metric, '7 s'],
  [run, 'km', 'distance', 5.25, imperial, '3.3 mi'],
  [swim, 'km', 'distance', 0.4, metric, '400 m'],
  [swim, 'km', 'distance', 0.4, imperial, '1,312.3 ft'],
  [lift, 's', 'duration', 7.256, metric, '7.26 s'],
  [lift, 'm_s', 'average_speed', 3.14, metric, '3.1 m/s'],
  [lift, 'bpm', 'average_heart_rate', 141.6, metric, '142 bpm'],
  [lift, 'score', 'effort', 7, metric, '7'],
  [lift, null, 'attempts', null, metric, '-'],
])('%o in %s, %s: %s', (exercise, unit, field, value, preferences, text) => {
  expect(new FieldDisplay(unit, field, preferences, fieldDisplayStyle(exercise, field)).value(value, 'en')).toBe(text)
})
