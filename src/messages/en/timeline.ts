/*
 * English texts for a searchable, filterable list of past entries, read by dotted key through
 * `readMessage`.
 */
import type { MessageTree } from '../messageTree'

/**
 * `entryCount` has a form for one and a form for more, so 0 reads "0 entries". `truncated` needs
 * both `count` and `date`, since a missing value leaves a gap in the sentence.
 */
export const timeline = {
  category: 'Category',
  truncated: 'These are the latest {count}, back to {date}.',
  filter: 'Filter entries',
  highlights: 'Highlights',
  search: 'Search timeline',
  searchPlaceholder: 'Search entries',
  filters: 'Filters',
  clear: 'Clear filters',
  entryCount: '{count} entry | {count} entries',
  entryCountSoFar: 'At least {count}',
  undoOrder: 'If an entry was changed several times, undo its latest change first.',
  pastWeeks: 'Past weeks',
  olderMonths: 'Earlier months',
  noSavedMatch: 'None of the latest {count} entries, which are saved on this device, matches.',
  noMatch: 'No matching entries',
  noMatchHint: 'Try another word or clear the filters.',
} satisfies MessageTree
