// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { PlanItemEvent } from '@/contract/sync/planItemEvent'
import { type CompanionSnapshot, parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import type { StoreSnapshot } from '@/core/cache/snapshotCache'
import { commandFixture } from '@tests/support/commandFixture'
import { type CompanionStoreState, createCompanionStoreState } from './companionStoreKey'
import { SessionController, socialChangedEvent } from './sessionController'

const fixture = parseCompanionSnapshot(snapshotFixture())
/**
 * Cursor and revision get the same string, so a 'ready' event with revision 'server' matches the
 * snapshot made by version('server').
 */
const version = (syncCursor: string): CompanionSnapshot => ({ ...fixture, syncCursor, eventRevision: syncCursor })
/**
 * Once applied, this command turns the first item of a snapshot into 'skipped', which is how the
 * tests see that waiting commands were laid over it.
 */
const command: PlanItemEvent = { ...commandFixture, eventType: 'skipped' }
/**
 * With null the controller holds the command back until the server's snapshot tells whose account
 * it is; with a snapshot it takes the command over at once.
 */
const stored = (bootstrap: CompanionSnapshot | null): StoreSnapshot => ({
  cacheVersion: 2,
  bootstrap,
  pendingCommands: [command],
  confirmationIssues: [],
})

/**
 * Holds the instances that have not been closed, so the length of the static list is the number of
 * live connections.
 */
class FakeEventSource {
  static open: FakeEventSource[] = []
  private readonly listeners = new Map<string, (event: { data: string }) => void>()
  constructor() {
    FakeEventSource.open.push(this)
  }
  addEventListener(name: string, listener: (event: { data: string }) => void) {
    this.listeners.set(name, listener)
  }
  close() {
    FakeEventSource.open = FakeEventSource.open.filter((source) => source !== this)
  }
  send(name: string, data: object) {
    this.listeners.get(name)?.({ data: JSON.stringify(data) })
  }
}

let state: CompanionStoreState
let session: SessionController
let marker: number
let online: boolean
let networkListeners: Set<(connected: boolean) => void>
const loadBootstrap = vi.fn<() => Promise<CompanionSnapshot>>()
const load = vi.fn<() => Promise<StoreSnapshot | null>>()
const restorePending = vi.fn<(snapshot: CompanionSnapshot) => Promise<StoreSnapshot | null>>()
const flush = vi.fn<() => Promise<void>>()
const persist = vi.fn<() => Promise<void>>()
const reconcile = vi.fn<() => Promise<void>>()
const reportRefreshError = vi.fn<(error?: unknown) => void>()
const socialChanged = vi.fn<() => void>()

beforeEach(() => {
  // The fake clock drives Date as well, from which the controller takes the day of its change
  // check and the age of its snapshot.
  vi.useFakeTimers({ now: new Date('2026-03-02T08:00:00Z') })
  vi.stubGlobal('EventSource', FakeEventSource)
  FakeEventSource.open = []
  marker = 1
  online = true
  networkListeners = new Set()
  // Resetting drops queued one-time answers along with the calls, so the defaults have to be set
  // again below.
  for (const mock of [loadBootstrap, load, restorePending, flush, persist, reconcile, reportRefreshError])
    mock.mockReset()
  loadBootstrap.mockResolvedValue(version('server'))
  load.mockResolvedValue(null)
  restorePending.mockResolvedValue(null)
  for (const mock of [flush, persist, reconcile]) mock.mockResolvedValue()
  socialChanged.mockReset()
  addEventListener(socialChangedEvent, socialChanged)
  state = createCompanionStoreState()
  session = new SessionController({
    repository: {
      loadBootstrap,
      // Read at call time: a test pretends that something was written by assigning to the
      // variable.
      loadWriteMarker: async () => marker,
      loadEventTicket: async () => ({ url: 'https://health.example/events' }),
      seedExerciseCatalogue: () => undefined,
    },
    cache: { load, restorePending },
    network: {
      currentStatus: async () => online,
      // The size of the set tells whether the controller is listening, since the returned function
      // takes the listener out again.
      subscribe: (listener) => {
        networkListeners.add(listener)
        return () => void networkListeners.delete(listener)
      },
    },
    state,
    confirmations: { flush, dropSettledIssues: () => undefined },
    notifications: { initialize: async () => undefined, reconcile },
    persist,
    reportRefreshError,
    clearRefreshError: () => undefined,
  })
})
afterEach(() => {
  // Ends the session while the fake timers and the stubbed EventSource are still in place.
  session.dispose()
  removeEventListener(socialChangedEvent, socialChanged)
  vi.unstubAllGlobals()
  vi.useRealTimers()
})

/**
 * Lets promise chains and timers that are due now run, without moving the clock.
 */
const settle = () => vi.advanceTimersByTimeAsync(0)
const setNetwork = (connected: boolean) => {
  // Set before the listeners are told, so that currentStatus agrees with them. While the session
  // is paused nobody is subscribed and only this value changes.
  online = connected
  for (const listener of networkListeners) listener(connected)
  return settle()
}

describe('the start', () => {
  it('shows the stored workspace without a network, and catches up when there is one', async () => {
    load.mockResolvedValue(stored(version('stored')))
    online = false
    await session.initialize()
    expect(state).toMatchObject({ ready: true, connected: false, bootstrap: { syncCursor: 'stored' } })
    expect(state.bootstrap?.items[0]?.status).toBe('skipped')
    expect([loadBootstrap.mock.calls.length, FakeEventSource.open.length]).toEqual([0, 0])

    await setNetwork(true)
    // Once, because the fake source has sent no 'ready', which would flush as well.
    expect(flush).toHaveBeenCalledOnce()
    expect(state.bootstrap?.syncCursor).toBe('server')
    expect(FakeEventSource.open).toHaveLength(1)
  })

  it('fails without a stored workspace and without the server, and can be tried again', async () => {
    load.mockResolvedValue(stored(null))
    loadBootstrap.mockRejectedValueOnce(new Error('unreachable'))
    await expect(session.initialize()).rejects.toThrow('unreachable')
    // The failed start has also forgotten its promise; otherwise the next call would get the same
    // rejection back.
    expect([state.ready, networkListeners.size]).toEqual([false, 0])
    await session.initialize()
    expect(state.ready).toBe(true)
    expect(state.pendingCommands).toEqual([command])
    expect(state.bootstrap?.items[0]?.status).toBe('skipped')
  })

  it('does without a database, and joins what it holds before anything is saved over it', async () => {
    load.mockRejectedValue(new Error('locked'))
    // A failed save must not stop the start either: the session runs on the server's snapshot
    // alone.
    persist.mockRejectedValueOnce(new Error('locked'))
    await session.initialize()
    // Reading the device failed twice, first at the start and again once the server had answered,
    // so the changes still count as unread.
    expect([state.ready, session.hasUnreadChanges]).toEqual([true, true])

    load.mockResolvedValue(stored(version('stored')))
    await session.takeUnreadChanges()
    expect(session.hasUnreadChanges).toBe(false)
    expect(state.pendingCommands).toEqual([command])
    // Only the command comes from the device. The cursor stays 'server', because joining never
    // replaces the newer snapshot with the stored one.
    expect(state.bootstrap).toMatchObject({ syncCursor: 'server', items: [{ status: 'skipped' }] })
  })

  it.each([
    ['without a snapshot', { ...stored(null), accountId: 'another' }],
    ['found late', stored({ ...fixture, account: { ...fixture.account, id: 'another' } })],
  ])('takes over nothing from another account’s entry %s', async (_name, entry) => {
    load.mockResolvedValue(entry)
    // The first load fails, so this snapshot cannot become the start state. The second, made after
    // the server has answered, finds the entry and compares its account with the one shown.
    if (entry.bootstrap) load.mockRejectedValueOnce(new Error('locked'))
    await session.initialize()
    expect(state).toMatchObject({ ready: true, pendingCommands: [] })
  })

  it('takes over what the account could not send before it was signed out', async () => {
    // The cache has no regular entry here, so the controller asks restorePending for what was kept
    // for this account.
    restorePending.mockResolvedValue(stored(null))
    await session.initialize()
    expect(state.pendingCommands).toEqual([command])
    expect(flush).toHaveBeenCalled()
  })
})

describe('a running session', () => {
  // Runs after the outer hook. Settling lets the event source open, and clearing keeps the mocks'
  // answers but starts their counts at zero.
  beforeEach(async () => {
    await session.initialize()
    await settle()
    loadBootstrap.mockClear()
    socialChanged.mockClear()
  })

  it('reads again on return only when something was written or a new day began', async () => {
    const reads = async () => {
      session.pause()
      await session.resume()
      return loadBootstrap.mock.calls.length
    }
    // The start does not record a marker, so the first return reads. The second finds marker 1 and
    // the same day, and the total stays at 1.
    expect(await reads()).toBe(1)
    expect(await reads()).toBe(1)
    marker = 2
    expect(await reads()).toBe(2)
    // The marker stays at 2, so only the day can cause this read. The clock moves 28 hours, which
    // crosses midnight in whichever time zone the test runs.
    vi.setSystemTime(new Date('2026-03-03T12:00:00Z'))
    expect(await reads()).toBe(3)
  })

  it('leaves nothing running while it is paused, and notices a network lost meanwhile', async () => {
    expect([FakeEventSource.open.length, networkListeners.size]).toEqual([1, 1])
    session.pause()
    expect([FakeEventSource.open.length, networkListeners.size, vi.getTimerCount()]).toEqual([0, 0, 0])
    online = false
    await session.resume()
    expect(state.connected).toBe(false)
    // Resuming first starts the feed on the old status, then the network check stops it. The
    // listener stays, or the network's return would go unnoticed.
    expect([FakeEventSource.open.length, networkListeners.size]).toEqual([0, 1])
  })

  it('ignores a connection that brings nothing new, and reads once more for many changes', async () => {
    const [events] = FakeEventSource.open
    events?.send('ready', { marker: 1, revision: 'server' })
    await settle()
    expect([loadBootstrap.mock.calls.length, socialChanged.mock.calls.length]).toEqual([0, 0])

    let answer: (snapshot: CompanionSnapshot) => void = () => undefined
    // Keeps the read open until answer is called, so that the next events arrive in the middle of
    // a refresh.
    loadBootstrap.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
    events?.send('change', { workspace: true, social: false })
    await settle()
    // These five only mark that another refresh is due, which makes two reads in all, while each
    // social change is announced at once.
    for (let count = 0; count < 5; count += 1) events?.send('change', { workspace: true, social: true })
    answer(version('overtaken'))
    await settle()
    expect(loadBootstrap).toHaveBeenCalledTimes(2)
    expect(socialChanged).toHaveBeenCalledTimes(5)

    // Without a revision the snapshot cannot be shown to be current, so it is read again.
    events?.send('ready', { marker: 1 })
    await settle()
    expect(loadBootstrap).toHaveBeenCalledTimes(3)
  })

  it('sends what waits as soon as the server can be reached again, though the network was there all along', async () => {
    // The start has already flushed once. The matching revision below spares the read but not the
    // flush, which comes before that comparison.
    flush.mockClear()
    FakeEventSource.open[0]?.send('ready', { marker: 1, revision: 'server' })
    await settle()
    expect(flush).toHaveBeenCalledOnce()
  })

  it('tells only the person who asked that a refresh has failed', async () => {
    const failure = new Error('unreachable')
    loadBootstrap.mockRejectedValue(failure)
    await session.refresh()
    expect(reportRefreshError).not.toHaveBeenCalled()
    await session.refreshFromUser()
    expect(reportRefreshError).toHaveBeenLastCalledWith(failure)
    online = false
    await session.retryRead()
    // Called without an error: there was no network, so no read was tried.
    expect(reportRefreshError).toHaveBeenLastCalledWith()
    expect(state.connected).toBe(false)
  })

  it('follows the server again when a refresh finds the network back before its listener tells', async () => {
    await setNetwork(false)
    // The listeners are not told, so only the check inside refreshFromUser can notice. It restarts
    // the feed itself, because the later call from the listener brings no change and is ignored.
    online = true
    await session.refreshFromUser()
    await setNetwork(true)
    expect(FakeEventSource.open).toHaveLength(1)
  })

  it('applies nothing that arrives after its end', async () => {
    loadBootstrap.mockResolvedValue(version('late'))
    const refresh = session.refresh()
    // The read is already under way; its answer reaches apply, which returns early once the
    // session is disposed.
    session.dispose()
    await refresh
    expect(state.bootstrap?.syncCursor).toBe('server')
  })
})
