// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { h } from 'vue'
import { afterEach, expect, it, vi } from 'vitest'
import type { HistoryPage } from '@/contract/reads/historyPage'
import { Formatter } from '@/foundation/formatting/formatter'
import { DatedHistory } from '@/foundation/history/datedHistory'
import type { HistorySearchQuery } from '@/foundation/history/pagedHistorySearch'
import { mountWithApp } from '@tests/support/mountWithApp'
import DatedHistoryGroups from './DatedHistoryGroups.vue'
import type { HistoryItem } from './historyTarget'
import RecordHistory from './RecordHistory.vue'
import SessionHistory from './SessionHistory.vue'

/**
 * A Wednesday; the days in the tests below are recent or old as seen from here.
 */
const now = '2024-03-20T12:00:00Z'
/**
 * Texts come out as their keys, so the tests look for keys such as `common.loading`.
 */
const formatting = new Formatter(
  () => 'en',
  (key) => key,
  (_code, fallback) => fallback,
)
const record = (id: number, day: string): HistoryItem => ({ id, occurredAt: `${day}T10:00:00Z` })
const shared = { now, timeZone: 'UTC', title: 'History', emptyText: 'Nothing yet', formatting }
/**
 * Claims by default that older records follow, so a component that offers to read on has reason
 * to.
 */
const page = (...items: HistoryItem[]): HistoryPage<HistoryItem> => ({ items, total: items.length, next: 'older' })
/**
 * Each shown record becomes an `<i>` with its id, which `idsIn` collects again in document order.
 */
const item = ({ item: shown }: { item: HistoryItem }) => h('i', String(shown.id))

const historyOf = (records: HistoryItem[]) =>
  new DatedHistory(records, ({ occurredAt }) => occurredAt, 'UTC', now, formatting)
const foldedDays = {
  pastWeeksLabel: 'Weeks',
  olderMonthsLabel: 'Months',
  itemKey: ({ id }: HistoryItem) => id,
  collapseDays: true,
  lazy: true,
}

const idsIn = (wrapper: { findAll(selector: string): { text(): string }[] }) =>
  wrapper.findAll('i').map((element) => Number(element.text()))

// Some tests switch to fake timers; a failing one would otherwise leave them to the next.
afterEach(() => {
  vi.useRealTimers()
})

// An empty list is not yet known while the read is under way, nor after it failed, so both must
// still show their text despite `hideEmpty`.
it('hides itself only once it is known to be empty', async () => {
  const empty = mountWithApp(RecordHistory, { props: { ...shared, read: async () => page(), hideEmpty: true } })
  expect(empty.text()).toContain('common.loading')
  await flushPromises()
  expect(empty.find('section').exists()).toBe(false)

  const failing = mountWithApp(RecordHistory, {
    props: { ...shared, read: () => Promise.reject(new Error()), hideEmpty: true },
  })
  await flushPromises()
  expect(failing.text()).toContain('historySearch.failed')
})

it('previews the newest records without a way to search or read on', async () => {
  // One more record than the limit, spread over months and years, so that any grouping would have
  // something to fold.
  const records = [record(5, '2024-03-20'), record(4, '2024-02-01'), record(3, '2023-12-24'), record(2, '2023-01-01')]
  const preview = mountWithApp(RecordHistory, {
    props: { ...shared, read: async () => page(...records), previewLimit: 3 },
    slots: { item },
  })
  await flushPromises()
  expect(idsIn(preview)).toEqual([5, 4, 3])
  expect(preview.find('button, summary').exists()).toBe(false)
})

it('reads a week to its end once it is opened, and nothing beyond', async () => {
  const days = ['2024-03-20', '2024-03-07', '2024-03-06', '2024-03-05', '2024-02-27', '2024-02-26']
  // Pages of two, with the index of the next record as cursor: the first read gives 0 and 1,
  // `before: '2'` gives 2 and 3.
  const read = vi.fn(async ({ before = '0' }: { before?: string | undefined }) => {
    const start = Number(before)
    const items = days.slice(start, start + 2).map((day, index) => record(start + index, day))
    return { items, total: days.length, next: start + 2 < days.length ? String(start + 2) : null }
  })
  const history = mountWithApp(RecordHistory, { props: { ...shared, read }, slots: { item } })
  await flushPromises()
  // Record 1 was read as well, but lies in a week that is still folded.
  expect(idsIn(history)).toEqual([0])
  const week = history.get<HTMLDetailsElement>('details')
  week.element.open = true
  // The state is set and the event sent by hand, in place of a click on the summary.
  await week.trigger('toggle')
  await flushPromises()
  expect(idsIn(history)).toEqual([0, 1, 2, 3])
  // One read for the start and two for the week. The last brings 4 and 5, which belong to an
  // earlier week and stay out of the list.
  expect(read).toHaveBeenCalledTimes(3)
})

it('says how far back a search looked, and goes on from there', async () => {
  vi.useFakeTimers()
  const read = vi.fn(async ({ q, includeOlder }: HistorySearchQuery) => {
    // Browsing finds one record, a search finds none at first, and only a search with
    // `includeOlder` finds the one from 2022.
    const items = !q ? [record(9, '2024-03-20')] : includeOlder ? [record(1, '2022-01-01')] : []
    return { items, total: q ? items.length : 400, next: null }
  })
  const history = mountWithApp(RecordHistory, { props: { ...shared, read }, slots: { item } })
  // Lets the first read settle without moving the clock.
  await vi.advanceTimersByTimeAsync(0)
  await history.get('button').trigger('click')
  await history.get('input').setValue('soup')
  // Longer than the pause that the search waits for after typing.
  await vi.advanceTimersByTimeAsync(500)
  expect(history.text()).toContain('historySearch.noRecentMatches')
  const goOn = history.findAll('button').find((button) => button.text() === 'historySearch.includeOlder')
  // A missing button skips the click, and the ids expected below then fail the test.
  await goOn?.trigger('click')
  await vi.advanceTimersByTimeAsync(500)
  expect(idsIn(history)).toEqual([1])
  expect(history.text()).not.toContain('historySearch.noRecentMatches')
})

it('lists the session of a link once, from the snapshot before it is read', async () => {
  const target = record(1, '2023-05-05')
  // Replaced once the session is asked for by its record, so that the test decides when that read
  // is answered.
  let answer: (page: HistoryPage<HistoryItem>) => void = () => {}
  const history = mountWithApp(SessionHistory, {
    props: {
      ...shared,
      read: ({ record: wanted }) =>
        wanted ? new Promise((resolve) => (answer = resolve)) : Promise.resolve(page(record(5, '2024-03-20'))),
      sessions: [target],
      targetSession: '1',
    },
    slots: { item },
  })
  await flushPromises()
  // The session comes from `sessions` here, as its own read is still open.
  expect(idsIn(history)).toEqual([5, 1])
  answer(page(target))
  await flushPromises()
  // The answer holds the same record, which must take the place of the snapshot and not join it.
  expect(idsIn(history)).toEqual([5, 1])
})

it('opens days by their rule until the person decides, and again for another record to reveal', async () => {
  // Builds a new object with equal records on each call, so passing it again looks like a fresh
  // read.
  const history = () => historyOf(['2024-03-20', '2024-03-18', '2024-01-05'].map((day, id) => record(id, day)))
  const groups = mountWithApp(DatedHistoryGroups<HistoryItem>, {
    props: { ...foldedDays, history: history(), dayIsOpen: ({ key }: { key: string }) => key === '2024-03-18' },
    slots: { item },
  })
  expect(idsIn(groups)).toEqual([1])
  const [today, monday] = groups.findAll<HTMLDetailsElement>('details')
  for (const day of [today, monday]) {
    if (!day) throw new Error('A day is missing.')
    // Today is opened and Monday closed, the opposite of what the rule says for both.
    day.element.open = !day.element.open
    await day.trigger('toggle')
  }
  expect(idsIn(groups)).toEqual([0])
  await groups.setProps({ history: history() })
  // New data alone does not undo what the person chose.
  expect(idsIn(groups)).toEqual([0])
  await groups.setProps({ earlierRevealKey: 'another' })
  // Another key to reveal drops those choices, and the rule opens Monday alone again.
  expect(idsIn(groups)).toEqual([1])
  await groups.setProps({ lazy: false })
  // Without `lazy`, closed days hold their records too, so all three are found whatever is open.
  expect(idsIn(groups)).toEqual([0, 1, 2])
})

it('builds a long history from the top on, so that nothing moves that is already there', async () => {
  vi.useFakeTimers()
  const days = ['2024-03-20', '2024-03-18', '2024-03-05', '2024-01-05']
  // 25 records for each day: ids 0 to 24 fall on the first, id 30 on the second.
  const records = Array.from({ length: 100 }, (_, id) => record(id, days[Math.floor(id / 25)] ?? ''))
  const groups = mountWithApp(DatedHistoryGroups<HistoryItem>, {
    props: {
      ...foldedDays,
      history: historyOf(records),
      dayIsOpen: () => true,
      groupIsOpen: () => true,
      gradual: true,
    },
    slots: { item },
  })
  const built = [groups.text()]
  expect(idsIn(groups).length).toBeLessThan(20)
  // The limit on snapshots lets a build that stalls fail the test instead of running on forever.
  while (idsIn(groups).length < 100 && built.length < 100) {
    await vi.advanceTimersByTimeAsync(100)
    built.push(groups.text())
  }
  expect(idsIn(groups)).toEqual(records.map(({ id }) => id))
  const whole = groups.text()
  // Each snapshot has to be a beginning of the final text; something inserted further up would
  // break that.
  expect(built.filter((text) => !whole.startsWith(text))).toEqual([])
})
