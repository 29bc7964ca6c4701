import { randomUUID } from 'node:crypto'
import { copyFileSync, existsSync, renameSync } from 'node:fs'
import { join } from 'node:path'
import { prepareDemo } from '../../service/demo/prepareDemo'
import { Service } from '../../service/service'

const hour = 3_600_000

function writeOriginal(file: string, timezone: string, now: Date): void {
  const service = new Service({ database: ':memory:', now: () => now })
  prepareDemo(service, timezone)
  // Another test file may be making the same one: it appears whole or not at all.
  const unfinished = `${file}.${randomUUID()}`
  service.database.run('VACUUM INTO ?', unfinished)
  service.close()
  renameSync(unfinished, file)
}

/**
 * A file of its own with the demo accounts, whose history is written once in a run of the tests for each instant. On
 * the real clock that is the last full hour, whichever test asks first; the service adds the rest as it starts.
 */
export function copyOfDemo(folder: string, timezone: string, now?: Date): string {
  const instant = now ?? new Date(Math.floor(Date.now() / hour) * hour)
  const original = join(folder, `${encodeURIComponent(timezone)}-${instant.getTime()}.db`)
  if (!existsSync(original)) writeOriginal(original, timezone, instant)
  const copy = join(folder, `${randomUUID()}.db`)
  copyFileSync(original, copy)
  return copy
}
