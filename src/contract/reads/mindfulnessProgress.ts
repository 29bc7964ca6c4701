/*
 * Describes mindfulness practice over a span of days, by day and by session, along with the
 * commitments. `contractVersion` must be 1, so data of another version fails the parse.
 */
import { z } from 'zod'
import { dayKey } from '@/contract/records/textFormats'
import { CommitmentSchema } from './commitment'

const count = z.int().min(0)
/**
 * Spread into days and sessions alike, so the two count in the same way. `minutes` may be null,
 * which differs from 0.
 */
const practice = { practiceCount: count, measuredPractices: count, minutes: z.number().min(0).nullable() }

export const MindfulnessProgressSchema = z.object({
  contractVersion: z.literal(1),
  generatedAt: z.string(),
  timezone: z.string(),
  fromOn: dayKey,
  throughOn: dayKey,
  commitments: z.array(CommitmentSchema),
  activity: z.object({
    days: z.array(z.object({ date: dayKey, sessions: count, ...practice })),
    sessions: z.array(
      z.object({
        recordId: z.int().positive(),
        recordKey: z.string().optional(),
        date: dayKey,
        occurredAt: z.string(),
        exerciseCodes: z.array(z.string()),
        ...practice,
      }),
    ),
  }),
})
export type MindfulnessProgress = z.infer<typeof MindfulnessProgressSchema>
