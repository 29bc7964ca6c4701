/*
 * Checks the choice of pending occurrences around a fixed moment.
 */
import { expect, it } from 'vitest'
import { pendingExerciseOccurrences } from './pendingExerciseOccurrences'

it('keeps what is ahead, and what the person came for', () => {
  const now = Date.parse('2026-03-02T10:00:00Z')
  const planned = (plannedExerciseInstanceId: string, scheduledAt: string | null, status = 'pending') => ({
    plannedExerciseInstanceId,
    scheduledAt,
    status,
  })
  // The offsets turn the order of the clock times round: 10:30+01:00 is 09:30 UTC, before now, and
  // 09:30-01:00 is 10:30 UTC, after it.
  const occurrences = [
    planned('past', '2026-03-02T10:30:00+01:00'),
    planned('ahead', '2026-03-02T09:30:00-01:00'),
    planned('open', null),
    planned('done', null, 'completed'),
  ]
  const ids = (time: number, selected?: string) =>
    pendingExerciseOccurrences(occurrences, time, selected).map((occurrence) => occurrence.plannedExerciseInstanceId)
  // A selected id keeps the past occurrence; a time that is not a number keeps all that are
  // pending.
  expect([ids(now), ids(now, 'past'), ids(Number.NaN)]).toEqual([
    ['ahead', 'open'],
    ['past', 'ahead', 'open'],
    ['past', 'ahead', 'open'],
  ])
})
