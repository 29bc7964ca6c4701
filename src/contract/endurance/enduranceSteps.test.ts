/*
 * Tests the prescription schema together with the functions that unroll and total its steps. Small
 * builders produce loosely typed input, so faulty steps can be fed to the schema, while the
 * unrolling and total tests parse their input first and work on the validated result.
 */
import { describe, expect, it } from 'vitest'
import { EndurancePrescriptionSchema } from './endurancePrescription'
import { enduranceTotals, expandEnduranceSteps } from './enduranceSteps'

/**
 * The goals are spread last, so a test can add ranges or slip in a stray field such as `repeat`.
 */
const step = (id: string, goals: object = {}) => ({ id, kind: 'work', activity: 'move', ...goals })
const seconds = (lower: number, upper = lower) => ({ durationSeconds: { lower, upper } })
const metres = (distance: number) => ({ distanceMetres: { lower: distance, upper: distance } })
/**
 * Numbered step ids let a large block fail on its size alone, not on duplicate ids.
 */
const block = (repeat: number, size: number) => ({
  id: 'block',
  repeat,
  steps: Array.from({ length: size }, (_, index) => step(`step-${index}`)),
})
/**
 * A valid prescription has no error and yields undefined.
 */
const issues = (...steps: object[]) =>
  EndurancePrescriptionSchema.safeParse({ steps }).error?.issues.map(({ path, message }) => [path.join('.'), message])

describe('an endurance prescription', () => {
  it('names what is wrong with its steps', () => {
    expect(issues(block(5, 20))).toBeUndefined()
    expect(issues(block(6, 20))).toEqual([['steps', 'Use at most 100 expanded steps.']])
    expect(issues({ id: 'same', repeat: 2, steps: [step('same')] })).toEqual([
      ['steps', 'Each authored step and block needs a unique ID.'],
    ])
    expect(issues(step('a', { ...seconds(60), ...metres(100) }))).toEqual([
      ['steps.0', 'Choose a time or distance step goal; omit both for open completion.'],
    ])
    expect(issues(step('a', seconds(90, 60)))).toEqual([
      ['steps.0.durationSeconds', 'The lower bound must not exceed the upper bound.'],
    ])
  })

  it('never reads a faulty block as a single step', () => {
    // With `repeat` but no `steps`, the element fits neither branch of the union.
    expect(issues(step('a', { repeat: 3 }))).toHaveLength(1)
  })

  it('unrolls its blocks', () => {
    const { steps } = EndurancePrescriptionSchema.parse({
      steps: [step('warm-up'), { id: 'repeats', repeat: 2, steps: [step('effort'), step('recover')] }],
    })
    const expanded = expandEnduranceSteps({ steps })
    // The key counts repetitions from 0 and `repetition` from 1, while `index` runs on across the
    // block.
    expect(expanded.map(({ key, index, repetition }) => [key, index, repetition])).toEqual([
      ['warm-up', 0, undefined],
      ['repeats:0:effort', 1, 1],
      ['repeats:0:recover', 2, 1],
      ['repeats:1:effort', 3, 2],
      ['repeats:1:recover', 4, 2],
    ])
    expect(expanded[4]).toMatchObject({ id: 'recover', repetitions: 2, blockId: 'repeats' })
  })

  it('has a total only of what every step gives', () => {
    const timed = [step('a', seconds(600)), step('b', seconds(1200, 1500)), step('c', seconds(600))]
    const totals = (steps: object[]) => enduranceTotals(EndurancePrescriptionSchema.parse({ steps }))
    // The lower bounds give 600 + 1200 + 600 = 2400, the upper ones 600 + 1500 + 600 = 2700.
    expect(totals(timed)).toEqual({ durationSeconds: { lower: 2400, upper: 2700 }, distanceMetres: null })
    expect(totals([...timed, step('open')]).durationSeconds).toBeNull()
  })
})
