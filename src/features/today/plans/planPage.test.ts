/*
 * Checks how the plan page picks its category, day and items from a request, and how the calendar
 * words the resulting days. A small fixed set of plans around one today serves all cases, and open
 * runs the page on it.
 */
import { describe, expect, it } from 'vitest'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { PlanCalendarDays } from './planCalendarDays'
import { planPage, type PlanPageRequest } from './planPage'

const fixture = parseCompanionSnapshot(snapshotFixture())
const [training] = fixture.items
const [plan] = fixture.plans
if (!training || !plan) throw new Error('The fixture has a plan with an item.')

const today = '2026-02-27'
/**
 * Each item has a part: soup is done and past, run and stew are open within the coming week, and
 * far lies beyond it. Soup and stew share a recipe, so that opening the recipe has to choose
 * between them.
 */
const items = [
  { ...training, id: 'soup', planId: 'meals', kind: 'meal', recipeId: 'soup', status: 'completed' },
  { ...training, id: 'run', planId: 'training' },
  { ...training, id: 'stew', planId: 'meals', kind: 'meal', recipeId: 'soup' },
  { ...training, id: 'far', planId: 'later' },
] as const
const itemIdsByDate = { '2026-02-25': ['soup'], '2026-03-01': ['run'], '2026-03-02': ['stew'], '2026-03-20': ['far'] }
const days = Object.entries(itemIdsByDate).map(([date, itemIds]) => ({ date, label: date, itemIds }))

/**
 * Builds the source that the page reads from the fixed lists, then adds the ids shown and the
 * dates of the row, so that expectations can stay short.
 */
const open = (request: PlanPageRequest = {}) => {
  const page = planPage(
    {
      todayDate: today,
      days,
      activePlans: [
        { ...plan, id: 'meals', type: 'meal' },
        { ...plan, id: 'training', type: 'training' },
        { ...plan, id: 'later', type: 'care' },
      ],
      items,
      item: (id) => items.find((item) => item.id === id) ?? null,
      dayForItem: (id) => days.find(({ itemIds }) => itemIds.includes(id)) ?? null,
      itemsForDay: ({ itemIds }) => items.filter(({ id }) => itemIds.includes(id)),
    },
    request,
  )
  return { ...page, shown: page.items.map(({ id }) => id), dates: page.days.map(({ date }) => date) }
}

describe('the plan page', () => {
  it('shows the first day of the coming week with something to do', () => {
    // The first day with something open is 2026-03-01, two days after today. For meals alone it is
    // the day after, since the soup is done.
    expect(open()).toMatchObject({ category: 'all', selectedDate: '2026-03-01', shown: ['run'] })
    expect(open({ category: 'meal' })).toMatchObject({ category: 'meal', selectedDate: '2026-03-02', shown: ['stew'] })
    // Care is not offered, because its only entry lies on 2026-03-20, outside the coming week.
    expect(open().categories.map(({ code }) => code)).toEqual(['meal', 'training'])
  })

  it.each<[string, PlanPageRequest, object]>([
    ['adds a day that lies further away', { day: '2026-03-20' }, { selectedDate: '2026-03-20', shown: ['far'] }],
    ['knows that the last day it has is within reach', { day: '2026-03-20' }, { knownThrough: undefined }],
    ['does not call a day beyond its reach empty', { day: '2026-03-21' }, { knownThrough: '2026-03-20', shown: [] }],
    ['ignores a day that no calendar has', { day: '2026-02-30' }, { selectedDate: '2026-03-01' }],
    ['falls back from a category without entries', { category: 'care' }, { category: 'all' }],
    [
      'shows a done item that is asked for',
      { item: 'soup' },
      { selectedDate: '2026-02-25', category: 'meal', shown: ['soup'] },
    ],
    ['tells a day on which all is done from an empty one', { day: '2026-02-25' }, { shown: [], isSettled: true }],
    ['calls a day empty that never had anything', { day: '2026-02-28' }, { shown: [], isSettled: false }],
    ['opens a recipe where it is next planned', { recipe: 'soup' }, { selectedDate: '2026-03-02', shown: ['stew'] }],
  ])('%s', (_name, request, expected) => {
    // Compares just the listed properties, so each case states only what it is about.
    expect(open(request)).toMatchObject(expected)
  })
})

it('names the month where it begins, and the next day with entries', () => {
  // The row starts today, on 27 February, so the month is named there and again on 1 March.
  const calendar = new PlanCalendarDays(open().days, '2026-03-01', today, 'en')
  expect(calendar.choices.map(({ day, month }) => [day, month]).slice(0, 4)).toEqual([
    ['27', 'Feb'],
    ['28', undefined],
    ['1', 'Mar'],
    ['2', undefined],
  ])
  expect(calendar.nextScheduledDate).toBe('2026-03-02')
  // The entry on 2026-03-20 is not found, because the search covers only the days in the row.
  expect(new PlanCalendarDays(open().days, '2026-03-02', today, 'en').nextScheduledDate).toBeUndefined()
})
