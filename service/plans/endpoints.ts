/*
 * Binds the plan operations of the contract to the functions that carry them out, and names the
 * domains of data each one changes. Planning and removing a session always touch movement. For an
 * event on a plan item the domains depend on what happened, so they are worked out while it runs.
 */
import { operations } from '@/contract/operations/operations'
import { isEnduranceItem } from '../endurance/training/plannedSessions'
import { answering, type Endpoint } from '../http/endpoint'
import { applyPlanItemEvent } from './planItemEvents'
import { planTrainingSessions } from './plannedRecording'
import { planItemKind } from './plans'
import { removePlanned, savePlan } from './sessionPlans'

export const planEndpoints: readonly Endpoint[] = [
  answering(operations.appendPlanItemEvent, {
    domains: [],
    clientId: (event) => event.clientMutationId,
    run(workspace, event, _service, alsoChanges) {
      // What a tick has recorded goes with it.
      const wasRecorded = workspace.get(planItemKind, Number(event.planItemId))?.body.outcomeRecordIds?.length
      // Must come after the reading above, because it replaces the item's list of recorded
      // sessions.
      const state = applyPlanItemEvent(workspace, event)
      // Recording a session, or changing an item that had one, affects movement and recovery. An
      // endurance item without a recording affects movement alone, and other items report nothing
      // further.
      if (event.trainingRecording || wasRecorded) alsoChanges(workspace.account, { domains: ['movement', 'recovery'] })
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
