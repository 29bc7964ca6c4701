/*
 * Ties the endurance operations of the contract to the functions that answer them, handing each
 * the workspace and the parts of the input it needs. The endpoints of single activities are
 * appended, so that one list covers both.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { activityEndpoints } from './activity/endpoints'
import { enduranceHistory } from './enduranceActivities'
import { enduranceProgress } from './enduranceProgress'
import { changeEnduranceProgramme } from './training/enduranceProgramme'
import { enduranceTraining } from './training/enduranceTraining'

export const enduranceEndpoints: readonly Endpoint[] = [
  answering(operations.loadEnduranceTraining, (workspace, { sport, after }) =>
    enduranceTraining(workspace, sport, after),
  ),
  answering(operations.changeEnduranceProgramme, {
    domains: ['movement'],
    // The request's own id serves as the client id of the change.
    clientId: ({ requestId }) => requestId,
    run: changeEnduranceProgramme,
  }),
  answering(operations.loadEnduranceProgress, (workspace, { sport, weeks }) =>
    enduranceProgress(workspace, sport, weeks),
  ),
  answering(operations.loadEnduranceHistory, (workspace, query) => enduranceHistory(workspace, query.sport, query)),
  answering(operations.loadEnduranceActivities, (workspace, { sport, before }) => {
    // Only the sport and the cursor are passed on, so this read gives the same rows as the history
    // without its other filters.
    const { items, next } = enduranceHistory(workspace, sport, { before })
    return { sport, activities: items, next }
  }),
  ...activityEndpoints,
]
