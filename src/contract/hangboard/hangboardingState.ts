/*
 * Describes the stored hangboarding data: logged sessions, the running programme, planned sessions
 * and pages of history. The small schemas are combined in `HangboardingStateSchema`, and logs
 * appear both there and in `HangboardHistoryPageSchema`, so a change to a log affects both. Plans,
 * routines, preferences and protocols are described elsewhere and only embedded here. Each type is
 * inferred from its schema, so the two cannot drift apart.
 */
import { z } from 'zod'
import { GuidedPlanLinkSchema } from '@/contract/workouts/guidedSession'
import { SavedRoutineSchema } from '@/contract/workouts/routine'
import { hangboardHoldKinds } from './boards'
import { HangboardContextSchema } from './context'
import { HangFeedbackSchema } from './log'
import { HangboardPreferencesSchema, hangboardProgrammeIds } from './programmes'
import { HangboardProtocolSchema } from './protocol'
import { HangboardRoutineSchema } from './routine'

/**
 * Accepts numbers and strings without converting them, so 5 and "5" remain different ids when
 * compared.
 */
const id = z.union([z.number(), z.string()])
/**
 * A whole number from zero up, also used for positions such as `week` and `session`, so 0 is a
 * valid week.
 */
const count = z.int().min(0)

/**
 * A hang keeps keys that the schema does not name, while unknown keys of the log itself are
 * dropped in parsing. Each context is checked field by field only; whether its holds belong to its
 * board is not tested, so a log with a foreign hold still parses.
 */
export const HangboardLogSchema = z.object({
  /** Stands in for a missing `recordId` or `instanceId`. */
  id,
  recordId: id.optional(),
  instanceId: id.optional(),
  title: z.string(),
  date: z.string(),
  exerciseCode: z.string().optional(),
  schemaCode: z.string().optional(),
  /** What was logged need not keep to the limits of what can be planned. */
  settings: z.record(z.keyof(HangboardProtocolSchema), z.number()),
  protocolKnown: z.boolean().optional(),
  /** False when the number or the length of the hangs was not recorded. */
  entriesKnown: z.boolean().optional(),
  hangs: z.array(
    z.looseObject({ seconds: z.number(), plannedSeconds: z.number().optional(), context: HangboardContextSchema }),
  ),
  feedback: HangFeedbackSchema.extend({ confirmed: z.boolean(), note: z.string().optional() }).optional(),
  programme: z.object({ runId: z.string(), week: count, attempt: count, session: count }).optional(),
  holdKind: z.enum(hangboardHoldKinds).optional(),
  board: z.string().optional(),
  holds: z.string().optional(),
})
export type HangboardLog = z.infer<typeof HangboardLogSchema>

/**
 * `planId` and `revision` start at 1, while `week` and `attempt` may be 0. `setup` gets no hold
 * check here either.
 */
export const HangboardProgrammeStateSchema = z.object({
  planId: z.int().positive(),
  revision: z.int().positive(),
  run: z.object({
    id: z.uuid(),
    programmeId: z.enum(hangboardProgrammeIds),
    week: count,
    attempt: count,
    status: z.enum(['active', 'paused', 'complete']),
    /** The current week runs at reduced volume. */
    reduced: z.boolean(),
    setup: HangboardContextSchema,
  }),
})
export type HangboardProgrammeState = z.infer<typeof HangboardProgrammeStateSchema>

/**
 * `status` is any string, unlike the fixed choices for a programme run. `scheduledAt` may be null
 * but must not be missing.
 */
export const HangboardPlannedSessionSchema = z.object({
  plan: GuidedPlanLinkSchema,
  title: z.string(),
  status: z.string(),
  scheduledAt: z.string().nullable(),
  setup: HangboardRoutineSchema,
})
export type HangboardPlannedSession = z.infer<typeof HangboardPlannedSessionSchema>

/**
 * `programme` is left out when there is none, while the three lists are required even when empty.
 * Parsing does not check or restore the order of `records`, so whoever builds the state has to
 * sort them.
 */
export const HangboardingStateSchema = z.object({
  preferences: HangboardPreferencesSchema,
  routines: z.array(SavedRoutineSchema),
  programme: HangboardProgrammeStateSchema.optional(),
  /** Newest first. */
  records: z.array(HangboardLogSchema),
  sessions: z.array(HangboardPlannedSessionSchema),
})
export type HangboardingState = z.infer<typeof HangboardingStateSchema>

/**
 * One item can hold several logs under a single id and time. `total` is independent of the length
 * of `items`, and `next` must be given even when it is null.
 */
export const HangboardHistoryPageSchema = z.object({
  items: z.array(z.object({ id, occurredAt: z.string(), records: z.array(HangboardLogSchema) })),
  total: count,
  next: z.string().nullable(),
})
export type HangboardHistoryPage = z.infer<typeof HangboardHistoryPageSchema>
