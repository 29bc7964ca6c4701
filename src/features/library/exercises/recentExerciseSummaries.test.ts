/*
 * Checks the order, the filters and the limit of the recent exercises.
 */
import { expect, it } from 'vitest'
import { recentExerciseSummaries, recentSummariesMatching } from './recentExerciseSummaries'

it('finds the latest exercises by instant', () => {
  const row = (exerciseCode: string, lastOccurredAt: string | null, recentCount = 1) => ({
    exerciseCode,
    lastOccurredAt,
    recentCount,
  })
  // In UTC, a is at 20:00 on 1 March and box_breathing at 22:00, so sorting by text would swap
  // them. Neither c, with a count of 0, nor d, with no time, may appear.
  const rows = [
    row('a', '2026-03-02T01:00:00+05:00'),
    // Later than the one before, though its text is smaller.
    row('box_breathing', '2026-03-01T22:00:00Z'),
    row('c', '2026-03-03T01:00:00Z', 0),
    row('d', null),
    row('e', '2026-02-01T01:00:00Z'),
  ]
  const codes = (found: readonly { exerciseCode: string }[]) => found.map(({ exerciseCode }) => exerciseCode)
  expect(codes(recentExerciseSummaries(rows))).toEqual(['box_breathing', 'a', 'e'])
  expect(codes(recentExerciseSummaries(rows, 1))).toEqual(['box_breathing'])
  // Here box_breathing passes without a schema code, and a does not.
  expect(codes(recentSummariesMatching(rows, (code) => (code === 'e' ? 'strength_set' : null)))).toEqual([
    'box_breathing',
    'e',
  ])
})
