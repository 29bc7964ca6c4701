/*
 * Defines the filters of the timeline, their form as query parameters and the page that comes
 * back. A TimelineQuery holds its lists as arrays, and timelineQueryParams joins them with commas.
 */
import { z } from 'zod'
import {
  TimelineChangeAction,
  TimelineEntityType,
  timelineChangeActions,
  timelineEntityTypes,
} from '@/contract/records/timelineEntity'
import { text, trimmed } from '@/contract/records/textFormats'
import { RecordSourceType } from '@/contract/records/vocabulary'
import { toQueryParams } from './queryParams'
import { TimelineEntrySchema, timelineFilterCategories } from './timeline'

const entryKey = text(1, 120).optional()

/**
 * The caps equal the number of known values, so naming each once fits. Duplicates are not removed
 * and use up the same allowance.
 */
export const TimelineQuerySchema = z.object({
  q: trimmed(0, 200).optional(),
  actions: z.array(z.enum(TimelineChangeAction)).max(timelineChangeActions.length).optional(),
  types: z.array(z.enum(TimelineEntityType)).max(timelineEntityTypes.length).optional(),
  source: z.enum(RecordSourceType).optional(),
  category: z.enum(timelineFilterCategories).optional(),
  entry: entryKey,
  record: entryKey,
  /** The last entry of the page before. */
  before: entryKey,
})
export type TimelineQuery = z.infer<typeof TimelineQuerySchema>

/**
 * The result is not valid input for TimelineQuerySchema as it stands: 'meal,training' has to be
 * split into an array first. An empty list joins to an empty text, which is left out of the
 * parameters.
 */
export const timelineQueryParams = (query: TimelineQuery): Record<string, string> =>
  toQueryParams({
    q: query.q,
    source: query.source,
    category: query.category,
    entry: query.entry,
    record: query.record,
    before: query.before,
    actions: query.actions?.join(','),
    types: query.types?.join(','),
  })

/**
 * hasMore tells whether another page exists; its query passes the last entry of this page as
 * before.
 */
export const TimelinePageSchema = z.object({
  entries: z.array(TimelineEntrySchema).max(200),
  hasMore: z.boolean(),
})
export type TimelinePage = z.infer<typeof TimelinePageSchema>
