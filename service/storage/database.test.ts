/*
 * Runs `Database` against real SQLite files in one temporary folder, where each test has its own
 * file names. Raw libsql connections, copies, renames and a killed child process bring about
 * states that a plain open and close would not. The tests then open such a file through `Database`
 * and look at the error, the bytes, the permissions or the rows that come out. Only the test of a
 * failing transaction needs no file.
 */
import { spawn } from 'node:child_process'
import {
  chmodSync,
  copyFileSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import Sqlite from 'libsql'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { Database } from './database'

let folder: string
beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'zorvel-'))
})
afterAll(() => rmSync(folder, { recursive: true, force: true }))

function sqliteFile(path: string, sql: string): void {
  const connection = new Sqlite(path)
  connection.exec(sql)
  connection.close()
}

it.each([
  {
    file: 'text.sqlite',
    make: (path: string) => writeFileSync(path, 'These are somebody’s notes, not a database.'.repeat(100)),
    reason: 'file is not a database',
  },
  {
    file: 'other.sqlite',
    // The version 1 is one that this program knows, so only the lack of `record_in_time` among the
    // names gives the file away.
    make: (path: string) => sqliteFile(path, 'CREATE TABLE notes (text); PRAGMA user_version = 1'),
    reason: 'it belongs to another program',
  },
  {
    file: 'newer.sqlite',
    // The file has to be a genuine one first, or it would be refused as another program's. Then
    // 1000 exceeds the number of migrations.
    make(path: string) {
      Database.open(path).close()
      sqliteFile(path, 'PRAGMA user_version = 1000')
    },
    reason: 'it was written by a newer version',
  },
])('leaves $file as it is, and says why and what to do', ({ file, make, reason }) => {
  const path = join(folder, file)
  make(path)
  const before = readFileSync(path)
  expect(() => Database.open(path)).toThrow(new RegExp(`can't be used: ${reason}.*ZORVEL_DATABASE`))
  // The checks have to come before `journal_mode = WAL`, which would already write to the header
  // of a file in another mode.
  expect(readFileSync(path)).toEqual(before)
})

it('lets only its owner read a new file, and one that others could read before', () => {
  const path = join(folder, 'private.sqlite')
  // The mask drops the bits for the type of file. `statSync` throws for a missing file, so this
  // also needs all three to exist.
  const modes = () => ['', '-wal', '-shm'].map((part) => statSync(path + part).mode & 0o777)
  const first = Database.open(path)
  expect(modes()).toEqual([0o600, 0o600, 0o600])
  for (const part of ['', '-wal', '-shm']) chmodSync(path + part, 0o644)
  // `first` is still open, so the side files are there to be narrowed: 0o644 & 0o600 gives 0o600.
  const second = Database.open(path)
  expect(modes()).toEqual([0o600, 0o600, 0o600])
  first.close()
  second.close()
})

const addAccount = `INSERT INTO account (username, password, first_name, last_name, locale, timezone, first_run)
  VALUES (?, '', '', '', 'en', 'UTC', 0)`
const accountsIn = (path: string) => {
  const database = Database.open(path)
  const names = database.all('SELECT username FROM account').map(({ username }) => username)
  database.close()
  return names
}

it('leaves everything in the one file when it is closed', () => {
  const path = join(folder, 'closed.sqlite')
  const database = Database.open(path)
  database.run(addAccount, 'last')
  database.close()
  // Only the main file is copied. A row still waiting in the `-wal` would be missing from the
  // copy.
  copyFileSync(path, `${path}.copy`)
  expect(accountsIn(`${path}.copy`)).toEqual(['last'])
})

it('empties no records that are left of a file that was moved away, and names all of its files', () => {
  const path = join(folder, 'moved.sqlite')
  const running = Database.open(path)
  running.run(addAccount, 'newest')
  const left = join(folder, 'left.sqlite')
  // Copied while `running` is open, because closing would empty the `-wal`. SQLite can rebuild the
  // `-shm` from it.
  for (const part of ['', '-wal']) copyFileSync(path + part, left + part)
  running.close()

  renameSync(left, `${left}.away`)
  expect(() => Database.open(left)).toThrow(/missing.*left.sqlite, left.sqlite-wal, left.sqlite-shm.*all of them/)
  renameSync(`${left}.away`, left)
  expect(accountsIn(left)).toEqual(['newest'])
})

it('takes back the whole of a transaction that fails', () => {
  const database = Database.open(':memory:')
  const add = () => database.run("INSERT INTO sign_in_code (code, account, expires_at) VALUES ('a', 1, '')")
  database.run(addAccount, 'a')
  expect(() =>
    database.transaction(() => {
      add()
      throw new Error('no')
    }),
  ).toThrow('no')
  expect(database.all('SELECT * FROM sign_in_code')).toEqual([])
})

it('holds every confirmed write after the process was killed', async () => {
  const path = join(folder, 'killed.sqlite')
  Database.open(path).close()
  const writer = `
    const Sqlite = require(${JSON.stringify(join(process.cwd(), 'node_modules/libsql'))})
    const database = new Sqlite(${JSON.stringify(path)})
    database.exec('PRAGMA synchronous = FULL')
    const add = database.prepare("INSERT INTO account (username, password, first_name, last_name, locale, timezone, first_run) VALUES (?, '', '', '', 'en', 'UTC', 0)")
    for (let count = 1; ; count++) { add.run(String(count)); require('node:fs').writeSync(1, count + '\\n') }`
  for (let round = 0; round < 3; round++) {
    const child = spawn(process.execPath, [
      '-e',
      `const first = ${round};${writer.replace('add.run(String(count))', `add.run('${round}-' + count)`)}`,
    ])
    let confirmed = ''
    child.stdout.on('data', (text: Buffer) => {
      confirmed += text.toString()
      if (confirmed.length > 200) child.kill('SIGKILL')
    })
    // `close` comes after the output has ended, whereas `exit` could leave confirmed numbers
    // unread.
    await new Promise((resolve) => child.on('close', resolve))
    const last = Number(confirmed.trimEnd().split('\n').at(-1))
    const database = Database.open(path)
    const held = database.get('SELECT count(*) AS held FROM account WHERE username LIKE ?', `${round}-%`)
    expect(last).toBeGreaterThan(10)
    // There may be one more than was confirmed, when the kill falls between the commit and the
    // printing of its number.
    expect(Number(held?.['held'])).toBeGreaterThanOrEqual(last)
    database.close()
  }
})
