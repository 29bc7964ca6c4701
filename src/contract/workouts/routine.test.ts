/*
 * Checks the limits on a routine to be saved, the shape of a saved one, the commands and the final
 * refusals. The cases sit at the edges, such as 100 exercises against 101.
 */
import { expect, it } from 'vitest'
import { RoutineError } from './refusals'
import { RoutineCommandSchema, RoutineSaveSchema, SavedRoutineSchema } from './routine'

const requestId = '5b0c2b52-3f0e-4d6c-9f0e-2f7a4f6a7c11'
const exercise = { exerciseCode: 'deadlift', prescription: {} }

it.each([
  [{}, true],
  [{ title: '   ' }, false],
  [{ exercises: [] }, false],
  [{ exercises: Array(100).fill(exercise) }, true],
  [{ exercises: Array(101).fill(exercise) }, false],
])('routine %#: %s', (change, valid) => {
  // A title of blanks fails because it is trimmed before its length is checked.
  const routine = { title: 'Pull day', exercises: [exercise], ...change }
  expect(RoutineSaveSchema.safeParse(routine).success).toBe(valid)
})

it('a saved routine keeps its labels, keys and source', () => {
  const routine = {
    routineId: 4,
    version: 2,
    updatedAt: '2026-03-01T18:30:00Z',
    title: 'Pull day',
    source: { provider: 'social', publicationRef: null, publisherName: 'Ada', publisherHandle: 'ada', revision: 1 },
    exercises: [{ ...exercise, occurrenceKey: requestId, label: 'Deadlift', schemaCode: 'strength_set' }],
    upcoming: [{ planItemId: 1, planId: 2, scheduledAt: null }],
  }
  // Object schemas drop keys they do not declare, so equality proves that each of these is
  // declared.
  expect(SavedRoutineSchema.parse(routine)).toEqual(routine)
})

// A variation must name the version it starts from, and ids begin at 1.
it.each([
  [{ action: 'create_variation', code: 'full_body', expectedVersion: 1, locale: 'de' }, true],
  [{ action: 'create_variation', code: 'full_body' }, false],
  [{ action: 'delete', routineId: 1, expectedVersion: 1 }, true],
  [{ action: 'delete', routineId: 0, expectedVersion: 1 }, false],
])('command %j: %s', (command, valid) => {
  expect(RoutineCommandSchema.safeParse({ requestId, ...command }).success).toBe(valid)
})

it('only refusals of the request itself are final', () => {
  const statuses = [400, 401, 403, 404, 409, 410, 422, 500]
  // The method is passed on unbound, which works only while it does not use `this`.
  expect(statuses.filter(RoutineError.matchesStatus)).toEqual([400, 404, 409, 422])
})
