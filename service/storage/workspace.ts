import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { PlanReadDomain } from '@/contract/sync/snapshot'
import { countedMetric, type Database, type Row } from './database'
import { storedBody } from './storedBody'

export interface Stored<Body> {
  id: number
  at: string
  body: Body
}

export interface Span {
  from?: string
  before?: string
  newestFirst?: boolean
  limit?: number
  /** Only the readings of one metric, and of these only those that count. */
  metric?: string
}

/** A name for one kind of stored record that carries the shape of its body. */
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

  add<Body>(of: Kind<Body>, at: Date | string, body: Body): number {
    return this.database.run(
      'INSERT INTO record (account, kind, at, body) VALUES (?, ?, ?, ?)',
      this.account,
      of.name,
      new Date(at).toISOString(),
      JSON.stringify(body),
    )
  }

  get<Body>(of: Kind<Body>, id: number): Stored<Body> | undefined {
    const sql = 'SELECT id, at, body FROM record WHERE id = ? AND account = ? AND kind = ?'
    const row = this.database.get(sql, id, this.account, of.name)
    return row && toStored(row)
  }

  list<Body>(of: Kind<Body>, span: Span = {}): Stored<Body>[] {
    const order = span.newestFirst ? 'DESC' : 'ASC'
    const { metric } = span
    return this.database
      .all(
        `SELECT id, at, body FROM record WHERE account = ? AND kind = ? ${metric === undefined ? '' : `AND ${countedMetric} = ?`}
         AND at >= ? AND at < ? ORDER BY at ${order}, id ${order} LIMIT ?`,
        this.account,
        of.name,
        ...(metric === undefined ? [] : [metric]),
        span.from === undefined ? '' : new Date(span.from).toISOString(),
        span.before === undefined ? '~' : new Date(span.before).toISOString(),
        span.limit ?? -1,
      )
      .map(toStored<Body>)
  }

  save<Body>(of: Kind<Body>, id: number, body: Body, at?: Date | string): void {
    this.database.run(
      'UPDATE record SET body = ?, at = coalesce(?, at) WHERE id = ? AND account = ? AND kind = ?',
      JSON.stringify(body),
      at === undefined ? null : new Date(at).toISOString(),
      id,
      this.account,
      of.name,
    )
  }

  remove<Body>(of: Kind<Body>, id: number): void {
    this.database.run('DELETE FROM record WHERE id = ? AND account = ? AND kind = ?', id, this.account, of.name)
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
