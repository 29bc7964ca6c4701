/*
 * Pins down how a guided exercise is laid out as phases, how observed times turn into hang entries
 * and which settings a planned item yields. The plan cases lay a few settings over the defaults of
 * the exercise, so defaults they do not name, such as the 7 second hang, take part in the expected
 * figures.
 */
import { expect, it } from 'vitest'
import type { GuidedExerciseCode } from '@/contract/workouts/guidedExercises'
import { guidedDefaults } from '@/foundation/timing/guidedDefaults'
import { buildGuidedPlan, type GuidedSettings, type HangLoad, summariseHangs } from './guidedPlan'
import { guidedSettingsFromPlanItem } from './plannedSettings'

const planOf = (code: GuidedExerciseCode, settings: Partial<GuidedSettings> = {}) =>
  buildGuidedPlan(code, { ...guidedDefaults(code), ...settings })
const brief = ({ phases }: ReturnType<typeof planOf>) =>
  phases.map(({ kind, seconds, set, repetition, cycle }) => `${kind} ${seconds} (${set},${repetition},${cycle})`)

// The last set rest gets 0 seconds, and phases of 0 seconds are dropped, which is why both plans
// end with a hang. The total is 10 + 17 + 180 + 17 = 224, where 17 is hang, rest, hang.
it('alternates hangs and rests, and ends with a hang', () => {
  const plan = planOf('hangboard_repeaters', { sets: 2, repetitions: 2 })
  expect(brief(plan)).toEqual([
    'prepare 10 (0,0,0)',
    'hang 7 (1,1,0)',
    'rest 3 (1,1,0)',
    'hang 7 (1,2,0)',
    'setRest 180 (1,2,0)',
    'hang 7 (2,1,0)',
    'rest 3 (2,1,0)',
    'hang 7 (2,2,0)',
  ])
  expect(plan).toMatchObject({ seconds: 224, breathingPattern: [] })
  expect(brief(planOf('hangboard_repeaters', { prepare: 0, rest: 0, setRest: 0, sets: 2, repetitions: 2 }))).toEqual([
    'hang 7 (1,1,0)',
    'hang 7 (1,2,0)',
    'hang 7 (2,1,0)',
    'hang 7 (2,2,0)',
  ])
})

// Two rounds of four steps of 5 seconds, after the fixed 3 of the preparation, make 43. Index 4 is
// therefore the last step of round one and index 5 the first of round two.
it('repeats the breathing steps at the chosen pace', () => {
  const plan = planOf('box_breathing', { pace: 1.25, cycles: 2 })
  expect(plan.seconds).toBe(43)
  expect(brief(plan).slice(4, 6)).toEqual(['holdOut 5 (0,0,1)', 'inhale 5 (0,0,2)'])
  expect(plan.phases.some((phase) => 'side' in phase)).toBe(false)
  const sides = planOf('alternate_nostril_breathing', { cycles: 1 }).phases.map(({ side }) => side)
  expect(sides).toEqual([undefined, 'left', 'right', 'right', 'left'])
})

it('leaves a meditation to its own timer', () => {
  expect(brief(planOf('body_scan_meditation'))).toEqual(['prepare 3 (0,0,0)'])
})

// Counts are floored, then held between 1 and 30 for sets and hangs, or 1 and 120 for rounds; NaN
// becomes 1. So 45 sets of 0 hangs give 30 hangs, and the + 1 is the preparation.
it.each([
  ['hangboard_repeaters', { sets: 45, repetitions: 0, setRest: 0 }, 30 + 1],
  ['hangboard_repeaters', { sets: 1.9, repetitions: 2.9 }, 3 + 1],
  ['coherent_breathing', { cycles: Number.NaN }, 2 + 1],
  ['coherent_breathing', { cycles: 1000 }, 240 + 1],
] as const)('holds the counts of %s with %j within bounds', (code, settings, phases) => {
  expect(planOf(code, settings).phases).toHaveLength(phases)
})

// Without pauses, indexes 0 to 4 are set one and 5 to 9 set two. 6999 ms floors to 6 and gets its
// own entry; 900 ms floors to 0 and is left out. The loads at 6 and 7 are separate copies, so
// joining them needs a comparison by value.
it('joins equal hangs of a set, counts whole seconds and leaves out what was less than one', () => {
  const plan = planOf('hangboard_repeaters', { prepare: 0, rest: 0, setRest: 0, sets: 2, repetitions: 5 })
  const load: HangLoad = { resistance: 'added_load', loadKg: 5 }
  const observed = [7000, 7000, 6999, 900, 7000, 7000, 7000, 7000, 0, 0]
  const loads = new Map([6, 7].map((index) => [index, { ...load }]))
  expect(summariseHangs(plan, observed, loads)).toEqual([
    { set: 1, seconds: 7, repetitions: 2 },
    { set: 1, seconds: 6, repetitions: 1 },
    { set: 1, seconds: 7, repetitions: 1 },
    { set: 2, seconds: 7, repetitions: 1 },
    { set: 2, seconds: 7, repetitions: 2, load },
  ])
})

const hangs = (completionValue: number) => ({ completionKind: 'repetitions', completionUnit: 'rep', completionValue })
const lasting = (completionValue: number, completionUnit: string, repeatCount?: number) => ({
  completionKind: 'duration',
  completionValue,
  completionUnit,
  repeatCount,
})

// The rows meet the limits from both sides: 2 h twice is the longest session of 240 minutes, three
// times is too long, and 31 hangs are one more than a set can hold.
it.each([
  ['hangboard_repeaters', { hangboard: { sets: 5, hangSeconds: 10 }, repeatCount: 3 }, { sets: 3, hang: 10 }],
  [
    'hangboard_repeaters',
    { ...hangs(12), hangboard: { sets: 5, repetitions: 2 }, repeatCount: 3 },
    { sets: 5, repetitions: 2 },
  ],
  ['hangboard_repeaters', { ...hangs(12), repeatCount: 3 }, { sets: 3, repetitions: 12 }],
  ['hangboard_repeaters', { ...hangs(31), hangboard: { hangSeconds: 10 }, repeatCount: 3 }, undefined],
  ['walking_meditation', lasting(2, 'h', 2), { minutes: 240 }],
  ['walking_meditation', lasting(2, 'h', 3), undefined],
  ['walking_meditation', lasting(10, 'min'), undefined],
  ['box_breathing', lasting(150, 's', 1), { minutes: 2.5 }],
  ['coherent_breathing', lasting(19, 'min', 1), { minutes: 19 }],
  ['coherent_breathing', lasting(20, 'min', 1), undefined],
  ['back_squat', lasting(5, 'min', 1), undefined],
])('takes from a planned %s with %j the settings %j', (code, planned, settings) => {
  expect(guidedSettingsFromPlanItem(code, planned)).toEqual(settings)
})
