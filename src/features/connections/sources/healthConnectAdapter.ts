/*
 * Turns the native Health Connect plugin into a health source. Answers from the plugin that carry
 * data are parsed by a schema before they are passed on, so a malformed one is rejected here and
 * not deeper in the app.
 */
import { ExceptionCode } from '@capacitor/core'
import type { HealthConnectCategory, HealthConnectStatus } from '@/contract/sync/healthImport'
import type { HealthImportBatch } from '@/contract/sync/healthRecord'
import { CorvaneHealthConnect, type HealthConnectPlugin } from '@/core/native/corvaneHealthConnect'
import type { HealthSource } from './healthSource'
import { HealthSyncAdapter } from './healthSyncAdapter'

async function parseEnvelope(answer: unknown) {
  // The schemas are loaded only when there is an answer to parse.
  const { HealthPreviewSchema } = await import('@/contract/sync/healthRecord')
  return HealthPreviewSchema.parse(answer)
}

/** The bridge offers every method by name, and only the call tells that the installed app lacks it. */
const isMissingMethod = (error: unknown): boolean =>
  error instanceof Error && 'code' in error && error.code === ExceptionCode.Unimplemented

/** The health records that Android keeps for all apps. */
export class HealthConnectAdapter implements HealthSource {
  constructor(
    private readonly plugin: HealthConnectPlugin = CorvaneHealthConnect,
    readonly synchronization = new HealthSyncAdapter(),
  ) {}

  async installationId(): Promise<string> {
    // A plugin without the method and an app that reports it as unimplemented both end as
    // undefined, and so in the request to update. Any other failure keeps its own error.
    const identity = await this.plugin.installationId?.().catch((error: unknown) => {
      if (!isMissingMethod(error)) throw error
    })
    if (identity === undefined) throw new Error('Update the Android app to import health data.')
    const { DeviceIdentitySchema } = await import('@/contract/sync/healthImportSchemas')
    return DeviceIdentitySchema.parse(identity).deviceId
  }

  async getStatus(): Promise<HealthConnectStatus> {
    return (await parseEnvelope(await this.plugin.getStatus())).preview
  }

  async requestPermissions(categories?: readonly HealthConnectCategory[]): Promise<HealthConnectStatus> {
    // Without a choice the method is called with no argument at all, not with undefined
    // categories.
    const answer = await this.plugin.requestHealthPermissions(...(categories ? [{ categories }] : []))
    return (await parseEnvelope(answer)).preview
  }

  async readRecent(): Promise<{ preview: HealthConnectStatus; batch: HealthImportBatch | null }> {
    return parseEnvelope(await this.plugin.readRecent({ windowDays: 30 }))
  }

  openSettings(): Promise<void> {
    return this.plugin.openHealthConnect()
  }
}
