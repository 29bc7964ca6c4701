/*
 * Checks three rules behind the home screen: which updates it names, whether it has anything to
 * tell, and when a day is quiet. The functions take plain values, so no component is mounted.
 */
import { expect, it } from 'vitest'
import { hasHomeContent } from './homeSections'
import { latestDistinctUpdates } from './latestDistinctUpdates'
import { isQuietDay } from './useTodayPlan'

it('names the latest updates by instant, and only the last about each thing', () => {
  const meal = { entityType: 'meal', entityId: '1' }
  // In UTC the two about the meal happened at 05:00 and 08:30, so the correction wins although its
  // clock time reads earlier. Entries 9 and 10 are both at 08:00, and 10 is expected first. The
  // last two share a record id and count as one thing.
  const entries = [
    { id: 'written later, happened earlier', occurredAt: '2026-03-02T10:00:00+05:00', ...meal },
    { id: 'meal corrected', occurredAt: '2026-03-02T09:30:00+01:00', ...meal },
    { id: 'entry 9', occurredAt: '2026-03-02T08:00:00Z' },
    { id: 'entry 10', occurredAt: '2026-03-02T09:00:00+01:00' },
    { id: 'old', occurredAt: '2026-03-01T23:59:00Z', recordId: '7' },
    { id: 'older', occurredAt: '2026-03-01T23:58:00Z', recordId: '7' },
  ]
  const latest = (limit: number) => latestDistinctUpdates(entries, (entry) => entry, limit).map(({ id }) => id)
  expect(latest(9)).toEqual(['meal corrected', 'entry 10', 'entry 9', 'old'])
  // A limit below zero gives nothing, rather than cutting entries off the end as a bare slice
  // would.
  expect([latest(1), latest(-1)]).toEqual([['meal corrected'], []])
})

it('has something to tell as soon as more than the everyday cards do', () => {
  const none = { hasIntake: false, hasActive: false }
  const card = (code: string, empty = false) => ({ code, empty })
  // Two everyday cards and an empty care card add up to nothing to tell.
  expect(hasHomeContent([card('energy_balance'), card('recent_updates'), card('care', true)], none, [])).toBe(false)
  // A profile entry alone does not count, while an entry about care does.
  expect(hasHomeContent([], none, [{ category: 'profile' }])).toBe(false)
  expect(hasHomeContent([], none, [{ category: 'care' }])).toBe(true)
  expect(hasHomeContent([], { ...none, hasActive: true }, [])).toBe(true)
  expect(hasHomeContent([card('care')], none, [])).toBe(true)
})

// Each row changes a day on which nothing happened. Zurich is an hour ahead of UTC in early March,
// so 23:30 UTC on the 1st is already 00:30 on the 2nd. An unreadable or missing time must neither
// throw nor count as today.
it.each([
  ['nothing is planned or recorded', {}, true],
  ['something is done', { completedCount: 1 }, false],
  // Still yesterday in UTC.
  ['something was recorded today', { recordedAt: ['2026-03-01T23:30:00Z'] }, false],
  ['records are older or unreadable', { recordedAt: ['2026-03-01T12:00:00Z', 'soon', null] }, true],
])('a day is quiet when %s: %#', (_name, change, expected) => {
  const day = {
    today: '2026-03-02',
    timeZone: 'Europe/Zurich',
    pendingCount: 0,
    completedCount: 0,
    mealCount: 0,
    recordedAt: [],
  }
  expect(isQuietDay({ ...day, ...change })).toBe(expected)
})
