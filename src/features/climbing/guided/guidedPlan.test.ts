import { expect, it } from 'vitest'
import { guidedDefaults } from '@/foundation/timing/guidedDefaults'
import type { GuidedExerciseCode } from '@/contract/workouts/guidedSession'
import { buildGuidedPlan, type GuidedSettings } from './guidedPlan'

const planOf = (code: GuidedExerciseCode, settings: Partial<GuidedSettings> = {}) =>
  buildGuidedPlan(code, { ...guidedDefaults(code), ...settings })
const brief = ({ phases }: ReturnType<typeof planOf>) =>
  phases.map(({ kind, seconds, set, repetition, cycle }) => `${kind} ${seconds} (${set},${repetition},${cycle})`)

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

it.each([
  ['hangboard_repeaters', { sets: 45, repetitions: 0, setRest: 0 }, 30 + 1],
  ['hangboard_repeaters', { sets: 1.9, repetitions: 2.9 }, 3 + 1],
  ['coherent_breathing', { cycles: Number.NaN }, 2 + 1],
  ['coherent_breathing', { cycles: 1000 }, 240 + 1],
] as const)('holds the counts of %s with %j within bounds', (code, settings, phases) => {
  expect(planOf(code, settings).phases).toHaveLength(phases)
})
