// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { computed, nextTick, ref } from 'vue'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { CompanionRepository } from '@/core/client/companionRepository'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { PlanSelectors } from '@/core/store/planSelectors'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { useNewDay } from './useNewDay'

it('shows a new day at the account’s own midnight, and asks the server for it once', async () => {
  let time = '2026-03-02T22:58:00Z'
  const store = new PlanSelectors(
    new CompanionRepository({ apiBase: '/api', token: async () => null }),
    () => new Date(time),
  )
  store.state.bootstrap = { ...parseCompanionSnapshot(snapshotFixture()), timezone: 'Europe/Zurich' }
  const refresh = vi.fn()
  const now = ref(Date.parse(time))
  setUpWithApp(() => useNewDay(now), { provide: { [CompanionStoreKey]: Object.assign(store, { refresh }) } })
  const shown = computed(() => store.todayDate)

  for (const [instant, day, refreshes] of [
    ['2026-03-02T22:59:00Z', '2026-03-02', 0],
    ['2026-03-02T23:00:00Z', '2026-03-03', 1],
    ['2026-03-02T23:01:00Z', '2026-03-03', 1],
  ] as const) {
    time = instant
    now.value = Date.parse(instant)
    await nextTick()
    expect([shown.value, refresh.mock.calls.length]).toEqual([day, refreshes])
  }
})
