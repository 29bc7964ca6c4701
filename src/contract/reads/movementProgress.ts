/*
 * Validates an answer about a person's movement over a span of days, and derives the TypeScript
 * types from the same schemas. Smaller schemas for activity, personal records, context, races,
 * training zones and targets come first, and MovementProgressSchema joins them with schemas
 * imported from other modules. Parsing fills in `activity` and `sports` when they are absent,
 * while `context`, `dailyActivityTargets` and `records` stay undefined. Objects built here with
 * `z.object` drop unknown keys and don't refuse them.
 */
import { z } from 'zod'
import { RaceTargetSchema } from '@/contract/endurance/activityDetail'
import { TrainingZoneMetric } from '@/contract/endurance/trainingZones'
import { ActivityTargetsSchema } from '@/contract/records/activityTargets'
import { MovementPreferencesSchema, RecommendationSourceKind } from '@/contract/records/movementPreferences'
import { MovementVisualization } from '@/contract/records/movementVisualization'
import { TargetPeriod, ThresholdOperator } from '@/contract/records/target'
import { dayKey } from '@/contract/records/textFormats'
import { CommitmentSchema } from './commitment'
import { EnduranceProgressRecordSchema } from './enduranceProgress'
import { SportsProgressSchema } from './sportsProgress'

/**
 * `z.enum` checks against the values of this object, so an answer carries `running` and not
 * `Running`. The type of the same name is the union of those values and follows when an entry is
 * added.
 */
export const RecordSport = { Strength: 'strength', Running: 'running', Climbing: 'climbing' } as const
export type RecordSport = (typeof RecordSport)[keyof typeof RecordSport]

export const PersonalRecordKind = {
  Heaviest: 'heaviest',
  EstimatedMax: 'estimatedMax',
  MostReps: 'mostReps',
  BestSetVolume: 'bestSetVolume',
  Distance: 'distance',
  HardestSend: 'hardestSend',
} as const
export type PersonalRecordKind = (typeof PersonalRecordKind)[keyof typeof PersonalRecordKind]

/**
 * Whole numbers from 1 up: 0, -1 and 1.5 are all refused.
 */
const id = z.int().positive()
const numberOrNull = z.number().nullable()
const textOrNull = z.string().nullable()

/**
 * The whole estimate may be null, but one that exists needs a `value` and must state `lower` and
 * `upper`, if only as null. `partial` is either true or absent: an explicit false fails the parse.
 */
const estimateOrNull = z
  .object({
    value: z.number(),
    lower: numberOrNull,
    upper: numberOrNull,
    estimated: z.boolean().optional(),
    partial: z.literal(true).optional(),
    coverageProbability: numberOrNull.optional(),
  })
  .nullable()

/**
 * `minutes` and `energy` must be sent even when they are null, whereas `totalEnergy` may be
 * missing altogether. Code that reads a total therefore has to handle both null and undefined.
 */
const MovementActivitySchema = z.object({
  sessions: z.array(
    z.object({
      recordId: z.number(),
      date: dayKey,
      occurredAt: z.string(),
      title: z.string(),
      minutes: estimateOrNull,
      energy: estimateOrNull,
      totalEnergy: estimateOrNull.optional(),
      mixedDomains: z.boolean(),
    }),
  ),
  weeks: z.array(
    z.object({
      startsOn: dayKey,
      endsOn: dayKey,
      sessions: z.number(),
      activeDays: z.number(),
      minutes: estimateOrNull,
      energy: estimateOrNull,
      totalEnergy: estimateOrNull.optional(),
      sessionsWithMinutes: z.number(),
      sessionsWithEnergy: z.number(),
      sessionsWithTotalEnergy: z.number().optional(),
      recordIds: z.array(z.number()),
    }),
  ),
})
export type MovementActivity = z.infer<typeof MovementActivitySchema>

/**
 * `exerciseCode`, `load`, `reps`, `elapsedSeconds` and `gradeLabel` may be null but not absent.
 * The schema doesn't tie them to `kind`, so a reader has to expect null in each of them.
 */
const PersonalRecordSchema = z.object({
  sport: z.enum(RecordSport),
  kind: z.enum(PersonalRecordKind),
  exerciseCode: textOrNull,
  label: z.string(),
  value: z.number(),
  load: numberOrNull,
  reps: numberOrNull,
  elapsedSeconds: numberOrNull,
  gradeLabel: textOrNull,
  date: dayKey,
  recordId: id,
  instanceId: id,
})
export type PersonalRecord = z.infer<typeof PersonalRecordSchema>

/** The personal records that one session has set. */
export const SessionRecordsSchema = z.object({ records: z.array(PersonalRecordSchema) })
export type SessionRecords = z.infer<typeof SessionRecordsSchema>

/**
 * `program` can be null while recommendations are still listed. Once a context is sent, both keys
 * are required.
 */
const ProgressContextSchema = z.object({
  program: z
    .object({ userProgramId: z.int(), programCode: z.string(), phaseCode: textOrNull, label: z.string() })
    .nullable(),
  recommendations: z.array(
    z.object({
      visualization: z.enum(MovementVisualization),
      position: z.number(),
      rationale: z.string(),
      sourceKind: z.enum(RecommendationSourceKind),
      sourceCode: z.string(),
      sourceLabel: z.string(),
      precedence: z.number(),
    }),
  ),
})

/**
 * Adds the goal, title, status and dates to the fields of RaceTargetSchema. `raceOn` must be a
 * day, while `startsOn` may be null.
 */
const RaceSchema = RaceTargetSchema.extend({
  goalRevisionId: id.optional(),
  goalId: id,
  title: z.string(),
  status: z.string(),
  startsOn: dayKey.nullable(),
  raceOn: dayKey,
})
export type Race = z.infer<typeof RaceSchema>

/**
 * `latestRevisionId` stands apart from `effective.revisionId`, so the two can differ, and either
 * `latestRevisionId` or `effective` can be null. A zone needs a `lower` limit, but its `upper` may
 * be null.
 */
const CurrentTrainingZonesSchema = z.object({
  metric: z.enum(TrainingZoneMetric),
  latestRevisionId: id.nullable(),
  effective: z
    .object({
      revisionId: id,
      metric: z.enum(TrainingZoneMetric),
      effectiveFromOn: dayKey,
      zones: z.array(z.object({ label: z.string(), lower: z.number(), upper: numberOrNull })),
    })
    .nullable(),
})

/**
 * The three limits must all be sent, as a number or as null, whatever the operator is.
 */
const ScalarTargetSchema = z.object({
  targetId: id,
  metricCode: z.string(),
  label: z.string(),
  unit: z.string(),
  unitCode: z.string(),
  operator: z.enum(ThresholdOperator),
  value: numberOrNull,
  lowerValue: numberOrNull,
  upperValue: numberOrNull,
  period: z.enum(TargetPeriod),
})

/**
 * A `contractVersion` other than 1 fails the whole parse. The defaults are functions, so each
 * parse builds new arrays that a caller can change without touching a later result. They stand in
 * only for an absent key: a null `activity` is refused. Zod returns a default without checking it,
 * so keep these objects in step with their schemas.
 */
export const MovementProgressSchema = z.object({
  contractVersion: z.literal(1),
  generatedAt: z.string(),
  timezone: z.string(),
  fromOn: dayKey,
  throughOn: dayKey,
  commitments: z.array(CommitmentSchema),
  activity: MovementActivitySchema.default(() => ({ sessions: [], weeks: [] })),
  sports: SportsProgressSchema.default(() => ({
    cohorts: [],
    omittedCohorts: 0,
    projects: [],
    omittedProjects: 0,
    exerciseChoices: [],
  })),
  preferences: MovementPreferencesSchema,
  context: ProgressContextSchema.optional(),
  presentation: z.object({
    visualizations: z.array(z.enum(MovementVisualization)),
    exerciseCodes: z.array(z.string()),
    automaticVisualizations: z.boolean(),
    automaticExercises: z.boolean(),
  }),
  running: EnduranceProgressRecordSchema.extend({ races: z.array(RaceSchema) }),
  trainingZones: z.array(CurrentTrainingZonesSchema),
  dailyActivityTargets: ActivityTargetsSchema.optional(),
  records: z.object({ fromOn: dayKey, throughOn: dayKey, records: z.array(PersonalRecordSchema) }).optional(),
  scalarTargets: z.array(ScalarTargetSchema),
})
export type MovementProgress = z.infer<typeof MovementProgressSchema>
