/*
 * Validates what is read about sleep: scored nights, the history of sessions and a timeline. A
 * score and a period are described once and then combined: the present model gives each night a
 * main period, additional periods and a score, while the older model lists scores alone. The
 * literal in `model` tells the two apart. History and timeline share one strict entry, which wraps
 * a session from the sync contract.
 */
import { z } from 'zod'
import { dayKey, instant, instantWithOffset } from '@/contract/records/textFormats'
import { ConnectedService } from '@/contract/records/vocabulary'
import { HeartRateSummarySchema, SleepSessionSchema } from '@/contract/sync/sleepRecord'
import { SleepDurationKind, SleepIssue, SleepStage } from './sleepVocabulary'

/** Why a night has a score, or has none. */
export const SleepScoreReason = {
  Scored: 'scored',
  InsufficientHistory: 'insufficient_history',
  IncompleteStages: 'incomplete_stages',
  UnsupportedAge: 'unsupported_age',
} as const
export type SleepScoreReason = (typeof SleepScoreReason)[keyof typeof SleepScoreReason]

/**
 * Used as the `status` of the heart rate part of a score, beside a `baselineBpm` that may be null.
 */
export const SleepBaselineState = {
  Used: 'used',
  Sparse: 'sparse',
  BuildingBaseline: 'building_baseline',
} as const
export type SleepBaselineState = (typeof SleepBaselineState)[keyof typeof SleepBaselineState]

const recordId = z.int().positive()
/**
 * Fractions are allowed, negative values are not.
 */
const minutes = z.number().min(0)
const score = z.number().min(0).max(100)
/**
 * A plain object of fields, not a schema, so that it can be spread into both a period and its
 * sessions. The offsets are in seconds, such as 3600 for +01:00, and may be null.
 */
const zonedPeriod = {
  startedAt: instantWithOffset,
  endedAt: instantWithOffset,
  startZoneOffsetSeconds: z.int().nullable(),
  endZoneOffsetSeconds: z.int().nullable(),
}

/**
 * `reason` is required whether or not there is a `score`, so a night without one can still say
 * why. The parts behind the score can be null separately: `heartRate` may be missing while
 * `components` is there. Within `heartRate`, `observed` and `coveragePercent` are required, but
 * `baselineBpm` and `penalty` may be null. The schema checks ranges only and doesn't recompute the
 * score from its components.
 */
export const SleepScoreSchema = z.object({
  date: dayKey,
  recordId,
  endedAt: instantWithOffset,
  score: z.int().min(0).max(100).nullable(),
  estimated: z.boolean().optional(),
  reason: z.enum(SleepScoreReason),
  recordedNights: z.int().min(0).max(7),
  asleepMinutes: minutes.nullable(),
  continuityPercent: score.nullable(),
  timingVariationMinutes: minutes.nullable(),
  recentAverageMinutes: minutes.nullable(),
  heartRate: z
    .object({
      observed: HeartRateSummarySchema,
      coveragePercent: score,
      baselineBpm: z.number().positive().nullable(),
      baselineNights: z.int().min(0).max(21),
      /** Points taken off the score. */
      penalty: z.number().min(0).max(10).nullable(),
      status: z.enum(SleepBaselineState),
    })
    .nullable(),
  components: z.object({ duration: score, continuity: score, regularity: score, shortNight: score }).nullable(),
})
export type SleepScore = z.infer<typeof SleepScoreSchema>

/**
 * A period rests on at least one session, so an empty list is refused. `stages` has room for 8
 * entries, as many as there are stage codes, and takes the numbers themselves: 4 passes, 8 does
 * not. `asleepMinutes` may be null, but the recorded, gap and overlap minutes must be numbers.
 */
export const SleepPeriodSchema = z.object({
  recordId,
  ...zonedPeriod,
  asleepMinutes: minutes.nullable(),
  recordedMinutes: minutes,
  gapMinutes: minutes,
  overlapMinutes: minutes,
  stages: z.array(z.object({ stage: z.enum(SleepStage), minutes })).max(8),
  issues: z.array(z.enum(SleepIssue)),
  sessions: z
    .array(
      z.object({
        recordId,
        availableAt: instantWithOffset.optional(),
        service: z.enum(ConnectedService),
        ...zonedPeriod,
        durationMinutes: minutes,
        durationKind: z.enum(SleepDurationKind),
      }),
    )
    .min(1)
    .max(500),
})
export type SleepPeriod = z.infer<typeof SleepPeriodSchema>

/**
 * Accepts at most 30 nights, each with a full score object even if the score inside it is null.
 * `additional` may be empty, but `main` may not be absent. `knownMinor` can be undefined, which a
 * reader should not take for false.
 */
export const SleepModelSchema = z.object({
  model: z.literal('lithmore_sleep_v2'),
  generatedAt: instant,
  timezone: z.string(),
  knownMinor: z.boolean().optional(),
  nights: z
    .array(
      z.object({
        date: dayKey,
        main: SleepPeriodSchema,
        additional: z.array(SleepPeriodSchema),
        score: SleepScoreSchema,
      }),
    )
    .max(30),
  /** Older readings that carry a duration and nothing else. */
  legacyReadings: z
    .array(
      z.object({
        recordId,
        availableAt: instantWithOffset.optional(),
        observedAt: instantWithOffset,
        durationMinutes: minutes,
      }),
    )
    .max(500),
})
export type SleepModel = z.infer<typeof SleepModelSchema>

/**
 * Here a night is the score itself, with no periods or stages. Code that handles both models has
 * to check `model` before it reads a night.
 */
export const SleepModelV1Schema = z.object({
  model: z.literal('lithmore_sleep_v1'),
  generatedAt: instant,
  timezone: z.string(),
  nights: z.array(SleepScoreSchema).max(30),
})
export type SleepModelV1 = z.infer<typeof SleepModelV1Schema>

/**
 * Strict, so an unknown key beside these five fails the entry and with it the whole history or
 * timeline. `durationKind` has to be read along with `durationMinutes`, since the minutes can
 * cover the session or only the time asleep.
 */
const SleepSessionEntrySchema = z.strictObject({
  recordId,
  durationMinutes: minutes,
  durationKind: z.enum(SleepDurationKind),
  service: z.enum(ConnectedService),
  session: SleepSessionSchema,
})
export type SleepSessionEntry = z.infer<typeof SleepSessionEntrySchema>

/**
 * `nextBefore` must be sent on the last page too, as null; leaving it out fails the parse.
 */
export const SleepHistorySchema = z.strictObject({
  sessions: z.array(SleepSessionEntrySchema),
  /** The cursor of the next older page; null at the end. */
  nextBefore: z.string().nullable(),
})
export type SleepHistory = z.infer<typeof SleepHistorySchema>

/**
 * `intervalMinutes` is a whole number from 1 to 30. Unlike the history, a timeline has no cursor.
 */
export const SleepTimelineSchema = z.strictObject({
  intervalMinutes: z.int().min(1).max(30),
  sessions: z.array(SleepSessionEntrySchema),
})
export type SleepTimeline = z.infer<typeof SleepTimelineSchema>
