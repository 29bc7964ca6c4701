import { z } from 'zod'
import { identifier, instant, instantWithOffset } from '@/contract/records/textFormats'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { PlanItemRecordingSchema, PlannedRecordingSchema } from '@/contract/workouts/setEntry'
import type { PlanItem } from './planItem'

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

export const PlanItemEventSchema = z.strictObject({
  contractVersion: z.literal(1),
  planItemId: identifier,
  eventType: z.enum(PlanItemEventType),
  occurredAt: instantWithOffset,
  /** Made once with the command and kept across its retries, so that the server applies it only once. */
  clientMutationId: z.uuid(),
  trainingSessionRecordId: identifier.optional(),
  trainingRecording: PlanItemRecordingSchema.optional(),
  expectedStateVersion: z.int().min(0),
  channel: z.enum(ConfirmationChannel),
})
export type PlanItemEvent = z.infer<typeof PlanItemEventSchema>

export const parsePlanItemEvent = (value: unknown): PlanItemEvent => PlanItemEventSchema.parse(value)

export const PlanItemStateSchema = z.strictObject({
  contractVersion: z.literal(1),
  planItemId: identifier,
  status: z.enum(PlanItemStatus),
  completedAt: instantWithOffset.nullable(),
  stateVersion: z.int().min(0),
  confirmation: z.strictObject({
    actor: z.literal('you'),
    channel: z.enum(ConfirmationChannel),
    recordedAt: instantWithOffset,
  }),
  planRevisionState: z.enum(['current', 'superseded']),
})
export type PlanItemState = z.infer<typeof PlanItemStateSchema>

/** The recorded sessions that may confirm a training item, and the plan's own values ready to be recorded. */
export const PlanTrainingSessionsSchema = z.object({
  timezone: z.string(),
  canExpand: z.boolean(),
  linkedRecordId: z.string().min(1).nullable(),
  recording: PlannedRecordingSchema.optional(),
  asPlanned: z.object({ stateVersion: z.int().min(0), occurredAt: instant }).optional(),
  sessions: z.array(z.object({ recordId: z.string().min(1), title: z.string(), occurredAt: instant })),
})
export type PlanTrainingSessions = z.infer<typeof PlanTrainingSessionsSchema>

const resultingStatus: Readonly<Record<PlanItemEventType, PlanItemStatus>> = {
  completed: PlanItemStatus.Completed,
  skipped: PlanItemStatus.Skipped,
  cancelled: PlanItemStatus.Cancelled,
  reopened: PlanItemStatus.Pending,
  restored: PlanItemStatus.Pending,
}

export function planItemStatusFromEvent(event: PlanItemEvent): Pick<PlanItem, 'status' | 'completedAt'> {
  const recording = event.trainingRecording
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
  return state.status === item.status ? merged : onStatusChange(merged)
}
