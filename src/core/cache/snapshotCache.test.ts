import 'fake-indexeddb/auto'
import { deleteDB, openDB } from 'idb'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { PlanItemEvent } from '@/contract/sync/planItemEvent'
import { type CompanionSnapshot, parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { commandFixture as command } from '@tests/support/commandFixture'
import { companionDatabaseName, companionDatabaseVersion, SnapshotCache, stateObjectStore } from './snapshotCache'
import { SnapshotWriter } from './snapshotWriter'

const snapshot = parseCompanionSnapshot(snapshotFixture())
const of = (id: string): CompanionSnapshot => ({ ...snapshot, account: { ...snapshot.account, id } })
const issue = { command, kind: 'conflict' } as const
const record = (bootstrap = snapshot, pendingCommands: PlanItemEvent[] = []) =>
  ({ cacheVersion: 2, bootstrap, pendingCommands, confirmationIssues: [] }) as const

const api = 'https://health.example/api'
const key = JSON.stringify([api, 1])
const catalogueKey = JSON.stringify(['exercise-catalogue', key])

async function database() {
  return openDB(companionDatabaseName, companionDatabaseVersion, {
    upgrade: (opened) => void opened.createObjectStore(stateObjectStore),
  })
}
/** Reads or changes what lies in the database, as another version of the app would. */
async function entries(change: Record<string, unknown> = {}): Promise<string[]> {
  const opened = await database()
  for (const [name, value] of Object.entries(change)) await opened.put(stateObjectStore, value, name)
  const keys = await opened.getAllKeys(stateObjectStore)
  opened.close()
  return keys.map(String)
}
async function stored(name: string) {
  const opened = await database()
  const value: unknown = await opened.get(stateObjectStore, name)
  opened.close()
  return value
}

beforeEach(() => deleteDB(companionDatabaseName))

describe('SnapshotCache', () => {
  it('gives back what was saved, and writes the catalogue only when it has changed', async () => {
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record(snapshot, [command]))
    expect(await new SnapshotCache(key, false, api).load()).toEqual(record(snapshot, [command]))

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
    expect(written()).toBe(2)
    put.mockRestore()
  })

  it('keeps the queue when the snapshot cannot be used', async () => {
    await new SnapshotCache(key, false, api).save(record(snapshot, [command]))
    await entries({ [catalogueKey]: { version: 'another', exercises: [], categories: [] } })
    expect(await new SnapshotCache(key, false, api).load()).toEqual({
      ...record(),
      bootstrap: null,
      pendingCommands: [command],
    })
  })

  it('does without a snapshot that the platform has lost, and still knows what was unsent', async () => {
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record(snapshot, [command]))
    const get = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementationOnce(() => {
      const error = new DOMException('Data lost due to missing file.', 'NotReadableError')
      const request = Object.defineProperty(new IDBRequest(), 'error', { value: error })
      queueMicrotask(() => request.onerror?.(new Event('error')))
      return request
    })
    expect(await cache.load()).toBeNull()
    get.mockRestore()
    expect(await cache.restorePending(snapshot)).toMatchObject({ pendingCommands: [command] })
    expect(await cache.load()).toEqual(record(snapshot, [command]))
  })

  it('sets aside and reports once what it cannot read, until a version of the app can', async () => {
    const report = vi.spyOn(appBetaErrorReports, 'report')
    const later = { ...command, clientMutationId: 'of a later version', eventType: 'postponed' }
    const { exercises: _exercises, exerciseCategories: _categories, ...bootstrap } = snapshot
    const changes = { pendingCommands: [later, command], confirmationIssues: [{ kind: 'odd' }, issue] }
    await entries({ [key]: { cacheVersion: 2, bootstrap, accountId: '1', ...changes } })

    const cache = new SnapshotCache(key, false, api)
    const loaded = await cache.load()
    expect(loaded).toMatchObject({ pendingCommands: [command], confirmationIssues: [issue] })
    expect(report).toHaveBeenCalledTimes(2)

    await cache.save(record(snapshot, [command]))
    await cache.save(record())
    expect(await cache.load()).toEqual(record())
    expect(report).toHaveBeenCalledTimes(2)
    expect(await stored(key)).toMatchObject({ setAside: { pendingCommands: [later] } })

    await entries({ [key]: { cacheVersion: 2, bootstrap, accountId: '1', setAside: { pendingCommands: [command] } } })
    expect((await cache.load())?.pendingCommands).toEqual([command])
    report.mockRestore()
  })

  it('leaves no other account’s workspace behind, and keeps the unsent changes of each account', async () => {
    const anna = new SnapshotCache(key, false, api)
    await anna.save(record(snapshot, [command]))
    const otherKey = JSON.stringify([api, 2])
    const ben = new SnapshotCache(otherKey, false, api)
    await ben.save(record(of('2')))
    await ben.load()
    const unsentKey = JSON.stringify(['pending-account', api, '1'])
    expect(await entries()).toEqual([JSON.stringify(['exercise-catalogue', otherKey]), otherKey, unsentKey].sort())

    await ben.clear()
    expect(await entries()).toEqual([unsentKey])
    const again = new SnapshotCache(JSON.stringify([api, 3]), false, api)
    expect(await again.restorePending(of('2'))).toBeNull()
    expect(await again.load()).toBeNull()
    expect(await again.restorePending(snapshot)).toEqual({ pendingCommands: [command], confirmationIssues: [] })
    expect(await again.load()).toEqual(record(snapshot, [command]))

    await again.save(record())
    expect(await again.loadUnsent('1')).toBeNull()
  })

  it('keeps what another window of the account has not sent yet', async () => {
    const [window, other] = [new SnapshotCache(key, false, api), new SnapshotCache(key, false, api)]
    const later = { ...command, clientMutationId: '0e3d0c4b-6a53-4c0c-8c0e-3f8f0a7f1b22' }
    await window.save(record(snapshot, [command]))
    await other.save(record(snapshot, [later]))
    expect((await other.load())?.pendingCommands).toEqual([command, later])
    await other.save(record())
    expect((await other.load())?.pendingCommands).toEqual([command])
    await window.save(record())
    expect((await window.load())?.pendingCommands).toEqual([])
  })

  it('moves the record of an older app to its own key', async () => {
    await new SnapshotCache().save(record(snapshot, [command]))
    expect(await new SnapshotCache(key, true, api).load()).toEqual(record(snapshot, [command]))
    expect(await entries()).not.toContain('active-account')
    expect(await new SnapshotCache(key, false, api).load()).toEqual(record(snapshot, [command]))
  })

  it('keeps the catalogue that an older app has stored inside the snapshot', async () => {
    await entries({ [key]: record() })
    const cache = new SnapshotCache(key, false, api)
    expect(await cache.load()).toEqual(record())
    await cache.save(record())
    expect(await cache.load()).toEqual(record())
  })

  it('looks again only at what another build has stored', async () => {
    vi.stubEnv('PROD', true)
    vi.resetModules()
    const released = await import('./snapshotCache')
    const cache = new released.SnapshotCache(key, false, api)
    await cache.save(record())
    const { exercises: _exercises, exerciseCategories: _categories, ...bootstrap } = snapshot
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
    const late = cache.save(record(snapshot, [command]))
    cache.retire()
    await late
    expect((await cache.load())?.pendingCommands).toEqual([])
    await cache.clear()
    expect(await entries()).toEqual([])
  })

  it('does nothing without a database', async () => {
    vi.stubGlobal('indexedDB', undefined)
    const cache = new SnapshotCache(key, false, api)
    await cache.save(record())
    await cache.clear()
    expect(await cache.load()).toBeNull()
    vi.unstubAllGlobals()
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
    const writer = new SnapshotWriter({ save })
    const writes = ['first', 'fails', 'last'].map((syncCursor) => writer.save(record({ ...snapshot, syncCursor })))
    const unstorable = writer.save(record({ ...snapshot, plans: [] }))
    const outcomes = await Promise.allSettled([...writes, unstorable])
    expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled', 'rejected'])
    expect(saved).toEqual(['first', 'last'])
    expect(save).toHaveBeenCalledTimes(3)
  })
})
