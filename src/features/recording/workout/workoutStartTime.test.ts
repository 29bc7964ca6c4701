/*
 * Checks a chosen start against a fixed now, 21:30 in Zurich: 23:55 that evening becomes now,
 * while 00:30 the next day, three hours ahead, gives undefined.
 */
import { expect, it } from 'vitest'
import { workoutStartTime } from './workoutStartTime'

const now = new Date('2026-03-02T20:30:00Z')
it.each([
  ['a start that has passed', '2026-03-01T08:00:00Z', '2026-03-01T08:00:00Z'],
  ['one later on the same day', '2026-03-02T22:55:00Z', now],
  ['one within two hours, over midnight', '2026-03-02T22:30:00Z', now],
  ['one on another day', '2026-03-02T23:30:00Z', undefined],
])('takes %s as it can be', (_name, chosen, expected) => {
  expect(workoutStartTime(new Date(chosen), now, 'Europe/Zurich')).toEqual(expected && new Date(expected))
  expect(workoutStartTime(null, now, 'Europe/Zurich')).toBe(now)
})
