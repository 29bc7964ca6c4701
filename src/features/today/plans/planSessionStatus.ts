import { PlanItemStatus } from '@/contract/records/vocabulary'

/** How a planned session is shown. */
export const PlanSessionStatus = {
  Planned: 'planned',
  Recorded: 'recorded',
  Completed: 'completed',
  Skipped: 'skipped',
  Cancelled: 'cancelled',
  Missed: 'missed',
} as const
export type PlanSessionStatus = (typeof PlanSessionStatus)[keyof typeof PlanSessionStatus]

interface SessionOutcome {
  readonly status: PlanItemStatus
  /** Another recorded session took its place. */
  readonly substituted: boolean
  readonly hasRecording: boolean
}

export function planSessionStatusOf({ status, substituted, hasRecording }: SessionOutcome): PlanSessionStatus {
  if (status === PlanItemStatus.Cancelled) return PlanSessionStatus.Cancelled
  if (substituted) return PlanSessionStatus.Recorded
  if (status === PlanItemStatus.Completed)
    return hasRecording ? PlanSessionStatus.Recorded : PlanSessionStatus.Completed
  return status === PlanItemStatus.Pending ? PlanSessionStatus.Planned : PlanSessionStatus.Skipped
}
