/*
 * Checks the health adapters against a fake plugin whose answers each test can replace. The
 * plugin's raw answers pass through the real adapters, so the tests cover the contract checks, the
 * update hint, the sync events and the hand-over of an exercise route. No phone is needed, as all
 * native calls are plain async functions.
 */
import { CapacitorException, ExceptionCode } from '@capacitor/core'
import { afterEach, describe, expect, it, vi } from 'vitest'
import type { HealthConnectPlugin } from '@/core/native/corvaneHealthConnect'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { ExerciseRouteRequester, importExerciseRoute } from './exerciseRoute'
import { HealthConnectAdapter } from './healthConnectAdapter'
import { createHealthSource } from './healthSource'
import { HealthSyncAdapter } from './healthSyncAdapter'

/**
 * The mode is device on purpose: the sample source has to overwrite it.
 */
const preview = {
  contractVersion: 1,
  mode: 'device',
  availability: 'available',
  sourceLabel: 'Health Connect',
  importWindowDays: 30,
  lastSuccessfulSyncAt: null,
  categories: [],
}
const run = {
  externalRecordId: 'run',
  dataOriginPackageName: 'com.example.watch',
  startedAt: '2026-03-02T08:00:00Z',
  endedAt: '2026-03-02T09:00:00Z',
}
const points = [{ time: '2026-03-02T08:10:00Z', latitude: 47.4, longitude: 8.5 }]

/**
 * The given answers are spread last and so win over the defaults. There is no default for
 * installationId, which makes the bare fake behave like an app that lacks the method.
 */
const phone = (answers: Partial<HealthConnectPlugin>): HealthConnectPlugin => ({
  getStatus: async () => ({ preview, batch: null }),
  requestHealthPermissions: async () => ({ preview, batch: null }),
  readRecent: async () => ({ preview, batch: null }),
  openHealthConnect: async () => undefined,
  getExerciseRouteStatus: async () => ({ ...run, state: 'consent_required' }),
  requestExerciseRoute: async () => ({ ...run, state: 'available', points }),
  ...answers,
})
const sync = {
  setSyncPaused: async () => undefined,
  getSyncStatus: async () => undefined,
  sync: async () => undefined,
  stopSync: async () => undefined,
}
/**
 * The sync adapter gets a fake as well, so that its default native plugin is not used.
 */
const adapterOver = (answers: Partial<HealthConnectPlugin>) =>
  new HealthConnectAdapter(
    phone(answers),
    new HealthSyncAdapter({ ...sync, addListener: async () => ({ remove: async () => undefined }) }),
  )

// Takes the spy off the shared error reporter, which would otherwise stay in place for later
// tests.
afterEach(() => vi.restoreAllMocks())

describe('the health source', () => {
  it('is an example off Android, and nothing without one', async () => {
    expect(() => createHealthSource()).toThrow('The health preview needs the demo fixture outside Android.')
    const sample = createHealthSource(preview)
    expect(await sample.readRecent()).toEqual({ preview: { ...preview, mode: 'sample' }, batch: null })
    // Both members are optional in the interface, and their absence marks a source that cannot
    // import.
    expect([sample.installationId, sample.synchronization]).toEqual([undefined, undefined])
  })

  it('tells to update an app that cannot name its installation', async () => {
    // Capacitor rejects with this code when the native side does not implement a method, so it
    // must lead to the same hint as a missing method.
    const missing = new CapacitorException('not implemented', ExceptionCode.Unimplemented)
    const update = 'Update the Android app to import health data.'
    await expect(adapterOver({}).installationId()).rejects.toThrow(update)
    await expect(adapterOver({ installationId: () => Promise.reject(missing) }).installationId()).rejects.toThrow(
      update,
    )
    // Another failure keeps its own message, since an update would not help. Below, the spaces
    // around the device id are trimmed.
    const busy = adapterOver({ installationId: () => Promise.reject(new Error('busy')) })
    await expect(busy.installationId()).rejects.toThrow('busy')
    expect(await adapterOver({ installationId: async () => ({ deviceId: ' phone ' }) }).installationId()).toBe('phone')
  })

  it('refuses an answer that the contract does not know', async () => {
    const batch = { contractVersion: 1, records: [] }
    // The batch lacks its batchId, and the error has to name that field.
    await expect(adapterOver({ getStatus: async () => ({ preview, batch }) }).getStatus()).rejects.toThrow('batchId')
  })

  it('reports a sync event that it cannot read, and passes the others on', async () => {
    const report = vi.spyOn(appBetaErrorReports, 'report').mockReturnValue()
    // Filled in when the adapter subscribes, so it may be called only after observe has resolved.
    let announce: (event: unknown) => void = () => undefined
    const adapter = new HealthSyncAdapter({
      ...sync,
      addListener: async (_event, listener) => {
        announce = listener
        return { remove: async () => undefined }
      },
    })
    const listener = vi.fn<(event: unknown) => void>()
    await adapter.observe(listener)
    const status = {
      state: 'idle',
      kind: null,
      backgroundAvailable: true,
      backgroundGranted: true,
      lastSuccessfulSyncAt: null,
    }
    announce({ service: 'garmin', status })
    // Only the state differs from the valid event, so the listener stays at one call and the
    // reporter gets the other.
    announce({ service: 'garmin', status: { ...status, state: 'dreaming' } })
    expect(listener.mock.calls).toEqual([[{ service: 'garmin', status }]])
    expect(report).toHaveBeenCalledExactlyOnceWith('Health sync status contract', expect.anything())
  })
})

describe('the route of an imported run', () => {
  const request = { service: 'garmin', externalRecordId: 'run' } as const

  it('reaches the import only when there is one', async () => {
    const receive = vi.fn<(route: unknown) => Promise<void>>().mockResolvedValue()
    // The fake first says that consent is required, then delivers the points. The import receives
    // them with the service added and the state left out.
    expect(await importExerciseRoute(request, receive, new ExerciseRouteRequester(phone({})))).toBe('available')
    expect(receive).toHaveBeenCalledExactlyOnceWith({ ...run, service: 'garmin', points })
    const denied = phone({ requestExerciseRoute: async () => ({ ...run, state: 'denied' }) })
    expect(await importExerciseRoute(request, receive, new ExerciseRouteRequester(denied))).toBe('denied')
    // Still one call, the one from the available route: a denied request hands nothing on.
    expect(receive).toHaveBeenCalledOnce()
  })

  it('is refused when the phone answers for another run', async () => {
    const requester = new ExerciseRouteRequester(phone({}))
    // The fake answers for the record named run whatever it is asked, so asking for another must
    // be refused.
    await expect(requester.status({ ...request, externalRecordId: 'another' })).rejects.toThrow(
      'The exercise source changed. Open the recorded run again.',
    )
  })
})
