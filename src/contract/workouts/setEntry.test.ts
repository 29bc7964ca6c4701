/*
 * Pins down which recorded sets and plan confirmations the schemas accept, and when an entry
 * counts as filled. The schema cases parse plain objects; the last table calls `isSetFilled`
 * directly.
 */
import { describe, expect, it } from 'vitest'
import { isSetFilled } from './setEntry'
import { PlanItemRecordingSchema, RecordedSetSchema, setSchemasByRecordingSchema } from './setEntrySchemas'

// Zero repetitions or duration fail, yet zero distance and weight pass, and so does an empty set,
// since each field is optional.
it.each([
  [{ repetitions: 0 }, false],
  [{ repetitions: 1001 }, false],
  [{ duration: 0 }, false],
  [{ duration: 86_401 }, false],
  [{ perceived_exertion: 0.5 }, false],
  [{ weight: 1000.5 }, false],
  [{ distance: 0, weight: 0 }, true],
  [{}, true],
])('the set %j: %s', (set, valid) => {
  expect(RecordedSetSchema.safeParse(set).success).toBe(valid)
})

// One set goes through three schemas; zod drops the keys that a schema doesn't name instead of
// failing.
it('a recording schema keeps only its own fields', () => {
  const set = { repetitions: 5, weight: 20, added_load: 10, distance: 40 }
  expect(setSchemasByRecordingSchema.strength_set.parse(set)).toEqual({ repetitions: 5, weight: 20 })
  expect(setSchemasByRecordingSchema.bodyweight_set.parse(set)).toEqual({ repetitions: 5, added_load: 10 })
  expect(setSchemasByRecordingSchema.loaded_distance.parse(set)).toEqual({ distance: 40, weight: 20 })
})

describe('a confirmed plan item', () => {
  const asPlanned = {
    mode: 'as_planned',
    confirmationId: '5b0c2b52-3f0e-4d6c-9f0e-2f7a4f6a7c11',
    expectedStateVersion: 0,
    occurredAt: '2026-03-01T18:30:00Z',
  }
  // `mode: undefined` overrides the spread “as_planned”, so this object can only match the
  // reviewed form.
  const reviewed = {
    ...asPlanned,
    mode: undefined,
    notes: '',
    exercises: [{ plannedExerciseInstanceId: 1, skipped: true, sets: [{ repetitions: 5 }] }],
  }

  it.each([
    ['as planned', asPlanned, true],
    ['reviewed', reviewed, true],
    ['reviewed without notes', { ...reviewed, notes: undefined }, false],
    ['skipped without sets', { ...reviewed, exercises: [{ ...reviewed.exercises[0], sets: [] }] }, false],
  ])('%s: %s', (_name, recording, valid) => {
    // `data` is undefined after a failed parse, so one assertion covers both outcomes and also
    // proves that nothing was stripped.
    expect(PlanItemRecordingSchema.safeParse(recording).data).toEqual(valid ? recording : undefined)
  })
})

// A label of blanks is trimmed to nothing, whereas a project alone is enough.
it.each([
  [{ values: [], label: '  ' }, false],
  [{ values: [], notes: null }, false],
  [{ values: [], externalUrl: 'https://climb.example/1' }, true],
  [{ values: [{ fieldCode: 'attempts', value: 1 }] }, true],
  [{ values: [], project: { projectId: 1 } }, true],
])('the entry %j holds something: %s', (entry, filled) => {
  expect(isSetFilled(entry)).toBe(filled)
})
