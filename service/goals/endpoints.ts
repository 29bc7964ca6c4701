import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { changeGoalStatus } from './goals'

export const goalEndpoints: readonly Endpoint[] = [
  // The movement read lists the races that are still being worked towards.
  answering(operations.setGoalStatus, {
    domains: ['movement'],
    run: (workspace, command) => changeGoalStatus(workspace, command),
  }),
]
