/*
 * Connects the sleep and energy operations of the contract to the functions that answer them from
 * a workspace. Loading the energy history also writes, the others just pass on their parameters.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { energyHistory, keepTodaysEstimate } from './dailyEnergy'
import { sleepArchivePage, sleepHistory, sleepOverview, sleepTimeline } from './sleepReads'

export const healthEndpoints: readonly Endpoint[] = [
  answering(operations.loadSleepOverview, (workspace) => sleepOverview(workspace)),
  answering(operations.loadSleepHistory, (workspace, { before }) => sleepHistory(workspace, before)),
  answering(operations.loadSleepTimeline, (workspace, { records }) => sleepTimeline(workspace, records)),
  answering(operations.loadSleepArchive, sleepArchivePage),
  answering(operations.loadEnergyHistory, (workspace) => {
    // The app asks for the earlier days once it has a score for today.
    keepTodaysEstimate(workspace)
    // Has to come after the estimate is kept, or the first answer of a day would lack today.
    return energyHistory(workspace)
  }),
]
