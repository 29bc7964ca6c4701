import { z } from 'zod'
import { instantWithOffset, text, trimmed } from '@/contract/records/textFormats'
import { SensorAcquisitionStatus, SensorChannel } from './healthImport'
import { SensorAcquisitionSchema, SensorSampleSchema } from './healthImportSchemas'
import { HealthRecordBaseSchema } from './healthRecordBase'

export const ExerciseActivity = {
  Running: 'running',
  Walking: 'walking',
  Cycling: 'cycling',
  Swimming: 'swimming',
  Other: 'other',
} as const
export type ExerciseActivity = (typeof ExerciseActivity)[keyof typeof ExerciseActivity]

const positiveUpTo = (max: number) => z.number().positive().max(max).optional()
const period = { startedAt: instantWithOffset, endedAt: instantWithOffset }
const sensorChannels = Object.values(SensorChannel)

/** A workout that another app or device recorded. */
export const WorkoutRecordSchema = z
  .strictObject({
    ...HealthRecordBaseSchema.shape,
    ...period,
    recordType: z.literal('exercise'),
    clientRecordId: text(0, 240).nullable().optional(),
    exerciseType: trimmed(1, 120),
    title: trimmed(1, 180).optional(),
    activity: z.enum(ExerciseActivity).optional(),
    activeSeconds: positiveUpTo(604_800),
    distanceMeters: positiveUpTo(10_000_000),
    averageHeartRate: positiveUpTo(300),
    maxHeartRate: positiveUpTo(300),
    activeEnergyKcal: positiveUpTo(100_000),
    totalEnergyKcal: positiveUpTo(100_000),
    averageSpeedMetersPerSecond: positiveUpTo(100),
    maximumSpeedMetersPerSecond: positiveUpTo(100),
    averagePowerWatts: positiveUpTo(10_000),
    maximumPowerWatts: positiveUpTo(10_000),
    sensorSamples: z.array(SensorSampleSchema).max(20_000).optional(),
    sensorAcquisition: SensorAcquisitionSchema.optional(),
    laps: z
      .array(z.strictObject({ ...period, distanceMeters: z.number().min(0).max(10_000_000).optional() }))
      .max(2000)
      .optional(),
    segments: z
      .array(
        z.strictObject({
          ...period,
          segmentType: z.int().min(0),
          repetitions: z.int().min(1).max(100_000).optional(),
        }),
      )
      .max(1000)
      .optional(),
  })
  .superRefine(({ startedAt, endedAt, sensorSamples = [], sensorAcquisition }, context) => {
    const length = Date.parse(endedAt) - Date.parse(startedAt)
    let previous = -1
    sensorSamples.forEach((sample, index) => {
      const report = (message: string) => context.addIssue({ code: 'custom', path: ['sensorSamples', index], message })
      if (sample.elapsedMilliseconds > length || sample.elapsedMilliseconds <= previous) {
        report('Workout sensor samples must be unique, ordered and inside the session.')
      }
      if (sensorChannels.every((channel) => sample[channel] === undefined)) {
        report('A sensor sample must contain an observation.')
      }
      previous = sample.elapsedMilliseconds
    })
    if (sensorAcquisition?.status === SensorAcquisitionStatus.LimitExceeded && sensorSamples.length > 0) {
      const message = 'An omitted series cannot contain partial sensor evidence.'
      context.addIssue({ code: 'custom', message })
    }
  })
export type WorkoutRecord = z.infer<typeof WorkoutRecordSchema>
