/*
 * Defines the filters for reading a history, with a wider set for training. Both queries are
 * strict, and the extended one keeps that, so a misspelt filter is an error and not a silently
 * wider search.
 */
import { z } from 'zod'
import { dayKey, text, trimmed } from '@/contract/records/textFormats'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { RecordSourceType } from '@/contract/records/vocabulary'

/** A search looks through these unless it asks for older ones. */
export const latestSearched = 100

/**
 * Converts text such as '12' to 12. `optional` stands last so that an absent id stays undefined
 * instead of being converted to NaN and refused.
 */
const numericId = z.coerce.number().int().positive().optional()

/**
 * `before` takes the `next` of the previous history page.
 */
export const HistoryQuerySchema = z.strictObject({
  from: dayKey.optional(),
  through: dayKey.optional(),
  before: text(1, 600).optional(),
  includeOlder: z.boolean().optional(),
  q: trimmed(0, 200).optional(),
  source: z.enum(RecordSourceType).optional(),
  record: numericId,
})
export type HistoryQuery = z.infer<typeof HistoryQuerySchema>

export const TrainingHistoryQuerySchema = HistoryQuerySchema.extend({
  instance: numericId,
  domain: z.enum(SessionDomain).optional(),
  category: text(1, 80).optional(),
  exercise: text(1, 120).optional(),
})
export type TrainingHistoryQuery = z.infer<typeof TrainingHistoryQuerySchema>

export const HistoryRange = { AllTime: 'all', LastYear: 'year', Last30Days: 'month' } as const
export type HistoryRange = (typeof HistoryRange)[keyof typeof HistoryRange]
