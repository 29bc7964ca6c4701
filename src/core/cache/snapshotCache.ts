import { type DBSchema, type IDBPObjectStore, openDB, unwrap } from 'idb'
import { CompanionAccountSchema } from '@/contract/sync/account'
import { parsePlanItemEvent, type PlanItemEvent } from '@/contract/sync/planItemEvent'
import { type CompanionSnapshot, CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import type { ConfirmationIssue } from '@/core/store/planItemConfirmations'
import { markChecked } from './checkedSnapshots'

export const companionDatabaseName = 'corvane-companion'
export const companionDatabaseVersion = 1
export const stateObjectStore = 'state'

/** What an account has changed and the server has not answered for good. */
export interface UnsentChanges {
  readonly pendingCommands: readonly PlanItemEvent[]
  readonly confirmationIssues: readonly ConfirmationIssue[]
}

export interface StoreSnapshot<Bootstrap = CompanionSnapshot | null> extends UnsentChanges {
  readonly cacheVersion: 2
  readonly bootstrap: Bootstrap
}

interface StoredChanges {
  pendingCommands?: unknown
  confirmationIssues?: unknown
}

/** An entry as it lies in the database, where another version of the app may have written it. */
interface StoredEntry extends StoredChanges {
  /** The build that stored what it had checked. */
  checkedBy?: string | undefined
  cacheVersion?: number
  bootstrap?: unknown
  accountId?: unknown
  /** Changes that this version of the app cannot read. */
  setAside?: StoredChanges
  version?: unknown
  exercises?: unknown
  categories?: unknown
}

interface CompanionDatabase extends DBSchema {
  [stateObjectStore]: { key: string; value: StoredEntry }
}
type Entries = IDBPObjectStore<CompanionDatabase, [typeof stateObjectStore], typeof stateObjectStore, 'readwrite'>

/**
 * Checking a whole workspace again takes longer than everything else before the first screen, so a build trusts what it
 * has stored itself. Each build has files of other names; while developing there is only one, which trusts nothing.
 */
const build = import.meta.env.PROD ? import.meta.url : undefined
const isTrusted = (entry: StoredEntry) => build !== undefined && entry.checkedBy === build

const longestPreparation = 500
const legacyKey = 'active-account'
const catalogueKey = (snapshotKey: string) => JSON.stringify(['exercise-catalogue', snapshotKey])
const unsentKey = (scope: string, accountId: string) => JSON.stringify(['pending-account', scope, accountId])
const isUnsentKey = (key: string) => key.startsWith('["pending-account",')

const fieldsOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? { ...value } : {}
const listOf = (value: unknown): unknown[] => {
  if (Array.isArray(value)) return value
  return value === undefined || value === null ? [] : [value]
}
const idOf = (command: unknown) => fieldsOf(command).clientMutationId
const isEmpty = (changes: StoredChanges | undefined) =>
  listOf(changes?.pendingCommands).length + listOf(changes?.confirmationIssues).length === 0

export function cacheRecordAccountId(record: StoredEntry | null | undefined): string | null {
  if (typeof record?.accountId === 'string') return record.accountId
  return CompanionAccountSchema.safeParse(fieldsOf(record?.bootstrap).account).data?.id ?? null
}

export function parseConfirmationIssue(value: unknown): ConfirmationIssue {
  if (typeof value !== 'object' || value === null) throw new Error('invalid_confirmation_issue')
  const { command, kind } = fieldsOf(value)
  if (kind !== 'conflict' && kind !== 'rejected') throw new Error('invalid_confirmation_issue_kind')
  return { command: parsePlanItemEvent(command), kind }
}

export const serialiseConfirmationIssue = ({ command, kind }: ConfirmationIssue): ConfirmationIssue => ({
  command: parsePlanItemEvent(command),
  kind,
})

/** Reads what can be read, what was set aside before first; a value that fails for the first time is reported. */
function sortOut<Value>(setAside: unknown, stored: unknown, parse: (value: unknown) => Value) {
  const readable: Value[] = []
  const unreadable: unknown[] = []
  const read = (value: unknown, report: boolean) => {
    try {
      readable.push(parse(value))
    } catch (error) {
      unreadable.push(value)
      if (report) appBetaErrorReports.report('cache.unsentChange', error)
    }
  }
  for (const value of listOf(setAside)) read(value, false)
  for (const value of listOf(stored)) read(value, true)
  return { readable, unreadable }
}

/** The platform can lose a large value; then the request fails, which must not take the transaction with it. */
function getIfReadable(entries: Entries, key: string): Promise<StoredEntry | undefined> {
  return new Promise((resolve, reject) => {
    const request: IDBRequest<StoredEntry | undefined> = unwrap(entries).get(key)
    request.onsuccess = () => resolve(request.result)
    request.onerror = (event) => {
      if (request.error?.name !== 'NotReadableError') return reject(request.error)
      event.preventDefault()
      event.stopPropagation()
      resolve(undefined)
    }
  })
}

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

/**
 * Keeps the workspace of the signed-in device for a start without a network. Changes that the server has not answered
 * are kept beside it for each account, so that they outlive the device's sign-in.
 */
export class SnapshotCache {
  private retired = false
  private setAside: StoredChanges = {}
  /** The ids of the commands that this page has stored or set aside. */
  private readonly known = new Set<unknown>()
  /** The snapshot whose exercise catalogue lies in the database. */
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
    const stored = await this.transact('cache_read_aborted', async (entries) => {
      if (this.migrateLegacy) await this.adoptLegacy(entries)
      const [record, catalogue] = await Promise.all([
        getIfReadable(entries, this.snapshotKey),
        getIfReadable(entries, catalogueKey(this.snapshotKey)),
        this.removeSnapshots(entries, this.snapshotKey),
      ])
      if (!record) return null
      const accountId = cacheRecordAccountId(record)
      if (accountId !== null) await this.keepUnsent(entries, accountId, record)
      return { record, catalogue }
    })
    if (!stored) return null

    const bootstrap = fieldsOf(stored.record.bootstrap)
    const catalogue = stored.catalogue?.version === bootstrap.exerciseCatalogueVersion ? stored.catalogue : undefined
    const whole = catalogue
      ? { ...bootstrap, exercises: catalogue.exercises, exerciseCategories: catalogue.categories }
      : stored.record.bootstrap
    const snapshot =
      catalogue && isTrusted(catalogue) && isTrusted(stored.record)
        ? (whole as CompanionSnapshot)
        : CompanionSnapshotSchema.safeParse(whole).data
    // A catalogue that another build has stored is stored anew, or it would never be trusted.
    if (snapshot && catalogue && catalogue.checkedBy === build) this.savedCatalogue = snapshot
    return { cacheVersion: 2, bootstrap: snapshot ? markChecked(snapshot) : null, ...this.readChanges(stored.record) }
  }

  async save(record: StoreSnapshot<CompanionSnapshot>): Promise<void> {
    const { exercises, exerciseCategories, ...bootstrap } = record.bootstrap
    const accountId = record.bootstrap.account.id
    const saved = await this.transact('cache_write_aborted', async (entries) => {
      if (this.retired) return false
      if (!this.savedCatalogue || !hasSameCatalogue(this.savedCatalogue, record.bootstrap)) {
        const version = bootstrap.exerciseCatalogueVersion
        const catalogue: StoredEntry = {
          checkedBy: build,
          version,
          exercises: withSharedSchemas(exercises),
          categories: exerciseCategories,
        }
        await entries.put(catalogue, catalogueKey(this.snapshotKey))
      }
      const othersCommands = await this.unknownCommands(entries, accountId, record.pendingCommands)
      const entry: StoredEntry = {
        checkedBy: build,
        cacheVersion: 2,
        bootstrap,
        pendingCommands: [...othersCommands, ...record.pendingCommands],
        confirmationIssues: record.confirmationIssues,
        accountId,
        ...(!isEmpty(this.setAside) && { setAside: this.setAside }),
      }
      await entries.put(entry, this.snapshotKey)
      await this.keepUnsent(entries, accountId, entry)
      return true
    })
    if (saved) this.savedCatalogue = record.bootstrap
  }

  /** Leaves no account's workspace on the device; unsent changes wait for the next sign-in of their account. */
  async clear(): Promise<void> {
    await this.transact('cache_clear_failed', (entries) => this.removeSnapshots(entries))
    this.savedCatalogue = null
  }

  /** What the account could not send before its last sign-in on this device ended. */
  async loadUnsent(accountId: string): Promise<UnsentChanges | null> {
    const record = await this.transact('cache_read_aborted', (entries) =>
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

  private readChanges(record: StoredEntry): UnsentChanges {
    const { setAside } = record
    const commands = sortOut(setAside?.pendingCommands, record.pendingCommands, parsePlanItemEvent)
    const issues = sortOut(setAside?.confirmationIssues, record.confirmationIssues, parseConfirmationIssue)
    this.setAside = { pendingCommands: commands.unreadable, confirmationIssues: issues.unreadable }
    for (const command of commands.unreadable) this.known.add(idOf(command))
    return { pendingCommands: commands.readable, confirmationIssues: issues.readable }
  }

  /** What waits in another window of the account, which may be closed before it could send it. */
  private async unknownCommands(entries: Entries, accountId: string, own: readonly PlanItemEvent[]) {
    for (const command of own) this.known.add(idOf(command))
    const kept = await entries.get(unsentKey(this.recoveryScope, accountId))
    return listOf(kept?.pendingCommands).filter((command) => !this.known.has(idOf(command)))
  }

  private async keepUnsent(entries: Entries, accountId: string, record: StoredEntry): Promise<void> {
    const key = unsentKey(this.recoveryScope, accountId)
    if (isEmpty(record) && isEmpty(record.setAside)) await entries.delete(key)
    else await entries.put({ ...record, bootstrap: null, accountId }, key)
  }

  /** Takes over what an app version without scopes has stored. */
  private async adoptLegacy(entries: Entries): Promise<void> {
    const record = await getIfReadable(entries, legacyKey)
    if (!record || (await entries.getKey(this.snapshotKey)) !== undefined) return
    await entries.put(record, this.snapshotKey)
    const catalogue = await getIfReadable(entries, catalogueKey(legacyKey))
    if (catalogue) await entries.put(catalogue, catalogueKey(this.snapshotKey))
  }

  private async removeSnapshots(entries: Entries, except?: string): Promise<void> {
    const kept = except === undefined ? [] : [except, catalogueKey(except)]
    const keys = await entries.getAllKeys()
    await Promise.all(keys.filter((key) => !isUnsentKey(key) && !kept.includes(key)).map((key) => entries.delete(key)))
  }

  /** Everything in one transaction, or nothing; undefined where the platform has no database. */
  private async transact<Result>(
    abortCode: string,
    work: (entries: Entries) => Promise<Result>,
  ): Promise<Result | undefined> {
    if (typeof indexedDB === 'undefined') return undefined
    const database = await openDB<CompanionDatabase>(companionDatabaseName, companionDatabaseVersion, {
      upgrade: (opened) => {
        if (!opened.objectStoreNames.contains(stateObjectStore)) opened.createObjectStore(stateObjectStore)
      },
    })
    try {
      const transaction = database.transaction(stateObjectStore, 'readwrite', { durability: 'strict' })
      const working = work(transaction.store).catch((error: unknown) => {
        abort(transaction)
        throw error
      })
      const [result] = await Promise.all([working, transaction.done])
      return result
    } catch (error) {
      // An abort without a reason would pass for one that the person asked for.
      throw error instanceof Error && error.name === 'AbortError' ? new Error(abortCode, { cause: error }) : error
    } finally {
      database.close()
    }
  }
}

function abort(transaction: { abort: () => void }): void {
  try {
    transaction.abort()
  } catch {
    // A failed request has ended it already.
  }
}
