import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { jsonEqual } from '@/foundation/storage/json'
import { markChecked } from './checkedSnapshots'
import {
  catalogueKey,
  type Entries,
  type HeldEntry,
  holdIfReadable,
  pageDatabase,
  type ReadAhead,
  type StoredEntry,
  takeReadAhead,
} from './companionDatabase'
import {
  commandId,
  fieldsOf,
  isEmpty,
  joinChanges,
  joinQueue,
  listOf,
  type StoredChanges,
  type UnsentChanges,
} from './unsentChanges'

export interface StoreSnapshot<Bootstrap = CompanionSnapshot | null> extends UnsentChanges {
  readonly cacheVersion: 2
  readonly bootstrap: Bootstrap
  /** Whose changes these are, where no snapshot tells. */
  readonly accountId?: string
}

/**
 * Checking a whole workspace again takes longer than everything else before the first screen, so a build trusts what it
 * has stored itself. Each build has files of other names; while developing there is only one, which trusts nothing.
 */
const build = import.meta.env.PROD ? import.meta.url : undefined
const isTrusted = (entry: StoredEntry | undefined) => build !== undefined && entry?.checkedBy === build

const longestPreparation = 500
const legacyKey = 'active-account'
/** Tells which catalogue is stored, at a fraction of the cost of reading it. */
const catalogueLabelKey = (snapshotKey: string) => JSON.stringify(['exercise-catalogue-label', snapshotKey])
const workspaceKeys = (snapshotKey: string) => [snapshotKey, catalogueKey(snapshotKey), catalogueLabelKey(snapshotKey)]
const unsentKey = (scope: string, accountId: string) => JSON.stringify(['pending-account', scope, accountId])
const isUnsentKey = (key: string) => key.startsWith('["pending-account",')

export function cacheRecordAccountId(record: StoredEntry | null | undefined): string | null {
  if (typeof record?.accountId === 'string') return record.accountId
  const { id } = fieldsOf(fieldsOf(record?.bootstrap).account)
  return typeof id === 'string' && id !== '' ? id : null
}

async function checkedSnapshot(stored: unknown): Promise<CompanionSnapshot | undefined> {
  const { CompanionSnapshotSchema } = await import('@/contract/sync/snapshot')
  return CompanionSnapshotSchema.safeParse(stored).data
}

/** Makes the catalogue's objects when something first asks for them. */
const withCatalogue = (bootstrap: object, catalogue: HeldEntry) => ({
  ...bootstrap,
  get exercises() {
    return catalogue()?.exercises
  },
  get exerciseCategories() {
    return catalogue()?.categories
  },
})

/** Makes equal recording schemas one object, which the database then writes and reads only once. */
function withSharedSchemas(exercises: CompanionSnapshot['exercises']): CompanionSnapshot['exercises'] {
  const shared = new Map<string, CompanionSnapshot['exercises'][number]['schema']>()
  return exercises.map((exercise) => {
    const key = JSON.stringify(exercise.schema)
    const schema = shared.get(key) ?? exercise.schema
    shared.set(key, schema)
    return { ...exercise, schema }
  })
}

/** Without a version, only the very same lists are known to be equal. */
export function hasSameCatalogue(a: CompanionSnapshot, b: CompanionSnapshot): boolean {
  if (a.account.id !== b.account.id || a.exerciseCatalogueVersion !== b.exerciseCatalogueVersion) return false
  return (
    a.exerciseCatalogueVersion !== undefined ||
    (a.exercises === b.exercises && a.exerciseCategories === b.exerciseCategories)
  )
}

interface HeldSnapshot {
  readonly record: StoredEntry
  readonly label: StoredEntry | undefined
  readonly catalogue: HeldEntry | undefined
}

/**
 * Keeps the workspace of the signed-in device for a start without a network. Changes that the server has not answered
 * are kept beside it for each account, so that they outlive the device's sign-in.
 */
export class SnapshotCache {
  private readonly database = pageDatabase()
  private retired = false
  private setAside: StoredChanges = {}
  /** The ids of the commands that this page has stored or set aside. */
  private readonly known = new Set<unknown>()
  /** The snapshot whose exercise catalogue this page has last stored or found. */
  private savedCatalogue: CompanionSnapshot | null = null
  private begun: Promise<StoreSnapshot | null> | null = null

  constructor(
    private readonly snapshotKey: string = legacyKey,
    private readonly migrateLegacy = false,
    /** The server that the account ids belong to. */
    private readonly recoveryScope: string = snapshotKey,
  ) {}

  /** Reads ahead what the next `load` then has at once. Never fails, and does not keep the page waiting for long. */
  async prepare(): Promise<void> {
    this.begun = this.read()
    const waited = new Promise((resolve) => setTimeout(resolve, longestPreparation))
    await Promise.race([this.begun.catch(() => undefined), waited])
  }

  /** Also removes what earlier sign-ins left behind, except for their unsent changes. */
  load(): Promise<StoreSnapshot | null> {
    const load = this.begun ?? this.read()
    this.begun = null
    return load
  }

  private async read(): Promise<StoreSnapshot | null> {
    this.savedCatalogue = null
    const ahead = await takeReadAhead()
    const stored = await this.database.transact('cache_read_aborted', async (entries) => {
      if (this.migrateLegacy) await this.adoptLegacy(entries)
      const [label] = await Promise.all([
        entries.get(catalogueLabelKey(this.snapshotKey)),
        this.removeSnapshots(entries, this.snapshotKey),
      ])
      const isCurrent = this.isCurrent(ahead, label)
      const read = (key: string) => (isCurrent ? ahead?.get(key) : holdIfReadable(entries, key))
      const [held, catalogue] = await Promise.all([read(this.snapshotKey), read(catalogueKey(this.snapshotKey))])
      const record = held?.()
      if (!record) return null
      const accountId = cacheRecordAccountId(record)
      if (accountId === null) return { record, label, catalogue, accountId, changes: record }
      // Another window of the account may have kept more since this entry was written.
      const kept = await entries.get(unsentKey(this.recoveryScope, accountId))
      const changes = joinChanges(record, kept)
      // A start that writes nothing need not wait for the disk.
      if (kept || !isEmpty(changes)) await this.keepUnsent(entries, accountId, changes)
      return { record, label, catalogue, accountId, changes }
    })
    if (!stored) return null

    const snapshot = await this.readSnapshot(stored)
    const changes = await this.readChanges(stored.changes)
    if (snapshot) return { cacheVersion: 2, bootstrap: markChecked(snapshot), ...changes }
    return {
      cacheVersion: 2,
      bootstrap: null,
      ...changes,
      ...(stored.accountId !== null && { accountId: stored.accountId }),
    }
  }

  private async readSnapshot({ record, label, catalogue }: HeldSnapshot): Promise<CompanionSnapshot | undefined> {
    const bootstrap = fieldsOf(record.bootstrap)
    const version = bootstrap.exerciseCatalogueVersion
    if (catalogue && isTrusted(record) && isTrusted(label) && label?.version === version) {
      this.savedCatalogue = withCatalogue(bootstrap, catalogue) as CompanionSnapshot
      return this.savedCatalogue
    }
    const found = catalogue?.()
    if (!found || found.version !== version) return checkedSnapshot(record.bootstrap)
    const { exercises, categories: exerciseCategories } = found
    const snapshot = await checkedSnapshot({ ...bootstrap, exercises, exerciseCategories })
    // A catalogue that another build has stored is stored anew, or it would never be trusted.
    if (snapshot && found.checkedBy === build) this.savedCatalogue = snapshot
    return snapshot
  }

  /** Another window may since have signed out, or in as someone else, or sent what was waiting. */
  private isCurrent(ahead: ReadAhead | undefined, label: StoredEntry | undefined): boolean {
    const [record, labelAhead] = [this.snapshotKey, catalogueLabelKey(this.snapshotKey)].map((key) =>
      ahead?.get(key)?.(),
    )
    if (!record || !labelAhead || !isEmpty(record)) return false
    return jsonEqual(labelAhead, label)
  }

  async save(record: StoreSnapshot<CompanionSnapshot>): Promise<void> {
    const { exercises: _exercises, exerciseCategories: _categories, ...bootstrap } = record.bootstrap
    const accountId = bootstrap.account.id
    const saved = await this.database.transact('cache_write_aborted', async (entries) => {
      if (this.retired) return false
      const [changes] = await Promise.all([
        this.joinUnsent(entries, accountId, record),
        this.saveCatalogue(entries, record.bootstrap),
      ])
      await entries.put({ checkedBy: build, cacheVersion: 2, bootstrap, ...changes, accountId }, this.snapshotKey)
      return true
    })
    if (saved) this.savedCatalogue = record.bootstrap
  }

  /** The last save of a session: its workspace leaves the device, its changes wait for the account's next sign-in. */
  async saveLast(accountId: string, changes: UnsentChanges): Promise<void> {
    this.retire()
    await this.database.transact('cache_write_aborted', async (entries) => {
      // First, since a full database may need the room.
      await Promise.all(workspaceKeys(this.snapshotKey).map((key) => entries.delete(key)))
      await this.joinUnsent(entries, accountId, changes)
    })
  }

  /** Leaves no account's workspace on the device; unsent changes wait for the next sign-in of their account. */
  async clear(): Promise<void> {
    await this.database.transact('cache_clear_failed', (entries) => this.removeSnapshots(entries))
    this.savedCatalogue = null
  }

  /** What the account could not send before its last sign-in on this device ended. */
  async loadUnsent(accountId: string): Promise<UnsentChanges | null> {
    const record = await this.database.transact('cache_read_aborted', (entries) =>
      entries.get(unsentKey(this.recoveryScope, accountId)),
    )
    return record ? this.readChanges(record) : null
  }

  /** Takes them over, with the account's current snapshot. */
  async restorePending(snapshot: CompanionSnapshot): Promise<UnsentChanges | null> {
    const unsent = await this.loadUnsent(snapshot.account.id)
    if (unsent) await this.save({ cacheVersion: 2, bootstrap: snapshot, ...unsent })
    return unsent
  }

  /** From now on nothing is saved, not even by a save that has already been asked for. */
  retire(): void {
    this.retired = true
  }

  private async readChanges(record: StoredChanges): Promise<UnsentChanges> {
    if (isEmpty(record)) {
      this.setAside = {}
      return { pendingCommands: [], confirmationIssues: [] }
    }
    const { readable, unreadable } = (await import('./changeChecks')).readChanges(record)
    this.setAside = unreadable
    for (const command of unreadable.pendingCommands) this.known.add(commandId(command))
    return readable
  }

  /** Another window may have removed or replaced the catalogue since this page stored it. */
  private async saveCatalogue(entries: Entries, snapshot: CompanionSnapshot): Promise<void> {
    const [key, labelKey] = [catalogueKey(this.snapshotKey), catalogueLabelKey(this.snapshotKey)]
    const label = { checkedBy: build, version: snapshot.exerciseCatalogueVersion, accountId: snapshot.account.id }
    if (this.savedCatalogue && hasSameCatalogue(this.savedCatalogue, snapshot)) {
      const [found, storedLabel] = await Promise.all([entries.getKey(key), entries.get(labelKey)])
      if (found !== undefined && jsonEqual(storedLabel, label)) return
    }
    const exercises = withSharedSchemas(snapshot.exercises)
    await entries.put({ ...label, exercises, categories: snapshot.exerciseCategories }, key)
    await entries.put(label, labelKey)
  }

  /** Keeps what waits in another window of the account too, which may be closed before it could send it. */
  private async joinUnsent(entries: Entries, accountId: string, own: UnsentChanges): Promise<StoredChanges> {
    for (const command of own.pendingCommands) this.known.add(commandId(command))
    const kept = await entries.get(unsentKey(this.recoveryScope, accountId))
    const changes = {
      pendingCommands: joinQueue(listOf(kept?.pendingCommands), own.pendingCommands, this.known),
      confirmationIssues: own.confirmationIssues,
      ...(!isEmpty(this.setAside) && { setAside: this.setAside }),
    }
    await this.keepUnsent(entries, accountId, changes)
    return changes
  }

  private async keepUnsent(entries: Entries, accountId: string, changes: StoredChanges): Promise<void> {
    const key = unsentKey(this.recoveryScope, accountId)
    if (isEmpty(changes)) await entries.delete(key)
    else await entries.put({ cacheVersion: 2, bootstrap: null, ...changes, accountId }, key)
  }

  /** Takes over what an app version without scopes has stored. */
  private async adoptLegacy(entries: Entries): Promise<void> {
    const record = (await holdIfReadable(entries, legacyKey))?.()
    if (!record || (await entries.getKey(this.snapshotKey)) !== undefined) return
    await entries.put(record, this.snapshotKey)
    const catalogue = (await holdIfReadable(entries, catalogueKey(legacyKey)))?.()
    if (catalogue) await entries.put(catalogue, catalogueKey(this.snapshotKey))
  }

  private async removeSnapshots(entries: Entries, except?: string): Promise<void> {
    const kept = except === undefined ? [] : workspaceKeys(except)
    const keys = await entries.getAllKeys()
    await Promise.all(keys.filter((key) => !isUnsentKey(key) && !kept.includes(key)).map((key) => entries.delete(key)))
  }
}
