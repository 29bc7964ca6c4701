// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { measured } from '@tests/support/healthMetrics'
import { mountWithApp } from '@tests/support/mountWithApp'
import BodyContextCard from './BodyContextCard.vue'

/**
 * Value and unit are the same for all three readings, so label, time and alert alone can make a
 * difference.
 */
const reading = (label: string, observedAt: string, alert?: string) => ({
  label,
  observedAt,
  alert,
  value: measured(7, 'mmol/L'),
})

it('repeats nothing that the home screen says above its cards', () => {
  const bodyContext = [
    reading('Potassium', '2026-03-02T07:00:00Z', 'see_doctor_today'),
    reading('Calcium', '2026-03-02T07:00:00Z', 'check_unit'),
    reading('Phosphate', '2026-02-01T07:00:00Z', 'see_doctor_today'),
  ]
  // The server's clock stands one hour after Potassium and Calcium, and 29 days and one hour after
  // Phosphate.
  const bootstrap = { serverTime: '2026-03-02T08:00:00Z', timezone: 'UTC', workspace: { current: { bodyContext } } }
  const card = mountWithApp(BodyContextCard, {
    provide: {
      [CompanionStoreKey as symbol]: { state: { bootstrap } },
      [measurementPreferences as symbol]: { preferences: {} },
    },
  })
  // Works only while the card keeps the order of the input, because the text is cut at the two
  // later labels; whatever stands above Potassium lands in the first part.
  const [recent, impossible, old] = card.text().split(/Calcium|Phosphate/)
  expect(recent).not.toContain('See a doctor')
  expect(impossible).toContain('Check the unit')
  expect(old).toContain('See a doctor today')
})
