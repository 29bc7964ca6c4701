import { z } from 'zod'
import { identifier } from './textFormats'
import { UndoOperation } from './vocabulary'

export const RecordRemovalTargetSchema = z.discriminatedUnion('kind', [
  z.strictObject({ kind: z.literal('record'), recordId: identifier }),
  z.strictObject({ kind: z.literal('exercise'), recordId: identifier, instanceId: identifier }),
  z.strictObject({ kind: z.literal('activity'), activityId: identifier }),
  z.strictObject({ kind: z.literal('planItem'), planItemId: identifier }),
])
export type RecordRemovalTarget = z.infer<typeof RecordRemovalTargetSchema>

export const RecordRemovalCommandSchema = z.strictObject({
  contractVersion: z.literal(1),
  target: RecordRemovalTargetSchema,
  /** True asks what the removal would do, and removes nothing. */
  preview: z.boolean(),
})
export type RecordRemovalCommand = z.infer<typeof RecordRemovalCommandSchema>

export const RecordRemovalResultSchema = z.strictObject({
  operation: z.enum(UndoOperation),
  reversible: z.boolean(),
  /** How many goal reviews no longer match the records they judged. */
  staleReviews: z.int().min(0),
  /** How many other recordings of the same session go with the one that is removed. */
  otherRecordings: z.int().min(1).optional(),
})
export type RecordRemovalResult = z.infer<typeof RecordRemovalResultSchema>
