/*
 * Runs the commands that write exercise records through their schemas: recordings, edits, custom
 * exercises, projects and merges. Many cases take one valid command, change a part of it and look
 * at the messages or at success alone. Where the parsed result is compared with the input, the
 * test also shows that no field was dropped or altered.
 */
import { describe, expect, it } from 'vitest'
import { ExerciseRecordingError } from '@/contract/workouts/refusals'
import {
  ActiveEnergyEstimateSchema,
  CustomExerciseSchema,
  EnduranceMergeCommandSchema,
  ExerciseEditCommandSchema,
  ExerciseProjectCommandSchema,
  ExerciseRecordingSchema,
} from './exerciseRecords'

const id = '5b0c2b52-3f0e-4d6c-9f0e-2f7a4f6a7c11'
/**
 * Gives undefined for a successful parse, so a table row can hold undefined where no issue is
 * expected.
 */
const messages = (result: { error?: { issues: { message: string }[] } | undefined }) =>
  result.error?.issues.map((issue) => issue.message)

describe('a recording', () => {
  const recording = {
    requestId: id,
    occurredAt: { date: '2026-03-01', time: '18:30' },
    exerciseCode: 'bouldering',
    values: [],
    entries: [{ values: [], project: { projectId: 3 } }],
  }

  it('has no entry that says nothing', () => {
    // The only entry has no values, so its project link alone counts as content.
    expect(ExerciseRecordingSchema.parse(recording)).toEqual(recording)
    const blank = { ...recording, entries: [{ values: [], notes: ' ', label: '  ' }] }
    expect(messages(ExerciseRecordingSchema.safeParse(blank))).toEqual([
      'An entry needs a measurement, name, link or note.',
    ])
  })

  // The limits of one minute and one day are both included, 86 400 seconds being 24 hours. 2026 is
  // not a leap year, so 29 February is refused although its format is right.
  it.each([
    [{ durationSeconds: 59 }, false],
    [{ durationSeconds: 60 }, true],
    [{ durationSeconds: 86_400 }, true],
    [{ durationSeconds: 86_401 }, false],
    [{ occurredAt: { date: '2026-03-01', time: '24:00' } }, false],
    [{ occurredAt: { date: '2026-03-01', time: '18:30:00' } }, false],
    [{ occurredAt: { date: '2026-02-29', time: '18:30' } }, false],
  ])('with %j: %s', (change, valid) => {
    expect(ExerciseRecordingSchema.safeParse({ ...recording, ...change }).success).toBe(valid)
  })
})

// A lone lower bound gets just the message about the pair, because the range is not compared then.
it.each([
  [{ value: 500 }, undefined],
  [{ value: 200, lower: 100, upper: 400 }, undefined],
  [{ value: 200, lower: 100 }, ['Provide both energy bounds, or omit both for an exact value.']],
  [{ value: 500, lower: 100, upper: 400 }, ['activeEnergy.value must lie inside lower..upper.']],
])('active energy %j: %j', (energy, issues) => {
  expect(messages(ActiveEnergyEstimateSchema.safeParse(energy))).toEqual(issues)
})

// In `changes` a null entry addresses the exercise itself and 0 its first entry, while in
// `entries` null stands for a new entry. That is why { entry: 0 } passes with nothing else in it
// and a null entry needs content.
it('an edit may change values of the exercise and of its entries, and session fields with them', () => {
  const edit = {
    instanceId: 7,
    sessionNotes: null,
    changes: [
      { entry: null, fieldCode: 'duration', value: 60 },
      { entry: 0, fieldCode: 'weight', value: null },
    ],
    entries: [{ entry: 0 }, { entry: null, label: 'Warm-up wall' }],
  }
  const command = { recordId: 1, mutationId: id, edit }
  expect(ExerciseEditCommandSchema.parse(command)).toEqual(command)
  const withEmptyEntry = { ...command, edit: { ...edit, entries: [{ entry: null, notes: null }] } }
  expect(messages(ExerciseEditCommandSchema.safeParse(withEmptyEntry))).toEqual([
    'A new entry needs a measurement, name, link or note.',
  ])
})

it('a custom exercise names each muscle once', () => {
  const exercise = {
    requestId: id,
    name: 'Rope climb',
    description: '',
    categoryCode: 'strength',
    schemaCode: 'strength_set',
    entryKind: 'set',
    muscles: [{ code: 'lats', role: 'primary' }],
  }
  expect(CustomExerciseSchema.safeParse(exercise).success).toBe(true)
  // The roles differ, but the code alone decides.
  const twice = [...exercise.muscles, { code: 'lats', role: 'supporting' }]
  expect(CustomExerciseSchema.safeParse({ ...exercise, muscles: twice }).success).toBe(false)
})

// A web address has to use https, and null stays allowed for a project without a link.
it.each([
  ['https://climb.example/1', true],
  ['http://climb.example/1', false],
  ['javascript:alert(1)', false],
  [null, true],
])('a climbing project with the link %s: %s', (externalUrl, valid) => {
  const project = { label: 'Arête', location: null, section: null, notes: null, grade: 21, externalUrl }
  expect(ExerciseProjectCommandSchema.safeParse({ action: 'update', projectId: 2, ...project }).success).toBe(valid)
})

it.each([
  [{}, true],
  [{ previewToken: 'A'.repeat(64) }, false],
  [{ previewToken: 'a'.repeat(63) }, false],
  [{ addSensorReadings: true }, true],
  [{ addSensorReadings: false }, false],
])('a merge command with %j: %s', (change, valid) => {
  // Two characters repeated 32 times make the 64 lowercase hex digits that the token needs. The
  // rows try capitals and a length of 63, and show that `addSensorReadings` is either true or left
  // out.
  const command = { sourceInstanceId: 1, targetInstanceId: 2, previewToken: 'a1'.repeat(32), route: 'imported' }
  expect(EnduranceMergeCommandSchema.safeParse({ ...command, ...change }).success).toBe(valid)
})

it('only refusals of the request itself are final', () => {
  // `filter` calls the function detached from its class and also passes index and array, so it has
  // to work from the status alone.
  expect([400, 404, 409, 422, 500].filter(ExerciseRecordingError.matchesStatus)).toEqual([400, 409, 422])
})
