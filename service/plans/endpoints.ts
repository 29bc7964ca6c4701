import { operations } from '@/contract/operations/operations'
import { isEnduranceItem } from '../endurance/training/plannedSessions'
import { answering, type Endpoint } from '../http/endpoint'
import { applyPlanItemEvent } from './planItemEvents'
import { planTrainingSessions } from './plannedRecording'
import { removePlanned, savePlan } from './sessionPlans'

export const planEndpoints: readonly Endpoint[] = [
  answering(operations.appendPlanItemEvent, {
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
  answering(operations.loadPlanTrainingSessions, planTrainingSessions),
  answering(operations.planExerciseSession, {
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: savePlan,
  }),
  answering(operations.removeExerciseSessionPlan, {
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: removePlanned,
  }),
]
