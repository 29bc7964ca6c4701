/*
 * Checks the way from a wall-clock time back to its UTC instant, first at chosen moments around
 * clock changes, then at each midnight of a whole year. The second test turns the instants back
 * into dates, so both directions must agree.
 */
import { expect, it } from 'vitest'
import { addDays, formatZonedDate } from './dayKeys'
import { instantAt } from './wallClock'

// For the skipped 02:30 the offset from before the change applies: 02:30 - 1 h = 01:30 UTC, which
// clocks there show as 03:30. For the repeated 02:30 the earlier instant, at +02:00, is expected.
it.each([
  ['an ordinary morning', 'Europe/Zurich', '2026-03-04', '07:30', '2026-03-04T06:30:00.000Z'],
  ['the minute before the clocks go forward', 'Europe/Zurich', '2026-03-29', '01:59', '2026-03-29T00:59:00.000Z'],
  ['an hour that the clocks skip', 'Europe/Zurich', '2026-03-29', '02:30', '2026-03-29T01:30:00.000Z'],
  ['the minute after they went forward', 'Europe/Zurich', '2026-03-29', '03:00', '2026-03-29T01:00:00.000Z'],
  ['the first of two equal hours', 'Europe/Zurich', '2026-10-25', '02:30', '2026-10-25T00:30:00.000Z'],
  ['the hour after both', 'Europe/Zurich', '2026-10-25', '03:00', '2026-10-25T02:00:00.000Z'],
  ['a day that begins at one o’clock', 'America/Havana', '2026-03-08', '00:00', '2026-03-08T05:00:00.000Z'],
  ['a change by half an hour', 'Australia/Lord_Howe', '2026-10-04', '02:30', '2026-10-03T15:30:00.000Z'],
  ['an offset with quarters', 'Pacific/Chatham', '2026-04-05', '04:00', '2026-04-04T15:15:00.000Z'],
])('finds the instant of %s', (_, timezone, day, time, expected) => {
  expect(instantAt(day, time, timezone)).toBe(expected)
})

it.each(['Europe/Zurich', 'America/Havana', 'America/Santiago', 'Australia/Lord_Howe', 'Pacific/Kiritimati'])(
  'begins each day of a year in %s where the one before ends',
  (timezone) => {
    // Day keys have a fixed width with leading zeros, so comparing them as text follows the
    // calendar.
    for (let day = '2026-01-01'; day < '2027-01-01'; day = addDays(day, 1)) {
      const start = instantAt(day, '00:00', timezone)
      const justBefore = new Date(Date.parse(start) - 1)
      // One millisecond must separate the two dates, which rules out a gap or an overlap even
      // where midnight itself is skipped, as in Havana.
      expect([formatZonedDate(justBefore, timezone), formatZonedDate(start, timezone)]).toEqual([addDays(day, -1), day])
    }
  },
)
