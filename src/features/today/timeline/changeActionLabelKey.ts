import type { TimelineEntry } from '@/contract/reads/timeline'
import { goalStatuses } from '@/contract/records/goal'
import { TimelineChangeAction } from '@/contract/records/timelineEntity'

/** A goal's change of status is named by the new status, every other change by what was done. */
export function changeActionLabelKey({ action, afterData }: Pick<TimelineEntry, 'action' | 'afterData'>): string {
  const status = action === TimelineChangeAction.GoalStatusChange ? afterData?.['status'] : undefined
  return goalStatuses.some((known) => known === status)
    ? `activities.goalStatus.${String(status)}`
    : `activities.action.${action}`
}
