/*
 * Checks when a planned climb counts as done, which climb comes next in either order, and which
 * links are accepted. Small builders make plans and sets, so each case shows only what matters to
 * it.
 */
import { expect, it } from 'vitest'
import type { WorkoutSet } from '@/contract/workouts/workoutSession'
import { fieldValues } from '@tests/support/recordingFields'
import { climbLinkEdit } from './climbingEntry'
import { allClimbsDone, climbPlanProgress, isClimbDone } from './climbPlan'

const at = '2026-03-05T10:00:00Z'
/**
 * A count of 0 writes no attempts at all, which makes an entry with an open number rather than a
 * plan of zero.
 */
const plan = (order: 'rounds' | 'by_climb', attempts = [4, 4]) => ({
  prescription: {
    climbing: { attemptRestSeconds: 0, order },
    entries: attempts.map((count) => ({ values: fieldValues(count ? { attempts: count } : {}) })),
  },
})
const climb = (index: number, attempts: number, change: Partial<WorkoutSet> = {}): WorkoutSet => ({
  key: `climb-${index}`,
  prescriptionIndex: index,
  values: fieldValues({ attempts }),
  completedAt: at,
  ...change,
})

// Run against a plan of 3 attempts for the first climb and an open number for the second. Index 2
// has no entry, so even 9 attempts finish nothing there.
it.each([
  ['all attempts made', climb(0, 3), true],
  ['attempts left', climb(0, 2), false],
  ['attempts only planned', climb(0, 3, { completedAt: null }), false],
  ['moved on', climb(0, 1, { finishedAt: at }), true],
  ['any attempt where none were planned', climb(1, 1), true],
  ['outside the plan', climb(2, 9), false],
])('a climb is done or not: %s', (_, set, done) => {
  expect(isClimbDone(set, plan('by_climb', [3, 0]))).toBe(done)
})

it('stays on a climb, or goes round', () => {
  // Out of plan order on purpose. The second climb is not completed, so its 4 attempts are only
  // planned and count as 0.
  const sets = [climb(1, 4, { completedAt: null }), climb(0, 1)]
  expect(climbPlanProgress(sets, plan('by_climb'))).toEqual({ total: 2, done: 0, nextKey: 'climb-0', nextIndex: 0 })
  // In rounds the climb with fewer attempts goes first: 0 on the second against 1 on the first.
  expect(climbPlanProgress(sets, plan('rounds'))).toMatchObject({ nextIndex: 1, round: { current: 1, attempts: 1 } })
  // With one attempt each, the tie falls back to plan order and round 2 begins, with 2 of 4 + 4
  // attempts made.
  expect(climbPlanProgress([climb(0, 1), climb(1, 1)], plan('rounds'))).toMatchObject({
    nextIndex: 0,
    round: { current: 2, total: 4, attempts: 2, targetAttempts: 8 },
  })
  expect(climbPlanProgress(sets, undefined)).toEqual({ total: 0, done: 0, nextKey: null, nextIndex: null })
  // No sets is not done. In the last case the set outside the plan needs only its completion time.
  expect([[], sets, [climb(0, 4), climb(5, 1)]].map((some) => allClimbsDone(some, plan('rounds')))).toEqual([
    false,
    false,
    true,
  ])
})

it('hands on a link only when it is a web address', () => {
  // Null refuses the input, while a blank one clears the link. Spaces around an address are
  // trimmed.
  expect(['example.com/route', 'javascript:alert(1)', ' ', ' https://example.com/route '].map(climbLinkEdit)).toEqual([
    null,
    null,
    { externalUrl: undefined },
    { externalUrl: 'https://example.com/route' },
  ])
})
