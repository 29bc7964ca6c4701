import { z } from 'zod'
import { PlanItemEventSchema, PlanItemStateSchema, PlanTrainingSessionsSchema } from '@/contract/sync/planItemEvent'
import { PlanCommandSchema, PlanDeleteCommandSchema } from '@/contract/workouts/planCommand'
import { isEnduranceItem } from '../endurance/training/plannedSessions'
import { type Endpoint, read, write } from '../http/endpoint'
import { applyPlanItemEvent } from './planItemEvents'
import { planTrainingSessions } from './plannedRecording'
import { PlannedSessionsSchema, removePlanned, savePlan } from './sessionPlans'

const planItemEvent: Endpoint = {
  file: 'companion_plan_item_event.php',
  post: write({
    request: PlanItemEventSchema,
    answer: PlanItemStateSchema,
    domains: [],
    clientId: (event) => event.clientMutationId,
    run(workspace, event, _service, alsoChanges) {
      const state = applyPlanItemEvent(workspace, event)
      if (event.trainingRecording) alsoChanges(workspace.account, { domains: ['movement', 'recovery'] })
      // A sport's progress and its programme count what was skipped or only ticked off.
      else if (isEnduranceItem(workspace, Number(event.planItemId)))
        alsoChanges(workspace.account, { domains: ['movement'] })
      return state
    },
  }),
}

const trainingSessions: Endpoint = {
  file: 'plan-training-sessions.php',
  get: read({
    query: z.object({ planItemId: z.coerce.number().int().positive(), wholeDay: z.stringbool().default(false) }),
    answer: PlanTrainingSessionsSchema,
    run: planTrainingSessions,
  }),
}

const sessionPlan: Endpoint = {
  file: 'exercise-session-plan.php',
  post: write({
    request: PlanCommandSchema,
    answer: PlannedSessionsSchema,
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: savePlan,
  }),
}

const sessionPlanRemoval: Endpoint = {
  file: 'exercise-session-plan-remove.php',
  post: write({
    request: PlanDeleteCommandSchema,
    answer: z.null(),
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: removePlanned,
  }),
}

export const planEndpoints: readonly Endpoint[] = [planItemEvent, trainingSessions, sessionPlan, sessionPlanRemoval]
