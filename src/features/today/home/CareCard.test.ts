// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { mountWithApp } from '@tests/support/mountWithApp'
import CareCard from './CareCard.vue'

// One instant falls on different days. 23:30 UTC is 08:30 on 3 March in Tokyo, where the server
// time of 14:00 UTC is still 2 March, hence one day ahead. In Los Angeles both fall on 2 March.
it.each([
  ['Asia/Tokyo', '3 Mar 2026 · 08:30', 'In 1 day'],
  ['America/Los_Angeles', '2 Mar 2026 · 15:30', 'Today'],
])('tells an appointment by the clock and the days of the account, here %s', (timezone, when, days) => {
  const care = { id: '1', title: 'Dentist', occurredAt: '2026-03-02T23:30:00Z', provider: null, notes: null }
  // "Today" is counted from the server's time in the account's zone, so the result does not hang
  // on the clock of the machine that runs the test.
  const bootstrap = { timezone, serverTime: '2026-03-02T14:00:00Z', workspace: { current: { nextCare: [care] } } }
  const card = mountWithApp(CareCard, {
    provide: {
      [CompanionStoreKey as symbol]: { state: { bootstrap } },
      [measurementPreferences as symbol]: { preferences: {} },
    },
  })
  expect(card.get('li').text()).toContain(when)
  expect(card.get('li').text()).toContain(days)
})
