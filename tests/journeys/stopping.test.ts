/*
 * Starts the built service as a process of its own, writes one row through its API, stops it by
 * signal and opens a copy of the database file alone. The copy must hold the row, so nothing may
 * be left waiting in a file beside it.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { copyFileSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { buildFolder } from '../../scripts/prepare.mjs'
import { Database } from '../../service/storage/database'

let folder: string
beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'zorvel-'))
})
afterAll(() => rmSync(folder, { recursive: true, force: true }))

it.each(['SIGHUP', 'SIGTERM', 'SIGINT'] as const)('leaves one whole file when it is stopped by %s', async (signal) => {
  const path = join(folder, 'stopped.sqlite')
  const env = { ...process.env, ZORVEL_PORT: '0', ZORVEL_DATABASE: path, ZORVEL_OUTSIDE: 'off' }
  const service = spawn(process.execPath, [join(buildFolder, 'service/main.js')], { env })
  // Awaited from the start, so an early exit ends the race below instead of leaving the test to
  // wait for output.
  const ended = once(service, 'exit')
  const [ready] = await Promise.race([once(service.stdout, 'data'), ended])
  const address = /http:\S+/.exec(String(ready))?.[0]
  const credentials = { username: 'mara', password: 'mara-demo', deviceLabel: signal }
  const body = JSON.stringify(credentials)
  expect((await fetch(`${address}/api/device_token.php`, { method: 'POST', body })).status).toBe(200)
  service.kill(signal)
  // The second signal may arrive while the service is closing; it must still end with code 0 and
  // not by the signal.
  service.kill(signal)
  expect(await ended).toEqual([0, null])

  copyFileSync(path, `${path}.${signal}`)
  const copy = Database.open(`${path}.${signal}`)
  expect(copy.get('SELECT count(*) AS devices FROM device WHERE label = ?', signal)).toEqual({ devices: 1 })
  copy.close()
})
