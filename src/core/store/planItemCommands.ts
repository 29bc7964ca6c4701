import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import {
  mergePlanItemState,
  type PlanItemEvent,
  type PlanItemState,
  planItemStatusFromEvent,
} from '@/contract/sync/planItemEvent'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { isChecked, markChecked } from '@/core/cache/checkedSnapshots'

/** Whether the item can be confirmed once it has the new status. */
export function confirmationEligibility(item: PlanItem, newStatus: PlanItemStatus): boolean {
  if (newStatus === PlanItemStatus.Cancelled) return false
  return item.status === PlanItemStatus.Cancelled || item.confirmationEligible
}

/**
 * Commands and answers have checks of their own, so a checked snapshot stays one. A tick is thus stored without the
 * snapshot's schemas, which may be out of reach.
 */
function withItem(snapshot: CompanionSnapshot, id: string, change: (item: PlanItem) => PlanItem): CompanionSnapshot {
  const changed = { ...snapshot, items: snapshot.items.map((item) => (item.id === id ? change(item) : item)) }
  return isChecked(snapshot) ? markChecked(changed) : changed
}

/** The snapshot as it will be once the server has accepted the command; applying it again changes nothing. */
export function applyPlanItemCommand(snapshot: CompanionSnapshot, command: PlanItemEvent): CompanionSnapshot {
  const result = planItemStatusFromEvent(command)
  return withItem(snapshot, command.planItemId, (item) => ({
    ...item,
    ...result,
    outcomeRecordIds: [],
    confirmationEligible: confirmationEligibility(item, result.status),
    stateVersion: Math.max(item.stateVersion, command.expectedStateVersion + 1),
  }))
}

export const applyPendingCommands = (
  snapshot: CompanionSnapshot,
  commands: readonly PlanItemEvent[],
): CompanionSnapshot => commands.reduce(applyPlanItemCommand, snapshot)

export function applyPlanItemState(snapshot: CompanionSnapshot, state: PlanItemState): CompanionSnapshot {
  return withItem(snapshot, state.planItemId, (item) => ({
    ...mergePlanItemState(item, state, (changed) => ({ ...changed, outcomeRecordIds: [] })),
    confirmationEligible: confirmationEligibility(item, state.status),
  }))
}
