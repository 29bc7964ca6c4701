/*
 * Describes the data of recorded endurance activities as Zod schemas: a list of rows for one
 * sport, and the full detail of one activity with its splits, samples, chart, route and history.
 * The TypeScript types are inferred from the schemas, so a change to a schema changes its type
 * too. Small building blocks at the top are shared by all of them. Splits and samples come from
 * `activityDetail`, which brings its own checks and defaults along.
 */
import { z } from 'zod'
import { WorkoutHeartRateSchema } from '@/contract/reads/movement'
import { dayKey } from '@/contract/records/textFormats'
import { BestEffortBasis } from '@/contract/records/vocabulary'
import { SensorAcquisitionSchema } from '@/contract/sync/healthImportSchemas'
import { ActivitySampleSchema, ActivitySplitSchema } from './activityDetail'
import { EnduranceGuideSchema } from './guidedObservations'
import { RouteImportSourceSchema } from './routeImport'
import { EnduranceSport } from './sports'
import { TrainingZoneMetric } from './trainingZones'

/**
 * At least 1. The route uses it for `pointCount` and `sampleStride` as well, so neither can be 0.
 */
const id = z.int().positive()
/**
 * Unlike `id`, this accepts 0.
 */
const count = z.int().min(0)
/**
 * Nullable but not optional: the key has to be present, and null says that there is no value. The
 * same holds for `textOrNull`.
 */
const numberOrNull = z.number().nullable()
const textOrNull = z.string().nullable()

/** The activity was recorded more than once, and another recording counts. */
const isLeftOut = z.boolean().optional()
/** GPS was lost on the way, which the distance therefore doesn't hold whole. */
const lacksStretch = z.boolean().optional()

/**
 * Missing measurements are written as null, while the flags `workTime`, `lacksStretch` and
 * `isLeftOut` may be left out altogether. Code that reads a row has to treat an absent flag as
 * undefined, not as false.
 */
export const EnduranceActivityRowSchema = z.object({
  recordId: id,
  instanceId: id,
  exerciseCode: z.string(),
  title: z.string(),
  occurredAt: z.string(),
  date: dayKey,
  sourceLabel: textOrNull,
  distanceMeters: numberOrNull,
  elapsedSeconds: numberOrNull,
  movingSeconds: numberOrNull,
  workTime: z.boolean().optional(),
  elevationGainMeters: numberOrNull,
  activeEnergyKcal: numberOrNull,
  lacksStretch,
  isLeftOut,
})
export type EnduranceActivityRow = z.infer<typeof EnduranceActivityRowSchema>

/**
 * `next` must be given even when it is null; leaving it out fails the parse.
 */
export const EnduranceActivitiesSchema = z.object({
  sport: z.enum(EnduranceSport),
  activities: z.array(EnduranceActivityRowSchema),
  next: textOrNull,
})
export type EnduranceActivities = z.infer<typeof EnduranceActivitiesSchema>

/**
 * These values are what a chart series carries as its `metric`. They are matched exactly, so
 * `heartRate` passes and `heart_rate` does not.
 */
export const ActivityChartSeries = {
  Pace: 'pace',
  HeartRate: 'heartRate',
  Cadence: 'cadence',
  Power: 'power',
  Elevation: 'elevation',
  Distance: 'distance',
} as const
export type ActivityChartSeries = (typeof ActivityChartSeries)[keyof typeof ActivityChartSeries]

/**
 * Each chart point has to carry one of these or null in `paceBasis`, whatever the metric of its
 * series.
 */
export const PaceBasis = { RecordedSpeed: 'recorded_speed', DistanceTime: 'distance_time' } as const
export type PaceBasis = (typeof PaceBasis)[keyof typeof PaceBasis]

/**
 * A chart may be empty: `sampleCount` accepts 0 here and in each series. A point always has a
 * time, but its `value` may be null, so code that draws it must handle points without a number.
 */
const ActivityChartSchema = z.object({
  sampleCount: count,
  durationMilliseconds: z.number().min(0),
  series: z.array(
    z.object({
      metric: z.enum(ActivityChartSeries),
      sampleCount: count,
      points: z.array(
        z.object({
          elapsedMilliseconds: z.number().min(0),
          value: numberOrNull,
          breakBefore: z.boolean(),
          paceBasis: z.enum(PaceBasis).nullable(),
          notMoving: z.boolean(),
        }),
      ),
    }),
  ),
})
export type ActivityChart = z.infer<typeof ActivityChartSchema>

/**
 * An activity without a route leaves out `route` in the detail; it can't send one with a count of
 * 0. Latitude and longitude are required in each point, unlike in a sample, where both may be
 * null.
 */
const ActivityRouteSchema = z.object({
  pointCount: id,
  sampleStride: id,
  points: z.array(
    z.object({
      elapsedMilliseconds: count,
      latitude: z.number().min(-90).max(90),
      longitude: z.number().min(-180).max(180),
      elevationMeters: numberOrNull,
      breakBefore: z.boolean(),
    }),
  ),
  lostSignal: z.boolean().optional(),
})
export type ActivityRoute = z.infer<typeof ActivityRouteSchema>

/**
 * A plain object of fields rather than a schema, so that it can be spread into the objects for
 * similar routes and for earlier best efforts.
 */
const earlierActivity = { instanceId: id, recordId: id, date: dayKey, label: z.string(), sourceLabel: textOrNull }
/**
 * Spread into the activity's own best efforts and those in its history, which keeps the two alike.
 * `startsAtMilliseconds` may be null, but not missing.
 */
const effortBasis = { basis: z.enum(BestEffortBasis), startsAtMilliseconds: numberOrNull }

/**
 * Accepts contract version 1 only. The lists `splits`, `bestEfforts`, `zones` and `samples` are
 * required and may be empty, whereas larger parts such as `route`, `chart` and `history` are left
 * out when there is nothing to send. In a zone, a null `upper` means that no upper bound is given.
 * `connectedService` and `sessionTitle` may be text, null or absent, so readers have to cover all
 * three.
 */
export const EnduranceActivityDetailSchema = z.object({
  contractVersion: z.literal(1),
  instanceId: id,
  recordId: id,
  exerciseCode: z.string(),
  label: z.string(),
  occurredAt: z.string(),
  date: dayKey,
  splits: z.array(ActivitySplitSchema),
  bestEfforts: z.array(z.object({ distanceMeters: z.number(), elapsedSeconds: z.number(), ...effortBasis })),
  zones: z.array(
    z.object({
      metric: z.enum(TrainingZoneMetric),
      revisionId: id,
      distribution: z.object({
        zones: z.array(z.object({ label: z.string(), lower: z.number(), upper: numberOrNull, seconds: z.number() })),
        classifiedSeconds: z.number(),
        unclassifiedSeconds: z.number(),
        gapSeconds: z.number(),
      }),
    }),
  ),
  sampleCount: z.int(),
  chartSampleStride: z.int(),
  samples: z.array(ActivitySampleSchema),
  route: ActivityRouteSchema.optional(),
  chart: ActivityChartSchema.optional(),
  summary: z
    .object({
      distanceMeters: numberOrNull,
      elapsedSeconds: numberOrNull,
      elapsedPaceSecondsPerKm: numberOrNull,
      /** Without the pauses, where there were some. */
      movingSeconds: numberOrNull.optional(),
      lacksStretch,
      activeEnergy: z.object({ kcal: z.number(), estimated: z.boolean() }).nullable().optional(),
    })
    .optional(),
  heartRate: WorkoutHeartRateSchema.optional(),
  vo2Max: z
    .object({
      recordId: id,
      value: z.number().positive(),
      lower: numberOrNull,
      upper: numberOrNull,
      unit: z.literal('ml_kg_min'),
      observedAt: z.string(),
      sourceLabel: textOrNull,
      estimated: z.boolean().optional(),
      contributingRecordIds: z.array(id).optional(),
      method: z.literal('running_hr_speed_v1').optional(),
      qualifyingSeconds: z.number().min(0).optional(),
    })
    .optional(),
  history: z
    .object({
      examinedRuns: count,
      moreAvailable: z.boolean(),
      similarRoutes: z.array(
        z.object({
          ...earlierActivity,
          distanceMeters: numberOrNull,
          elapsedSeconds: numberOrNull,
          elapsedDifferenceSeconds: numberOrNull,
        }),
      ),
      bestEfforts: z.array(
        z.object({
          ...earlierActivity,
          distanceMeters: z.number().positive(),
          elapsedSeconds: z.number().positive(),
          ...effortBasis,
        }),
      ),
    })
    .optional(),
  sensorAcquisition: SensorAcquisitionSchema.optional(),
  routeImportSource: RouteImportSourceSchema.optional(),
  guide: EnduranceGuideSchema.optional(),
  canMergeWithImported: z.boolean().optional(),
  isLeftOut,
  mergedFromLithmore: z.boolean().optional(),
  connectedService: textOrNull.optional(),
  sessionTitle: textOrNull.optional(),
})
export type EnduranceActivityDetail = z.infer<typeof EnduranceActivityDetailSchema>
