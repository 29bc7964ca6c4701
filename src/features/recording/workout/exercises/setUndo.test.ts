/*
 * Checks that undoing a removed or unchecked set restores just what was lost: a repeated undo adds
 * nothing, a rest that has run out stays gone, and an exercise that was replaced is left alone.
 * The tests share one starting state, change the live exercise by hand and then restore from the
 * copy made before.
 */
import { expect, it } from 'vitest'
import { copyExercise } from '@/contract/workouts/sessionCopy'
import { at, gymSource, startedWorkout } from '@tests/support/liveWorkout'
import { restoreUndoneSet } from './setUndo'

function beforeChange() {
  const session = startedWorkout(gymSource(['back_squat']))
  const exercise = at(session.exercises)
  at(exercise.sets, 1).completedAt = session.startedAt
  return {
    session,
    exercise,
    undo: { set: 2, exercise: copyExercise(exercise), rest: { endsAt: new Date(5000).toISOString() } },
  }
}

it('puts a removed set back in its place, once', () => {
  const { session, exercise, undo } = beforeChange()
  exercise.sets.splice(1, 1)
  // The second pass finds the set's key already there and inserts no duplicate.
  for (const now of [0, 0]) restoreUndoneSet(session, { ...undo, kind: 'removed' }, now)
  expect(exercise).toEqual(undo.exercise)
})

// The rest ends at 5000 ms and has to lie after now, so it returns at 4000 but not at 5000 itself.
it.each([
  [4000, true],
  [5000, false],
])('gives an unchecked set its completion, and at %i ms its rest: %s', (now, hasRest) => {
  const { session, exercise, undo } = beforeChange()
  at(exercise.sets, 1).completedAt = null
  restoreUndoneSet(session, { ...undo, kind: 'unchecked' }, now)
  expect([at(exercise.sets, 1).completedAt, session.rest]).toEqual([session.startedAt, hasRest ? undo.rest : null])
})

it('puts nothing into an exercise that has taken the place', () => {
  const { session, exercise, undo } = beforeChange()
  Object.assign(exercise, { exerciseCode: 'plank', sets: [] })
  expect([restoreUndoneSet(session, { ...undo, kind: 'removed' }, 0), exercise.sets]).toEqual([false, []])
})
