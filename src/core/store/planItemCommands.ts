import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import {
  mergePlanItemState,
  type PlanItemEvent,
  type PlanItemState,
  planItemStatusFromEvent,
} from '@/contract/sync/planItemEvent'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'

/** Whether the item can be confirmed once it has the new status. */
export function confirmationEligibility(item: PlanItem, newStatus: PlanItemStatus): boolean {
  if (newStatus === PlanItemStatus.Cancelled) return false
  return item.status === PlanItemStatus.Cancelled || item.confirmationEligible
}

const withItem = (
  snapshot: CompanionSnapshot,
  id: string,
  change: (item: PlanItem) => PlanItem,
): CompanionSnapshot => ({
  ...snapshot,
  items: snapshot.items.map((item) => (item.id === id ? change(item) : item)),
})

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
