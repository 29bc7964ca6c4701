/*
 * Parses one shared source with a field changed or added per case, to pin the trimming of labels,
 * an accepted service name and the refusal of unknown keys.
 */
import { expect, test } from 'vitest'
import { parseIssues } from './parseIssues'
import { RecordSourceSchema } from './recordSource'

const source = { type: 'integration', label: ' Ring ', quote: null, reason: null }

test('a record source loses the space around its label, and knows services without a connection of their own', () => {
  expect(RecordSourceSchema.parse({ ...source, connectedService: 'ultrahuman' }).label).toBe('Ring')
})

// Three spaces trim to nothing, which is below the minimum length of 1.
test('a record source refuses a blank label and fields it does not know', () => {
  expect(parseIssues(RecordSourceSchema, { ...source, label: '   ' })).toHaveLength(1)
  expect(RecordSourceSchema.safeParse({ ...source, extra: 1 }).error?.issues[0]?.code).toBe('unrecognized_keys')
})
