/*
 * Checks that days are counted by the dates on a Zurich calendar, not by 24-hour spans.
 */
import { expect, it } from 'vitest'
import { calendarDaysBetween } from './calendarDaysBetween'

// In the clock-change row, 23:30 UTC on 25 March is already 26 March in Zurich, so 1 April is 6
// dates later.
it.each([
  ['the same day', '2026-03-02T22:00:00Z', '2026-03-02T05:00:00Z', 0],
  ['an hour over midnight', '2026-03-02T23:30:00Z', '2026-03-02T22:30:00Z', 1],
  ['the week of the clock change', '2026-04-01T10:00:00Z', '2026-03-25T23:30:00Z', 6],
  ['the wrong way round', '2026-03-01', '2026-03-09', 0],
])('counts the dates of %s', (_name, later, earlier, expected) => {
  expect(calendarDaysBetween(later, earlier, 'Europe/Zurich')).toBe(expected)
})
