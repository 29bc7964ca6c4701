/*
 * Describes recorded movement: sessions with their exercises, values and heart rate, summaries for
 * each exercise, and the workspace view that joins them with daily figures. The objects defined
 * here are strict, so an unknown key fails the parse. Defaults fill in absent lists and some
 * absent values, and the inferred types describe the data after parsing, where those fields are
 * present. Data that hasn't been parsed may lack them.
 */
import { z } from 'zod'
import { ExerciseVariantSchema } from '@/contract/exercises/guidance'
import { GradeDisplaySchema } from '@/contract/exercises/measurementSchemas'
import { PlaceSchema } from '@/contract/records/place'
import { RecordSourceSchema } from '@/contract/records/recordSource'
import { TargetMetric } from '@/contract/records/target'
import {
  code,
  dayKey,
  displayText,
  identifier,
  instantWithOffset,
  longText,
  trimmed,
} from '@/contract/records/textFormats'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { WorkspaceValueSchema } from '@/contract/records/workspaceValue'
import { ActiveEnergyExplanation } from './energyBalance'

const count = z.int().min(0)
/**
 * Null means that no effort is known; 0 is a valid effort. It also serves for averages.
 */
const effort = z.number().min(0).max(10).nullable()
const beatsPerMinute = z.number().positive().max(350).optional()

/**
 * Needs an average, a maximum or zones; the percentage and the estimates alone don't suffice. An
 * average may equal the maximum but not exceed it. Zones must have distinct numbers and some time
 * in at least one of them: zone 2 given twice makes a set of 1 against a length of 2 and fails. An
 * empty list fails too, so leave `zones` out when there are none.
 */
export const WorkoutHeartRateSchema = z
  .strictObject({
    averageBpm: beatsPerMinute,
    maximumBpm: beatsPerMinute,
    recordedPercent: z.number().min(0).max(100).optional(),
    estimatedZones: z.boolean().optional(),
    estimatedMaximumBpm: z.number().positive().optional(),
    zones: z
      .array(
        z.strictObject({
          zone: z.int().min(0).max(5),
          durationSeconds: z.number().min(0).max(604_800),
          label: z.string().optional(),
          lowerBpm: z.number().min(0).optional(),
          upperBpm: z.number().positive().nullable().optional(),
        }),
      )
      .max(6)
      .refine(
        (zones) =>
          new Set(zones.map(({ zone }) => zone)).size === zones.length &&
          zones.some(({ durationSeconds }) => durationSeconds > 0),
      )
      .optional(),
  })
  .refine(
    ({ averageBpm, maximumBpm, zones }) => averageBpm !== undefined || maximumBpm !== undefined || zones !== undefined,
  )
  .refine(
    ({ averageBpm, maximumBpm }) => averageBpm === undefined || maximumBpm === undefined || averageBpm <= maximumBpm,
  )
export type WorkoutHeartRate = z.infer<typeof WorkoutHeartRateSchema>

/**
 * Also the shape of `before` and `after` in an exercise change, so a stricter rule here affects
 * those as well. `display` is required even where `value` or `option` is given.
 */
export const RecordedValueSchema = z.strictObject({
  code,
  label: trimmed(1, 180),
  display: displayText,
  unit: z.string().nullable().optional(),
  gradeDisplay: GradeDisplaySchema.optional(),
  value: z.number().nullable().default(null),
  option: code.nullable().default(null),
})
export type RecordedValue = z.infer<typeof RecordedValueSchema>

/**
 * The default replaces an absent list only; null is refused. The exercise and its entries share
 * the limit of 20.
 */
const recordedValues = z.array(RecordedValueSchema).max(20).default([])

/**
 * An absent `domain` becomes movement, so an exercise of another domain has to name it. The
 * duration is a whole number of at least 1 minute or null, while that of the session may be 0 or a
 * fraction.
 */
const SessionExerciseSchema = z.strictObject({
  id: identifier,
  exerciseCode: code,
  schemaCode: code.optional(),
  schemaFields: z.array(z.strictObject({ code, scaleFamilyCode: code.nullable() })).optional(),
  label: trimmed(1, 180),
  description: longText.nullable(),
  location: PlaceSchema.optional(),
  durationMinutes: z.int().min(1).max(1440).nullable(),
  perceivedExertion: effort,
  videoUrl: z.url().max(2000).nullable(),
  videoTitle: trimmed(1, 300).nullable(),
  domain: z.enum(SessionDomain).default(SessionDomain.Movement),
  variantCode: ExerciseVariantSchema.shape.code.nullable(),
  variantLabel: trimmed(1, 180).nullable().default(null),
  values: recordedValues,
  entries: z
    .array(z.strictObject({ label: trimmed(1, 180).nullable(), note: longText.nullable(), values: recordedValues }))
    .max(200)
    .default([]),
  energy: WorkspaceValueSchema.nullable().default(null),
})

/**
 * `elapsedMinutes` may reach 10,080, which equals the 604,800 seconds allowed for a heart-rate
 * zone, whereas `durationMinutes` ends at 1440. `metrics` takes three codes and at most three
 * items.
 */
export const MovementSessionSchema = z.strictObject({
  id: identifier,
  title: trimmed(1, 180),
  description: longText,
  occurredAt: instantWithOffset,
  categoryLabel: trimmed(1, 120),
  elapsedMinutes: z.number().positive().max(10_080).optional(),
  durationMinutes: z.number().min(0).max(1440).nullable(),
  workoutHeartRate: WorkoutHeartRateSchema.optional(),
  activeEnergy: WorkspaceValueSchema.nullable(),
  activeEnergyEstimated: z.boolean().optional(),
  activeEnergyExplanation: z.enum(ActiveEnergyExplanation).optional(),
  metrics: z
    .array(
      z.strictObject({
        code: z.enum([TargetMetric.Duration, TargetMetric.Distance, TargetMetric.ActiveEnergy]),
        quantity: WorkspaceValueSchema,
      }),
    )
    .max(3)
    .default([]),
  exercises: z.array(SessionExerciseSchema).max(80),
  planItemId: identifier.nullable(),
  source: RecordSourceSchema.nullable(),
})
export type MovementSession = z.infer<typeof MovementSessionSchema>

/**
 * The times must be given, with null for none, but the instance ids may also be absent, so check
 * an id for both before linking to it.
 */
export const ExerciseActivitySummarySchema = z.strictObject({
  exerciseCode: z.string().min(1),
  label: z.string(),
  domainCode: z.enum(SessionDomain),
  recentCount: count,
  upcomingCount: count,
  lastOccurredAt: instantWithOffset.nullable(),
  nextPlannedAt: instantWithOffset.nullable(),
  lastRecordedInstanceId: identifier.nullable().optional(),
  nextPlannedInstanceId: identifier.nullable().optional(),
})
export type ExerciseActivitySummary = z.infer<typeof ExerciseActivitySummarySchema>

/**
 * The daily figures stop at 120 days, while the sessions and exercise summaries have no limit
 * here. Training history pages use the same session schema, so a change to it reaches both.
 */
export const WorkspaceMovementSchema = z.strictObject({
  summary: z.strictObject({ sessions30d: count, activeMinutes30d: count, averageEffort: effort }),
  days: z
    .array(
      z.strictObject({
        date: dayKey,
        activeMinutes: z.number().min(0),
        sessions: count,
        averageEffort: effort,
      }),
    )
    .max(120),
  sessions: z.array(MovementSessionSchema),
  exerciseSummaries: z.array(ExerciseActivitySummarySchema),
})
export type WorkspaceMovement = z.infer<typeof WorkspaceMovementSchema>
