import { ExceptionCode } from '@capacitor/core'
import { z } from 'zod'
import {
  DeviceIdentitySchema,
  type HealthConnectCategory,
  type HealthConnectStatus,
  HealthConnectStatusSchema,
} from '@/contract/sync/healthImport'
import { type HealthImportBatch, HealthImportBatchSchema } from '@/contract/sync/healthRecord'
import { CorvaneHealthConnect, type HealthConnectPlugin } from '@/core/native/corvaneHealthConnect'
import type { HealthSource } from './healthSource'
import type { HealthSyncAdapter } from './healthSyncAdapter'

const EnvelopeSchema = z.object({ preview: HealthConnectStatusSchema, batch: HealthImportBatchSchema.nullable() })

/** The bridge offers every method by name, and only the call tells that the installed app lacks it. */
const isMissingMethod = (error: unknown): boolean =>
  error instanceof Error && 'code' in error && error.code === ExceptionCode.Unimplemented

/** The health records that Android keeps for all apps. */
export class HealthConnectAdapter implements HealthSource {
  constructor(
    readonly synchronization: HealthSyncAdapter,
    private readonly plugin: HealthConnectPlugin = CorvaneHealthConnect,
  ) {}

  async installationId(): Promise<string> {
    const identity = await this.plugin.installationId?.().catch((error: unknown) => {
      if (!isMissingMethod(error)) throw error
    })
    if (identity === undefined) throw new Error('Update the Android app to import health data.')
    return DeviceIdentitySchema.parse(identity).deviceId
  }

  async getStatus(): Promise<HealthConnectStatus> {
    return EnvelopeSchema.parse(await this.plugin.getStatus()).preview
  }

  async requestPermissions(categories?: readonly HealthConnectCategory[]): Promise<HealthConnectStatus> {
    const answer = await this.plugin.requestHealthPermissions(...(categories ? [{ categories }] : []))
    return EnvelopeSchema.parse(answer).preview
  }

  async readRecent(): Promise<{ preview: HealthConnectStatus; batch: HealthImportBatch | null }> {
    return EnvelopeSchema.parse(await this.plugin.readRecent({ windowDays: 30 }))
  }

  openSettings(): Promise<void> {
    return this.plugin.openHealthConnect()
  }
}
