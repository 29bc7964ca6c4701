import { expect, test } from 'vitest'
import { groupNotificationsByDay } from './notificationGroups'

test('parts what came today, what came before and what is still to come by the local day', () => {
  // Two hours ahead of UTC: 23:30 of yesterday is 21:30 UTC, and 00:30 of today is 22:30 UTC of yesterday.
  const localDay = (time: string | Date) =>
    new Date(new Date(time).getTime() + 2 * 3_600_000).toISOString().slice(0, 10)
  const now = new Date('2026-03-10T07:00:00Z')
  const times = [
    '2026-03-09T21:30:00Z',
    '2026-03-09T22:30:00Z',
    '2026-03-10T07:00:00Z',
    '2026-03-11T06:00:00Z',
    // Earlier than the next one, though its text is greater.
    '2026-03-10T12:00:00+03:00',
    '2026-03-10T10:00:00Z',
  ]
  expect(groupNotificationsByDay(times, (time) => time, now, localDay)).toEqual({
    today: ['2026-03-10T07:00:00Z', '2026-03-09T22:30:00Z'],
    earlier: ['2026-03-09T21:30:00Z'],
    scheduled: ['2026-03-10T12:00:00+03:00', '2026-03-10T10:00:00Z', '2026-03-11T06:00:00Z'],
  })
})
