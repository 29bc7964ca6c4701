/*
 * Checks the selection, order and split of sessions against a fixed `now` of 10:00 UTC on 1 March.
 */
import { expect, it } from 'vitest'
import { splitUpcomingSessions } from './splitUpcomingSessions'

const pending = (scheduledAt: string | null) => ({ status: 'pending', scheduledAt })

it('keeps what is open and ahead, orders it by instant and splits it after exactly seven days', () => {
  // The session `now` is at 12:00+02:00, that is 10:00Z, a wait of zero, so it comes before `soon`
  // although its text sorts after.
  const [now, soon, weekOn] = ['2026-03-01T12:00:00+02:00', '2026-03-01T11:00:00Z', '2026-03-08T10:00:00Z'].map(pending)
  const ignored = [
    pending('2026-03-01T09:59:00Z'),
    pending(null),
    { status: 'skipped', scheduledAt: '2026-03-02T10:00:00Z' },
  ]
  const sessions = [weekOn, soon, now, ...ignored].filter((session) => session !== undefined)
  expect(splitUpcomingSessions(sessions, Date.parse('2026-03-01T10:00:00Z'))).toEqual({
    next: [now, soon],
    later: [weekOn],
  })
  expect(splitUpcomingSessions(sessions, Number.NaN)).toEqual({ next: [], later: [] })
})
