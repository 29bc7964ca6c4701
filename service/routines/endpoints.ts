import { RoutineCommandSchema } from '@/contract/workouts/routine'
import { RoutineCommandResultSchema, RoutinePageSchema } from '@/contract/workouts/routinePage'
import { type Endpoint, read, write } from '../http/endpoint'
import { routinePage, RoutineQuerySchema } from './routinePage'
import { applyRoutineCommand } from './savedRoutines'

const routines: Endpoint = {
  file: 'routines.php',
  get: read({ query: RoutineQuerySchema, answer: RoutinePageSchema, run: routinePage }),
  post: write({
    request: RoutineCommandSchema,
    answer: RoutineCommandResultSchema,
    domains: [],
    clientId: ({ requestId }) => requestId,
    run: applyRoutineCommand,
  }),
}

export const routineEndpoints: readonly Endpoint[] = [routines]
