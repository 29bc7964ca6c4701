/*
 * Checks the timeline's search and filters against English messages and three small entries. The
 * first test covers how typed words lead to actions and entity types, the second how a query picks
 * from saved entries.
 */
import { beforeAll, expect, it } from 'vitest'
import type { TimelineEntry } from '@/contract/reads/timeline'
import type { TimelineQuery } from '@/contract/reads/timelineQuery'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { filterTimelineEntries } from './useTimelineEntries'
import { matchActivityFilters } from './useTimelineFilters'
import { timelineEntry } from '@tests/support/timelineEntryFixture'

// The matching compares translated names, so the messages must be loaded before the first test.
beforeAll(() => loadLocaleMessages('en'))

it('finds actions and sorts of record by the names that the person reads', () => {
  expect(matchActivityFilters('  ', text)).toEqual({ actions: [], entityTypes: [] })
  expect(matchActivityFilters('PLANS AND', text).actions).toEqual(['target_change', 'plan_change'])
  // Types are found through the names of their categories, not through their codes: daily_intake
  // itself doesn't contain the word.
  expect(matchActivityFilters('medication', text).entityTypes).toEqual(['daily_intake'])
  expect(matchActivityFilters('mindful', text).entityTypes).toEqual(['training'])
  expect(matchActivityFilters('removed', text)).toEqual({ actions: ['retract'], entityTypes: [] })
})

it('filters the saved entries as the service would', () => {
  // The id is spread last, so the fields can't replace it.
  const entry = (id: string, fields: Partial<TimelineEntry>) =>
    timelineEntry({ category: 'plans', entityType: 'goal', ...fields, id })
  const source = { type: 'document', label: 'Lab report', quote: null, reason: null } as const
  const entries = [
    entry('1', { entityType: 'milestone', afterData: { title: 'First Run' } }),
    entry('2', { category: 'medication', entityType: 'daily_intake', recordId: '7' }),
    entry('3', { category: 'measurements', entityType: 'observation', source }),
  ]
  // Only the third entry gets a title, which lets the last search below show that titles are
  // searched too.
  const titleOf = ({ id }: TimelineEntry) => (id === '3' ? 'Body weight · 62 kg' : '')
  const found = (query: TimelineQuery) => filterTimelineEntries(entries, query, titleOf).map(({ id }) => id)
  expect(found({})).toEqual(['1', '2', '3'])
  expect(found({ category: 'highlights' })).toEqual(['1'])
  // The third entry fits the category but comes from a document, and both conditions must hold.
  expect(found({ category: 'measurements', source: 'conversation' })).toEqual([])
  expect(found({ record: '7' })).toEqual(['2'])
  expect(found({ entry: '3', source: 'document' })).toEqual(['3'])
  expect(found({ q: ' first run ' })).toEqual(['1'])
  // The category isn't part of the searched text, so the match has to come from the types given.
  expect(found({ q: 'medication', types: ['daily_intake'] })).toEqual(['2'])
  expect(found({ q: 'lab' })).toEqual(['3'])
  expect(found({ q: 'body weight' })).toEqual(['3'])
})
