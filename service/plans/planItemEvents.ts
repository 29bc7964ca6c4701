import {
  type PlanItemEvent,
  PlanItemEventType,
  type PlanItemState,
  planItemStatusFromEvent,
} from '@/contract/sync/planItemEvent'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { trainings } from '../movement/trainings'
import { notOffered, Refusal } from '../http/refusal'
import type { Workspace } from '../storage/workspace'
import { isKeptYear } from '../storage/years'
import { planItemKind, planKind } from './plans'

export function applyPlanItemEvent(workspace: Workspace, event: PlanItemEvent): PlanItemState {
  const stored = workspace.get(planItemKind, Number(event.planItemId))
  if (!stored) throw new Refusal(404, 'This plan item no longer exists.')
  const item = stored.body
  if (item.stateVersion !== event.expectedStateVersion) throw new Refusal(409, 'This plan item was changed elsewhere.')
  const restores = event.eventType === PlanItemEventType.Restored
  if (restores !== (item.status === PlanItemStatus.Cancelled)) {
    throw new Refusal(422, restores ? 'Only a cancelled item can be restored.' : 'This plan item was cancelled.')
  }
  if (!restores && event.eventType !== PlanItemEventType.Cancelled && !item.confirmationEligible) {
    throw new Refusal(422, 'This plan item can’t be confirmed.')
  }
  // Recording a training comes with a later version; completed without its sets, they would be lost.
  if (event.trainingRecording) throw notOffered()
  const recordId = event.trainingSessionRecordId
  if (recordId !== undefined && !trainings.find(workspace, Number(recordId))) {
    throw new Refusal(404, 'This session no longer exists.')
  }
  // A device whose clock has gone wrong still means the tick: refused, it would be dropped.
  const occurredAt = isKeptYear(event.occurredAt) ? event.occurredAt : workspace.now.toISOString()
  const { status, completedAt } = planItemStatusFromEvent({ ...event, occurredAt })
  const changed = {
    ...item,
    status,
    completedAt,
    stateVersion: item.stateVersion + 1,
    confirmationEligible: status !== PlanItemStatus.Cancelled && (restores || item.confirmationEligible),
    outcomeRecordIds: recordId === undefined ? [] : [recordId],
  }
  workspace.save(planItemKind, stored.id, changed)
  const freshness = workspace.get(planKind, item.planId)?.body.freshness
  return {
    contractVersion: 1,
    planItemId: event.planItemId,
    status,
    completedAt,
    stateVersion: changed.stateVersion,
    confirmation: { actor: 'you', channel: event.channel, recordedAt: workspace.now.toISOString() },
    planRevisionState: freshness === 'superseded' ? 'superseded' : 'current',
  }
}
