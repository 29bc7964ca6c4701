// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { computed, nextTick, ref } from 'vue'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { CompanionRepository } from '@/core/client/companionRepository'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { StoreReads } from '@/app/store/storeReads'
import { healthMetric } from '@tests/support/healthMetrics'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { useNewDay } from './useNewDay'

const zone = 'Europe/Zurich'

// Zurich is one hour ahead of UTC on this date, so its midnight falls at 23:00 UTC, the second of
// the three instants.
it('shows a new day at the account’s own midnight, and asks the server for it once', async () => {
  let time = '2026-03-02T22:58:00Z'
  // The store reads the variable through a closure, so assigning a new time moves its clock.
  const store = new StoreReads(
    new CompanionRepository({ apiBase: '/api', token: async () => null }),
    () => new Date(time),
  )
  store.state.bootstrap = { ...parseCompanionSnapshot(snapshotFixture()), timezone: zone }
  const refresh = vi.fn()
  const now = ref(Date.parse(time))
  setUpWithApp(() => useNewDay(now), { provide: { [CompanionStoreKey]: Object.assign(store, { refresh }) } })
  // Two dates must move together: the store's own today and the day of the server time held in the
  // snapshot.
  const shown = computed(() => [store.todayDate, formatZonedDate(store.state.bootstrap?.serverTime ?? '', zone)])
  const version = store.snapshotVersion

  for (const [instant, day, refreshes] of [
    ['2026-03-02T22:59:00Z', '2026-03-02', 0],
    ['2026-03-02T23:00:00Z', '2026-03-03', 1],
    ['2026-03-02T23:01:00Z', '2026-03-03', 1],
  ] as const) {
    // The store's clock moves before the ref does, so whatever reacts to the ref already finds the
    // new time.
    time = instant
    now.value = Date.parse(instant)
    await nextTick()
    // The count of refreshes is cumulative: still 1 at 23:01 means that the second minute of the
    // new day asked for nothing more.
    expect([shown.value, refresh.mock.calls.length]).toEqual([[day, day], refreshes])
  }
  // A server whose clock is behind may still tell of the day before. No read is stale for having been moved.
  const late = { ...parseCompanionSnapshot(snapshotFixture()), timezone: zone, serverTime: '2026-03-02T22:59:59Z' }
  // The new day changed the server time that is held, yet the snapshot's version is the one from
  // before midnight.
  expect(store.snapshotVersion).toBe(version)
  // This snapshot's time is 23:59:59 on 2 March in Zurich, and still the day shown stays 3 March.
  // As it is a new snapshot, the version does follow it.
  store.state.bootstrap = late
  expect([shown.value, store.snapshotVersion]).toEqual([['2026-03-03', '2026-03-03'], late])
})

it('says no longer to take sugar once a low reading is old, though the server has told nothing new', async () => {
  let time = '2026-03-02T07:00:00Z'
  const client = new CompanionRepository({ apiBase: '/api', token: async () => null })
  const store = new StoreReads(client, () => new Date(time))
  const fixture = parseCompanionSnapshot(snapshotFixture())
  if (!fixture.workspace) throw new Error('The fixture has a workspace.')
  const alert = { alert: 'low_sugar', alertUntil: '2026-03-02T07:55:00Z' } as const
  // The reading was taken at 06:55 and its alert lasts until 07:55, so at the starting time of
  // 07:00 it still holds.
  const low = healthMetric('blood_glucose', 'mmol/L', { '2026-03-02T06:55:00Z': 2.6 }, alert)
  const { body } = fixture.workspace
  store.state.bootstrap = { ...fixture, workspace: { ...fixture.workspace, body: { ...body, labs: [low] } } }
  const now = ref(Date.parse(time))
  // The refresh does nothing here, so the alert can only vanish through the passing of time.
  setUpWithApp(() => useNewDay(now), { provide: { [CompanionStoreKey]: Object.assign(store, { refresh: vi.fn() }) } })
  const shown = () => store.state.bootstrap?.workspace?.body.labs[0]?.alert

  expect(shown()).toBe('low_sugar')
  // Exactly the instant at which the alert ends, which must already count as over.
  time = '2026-03-02T07:55:00Z'
  now.value = Date.parse(time)
  // Nothing is awaited after the clock moves, so the alert has to be gone synchronously.
  expect(shown()).toBeUndefined()
})
