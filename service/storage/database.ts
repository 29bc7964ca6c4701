import { chmodSync, closeSync, mkdirSync, openSync, statSync } from 'node:fs'
import { basename, dirname } from 'node:path'
import Sqlite from 'libsql'
import { migrations } from './migrations'

const inMemory = ':memory:'
const ownerOnly = 0o600

export type Value = string | number | null
export type Row = Record<string, Value>

const sizeOf = (file: string): number => statSync(file, { throwIfNoEntry: false })?.size ?? 0

/** The newest writes wait in the second, and the third is its index: none is of use without the others. */
const partsOf = (path: string): string[] => ['', '-wal', '-shm'].map((ending) => path + ending)

function hideFromOthers(file: string): void {
  const found = statSync(file, { throwIfNoEntry: false })
  if (found && found.uid === process.getuid?.()) chmodSync(file, found.mode & ownerOnly)
}

/** The file that holds everything. Statements take their values as parameters, never inside their text. */
export class Database {
  private readonly connection: Sqlite.Database
  private readonly statements = new Map<string, Sqlite.Statement>()

  private constructor(readonly path: string) {
    try {
      if (path !== inMemory && !statSync(path, { throwIfNoEntry: false })) {
        mkdirSync(dirname(path), { recursive: true, mode: 0o700 })
        closeSync(openSync(path, 'a', ownerOnly))
      }
      this.connection = new Sqlite(path)
    } catch (cause) {
      throw new Error('it can be neither opened nor made', { cause })
    }
  }

  /** Opens the file, or makes it when there is none; a file that is no sound database is left as it is. */
  static open(path: string, now = new Date()): Database {
    try {
      // A new file would empty it.
      if (sizeOf(path) === 0 && sizeOf(`${path}-wal`) > 0) {
        throw new Error(`it is missing, while ${basename(path)}-wal still holds its newest records`)
      }
      const database = new Database(path)
      database.prepare(now)
      return database
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error)
      const parts = partsOf(basename(path)).join(', ')
      throw new Error(
        `The database ${path} can't be used: ${reason}. Nothing was changed. Its files belong together: ${parts}. To start afresh or put a copy back, first move all of them away, and keep them. Or name another file in the setting ZORVEL_DATABASE.`,
        { cause: error },
      )
    }
  }

  private prepare(now: Date): void {
    // Two services may share the file: the second waits while the first writes.
    this.connection.exec('PRAGMA busy_timeout = 5000')
    if (this.get('PRAGMA quick_check')?.['quick_check'] !== 'ok') throw new Error('it is damaged')
    const parts = this.all('SELECT name FROM sqlite_master').map(({ name }) => name)
    if (parts.length > 0 && !parts.includes('record_in_time')) throw new Error('it belongs to another program')
    if (this.version() > migrations.length) throw new Error('it was written by a newer version')
    this.connection.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON')
    this.transaction(() => {
      // Asked again under the lock: another service may have migrated the file meanwhile.
      for (const migrate of migrations.slice(this.version())) migrate(this, now)
      // Written each time, so that a file that can't be written to is found out at once.
      this.connection.exec(`PRAGMA user_version = ${migrations.length}`)
    })
    if (this.path !== inMemory) partsOf(this.path).forEach(hideFromOthers)
  }

  private version(): number {
    return Number(this.get('PRAGMA user_version')?.['user_version'])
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

  /** Runs statements that take no values, such as those that make tables. */
  execute(sql: string): void {
    this.connection.exec(sql)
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

  /** Leaves everything in the one file, so that a copy of it is whole. */
  close(): void {
    this.statements.clear()
    try {
      // The driver does so only once its statements are collected.
      this.connection.exec('PRAGMA wal_checkpoint(TRUNCATE)')
    } finally {
      this.connection.close()
    }
  }
}
