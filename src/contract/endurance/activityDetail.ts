/*
 * Defines what an activity is made of, its splits and its samples over time, together with the
 * vocabulary for workouts, load and split roles. Parsing first fills omitted measurements with
 * null, and then checks the rules that span several fields or samples. `ActivityDetailsSchema`
 * joins both lists and checks the order of the samples through `samplesAdvance`. The types are
 * inferred from the parsed output, so the defaulted fields are always present in them.
 */
import { z } from 'zod'
import { mostSplits } from '@/contract/records/limits'
import { instant } from '@/contract/records/textFormats'

export const EnduranceWorkoutType = {
  Easy: 'easy',
  Long: 'long',
  Tempo: 'tempo',
  Intervals: 'intervals',
  Recovery: 'recovery',
  Race: 'race',
  Other: 'other',
} as const
export type EnduranceWorkoutType = (typeof EnduranceWorkoutType)[keyof typeof EnduranceWorkoutType]

export const TrainingLoadSource = {
  Exertion: 'exertion',
  HeartRateZones: 'heart_rate_zones',
  AssumedEffort: 'assumed_effort',
} as const
export type TrainingLoadSource = (typeof TrainingLoadSource)[keyof typeof TrainingLoadSource]

export const SplitKind = { Lap: 'lap', Kilometer: 'kilometer', Mile: 'mile' } as const
export type SplitKind = (typeof SplitKind)[keyof typeof SplitKind]

export const SplitRole = {
  Work: 'work',
  Recovery: 'recovery',
  Warmup: 'warmup',
  Cooldown: 'cooldown',
  Continuous: 'continuous',
} as const
export type SplitRole = (typeof SplitRole)[keyof typeof SplitRole]

/**
 * After parsing, an omitted measurement is null and never undefined, so the checks below need to
 * compare with null only.
 */
const measure = z.number().min(0).nullable().default(null)

export const ActivitySplitSchema = z
  .object({
    kind: z.enum(SplitKind).default(SplitKind.Lap),
    role: z.enum(SplitRole).nullable().default(null),
    distanceMeters: measure,
    elapsedSeconds: z.number().positive(),
    movingSeconds: measure,
    elevationGainMeters: measure,
    elevationLossMeters: measure,
    averageHeartRate: measure,
    maximumHeartRate: measure,
    averageCadence: measure,
    averagePower: measure,
  })
  .superRefine((split, context) => {
    // Equal times pass: 300 of 300 seconds is fine, 301 is not. This check and the next run
    // independently, so one split can report both.
    if (split.movingSeconds !== null && split.movingSeconds > split.elapsedSeconds) {
      context.addIssue({ code: 'custom', message: "A split's moving time cannot exceed its elapsed time." })
    }
    if (
      split.averageHeartRate !== null &&
      split.maximumHeartRate !== null &&
      split.averageHeartRate > split.maximumHeartRate
    ) {
      context.addIssue({ code: 'custom', message: 'Average heart rate cannot exceed maximum heart rate.' })
    }
  })
export type ActivitySplit = z.infer<typeof ActivitySplitSchema>

/**
 * Time is capped at 604,800,000 ms, which is seven days. `speedMetersPerSecond`, `breakBefore` and
 * `recordedAt` have no default and may stay undefined. Latitude and longitude must both be null or
 * both be numbers.
 */
export const ActivitySampleSchema = z
  .object({
    elapsedMilliseconds: z.int().min(0).max(604_800_000),
    distanceMeters: measure,
    speedMetersPerSecond: z.number().min(0).nullable().optional(),
    heartRate: measure,
    cadence: measure,
    power: measure,
    elevationMeters: z.number().nullable().default(null),
    latitude: z.number().min(-90).max(90).nullable().default(null),
    longitude: z.number().min(-180).max(180).nullable().default(null),
    moving: z.boolean().nullable().default(null),
    breakBefore: z.boolean().optional(),
    recordedAt: instant.optional(),
  })
  .refine((sample) => (sample.latitude === null) === (sample.longitude === null), {
    message: 'A GPS point needs both latitude and longitude.',
  })
export type ActivitySample = z.infer<typeof ActivitySampleSchema>

function samplesAdvance(samples: readonly ActivitySample[]): boolean {
  // Starts below zero so that a first sample at 0 ms counts as an advance.
  let elapsed = -1
  let distance = 0
  for (const sample of samples) {
    if (sample.elapsedMilliseconds <= elapsed) return false
    elapsed = sample.elapsedMilliseconds
    // A sample without a distance leaves the last known one in place: 5, null, 4 fails because 4
    // is compared with 5.
    if (sample.distanceMeters === null) continue
    if (sample.distanceMeters < distance) return false
    distance = sample.distanceMeters
  }
  return true
}

/**
 * The order check sees samples that are already parsed, with omitted distances turned into null,
 * as `samplesAdvance` expects. Empty lists pass.
 */
export const ActivityDetailsSchema = z
  .object({
    splits: z.array(ActivitySplitSchema).max(mostSplits).default([]),
    samples: z.array(ActivitySampleSchema).max(20_000).default([]),
  })
  .refine((details) => samplesAdvance(details.samples), {
    message: 'Samples must have strictly increasing elapsed time and nondecreasing cumulative distance.',
  })
export type ActivityDetails = z.infer<typeof ActivityDetailsSchema>

/**
 * The time limit in seconds is the same seven days as for samples. A race without a target time
 * has null; 0 is refused.
 */
export const RaceTargetSchema = z.object({
  distanceMeters: z.number().positive().max(1_000_000),
  targetTimeSeconds: z.number().positive().max(604_800).nullable().default(null),
})
export type RaceTarget = z.infer<typeof RaceTargetSchema>
