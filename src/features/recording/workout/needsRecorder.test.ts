// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import type { PlanItem } from '@/contract/sync/planItem'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { plannedSessionLink } from '@/features/today/routes'
import { pageWithoutRecorder } from './needsRecorder'

/**
 * Puts all codes into one block; the cast lets the workout carry just the fields that the check
 * reads.
 */
const planned = (...codes: string[]) => ({
  id: '9',
  workout: { blocks: [{ exercises: codes.map((exerciseCode) => ({ exerciseCode })) }] } as PlanItem['workout'],
})
const plan: WorkoutStartSource = { kind: 'plan', planItemId: 9, expectedStateVersion: 0 }
const free = (exerciseCode: string): WorkoutStartSource => ({
  kind: 'exercises',
  title: 'Today',
  exercises: [{ exerciseCode }],
})

// A planned run leads to its plan's link and a freely chosen one to its exercise. Undefined lets
// the start go ahead, as with two exercises or a missing item.
it.each([
  ['a planned run', plan, planned('running_session'), plannedSessionLink('9')],
  ['a run', free('running_session'), null, '/exercises/running_session'],
  ['a run before strength', plan, planned('running_session', 'plank'), undefined],
  ['a ride, which a stopwatch times', free('cycling_session'), null, undefined],
  ['an item that is gone', plan, null, undefined],
])('starts no workout that could not go on without a recorder: %s', (_name, source, item, page) => {
  // The lookup ignores the id and returns the row's item, which a free source never asks for.
  expect(pageWithoutRecorder(source, () => item)).toEqual(page)
})
