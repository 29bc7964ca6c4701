/*
 * Checks that a removal target takes exactly the fields of its kind, and that the strict result
 * schema can be loosened by a reader.
 */
import { expect, it } from 'vitest'
import { RecordRemovalResultSchema, RecordRemovalTargetSchema } from './recordRemoval'

it('names exactly what is removed', () => {
  const accepts = (target: object) => RecordRemovalTargetSchema.safeParse(target).success
  expect(accepts({ kind: 'exercise', recordId: '1', instanceId: '2' })).toBe(true)
  expect(accepts({ kind: 'exercise', recordId: '1' })).toBe(false)
  // An extra field is refused, not ignored, so a request meant for one exercise cannot pass as the
  // whole record.
  expect(accepts({ kind: 'record', recordId: '1', instanceId: '2' })).toBe(false)
})

it('can be read without refusing the fields of a newer server', () => {
  const answer = { operation: 'retract', reversible: true, staleReviews: 0, later: 1 }
  expect(RecordRemovalResultSchema.safeParse(answer).success).toBe(false)
  expect(RecordRemovalResultSchema.strip().parse(answer)).not.toHaveProperty('later')
})
