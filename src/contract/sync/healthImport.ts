/*
 * Holds the fixed vocabulary of health import and synchronisation, and the types of its data. Each
 * set of values is a constant object with a type of the same name, so the strings are written once
 * and the union follows from them. The imports are types and vanish at compile time, so using
 * these constants loads neither Zod nor the schemas.
 */
import type { z } from 'zod'
import type {
  DeviceIdentitySchema,
  HealthConnectStatusSchema,
  HealthSyncStatusSchema,
  SensorAcquisitionSchema,
  SensorSampleSchema,
  ServiceSyncStatusSchema,
} from './healthImportSchemas'

/**
 * `connectedServices` places the codes of imported measurements directly into lists of this type,
 * so each of those codes must be a value here or the lists no longer compile.
 */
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

/**
 * Three states, so code that tests for `Granted` alone treats a refusal and an unavailable
 * permission alike.
 */
export const HealthConnectPermission = {
  Granted: 'granted',
  NotGranted: 'not_granted',
  Unavailable: 'unavailable',
} as const
export type HealthConnectPermission = (typeof HealthConnectPermission)[keyof typeof HealthConnectPermission]

export const HealthSourceMode = { Sample: 'sample', Device: 'device' } as const
export type HealthSourceMode = (typeof HealthSourceMode)[keyof typeof HealthSourceMode]

/**
 * 'unavailable' is also a value of `HealthConnectPermission` and `HealthSyncState`. As plain
 * strings they are interchangeable to TypeScript, which will not notice when one is used for
 * another.
 */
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

/**
 * `Retrying` and `Failed` are separate states, and missing permissions and a missing sign-in have
 * their own, so none of these should be read as a general failure.
 */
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

/**
 * The values are camelCase, unlike the other sets here, and that of `Speed` includes its unit. Do
 * not derive a value from its key.
 */
export const SensorChannel = {
  HeartRate: 'heartRate',
  Speed: 'speedMetersPerSecond',
  Power: 'power',
  Cadence: 'cadence',
} as const
export type SensorChannel = (typeof SensorChannel)[keyof typeof SensorChannel]

export const SensorAcquisitionStatus = { Complete: 'complete', LimitExceeded: 'limit_exceeded' } as const
export type SensorAcquisitionStatus = (typeof SensorAcquisitionStatus)[keyof typeof SensorAcquisitionStatus]

/**
 * Tells apart two limits, the number of samples and the size of the payload.
 */
export const SensorLimitReason = { SampleCount: 'sample_count', PayloadSize: 'payload_size' } as const
export type SensorLimitReason = (typeof SensorLimitReason)[keyof typeof SensorLimitReason]

/**
 * These types follow the schemas, so a field is changed there and not here.
 */
export type HealthConnectStatus = z.infer<typeof HealthConnectStatusSchema>
export type DeviceIdentity = z.infer<typeof DeviceIdentitySchema>
export type HealthSyncStatus = z.infer<typeof HealthSyncStatusSchema>
export type ServiceSyncStatus = z.infer<typeof ServiceSyncStatusSchema>
export type SensorSample = z.infer<typeof SensorSampleSchema>
export type SensorAcquisition = z.infer<typeof SensorAcquisitionSchema>
