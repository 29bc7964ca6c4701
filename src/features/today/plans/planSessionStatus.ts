/*
 * Turns the outcome of a planned session into the one status it is shown by, and that status into
 * a glyph, a style class and a settled flag. The outcome is judged once, and the helpers for
 * display take nothing but the resulting status.
 */
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { KeyIn, MessageKey } from '@/messages/messageKey'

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

/**
 * The order of the checks decides. Cancelled wins even over a substitute, and a substitute wins
 * over the item's own status, so a skipped session that another one replaced reads as recorded.
 */
export function planSessionStatusOf({ status, substituted, hasRecording }: SessionOutcome): PlanSessionStatus {
  if (status === PlanItemStatus.Cancelled) return PlanSessionStatus.Cancelled
  if (substituted) return PlanSessionStatus.Recorded
  if (status === PlanItemStatus.Completed)
    return hasRecording ? PlanSessionStatus.Recorded : PlanSessionStatus.Completed
  return status === PlanItemStatus.Pending ? PlanSessionStatus.Planned : PlanSessionStatus.Skipped
}

export const plansTextKey = (name: KeyIn<'plans'>): MessageKey => `plans.${name}`

const isDone = (status: PlanSessionStatus): boolean =>
  status === PlanSessionStatus.Recorded || status === PlanSessionStatus.Completed

export const isPlanSessionSettled = (status: PlanSessionStatus): boolean => status !== PlanSessionStatus.Planned

export function planSessionGlyph(status: PlanSessionStatus): string {
  if (status === PlanSessionStatus.Planned) return '○'
  return isDone(status) ? '✓' : '-'
}

export function planSessionStatusClass(status: PlanSessionStatus): string {
  if (status === PlanSessionStatus.Planned) return 'status-pending'
  // Recorded and completed share one class, while a skipped session gets `status-skipped`.
  return isDone(status) ? 'status-completed' : `status-${status}`
}
