/*
 * Provides the English wording for searching past entries by text, activity and date range.
 */
import type { MessageTree } from '../messageTree'

/**
 * searchRecent spells out 100 in its text while noRecentMatches takes {count}, so a different
 * window size means editing the first string. In count, the singular stands before the pipe and
 * the plural after it.
 */
export const historySearch = {
  activity: 'Activity',
  apply: 'Apply filters',
  close: 'Close search',
  count: '{count} matching entry | {count} matching entries',
  failed: 'Your entries could not be loaded. Check your connection and try again.',
  from: 'From',
  includeOlder: 'Include older entries',
  invalidDates: 'The end date must be on or after the start date.',
  more: 'Show more',
  noRecentMatches: 'Nothing among the latest {count} entries',
  noMatches: 'No matching entries',
  reset: 'Clear filters',
  search: 'Search all entries',
  searchRecent: 'Search the latest 100 entries',
  through: 'Until',
} satisfies MessageTree
