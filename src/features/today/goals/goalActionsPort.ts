import type { GoalAction } from '@/contract/records/goal'

/** How a goal's card changes its status. */
export interface GoalActionsPort {
  isBusy(goalId: number): boolean
  setStatus(goalId: number, action: GoalAction): Promise<void>
  hasFailed?(goalId: number): boolean
}
