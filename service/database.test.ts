/*
 * Checks what `Database` promises about its file: a damaged one is refused untouched, a failed
 * transaction leaves nothing, and a confirmed write outlives a killed process. The files lie in a
 * temporary folder that is removed at the end.
 */
import { spawn } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { Database } from './database'

let folder: string
beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'zorvel-'))
})
afterAll(() => rmSync(folder, { recursive: true, force: true }))

it('leaves a damaged file as it is and says what to do', () => {
  const path = join(folder, 'damaged.sqlite')
  writeFileSync(path, 'These are somebody’s notes, not a database.'.repeat(100))
  const before = readFileSync(path)
  expect(() => Database.open(path)).toThrow(/can't be used.*left unchanged.*ZORVEL_DATABASE/)
  expect(readFileSync(path)).toEqual(before)
})

it('takes back the whole of a transaction that fails', () => {
  const database = Database.open(':memory:')
  const add = () => database.run("INSERT INTO sign_in_code (code, account, expires_at) VALUES ('a', 1, '')")
  // The code refers to account 1, the id that the first row gets; without it the foreign key would
  // refuse the insert and the wrong error would be thrown.
  database.run(
    `INSERT INTO account (username, password, first_name, last_name, locale, timezone, first_run)
     VALUES ('a', '', '', '', 'en', 'UTC', 0)`,
  )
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
  // Makes the tables beforehand, as the writer only inserts.
  Database.open(path).close()
  // A number is printed only after its insert has returned, so each printed number is a confirmed
  // write. `synchronous` belongs to a connection, not to the file, so the writer sets it itself.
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
      // The numbers 1 to 70 with their line breaks make 201 characters, so the kill comes in the
      // middle of steady writing.
      if (confirmed.length > 200) child.kill('SIGKILL')
    })
    await new Promise((resolve) => child.on('close', resolve))
    const last = Number(confirmed.trimEnd().split('\n').at(-1))
    const database = Database.open(path)
    const held = database.get('SELECT count(*) AS held FROM account WHERE username LIKE ?', `${round}-%`)
    expect(last).toBeGreaterThan(10)
    // There may be more rows than confirmed numbers, when the kill falls between an insert and its
    // printing.
    expect(Number(held?.['held'])).toBeGreaterThanOrEqual(last)
    database.close()
  }
})
