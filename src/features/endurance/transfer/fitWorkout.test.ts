/*
 * Checks the encoder from three sides: one whole file against fixed bytes, the built-in workouts
 * through an independent decoder, and inputs that must be refused. The cases vary one shared
 * request, so whatever a case leaves out is known to be encodable.
 */
import FitParser from 'fit-file-parser'
import { expect, it } from 'vitest'
import type { EndurancePrescription, EnduranceStep } from '@/contract/endurance/endurancePrescription'
import { expandEnduranceSteps } from '@/contract/endurance/enduranceSteps'
import { exactGoal } from '@/contract/endurance/library'
import { runningLibrary } from '@/contract/endurance/runningLibrary'
import { encodeFitWorkout, fitExportIssues, RunningWorkoutExportError, runningWorkoutFile } from './fitWorkout'

/**
 * With no goal and no target given, this is an open step.
 */
const step = (more: Partial<EnduranceStep>): EnduranceStep => ({ id: 'a', kind: 'work', activity: 'move', ...more })
const workoutOf = (...steps: EndurancePrescription['steps']): EndurancePrescription => ({ purpose: 'easy', steps })
/**
 * The added 1e12 ms make the creation time exactly 1,000,000,000 seconds after the FIT epoch,
 * which is 00 ca 9a 3b in little-endian bytes.
 */
const request = {
  title: 'Easy',
  prescription: workoutOf(
    step({ durationSeconds: exactGoal(1200), effort: 'easy', heartRateBpm: { lower: 130, upper: 150 } }),
  ),
  createdAt: new Date(631_065_600_000 + 1e12),
  serialNumber: 1,
}

/**
 * The title has a letter of two UTF-8 bytes, so a field length counted in characters would be
 * wrong here.
 */
const decoded = (prescription: EndurancePrescription) =>
  new FitParser({ force: false, strict: true }).parseAsync(
    encodeFitWorkout({ ...request, title: 'Läufe', prescription }).buffer,
  )

it('writes a workout byte for byte', () => {
  // The header gives 0x92 = 146 bytes of records, without the two CRCs. In the step, 80 4f 12 00
  // is 1,200,000 ms for 1200 s, and e6 and fa are 230 and 250, the heart rates of 130 and 150 with
  // 100 added.
  const bytes = `0e 20 e2 52 92 00 00 00 2e 46 49 54 54 cf
    40 00 00 00 00 05 00 01 00 01 02 84 02 02 84 03 04 8c 04 04 86
    00 05 ff 00 00 00 01 00 00 00 00 ca 9a 3b
    41 00 00 1a 00 03 04 01 00 06 02 84 08 05 07
    01 01 01 00 45 61 73 79 00
    42 00 00 1b 00 0a fe 02 84 00 0a 07 01 01 00 02 04 86 07 01 00 08 13 07 03 01 00 04 04 86 05 04 86 06 04 86
    02 00 00 57 6f 72 6b 3a 20 52 75 6e 00 00 80 4f 12 00 00 52 75 6e 2e 20 45 66 66 6f 72 74 3a 20 65 61 73 79 2e 00
    01 00 00 00 00 e6 00 00 00 fa 00 00 00
    42 5e`
  expect(Buffer.from(encodeFitWorkout(request)).toString('hex')).toBe(bytes.replaceAll(/\s/g, ''))
})

it('writes every built-in workout so that another decoder reads the same steps', async () => {
  const prescriptions = [
    ...runningLibrary.routines.map(({ prescription }) => prescription),
    ...runningLibrary.programmes.flatMap(({ weeks }) => weeks.flatMap(({ sessions }) => sessions)),
  ]
  // Looked up by the kind of a step, except that a resting activity counts as rest whatever its
  // kind.
  const intensities = { warm_up: 'warmup', work: 'active', recovery: 'recovery', cool_down: 'cooldown' }
  // Encoding throws for a workout with an issue, so those are left out before the loop.
  const exact = prescriptions.filter((prescription) => fitExportIssues(prescription).length === 0)
  // One routine leaves its length to the runner, which the format can't say.
  expect(prescriptions.flatMap(fitExportIssues)).toMatchObject([{ code: 'duration_range' }])
  for (const prescription of exact) {
    // The file holds no repeat blocks: each repetition is a step of its own, and the expected
    // count is that of the expanded list.
    const steps = expandEnduranceSteps(prescription)
    expect((await decoded(prescription)).messages).toMatchObject({
      workout: [{ wkt_name: 'Läufe', sport: 'running', num_valid_steps: steps.length }],
      workout_step: steps.map(({ kind, activity, durationSeconds: time, distanceMetres: distance }) => ({
        intensity: activity === 'rest' ? 'rest' : intensities[kind],
        duration_type: time ? 'time' : distance ? 'distance' : 'open',
        duration_value: Math.round(time ? time.lower * 1000 : (distance?.lower ?? 0) * 100),
      })),
    })
  }
})

it('makes the pace the first target and the heart rate the second', async () => {
  // A pace of 360 s/km is 1,000,000 / 360 = 2778 mm/s and one of 300 is 3333, so the slower pace
  // becomes the low end.
  const targets = { paceSecondsPerKm: { lower: 300, upper: 360 }, heartRateBpm: { lower: 130, upper: 150 } }
  expect((await decoded(workoutOf(step(targets)))).messages?.['workout_step']).toMatchObject([
    {
      duration_type: 'open',
      target_type: 'speed',
      custom_target_value_low: 2778,
      custom_target_value_high: 3333,
      secondary_target_type: 'heart_rate',
      secondary_custom_target_value_low: 230,
      secondary_custom_target_value_high: 250,
    },
  ])
})

// 0.123456 m is 12.3456 cm, which is no whole number. A pace of 0.0001 s/km is 10,000,000,000
// mm/s, more than 32 bits hold.
it.each([
  [{ durationSeconds: { lower: 600, upper: 900 } }, 'duration_range'],
  [{ distanceMetres: { lower: 400, upper: 500 } }, 'distance_range'],
  [{ distanceMetres: exactGoal(0.123456) }, 'goal_precision'],
  [{ distanceMetres: exactGoal(400), paceSecondsPerKm: exactGoal(0.0001) }, 'goal_precision'],
  [{ distanceMetres: exactGoal(400), heartRateBpm: { lower: 130.5, upper: 150 } }, 'heart_rate_precision'],
])('refuses %j in each repetition', (inexact, code) => {
  const prescription = workoutOf({ id: 'r', repeat: 2, steps: [step(inexact)] })
  // Issues are found after expansion, so one planned step that is repeated twice is reported under
  // two keys.
  expect(fitExportIssues(prescription)).toEqual(['r:0:a', 'r:1:a'].map((stepKey) => ({ code, stepKey })))
  expect(() => encodeFitWorkout({ ...request, prescription })).toThrow(RunningWorkoutExportError)
})

// 128 letters of two bytes make 256, over the limit of 254. The first date is one day before the
// epoch, and the second gives NaN.
it.each([
  [{ title: 'a\0b' }, 'null character'],
  [{ title: 'ä'.repeat(128) }, '254 UTF-8 bytes'],
  [{ serialNumber: 0 }, 'file identity'],
  [{ createdAt: '1989-12-30T00:00:00Z' }, 'timestamp range'],
  [{ createdAt: 'never' }, 'timestamp range'],
])('writes nothing for %j', (odd, message) => {
  expect(() => encodeFitWorkout({ ...request, ...odd })).toThrow(message)
})

// Signs such as × and ! are dropped, and a title with nothing left falls back to a fixed name.
it.each([
  ['Easy 5×3 min!', 'Easy 53 min.fit'],
  ['../!', 'running.fit'],
])('names the file of %s', (title, name) => {
  expect(runningWorkoutFile(title, request.prescription, request.createdAt).name).toBe(name)
})
