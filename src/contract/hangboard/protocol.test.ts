/*
 * Checks that a protocol passes up to 200 hangs and 14 400 seconds, both inclusive, and is refused
 * with one shared message beyond either limit.
 */
import { expect, it } from 'vitest'
import { HangboardProtocolSchema } from './protocol'

const message = 'Keep the session within 200 hangs and four hours.'

it.each([
  ['200 hangs', { sets: 20, repetitions: 10 }, undefined],
  ['210 hangs', { sets: 30, repetitions: 7 }, message],
  ['more than four hours', { sets: 20, repetitions: 10, hang: 120, rest: 600 }, message],
  // 10 + 120 × 30 + 29 × 372 = 14 398 seconds
  ['just under four hours', { sets: 30, repetitions: 1, hang: 120, rest: 600, setRest: 372 }, undefined],
  ['just over four hours', { sets: 30, repetitions: 1, hang: 120, rest: 600, setRest: 373 }, message],
])('judges a session with %s', (_name, changes, expected) => {
  // The changes come last, so each case overrides only what it names; 30 × 7 hangs exceeds the
  // count alone.
  const protocol = { prepare: 10, hang: 7, rest: 3, setRest: 60, ...changes }
  expect(HangboardProtocolSchema.safeParse(protocol).error?.issues[0]?.message).toBe(expected)
})
