import type { TimelineEntry } from '@/contract/reads/timeline'
import { latestDistinctUpdates } from './latestDistinctUpdates'

const mostShown = 4

/** The updates that the home screen names. */
export const recentUpdates = (timeline: readonly TimelineEntry[]): TimelineEntry[] =>
  latestDistinctUpdates(timeline, (entry) => entry, mostShown)
