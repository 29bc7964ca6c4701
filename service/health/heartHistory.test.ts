/*
 * Checks what heartHistory sends and that its daily values stay true. The first test fills 200
 * days and counts the days and single readings that come back. The second changes one reading in a
 * chain of steps and, after each, compares the days with ones worked out afresh from all readings.
 */
import { expect, it, onTestFinished } from 'vitest'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { heartBaseline } from '@/foundation/health/heartBaseline'
import { heartRecoverySignal } from '@/foundation/health/recoveryCheck'
import { groupBy } from '@/foundation/numbers/groupBy'
import { TestService } from '@tests/support/testService'
import { removeRecord } from '../records/recordRemoval'
import { correctRecord, retractRecord } from '../records/records'
import { timelinePage } from '../timeline/timelinePage'
import { heartHistory } from './heartHistory'
import { observations, readingsOf } from './observations'

it('sends a year as days, and of the single readings what the baselines and each source’s latest value need', async () => {
  const now = new Date('2026-03-06T12:00:00Z')
  const running = await TestService.start({ now: () => now })
  onTestFinished(() => running.close())
  const workspace = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  const context = { device: 'Ring', protocol: 'Night', conditions: 'Asleep' }
  const add = (daysAgo: number, value: number, label: string) =>
    observations.add(
      workspace,
      new Date(now.getTime() - daysAgo * 86_400_000),
      { metricCode: 'resting_heart_rate', value, unit: 'bpm', details: { context } },
      { source: { type: 'integration', label, quote: null, reason: null } },
    )
  for (let daysAgo = 199; daysAgo >= 0; daysAgo--) add(daysAgo, 50, 'Ring')
  // Together with the ring's 50 this day has three readings. Their middle one is 60, while the
  // mean would be about 63, so the value expected below tells the two apart.
  add(100, 60, 'Watch')
  add(100, 80, 'Watch')

  const history = heartHistory(workspace, 'resting_heart_rate', 52)
  expect(history?.daily?.points).toHaveLength(200)
  // The points begin 199 days ago, so the day 100 days ago has index 99.
  expect(history?.daily?.points[99]).toMatchObject({ value: 60, minimum: 50, maximum: 80, recordings: 3 })
  expect(history?.series?.map(({ source, points }) => [source.key, points.length])).toEqual([
    ['Ring', 36],
    ['Watch', 1],
  ])
  // Both calculations still find their full 28 days, although only 36 of the ring's 200 readings
  // are sent.
  expect(heartBaseline(history, now.toISOString(), 'Europe/Zurich').baseline).toHaveLength(28)
  expect(heartRecoverySignal('resting_heart_rate', history, '2026-03-06', now.toISOString())?.baselineDays).toBe(28)
})

it('keeps what each finished day of a dense series comes to, and renews it whenever its readings change', async () => {
  const now = new Date('2026-03-06T12:00:00Z')
  const running = await TestService.start({ now: () => now })
  onTestFinished(() => running.close())
  const workspace = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  const data = (value: number) => ({ metricCode: 'heart_rate', value, unit: 'bpm' })
  const sourceOf = (label: string) => ({ type: 'integration', label, quote: null, reason: null }) as const
  const add = (at: string, value: number, label = 'Watch') =>
    observations.add(workspace, at, data(value), { source: sourceOf(label) })
  // One reading an hour for 20 days, with values from 60 to 68. Beginning at noon, they touch 21
  // calendar days, of which today isn't finished, so 20 are kept.
  for (let hours = 1; hours <= 20 * 24; hours++) add(minutesAfter(now.toISOString(), -60 * hours), 60 + (hours % 9))

  // Looks into the database itself, since the history alone doesn't show whether a day was kept or
  // worked out anew.
  const kept = () => {
    const sql = "SELECT body ->> '$.date' AS day FROM record WHERE kind LIKE '%days of heart_rate%' ORDER BY at"
    return running.service.database.all(sql).map(({ day }) => String(day))
  }
  const days = () =>
    heartHistory(workspace, 'heart_rate')?.daily?.points.map(({ date, minimum, maximum, recordings }) => {
      return { date, minimum, maximum, recordings }
    })
  // Reads the time zone at each call, so that the expected days also move when the person's zone
  // changes.
  function daysOfReadings() {
    const { timezone } = workspace.person()
    const ofDays = groupBy(readingsOf(workspace, 'heart_rate'), ({ at }) => formatZonedDate(at, timezone))
    return [...ofDays].map(([date, own]) => {
      const values = own.map(({ body }) => body.data.value)
      return { date, minimum: Math.min(...values), maximum: Math.max(...values), recordings: own.length }
    })
  }

  expect(days()).toEqual(daysOfReadings())
  expect(kept()).toHaveLength(20)
  // Far above the other readings, so the maximum of its day shows at once whether it was counted.
  const late = add('2026-02-20T10:30:00Z', 190)
  // A new reading in a finished day discards what was kept of that day.
  expect(kept()).not.toContain('2026-02-20')
  const undo = () => {
    const [entry] = timelinePage(workspace, { record: String(late) }).entries
    removeRecord(workspace, { target: { kind: 'activity', activityId: Number(entry?.id) } })
  }
  // Each change builds on the one before, so the order matters: an undo takes back the step above
  // it, and the removal for good comes last. The first does nothing, as the late reading is
  // already added. Moving the reading affects two days, the one it leaves and the one it joins.
  const changes: Record<string, () => void> = {
    'a late reading': () => {},
    'a correction': () => void correctRecord(workspace, late, data(180)),
    'another day': () => void correctRecord(workspace, late, data(180), { movedTo: '2026-02-25T10:00:00Z' }),
    'the undo of that': undo,
    'a removal': () => void retractRecord(workspace, late),
    'the undo of the removal': undo,
    'another time zone': () => workspace.savePerson({ timezone: 'Asia/Tokyo' }),
    'a source’s own change': () => workspace.save(observations.kind, late, { data: data(30), source: null }),
    'a removal for good': () => workspace.remove(observations.kind, late),
  }
  for (const [what, change] of Object.entries(changes)) {
    change()
    // The name is part of the comparison so that a failure tells which change caused it.
    expect([what, days()]).toEqual([what, daysOfReadings()])
  }
  // After all the renewals no day may be kept twice.
  expect(kept()).toEqual([...new Set(kept())])
})
