/*
 * Checks how the query of a start link becomes the source of a workout, or undefined when it names
 * none that can be started.
 */
import { expect, it } from 'vitest'
import { parseQuery } from 'vue-router'
import { climbingSessionTemplates } from '@/contract/programmes/climbingTemplates'
import { parseWorkoutStartIntent } from './workoutStartIntent'

/**
 * Upper-casing stands for the label lookup, which makes a title put together from labels, such as
 * "A, B", distinguishable from the codes.
 */
const intent = (query: string) => parseWorkoutStartIntent(parseQuery(query), (code) => code.toUpperCase())

// A built-in code wins over a routine id. A state version of 0 is valid, an id of 0 is not. The
// variant counts only beside a single exercise, and an unknown climbing session does not fall back
// to the exercise code.
it.each([
  ['builtInCode=basics&version=1&routineId=4', { kind: 'builtin', code: 'basics', version: 1 }],
  ['routineId=12&version=3', { kind: 'routine', routineId: 12, version: 3 }],
  ['climbingSessionId=7&version=2', { kind: 'climbing_session', templateId: 7, version: 2 }],
  ['planItemId=42&stateVersion=0&exerciseCode=plank', { kind: 'plan', planItemId: 42, expectedStateVersion: 0 }],
  [
    'exerciseCode=plank&variant=side&title=Core',
    { kind: 'exercises', title: 'Core', exercises: [{ exerciseCode: 'plank', variant: 'side' }] },
  ],
  [
    'exerciseCode=a&exerciseCode=b&variant=side',
    { kind: 'exercises', title: 'A, B', exercises: [{ exerciseCode: 'a' }, { exerciseCode: 'b' }] },
  ],
  ['planItemId=42', undefined],
  ['routineId=0&version=3', undefined],
  ['routineId=12', undefined],
  ['climbingSession=no_such&exerciseCode=plank', undefined],
  ['', undefined],
])('reads %s', (query, source) => {
  expect(intent(query)).toEqual(source)
})

it('can start every climbing template', () => {
  for (const { code } of climbingSessionTemplates)
    expect(intent(`climbingSession=${code}`)).toMatchObject({ kind: 'exercises', title: code })
})

// Thirty labels of 17 characters with separators would come to 568 characters; exactly 160 must
// remain.
it('cuts a title that it puts together', () => {
  expect(intent(Array(30).fill('exerciseCode=romanian_deadlift').join('&'))).toMatchObject({
    title: expect.stringMatching(/^.{160}$/),
  })
})
