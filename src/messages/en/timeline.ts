import type { MessageTree } from '../messageTree'

export const timeline = {
  category: 'Category',
  truncated: 'Older entries are not shown. Narrow the search or choose a category to find them.',
  filter: 'Filter entries',
  highlights: 'Highlights',
  search: 'Search timeline',
  searchPlaceholder: 'Search entries',
  filters: 'Filters',
  clear: 'Clear filters',
  entryCount: '{count} entry | {count} entries',
  pastWeeks: 'Past weeks',
  olderMonths: 'Earlier months',
  noMatch: 'No matching entries',
  noMatchHint: 'Try another word or clear the filters.',
} satisfies MessageTree
