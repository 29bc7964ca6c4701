/*
 * Checks the selectors against a snapshot made from the shared fixture, with its plans, items and
 * days replaced. The clock stands just after midnight in Zurich while UTC still has the day
 * before, so a wrong time zone picks another day. One test goes through the class before and after
 * it gets a snapshot, the other through the function that also looks at later days.
 */
import { expect, it } from 'vitest'
import { type CompanionSnapshot, parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { CompanionRepository } from '@/core/client/companionRepository'
import { nextPendingUpcomingItem, PlanSelectors } from './planSelectors'

const fixture = parseCompanionSnapshot(snapshotFixture())
const [plan] = fixture.plans
const [item] = fixture.items
if (!plan || !item) throw new Error('The fixture has a plan with an item.')

/** One day for each of the given items. */
const planned = (
  items: [date: string, id: string, scheduledAt: string, change?: Partial<typeof item>][],
): CompanionSnapshot => ({
  ...fixture,
  plans: [plan, { ...plan, id: 'old', freshness: 'superseded' }],
  items: items.map(([, id, scheduledAt, change]) => ({ ...item, id, scheduledAt, ...change })),
  days: [...new Set(items.map(([date]) => date))].map((date) => ({
    date,
    label: date,
    itemIds: items.filter(([day]) => day === date).map(([, id]) => id),
  })),
})

const midnightInZurich = new Date('2026-03-02T23:30:00Z')
/**
 * By instant the order is `replaced` 04:00Z, `done` 05:00Z, `first` 06:00Z, `later` 08:00Z. The
 * two earliest must lose for other reasons: one belongs to the superseded plan, the other is
 * skipped.
 */
const week = planned([
  ['2026-03-02', 'yesterday', '2026-03-02T08:00:00+01:00'],
  ['2026-03-03', 'later', '2026-03-03T09:00:00+01:00'],
  // Seven o'clock in Zurich, though its text sorts last.
  ['2026-03-03', 'first', '2026-03-03T15:00:00+09:00'],
  ['2026-03-03', 'done', '2026-03-03T05:00:00Z', { status: 'skipped' }],
  ['2026-03-04', 'replaced', '2026-03-03T04:00:00Z', { planId: 'old' }],
])

it('finds the next item of the account’s own day by the instants, whatever offset they are written in', () => {
  const repository = new CompanionRepository({ apiBase: '/api', token: async () => null })
  const selectors = new PlanSelectors(repository, () => midnightInZurich)
  // Without a snapshot the selectors give null or an empty list and don't throw.
  expect([selectors.today, selectors.nextPendingTodayItem, selectors.activePlans]).toEqual([null, null, []])

  selectors.state.bootstrap = week
  expect(selectors.todayDate).toBe('2026-03-03')
  expect(selectors.nextPendingTodayItem?.id).toBe('first')
  expect(selectors.activePlans.map(({ id }) => id)).toEqual(['plan'])
  expect(selectors.dayForItem('replaced')?.date).toBe('2026-03-04')
})

it('looks ahead only in active plans', () => {
  expect(nextPendingUpcomingItem(week, midnightInZurich)?.id).toBe('first')
  // Only the day of 4 March is left by then, and its single item belongs to the superseded plan.
  expect(nextPendingUpcomingItem(week, new Date('2026-03-04T12:00:00Z'))).toBeNull()
  expect(nextPendingUpcomingItem(null, midnightInZurich)).toBeNull()
})
