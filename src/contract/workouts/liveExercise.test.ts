/*
 * Checks which exercises can run live, which get a single timer and when a route session counts as
 * not yet begun. Each rule is shown with one accepted case and near misses that differ in one
 * respect.
 */
import { expect, it } from 'vitest'
import { isUnstartedRouteSession, supportsLiveWorkout, usesActivityTimer } from './liveExercise'
import type { WorkoutExercise } from './workoutSession'

it('runs guided practices and the recording schemas that it knows', () => {
  expect(supportsLiveWorkout('box_breathing')).toBe(true)
  expect(supportsLiveWorkout('bench_press', 'strength_set')).toBe(true)
  expect(supportsLiveWorkout('bench_press', 'meal')).toBe(false)
  expect(supportsLiveWorkout('bench_press', null)).toBe(false)
})

it('times an exercise as a whole when it records one duration', () => {
  const duration = { fieldCode: 'duration', unitSymbol: 'min' }
  const timed = (exerciseCode: string, entryKind: 'observation' | 'set', field: object = {}) =>
    usesActivityTimer({ exerciseCode, entryKind, fields: [{ ...duration, ...field }] })
  expect(timed('yoga', 'observation')).toBe(true)
  expect(timed('yoga', 'set')).toBe(false)
  expect(timed('box_breathing', 'observation')).toBe(false)
  // The unit code 'h' wins over the symbol 'min' of the base field, so no timer applies.
  expect(timed('yoga', 'observation', { unitCode: 'h' })).toBe(false)
})

it('tells a route that waits for its recording from one that never had any', () => {
  const run: WorkoutExercise = {
    key: crypto.randomUUID(),
    exerciseCode: 'trail_run',
    values: [],
    sets: [],
    skipped: false,
    recording: null,
  }
  // Dropping the key makes `recording` undefined, which must not pass for the null of a route
  // still waiting.
  const { recording: _, ...unrecorded } = run
  expect(isUnstartedRouteSession({ exercises: [run] })).toBe(true)
  for (const exercises of [[], [run, run], [unrecorded], [{ ...run, exerciseCode: 'swimming_session' }]]) {
    expect(isUnstartedRouteSession({ exercises })).toBe(false)
  }
})
