/*
 * Runs the snapshot cache, its writer and the reading ahead against an in-memory IndexedDB.
 * Several caches over one database play the part of separate windows or later starts of the app,
 * while `entries` and `stored` bypass the cache to plant or inspect raw entries. Each test starts
 * from a deleted database, so every connection has to be closed by the end of a test. The later
 * groups hold the database busy under a faked clock, and give the writer a save that fails or
 * schemas that do not load.
 */
import 'fake-indexeddb/auto'
import { deleteDB, openDB } from 'idb'
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest'
import type { PlanItemEvent } from '@/contract/sync/planItemEvent'
import { type CompanionSnapshot, parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { commandFixture as command } from '@tests/support/commandFixture'
import { applyPlanItemCommand } from '@/core/store/planItemCommands'
import { markChecked } from './checkedSnapshots'
import {
  companionDatabaseName,
  companionDatabaseVersion,
  databaseTimeoutMs,
  readAhead,
  stateObjectStore,
} from './companionDatabase'
import { SnapshotCache } from './snapshotCache'
import { SnapshotWriter } from './snapshotWriter'

const snapshot = parseCompanionSnapshot(snapshotFixture())
/**
 * Changes only the account id; everything else is shared with `snapshot`.
 */
const of = (id: string): CompanionSnapshot => ({ ...snapshot, account: { ...snapshot.account, id } })
const issue = { command, kind: 'conflict' } as const
/**
 * `second` and `third` differ from `command` only in `clientMutationId`, and the queue tests
 * expect all three side by side.
 */
const second = { ...command, clientMutationId: '0e3d0c4b-6a53-4c0c-8c0e-3f8f0a7f1b22' }
const third = { ...command, clientMutationId: '0e3d0c4b-6a53-4c0c-8c0e-3f8f0a7f1b33' }
/**
 * Serves both as what is saved and as what a load is expected to return.
 */
const record = (bootstrap = snapshot, pendingCommands: PlanItemEvent[] = []) =>
  ({ cacheVersion: 2, bootstrap, pendingCommands, confirmationIssues: [] }) as const

const api = 'https://health.example/api'
const key = JSON.stringify([api, 1])
const otherKey = JSON.stringify([api, 2])
/**
 * Unsent changes lie under the account id, not under a workspace key. That is how changes saved
 * through `otherKey` can reach a cache that works on `key`.
 */
const unsentKey = JSON.stringify(['pending-account', api, '1'])
const catalogueKey = JSON.stringify(['exercise-catalogue', key])

async function database() {
  return openDB(companionDatabaseName, companionDatabaseVersion, {
    // Runs only when the database does not exist yet, so the store can be created without a check.
    upgrade: (opened) => void opened.createObjectStore(stateObjectStore),
  })
}
/** Reads or changes what lies in the database, as another version of the app would. */
async function entries(change: Record<string, unknown> = {}): Promise<string[]> {
  const opened = await database()
  for (const [name, value] of Object.entries(change)) await opened.put(stateObjectStore, value, name)
  const keys = await opened.getAllKeys(stateObjectStore)
  // An open connection would hold up the deletion before the next test.
  opened.close()
  return keys.map(String)
}
async function stored(name: string) {
  const opened = await database()
  const value: unknown = await opened.get(stateObjectStore, name)
  opened.close()
  return value
}

// The deletion waits until other connections are closed, so a connection leaked by one test shows
// up as a hang in the next.
beforeEach(() => deleteDB(companionDatabaseName))

describe('SnapshotCache', () => {
  it('gives back what was saved, and writes the catalogue only when it has changed', async () => {
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record(snapshot, [command]))
    // A second cache reads, so nothing that the first one remembers can help.
    expect(await new SnapshotCache(key, false, api).load()).toEqual(record(snapshot, [command]))

    // Set after the first save, whose catalogue write is therefore not counted. The counts below
    // add up over the whole test.
    const put = vi.spyOn(IDBObjectStore.prototype, 'put')
    const written = () => put.mock.calls.filter(([, name]) => name === catalogueKey).length
    await cache.save(record({ ...snapshot, syncCursor: 'next' }))
    expect(written()).toBe(0)
    await cache.save(record({ ...snapshot, exerciseCatalogueVersion: 'v2' }))
    expect(written()).toBe(1)

    const { exerciseCatalogueVersion: _, ...unversioned } = snapshot
    const writer = new SnapshotWriter(cache)
    await writer.save(record(unversioned))
    await writer.save(record({ ...unversioned, syncCursor: 'next' }))
    // Two saves without a catalogue version may add only one write, taking the count from 1 to 2.
    expect(written()).toBe(2)
    put.mockRestore()
  })

  it('keeps the queue when the snapshot cannot be used', async () => {
    await new SnapshotCache(key, false, api).save(record(snapshot, [command]))
    // The planted catalogue has another version than the snapshot expects. The snapshot becomes
    // null, but the account and its queue have to survive.
    await entries({ [catalogueKey]: { version: 'another', exercises: [], categories: [] } })
    expect(await new SnapshotCache(key, false, api).load()).toEqual({
      ...record(),
      bootstrap: null,
      accountId: '1',
      pendingCommands: [command],
    })
  })

  it('takes what was read ahead instead of reading it again, but only once', async () => {
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record())
    readAhead()
    // The reading ahead is still opening the database at this point, so its own `get` is counted.
    // A second one would mean that `load` had read the catalogue again.
    const get = vi.spyOn(IDBObjectStore.prototype, 'get')
    onTestFinished(() => get.mockRestore())
    expect(await cache.load()).toEqual(record())
    expect(get.mock.calls.filter(([name]) => name === catalogueKey)).toHaveLength(1)
    // What was read ahead is used up by now, so the next load has to find this newer queue in the
    // database.
    await cache.save(record(of('1'), [command]))
    expect(await cache.load()).toEqual(record(of('1'), [command]))
  })

  it.each([
    ['signed out', (other: SnapshotCache) => other.saveLast('1', record()), null],
    ['signed in as someone else', (other: SnapshotCache) => other.save(record(of('2'))), record(of('2'))],
    ['sent what was waiting', (other: SnapshotCache) => other.save(record()), record()],
  ])('reads again where another window has %s since', async (_change, change, expected) => {
    const other = new SnapshotCache(key, false, api)
    await other.save(record(snapshot, [command]))
    // Begins before the other window's change, so it may hold the old queue with `command` in it.
    // The load has to give the state after the change.
    readAhead()
    await change(other)
    expect(await new SnapshotCache(key, false, api).load()).toEqual(expected)
  })

  it('does without a snapshot that the platform has lost, and still knows what was unsent', async () => {
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record(snapshot, [command]))
    const original = IDBObjectStore.prototype.get
    const get = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementation(function (this: IDBObjectStore, name) {
      // Only the snapshot's own entry is lost; all other keys go to the real `get`.
      if (name !== key) return original.call(this, name)
      const error = new DOMException('Data lost due to missing file.', 'NotReadableError')
      const request = Object.defineProperty(new IDBRequest(), 'error', { value: error })
      // Deferred to a microtask, because the caller sets `onerror` only after `get` has returned.
      queueMicrotask(() => request.onerror?.(new Event('error')))
      return request
    })
    expect(await cache.load()).toBeNull()
    get.mockRestore()
    // The unsent changes have an entry of their own, so they can be found once the account is
    // known again.
    expect(await cache.restorePending(snapshot)).toMatchObject({ pendingCommands: [command] })
    expect(await cache.load()).toEqual(record(snapshot, [command]))
  })

  it('sets aside and reports once what it cannot read, until a version of the app can', async () => {
    const report = vi.spyOn(appBetaErrorReports, 'report')
    // The unknown event type makes the parser throw, as a command from a newer app would.
    const later = { ...command, clientMutationId: 'of a later version', eventType: 'postponed' }
    const { exercises: _exercises, exerciseCategories: _categories, ...bootstrap } = snapshot
    // Each list pairs one unreadable value with one readable, so the first load reports exactly
    // two failures.
    const changes = { pendingCommands: [later, command], confirmationIssues: [{ kind: 'odd' }, issue] }
    await entries({ [key]: { cacheVersion: 2, bootstrap, accountId: '1', ...changes } })

    const cache = new SnapshotCache(key, false, api)
    const loaded = await cache.load()
    expect(loaded).toMatchObject({ pendingCommands: [command], confirmationIssues: [issue] })
    expect(report).toHaveBeenCalledTimes(2)

    await cache.save(record(snapshot, [command]))
    // An empty queue means that `command` has been sent. It must not take along `later`, which
    // this version never understood.
    await cache.save(record())
    expect(await cache.load()).toEqual(record())
    // Values already set aside are tried again on each load but not reported again, so the count
    // stays at 2.
    expect(report).toHaveBeenCalledTimes(2)
    expect(await stored(key)).toMatchObject({ setAside: { pendingCommands: [later] } })

    // Puts a readable command among those set aside, as after an update of the app; the load has
    // to return it to the queue.
    await entries({ [key]: { cacheVersion: 2, bootstrap, accountId: '1', setAside: { pendingCommands: [command] } } })
    expect((await cache.load())?.pendingCommands).toEqual([command])
    report.mockRestore()
  })

  it('leaves no other account’s workspace behind, and keeps the unsent changes of each account', async () => {
    const anna = new SnapshotCache(key, false, api)
    await anna.save(record(snapshot, [command]))
    const ben = new SnapshotCache(otherKey, false, api)
    await ben.save(record(of('2')))
    await ben.load()
    const catalogue = ['exercise-catalogue', 'exercise-catalogue-label'].map((name) => JSON.stringify([name, otherKey]))
    // The first account's workspace and catalogue are gone, and only its unsent entry remains. The
    // expected keys are sorted because the database lists its keys in order.
    expect(await entries()).toEqual([...catalogue, otherKey, unsentKey].sort())

    await ben.clear()
    expect(await entries()).toEqual([unsentKey])
    const again = new SnapshotCache(JSON.stringify([api, 3]), false, api)
    expect(await again.restorePending(of('2'))).toBeNull()
    expect(await again.load()).toBeNull()
    // Another workspace key still finds the command, since the account id of the snapshot decides.
    expect(await again.restorePending(snapshot)).toEqual({ pendingCommands: [command], confirmationIssues: [] })
    expect(await again.load()).toEqual(record(snapshot, [command]))

    await again.save(record())
    expect(await again.loadUnsent('1')).toBeNull()
  })

  it('keeps what another window of the account has not sent yet', async () => {
    const [window, other] = [new SnapshotCache(key, false, api), new SnapshotCache(key, false, api)]
    await window.save(record(snapshot, [command]))
    await other.save(record(snapshot, [second]))
    await window.save(record(snapshot, [command, third]))
    // `other` never saved `command` and `window` never saved `second`, yet neither save has
    // removed what the other window queued.
    expect((await other.load())?.pendingCommands).toEqual([command, second, third])
    await window.save(record(snapshot, [command]))
    await other.save(record())
    // `third` is gone because `window` dropped it, and `second` because `other` did. `command`
    // stays, although `other` had loaded it and then saved an empty queue.
    expect((await other.load())?.pendingCommands).toEqual([command])
    await window.save(record())
    expect((await window.load())?.pendingCommands).toEqual([])
  })

  // Each row is a list of arguments, hence the extra brackets: `own` is first empty, then holds
  // `command`.
  it.each([[[]], [[command]]])('joins what a closed window has kept to its own queue %#', async (own) => {
    await new SnapshotCache(key, false, api).save(record(snapshot, own))
    await new SnapshotCache(otherKey, false, api).save(record(snapshot, [second]))
    expect((await new SnapshotCache(key, false, api).load())?.pendingCommands).toEqual([...own, second])
    // The joined queue has to be stored as well, with the window's own changes first.
    expect(await stored(unsentKey)).toMatchObject({ pendingCommands: [...own, second] })
  })

  it.each<[string, () => Promise<unknown>]>([
    ['removed', () => new SnapshotCache(otherKey, false, api).load()],
    [
      'replaced',
      () => new SnapshotCache(key, false, api).save(record({ ...snapshot, exerciseCatalogueVersion: 'v2' })),
    ],
  ])('stores the catalogue again after another window has %s it', async (_name, interfere) => {
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record())
    // The cache wrote this catalogue version itself, but must not rely on remembering that: the
    // entry is now missing or of another version.
    await interfere()
    await cache.save(record())
    expect(await new SnapshotCache(key, false, api).load()).toEqual(record())
  })

  it('keeps only the unsent changes of every window with its last save', async () => {
    const cache = new SnapshotCache(key, false, api)
    await new SnapshotCache(key, false, api).save(record(snapshot, [command]))
    await cache.saveLast('1', { pendingCommands: [second], confirmationIssues: [] })
    // Comes after the last save and must write nothing, or the workspace would be back after
    // signing out.
    await cache.save(record())
    expect(await entries()).toEqual([unsentKey])
    expect(await stored(unsentKey)).toMatchObject({ bootstrap: null, pendingCommands: [command, second] })
  })

  it('moves the record of an older app to its own key', async () => {
    await new SnapshotCache().save(record(snapshot, [command]))
    // The second argument lets this load take over the record that was saved without a key. The
    // load after it does without, which proves that the record was moved.
    expect(await new SnapshotCache(key, true, api).load()).toEqual(record(snapshot, [command]))
    expect(await entries()).not.toContain('active-account')
    expect(await new SnapshotCache(key, false, api).load()).toEqual(record(snapshot, [command]))
  })

  it('keeps the catalogue that an older app has stored inside the snapshot', async () => {
    // The planted snapshot still contains its exercises, and no separate catalogue entry exists.
    await entries({ [key]: record() })
    const cache = new SnapshotCache(key, false, api)
    expect(await cache.load()).toEqual(record())
    await cache.save(record())
    expect(await cache.load()).toEqual(record())
  })

  it('looks again only at what another build has stored', async () => {
    vi.stubEnv('PROD', true)
    // The modules are loaded afresh so that code which runs on import sees the stubbed value.
    vi.resetModules()
    const released = await import('./snapshotCache')
    const cache = new released.SnapshotCache(key, false, api)
    await cache.save(record())
    const { exercises: _exercises, exerciseCategories: _categories, ...bootstrap } = snapshot
    // A snapshot with no plans does not pass the check. It therefore comes back as it is under
    // this build's own mark, and as null under another build's.
    const own = { ...Object(await stored(key)), bootstrap: { ...bootstrap, plans: [] } }
    await entries({ [key]: own })
    expect((await cache.load())?.bootstrap?.plans).toEqual([])
    await entries({ [key]: { ...own, checkedBy: 'another build' } })
    expect((await cache.load())?.bootstrap).toBeNull()
    vi.unstubAllEnvs()
  })

  it('saves nothing once retired, but still clears', async () => {
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record())
    // Not awaited, so that the cache is retired while the save is under way. The queue stays empty
    // although `command` was handed over first.
    const late = cache.save(record(snapshot, [command]))
    cache.retire()
    await late
    expect((await cache.load())?.pendingCommands).toEqual([])
    await cache.clear()
    expect(await entries()).toEqual([])
  })

  it('does nothing without a database', async () => {
    // Without the global, saving and clearing resolve quietly and loading finds nothing.
    vi.stubGlobal('indexedDB', undefined)
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record())
    await cache.clear()
    expect(await cache.load()).toBeNull()
    vi.unstubAllGlobals()
  })
})

describe('a database that does not answer', () => {
  // `setImmediate` stays real, because the wait for the transaction below depends on it; only the
  // deadline is moved by hand.
  beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
  afterEach(() => vi.useRealTimers())

  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const timesOut = (use: Promise<unknown>) =>
    Promise.all([expect(use).rejects.toThrow('cache_timed_out'), vi.advanceTimersByTimeAsync(databaseTimeoutMs)])

  it('is waited for once while it is being deleted, and used again afterwards', async () => {
    // This open connection keeps the deletion waiting, and the opening by `readAhead` queues
    // behind it.
    const held = await database()
    const deleting = deleteDB(companionDatabaseName)
    readAhead()
    const cache = new SnapshotCache(key, false, api)
    await timesOut(cache.load())
    // The clock does not move for this load or the save after it, so both have to fail at once
    // instead of waiting for a deadline of their own.
    await expect(cache.load()).rejects.toThrow('cache_timed_out')
    await expect(cache.save(record(snapshot, [command]))).rejects.toThrow('cache_timed_out')

    held.close()
    await deleting
    // The save that failed has left nothing behind, and the next one works again.
    expect(await entries()).toEqual([])
    await cache.save(record())
    expect(await cache.load()).toEqual(record())
  })

  it('gets no late write from a transaction that had to wait for another window', async () => {
    const held = await database()
    const { store, done } = held.transaction(stateObjectStore, 'readwrite')
    let isHeld = true
    // A transaction ends by itself once it has no requests left, so each count starts the next
    // until `isHeld` is false.
    const keepBusy = () => void store.count().then(() => isHeld && keepBusy())
    keepBusy()
    const begun = vi.spyOn(IDBDatabase.prototype, 'transaction')
    const saving = new SnapshotCache(key, false, api).save(record())
    // Waits until the save has begun its transaction, so that the time runs out there and not
    // while the database is opening.
    while (begun.mock.calls.length === 0) await new Promise(setImmediate)
    begun.mockRestore()
    await timesOut(saving)

    isHeld = false
    await done
    held.close()
    // The store is free again, but the transaction that was given up must not write now.
    expect(await entries()).toEqual([])
  })
})

describe('SnapshotWriter', () => {
  it('stores the state of each call in order, and goes on after a failure', async () => {
    const saved: string[] = []
    const save = vi.fn(async ({ bootstrap }: { bootstrap: CompanionSnapshot }) => {
      await Promise.resolve()
      if (bootstrap.syncCursor === 'fails') throw new Error('full')
      saved.push(bootstrap.syncCursor)
    })
    const writer = new SnapshotWriter({ save, saveLast: vi.fn() })
    const writes = ['first', 'fails', 'last'].map((syncCursor) => writer.save(record({ ...snapshot, syncCursor })))
    // Fails the writer's check before it reaches `save`, which is why four writes make only three
    // calls.
    const unstorable = writer.save(record({ ...snapshot, plans: [] }))
    const outcomes = await Promise.allSettled([...writes, unstorable])
    expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled', 'rejected'])
    expect(saved).toEqual(['first', 'last'])
    expect(save).toHaveBeenCalledTimes(3)
  })

  it('stores a tick while the schemas of the snapshot cannot be loaded', async () => {
    vi.doMock('@/contract/sync/snapshot', () => Promise.reject(new Error('out of reach')))
    onTestFinished(() => vi.doUnmock('@/contract/sync/snapshot'))
    const writer = new SnapshotWriter(new SnapshotCache(key, false, api))
    // The mark is on the object passed in; with the command applied, the result must still be
    // storable without the schemas.
    await writer.save(record(applyPlanItemCommand(markChecked({ ...snapshot }), command), [command]))
    expect(await stored(unsentKey)).toMatchObject({ pendingCommands: [command] })

    // A copy is a new object and carries no mark, so storing it needs the schemas and has to fail.
    const neverChecked = applyPlanItemCommand({ ...snapshot }, command)
    await expect(writer.save(record(neverChecked, [command]))).rejects.toThrow(/mock|out of reach/)
  })
})
