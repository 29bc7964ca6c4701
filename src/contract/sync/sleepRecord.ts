import { z } from 'zod'
import { instantWithOffset } from '@/contract/records/textFormats'

/** Seconds from UTC, up to 18 hours either way. */
export const zoneOffset = z.int().min(-64_800).max(64_800).nullable()

const sourceCode = z.int().min(0)

export const HealthRecordMetadataSchema = z.strictObject({
  recordingMethod: sourceCode,
  clientRecordId: z.string().nullable(),
  clientRecordVersion: z.string().regex(/^\d+$/),
  device: z
    .strictObject({ type: sourceCode, manufacturer: z.string().nullable(), model: z.string().nullable() })
    .nullable(),
})
export type HealthRecordMetadata = z.infer<typeof HealthRecordMetadataSchema>

export const SleepSessionSchema = z
  .strictObject({
    startedAt: instantWithOffset,
    endedAt: instantWithOffset,
    startZoneOffsetSeconds: zoneOffset,
    endZoneOffsetSeconds: zoneOffset,
    title: z.string().nullable(),
    notes: z.string().nullable(),
    stages: z.array(z.strictObject({ startedAt: instantWithOffset, endedAt: instantWithOffset, stage: sourceCode })),
    metadata: HealthRecordMetadataSchema,
  })
  .superRefine((session, context) => {
    const sessionEnd = Date.parse(session.endedAt)
    let cursor = Date.parse(session.startedAt)
    if (sessionEnd <= cursor) {
      context.addIssue({ code: 'custom', path: ['endedAt'], message: 'Sleep must end after it starts.' })
    }
    session.stages.forEach((stage, index) => {
      const start = Date.parse(stage.startedAt)
      const end = Date.parse(stage.endedAt)
      if (start < cursor || end <= start || end > sessionEnd) {
        const message = 'Sleep stages must be ordered, non-overlapping and within the session.'
        context.addIssue({ code: 'custom', path: ['stages', index], message })
      }
      cursor = end
    })
  })
export type SleepSession = z.infer<typeof SleepSessionSchema>

const heartRate = z.number().positive().max(300)

/** The heart rate measured during a sleep. */
export const HeartRateSummarySchema = z
  .object({
    averageBpm: heartRate,
    minimumBpm: heartRate,
    maximumBpm: heartRate,
    sampleCount: z.int().positive(),
    sampledMinutes: z.int().positive(),
    coveredFiveMinuteBins: z.int().positive(),
  })
  .refine(
    (summary) =>
      summary.minimumBpm <= summary.averageBpm &&
      summary.averageBpm <= summary.maximumBpm &&
      summary.coveredFiveMinuteBins <= summary.sampledMinutes &&
      summary.sampledMinutes <= summary.sampleCount,
    'Heart-rate summary must have consistent bounds and sample counts.',
  )
export type HeartRateSummary = z.infer<typeof HeartRateSummarySchema>
