/*
 * Checks which category and day a link to a whole plan leads to, using a small store whose days
 * and items both come from one table, so the two cannot disagree.
 */
import { expect, it } from 'vitest'
import { planLink } from './planLink'

const itemsByDay = {
  '2026-02-20': [{ planId: 'meals', status: 'completed' }],
  '2026-03-02': [
    { planId: 'meals', status: 'pending' },
    { planId: 'care', status: 'skipped' },
  ],
  '2026-03-09': [{ planId: 'care', status: 'cancelled' }],
} as const
const store = {
  state: {
    bootstrap: {
      plans: [
        { id: 'meals', type: 'meal' },
        { id: 'care', type: 'care' },
        { id: 'empty', type: 'other' },
      ] as const,
    },
  },
  days: Object.keys(itemsByDay).map((date) => ({ date, label: date, itemIds: [] })),
  itemsForDay: ({ date }: { date: string }) => Object.entries(itemsByDay).find(([day]) => day === date)?.[1] ?? [],
}

// The meals of 2026-02-20 are completed, so the pending one of 2026-03-02 wins. Care has nothing
// pending and falls back to its earliest day.
it.each([
  ['meals', { category: 'meal', day: '2026-03-02' }],
  ['care', { category: 'care', day: '2026-03-02' }],
  ['empty', { category: 'other' }],
  ['unknown', undefined],
])('leads to the first day of the plan %s with something to do, or else to its first day', (planId, place) => {
  expect(planLink(store, planId)).toEqual(place)
})
