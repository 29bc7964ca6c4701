import { PlanItemEventSchema, PlanItemStateSchema } from '@/contract/sync/planItemEvent'
import { type Endpoint, write } from '../http/endpoint'
import { applyPlanItemEvent } from './planItemEvents'

const planItemEvent: Endpoint = {
  file: 'companion_plan_item_event.php',
  post: write({
    request: PlanItemEventSchema,
    answer: PlanItemStateSchema,
    domains: [],
    clientId: (event) => event.clientMutationId,
    run: applyPlanItemEvent,
  }),
}

export const planEndpoints: readonly Endpoint[] = [planItemEvent]
