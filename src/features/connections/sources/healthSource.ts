import type { HealthConnectCategory, HealthConnectStatus } from '@/contract/sync/healthImport'
import type { HealthImportBatch } from '@/contract/sync/healthRecord'
import { isAndroidNative } from '@/core/native/platform'
import { HealthConnectAdapter } from './healthConnectAdapter'
import type { HealthSyncAdapter } from './healthSyncAdapter'
import { SampleHealthSource } from './sampleHealthSource'

/** Where the app reads the person's health data. */
export interface HealthSource {
  getStatus: () => Promise<HealthConnectStatus>
  requestPermissions: (categories?: readonly HealthConnectCategory[]) => Promise<HealthConnectStatus>
  readRecent: () => Promise<{ preview: HealthConnectStatus; batch: HealthImportBatch | null }>
  openSettings: () => Promise<void>
  /** Only a source that can import into the account has these two. */
  installationId?: () => Promise<string>
  readonly synchronization?: HealthSyncAdapter
}

/** The phone's health store; anywhere else an example, when there is one. */
export function createHealthSource(fixture?: unknown): HealthSource {
  if (isAndroidNative()) return new HealthConnectAdapter()
  if (fixture === undefined || fixture === null) {
    throw new Error('The health preview needs the demo fixture outside Android.')
  }
  return new SampleHealthSource(fixture)
}
