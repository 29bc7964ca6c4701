/*
 * Four reads of sleep: an overview, a history, a timeline of chosen records and a paged archive.
 * The first three pass their query to the health area, while the archive pages through the general
 * observations and picks out the sleep among them.
 */
import { z } from 'zod'
import { SleepArchivePageSchema } from '@/contract/reads/historyPage'
import { HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { SleepHistorySchema, SleepModelSchema, SleepTimelineSchema } from '@/contract/reads/sleep'
import { type Endpoint, read } from '../http/endpoint'
import { observations } from '../health/observations'
import { sleepHistory, sleepOverview, sleepTimeline, toSleepEntry } from '../health/sleepReads'
import { historyAddress, historyPage } from '../records/historyPage'

const recordId = z.coerce.number().int().positive()
/**
 * Reads "12,15" as [12, 15]. Each part must be a positive whole number, so "12,x" fails, and so
 * does an empty text, which becomes [0].
 */
const recordIds = z
  .string()
  .transform((ids) => ids.split(',').map(Number))
  .pipe(z.array(z.int().positive()))

export const sleepOverviewRead: Endpoint = {
  file: 'sleep-overview.php',
  get: read({ answer: SleepModelSchema, run: (workspace) => sleepOverview(workspace) }),
}

export const sleepHistoryRead: Endpoint = {
  file: 'sleep-history.php',
  get: read({
    query: z.object({ before: recordId.optional() }),
    answer: SleepHistorySchema,
    // Without before, the history is asked for with no bound.
    run: (workspace, { before }) => sleepHistory(workspace, before),
  }),
}

export const sleepTimelineRead: Endpoint = {
  file: 'sleep-timeline.php',
  get: read({
    query: z.object({ records: recordIds }),
    answer: SleepTimelineSchema,
    run: (workspace, { records }) => sleepTimeline(workspace, records),
  }),
}

export const sleepArchive: Endpoint = {
  file: 'sleep-archive.php',
  get: read({
    query: HistoryQuerySchema.extend(historyAddress),
    answer: SleepArchivePageSchema,
    // Observations hold other measurements too, so the filter keeps those with sleep details.
    run: (workspace, query) =>
      historyPage(
        workspace,
        observations,
        query,
        ({ body }) => body.data.details?.sleep !== undefined,
        ({ id, at, body }) => {
          const recording = body.data.details?.sleep
          // The filter has already asked for sleep details; this check lets the type follow and
          // stops loudly if the two ever part.
          if (!recording) throw new Error(`The record ${id} is no sleep`)
          return { id, occurredAt: at, entry: toSleepEntry({ id, recording }) }
        },
      ),
  }),
}
