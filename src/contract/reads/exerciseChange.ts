import { z } from 'zod'
import { EntryKind } from '@/contract/exercises/exerciseFields'
import { code } from '@/contract/records/textFormats'
import { RecordedValueSchema } from './movement'

/** One thing that a correction has changed in a recorded exercise. */
export const ExerciseChangeSchema = z.object({
  exerciseCode: code,
  schemaCode: code.optional(),
  label: z.string(),
  /** Absent for what the exercise says as a whole. */
  entry: z.object({ kind: z.enum(EntryKind), number: z.int().positive() }).optional(),
  /** Absent when the exercise, or the entry, came or went as a whole. */
  field: code.optional(),
  change: z.enum(['added', 'removed', 'changed']),
  /** Not told of longer texts. */
  before: RecordedValueSchema.optional(),
  after: RecordedValueSchema.optional(),
})
export type ExerciseChange = z.infer<typeof ExerciseChangeSchema>

/** The member of a corrected session's new data, in the timeline, that lists these changes. */
export const exerciseChangesField = 'exerciseChanges'
