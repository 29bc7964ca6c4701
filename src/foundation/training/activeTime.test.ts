/*
 * Checks how recording events become running intervals, and how much of those intervals has passed
 * by a given instant.
 */
import { expect, it } from 'vitest'
import { activeIntervals, activeMillisecondsUntil } from './activeTime'

// A second start leaves the open interval alone, and an end earlier than its start, as with stop
// 800 after start 1000, is clamped to a zero-length interval.
it.each([
  ['', 5000, []],
  ['start 1000', 5000, [[1000, 5000]]],
  [
    'start 1000, pause 3000, resume 4000',
    10_000,
    [
      [1000, 3000],
      [4000, 10_000],
    ],
  ],
  ['start 1000, start 2000, lap 2500, stop 3000', 9000, [[1000, 3000]]],
  ['pause 1000', 5000, []],
  ['start 1000', 500, [[1000, 1000]]],
  ['start 1000, stop 800', 5000, [[1000, 1000]]],
])('runs after "%s" until %d', (text, end, intervals) => {
  const events = text.split(', ').map((event) => {
    const [kind = '', at] = event.split(' ')
    return { kind, at: Number(at) }
  })
  expect(activeIntervals(events, end)).toEqual(intervals)
})

// 3500 falls in the pause, so just the first 2000 counts; 20,000 is past both intervals and gives
// 2000 + 6000.
it.each([
  [5000, 3000],
  [3500, 2000],
  [1000, 0],
  [20_000, 8000],
])('counts until %d only while it ran', (instant, milliseconds) => {
  expect(
    activeMillisecondsUntil(
      [
        [1000, 3000],
        [4000, 10_000],
      ],
      instant,
    ),
  ).toBe(milliseconds)
})
