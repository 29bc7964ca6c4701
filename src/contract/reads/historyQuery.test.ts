/*
 * Tests both directions of a history query: text from an address is read into typed values, and
 * values are written as text parameters.
 */
import { expect, it } from 'vitest'
import { HistoryQuerySchema, TrainingHistoryQuerySchema } from './historyQuery'
import { toQueryParams } from './queryParams'

it('reads ids from an address and refuses what it does not know', () => {
  expect(HistoryQuerySchema.parse({ record: '12' })).toEqual({ record: 12 })
  expect(TrainingHistoryQuerySchema.parse({ instance: '7', domain: 'movement' })).toEqual({
    instance: 7,
    domain: 'movement',
  })
  // '12a' converts to NaN and the empty string to 0, so neither is a positive id.
  for (const query of [{ record: '12a' }, { record: '' }, { record: 0 }, { activity: 'run' }, { q: 'x'.repeat(201) }]) {
    expect(TrainingHistoryQuerySchema.safeParse(query).success).toBe(false)
  }
})

it('writes every value but the empty ones', () => {
  // Zero and false must survive, so a plain test for truthy values would not do.
  expect(toQueryParams({ zero: 0, no: false, empty: '', absent: undefined, text: 'a b' })).toEqual({
    zero: '0',
    no: 'false',
    text: 'a b',
  })
})
