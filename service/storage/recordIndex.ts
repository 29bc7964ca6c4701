import { singularSearchWord } from '@/contract/exercises/exerciseSearch'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { Database } from './database'
import { isCounted } from './migrations'
import type { Kind } from './workspace'

type Key = string | number

/** What a list or a count can be narrowed by. */
export type Filter = { readonly index: string; readonly keys: readonly string[] } | { readonly words: string }

/** Finds the records of one kind by keys that their bodies have. */
export interface RecordIndex<Body> {
  readonly name: string
  readonly kind: Kind<Body>
  /** Records that have any of these keys. */
  is(...keys: readonly Key[]): Filter
}

export interface SearchIndex {
  /**
   * Records in whose texts this stands, in any case and also in the singular. Of a list, such as a title that names two
   * supplements, each entry has to stand there.
   */
  has(words: string): Filter[]
}

/** A record as the table holds it. */
interface IndexedRecord {
  readonly id: number
  readonly account: number
  readonly at: string
  readonly body: unknown
}

interface Indexer {
  readonly kind: string
  write(database: Database, record: IndexedRecord): void
}

const indexers = new Map<string, Indexer>()

/**
 * Declared beside its kind, at the top level of a module. Every write keeps it true, and a file that lacks it gains it
 * at the next start: so an index whose keys change needs a new name.
 */
export function recordIndex<Body>(
  kind: Kind<Body>,
  label: string,
  keysOf: (body: Body, at: string) => readonly (Key | null | undefined)[],
): RecordIndex<Body> {
  const name = `${kind.name} by ${label}`
  indexers.set(name, {
    kind: kind.name,
    write(database, { id, account, at, body }) {
      const sql = 'INSERT OR IGNORE INTO record_key (account, name, key, at, id) VALUES (?, ?, ?, ?, ?)'
      for (const key of keysOf(body as Body, at)) {
        if (key !== null && key !== undefined) database.run(sql, account, name, String(key), at, id)
      }
    },
  })
  return { name, kind, is: (...keys) => ({ index: name, keys: keys.map(String) }) }
}

/** Every text in a value, however deep it lies. */
export function textsIn(value: unknown): string[] {
  if (typeof value === 'string') return [value]
  return typeof value === 'object' && value !== null ? Object.values(value).flatMap(textsIn) : []
}

/** A kind has at most one; what is said of `recordIndex` holds for it too. */
export function searchIndex<Body>(
  kind: Kind<Body>,
  label: string,
  textsOf: (body: Body) => readonly string[],
): SearchIndex {
  indexers.set(`${kind.name} searched by ${label}`, {
    kind: kind.name,
    write(database, { id, body }) {
      const text = [...new Set(textsOf(body as Body))].join('\n').toLowerCase()
      if (text) database.run('INSERT OR REPLACE INTO record_text (rowid, text) VALUES (?, ?)', id, text)
    },
  })
  return {
    has: (words) =>
      (words.toLowerCase().match(/[^\s,][^,]*/g) ?? []).map((part) => ({
        words: part.trimEnd().replace(/\S+$/, singularSearchWord),
      })),
  }
}

/** The labels of what is kept of the days of an index, by its name. */
const summarised = new Map<string, string>()
const nameOfSummary = (index: string, label: string, key: string) => `${index}, days of ${key} by ${label}`

/** For `daySummaries`: names the kind that holds the days of a key, which a change of the day's records removes. */
export function keepsSummaries({ name }: RecordIndex<unknown>, label: string): (key: string) => string {
  summarised.set(name, label)
  return (key) => nameOfSummary(name, label, key)
}

const longestDay = 25 * 3_600_000

/** Called before and after a change, because a record may move to another day. */
function forgetDays(database: Database, id: number): void {
  for (const [index, label] of summarised) {
    const keys = database.all('SELECT account, key, at FROM record_key WHERE id = ? AND name = ?', id, index)
    for (const { account = null, key, at } of keys) {
      const earliest = new Date(Date.parse(String(at)) - longestDay).toISOString()
      const sql = `DELETE FROM record WHERE account = ? AND kind = ? AND at > ? AND at <= ? AND ${isCounted}`
      database.run(sql, account, nameOfSummary(index, label, String(key)), earliest, at ?? null)
    }
  }
}

export function addToIndexes(database: Database, kind: string, record: IndexedRecord): void {
  if (Object(record.body).retracted) return
  for (const indexer of indexers.values()) if (indexer.kind === kind) indexer.write(database, record)
  forgetDays(database, record.id)
}

/** Before the record itself is deleted, which takes its keys along. */
export function removeFromIndexes(database: Database, id: number): void {
  forgetDays(database, id)
  database.run('DELETE FROM record_key WHERE id = ?', id)
  database.run('DELETE FROM record_text WHERE rowid = ?', id)
}

const recordsAtOnce = 2000

function* countedRecords(database: Database, kind: string): Generator<IndexedRecord> {
  const sql = `SELECT id, account, at, body FROM record WHERE id > ? AND kind = ? AND ${isCounted} ORDER BY id LIMIT ?`
  for (let last: number | undefined = 0; last !== undefined;) {
    const records: IndexedRecord[] = database.all(sql, last, kind, recordsAtOnce).map(({ id, account, at, body }) => ({
      id: Number(id),
      account: Number(account),
      at: String(at),
      body: JSON.parse(String(body)),
    }))
    yield* records
    last = records.at(-1)?.id
  }
}

/**
 * Builds the indexes that the file lacks, and drops those that nobody declares and so nobody would keep true. Tells the
 * names of those that it built.
 */
export function buildIndexes(database: Database): string[] {
  return database.transaction(() => {
    const built = database.all('SELECT name FROM built_index').map(({ name }) => String(name))
    for (const name of built.filter((candidate) => !indexers.has(candidate))) {
      database.run('DELETE FROM record_key WHERE name = ?', name)
      database.run('DELETE FROM built_index WHERE name = ?', name)
    }
    const missing = [...indexers].filter(([name]) => !built.includes(name))
    for (const [kind, ofKind] of groupBy(missing, ([, indexer]) => indexer.kind)) {
      for (const record of countedRecords(database, kind)) {
        for (const [name, { write }] of ofKind) {
          try {
            write(database, record)
          } catch (error) {
            // One body of another shape must not keep the service from starting; a failure of the database does.
            if (!(error instanceof TypeError)) throw error
            console.error(`The record ${record.id} is missing from the index “${name}”.`, error)
          }
        }
      }
    }
    for (const [name] of missing) database.run('INSERT INTO built_index (name) VALUES (?)', name)
    return missing.map(([name]) => name)
  })
}
