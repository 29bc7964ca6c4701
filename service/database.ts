import { existsSync, mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import Sqlite from 'libsql'

/**
 * Raising this alone isn't enough: `prepare` would run the CREATE statements on a file that
 * already has the tables, and they would fail.
 */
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

export type Value = string | number | null
export type Row = Record<string, Value>

/** The file that holds everything. Statements take their values as parameters, never inside their text. */
export class Database {
  private readonly connection: Sqlite.Database
  /**
   * Keyed by the SQL text. A value written into the text would add a statement for each value.
   */
  private readonly statements = new Map<string, Sqlite.Statement>()
  private depth = 0

  private constructor(readonly path: string) {
    this.connection = new Sqlite(path)
  }

  /** Opens the file, or makes it when there is none; a file that is no sound database is left as it is. */
  static open(path: string): Database {
    if (path !== ':memory:') mkdirSync(dirname(path), { recursive: true })
    // Asked before connecting, because connecting creates the file.
    const fresh = path === ':memory:' || !existsSync(path)
    let database: Database
    try {
      database = new Database(path)
      if (!fresh && database.damage()) throw new Error('failed its integrity check')
      database.connection.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON')
      database.prepare()
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error)
      throw new Error(
        `The database ${path} can't be used (${reason}). It was left unchanged: move it away to start afresh, or name another file in the setting ZORVEL_DATABASE.`,
        { cause: error },
      )
    }
    return database
  }

  private damage(): boolean {
    // A sound file gives the single row `ok`; anything else is a description of damage.
    return this.get('PRAGMA quick_check')?.['quick_check'] !== 'ok'
  }

  private prepare(): void {
    // A new file says 0, so it gets the tables.
    const version = Number(this.get('PRAGMA user_version')?.['user_version'])
    if (version === schemaVersion) return
    if (version > schemaVersion) throw new Error('it was written by a newer version')
    // Tables and version are committed together, so a file never has one without the other.
    this.transaction(() => {
      this.connection.exec(tables)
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
    // Undefined when no row matches; with several, the order of the query decides which is first.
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
    // An error in inner work undoes nothing by itself. If the outer work catches it, what the
    // inner one wrote is committed with the rest.
    if (this.depth > 0) return work()
    // IMMEDIATE takes the write lock now instead of at the first write. It stands before the
    // `try`, so a failed BEGIN leads to no ROLLBACK and leaves `depth` at 0.
    this.connection.exec('BEGIN IMMEDIATE')
    this.depth++
    try {
      // The work must be synchronous: a promise would be returned at once, and COMMIT would come
      // before its later writes.
      const result = work()
      this.connection.exec('COMMIT')
      return result
    } catch (error) {
      this.connection.exec('ROLLBACK')
      throw error
    } finally {
      this.depth--
    }
  }

  close(): void {
    this.statements.clear()
    this.connection.close()
  }
}
