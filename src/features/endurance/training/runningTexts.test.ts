/*
 * Checks the wording of speeds, steps, plan summaries and durations against real English messages.
 * Two formatters, one for kilometres and one for miles, supply the formatting for the tests, and
 * small builders make steps that differ only in the fields under test.
 */
import { beforeAll, expect, it } from 'vitest'
import type { EndurancePrescription, EnduranceStep } from '@/contract/endurance/endurancePrescription'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { findEnduranceSport } from '@/contract/endurance/sports'
import { formatSportSpeed } from './formatSportSpeed'
import { prescriptionWithin } from './enduranceLibrary'
import { runningDurationText, runningPlanSummary } from './runningPlanSummary'
import { RunningStepFormatter } from './runningStepFormatter'

// The expected strings are the loaded English texts, so the messages must be there before the
// first test.
beforeAll(() => loadLocaleMessages('en'))

const kilometres = new RunningStepFormatter(text, 'en', 'running')
const miles = new RunningStepFormatter(text, 'en', 'running', 'mi')
/**
 * With one argument both bounds are equal, and the result reads as a single value.
 */
const range = (lower: number, upper = lower) => ({ lower, upper })
/**
 * The id is derived from the changes, so steps with different changes get different ids without
 * naming them.
 */
const step = (change: Partial<EnduranceStep> = {}): EnduranceStep => ({
  id: JSON.stringify(change),
  kind: 'work',
  activity: 'move',
  ...change,
})

it.each([
  ['running', 3.03, 'km', '5:30 /km'],
  ['running', 3.03, 'mi', '8:51 /mi'],
  ['running', 0.2, 'km', '–'],
  ['running', 0.25, 'km', '66:40 /km'],
  ['cycling', 0.1, 'km', '0.4 km/h'],
  ['cycling', 10, 'mi', '22.4 mph'],
  ['swimming', 1, 'mi', '1:40 /100 m'],
  ['cycling', -1, 'km', '–'],
  ['swimming', Number.POSITIVE_INFINITY, 'km', '–'],
  ['running', null, 'km', '–'],
] as const)('%s at %s m/s in %s reads %s', (sport, speed, unit, expected) => {
  const definition = findEnduranceSport(sport)
  if (!definition) throw new Error(sport)
  expect(formatSportSpeed(definition, speed, (unit === 'km' ? kilometres : miles).formatting)).toBe(expected)
})

it('says what a step asks for', () => {
  expect(kilometres.stepTarget(step({ durationSeconds: range(600), effort: 'easy' }))).toBe(
    'Run · 10 min · Effort: easy',
  )
  expect(kilometres.stepFacts(step({ activity: 'walk', durationSeconds: range(60, 90) }))).toEqual([
    'Walk',
    '1 min to 90 s',
  ])
  const measured = step({
    distanceMetres: range(1500),
    paceSecondsPerKm: range(330, 360),
    heartRateBpm: range(140, 150),
  })
  expect(kilometres.stepFacts(measured)).toEqual([
    'Run',
    '1.5 km',
    'Target pace: 5:30 /km to 6:00 /km',
    'Target heart rate: 140 to 150 bpm',
  ])
  // The prescribed pace is per kilometre, so 360 s becomes about 579 s per mile, or 9:39.
  expect(miles.stepFacts(measured)[2]).toBe('Target pace: 8:51 /mi to 9:39 /mi')
  expect(kilometres.stepFacts(step())).toEqual(['Run', 'Until you advance'])
  // A sport without a library of its own still has a name.
  expect(new RunningStepFormatter(text, 'en', 'cycling').stepFacts(step())[0]).toBe('Cycling')
})

it('sums up a workout that is nothing but running', () => {
  const run = (steps: EndurancePrescription['steps'], exerciseCode = 'easy_run', repeatCount = 1) => ({
    repeatCount,
    exercises: [{ exerciseCode, prescription: { endurance: { steps } } }],
  })
  const long = run([step({ durationSeconds: range(1500, 2100) })])
  const short = run([step({ durationSeconds: range(300) })])
  const summary = (...blocks: (typeof long)[]) => runningPlanSummary({ blocks }, kilometres.formatting)
  // The bounds are added separately: 1500 + 300 is 30 min and 2100 + 300 is 40 min.
  expect(summary(long, short)).toBe('Running · 30 min to 40 min')
  expect(summary(run([step({ distanceMetres: range(5000) })]))).toBe('Running · 5 km')
  // A repeated block, a foreign exercise and an empty plan each rule out the summary.
  expect(summary(long, run([step({ durationSeconds: range(300) })], 'easy_run', 2))).toBeUndefined()
  expect(summary(long, run([step()], 'plank'))).toBeUndefined()
  expect(summary()).toBeUndefined()
})

it('writes durations in minutes and seconds, and knows what fits into half an hour', () => {
  expect([90, 600, 45, 0, 90.5].map((seconds) => runningDurationText(seconds, kilometres.formatting))).toEqual([
    '1 min 30 s',
    '10 min',
    '45 s',
    '',
    '1 min 30.5 s',
  ])
  const timed = step({ durationSeconds: range(1800) })
  expect(prescriptionWithin({ steps: [timed] }, 1800)).toBe(true)
  expect(prescriptionWithin({ steps: [timed] }, 1799)).toBe(false)
  // One open step makes the total unknown, so even a very large limit is not enough.
  expect(prescriptionWithin({ steps: [timed, step()] }, 99_999)).toBe(false)
})
