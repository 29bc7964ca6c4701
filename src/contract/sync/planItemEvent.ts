/*
 * Works out an item's state after an event, either from the event itself or from the server's
 * answer. Both functions return new objects and set the completion time only for a completed
 * status, as the item schema demands. The schemas are imported as types only, because their module
 * imports the constants defined here; a value import would make the two load each other.
 */
import type { z } from 'zod'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from './planItem'
import type { PlanItemEventSchema, PlanItemStateSchema, PlanTrainingSessionsSchema } from './planItemEventSchemas'

export const PlanItemEventType = {
  Completed: 'completed',
  Reopened: 'reopened',
  Skipped: 'skipped',
  Cancelled: 'cancelled',
  Restored: 'restored',
} as const
export type PlanItemEventType = (typeof PlanItemEventType)[keyof typeof PlanItemEventType]

export const ConfirmationChannel = { Mobile: 'mobile', Web: 'web' } as const
export type ConfirmationChannel = (typeof ConfirmationChannel)[keyof typeof ConfirmationChannel]

export type PlanItemEvent = z.infer<typeof PlanItemEventSchema>
export type PlanItemState = z.infer<typeof PlanItemStateSchema>
export type PlanTrainingSessions = z.infer<typeof PlanTrainingSessionsSchema>

/**
 * The Record type needs an entry for every event type, so a new one without a status does not
 * compile.
 */
const resultingStatus: Readonly<Record<PlanItemEventType, PlanItemStatus>> = {
  completed: PlanItemStatus.Completed,
  skipped: PlanItemStatus.Skipped,
  cancelled: PlanItemStatus.Cancelled,
  reopened: PlanItemStatus.Pending,
  restored: PlanItemStatus.Pending,
}

export function planItemStatusFromEvent(event: PlanItemEvent): Pick<PlanItem, 'status' | 'completedAt'> {
  const recording = event.trainingRecording
  // A completion whose recorded exercises were all skipped counts as a skip. An as-planned
  // recording is never one, and the test on its mode must come before exercises is read. Note that
  // every is true for an empty list.
  const nothingDone =
    event.eventType === PlanItemEventType.Completed &&
    recording !== undefined &&
    recording.mode !== 'as_planned' &&
    recording.exercises.every((exercise) => exercise.skipped)
  const status = nothingDone ? PlanItemStatus.Skipped : resultingStatus[event.eventType]
  return { status, completedAt: status === PlanItemStatus.Completed ? event.occurredAt : null }
}

export function mergePlanItemState(
  item: PlanItem,
  state: PlanItemState,
  onStatusChange: (merged: PlanItem) => PlanItem,
): PlanItem {
  // An item with a completion time that contradicts its status would make the whole stored snapshot unreadable.
  const completedAt =
    state.status === PlanItemStatus.Completed
      ? (state.completedAt ?? item.completedAt ?? state.confirmation.recordedAt)
      : null
  const merged = { ...item, status: state.status, completedAt, stateVersion: state.stateVersion }
  // The callback runs only when the status differs. It receives the item already merged, and what
  // it returns is the result.
  return state.status === item.status ? merged : onStatusChange(merged)
}
