/*
 * Passes commands to the native sync plugin and checks each status that comes back before the app
 * sees it. Commands without an answer go straight through. A status that breaks the contract
 * rejects the call, whereas an unreadable event is reported and dropped, so that the subscription
 * lives on.
 */
import type { ConnectedService } from '@/contract/records/vocabulary'
import type { HealthSyncStatus, ServiceSyncStatus } from '@/contract/sync/healthImport'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { CorvaneHealthSync, type HealthSyncPlugin } from '@/core/native/corvaneHealthSync'

/**
 * The schemas load on first use; later calls get the module already loaded.
 */
const loadSchemas = () => import('@/contract/sync/healthImportSchemas')

const checkedStatus = async (status: unknown): Promise<HealthSyncStatus> =>
  (await loadSchemas()).HealthSyncStatusSchema.parse(status)

type SyncPlugin = Pick<HealthSyncPlugin, 'setSyncPaused' | 'getSyncStatus' | 'sync' | 'stopSync' | 'addListener'>

/** The phone's own sync of health records, which goes on while the app is closed. */
export class HealthSyncAdapter {
  constructor(private readonly plugin: SyncPlugin = CorvaneHealthSync) {}

  setPaused(service: ConnectedService, paused: boolean): Promise<void> {
    return this.plugin.setSyncPaused({ service, paused })
  }

  async status(service: ConnectedService): Promise<HealthSyncStatus> {
    return checkedStatus(await this.plugin.getSyncStatus({ service }))
  }

  /** Answers the status after the run. */
  async run(force: boolean, service: ConnectedService): Promise<HealthSyncStatus> {
    return checkedStatus(await this.plugin.sync({ force, service }))
  }

  /** Without a service, stops them all. */
  stop(clear: boolean, service?: ConnectedService): Promise<void> {
    // Without a service the key is left out altogether rather than sent as undefined.
    return this.plugin.stopSync({ clear, ...(service && { service }) })
  }

  async observe(listener: (event: ServiceSyncStatus) => void): Promise<() => void> {
    // Loaded before subscribing, so that the callback can check each event at once and keep their
    // order.
    const { ServiceSyncStatusSchema } = await loadSchemas()
    const handle = await this.plugin.addListener('syncState', (event) => {
      const { data, error } = ServiceSyncStatusSchema.safeParse(event)
      if (data) listener(data)
      else appBetaErrorReports.report('Health sync status contract', error)
    })
    // Unsubscribing does not wait for the native side to finish.
    return () => void handle.remove()
  }
}
