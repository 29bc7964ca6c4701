/*
 * Defines the two calls that work on records of any kind: reading a page of the timeline and
 * removing one thing from it. Lists travel in the address as one text joined by commas and are
 * split before `TimelineQuerySchema` checks them. A removal names its target by a `kind`, which
 * decides the ids that must come with it.
 */
import { z } from 'zod'
import {
  type TimelineQuery,
  TimelinePageSchema,
  timelineQueryParams,
  TimelineQuerySchema,
} from '@/contract/reads/timelineQuery'
import {
  type RecordRemovalCommand,
  RecordRemovalResultSchema,
  type RecordRemovalTarget,
} from '@/contract/records/recordRemoval'
import { parseQuickly } from '@/contract/sync/parseQuickly'
import { withSourceApps } from './address'
import { reads, writes } from './operation'

const id = z.int().positive()
/**
 * 'a,b' becomes ['a', 'b'], and a missing parameter stays undefined.
 */
const list = z
  .string()
  .transform((text) => text.split(','))
  .optional()

/** The app's ids are texts, the server's are numbers. */
function removalTarget(target: RecordRemovalTarget): Record<string, string | number> {
  // Copies just the ids that belong to the kind. An exercise with recordId '12' and instanceId '3'
  // is sent with 12 and 3; a text that is no number becomes NaN, which `id` refuses. A new kind
  // needs a case here and an object in the union of `removeRecord`.
  switch (target.kind) {
    case 'record':
      return { kind: target.kind, recordId: Number(target.recordId) }
    case 'exercise':
      return { kind: target.kind, recordId: Number(target.recordId), instanceId: Number(target.instanceId) }
    case 'activity':
      return { kind: target.kind, activityId: Number(target.activityId) }
    case 'planItem':
      return { kind: target.kind, planItemId: Number(target.planItemId) }
  }
}

type RemovalRequest = Pick<RecordRemovalCommand, 'target'> & Partial<Pick<RecordRemovalCommand, 'preview'>>

/** What concerns a record of any kind. */
export const recordOperations = {
  loadTimeline: reads('companion_timeline.php', {
    query: z.object({ ...TimelineQuerySchema.shape, actions: list, types: list }).pipe(TimelineQuerySchema),
    answer: TimelinePageSchema,
    // The query is parsed first, so an invalid one throws before any parameters are made from it.
    ask: (query: TimelineQuery) => ({ ...timelineQueryParams(TimelineQuerySchema.parse(query)), ...withSourceApps }),
    checked: parseQuickly,
  }),
  /** With `preview`, tells what the removal would do and removes nothing. */
  removeRecord: writes('record_removal.php', {
    request: z.object({
      target: z.discriminatedUnion('kind', [
        z.object({ kind: z.literal('record'), recordId: id }),
        z.object({ kind: z.literal('exercise'), recordId: id, instanceId: id }),
        z.object({ kind: z.literal('activity'), activityId: id }),
        z.object({ kind: z.literal('planItem'), planItemId: id }),
      ]),
      preview: z.boolean().optional(),
    }),
    // A later server may tell more about a removal than this app knows.
    answer: RecordRemovalResultSchema.strip(),
    // Spreading false adds nothing, so `preview` is sent only when it is true; false and missing
    // give the same request.
    ask: ({ target, preview }: RemovalRequest) => ({
      target: removalTarget(target),
      ...(preview === true && { preview }),
    }),
  }),
}
