/*
 * Follows records from their instants to the day, week and month groups of a history, and checks
 * the memory of which groups are open. The history helper makes each record's position in the list
 * both its id and its value, so expected ids and totals can be traced back to the instants. The
 * present moment is fixed, and the device's zone is stubbed where days could depend on it.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import { Formatter } from '@/foundation/formatting/formatter'
import { DatedHistory } from './datedHistory'
import { groupHistoryItems } from './groupHistoryItems'
import { dayDisclosureKey, groupDisclosureKey, HistoryOpenStates } from './historyOpenStates'

const words: Record<string, string> = {
  'common.rangeJoin': 'to',
  'historyDates.today': 'Today',
  'historyDates.yesterday': 'Yesterday',
}
const formatter = (timeZone = 'UTC') =>
  new Formatter(
    () => 'en',
    (key) => words[key] ?? key,
    (_code, fallback) => fallback,
    undefined,
    undefined,
    () => timeZone,
  )

const history = (instants: string[], now = '2024-03-20T12:00:00Z', timeZone = 'UTC') =>
  new DatedHistory(
    instants.map((at, id) => ({ id, at })),
    ({ at }) => at,
    timeZone,
    now,
    formatter(timeZone),
    ({ id }) => id,
  )

// A stubbed TZ would otherwise carry over into the tests that follow.
afterEach(() => vi.unstubAllEnvs())

describe('a dated history', () => {
  it('shows a week by day, the month before by week and the rest by month', () => {
    const { recentDays, pastWeekGroups, pastMonthGroups, allDays } = history([
      '2024-02-19T10:00:00Z',
      '2024-03-13T10:00:00Z',
      '2024-03-14T10:00:00Z',
      '2024-02-20T10:00:00Z',
      '2024-03-14T08:00:00Z',
      '2024-01-31T10:00:00Z',
      '2024-03-21T10:00:00Z',
      '2024-03-11T10:00:00Z',
    ])
    // With today on 20 March the recent days begin on the 14th. The 21st, although after today,
    // counts as recent too. Within a day the items keep the order of the input, so record 2 comes
    // before record 4.
    expect(recentDays.map(({ key, items }) => [key, items.map(({ id }) => id)])).toEqual([
      ['2024-03-21', [6]],
      ['2024-03-14', [2, 4]],
    ])
    // The week of 11 March holds records 1 and 7, hence two items and a total of 8.
    expect(pastWeekGroups.map(({ key, label, itemCount, valueTotal }) => [key, label, itemCount, valueTotal])).toEqual([
      ['2024-03-11', '11 Mar to 17 Mar 2024', 2, 8],
      // The 19th of this week lies more than a month back.
      ['2024-02-19', '19 Feb to 25 Feb 2024', 1, 3],
    ])
    expect(pastMonthGroups.map(({ key, label, days }) => [key, label, days.map((day) => day.key)])).toEqual([
      ['2024-02', 'February 2024', ['2024-02-19']],
      ['2024-01', 'January 2024', ['2024-01-31']],
    ])
    // Eight records make seven days because two of them share 14 March.
    expect(allDays).toHaveLength(7)
  })

  it('names today, yesterday and, for another year, the year', () => {
    const labels = history(
      ['2024-01-02T01:00:00Z', '2024-01-01T01:00:00Z', '2023-12-31T01:00:00Z'],
      '2024-01-02T12:00:00Z',
    )
    expect(labels.recentDays.map(({ label }) => label)).toEqual(['Today', 'Yesterday', 'Sun, 31 Dec 2023'])
    expect(labels.recentDays[2]?.fullLabel).toMatch(/^Sunday,? 31 December 2023$/)
  })

  it.each(['Pacific/Kiritimati', 'Europe/Zurich', 'America/Los_Angeles'])(
    'keeps its days on a device in %s',
    (deviceZone) => {
      vi.stubEnv('TZ', deviceZone)
      const days = (...instants: string[]) =>
        history(instants, '2024-03-01T12:00:00Z', 'Pacific/Auckland').allDays.map(({ key }) => key)
      // Auckland is 13 hours ahead of UTC on these days. 23:30 UTC on the 29th is already 1 March
      // there, and 10:59:59, read as UTC, is the last second of the 28th. A bare date stays the
      // day it names.
      expect(days('2024-02-29T23:30:00Z', '2024-02-29', '2024-02-28 10:59:59')).toEqual([
        '2024-03-01',
        '2024-02-29',
        '2024-02-28',
      ])
    },
  )

  it('goes one month back', () => {
    const days = ['2024-03-31', '2023-03-29', '2024-01-15', '2024-03-29']
    // 31 March goes back to a 31 February, which in 2024 comes out as 2 March. 29 February exists
    // in 2024 but not in 2023, where it becomes 1 March.
    expect(days.map(DatedHistory.monthEarlier)).toEqual(['2024-03-02', '2023-03-01', '2023-12-15', '2024-02-29'])
  })
})

it('groups items in the order of their first one', () => {
  const labels = { label: (key: string) => key, fullLabel: (key: string) => `day ${key}` }
  expect(groupHistoryItems(['b1', 'a1', 'b2'], (item) => item.charAt(0), labels)).toEqual([
    { key: 'b', label: 'b', fullLabel: 'day b', items: ['b1', 'b2'] },
    { key: 'a', label: 'a', fullLabel: 'day a', items: ['a1'] },
  ])
})

it('leaves what the person closed closed until the rule changes its mind', () => {
  const states = new HistoryOpenStates()
  const dated = history(['2024-03-20T10:00:00Z', '2024-03-11T10:00:00Z'])
  // The day and the week group of 11 March share a date but not a key, so closing one leaves the
  // other alone.
  const [day, group] = [dayDisclosureKey('2024-03-20'), groupDisclosureKey('2024-03-11')]
  const open = () => [states.isOpen(day), states.isOpen(group), states.isOpen(dayDisclosureKey('2024-03-11'))]

  states.applyRules(dated, { groupIsOpen: () => true })
  expect(open()).toEqual([false, true, false])
  states.toggled(group, false)
  // The rule for the group says open as it did before, so the person's closing stands. The rule
  // for days now says open where they were closed, so it takes effect.
  states.applyRules(dated, { groupIsOpen: () => true, dayIsOpen: () => true })
  expect(open()).toEqual([true, false, true])
  // Forgetting the rules also ends the hold of the person's choice: the group opens again when the
  // same rule is applied.
  states.forgetRules()
  states.applyRules(dated, { groupIsOpen: () => true })
  expect(open()).toEqual([false, true, false])
})
