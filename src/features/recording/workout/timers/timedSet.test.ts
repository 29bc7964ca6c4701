/*
 * Checks which timer a set gets, which field values its measured seconds become, and which stored
 * timers survive a restore. The cases that need a session build it through timerFor, which starts
 * a workout from one planned exercise and wraps the resulting spec in a timer that is already two
 * seconds into its work.
 */
import { assert, expect, it } from 'vitest'
import { at, fieldValues, startedWorkout } from '@tests/support/liveWorkout'
import { isValidRepSeconds } from './repPace'
import { restoreTimedSet, type TimedSet, timedSetSpec, timedSetValues } from './timedSet'
import { TimedSetClock } from './timedSetClock'

function timerFor(exerciseCode: string, planned: Record<string, number>) {
  const prescription = { entries: [{ values: fieldValues(planned) }] }
  const session = startedWorkout({ kind: 'exercises', title: 'Gym', exercises: [{ exerciseCode, prescription }] })
  const [exercise, definition] = [at(session.exercises), at(session.definitions)]
  const set = at(exercise.sets)
  // Pacing at 2.5 seconds is always requested, but only an exercise that counts repetitions uses
  // it; a plank ignores both arguments.
  const spec = timedSetSpec(definition, exercise, set.key, at(session.snapshot), true, 2.5) ?? assert.fail('No timer.')
  const clock = { state: 'running', index: 1, observed: [5000, 2000], interrupted: false } as const
  const timer: TimedSet = {
    ...spec,
    id: 'a',
    sessionId: session.sessionId,
    exerciseKey: exercise.key,
    setKey: set.key,
    startedAtMs: 1000,
    clock,
  }
  return { session, definition, set, spec, timer }
}

// Twelve repetitions at 2.5 seconds take 30 seconds. With no number the limit of 50 applies, hence
// 125. Durations of 0 and 90,000 fall outside 1 to 86,400 and give a stopwatch.
it.each([
  ['back_squat', { repetitions: 12 }, { seconds: 30, reps: { count: 12 } }],
  ['back_squat', {}, { seconds: 125, reps: { count: null } }],
  ['plank', { duration: 90 }, { seconds: 90, continuous: true }],
  ['plank', { duration: 0 }, { elapsed: true }],
  ['plank', { duration: 90_000 }, { elapsed: true }],
])('times %s planned as %j', (code, planned, spec) => {
  expect(timerFor(code, planned).spec).toMatchObject(spec)
})

// 7.9 seconds hold three whole repetitions of 2.5 seconds and 2.4 hold none. 91 seconds exceed the
// timer's own 90, so nothing is written.
it.each([
  ['back_squat', { weight: 60, repetitions: 12 }, 7.9, { weight: 60, repetitions: 3 }],
  ['back_squat', { repetitions: 12 }, 2.4, undefined],
  ['plank', { duration: 90 }, 40, { duration: 40 }],
  ['plank', { duration: 90 }, 91, undefined],
])('writes what the timer of %s %j measured in %d s', (code, planned, seconds, values) => {
  const target = timerFor(code, planned)
  expect(timedSetValues(target.timer, target, seconds)).toEqual(values && fieldValues(values))
})

it('restores a countdown paused, unless its set or its observations no longer fit', () => {
  const { session, timer, set } = timerFor('plank', { duration: 90 })
  expect(restoreTimedSet(timer, session)?.clock).toMatchObject({ state: 'paused', observed: [5000, 2000] })
  expect(restoreTimedSet({ ...timer, seconds: 60 }, session)).toBeNull()
  // The preparation phase lasts 5000 ms, so 9000 observed in it cannot be true.
  expect(restoreTimedSet({ ...timer, clock: { ...timer.clock, observed: [9000, 0] } }, session)).toBeNull()
  set.completedAt = session.startedAt
  expect(restoreTimedSet(timer, session)).toBeNull()
})

it('lets a stopwatch count on while the app is closed', () => {
  const { session, timer } = timerFor('plank', {})
  const restored = restoreTimedSet(timer, session) ?? assert.fail('The timer was dropped.')
  // The clock reads 600 seconds after the start at 1000 ms; five of them were preparation, which
  // leaves 595 of work.
  const clock = new TimedSetClock(restored, () => 601_000, restored.startedAtMs)
  clock.restore(restored.clock)
  expect([clock.running, clock.workSeconds]).toEqual([true, 595])
})

it('takes paces from 1 to 30 seconds in half steps', () => {
  expect([0.5, 1, 2.25, 2.5, 30, 30.5, Number.NaN].filter(isValidRepSeconds)).toEqual([1, 2.5, 30])
})
