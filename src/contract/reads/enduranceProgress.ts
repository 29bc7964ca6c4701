/*
 * Describes progress in an endurance sport over a span of days as Zod schemas, from which the
 * TypeScript types are inferred. Small shared pieces build the summaries of activities, weeks and
 * longer periods; these and the running plan meet in one record, which the outermost schema wraps
 * with the sport, the timezone and the span. The objects are plain `z.object`s, so unknown keys
 * are dropped rather than refused.
 */
import { z } from 'zod'
import { EnduranceWorkoutType, TrainingLoadSource } from '@/contract/endurance/activityDetail'
import { EnduranceSport } from '@/contract/endurance/sports'
import { dayKey } from '@/contract/records/textFormats'
import { BestEffortBasis, PlanItemStatus } from '@/contract/records/vocabulary'

/**
 * Ids start at 1, so a single 0 in a list of ids fails the parse of the whole record around it.
 */
const id = z.int().positive()
const count = z.int().min(0)
/**
 * Keeps an unknown amount apart from a measured 0. Null has to be written out: a field of this
 * kind fails when its key is left out.
 */
const numberOrNull = z.number().nullable()
/**
 * A range is null as a whole or has both ends, so `{ lower: 5000, upper: null }` fails.
 */
const rangeOrNull = z.object({ lower: z.number().min(0), upper: z.number().min(0) }).nullable()
/** Seconds in the heart-rate zones 0 to 5. */
const zoneSeconds = z.array(z.number()).length(6).nullable().optional()

/**
 * A pace may be null, but the distance behind it is a plain number, so an activity without a
 * moving pace carries 0 there. For example, 5000 m in 1800 s go with an elapsed pace of 1800 / 5 =
 * 360 seconds per km. The schema doesn't recompute this; the values have to agree before they get
 * here.
 */
const ActivitySummarySchema = z.object({
  recordId: id,
  instanceIds: z.array(id),
  occurredAt: z.string(),
  date: dayKey,
  kind: z.enum(EnduranceWorkoutType),
  distanceMeters: numberOrNull,
  elapsedSeconds: numberOrNull,
  movingSeconds: numberOrNull,
  elevationGainMeters: numberOrNull,
  elapsedPaceSecondsPerKm: numberOrNull,
  movingPaceSecondsPerKm: numberOrNull,
  elapsedPaceDistanceMeters: z.number(),
  movingPaceDistanceMeters: z.number(),
  recordedLoad: numberOrNull,
  loadDurationSeconds: z.number(),
  loadSource: z.enum(TrainingLoadSource).nullable().optional(),
  loadMissing: count.optional(),
  zoneSeconds,
  zonesEstimated: z.boolean().optional(),
  incompleteFields: z.array(z.string()),
})
export type EnduranceActivitySummary = z.infer<typeof ActivitySummarySchema>

/**
 * The sums may be null while the counts beside them must be numbers, so a week without a recorded
 * distance has null for the sum and still a count in `sessionsWithDistance`.
 */
const WeekSummarySchema = z.object({
  startsOn: dayKey,
  sessions: z.number(),
  activeDays: z.number(),
  recordedDistanceMeters: numberOrNull,
  recordedElapsedSeconds: numberOrNull,
  recordedMovingSeconds: numberOrNull,
  recordedElevationGainMeters: numberOrNull,
  elapsedPaceSecondsPerKm: numberOrNull,
  movingPaceSecondsPerKm: numberOrNull,
  longestRunMeters: numberOrNull,
  recordedLoad: numberOrNull,
  sessionsWithDistance: z.number(),
  sessionsWithElevation: z.number(),
  sessionsWithMovingTime: z.number(),
  sessionsWithElapsedTime: z.number().optional(),
  sessionsWithLoad: z.number(),
  zoneSeconds,
  sessionsWithZones: z.number().optional(),
  recordIds: z.array(id),
})
export type EnduranceWeekSummary = z.infer<typeof WeekSummarySchema>

/**
 * Months and totals take this shape, so a field that is added to the week or made stricter there
 * changes them too.
 */
const PeriodSummarySchema = WeekSummarySchema.extend({ endsOn: dayKey, partial: z.boolean() })
export type EndurancePeriodSummary = z.infer<typeof PeriodSummarySchema>

/**
 * The booleans are independent as far as the schema goes: nothing ties `matched` to the two
 * occurrence counts, or `overdue` to `upcoming`. Code that fills them has to keep them consistent.
 * The upcoming ranges may be absent as well as null, unlike the full ranges.
 */
const PlanSessionSchema = z.object({
  planId: id,
  planItemId: id,
  title: z.string(),
  scheduledOn: dayKey.nullable(),
  status: z.enum(PlanItemStatus),
  occurrences: count,
  matchedOccurrences: count,
  matched: z.boolean(),
  substituted: z.boolean(),
  completedWithoutRecord: z.boolean(),
  overdue: z.boolean(),
  upcoming: z.boolean(),
  distanceMeters: rangeOrNull,
  upcomingDistanceMeters: rangeOrNull.optional(),
  durationSeconds: rangeOrNull,
  upcomingDurationSeconds: rangeOrNull.optional(),
  distanceComplete: z.boolean(),
  durationComplete: z.boolean(),
  recordIds: z.array(id),
})

/**
 * What is planned is a range, what is recorded is one number or null, so comparing the two means
 * testing a number against two ends.
 */
const PlanWeekSchema = z.object({
  startsOn: dayKey,
  plannedSessions: count,
  matchedSessions: count,
  partialSessions: count,
  substitutedSessions: count,
  skippedSessions: count,
  completedWithoutRecord: count,
  overdueSessions: count,
  upcomingSessions: count,
  distanceMeters: rangeOrNull,
  durationSeconds: rangeOrNull,
  longestRunMeters: rangeOrNull,
  upcomingDurationSeconds: rangeOrNull.optional(),
  upcomingDistanceMeters: rangeOrNull.optional(),
  upcomingLongestRunMeters: rangeOrNull.optional(),
  sessionsWithDistance: count,
  sessionsWithDuration: count,
  recordedDistanceMeters: numberOrNull,
  recordedSessions: count,
  extraRecordedSessions: count,
})

/**
 * Joined to the sessions of the plan by `planId`. Either end of a block may be null, so code that
 * sorts or draws blocks by date has to expect that.
 */
const PlanBlockSchema = z.object({
  planId: id,
  title: z.string(),
  startsOn: dayKey.nullable(),
  endsOn: dayKey.nullable(),
  plannedSessions: count,
  matchedSessions: count,
  dueSessions: count,
  matchedDueSessions: count,
  overdueSessions: count,
  completedWithoutRecord: count,
  skippedSessions: count,
})

const RunningPlanSchema = z.object({
  throughOn: dayKey,
  sessions: z.array(PlanSessionSchema),
  weeks: z.array(PlanWeekSchema),
  blocks: z.array(PlanBlockSchema),
  morePlansAvailable: z.boolean(),
})
export type RunningPlan = z.infer<typeof RunningPlanSchema>

/**
 * `activities` and `weeks` must be there, if only as empty arrays; the other parts may be left
 * out, and `loadComparison` may also be null. Its `averageWeeks` is a whole number from 0 to 4, so
 * 4 passes and 5 fails.
 */
export const EnduranceProgressRecordSchema = z.object({
  bestEfforts: z
    .array(
      z.object({
        distanceMeters: z.number(),
        elapsedSeconds: z.number(),
        basis: z.enum(BestEffortBasis),
        startsAtMilliseconds: numberOrNull,
        recordId: id,
        instanceId: id,
        entryId: id.nullable(),
        date: dayKey,
      }),
    )
    .optional(),
  plan: RunningPlanSchema.optional(),
  loadComparison: z
    .object({
      weekStartsOn: dayKey,
      thisWeekLoad: numberOrNull,
      averageLoad: numberOrNull,
      averageWeeks: z.int().min(0).max(4),
      sessions: z.number(),
      sessionsWithLoad: z.number(),
    })
    .nullable()
    .optional(),
  activities: z.array(ActivitySummarySchema),
  weeks: z.array(WeekSummarySchema),
  months: z.array(PeriodSummarySchema).optional(),
  totals: PeriodSummarySchema.optional(),
})
export type EnduranceProgressRecord = z.infer<typeof EnduranceProgressRecordSchema>

/**
 * Nests the record instead of spreading it, so the `throughOn` of the span and the one inside the
 * plan stay separate values.
 */
export const EnduranceProgressSchema = z.object({
  sport: z.enum(EnduranceSport),
  timezone: z.string(),
  fromOn: dayKey,
  throughOn: dayKey,
  progress: EnduranceProgressRecordSchema,
})
export type EnduranceProgress = z.infer<typeof EnduranceProgressSchema>
