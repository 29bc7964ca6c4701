import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { PlanReadDomain } from '@/contract/records/vocabulary'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import type { Database, Row } from './database'
import { addToIndexes, type RecordIndex, removeFromIndexes } from './recordIndex'
import { selection, type Span } from './selection'
import { storedBody } from './storedBody'

export interface Stored<Body> {
  id: number
  at: string
  body: Body
}

/** A name for one kind of record, setting or series that carries the shape of its body. */
export interface Kind<Body> {
  readonly name: string
  readonly body?: Body
}

export function kind<Body>(name: string): Kind<Body> {
  return { name }
}

export interface Person {
  id: number
  username: string
  firstName: string
  lastName: string
  email: string | null
  locale: ContentLanguage
  timezone: string
  firstRun: boolean
}

const inTime = (a: Stored<unknown>, b: Stored<unknown>): number => (a.at === b.at ? a.id - b.id : a.at < b.at ? -1 : 1)

type Follow = (workspace: Workspace, id: number) => void
const following = new Map<string, Follow>()

/**
 * For what has to be true after every write of a kind's records, whoever writes them: it runs in the same transaction.
 * Declared beside the kind, at the top level of a module.
 */
export function afterEachWrite<Body>(of: Kind<Body>, follow: Follow): void {
  following.set(of.name, follow)
}

const ownRecord = 'SELECT id FROM record WHERE id = ? AND account = ?'

const toStored = <Body>({ id, at, body }: Row): Stored<Body> => ({
  id: Number(id),
  at: String(at),
  body: storedBody(Number(id), String(body)) as Body,
})

/** One account's data. Instants are stored in UTC with milliseconds, so that their order as text is their order in time. */
export class Workspace {
  constructor(
    readonly database: Database,
    readonly account: number,
    readonly now: Date,
  ) {}

  /** Another account's data at the same moment. */
  of(account: number): Workspace {
    return new Workspace(this.database, account, this.now)
  }

  person(): Person {
    const row = this.database.get('SELECT * FROM account WHERE id = ?', this.account)
    if (!row) throw new Error(`There is no account ${this.account}`)
    return {
      id: this.account,
      username: String(row['username']),
      firstName: String(row['first_name']),
      lastName: String(row['last_name']),
      email: row['email'] === null ? null : String(row['email']),
      locale: row['locale'] === 'de' ? 'de' : 'en',
      timezone: String(row['timezone']),
      firstRun: row['first_run'] === 1,
    }
  }

  /** The date of an instant where the person lives; without one, today. */
  dayOf(instant: Date | string = this.now): string {
    return formatZonedDate(instant, this.person().timezone)
  }

  savePerson(change: Partial<Omit<Person, 'id' | 'username'>>): void {
    const person = { ...this.person(), ...change }
    this.database.run(
      `UPDATE account SET first_name = ?, last_name = ?, email = ?, locale = ?, timezone = ?, first_run = ? WHERE id = ?`,
      person.firstName,
      person.lastName,
      person.email,
      person.locale,
      person.timezone,
      person.firstRun ? 1 : 0,
      this.account,
    )
  }

  versions(): { marker: number } & Record<PlanReadDomain, number> {
    const row = this.database.get(
      'SELECT marker, movement, nutrition, recovery FROM account WHERE id = ?',
      this.account,
    )
    return {
      marker: Number(row?.['marker']),
      movement: Number(row?.['movement']),
      nutrition: Number(row?.['nutrition']),
      recovery: Number(row?.['recovery']),
    }
  }

  /** Raises the write marker and the versions of the domains that changed. */
  changed(domains: readonly PlanReadDomain[]): void {
    this.database.run(
      `UPDATE account SET marker = marker + 1, movement = movement + ?, nutrition = nutrition + ?, recovery = recovery + ?
       WHERE id = ?`,
      domains.includes('movement') ? 1 : 0,
      domains.includes('nutrition') ? 1 : 0,
      domains.includes('recovery') ? 1 : 0,
      this.account,
    )
  }

  /** `externalId` is what another system calls the record; a second record of the kind can't have the same. */
  add<Body>(of: Kind<Body>, at: Date | string, body: Body, externalId?: string): number {
    const { database, account } = this
    const instant = new Date(at).toISOString()
    const sql = 'INSERT INTO record (account, kind, at, body, external_id) VALUES (?, ?, ?, ?, ?)'
    return database.transaction(() => {
      const id = database.run(sql, account, of.name, instant, JSON.stringify(body), externalId ?? null)
      addToIndexes(database, of.name, { id, account, at: instant, body })
      following.get(of.name)?.(this, id)
      return id
    })
  }

  idOfImported<Body>(of: Kind<Body>, externalId: string): number | undefined {
    const sql = 'SELECT id FROM record WHERE account = ? AND kind = ? AND external_id = ?'
    const row = this.database.get(sql, this.account, of.name, externalId)
    return row && Number(row['id'])
  }

  get<Body>(of: Kind<Body>, id: number): Stored<Body> | undefined {
    const sql = 'SELECT id, at, body FROM record WHERE id = ? AND account = ? AND kind = ?'
    const row = this.database.get(sql, id, this.account, of.name)
    return row && toStored(row)
  }

  /** Oldest first unless told otherwise, and without those that were retracted. */
  list<Body>(of: Kind<Body>, span: Span = {}): Stored<Body>[] {
    const [selected, ...values] = selection(this.account, of.name, span)
    const order = span.newestFirst ? 'DESC' : 'ASC'
    const sql = `SELECT record.id, record.at, body FROM (${selected} ORDER BY at ${order}, id ${order} LIMIT ?) page
      CROSS JOIN record ON record.id = page.id`
    const records = this.database.all(sql, ...values, span.limit ?? -1).map(toStored<Body>)
    // A join promises no order, and to sort in SQL would copy every body once more.
    return records.sort(span.newestFirst ? (a, b) => inTime(b, a) : inTime)
  }

  /** How long the list would be without a limit. */
  count<Body>(of: Kind<Body>, span: Span = {}): number {
    const [selected, ...values] = selection(this.account, of.name, span)
    return Number(this.database.get(`SELECT count(*) AS records FROM (${selected})`, ...values)?.['records'])
  }

  /** The days, in UTC, on which there are records that have a key. */
  daysOf<Body>({ name }: RecordIndex<Body>, key: string, from: string, before: string): ReadonlySet<string> {
    const found = 'SELECT min(k.at) FROM record_key k WHERE k.account = ?1 AND k.name = ?2 AND k.key = ?3 AND k.at >='
    // Leaps from day to day: some have hundreds.
    const sql = `WITH RECURSIVE first (at) AS (
        ${found} ?4 UNION ALL SELECT (${found} date(first.at, '+1 day')) FROM first WHERE first.at < ?5
      )
      SELECT substr(at, 1, 10) AS day FROM first WHERE at < ?5`
    return new Set(this.database.all(sql, this.account, name, key, from, before).map(({ day }) => String(day)))
  }

  /** The keys that an index holds, each with its newest record; the key whose oldest record is the oldest comes first. */
  latestOfEach<Body>({ name }: RecordIndex<Body>): Map<string, Stored<Body>> {
    const inIndex = 'FROM record_key k WHERE k.account = ?1 AND k.name = ?2'
    // Leaps from key to key: grouping would walk every record.
    const sql = `WITH RECURSIVE known (key) AS (
        SELECT min(k.key) ${inIndex}
        UNION ALL SELECT (SELECT min(k.key) ${inIndex} AND k.key > known.key) FROM known WHERE known.key IS NOT NULL
      )
      SELECT known.key, id, at, body FROM known CROSS JOIN record
      ON id = (SELECT k.id ${inIndex} AND k.key = known.key ORDER BY k.at DESC, k.id DESC LIMIT 1)
      ORDER BY (SELECT format('%s %016d', k.at, k.id) ${inIndex} AND k.key = known.key ORDER BY k.at, k.id LIMIT 1)`
    return new Map(this.database.all(sql, this.account, name).map((row) => [String(row['key']), toStored<Body>(row)]))
  }

  /**
   * For an index whose keys are a group, a tab and a rank: the highest key of each group, with the record that had it
   * first.
   */
  highestOfEach<Body>({ name }: RecordIndex<Body>): Map<string, Stored<Body>> {
    const inIndex = 'FROM record_key k WHERE k.account = ?1 AND k.name = ?2'
    const sql = `WITH RECURSIVE known (key) AS (
        SELECT max(k.key) ${inIndex}
        UNION ALL SELECT (SELECT max(k.key) ${inIndex} AND k.key < substr(known.key, 1, instr(known.key, char(9))))
        FROM known WHERE known.key IS NOT NULL
      )
      SELECT known.key, id, at, body FROM known CROSS JOIN record
      ON id = (SELECT k.id ${inIndex} AND k.key = known.key ORDER BY k.at, k.id LIMIT 1) ORDER BY known.key`
    return new Map(this.database.all(sql, this.account, name).map((row) => [String(row['key']), toStored<Body>(row)]))
  }

  /** In such an index, the highest key of a group among the records that count. */
  highestAmong<Body>({ name }: RecordIndex<Body>, group: string, counts: (id: number) => boolean): string | undefined {
    const sql = `SELECT key, id FROM record_key WHERE account = ? AND name = ? AND key > ? AND key < ?
      ORDER BY key DESC, at DESC, id DESC LIMIT ? OFFSET ?`
    for (let passed = 0, limit = 2; ; passed += limit, limit *= 8) {
      const rows = this.database.all(sql, this.account, name, `${group}\t`, `${group}\n`, limit, passed)
      const found = rows.find(({ id }) => counts(Number(id)))
      if (found || rows.length < limit) return found?.['key']?.toString()
    }
  }

  /** In such an index, all ranks of a group. */
  ranksIn<Body>({ name }: RecordIndex<Body>, group: string): { id: number; rank: string }[] {
    const sql = 'SELECT key, id FROM record_key WHERE account = ? AND name = ? AND key > ? AND key < ?'
    return this.database
      .all(sql, this.account, name, `${group}\t`, `${group}\n`)
      .map(({ id, key }) => ({ id: Number(id), rank: String(key).slice(group.length + 1) }))
  }

  /** The id of the newest record for each of the keys that has one. */
  latestIds<Body>({ name }: RecordIndex<Body>, keys: readonly (string | number)[]): number[] {
    const sql = `SELECT json_group_array((
        SELECT k.id FROM record_key k WHERE k.account = ? AND k.name = ? AND k.key = asked.value
        ORDER BY k.at DESC, k.id DESC LIMIT 1
      )) AS ids FROM json_each(?) asked`
    const row = this.database.get(sql, this.account, name, JSON.stringify(keys.map(String)))
    return (JSON.parse(String(row?.['ids'])) as (number | null)[]).filter((id) => id !== null)
  }

  save<Body>(of: Kind<Body>, id: number, body: Body, at?: Date | string): void {
    const { database, account } = this
    const instant = at === undefined ? null : new Date(at).toISOString()
    const sql =
      'UPDATE record SET body = ?, at = coalesce(?, at) WHERE id = ? AND account = ? AND kind = ? RETURNING at'
    database.transaction(() => {
      const saved = database.get(sql, JSON.stringify(body), instant, id, account, of.name)
      if (!saved) return
      removeFromIndexes(database, id)
      addToIndexes(database, of.name, { id, account, at: String(saved['at']), body })
      following.get(of.name)?.(this, id)
    })
  }

  /** Its series go with it. */
  remove<Body>(of: Kind<Body>, id: number): void {
    const { database, account } = this
    const isOwn = 'SELECT id FROM record WHERE id = ? AND account = ? AND kind = ?'
    database.transaction(() => {
      if (!database.get(isOwn, id, account, of.name)) return
      removeFromIndexes(database, id)
      database.run('DELETE FROM record WHERE id = ?', id)
      following.get(of.name)?.(this, id)
    })
  }

  /**
   * What is too long for the body of a record, such as samples or a route: no list ever reads it. `part` tells apart
   * several of one kind, such as those of a session's exercises.
   */
  series<Body>(of: Kind<Body>, recordId: number, part = 0): Body | undefined {
    const sql = `SELECT body FROM series WHERE record = (${ownRecord}) AND name = ? AND part = ?`
    const row = this.database.get(sql, recordId, this.account, of.name, part)
    return row && (JSON.parse(String(row['body'])) as Body)
  }

  saveSeries<Body>(of: Kind<Body>, recordId: number, body: Body, part = 0): void {
    const sql = `INSERT OR REPLACE INTO series (record, name, part, body) VALUES ((${ownRecord}), ?, ?, ?)`
    this.database.run(sql, recordId, this.account, of.name, part, JSON.stringify(body))
  }

  removeSeries<Body>(of: Kind<Body>, recordId: number, part = 0): void {
    const sql = `DELETE FROM series WHERE record = (${ownRecord}) AND name = ? AND part = ?`
    this.database.run(sql, recordId, this.account, of.name, part)
  }

  setting<Body>(of: Kind<Body>): Body | undefined {
    const row = this.database.get('SELECT body FROM setting WHERE account = ? AND name = ?', this.account, of.name)
    return row && (JSON.parse(String(row['body'])) as Body)
  }

  saveSetting<Body>(of: Kind<Body>, body: Body): void {
    this.database.run(
      'INSERT INTO setting (account, name, body) VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET body = excluded.body',
      this.account,
      of.name,
      JSON.stringify(body),
    )
  }
}
