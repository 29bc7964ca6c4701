/*
 * Tests the limits that history pages share, with the endurance page as the example.
 */
import { expect, it } from 'vitest'
import { EnduranceHistoryPageSchema } from './historyPage'

const run = {
  recordId: 1,
  instanceId: 2,
  exerciseCode: 'trail_run',
  title: 'Trail run',
  occurredAt: '2026-03-01T08:00:00Z',
  date: '2026-03-01',
  sourceLabel: null,
  distanceMeters: 5000,
  elapsedSeconds: 1800,
  movingSeconds: null,
  elevationGainMeters: null,
  activeEnergyKcal: null,
}

it('holds at most 30 items and a count of all', () => {
  // The total is larger than the page, as it is when more pages follow. Thirty items pass
  // unchanged, 31 fail, and so does a total of -1.
  const page = (length: number, total = 40) => ({ items: Array.from({ length }, () => run), next: null, total })
  expect(EnduranceHistoryPageSchema.parse(page(30))).toEqual(page(30))
  expect(EnduranceHistoryPageSchema.safeParse(page(31)).success).toBe(false)
  expect(EnduranceHistoryPageSchema.safeParse(page(1, -1)).success).toBe(false)
})
