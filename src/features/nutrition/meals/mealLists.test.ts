// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import NutritionMealLanes from './NutritionMealLanes.vue'
import NutritionMealLists from './NutritionMealLists.vue'

/**
 * The title doubles as the id, and the time of day is fixed, so that entries differ only in title,
 * instant and date label.
 */
const entry = (title: string, occurredAt: string, date = '6 Mar') => ({
  id: title,
  title,
  occurredAt,
  time: '08:00',
  date,
  planTitle: 'Week',
  destination: '/',
})

it('lists recorded meals by their instant, however it is written', () => {
  // Breakfast at 08:00+01:00 is 07:00Z and so precedes Lunch at 07:30Z, although comparing the two
  // strings would put it second.
  const recorded = [entry('Lunch', '2026-03-05T07:30:00Z'), entry('Breakfast', '2026-03-05T08:00:00+01:00')]
  const lanes = mountWithApp(NutritionMealLanes, { props: { recorded, planned: [], text, collapsible: true } })
  expect(lanes.get('details').text()).toMatch(/Breakfast.*Lunch/)
  expect(lanes.find('h3').exists()).toBe(false)
})

it('has nothing to fold on a day without meals', () => {
  const lanes = mountWithApp(NutritionMealLanes, { props: { recorded: [], planned: [], text, collapsible: true } })
  expect(lanes.find('summary').exists()).toBe(false)
  expect(lanes.text()).toContain('No meal recorded today')
})

it.each([
  ['6 Mar', 'Tomorrow', '08:00'],
  ['7 Mar', 'Upcoming meals', '7 Mar · 08:00'],
])('says the date only where upcoming meals differ in it (%s)', (date, heading, time) => {
  // Eggs keep the default label "6 Mar". In the first case the labels agree and the row shows the
  // time alone, though the instants lie a day apart; in the second they differ, and the first row,
  // Soup, carries its date.
  const upcoming = [entry('Soup', '2026-03-07T07:00:00Z', date), entry('Eggs', '2026-03-06T07:00:00Z')]
  const lists = mountWithApp(NutritionMealLists, { props: { upcoming, latest: [], text } })
  expect([lists.get('h2').text(), lists.get('time').text()]).toEqual([heading, time])
})
