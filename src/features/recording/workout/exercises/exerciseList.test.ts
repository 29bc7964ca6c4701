/*
 * Checks how a workout moves between exercises, counts superset rounds and changes its list. A
 * helper starts a session, completes some sets and joins exercises into a superset, so each case
 * is just a few numbers. The settled rule under test is the real one, bound to that session.
 */
import { expect, it } from 'vitest'
import type { WorkoutExercise } from '@/contract/workouts/workoutSession'
import { at, gymSource, startedWorkout } from '@tests/support/liveWorkout'
import {
  addWorkoutExercises,
  exerciseSettled,
  moveWorkoutExercise,
  nextExerciseIndex,
  supersetRoundProgress,
} from './exerciseList'

/** Exercises of three sets, with so many of them completed. */
function workoutWith(completed: number[], superset: number[] = []) {
  const session = startedWorkout(gymSource(completed.map(() => 'back_squat')))
  for (const [index, count] of completed.entries()) {
    // Any time other than null marks a set as completed; the start of the session is simply at
    // hand.
    for (const set of at(session.exercises, index).sets.slice(0, count)) set.completedAt = session.startedAt
    // The group belongs to the planned snapshot, where the members are looked up.
    if (superset.includes(index)) at(session.snapshot, index).prescription.supersetGroup = 'A'
  }
  return {
    session,
    // Reads the list afresh at each call, so it shows the order after a move.
    keyAt: (index: number) => at(session.exercises, index).key,
    isSettled: (exercise: WorkoutExercise) => exerciseSettled(session, exercise),
  }
}

it.each([
  ['stays with an exercise that has sets left', [1, 0], [], 0, -1],
  ['goes on to the next open one', [0, 3, 3, 0], [], 1, 3],
  ['wraps to the first open one', [3, 1, 3], [], 2, 1],
  ['stays when all is done', [3, 3], [], 1, -1],
  ['changes to the partner in a superset', [2, 1, 0], [0, 1], 0, 1],
  ['comes back for the next round', [2, 2, 0], [0, 1], 1, 0],
  ['leaves a finished superset', [3, 3, 0], [0, 1], 1, 2],
])('after a set, the workout %s', (_name, completed, superset, from, next) => {
  const { session, keyAt, isSettled } = workoutWith(completed, superset)
  // The last argument says that a set was just completed, which makes superset partners take turns
  // even with sets left.
  expect(nextExerciseIndex(session, keyAt(from), isSettled, true)).toBe(next)
})

it.each([
  [[2, 1, 0], 0, { current: 2, total: 3 }],
  [[3, 3, 0], 0, { current: 3, total: 3 }],
  [[0, 0, 0], 2, null],
])('counts the round of a superset with %j sets done', (completed, from, round) => {
  const { session, keyAt, isSettled } = workoutWith(completed, [0, 1])
  // With 2 and 1 sets done the slower member decides: 1 + 1 is round 2. The third exercise is
  // outside the group and has no round.
  expect(supersetRoundProgress(session, keyAt(from), isSettled)).toEqual(round)
})

it('moves an exercise only within the list, and adds none beyond the hundredth', () => {
  const { session, keyAt } = workoutWith([0, 0])
  const first = keyAt(0)
  // The elements are evaluated in order: the move up is refused, the move down answers 1, and only
  // then is the key at 1 read.
  expect([moveWorkoutExercise(session, first, -1), moveWorkoutExercise(session, first, 1), keyAt(1)]).toEqual([
    null,
    1,
    first,
  ])
  // Two exercises are there already, which leaves room for 98 of the 120.
  expect(addWorkoutExercises(session, Array(120).fill({ exerciseCode: 'plank' }))).toHaveLength(98)
})
