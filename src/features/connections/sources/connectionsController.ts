/*
 * Holds the state of the connections page and carries out its actions against the server and the
 * phone. Actions on the page go through one guard that allows a single action at a time and turns
 * failures into a message, while syncs run outside it and report by themselves. Every status from
 * the phone, asked for or announced, passes through one method that stores it and decides whether
 * new data has arrived. After each wait the code checks that the session still lives, because
 * disposing is final.
 */
import { shallowReactive } from 'vue'
import { ConnectedService } from '@/contract/records/vocabulary'
import { IntegrationTransport } from '@/contract/sync/connectedServices'
import {
  HealthConnectPermission,
  type HealthConnectCategory,
  type HealthConnectStatus,
  HealthSyncState,
  type HealthSyncStatus,
  SyncMode,
} from '@/contract/sync/healthImport'
import type {
  CloudCommand,
  HealthConnectCommand,
  HevyCommand,
  IntegrationConnection,
  IntegrationResult,
  Integrations,
} from '@/contract/sync/integrations'
import type { CompanionRepository } from '@/core/client/companionRepository'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { compareInstants } from '@/foundation/dates/instants'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageKey } from '@/messages/messageKey'
import type { HealthSource } from './healthSource'

/** A service whose data can arrive through the phone. */
export type ImportableService = HealthConnectCommand['service']

export interface ConnectionsState {
  data: Integrations | null
  health: HealthConnectStatus | null
  busy: boolean
  error: string
  notice: string
  /** What the phone last said about the sync of each service. */
  synchronization: ReadonlyMap<ConnectedService, HealthSyncStatus>
}

const isImported = ({ transport }: IntegrationConnection) => transport === IntegrationTransport.HealthConnect

/** The person's data sources: connects and disconnects them, and keeps the phone's own sync going. */
export class ConnectionsController {
  /**
   * Only the top-level fields are reactive, so the map, the data and their lists are replaced as a
   * whole and never changed in place.
   */
  readonly state: ConnectionsState = shallowReactive<ConnectionsState>({
    data: null,
    health: null,
    busy: false,
    error: '',
    notice: '',
    synchronization: new Map(),
  })
  private disposed = false
  /**
   * The promise of the one subscription to the phone, shared by all syncs; null before the first
   * and after a failed attempt.
   */
  private observing: Promise<void> | null = null
  private unsubscribe: (() => void) | null = null
  private automaticRun: Promise<void> | null = null

  constructor(
    private readonly repository: Pick<CompanionRepository, 'loadConnections' | 'connectionCommand'>,
    private readonly source: HealthSource,
    private readonly refresh: () => Promise<void>,
    private readonly text: TextFunction,
  ) {}

  get automaticAvailable(): boolean {
    return Boolean(this.source.synchronization)
  }

  /**
   * Importing needs both a device id for the server and a sync that the phone runs.
   */
  get nativeAvailable(): boolean {
    return Boolean(this.source.installationId) && this.automaticAvailable
  }

  load(): Promise<void> {
    return this.perform('connections.loadFailed', async () => {
      const [data, health] = await Promise.all([
        this.repository.loadConnections(),
        // The server's connections are shown even when the phone's source doesn't answer.
        this.source.getStatus().catch(() => null),
      ])
      this.assertActive()
      this.state.health = health
      await this.acceptConnections(data)
      const { synchronization } = this.source
      if (!synchronization) return
      for (const { service } of data.services.filter(isImported)) {
        const status = await synchronization.status(service)
        this.assertActive()
        // Statuses read here may be old, so their diagnostics are not reported again; false
        // switches that off.
        this.acceptSyncStatus(service, status, false)
      }
    })
  }

  /** Also saves another choice of categories for a connected service. */
  async connect(service: ImportableService, categories: HealthConnectCategory[]): Promise<void> {
    // The guard swallows failures and may skip the work altogether, so this flag is the only sign
    // that the connection was really saved.
    let connected = false
    const work = async () => {
      if (!this.source.installationId || !this.automaticAvailable) throw new Error('Native imports unavailable')
      if (this.isPausedCycle(service)) {
        this.state.error = this.text('connections.cycleUnavailable')
        return
      }
      const health = await this.source.requestPermissions(categories)
      this.assertActive()
      // Stored even if a permission is missing, so the state shows what the person did grant.
      this.state.health = health
      const granted = new Set(
        health.categories
          .filter(({ permission }) => permission === HealthConnectPermission.Granted)
          .map(({ category }) => category),
      )
      // All or nothing: with steps and sleep requested and only steps granted, no command is sent.
      if (!categories.every((category) => granted.has(category))) {
        this.state.error = this.text('connections.permissionsRequired')
        return
      }
      const deviceId = await this.source.installationId()
      this.assertActive()
      const syncMode = SyncMode.Automatic
      await this.repository.connectionCommand({ action: 'connect', service, categories, deviceId, syncMode })
      await this.reloadConnections()
      connected = true
    }
    await this.perform('connections.connectFailed', () => this.withSyncPaused(service, work), service)
    // Runs after the pause has been lifted and the busy flag released.
    if (connected) await this.sync(service)
  }

  /** A sync that the person asks for. */
  sync(service: ConnectedService): Promise<void> {
    return this.runNative(true, service)
  }

  disconnect(service: ImportableService): Promise<void> {
    const work = async () => {
      const connection = this.state.data?.services.find((entry) => entry.service === service && isImported(entry))
      if (!connection) return
      // The server goes first. If it refuses, the phone's sync is not cleared, the pause is lifted
      // and the error is shown.
      await this.repository.connectionCommand({ action: 'disconnect', service, revision: connection.revision })
      this.assertActive()
      await this.source.synchronization?.stop(true, service)
      const synchronization = new Map(this.state.synchronization)
      synchronization.delete(service)
      this.state.synchronization = synchronization
      await this.reloadConnections()
      // Set last, so a reload that fails shows the error and not this notice.
      this.state.notice = this.text('connections.disconnectedNotice')
    }
    return this.perform('connections.disconnectFailed', () => this.withSyncPaused(service, work), service)
  }

  openSettings(): Promise<void> {
    return this.perform('connections.settingsFailed', () => this.source.openSettings())
  }

  /** Failures reach the caller. */
  async cloudCommand(command: CloudCommand | HevyCommand): Promise<IntegrationResult> {
    this.assertActive()
    const answer = await this.repository.connectionCommand(command)
    this.assertActive()
    const { connection, authorizationUrl } = answer
    if (this.state.data) {
      // One service may have an entry for each transport. Replacing the cloud entry of a service
      // leaves its phone entry alone.
      const others = this.state.data.services.filter(
        ({ service, transport }) => service !== connection.service || transport !== connection.transport,
      )
      this.state.data = { ...this.state.data, services: [...others, connection] }
    }
    // While a sync is pending or the person still has to authorize, there is no new data to read,
    // so the reload and refresh are left out.
    const isPending = connection.cloudSync?.pending || connection.providerSync?.pending || authorizationUrl
    if (!isPending) {
      await this.reloadConnections()
      await this.refresh()
    }
    return answer
  }

  /** Syncs the services that the person lets sync by themselves; a second call joins the run under way. */
  async startAutomatic(): Promise<void> {
    if (this.disposed || this.state.busy || !this.automaticAvailable) return
    // The field is cleared when the run ends, whether it succeeded or not, so a later call starts
    // afresh.
    this.automaticRun ??= this.runAutomatic().finally(() => {
      this.automaticRun = null
    })
    await this.automaticRun
  }

  async hasAssistantActivity(): Promise<boolean> {
    // Reads the server if nothing is loaded yet, without keeping the answer in the state.
    const { sessions } = this.state.data ?? (await this.repository.loadConnections())
    this.assertActive()
    return sessions.length > 0
  }

  async endSession(): Promise<void> {
    // First, or the run that the stop ends would be followed by that of the next service.
    this.dispose()
    await this.source.synchronization?.stop(false)
  }

  dispose(): void {
    this.disposed = true
    this.state.data = null
    this.state.health = null
    this.unsubscribe?.()
    this.unsubscribe = null
  }

  /** Nothing of an ended account may reach the state. */
  private assertActive(): void {
    if (this.disposed) throw new Error('Account session ended')
  }

  private async perform(messageKey: MessageKey, work: () => Promise<void>, service?: ConnectedService): Promise<void> {
    // A second action during a running one is dropped, not queued, and its promise still resolves.
    if (this.state.busy || this.disposed) return
    this.state.busy = true
    this.state.error = ''
    this.state.notice = ''
    try {
      await work()
    } catch (error) {
      // An error after the session ended is usually the check itself throwing; it is neither
      // reported nor shown.
      if (this.disposed) return
      appBetaErrorReports.report(messageKey, error, service)
      this.state.error = this.text(messageKey)
    } finally {
      this.state.busy = false
    }
  }

  /**
   * Keeps the phone from syncing a service while its connection changes. The pause is lifted on
   * failure too, but not once the session has ended.
   */
  private async withSyncPaused(service: ConnectedService, work: () => Promise<void>): Promise<void> {
    const { synchronization } = this.source
    if (!synchronization) return work()
    await synchronization.setPaused(service, true)
    try {
      this.assertActive()
      await work()
    } finally {
      if (!this.disposed) await synchronization.setPaused(service, false)
    }
  }

  private async reloadConnections(): Promise<void> {
    const data = await this.repository.loadConnections()
    this.assertActive()
    await this.acceptConnections(data)
  }

  private async acceptConnections(data: Integrations): Promise<void> {
    this.state.data = data
    const cycle = data.services.find(({ service }) => service === ConnectedService.CycleApps)
    // A cycle service can stay connected on the server while tracking is off. The phone is then
    // stopped on each read of the connections, without clearing what it holds.
    if (cycle?.connected && !data.cycleTrackingAvailable) {
      await this.source.synchronization?.stop(false, ConnectedService.CycleApps)
    }
  }

  private isPausedCycle(service: ConnectedService): boolean {
    // Before the connections are loaded, the cycle service counts as paused too.
    return service === ConnectedService.CycleApps && !this.state.data?.cycleTrackingAvailable
  }

  /**
   * Runs one sync on the phone, forced when the person asked for it. Failures never reach the
   * caller, and only a forced run shows them, so automatic runs fail without a message.
   */
  private async runNative(force: boolean, service: ConnectedService): Promise<void> {
    const { synchronization } = this.source
    if (!synchronization || this.disposed) return
    try {
      if (this.isPausedCycle(service)) return await synchronization.stop(false, service)
      // Subscribes before the run starts, so that progress announced during it is not missed.
      await this.observe()
      const status = await synchronization.status(service)
      this.assertActive()
      this.acceptSyncStatus(service, status, false)
      if (force) {
        this.state.error = ''
        // Shows the run at once. The copied status keeps the time of the last success, against
        // which the result is compared: 08:00 before and 08:00 after means nothing new.
        this.holdStatus(service, { ...status, state: HealthSyncState.Running })
      }
      this.acceptSyncStatus(service, await synchronization.run(force, service))
    } catch (error) {
      if (this.disposed) return
      appBetaErrorReports.report('health sync', error, service)
      if (!force) return
      this.state.error = this.text('connections.syncFailed')
      const held = this.state.synchronization.get(service)
      // Replaces the running state set above, which would otherwise stay on screen after the
      // failure.
      if (held) this.holdStatus(service, { ...held, state: HealthSyncState.Failed })
    }
  }

  private async observe(): Promise<void> {
    // Clearing the field on failure lets the next sync try to subscribe again.
    this.observing ??= this.subscribe().catch((error: unknown) => {
      this.observing = null
      throw error
    })
    await this.observing
    this.assertActive()
  }

  private async subscribe(): Promise<void> {
    const unsubscribe = await this.source.synchronization?.observe(({ service, status }) =>
      this.acceptSyncStatus(service, status),
    )
    // The session may end while the listener is being registered. Disposing found nothing to
    // remove then, so it is removed here.
    if (this.disposed) unsubscribe?.()
    else this.unsubscribe = unsubscribe ?? null
  }

  private holdStatus(service: ConnectedService, status: HealthSyncStatus): void {
    this.state.synchronization = new Map(this.state.synchronization).set(service, status)
  }

  private acceptSyncStatus(service: ConnectedService, status: HealthSyncStatus, report = true): void {
    if (this.disposed) return
    // Has to be read before the new status overwrites it.
    const previous = this.state.synchronization.get(service)?.lastSuccessfulSyncAt
    this.holdStatus(service, status)
    const { state, diagnostic, lastSuccessfulSyncAt } = status
    const succeeded = state === HealthSyncState.Idle && lastSuccessfulSyncAt !== null
    if (succeeded && !diagnostic) appBetaErrorReports.resolveNative(service)
    else if (report && diagnostic && state !== HealthSyncState.Running) {
      appBetaErrorReports.acceptNative(diagnostic, service)
    }
    // A success counts as new if none was known or its instant differs; 08:00Z and 09:00+01:00 are
    // the same. The reload this starts reads only the connections, not the statuses, so it cannot
    // set itself off again.
    if (succeeded && (!previous || compareInstants(lastSuccessfulSyncAt, previous) !== 0)) void this.acceptImport()
  }

  private async acceptImport(): Promise<void> {
    // The import itself has succeeded; what it changed also comes with the next read.
    await Promise.allSettled([this.reloadConnections(), this.refresh()])
  }

  private async runAutomatic(): Promise<void> {
    try {
      if (!this.state.data) await this.reloadConnections()
    } catch (error) {
      if (!this.disposed) appBetaErrorReports.report('health sync connections', error)
      // Without the connections there is no telling which services may sync, so the run ends here.
      return
    }
    for (const connection of this.state.data?.services ?? []) {
      // Checked before each service, so an action begun by the person or an ended session stops
      // the run between two services. The loop itself walks the list as it was at the start, even
      // if a reload replaces the data.
      if (this.disposed || this.state.busy) return
      const { connected, syncMode, service } = connection
      if (connected && isImported(connection) && syncMode === SyncMode.Automatic) await this.runNative(false, service)
    }
  }
}
