import { z } from 'zod'
import { instantWithOffset, text, trimmed } from '@/contract/records/textFormats'
import { ConnectedService } from '@/contract/records/vocabulary'

export const HealthConnectCategory = {
  Weight: 'weight',
  BodyFat: 'body_fat',
  Exercise: 'exercise',
  Sleep: 'sleep',
  Steps: 'steps',
  Mindfulness: 'mindfulness',
  MenstrualPeriod: 'menstrual_period',
  MenstrualFlow: 'menstrual_flow',
  RestingHeartRate: 'resting_heart_rate',
  HeartRate: 'heart_rate',
  SystolicBloodPressure: 'systolic_blood_pressure',
  DiastolicBloodPressure: 'diastolic_blood_pressure',
  HeartRateVariability: 'heart_rate_variability',
  RespiratoryRate: 'respiratory_rate',
  OxygenSaturation: 'oxygen_saturation',
  LeanBodyMass: 'lean_body_mass',
  BoneMass: 'bone_mass',
  BodyWaterMass: 'body_water_mass',
  BasalMetabolicRate: 'basal_metabolic_rate',
  Height: 'height',
  Vo2Max: 'vo2_max',
  BodyTemperature: 'body_temperature',
  TemperatureDeviation: 'temperature_deviation',
  HighStress: 'high_stress',
  SkinTemperature: 'skin_temperature',
  Metabolic: 'metabolic',
  BloodGlucose: 'blood_glucose',
  Nutrition: 'nutrition',
  Hydration: 'hydration',
} as const
export type HealthConnectCategory = (typeof HealthConnectCategory)[keyof typeof HealthConnectCategory]

export const HealthConnectPermission = {
  Granted: 'granted',
  NotGranted: 'not_granted',
  Unavailable: 'unavailable',
} as const
export type HealthConnectPermission = (typeof HealthConnectPermission)[keyof typeof HealthConnectPermission]

export const HealthSourceMode = { Sample: 'sample', Device: 'device' } as const
export type HealthSourceMode = (typeof HealthSourceMode)[keyof typeof HealthSourceMode]

export const HealthSourceAvailability = {
  Available: 'available',
  UpdateRequired: 'update_required',
  Unavailable: 'unavailable',
  NativeAdapterPending: 'native_adapter_pending',
} as const
export type HealthSourceAvailability = (typeof HealthSourceAvailability)[keyof typeof HealthSourceAvailability]

export const SyncMode = { Manual: 'manual', Automatic: 'automatic' } as const
export type SyncMode = (typeof SyncMode)[keyof typeof SyncMode]

export const HealthSyncKind = { Initial: 'initial', Incremental: 'incremental', Recovery: 'recovery' } as const
export type HealthSyncKind = (typeof HealthSyncKind)[keyof typeof HealthSyncKind]

export const HealthSyncState = {
  Idle: 'idle',
  Running: 'running',
  Retrying: 'retrying',
  Failed: 'failed',
  PermissionsRequired: 'permissions_required',
  Unavailable: 'unavailable',
  Disconnected: 'disconnected',
  SignInRequired: 'sign_in_required',
} as const
export type HealthSyncState = (typeof HealthSyncState)[keyof typeof HealthSyncState]

/** What the phone's health source offers. */
export const HealthConnectStatusSchema = z.strictObject({
  contractVersion: z.literal(1),
  mode: z.enum(HealthSourceMode),
  availability: z.enum(HealthSourceAvailability),
  sourceLabel: trimmed(1, 160),
  /** How many days back an import reads. */
  importWindowDays: z.int().min(1).max(3650),
  lastSuccessfulSyncAt: instantWithOffset.nullable(),
  categories: z
    .array(
      z.strictObject({
        category: z.enum(HealthConnectCategory),
        permission: z.enum(HealthConnectPermission),
        recordCount: z.int().min(0),
      }),
    )
    .max(40),
})
export type HealthConnectStatus = z.infer<typeof HealthConnectStatusSchema>

export const DeviceIdentitySchema = z.object({ deviceId: trimmed(1, 240) })
export type DeviceIdentity = z.infer<typeof DeviceIdentitySchema>

/** What the native sync reports for one service. */
export const HealthSyncStatusSchema = z.object({
  diagnostic: z
    .object({
      id: text(0, 100),
      occurredAt: instantWithOffset,
      operation: text(0, 160),
      details: text(0, 12_000),
    })
    .optional(),
  state: z.enum(HealthSyncState),
  kind: z.enum(HealthSyncKind).nullable(),
  backgroundAvailable: z.boolean(),
  backgroundGranted: z.boolean(),
  historyAvailable: z.boolean().optional(),
  historyGranted: z.boolean().optional(),
  historyPending: z.boolean().optional(),
  historyRunning: z.boolean().optional(),
  lastSuccessfulSyncAt: instantWithOffset.nullable(),
})
export type HealthSyncStatus = z.infer<typeof HealthSyncStatusSchema>

export const ServiceSyncStatusSchema = z.object({
  service: z.enum(ConnectedService),
  status: HealthSyncStatusSchema,
})
export type ServiceSyncStatus = z.infer<typeof ServiceSyncStatusSchema>

export const SensorChannel = {
  HeartRate: 'heartRate',
  Speed: 'speedMetersPerSecond',
  Power: 'power',
  Cadence: 'cadence',
} as const
export type SensorChannel = (typeof SensorChannel)[keyof typeof SensorChannel]

export const SensorAcquisitionStatus = { Complete: 'complete', LimitExceeded: 'limit_exceeded' } as const
export type SensorAcquisitionStatus = (typeof SensorAcquisitionStatus)[keyof typeof SensorAcquisitionStatus]

export const SensorLimitReason = { SampleCount: 'sample_count', PayloadSize: 'payload_size' } as const
export type SensorLimitReason = (typeof SensorLimitReason)[keyof typeof SensorLimitReason]

export const SensorSampleSchema = z.object({
  /** Since the workout started. */
  elapsedMilliseconds: z.int().min(0).max(604_800_000),
  heartRate: z.number().min(0).max(300).optional(),
  speedMetersPerSecond: z.number().min(0).max(100).optional(),
  power: z.number().min(0).max(10_000).optional(),
  cadence: z.number().min(0).max(1000).optional(),
})
export type SensorSample = z.infer<typeof SensorSampleSchema>

export const SensorAcquisitionSchema = z
  .object({
    status: z.enum(SensorAcquisitionStatus),
    channels: z.array(z.enum(SensorChannel)).max(4),
    reason: z.enum(SensorLimitReason).optional(),
  })
  .superRefine(({ status, channels, reason }, context) => {
    if ((status === SensorAcquisitionStatus.LimitExceeded) !== (reason !== undefined)) {
      const message = 'An omitted sensor series must identify its acquisition limit.'
      context.addIssue({ code: 'custom', message })
    }
    if (new Set(channels).size < channels.length) {
      context.addIssue({ code: 'custom', message: 'Sensor channels must be unique.' })
    }
  })
export type SensorAcquisition = z.infer<typeof SensorAcquisitionSchema>
