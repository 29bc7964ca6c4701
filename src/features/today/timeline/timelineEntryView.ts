import type { TimelineEntry } from '@/contract/reads/timeline'
import { goalStatuses } from '@/contract/records/goal'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { MessageKey } from '@/messages/messageKey'
import { ChangeEntryDetail, type FieldChange, type IntakeItem } from './changeEntryDetail'
import { presentChange } from './changeText'

/** A goal's change of status is named by the new status, every other change by what was done. */
export function changeActionLabelKey({
  action,
  entityType,
  afterData,
}: Pick<TimelineEntry, 'action' | 'entityType' | 'afterData'>): MessageKey {
  if (entityType === TimelineEntityType.EnduranceMerge) return 'enduranceMerge.merged'
  const status = action === TimelineChangeAction.GoalStatusChange ? afterData?.['status'] : undefined
  const goalStatus = goalStatuses.find((known) => known === status)
  return goalStatus ? `activities.goalStatus.${goalStatus}` : `activities.action.${action}`
}

/** A change of the person's data with everything that the screens write about it. */
export interface TimelineEntryView extends TimelineEntry {
  readonly title: string
  readonly summary: string
  readonly summaryMeta: string | undefined
  readonly actionLabel: string
  readonly details: readonly FieldChange[]
  readonly intakeItems: readonly IntakeItem[]
  readonly confidenceExplanation: string | null
}

export function timelineEntryView(entry: TimelineEntry, formatting: Formatter): TimelineEntryView {
  const change = presentChange(formatting, entry, formatting.text(`activities.category.${entry.category}`))
  const detail = new ChangeEntryDetail(
    { ...entry, sourceType: entry.source?.type },
    formatting,
    change.title,
    change.detail,
  )
  return {
    ...entry,
    title: change.title,
    summary: change.detail ?? '',
    summaryMeta: change.meta,
    actionLabel: formatting.text(changeActionLabelKey(entry)),
    // Written only when the entry is opened; most entries of a long list stay closed.
    get details() {
      return detail.detailChanges
    },
    get intakeItems() {
      return detail.intakeItems
    },
    get confidenceExplanation() {
      return detail.confidenceExplanation
    },
  }
}
