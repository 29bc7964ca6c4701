/*
 * Describes the requests for sleep, energy and the cycle. The answers keep the default check by
 * their schemas, and none is reshaped by a `result`. Reading and saving the cycle both allow null
 * as an answer, so callers must handle it after a save too.
 */
import { z } from 'zod'
import { EnergyHistorySchema } from '@/contract/reads/energyHistory'
import { SleepArchivePageSchema } from '@/contract/reads/historyPage'
import { type HistoryQuery, HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { toQueryParams } from '@/contract/reads/queryParams'
import { SleepHistorySchema, SleepModelSchema, SleepTimelineSchema } from '@/contract/reads/sleep'
import { type CycleCommand, CycleCommandSchema, CycleReadSchema } from '@/contract/records/cycle'
import { historyAddress, idInAddress, type RecordId } from './address'
import { reads, writes } from './operation'

/**
 * Reads `12,7` as [12, 7], keeping order and duplicates. The numbers are checked after the split,
 * so a part that is no number becomes NaN and is refused, and an empty part becomes 0 and is
 * refused as well.
 */
const recordIds = z
  .string()
  .transform((ids) => ids.split(',').map(Number))
  .pipe(z.array(z.int().positive()))

/** Sleep, energy and the cycle. */
export const healthOperations = {
  loadSleepOverview: reads('sleep-overview.php', { answer: SleepModelSchema }),
  loadSleepHistory: reads('sleep-history.php', {
    query: z.object({ before: idInAddress.optional() }),
    answer: SleepHistorySchema,
    ask: (before?: string) => toQueryParams({ before }),
  }),
  loadSleepTimeline: reads('sleep-timeline.php', {
    query: z.object({ records: recordIds }),
    answer: SleepTimelineSchema,
    // The counterpart of `recordIds`. An empty list joins to empty text, which that schema
    // refuses, so callers need at least one id.
    ask: (ids: readonly RecordId[]) => ({ records: ids.join(',') }),
  }),
  loadSleepArchive: reads('sleep-archive.php', {
    query: HistoryQuerySchema.extend(historyAddress),
    answer: SleepArchivePageSchema,
    // Parses first, so an unsuitable query throws here.
    ask: (query: HistoryQuery) => toQueryParams(HistoryQuerySchema.parse(query)),
  }),
  loadEnergyHistory: reads('energy-history.php', { answer: EnergyHistorySchema }),

  loadCycle: reads('cycle-tracking.php', { answer: CycleReadSchema.nullable() }),
  saveCycle: writes('cycle-tracking.php', {
    request: CycleCommandSchema,
    answer: CycleReadSchema.nullable(),
    // An invalid command throws before it becomes a body.
    ask: (command: CycleCommand) => CycleCommandSchema.parse(command),
  }),
}
