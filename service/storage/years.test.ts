/*
 * Checks that a time of day that comes twice, when the clocks go back, is read as the one nearest
 * to now.
 */
import { expect, it } from 'vitest'
import { Service } from '../service'
import { requestedInstant } from './years'

// Zurich leaves summer time at 01:00 UTC on this day, so 02:11 is first 00:11 UTC and then, an
// hour later, 01:11 UTC.
it.each([
  ['for the first time', '2026-10-25T00:11:40Z', '2026-10-25T00:11:00.000Z'],
  ['again', '2026-10-25T01:11:40Z', '2026-10-25T01:11:00.000Z'],
])('takes 02:11 for now while the clocks that go back show it %s', (_, now, expected) => {
  const service = new Service({ database: ':memory:', now: () => new Date(now) })
  const sql = `INSERT INTO account (username, password, first_name, last_name, locale, timezone, first_run)
    VALUES ('own', '', '', '', 'en', 'Europe/Zurich', 0)`
  const workspace = service.workspace(service.database.run(sql))
  expect(requestedInstant(workspace, { date: '2026-10-25', time: '02:11' })).toBe(expected)
})
