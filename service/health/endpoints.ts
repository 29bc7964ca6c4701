import { z } from 'zod'
import { EnergyHistorySchema } from '@/contract/reads/energyHistory'
import { SleepArchivePageSchema } from '@/contract/reads/historyPage'
import { HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { SleepHistorySchema, SleepModelSchema, SleepTimelineSchema } from '@/contract/reads/sleep'
import { idInAddress } from '../http/address'
import { type Endpoint, read } from '../http/endpoint'
import { historyAddress } from '../records/historyPage'
import { energyHistory, keepTodaysEstimate } from './dailyEnergy'
import { sleepArchivePage, sleepHistory, sleepOverview, sleepTimeline } from './sleepReads'

const recordIds = z
  .string()
  .transform((ids) => ids.split(',').map(Number))
  .pipe(z.array(z.int().positive()))

const sleepOverviewRead: Endpoint = {
  file: 'sleep-overview.php',
  get: read({ answer: SleepModelSchema, run: (workspace) => sleepOverview(workspace) }),
}

const sleepHistoryRead: Endpoint = {
  file: 'sleep-history.php',
  get: read({
    query: z.object({ before: idInAddress.optional() }),
    answer: SleepHistorySchema,
    run: (workspace, { before }) => sleepHistory(workspace, before),
  }),
}

const sleepTimelineRead: Endpoint = {
  file: 'sleep-timeline.php',
  get: read({
    query: z.object({ records: recordIds }),
    answer: SleepTimelineSchema,
    run: (workspace, { records }) => sleepTimeline(workspace, records),
  }),
}

const sleepArchive: Endpoint = {
  file: 'sleep-archive.php',
  get: read({
    query: HistoryQuerySchema.extend(historyAddress),
    answer: SleepArchivePageSchema,
    run: sleepArchivePage,
  }),
}

const energyHistoryRead: Endpoint = {
  file: 'energy-history.php',
  get: read({
    answer: EnergyHistorySchema,
    run(workspace) {
      // The app asks for the earlier days once it has a score for today.
      keepTodaysEstimate(workspace)
      return energyHistory(workspace)
    },
  }),
}

export const healthEndpoints: readonly Endpoint[] = [
  sleepOverviewRead,
  sleepHistoryRead,
  sleepTimelineRead,
  sleepArchive,
  energyHistoryRead,
]
