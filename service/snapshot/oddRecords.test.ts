/*
 * Checks that the snapshot and other reads hold up against records at the edges: extreme dates,
 * large numbers of them, wrong clocks and values outside the schema. A test calls `start`, which
 * sets the shared clock and service, then adds odd records through the workspace and reads over
 * the endpoints. As the snapshot is parsed with its schema, reading it is a check in itself.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { TestService, type TestServiceOptions } from '@tests/support/testService'
import { appointments } from '../health/appointments'
import { observations } from '../health/observations'
import { trainings } from '../movement/trainings'
import { planItemKind } from '../plans/plans'
import { kind } from '../storage/workspace'

const day = 86_400_000
const began = Date.parse('2026-03-04T18:00:00Z')
/**
 * The service asks for this through a function, so assigning a new date moves its time while it
 * runs.
 */
let now: Date
let running: TestService
afterEach(async () => {
  vi.restoreAllMocks()
  await running.close()
})

/**
 * The clock stands after the options, so a test can't replace it by option; it assigns `now` after
 * this call, which resets it.
 */
async function start(options: TestServiceOptions = {}) {
  now = new Date(began)
  running = await TestService.start({ ...options, now: () => now })
  const token = await running.signIn()
  const workspace = running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
  const call = async (file: string, body?: object) => {
    const answer = await running.call(file, body, token)
    // Comparing the file along with the status makes a failure name the endpoint.
    expect([file, answer.status]).toEqual([file, 200])
    return answer.body.data
  }
  return { workspace, call, snapshot: async () => CompanionSnapshotSchema.parse(await call('companion.php')) }
}

/** Copies the newest record of every kind, and of every metric, to each of the instants; then asks the reads. */
async function readAfterCopiesAt(instants: readonly number[]) {
  const { workspace, call, snapshot } = await start()
  await snapshot()
  const { database, account } = workspace
  // SQLite takes the bare columns beside `max(at)` from the row that holds the maximum, so `body`
  // is the newest of its group. Records that lack one of the JSON fields share a null there and
  // are grouped by the rest.
  const samples = database.all(
    `SELECT kind, body, max(at) FROM record WHERE account = ? AND kind != 'notification'
     GROUP BY kind, body ->> '$.data.metricCode', body ->> '$.data.kind', body ->> '$.data.domain'`,
    account,
  )
  // One transaction for the lot, as hundreds of copies per sample would otherwise be committed one
  // by one.
  database.transaction(() => {
    for (const sample of samples) {
      for (const at of instants)
        workspace.add(kind(String(sample['kind'])), new Date(at), JSON.parse(String(sample['body'])))
    }
  })
  const reads = [
    'companion_timeline.php',
    'sleep-overview.php',
    'sleep-archive.php',
    'energy-history.php',
    'recovery.php',
  ]
  for (const file of [...reads, 'movement-progress.php?weeks=12', 'mindfulness-progress.php?weeks=12']) await call(file)
  await call('endurance-progress.php?sport=running&weeks=12')
  return (await snapshot()).workspace
}

describe('the snapshot', { timeout: 120_000 }, () => {
  it('is whole with records of every kind in the weeks ahead and at both ends of the calendar', async () => {
    // Fourteen days ahead and the two ends of the calendar give 16 copies of each sample.
    const ahead = Array.from({ length: 14 }, (_, days) => began + (days + 1) * day)
    const workspace = await readAfterCopiesAt([...ahead, Date.UTC(1900, 0, 1), Date.UTC(2999, 11, 31)])
    // A check-in dated ahead must not pass for the latest. A missing one fails too, since its date
    // parses to NaN and compares false.
    const latestCheckIns = workspace?.body.wellbeing.map(({ latest }) => Date.parse(latest?.recordedAt ?? '') <= began)
    expect(latestCheckIns).toEqual([true, true])
  })

  it('is whole with 400 records of every kind within a week', async () => {
    // A sixtieth of a day is 24 minutes, so the 400 copies reach back 399 × 24 minutes, about 6.65
    // days, with some 60 on a full day.
    const workspace = await readAfterCopiesAt(Array.from({ length: 400 }, (_, index) => began - (index * day) / 60))
    const heart = workspace?.body.labs.find(({ code }) => code === 'resting_heart_rate')?.heartHistory
    // As many dates as points means that the many readings of a day were drawn together into one.
    expect(new Set(heart?.points.map(({ date }) => date)).size).toBe(heart?.points.length)
    // The copy at index 0 lies exactly at `began`, which is still the service's time.
    expect(heart?.points.at(-1)?.observedAt).toBe(now.toISOString())
    expect(heart?.daily?.points.length).toBeGreaterThan(70)
  })

  it('shows a tick from a wrong clock at the service’s own time', async () => {
    const { call, snapshot } = await start()
    const open = (await snapshot()).items.filter((item) => item.status === 'pending' && item.confirmationEligible)
    // The offsets push both instants past the four-digit years: in UTC the first falls in the year
    // 10000, the second in the year 0.
    for (const occurredAt of ['9999-12-31T23:59:59-13:00', '0001-01-01T00:00:00+13:00']) {
      // Takes another open item each round, as the one before is completed by then.
      const item = open.pop()
      await call('companion_plan_item_event.php', {
        contractVersion: 1,
        planItemId: item?.id,
        eventType: 'completed',
        occurredAt,
        clientMutationId: randomUUID(),
        expectedStateVersion: item?.stateVersion,
        channel: 'mobile',
      })
      const ticked = (await snapshot()).items.find(({ id }) => id === item?.id)
      expect(ticked).toMatchObject({ status: 'completed', completedAt: now.toISOString() })
    }
  })

  it('shows the demo person at a human pace and weight when her history is two years old', async () => {
    const { snapshot } = await start()
    // Moves the clock only after the demo data has been laid down, so the history ages by 570
    // days.
    now = new Date(began + 570 * day)
    const { workspace } = await snapshot()
    expect(workspace?.body.weight[0]?.value.value).toBeGreaterThan(58)
    const paces = workspace?.movement.sessions.flatMap(({ durationMinutes, metrics, exercises }) => {
      // Rides are left out because their minutes per kilometre would fall below the limit for
      // going on foot.
      if (exercises[0]?.exerciseCode === 'road_ride') return []
      const kilometres = metrics.find(({ code }) => code === 'distance')?.quantity.value
      return kilometres ? [(durationMinutes ?? 0) / kilometres] : []
    })
    // Guards the next check: the minimum of an empty list is Infinity, which would pass.
    expect(paces?.length).toBeGreaterThan(5)
    expect(Math.min(...(paces ?? []))).toBeGreaterThan(4.5)
  })

  it('is whole with half a character and a weight of nearly nothing, which were once accepted', async () => {
    const { workspace, snapshot } = await start()
    const [session] = trainings.list(workspace, { newestFirst: true, limit: 1 })
    if (!session) throw new Error('The demo person has no session')
    // A lone surrogate is no valid character, yet JSON carries it as an escape, so it must come
    // back unchanged.
    trainings.add(workspace, now, { ...session.body.data, title: '\ud800' })
    // The smallest positive double: halving it already gives 0, which tests calculations that
    // divide by a weight.
    observations.add(workspace, now, { metricCode: 'body_weight', value: 5e-324, unit: 'kg' })
    expect((await snapshot()).workspace?.movement.sessions[0]?.title).toBe('\ud800')
  })

  it('goes out without the records that nothing has foreseen, and with all the others', async () => {
    // Silences the log and records the calls, which are examined twice below.
    const log = vi.spyOn(console, 'error').mockImplementation(() => undefined)
    // With checked answers the endpoint returns before the filter that this test is about.
    const { workspace, snapshot } = await start({ checkAnswers: false })
    const before = await snapshot()
    // Shows that the demo data alone causes no complaint, so the later one stems from the records
    // added here.
    expect(log).not.toHaveBeenCalled()
    const [session] = trainings.list(workspace, { newestFirst: true, limit: 1 })
    const [item] = workspace.list(planItemKind, { from: now.toISOString(), limit: 1 })
    if (!session || !item) throw new Error('The demo person has no session or no plan')
    trainings.add(workspace, now, { ...session.body.data, title: '', durationMinutes: 1e6, rpe: 99 })
    appointments.add(workspace, new Date(began + day), { title: 'a'.repeat(500), scheduledFor: '' })
    observations.add(workspace, now, { metricCode: 'Not a code', value: 1, unit: 'kg' })
    // This one spoils an existing item, while the others are added. So the item must vanish from
    // the list, and the other parts must equal what they were before.
    workspace.save(planItemKind, item.id, { ...item.body, title: '' })

    const after = await snapshot()
    expect(after.items).toEqual(before.items.filter(({ id }) => id !== String(item.id)))
    expect(after.workspace?.movement.sessions).toEqual(before.workspace?.movement.sessions)
    expect(after.workspace?.current.nextCare).toEqual(before.workspace?.current.nextCare)
    expect(after.workspace?.body).toEqual(before.workspace?.body)
    expect(after.exercises).toEqual(before.exercises)
    expect(log).toHaveBeenCalledWith(expect.stringContaining('Left out of a read'))
  })
})
