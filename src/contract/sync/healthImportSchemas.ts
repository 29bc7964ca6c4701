/*
 * Zod schemas check what the phone's health source and its native sync report: the source's
 * status, the sync state per service, and the sensor data of a workout. Service statuses nest the
 * general sync status, while sensor samples and the outcome of acquiring them are checked
 * separately. The first schema refuses unknown keys; the plain objects drop them while parsing, so
 * an extra field passes there without reaching the result.
 */
import { z } from 'zod'
import { instantWithOffset, text, trimmed } from '@/contract/records/textFormats'
import { ConnectedService } from '@/contract/records/vocabulary'
import {
  HealthConnectCategory,
  HealthConnectPermission,
  HealthSourceAvailability,
  HealthSourceMode,
  HealthSyncKind,
  HealthSyncState,
  SensorAcquisitionStatus,
  SensorChannel,
  SensorLimitReason,
} from './healthImport'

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

export const DeviceIdentitySchema = z.object({ deviceId: trimmed(1, 240) })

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

export const ServiceSyncStatusSchema = z.object({
  service: z.enum(ConnectedService),
  status: HealthSyncStatusSchema,
})

/**
 * The elapsed time is capped at 604,800,000 ms, which is exactly seven days. Every reading is
 * optional here, so this schema alone accepts a sample that holds nothing but its time.
 */
export const SensorSampleSchema = z.object({
  /** Since the workout started. */
  elapsedMilliseconds: z.int().min(0).max(604_800_000),
  heartRate: z.number().min(0).max(300).optional(),
  speedMetersPerSecond: z.number().min(0).max(100).optional(),
  power: z.number().min(0).max(10_000).optional(),
  cadence: z.number().min(0).max(1000).optional(),
})

export const SensorAcquisitionSchema = z
  .object({
    status: z.enum(SensorAcquisitionStatus),
    channels: z.array(z.enum(SensorChannel)).max(4),
    reason: z.enum(SensorLimitReason).optional(),
  })
  .superRefine(({ status, channels, reason }, context) => {
    // The two booleans must agree: a reason is required with the limit status and forbidden with
    // any other. A complete series with a reason compares false with true and gets the issue.
    if ((status === SensorAcquisitionStatus.LimitExceeded) !== (reason !== undefined)) {
      const message = 'An omitted sensor series must identify its acquisition limit.'
      context.addIssue({ code: 'custom', message })
    }
    // A set drops repeats, so ['power', 'power'] gives size 1 against length 2 and is refused.
    if (new Set(channels).size < channels.length) {
      context.addIssue({ code: 'custom', message: 'Sensor channels must be unique.' })
    }
  })
