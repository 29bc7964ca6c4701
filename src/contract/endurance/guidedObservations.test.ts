/*
 * Checks how a guided recording is judged against its prescription and turned into record entries.
 * The tests of whole recordings share one workout, a 600-second warm-up followed by a 5000-metre
 * run, and the builders supply observations marked as completed unless a test overrides that.
 */
import { describe, expect, it } from 'vitest'
import type { EndurancePrescription } from './endurancePrescription'
import { enduranceGuideCompleted, enduranceStepOutcome, guideObservationEntries } from './guidedObservations'
import type { GuideObservations, GuideStepObservation } from './guidedObservations'

const exactly = (value: number) => ({ lower: value, upper: value })

const prescription: EndurancePrescription = {
  steps: [
    { id: 'warm-up', kind: 'warm_up', activity: 'move', durationSeconds: exactly(600) },
    { id: 'run', kind: 'work', activity: 'move', distanceMetres: exactly(5000) },
  ],
}

/**
 * Each call draws a fresh entry key, so two observations share one only when a test copies it. The
 * default of 600 seconds meets the warm-up goal exactly.
 */
const step = (stepKey: string, change: Partial<GuideStepObservation> = {}): GuideStepObservation => ({
  stepKey,
  entryKey: crypto.randomUUID(),
  outcome: 'completed',
  durationSeconds: 600,
  ...change,
})

/**
 * The weight is left out when not given, but an explicit 0 is kept, which the entry test relies
 * on.
 */
const observations = (steps: GuideStepObservation[], backpackWeightKg?: number): GuideObservations => ({
  recordedAt: '2026-03-01T08:00:00Z',
  steps,
  ...(backpackWeightKg !== undefined && { backpackWeightKg }),
})

describe('the outcome of a guided step', () => {
  const timed = { durationSeconds: { lower: 1200, upper: 1500 } }
  const measured = { distanceMetres: exactly(5000) }

  // A goal is met from its lower bound upwards: 1100 falls short of 1200, while 1600 passes
  // although it exceeds 1500. A distance goal needs a measured distance, and an open step needs
  // more than zero seconds.
  it.each([
    { goal: timed, observed: { durationSeconds: 1100 }, outcome: 'partial' },
    { goal: timed, observed: { durationSeconds: 1600 }, outcome: 'completed' },
    { goal: measured, observed: { durationSeconds: 1600 }, outcome: 'partial' },
    { goal: measured, observed: { durationSeconds: 1600, distanceMetres: 5100 }, outcome: 'completed' },
    { goal: {}, observed: { durationSeconds: 30 }, outcome: 'completed' },
    { goal: {}, observed: { durationSeconds: 0 }, outcome: 'partial' },
  ])('$goal observed as $observed is $outcome', ({ goal, observed, outcome }) => {
    expect(enduranceStepOutcome(goal, { outcome: 'completed', ...observed })).toBe(outcome)
  })

  it('never improves on what the recording saw', () => {
    // Thirty seconds would satisfy the open goal, yet the recorded outcome stands.
    expect(enduranceStepOutcome({}, { outcome: 'skipped', durationSeconds: 30 })).toBe('skipped')
  })
})

describe('a guided recording', () => {
  it('is complete only when every step was reached in order', () => {
    const run = step('run', { distanceMetres: 5000 })
    expect(enduranceGuideCompleted(prescription, observations([step('warm-up'), run]))).toBe(true)
    // The same observations fail in reverse, because keys are compared position by position.
    expect(enduranceGuideCompleted(prescription, observations([run, step('warm-up')]))).toBe(false)
    // This run has no distance, so it is only partial against 5000 metres.
    expect(enduranceGuideCompleted(prescription, observations([step('warm-up'), step('run')]))).toBe(false)
  })

  it('records what was run, a partial step like a completed one', () => {
    const run = step('run', { outcome: 'partial', durationSeconds: 900, distanceMetres: 3000, effort: 7 })
    const steps = [step('warm-up', { outcome: 'skipped' }), run]
    const values = [
      { fieldCode: 'duration', value: 900 },
      { fieldCode: 'segment_role', value: 'work' },
      { fieldCode: 'distance', value: 3000 },
      { fieldCode: 'perceived_exertion', value: 7 },
    ]
    const entry = { key: run.entryKey, values, completedAt: '2026-03-01T08:00:00Z' }
    // The skipped warm-up leaves no entry, and a backpack weight of 0 adds no field.
    expect(guideObservationEntries(prescription, observations(steps, 0))).toEqual([entry])
    expect(guideObservationEntries(prescription, observations(steps, 8))).toEqual([
      { ...entry, values: [...values, { fieldCode: 'weight', value: 8 }] },
    ])
  })

  it('refuses observations of another workout', () => {
    const shared = step('warm-up')
    // In turn: one step too few, the right steps in the wrong order, and two observations with the
    // same entry key.
    for (const steps of [
      [step('warm-up')],
      [step('run'), step('warm-up')],
      [shared, step('run', { entryKey: shared.entryKey })],
    ]) {
      expect(() => guideObservationEntries(prescription, observations(steps))).toThrow('The running steps changed.')
    }
  })
})
