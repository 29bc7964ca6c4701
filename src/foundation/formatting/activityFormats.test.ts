/*
 * Pins the exact texts that the activity formatters write for distances, paces, durations and
 * titles, in both distance units and with a German decimal comma. The text function returns its
 * key unchanged, so the checks on missing values, titles and labels compare message keys and not
 * wording.
 */
import { expect, it } from 'vitest'
import { type DistanceUnit, defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import {
  enduranceTimeOfDayTitle,
  formatDistance,
  formatElapsedSeconds,
  formatHoursMinutes,
  formatPace,
  paceLabelKey,
} from './activityFormats'

const text = (key: string) => key
const formatting = (distanceUnit: DistanceUnit, locale: 'en' | 'de' = 'en') => ({
  text,
  locale: () => locale,
  measurements: () => ({ ...defaultMeasurementPreferences, distanceUnit }),
})
const inKm = formatting('km')
const inMiles = formatting('mi')

// The formatters run while this table is built, before a test starts, so one that throws stops the
// whole file and not a single row. The rows near a limit pin that rounding comes before splitting:
// 299.6 seconds become 300 and then 5:00, never 4:60.
it.each([
  [formatDistance(1234, inKm), '1.2 km'],
  [formatDistance(1234, inMiles), '0.8 mi'],
  [formatDistance(1234, inMiles, 'km', 2), '1.23 km'],
  [formatDistance(1234, formatting('km', 'de')), '1,2 km'],
  [formatDistance(0, inKm), '0 km'],
  [formatPace(307, inKm), '5:07 /km'],
  [formatPace(307, inMiles), '8:14 /mi'],
  [formatPace(299.6, inKm), '5:00 /km'],
  [formatPace(3600, inKm), '60:00 /km'],
  [formatHoursMinutes(3725, inKm), '1:02'],
  [formatHoursMinutes(3599, inKm), '1:00'],
  [formatHoursMinutes(29, inKm), '0:00'],
  [formatElapsedSeconds(3725), '62:05'],
  [formatElapsedSeconds(59.5), '1:00'],
])('writes %s', (shown, expected) => {
  expect(shown).toBe(expected)
})

it('says so where nothing was recorded', () => {
  // A set of one element proves that all three formatters give the same text.
  const shown = [formatDistance(null, inKm), formatPace(null, inKm), formatHoursMinutes(null, inKm)]
  expect(new Set(shown)).toEqual(new Set(['movement.insights.noData']))
})

it('names an activity by the time of day where it happened', () => {
  const titleAt = (time: string, zone = 'UTC') =>
    enduranceTimeOfDayTitle({ sport: 'running' }, `2026-03-01T${time}:00Z`, zone, text).split('.').at(-1)
  expect(['04:59', '05:00', '11:59', '12:00', '17:00', '22:00'].map((time) => titleAt(time))).toEqual([
    'night',
    'morning',
    'morning',
    'afternoon',
    'evening',
    'night',
  ])
  // Zurich is one hour ahead of UTC on this date, so 04:30 becomes 05:30 and leaves the night.
  expect(titleAt('04:30', 'Europe/Zurich')).toBe('morning')
})

it('labels pace and speed by sport', () => {
  expect(paceLabelKey({ speedDisplay: 'swim_pace' }, 'average')).toBe('endurance.paceAverage')
  expect(paceLabelKey({ speedDisplay: 'speed' }, 'current')).toBe('endurance.speedCurrent')
  expect(paceLabelKey({ speedDisplay: 'pace' })).toBe('endurance.pace')
})
