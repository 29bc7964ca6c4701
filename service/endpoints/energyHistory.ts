/*
 * Serves the energy history of the workspace, which takes no query and is worked out in the health
 * area.
 */
import { EnergyHistorySchema } from '@/contract/reads/energyHistory'
import { type Endpoint, read } from '../http/endpoint'
import { energyHistory } from '../health/dailyEnergy'

export const energyHistoryRead: Endpoint = {
  file: 'energy-history.php',
  get: read({ answer: EnergyHistorySchema, run: (workspace) => energyHistory(workspace) }),
}
