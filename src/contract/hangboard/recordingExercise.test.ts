/*
 * Checks which loads a hang may carry, and how an observed session becomes recorded field values.
 * One parsed observation serves both recording tests, so neither may change it.
 */
import { expect, it } from 'vitest'
import { HangboardObservationSchema, HangEntrySchema } from './log'
import { hangboardRecordingExercise } from './recordingExercise'

it.each([
  [{ resistance: 'bodyweight', loadKg: 5 }, false],
  [{ loadKg: 5 }, false],
  [{ resistance: 'assisted', loadKg: 5 }, true],
  [{}, true],
])('accepts the load %j of a hang: %s', (load, accepted) => {
  const result = HangEntrySchema.safeParse({ set: 1, seconds: 7, repetitions: 1, load })
  expect(result.success).toBe(accepted)
  const message = accepted ? undefined : 'A measured load needs an assistance or added-weight mode.'
  expect(result.error?.issues[0]?.message).toBe(message)
})

/**
 * Each hang tests another case: the first inherits the added 10 kg, the second replaces it with
 * assistance, and the third has a mode without kilograms. Set 1 appears twice, so counting hangs
 * instead of sets would give 3.
 */
const observation = HangboardObservationSchema.parse({
  grip: 'open_hand',
  resistance: 'added_load',
  loadKg: 10,
  restSeconds: 3,
  observedRestSeconds: 4,
  setRestSeconds: 0,
  hangs: [
    { set: 1, seconds: 7, repetitions: 5 },
    { set: 1, seconds: 5, repetitions: 1, load: { resistance: 'assisted', loadKg: 8 } },
    { set: 2, seconds: 7, repetitions: 6, load: { resistance: 'bodyweight' } },
  ],
})

it('records every hang with its own load, and the sets and rest once', () => {
  const { exerciseCode, values, entries } = hangboardRecordingExercise(observation)
  expect(exerciseCode).toBe('hangboard_repeaters')
  // The rest is the observed 4 seconds, not the planned 3.
  expect(values).toEqual([
    { fieldCode: 'grip_type', value: 'open_hand' },
    { fieldCode: 'rest_duration', value: 4 },
    { fieldCode: 'sets', value: 2 },
  ])
  // The last entry has no fourth value: the session's 10 kg must not leak into a bodyweight hang.
  expect(entries?.map((entry) => entry.values.map(({ value }) => value))).toEqual([
    [7, 5, 'added_load', 10],
    [5, 1, 'assisted', 8],
    [7, 6, 'bodyweight'],
  ])
  expect(entries?.[1]?.values.map(({ fieldCode }) => fieldCode)).toEqual([
    'hang_duration',
    'repetitions',
    'resistance_mode',
    'assistance_load',
  ])
})

// Any code other than the repeaters one drops these fields, even though the observation still
// holds them.
it('leaves repetitions, sets and rest to the repeaters exercise', () => {
  const { values, entries } = hangboardRecordingExercise(observation, 'dead_hang')
  expect(values.map(({ fieldCode }) => fieldCode)).toEqual(['grip_type'])
  expect(entries?.[0]?.values.map(({ fieldCode }) => fieldCode)).not.toContain('repetitions')
})
