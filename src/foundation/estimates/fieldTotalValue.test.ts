/*
 * Checks how the recorded fields of one set become a total, including when incomplete input must
 * give null rather than a number that is too low.
 */
import { expect, it } from 'vitest'
import { fieldTotalValue } from './fieldTotalValue'

// The first row ignores both the unsided 1 and the 3 intervals: 8 + 7 = 15. Weight stays at 40
// because intervals do not multiply it, and the text '5' counts as a number.
it.each<[string, Record<string, number | string | null>, number | null]>([
  ['repetitions', { repetitions_right: 8, repetitions_left: 7, repetitions: 1, intervals: 3 }, 15],
  ['repetitions', { repetitions_right: 8, repetitions: 8 }, null],
  ['duration', { duration: 60, intervals: '5' }, 300],
  ['duration', { duration: 60, intervals: 0 }, null],
  ['duration', { duration: null }, null],
  ['weight', { weight: 40, intervals: 5 }, 40],
  ['distance', {}, null],
  ['distance', { distance: '' }, null],
])('totals %s of %o as %s', (fieldCode, recorded, total) => {
  const values = Object.entries(recorded).map(([code, value]) => ({ fieldCode: code, value }))
  expect(fieldTotalValue(values, fieldCode)).toBe(total)
})
