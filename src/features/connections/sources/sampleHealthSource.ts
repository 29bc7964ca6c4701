/*
 * Serves a fixture through the same interface as a real source; permissions and reads all come
 * back to the one status, and no records are delivered.
 */
import type { HealthConnectStatus } from '@/contract/sync/healthImport'
import { isAndroidPlatform } from '@/core/native/platform'
import type { HealthSource } from './healthSource'

/** An example for a browser, which has no health data of its own. */
export class SampleHealthSource implements HealthSource {
  constructor(private readonly fixture: unknown) {}

  async getStatus(): Promise<HealthConnectStatus> {
    const { HealthConnectStatusSchema } = await import('@/contract/sync/healthImportSchemas')
    // Parses a copy, so the caller's fixture stays untouched; a malformed one rejects the call.
    const example = HealthConnectStatusSchema.parse(structuredClone(this.fixture))
    const availability = isAndroidPlatform() ? 'native_adapter_pending' : example.availability
    return { ...example, mode: 'sample', availability }
  }

  requestPermissions(): Promise<HealthConnectStatus> {
    return this.getStatus()
  }

  async readRecent(): Promise<{ preview: HealthConnectStatus; batch: null }> {
    return { preview: await this.getStatus(), batch: null }
  }

  /**
   * Resolves at once, as there are no settings to open.
   */
  async openSettings(): Promise<void> {}
}
