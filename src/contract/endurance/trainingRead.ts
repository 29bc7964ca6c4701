/*
 * Zod schemas for one read of endurance training: saved routines with a paging cursor, planned
 * sessions, the state of a programme if there is one, and evidence about the sessions of its
 * current stage. The outer object nests the two smaller schemas, so parsing it checks them as
 * well. Each exported type is inferred from its schema, so the two cannot drift apart.
 */
import { z } from 'zod'
import { GuidedPlanLinkSchema } from '@/contract/workouts/guidedSession'
import { SavedRoutineSchema } from '@/contract/workouts/routine'
import { EndurancePrescriptionSchema } from './endurancePrescription'
import { EnduranceSessionSlotSchema, RaceCalendarSchema } from './programmes'

export const EndurancePlannedSessionSchema = z.object({
  planId: z.number(),
  status: z.string(),
  scheduledAt: z.string().nullable(),
  title: z.string(),
  prescription: EndurancePrescriptionSchema,
  plan: GuidedPlanLinkSchema,
})
export type EndurancePlannedSession = z.infer<typeof EndurancePlannedSessionSchema>

export const EnduranceProgrammeStateSchema = z.object({
  planId: z.number(),
  revision: z.number(),
  run: z.object({
    programmeId: z.string(),
    /** The stage, counted from 0. */
    week: z.int().min(0),
    /** Anything but `active` and `paused` is a finished programme. */
    status: z.string(),
    reduced: z.boolean(),
    calendar: RaceCalendarSchema.nullish(),
  }),
  /** The scheduled sessions of the current stage. */
  sessions: z.array(EnduranceSessionSlotSchema),
})
export type EnduranceProgrammeState = z.infer<typeof EnduranceProgrammeStateSchema>

/**
 * `programme` and `nextRoutineCursor` may be null or left out, but `evidence` is required even
 * when there is no programme.
 */
export const EnduranceTrainingReadSchema = z.object({
  routines: z.array(
    SavedRoutineSchema.pick({ routineId: true, version: true, title: true, notes: true, exercises: true }),
  ),
  nextRoutineCursor: z.string().nullish(),
  sessions: z.array(EndurancePlannedSessionSchema),
  programme: EnduranceProgrammeStateSchema.nullish(),
  /** What became of the current stage's planned sessions. */
  evidence: z.object({ linkedSessionCount: z.int(), skippedSessionCount: z.int(), recordIds: z.array(z.number()) }),
})
export type EnduranceTrainingRead = z.infer<typeof EnduranceTrainingReadSchema>
