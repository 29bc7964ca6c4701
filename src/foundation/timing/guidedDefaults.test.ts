/*
 * Pins the starting settings of guided exercises, the number of breathing rounds that fill a given
 * time, and when a session's rest between hangs counts as known.
 */
import { expect, it } from 'vitest'
import type { GuidedExerciseCode } from '@/contract/workouts/guidedExercises'
import { cyclesForMinutes, guidedDefaults, uniformRestSeconds } from './guidedDefaults'

it.each([
  ['box_breathing', 15, 4],
  ['body_scan_meditation', 15, 10],
  ['physiological_sigh', 5, 2],
  ['four_seven_eight_breathing', 4, 2],
  ['alternate_nostril_breathing', 10, 4],
  ['hangboard_repeaters', 15, 4],
] as const)('starts %s with %d cycles and %d minutes', (code, cycles, minutes) => {
  expect(guidedDefaults(code)).toMatchObject({ cycles, minutes, prepare: 10, pace: 1 })
})

// Box breathing at pace 0.75 has rounds of 12 seconds, and 600 / 12 is 50. The sigh has 3 seconds
// for a round of 10, which rounds to 0 and is raised to 1; an hour of coherent breathing would be
// 360 rounds and is held at 120. The last two are no breathing exercises and keep their 15.
it.each<[GuidedExerciseCode, number, number, number]>([
  ['diaphragmatic_breathing', 4, 1, 24],
  ['diaphragmatic_breathing', 4, 1.5, 16],
  ['box_breathing', 10, 0.75, 50],
  ['physiological_sigh', 0.05, 1, 1],
  ['coherent_breathing', 60, 1, 120],
  ['hangboard_repeaters', 60, 1, 15],
  ['walking_meditation', 60, 1, 15],
])('fills %s of %d minutes at pace %d with %d cycles', (code, minutes, pace, cycles) => {
  expect(cyclesForMinutes(code, { ...guidedDefaults(code), minutes, pace }).cycles).toBe(cycles)
})

it('knows the rest between hangs only when all of them ran as planned', () => {
  const phase = (kind: 'hang' | 'rest' | 'setRest', seconds: number) => ({
    kind,
    seconds,
    set: 1,
    repetition: 1,
    cycle: 0,
  })
  const phases = [phase('hang', 7), phase('rest', 3), phase('hang', 7), phase('rest', 3), phase('hang', 7)]
  const rest = (observed: number[], interrupted: number[] = []) =>
    uniformRestSeconds({ phases }, observed, new Set(interrupted))

  // Ten milliseconds of the last hang are enough for the rest before it to count.
  expect(rest([7000, 3000, 7000, 3000, 10])).toBe(3)
  // The last hang never began, so the short rest before it is left out and the first one decides.
  expect(rest([7000, 3000, 7000, 1000, 0])).toBe(3)
  expect(rest([7000, 3000, 7000, 2999, 10])).toBeUndefined()
  expect(rest([7000, 3000, 7000, 3000, 10], [3])).toBeUndefined()
  // No rest was followed by a hang, so there is nothing to judge by.
  expect(rest([7000, 3000, 0, 0, 0])).toBeUndefined()
})
