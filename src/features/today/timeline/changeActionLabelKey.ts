import type { TimelineEntry } from '@/contract/reads/timeline'
import { goalStatuses } from '@/contract/records/goal'
import { TimelineChangeAction } from '@/contract/records/timelineEntity'
import type { MessageKey } from '@/messages/messageKey'

/** A goal's change of status is named by the new status, every other change by what was done. */
export function changeActionLabelKey({ action, afterData }: Pick<TimelineEntry, 'action' | 'afterData'>): MessageKey {
  const status = action === TimelineChangeAction.GoalStatusChange ? afterData?.['status'] : undefined
  const goalStatus = goalStatuses.find((known) => known === status)
  return goalStatus ? `activities.goalStatus.${goalStatus}` : `activities.action.${action}`
}
