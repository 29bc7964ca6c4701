/*
 * Checks the count and the petals of the breathing picture at chosen points of a four-second
 * breath in.
 */
import { expect, it } from 'vitest'
import type { GuidedPhase } from '../guidedPlan'
import { breathingCount, breathingPetals } from './breathingPicture'

const inhale: GuidedPhase = { kind: 'inhale', seconds: 4, set: 0, repetition: 0, cycle: 1 }

it('counts down to the start and up within a step', () => {
  expect(breathingCount({ phase: { ...inhale, kind: 'prepare' }, seconds: 2.2 })).toBe(3)
  // 4 × 0.6 = 2.4 shows 3; the full 4 would show 5 but is capped at the step's 4 seconds.
  expect([0, 0.6, 1].map((progress) => breathingCount({ phase: inhale, progress }))).toEqual([1, 3, 4])
})

it('lets only the light follow the breath with reduced motion', () => {
  const [empty, full] = [0, 1].map(
    (progress) => breathingPetals({ phase: inhale, progress, time: progress * 4000, reducedMotion: true })[0],
  )
  expect(full).toEqual({ ...empty, opacity: expect.closeTo(0.42) })
  expect(empty?.opacity).toBeCloseTo(0.12)
})

it('brightens the petals on the side of the open nostril', () => {
  // Halfway, the petals stand at 60, 150, 240 and 330 degrees, so none lies on the centre line.
  const petals = breathingPetals({ phase: { ...inhale, side: 'left' }, progress: 0.5 })
  expect(petals.map(({ opacity }) => opacity > 0.3)).toEqual(petals.map(({ cx }) => cx < 160))
})
