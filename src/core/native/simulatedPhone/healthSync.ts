/*
 * Sends generated health records to the real server the way a phone's background sync would. A run
 * reads the connection, checks permissions, then calls begin, import for each batch and finish,
 * and only then stores the time of its success. Runs, pauses and the latest status are held in
 * memory per service, while successes are kept in phone storage under the credential's device.
 * Expected endings travel as a Halt that carries the state to show, and other errors become a
 * failed status with a diagnostic. Each status change is also emitted over the bridge.
 */
import { z } from 'zod'
import type { ConnectedService } from '@/contract/records/vocabulary'
import { IntegrationTransport } from '@/contract/sync/connectedServices'
import { HealthSyncKind, HealthSyncState, type HealthSyncStatus } from '@/contract/sync/healthImport'
import { ConnectableServiceSchema, type HealthConnectCommand, IntegrationsSchema } from '@/contract/sync/integrations'
import { parseDeviceCredential } from '@/core/account/deviceCredential'
import { importWindowDays } from '@/foundation/health/sampleHealthRecords'
import type { HealthSyncPlugin } from '../corvaneHealthSync'
import { askForHealthData, deviceId, healthPermissions, recordsOnPhone } from './healthData'
import type { PhoneBridge } from './phoneBridge'
import { readFromPhone, writeToPhone } from './phoneStorage'

const historyDays = 90
const recordsInBatch = 40
/** A real phone takes its time to read a batch. */
const readingMilliseconds = 250
const restMilliseconds = 15 * 60_000

/** The services that this phone has synced, each with the time of its last success. */
const SyncedSchema = z.record(z.string(), z.object({ at: z.string(), history: z.boolean() }))

const credential = () => parseDeviceCredential(readFromPhone('credential'))
/**
 * The credential's device id is part of the name, so after signing in as another device the phone
 * starts with no synced services.
 */
const syncedName = () => `health-synced:${credential()?.deviceId}`
const synced = () => SyncedSchema.safeParse(readFromPhone(syncedName())).data ?? {}

/** Ends a run in a state that is no failure of the phone. */
class Halt extends Error {
  constructor(readonly state: HealthSyncState) {
    super(state)
  }
}

/**
 * Without a command this reads the connections, and with one it posts the command. The credential
 * is read anew for each call, so signing out during a run halts it at its next call.
 */
async function callServer(command?: HealthConnectCommand): Promise<unknown> {
  const device = credential()
  if (!device) throw new Halt(HealthSyncState.SignInRequired)
  const response = await fetch(`${device.apiBase}/connections.php`, {
    headers: { Authorization: `Bearer ${device.token}`, 'Content-Type': 'application/json' },
    ...(command && { method: 'POST', body: JSON.stringify(command) }),
  }).catch(() => Promise.reject(new Halt(HealthSyncState.Retrying)))
  // A 401 asks for a new sign-in, while a 409 and a failed connection are shown as retrying. Other
  // error answers are plain errors and end the run as failed.
  if (response.status === 401) throw new Halt(HealthSyncState.SignInRequired)
  if (response.status === 409) throw new Halt(HealthSyncState.Retrying)
  if (!response.ok) throw new Error(`The server answered ${command?.action ?? 'the read'} with ${response.status}.`)
  return z.object({ data: z.unknown() }).parse(await response.json()).data
}

/** Sends the phone's health records to the server, as the phone's own sync does behind the app. */
export class SimulatedHealthSync {
  /**
   * Holds only what differs from the idle defaults in statusOf.
   */
  private readonly latest = new Map<ConnectedService, Partial<HealthSyncStatus>>()
  private readonly runs = new Map<ConnectedService, { done: Promise<void>; stop: AbortController }>()
  private readonly paused = new Set<ConnectedService>()
  private failsNext = false

  constructor(private readonly bridge: PhoneBridge) {}

  readonly plugin: Omit<HealthSyncPlugin, 'addListener'> = {
    setSyncPaused: async ({ service, paused }) => {
      if (!paused) return void this.paused.delete(service)
      // The pause is entered before waiting for the run to end, so that a sync asked for meanwhile
      // cannot start a new one.
      this.paused.add(service)
      await this.stop(service)
    },
    getSyncStatus: async ({ service }) => this.statusOf(service),
    sync: async ({ service, force }) => {
      // At most one run exists per service. A second call starts nothing, even with force, but
      // waits for the present run and returns its outcome.
      if (!this.runs.has(service) && !this.paused.has(service) && (force || this.isDue(service))) this.start(service)
      await this.runs.get(service)?.done
      return this.statusOf(service)
    },
    stopSync: async ({ service, clear }) => {
      await Promise.all((service ? [service] : [...this.runs.keys()]).map((each) => this.stop(each)))
      if (!clear) return
      // With a service the others are kept. Without one the filter lets nothing through, so the
      // whole list is emptied.
      const others = Object.entries(synced()).filter(([name]) => service && name !== service)
      writeToPhone(syncedName(), Object.fromEntries(others))
    },
    getCredential: async () => {
      const stored = readFromPhone('credential')
      // A credential that was never stored is undefined and gives initialized false. Clearing
      // writes null instead of removing the entry, so that the two cases can be told apart.
      return { initialized: stored !== undefined, credential: stored ?? null }
    },
    saveCredential: async (options) => writeToPhone('credential', options.credential),
    clearCredential: async () => writeToPhone('credential', null),
  }

  failNext(): void {
    this.failsNext = true
  }

  /** By itself the phone only goes on with what the person has once synced on it. */
  private isDue(service: ConnectedService): boolean {
    // A service without an earlier success is not due and needs force for its first run. After a
    // success at 12:00 the next run is due once 12:15 has passed.
    const last = synced()[service]
    return last !== undefined && Date.now() - Date.parse(last.at) > restMilliseconds
  }

  private statusOf(service: ConnectedService): HealthSyncStatus {
    return {
      state: HealthSyncState.Idle,
      kind: null,
      backgroundAvailable: true,
      backgroundGranted: true,
      historyAvailable: true,
      historyGranted: healthPermissions()?.history ?? false,
      lastSuccessfulSyncAt: synced()[service]?.at ?? null,
      ...this.latest.get(service),
    }
  }

  private tell(service: ConnectedService, status: Partial<HealthSyncStatus>): void {
    // The new status replaces the old one and is not merged with it. An empty one therefore brings
    // the service back to idle. It has to be set before the event, which reads it through
    // statusOf.
    this.latest.set(service, status)
    this.bridge.emit('CorvaneHealthSync', 'syncState', { service, status: this.statusOf(service) })
  }

  private async stop(service: ConnectedService): Promise<void> {
    const run = this.runs.get(service)
    // Aborting does not break off a server call or a dialog. The run notices it before its next
    // batch, and the Halt given here is then thrown as the reason and ends it as idle.
    run?.stop.abort(new Halt(HealthSyncState.Idle))
    await run?.done
    // This has to follow the wait, because the ending run sets its own last status.
    this.latest.delete(service)
  }

  private start(service: ConnectedService): void {
    const stop = new AbortController()
    const done = this.send(service, stop.signal)
      .then(() => ({}), statusAfter)
      .then((status) => {
        // The run is taken off before the event goes out, so a listener that asks for a sync at
        // once can start a new one. A failed send has become a status by then, so those who wait
        // for done do not receive its error.
        this.runs.delete(service)
        this.tell(service, status)
      })
    this.runs.set(service, { done, stop })
  }

  private async send(name: ConnectedService, signal: AbortSignal): Promise<void> {
    const service = ConnectableServiceSchema.parse(name)
    const connection = IntegrationsSchema.parse(await callServer()).services.find(
      (each) => each.service === service && each.transport === IntegrationTransport.HealthConnect,
    )
    if (!connection?.connected) throw new Halt(HealthSyncState.Disconnected)
    const { categories, revision } = connection
    // The dialog opens only if the person has never answered it. After a refusal the run goes on
    // to the check below and halts there.
    if (!healthPermissions()) await askForHealthData(categories)
    const permissions = healthPermissions()
    if (!permissions || !categories.every((category) => permissions.categories.includes(category))) {
      throw new Halt(HealthSyncState.PermissionsRequired)
    }

    const last = synced()[service]
    const kind = last ? HealthSyncKind.Incremental : HealthSyncKind.Initial
    // The longer period is read once, in the first run that has access to past data. If a service
    // was synced without it and access is granted later, the next run goes back 90 days although
    // its kind is incremental.
    const historyRunning = permissions.history && !last?.history
    this.tell(service, { state: HealthSyncState.Running, kind, historyRunning })
    const run = { service, revision, runId: crypto.randomUUID() }
    await callServer({ action: 'begin', ...run, deviceId, kind })
    // The failure comes after begin, so the server knows of a run that gets no finish. The flag is
    // cleared first, so only this one run fails.
    if (this.failsNext) {
      this.failsNext = false
      throw new Error('Health Connect did not answer.')
    }
    const unsent = recordsOnPhone(service, categories, historyRunning ? historyDays : importWindowDays)
    // 100 records go out as batches of 40, 40 and 20, each with its own batch id under the same
    // run id. With no records the run goes straight to finish.
    while (unsent.length > 0) {
      await new Promise((resolve) => setTimeout(resolve, readingMilliseconds))
      signal.throwIfAborted()
      const records = unsent.splice(0, recordsInBatch)
      await callServer({ action: 'import', ...run, batchId: crypto.randomUUID(), records })
    }
    await callServer({ action: 'finish', ...run })
    const success = { at: new Date().toISOString(), history: permissions.history }
    // The list is read again here, so successes that other services stored during this run are
    // kept.
    writeToPhone(syncedName(), { ...synced(), [service]: success })
  }
}

function statusAfter(error: unknown): Partial<HealthSyncStatus> {
  if (error instanceof Halt) return { state: error.state }
  const occurredAt = new Date().toISOString()
  const diagnostic = { id: crypto.randomUUID(), occurredAt, operation: 'health sync', details: String(error) }
  return { state: HealthSyncState.Failed, diagnostic }
}
