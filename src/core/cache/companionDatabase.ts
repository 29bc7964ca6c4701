import { type DBSchema, type IDBPDatabase, type IDBPObjectStore, openDB, unwrap } from 'idb'
import type { StoredChanges } from './unsentChanges'

export const companionDatabaseName = 'corvane-companion'
export const companionDatabaseVersion = 1
export const stateObjectStore = 'state'

/** A database may never answer, such as one that is being deleted while another window holds it open. */
export const databaseTimeoutMs = 5_000
const timeoutCode = 'cache_timed_out'

/** An entry as it lies in the database, where another version of the app may have written it. */
export interface StoredEntry extends StoredChanges {
  /** The build that stored what it had checked. */
  checkedBy?: string | undefined
  cacheVersion?: number
  bootstrap?: unknown
  accountId?: unknown
  version?: unknown
  exercises?: unknown
  categories?: unknown
}

interface Schema extends DBSchema {
  [stateObjectStore]: { key: string; value: StoredEntry }
}
export type Entries = IDBPObjectStore<Schema, [typeof stateObjectStore], typeof stateObjectStore, 'readwrite'>

const timedOut = () => Object.assign(new Error(timeoutCode), { code: timeoutCode })
const isTimeout = (error: unknown) => error instanceof Error && error.message === timeoutCode

/** The device's object database, which is open only for the length of one transaction. */
export class CompanionDatabase {
  /** An opening has run out of time and still waits; any other would only queue behind it. */
  private isStalled = false

  /** Everything in one transaction and in time, or nothing; undefined where the platform has no database. */
  async transact<Result>(abortCode: string, work: (entries: Entries) => Promise<Result>): Promise<Result | undefined> {
    if (typeof indexedDB === 'undefined') return undefined
    if (this.isStalled) throw timedOut()
    let timer: ReturnType<typeof setTimeout> | undefined
    const deadline = new Promise<never>((_resolve, reject) => {
      timer = setTimeout(() => reject(timedOut()), databaseTimeoutMs)
    })
    let database: IDBPDatabase<Schema> | undefined
    let transaction: Entries['transaction'] | undefined
    try {
      database = await this.open(deadline)
      transaction = database.transaction(stateObjectStore, 'readwrite', { durability: 'strict' })
      const [result] = await Promise.race([Promise.all([work(transaction.store), transaction.done]), deadline])
      return result
    } catch (error) {
      // A transaction that was given up must not write its older state later.
      abort(transaction)
      // An abort without a reason would pass for one that the person asked for.
      throw error instanceof Error && error.name === 'AbortError' ? new Error(abortCode, { cause: error }) : error
    } finally {
      clearTimeout(timer)
      database?.close()
    }
  }

  private async open(deadline: Promise<never>): Promise<IDBPDatabase<Schema>> {
    const opening = openDB<Schema>(companionDatabaseName, companionDatabaseVersion, {
      upgrade: (opened) => {
        if (!opened.objectStoreNames.contains(stateObjectStore)) opened.createObjectStore(stateObjectStore)
      },
    })
    try {
      return await Promise.race([opening, deadline])
    } catch (error) {
      this.isStalled = true
      const resume = () => (this.isStalled = false)
      opening.then((late) => late.close()).then(resume, resume)
      throw error
    }
  }
}

function abort(transaction: { abort: () => void } | undefined): void {
  try {
    transaction?.abort()
  } catch {
    // A failed request has ended it already.
  }
}

/** An entry that has been read. The browser makes its objects when this is first called, which takes long for a large one. */
export type HeldEntry = () => StoredEntry | undefined

/** The platform can lose a large value; then the request fails, which must not take the transaction with it. */
export function holdIfReadable(entries: Entries, key: string): Promise<HeldEntry | undefined> {
  return new Promise((resolve, reject) => {
    const request: IDBRequest<StoredEntry | undefined> = unwrap(entries).get(key)
    request.onsuccess = () => resolve(() => request.result)
    request.onerror = (event) => {
      if (request.error?.name !== 'NotReadableError') return reject(request.error)
      event.preventDefault()
      event.stopPropagation()
      resolve(undefined)
    }
  })
}

/** No first screen needs the exercise catalogue, so its objects are made when something first asks for them. */
export const catalogueKey = (snapshotKey: string) => JSON.stringify(['exercise-catalogue', snapshotKey])
const isCatalogueKey = (key: string) => key.startsWith('["exercise-catalogue",')

/** By their keys; without those that the platform has lost. */
export type ReadAhead = ReadonlyMap<string, HeldEntry | undefined>
let ahead: Promise<ReadAhead | undefined> | undefined
let reader: CompanionDatabase | undefined

/** Goes on with the one that has read ahead, which knows whether the device still keeps it waiting. */
export const pageDatabase = (): CompanionDatabase => reader ?? new CompanionDatabase()

/** Reads every entry while the browser still compiles the app: whose they are is not known yet. */
export function readAhead(): void {
  const database = new CompanionDatabase()
  reader = database
  ahead = new Promise((resolve, reject) => {
    const reading = database.transact('cache_read_aborted', async (entries) => {
      const keys = await entries.getAllKeys()
      const read = new Map(
        await Promise.all(keys.map(async (key) => [key, await holdIfReadable(entries, key)] as const)),
      )
      // What the first screen needs is made now, too: the page still has time.
      for (const [key, entry] of read) if (!isCatalogueKey(key)) entry?.()
      // Nobody needs to wait for the end of a transaction that writes nothing.
      resolve(read)
    })
    reading.then(() => resolve(undefined), reject)
  })
  // Told to whoever takes them.
  ahead.catch(() => undefined)
}

/** What has been read ahead, once. Another window may have written since. */
export async function takeReadAhead(): Promise<ReadAhead | undefined> {
  const taken = ahead
  ahead = undefined
  try {
    return await taken
  } catch (error) {
    // A second attempt would only wait as long again.
    if (isTimeout(error)) throw error
    return undefined
  }
}
