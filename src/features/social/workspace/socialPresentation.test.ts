// @vitest-environment happy-dom
import '@tests/support/mountWithApp'
import { sharedExercise, workoutOfDay } from '@tests/support/socialAnswers'
import { expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { WeekChartColumns } from '../profile/weekChartColumns'
import { SocialPresentation } from './socialPresentation'

const presentation = new SocialPresentation('en', text)

// A code with no entry in the catalogue, like 'My own' here, shows its own label instead.
it('names a workout after its first two exercises', () => {
  const exercises = ['push_up', 'My own', 'third'].map((code) => sharedExercise(code))
  expect(presentation.sessionTitle({ ...workoutOfDay(1), exercises })).toBe('Push-up, My own +1 more')
})

// The moving time of 1500 s is used, not the elapsed 1800 s. Running 5000 m gives 300 s per km,
// riding 10,000 m gives 6.67 m/s or 24 km/h, and swimming 1000 m gives 150 s per 100 m. Zero
// distance is still shown but has no pace, zero gain is left out, and a push-up has no endurance
// sport.
it.each([
  ['easy_run', 5000, '5 km, 5:00 /km, 25:00'],
  ['easy_run', 0, '0 km, 25:00'],
  ['road_ride', 10_000, '10 km, 24 km/h, 25:00'],
  ['swimming_session', 1000, '1 km, 2:30 /100 m, 25:00'],
  ['push_up', 5000, ''],
])('gives the figures of %s over %i m', (code, distanceMeters, figures) => {
  const activity = { distanceMeters, movingSeconds: 1500, elapsedSeconds: 1800, elevationGainMeters: 0 }
  const stats = presentation.activityStats(sharedExercise(code, { activity }))
  expect(stats.map(({ value, unit }) => [value, unit].join(' ').trim()).join(', ')).toBe(figures)
})

it.each([
  [45, 's', '45 s'],
  [5580, 's', '1 h 33 min'],
  [150, 's', '2:30'],
  [7, 'score', '7'],
])('writes %i %s', (value, unit, written) => {
  expect(presentation.value(value, unit).replaceAll('\u00a0', ' ')).toBe(written)
})

it('scales a week to its highest bound, and starts on its last day with a value', () => {
  const day = (value: number | null, upper: number | null = null) => ({
    date: '2026-03-02',
    value,
    lower: null,
    upper,
    label: '',
  })
  // The upper bound of 200 sets the scale, so 50 becomes 25 and 100 becomes 50, while a day
  // without a value stays null.
  const week = new WeekChartColumns([day(50), day(100, 200), day(null)], presentation)
  expect([week.columns.map(({ value }) => value), week.start]).toEqual([[25, 50, null], 1])
  expect(new WeekChartColumns([day(null), day(null)], presentation)).toMatchObject({ maximum: 1, start: 0 })
})
