/*
 * Answers the two cycle operations: loading gives the `whole` history, and saving runs
 * `changeCycle` under the request's own `requestId`.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { changeCycle } from './cycleCommands'
import { cycleRead } from './cycleRead'

export const cycleEndpoints: readonly Endpoint[] = [
  answering(operations.loadCycle, (workspace) => cycleRead(workspace, 'whole')),
  answering(operations.saveCycle, { domains: [], clientId: ({ data }) => data.requestId, run: changeCycle }),
]
