// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import SessionRepeatFields from './SessionRepeatFields.vue'

it.each([
  [1, true],
  [1450, false],
  [2.5, false],
])('blames the dates only where the interval isn’t at fault: every %s weeks', (interval, blamed) => {
  // The end lies four days before the start below, so no row has a session. The message may still
  // appear only where the interval, like 1, is not itself the fault.
  const schedule = { frequency: 'weekly', interval, ends: 'date', until: '2026-03-01', weekdays: [1] } as const
  const fields = mountWithApp(SessionRepeatFields, {
    props: { start: '2026-03-05', sessionCount: 0, modelValue: { ...schedule, weekdays: [1] } },
  })
  expect(fields.text().includes('No session falls on these dates')).toBe(blamed)
})
