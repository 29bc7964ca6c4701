// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import RoutineCommandStatus from './RoutineCommandStatus.vue'

/**
 * A refused change can fall back on the version saved before, but a refused new routine has none,
 * so nothing is offered.
 */
const refusal = { refused: true, reason: 'The name is taken.', error: null }
/**
 * Neither refused nor confirmed: the command may have arrived all the same.
 */
const lostAnswer = { refused: false, reason: null, error: null }

it.each([
  ['after a refused new routine, which has none', true, refusal, []],
  ['after a refused change', false, refusal, ['Load saved version']],
  ['after a new routine that may have arrived', true, lostAnswer, ['Try again']],
])('offers what can be done %s', (_name, isNew, failure, offered) => {
  const status = mountWithApp(RoutineCommandStatus, { props: { failure, isNew } })
  expect(status.findAll('button').map((button) => button.text())).toEqual(offered)
})
