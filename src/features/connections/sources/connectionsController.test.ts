/*
 * Drives the real controller and sync adapter over a fake phone plugin and a fake server, which
 * both write to one list of steps. Most expectations compare that list, so they check the order
 * across phone and server as well as the calls themselves. The variables that the fakes read are
 * reset before each test, and a test changes them before it acts.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { HealthConnectCategory, HealthConnectStatus, HealthSyncStatus } from '@/contract/sync/healthImport'
import type {
  ConnectionCommand,
  IntegrationConnection,
  IntegrationResult,
  Integrations,
} from '@/contract/sync/integrations'
import type { ConnectedService } from '@/contract/records/vocabulary'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { ConnectionsController } from './connectionsController'
import type { HealthSource } from './healthSource'
import { HealthSyncAdapter } from './healthSyncAdapter'

/**
 * An entry that automatic sync would pick up: connected, imported through the phone and set to
 * automatic. Tests override just the field that matters to them.
 */
const connectionOf = (
  service: ConnectedService,
  change: Partial<IntegrationConnection> = {},
): IntegrationConnection => ({
  service,
  transport: 'health_connect',
  connected: true,
  revision: 3,
  categories: ['steps'],
  syncMode: 'automatic',
  connectedAt: '2026-03-01T08:00:00Z',
  lastSyncAt: null,
  lastResult: null,
  ...change,
})
const idle = (lastSuccessfulSyncAt: string | null): HealthSyncStatus => ({
  state: 'idle',
  kind: null,
  backgroundAvailable: true,
  backgroundGranted: true,
  lastSuccessfulSyncAt,
})
const preview = (granted: HealthConnectCategory[]): HealthConnectStatus => ({
  contractVersion: 1,
  mode: 'device',
  availability: 'available',
  sourceLabel: 'Health Connect',
  importWindowDays: 30,
  lastSuccessfulSyncAt: null,
  categories: granted.map((category) => ({ category, permission: 'granted', recordCount: 0 })),
})

let answer: Integrations
let granted: HealthConnectCategory[]
/**
 * The phone reports this one when asked, and the next one once a run has ended. They differ in the
 * time of the last success, which is what makes a run count as a new import.
 */
let status: HealthSyncStatus
let afterRun: HealthSyncStatus
let serverFails: boolean
/** What reached the phone and the server, in order. */
let steps: string[]
/**
 * Holds the listener that the controller registers, so it can be called only after a sync has
 * subscribed.
 */
let announce: (event: unknown) => void
const refresh = vi.fn<() => Promise<void>>()
const loadConnections = vi.fn(async () => answer)
let controller: ConnectionsController

beforeEach(() => {
  answer = { cycleTrackingAvailable: true, services: [], sessions: [], recentImports: [] }
  granted = ['steps', 'sleep']
  status = idle(null)
  afterRun = idle('2026-03-02T08:00:00Z')
  serverFails = false
  steps = []
  refresh.mockReset().mockResolvedValue()
  loadConnections.mockClear()
  const source: HealthSource = {
    getStatus: async () => preview(granted),
    requestPermissions: async () => {
      steps.push('ask')
      return preview(granted)
    },
    readRecent: async () => ({ preview: preview(granted), batch: null }),
    openSettings: async () => undefined,
    installationId: async () => 'phone',
    synchronization: new HealthSyncAdapter({
      setSyncPaused: async ({ paused }) => void steps.push(paused ? 'pause' : 'resume'),
      getSyncStatus: async () => status,
      sync: async ({ force, service }) => {
        steps.push(`${force ? 'forced ' : ''}sync ${service}`)
        return afterRun
      },
      stopSync: async ({ clear, service = 'all' }) => void steps.push(`stop ${service}${clear ? ' and clear' : ''}`),
      addListener: async (_event, listener) => {
        announce = listener
        return { remove: async () => void steps.push('unsubscribe') }
      },
    }),
  }
  const connectionCommand = async (command: ConnectionCommand): Promise<IntegrationResult> => {
    steps.push(command.action)
    if (serverFails) throw new Error('The server is away.')
    return { connection: connectionOf(command.service, { transport: 'cloud_api' }) }
  }
  // The text function returns its key, so errors and notices can be compared as message keys.
  controller = new ConnectionsController({ loadConnections, connectionCommand }, source, refresh, (key) => key)
})

describe('ConnectionsController', () => {
  it('starts no further service once the session has ended', async () => {
    answer.services = [connectionOf('garmin'), connectionOf('samsung_health')]
    // The session ends in the middle of the first run. The listener goes before the phone is told
    // to stop, and Samsung's turn never comes because the loop finds the controller disposed.
    vi.spyOn(HealthSyncAdapter.prototype, 'run').mockImplementationOnce(async (_force, service) => {
      steps.push(`sync ${service}`)
      await controller.endSession()
      return status
    })
    await controller.startAutomatic()
    expect(steps).toEqual(['sync garmin', 'unsubscribe', 'stop all'])
  })

  it('connects with the sync held back, and then imports once', async () => {
    await controller.connect('garmin', ['steps', 'sleep'])
    // The import has to follow the resume, since it would otherwise start while the service is
    // still paused. The single refresh comes from the run's first success, not from connecting.
    expect(steps).toEqual(['pause', 'ask', 'connect', 'resume', 'forced sync garmin'])
    expect(refresh).toHaveBeenCalledOnce()
    expect(controller.state).toMatchObject({ busy: false, error: '' })
  })

  it('lets the phone go on syncing when connecting fails', async () => {
    serverFails = true
    await controller.connect('garmin', ['steps', 'sleep'])
    // The resume still comes after the failed command, and no forced sync follows, because nothing
    // was connected.
    expect([steps, controller.state.busy]).toEqual([['pause', 'ask', 'connect', 'resume'], false])
    expect(controller.state.error).not.toBe('')
  })

  it('connects nothing without every permission, nor a cycle that is not tracked', async () => {
    // Two categories are requested and one is granted, so the server is never asked to connect.
    granted = ['steps']
    await controller.connect('garmin', ['steps', 'sleep'])
    expect(steps).toEqual(['pause', 'ask', 'resume'])
    expect(controller.state.error).toBe('connections.permissionsRequired')

    answer = { ...answer, cycleTrackingAvailable: false, services: [connectionOf('cycle_apps')] }
    await controller.load()
    // Loading has already stopped the untracked cycle service once; that step is dropped here so
    // that the list shows only what the two calls below do.
    steps = []
    await controller.connect('cycle_apps', ['steps'])
    await controller.sync('cycle_apps')
    // Connecting ends between pause and resume without asking for permissions, and the sync turns
    // into a stop. That stop leaves the error from connecting in place.
    expect(steps).toEqual(['pause', 'resume', 'stop cycle_apps'])
    expect(controller.state.error).toBe('connections.cycleUnavailable')
  })

  it('syncs by itself what the person lets sync, one run at a time', async () => {
    answer.services = [
      connectionOf('garmin'),
      connectionOf('oura', { syncMode: 'manual' }),
      connectionOf('polar', { connected: false }),
      connectionOf('whoop', { transport: 'cloud_api' }),
      connectionOf('fitbit'),
    ]
    // Both calls share one run, so each eligible service appears once. The manual, disconnected
    // and cloud entries are passed over.
    await Promise.all([controller.startAutomatic(), controller.startAutomatic()])
    expect(steps).toEqual(['sync garmin', 'sync fitbit'])
  })

  it('refreshes once for each new import, and hands the phone’s own reports on', async () => {
    const report = vi.spyOn(appBetaErrorReports, 'acceptNative').mockReturnValue()
    await controller.sync('garmin')
    // The first sync has already refreshed for the 08:00 success, so counting starts again from
    // here.
    refresh.mockClear()
    const diagnostic = { id: 'one', occurredAt: '2026-03-02T08:00:00Z', operation: 'health sync', details: 'x' }
    announce({ service: 'garmin', status: afterRun })
    // The same instant, written otherwise.
    announce({ service: 'garmin', status: idle('2026-03-02T09:00:00+01:00') })
    announce({ service: 'garmin', status: { ...afterRun, state: 'running', diagnostic } })
    // Neither announcement of 08:00 is a new import, and a diagnostic that comes with a running
    // state isn't handed on yet.
    expect([refresh.mock.calls.length, report.mock.calls.length]).toEqual([0, 0])
    announce({ service: 'garmin', status: { ...afterRun, state: 'failed', diagnostic } })
    expect(report).toHaveBeenCalledWith(diagnostic, 'garmin')
    // A later instant than the 08:00 one held so far, hence exactly one refresh.
    announce({ service: 'garmin', status: idle('2026-03-02T10:00:00Z') })
    expect(refresh).toHaveBeenCalledOnce()
    report.mockRestore()
  })

  it('disconnects, and forgets what the phone said', async () => {
    answer.services = [connectionOf('garmin')]
    await controller.load()
    await controller.disconnect('garmin')
    // The server is told before the phone clears its own record, and the pause is lifted last,
    // even though the service is gone.
    expect(steps).toEqual(['pause', 'disconnect', 'stop garmin and clear', 'resume'])
    expect(controller.state).toMatchObject({ notice: 'connections.disconnectedNotice', synchronization: new Map() })
  })

  it('lets nothing of an ended account reach the state', async () => {
    await controller.sync('garmin')
    // The load is left unawaited so that the session ends while its answers are still on their
    // way.
    const loading = controller.load()
    controller.dispose()
    await loading
    announce({ service: 'garmin', status: idle('2026-03-02T12:00:00Z') })
    expect(steps.at(-1)).toBe('unsubscribe')
    // The late load fails its check for an ended session, and that failure is swallowed instead of
    // shown as an error.
    expect(controller.state).toMatchObject({ data: null, health: null, error: '' })
    await expect(controller.cloudCommand({ action: 'cloud_connect', service: 'whoop' })).rejects.toThrow(
      'Account session ended',
    )
  })
})
