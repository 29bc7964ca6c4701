import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import Sqlite from 'libsql'

const schemaVersion = 1

const tables = `
CREATE TABLE account (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  username TEXT NOT NULL UNIQUE,
  password TEXT NOT NULL,
  first_name TEXT NOT NULL,
  last_name TEXT NOT NULL,
  email TEXT,
  locale TEXT NOT NULL,
  timezone TEXT NOT NULL,
  first_run INTEGER NOT NULL,
  marker INTEGER NOT NULL DEFAULT 0,
  movement INTEGER NOT NULL DEFAULT 0,
  nutrition INTEGER NOT NULL DEFAULT 0,
  recovery INTEGER NOT NULL DEFAULT 0
) STRICT;

CREATE TABLE device (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
  label TEXT NOT NULL,
  token TEXT NOT NULL UNIQUE,
  created_at TEXT NOT NULL,
  revoked_at TEXT
) STRICT;

CREATE TABLE sign_in_code (
  code TEXT PRIMARY KEY,
  account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
  expires_at TEXT NOT NULL
) STRICT;

CREATE TABLE record (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
  kind TEXT NOT NULL,
  at TEXT NOT NULL,
  body TEXT NOT NULL
) STRICT;
CREATE INDEX record_in_time ON record (account, kind, at, id);

CREATE TABLE setting (
  account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
  name TEXT NOT NULL,
  body TEXT NOT NULL,
  PRIMARY KEY (account, name)
) STRICT;

CREATE TABLE answered (
  account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
  client_id TEXT NOT NULL,
  answer TEXT NOT NULL,
  PRIMARY KEY (account, client_id)
) STRICT;
`

/** The metric of a reading, unless it was retracted. */
export const countedMetric = "iif(body ->> '$.retracted', NULL, body ->> '$.data.metricCode')"

const metricIndex = `
CREATE INDEX IF NOT EXISTS record_by_metric ON record (account, kind, ${countedMetric}, at, id)
WHERE ${countedMetric} IS NOT NULL`

export type Value = string | number | null
export type Row = Record<string, Value>

/** The file that holds everything. Statements take their values as parameters, never inside their text. */
export class Database {
  private readonly connection: Sqlite.Database
  private readonly statements = new Map<string, Sqlite.Statement>()

  private constructor(readonly path: string) {
    try {
      if (path !== ':memory:') mkdirSync(dirname(path), { recursive: true })
      this.connection = new Sqlite(path)
    } catch (cause) {
      throw new Error('it can be neither opened nor made', { cause })
    }
  }

  /** Opens the file, or makes it when there is none; a file that is no sound database is left as it is. */
  static open(path: string): Database {
    try {
      const database = new Database(path)
      database.prepare()
      return database
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error)
      throw new Error(
        `The database ${path} can't be used: ${reason}. Nothing was changed. Name another file in the setting ZORVEL_DATABASE, or move this one away to start afresh.`,
        { cause: error },
      )
    }
  }

  private prepare(): void {
    // Two services may share the file: the second waits while the first writes.
    this.connection.exec('PRAGMA busy_timeout = 5000')
    if (this.get('PRAGMA quick_check')?.['quick_check'] !== 'ok') throw new Error('it is damaged')
    const parts = this.all('SELECT name FROM sqlite_master').map(({ name }) => name)
    if (parts.length > 0 && !parts.includes('record_in_time')) throw new Error('it belongs to another program')
    const version = Number(this.get('PRAGMA user_version')?.['user_version'])
    if (version > schemaVersion) throw new Error('it was written by a newer version')
    this.connection.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON')
    this.transaction(() => {
      if (parts.length === 0) this.connection.exec(tables)
      // Files from before have none.
      this.connection.exec(metricIndex)
      // Written each time, so that a file that can't be written to is found out at once.
      this.connection.exec(`PRAGMA user_version = ${schemaVersion}`)
    })
  }

  private statement(sql: string): Sqlite.Statement {
    let statement = this.statements.get(sql)
    if (!statement) {
      statement = this.connection.prepare(sql)
      this.statements.set(sql, statement)
    }
    return statement
  }

  all(sql: string, ...values: Value[]): Row[] {
    return this.statement(sql).all(...values) as Row[]
  }

  get(sql: string, ...values: Value[]): Row | undefined {
    return this.all(sql, ...values)[0]
  }

  /** Runs a statement that writes, and tells the id of the row that it inserted. */
  run(sql: string, ...values: Value[]): number {
    return Number(this.statement(sql).run(...values).lastInsertRowid)
  }

  /** How many rows were written since the file was opened. */
  writtenRows(): number {
    return Number(this.get('SELECT total_changes() AS rows')?.['rows'])
  }

  /** All of the work or nothing of it; a transaction inside another belongs to the outer one. */
  transaction<Result>(work: () => Result): Result {
    if (this.connection.inTransaction) return work()
    this.connection.exec('BEGIN IMMEDIATE')
    try {
      const result = work()
      this.connection.exec('COMMIT')
      return result
    } catch (error) {
      // After some failures, such as a full disk, the database has rolled back already.
      if (this.connection.inTransaction) this.connection.exec('ROLLBACK')
      throw error
    }
  }

  close(): void {
    this.statements.clear()
    this.connection.close()
  }
}
