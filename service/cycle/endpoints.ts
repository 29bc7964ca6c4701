import { CycleCommandSchema, CycleReadSchema } from '@/contract/records/cycle'
import { type Endpoint, read, write } from '../http/endpoint'
import { changeCycle } from './cycleCommands'
import { cycleRead } from './cycleRead'

const answer = CycleReadSchema.nullable()

const cycleTracking: Endpoint = {
  file: 'cycle-tracking.php',
  get: read({ answer, run: (workspace) => cycleRead(workspace, 'whole') }),
  post: write({
    request: CycleCommandSchema,
    answer,
    domains: [],
    clientId: ({ data }) => data.requestId,
    run: changeCycle,
  }),
}

export const cycleEndpoints: readonly Endpoint[] = [cycleTracking]
