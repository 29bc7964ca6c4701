/*
 * Checks how a refusal from the server becomes a typed error: its text survives, an unknown or
 * missing code falls back to `invalid_input`, and only certain statuses count as a refusal.
 */
import { expect, it } from 'vitest'
import { WorkoutSessionError } from './workoutSessionError'

it.each([
  { body: { code: 'workout_version_conflict', error: 'Changed.' }, code: 'workout_version_conflict' },
  { body: { code: 'not_found', error: 'Changed.' }, code: 'invalid_input' },
  { body: { error: 'Changed.' }, code: 'invalid_input' },
])('keeps the text of a refusal, with or without a known code: $body', ({ body, code }) => {
  const error = WorkoutSessionError.fromResponse(body)
  expect([error.code, error.message]).toEqual([code, 'Changed.'])
})

it('takes an answer without a text for another failure', () => {
  // A known code isn't enough: the empty text makes `fromResponse` throw a plain error.
  expect(() => WorkoutSessionError.fromResponse({ code: 'invalid_input', error: '' })).toThrow('without a word')
})

it('knows the statuses of a refusal', () => {
  const statuses = [400, 401, 403, 404, 409, 422, 500]
  expect(statuses.filter((status) => WorkoutSessionError.matchesStatus(status))).toEqual([400, 404, 409, 422])
})
