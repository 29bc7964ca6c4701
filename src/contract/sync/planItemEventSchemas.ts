import { z } from 'zod'
import { identifier, instant, instantWithOffset } from '@/contract/records/textFormats'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { PlanItemRecordingSchema, PlannedRecordingSchema } from '@/contract/workouts/setEntrySchemas'
import { ConfirmationChannel, type PlanItemEvent, PlanItemEventType } from './planItemEvent'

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

/** The recorded sessions that may confirm a training item, and the plan's own values ready to be recorded. */
export const PlanTrainingSessionsSchema = z.object({
  timezone: z.string(),
  canExpand: z.boolean(),
  linkedRecordId: z.string().min(1).nullable(),
  recording: PlannedRecordingSchema.optional(),
  asPlanned: z.object({ stateVersion: z.int().min(0), occurredAt: instant }).optional(),
  sessions: z.array(z.object({ recordId: z.string().min(1), title: z.string(), occurredAt: instant })),
})
