/*
 * Applies one event, such as completing, cancelling or restoring, to a stored plan item. The event
 * is first checked against the item's version and status, then a session is recorded or looked up
 * if it brings one. After the item is saved, the links between sessions and item are brought into
 * line and the series is continued. The answer carries the new version, which the next event has
 * to name.
 */
import {
  type PlanItemEvent,
  PlanItemEventType,
  type PlanItemState,
  planItemStatusFromEvent,
} from '@/contract/sync/planItemEvent'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { linkToPlanItem, trainings } from '../movement/trainings'
import { Refusal } from '../http/refusal'
import { refusalFor } from '../wording/refusalFor'
import { takeBackAsPlanned } from '../records/recordRemoval'
import type { Workspace } from '../storage/workspace'
import { isKeptYear } from '../storage/years'
import { changedElsewhere, existingPlanItem, recordPlannedTraining } from './plannedRecording'
import { planItemKind, planKind } from './plans'
import { continueSeries } from './sessionPlans'

export function applyPlanItemEvent(workspace: Workspace, event: PlanItemEvent): PlanItemState {
  const stored = existingPlanItem(workspace, Number(event.planItemId))
  const item = stored.body
  // With the item at version 4, an event expecting 4 is applied and leaves 5; a second one that
  // still expects 4 is refused.
  if (item.stateVersion !== event.expectedStateVersion) throw changedElsewhere(workspace)
  const restores = event.eventType === PlanItemEventType.Restored
  // Restoring and being cancelled must go together: a cancelled item accepts nothing but a
  // restore, and any other item accepts anything but that.
  if (restores !== (item.status === PlanItemStatus.Cancelled)) {
    throw new Refusal(422, restores ? 'Only a cancelled item can be restored.' : 'This plan item was cancelled.')
  }
  // Cancelling stays possible for an item that can't be confirmed.
  if (!restores && event.eventType !== PlanItemEventType.Cancelled && !item.confirmationEligible) {
    throw refusalFor(workspace, 422, {
      en: 'This plan item can’t be confirmed.',
      de: 'Dieser Planeintrag lässt sich nicht bestätigen.',
    })
  }
  const recording = event.eventType === PlanItemEventType.Completed ? event.trainingRecording : undefined
  // A new recording takes precedence over the id of an existing session; with neither, the item
  // ends up with no session.
  const recordId = recording ? recordPlannedTraining(workspace, item, recording) : event.trainingSessionRecordId
  if (recordId !== undefined && !trainings.find(workspace, Number(recordId))) {
    throw refusalFor(workspace, 404, { en: 'This session no longer exists.', de: 'Diese Einheit gibt es nicht mehr.' })
  }
  // A device whose clock has gone wrong still means the tick: refused, it would be dropped.
  const occurredAt = isKeptYear(event.occurredAt) ? event.occurredAt : workspace.now.toISOString()
  const { status, completedAt } = planItemStatusFromEvent({ ...event, occurredAt })
  // Cancelling withdraws the right to confirm and restoring grants it again; other events leave it
  // as it was.
  const changed = {
    ...item,
    status,
    completedAt,
    stateVersion: item.stateVersion + 1,
    confirmationEligible: status !== PlanItemStatus.Cancelled && (restores || item.confirmationEligible),
    outcomeRecordIds: recordId === undefined ? [] : [recordId],
  }
  workspace.save(planItemKind, stored.id, changed)
  // Former sessions are unlinked before the new one is linked, so a session that is both ends up
  // linked. Unless the item is now completed, they are also taken back.
  for (const former of (item.outcomeRecordIds ?? []).map(Number)) {
    linkToPlanItem(workspace, former, undefined)
    if (status !== PlanItemStatus.Completed) takeBackAsPlanned(workspace, former)
  }
  if (recordId !== undefined) linkToPlanItem(workspace, Number(recordId), stored.id)
  continueSeries(workspace)
  // Read only after the series has been continued, so the answer reflects the plan as that step
  // left it.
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
