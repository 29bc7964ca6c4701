/*
 * Defines what may be recorded about a hangboard session and the narrower shape that the
 * progression rules read back. The observation schema extends the hangboard context with hangs,
 * rests, feedback and an optional protocol, all checked when a value is parsed. The interfaces at
 * the end are plain types with no checking at run time, so their producer has to fill them
 * correctly.
 */
import { z } from 'zod'
import { mostHangs } from '@/contract/records/limits'
import { HangResistance } from '@/contract/records/vocabulary'
import type { HangboardHoldKind } from './boards'
import { type HangboardContext, HangboardContextSchema } from './context'
import { type HangboardProtocol, HangboardProtocolSchema } from './protocol'

export const HangEffort = { Easy: 'easy', Right: 'right', Hard: 'hard' } as const
export type HangEffort = (typeof HangEffort)[keyof typeof HangEffort]

export const HangDiscomfort = { No: 'no', Yes: 'yes' } as const
export type HangDiscomfort = (typeof HangDiscomfort)[keyof typeof HangDiscomfort]

/**
 * Both answers are optional here, but a programme week advances only when both are present.
 */
export const HangFeedbackSchema = z.object({
  effort: z.enum(HangEffort).optional(),
  discomfort: z.enum(HangDiscomfort).optional(),
})
export type HangFeedback = z.infer<typeof HangFeedbackSchema>

/** One hang, or a run of identical hangs of one set. */
export const HangEntrySchema = z.object({
  set: z.int().min(1).max(30),
  seconds: z.int().min(1).max(120),
  repetitions: z.int().min(1).max(30),
  load: z
    .object({ resistance: z.enum(HangResistance).optional(), loadKg: z.number().min(0).max(500).optional() })
    .refine(hasLoadMode, 'A measured load needs an assistance or added-weight mode.')
    .optional()
    .describe("A load that differs from the session's own."),
})
export type HangEntry = z.infer<typeof HangEntrySchema>

export const HangboardObservationSchema = HangboardContextSchema.extend({
  protocol: HangboardProtocolSchema.optional(),
  feedback: HangFeedbackSchema.optional(),
  hangs: z.array(HangEntrySchema).min(1).max(mostHangs),
  restSeconds: z.int().min(0).max(600),
  observedRestSeconds: z.int().min(1).max(600).optional(),
  setRestSeconds: z.int().min(0).max(600),
})
export type HangboardObservation = z.infer<typeof HangboardObservationSchema>

/** A load in kilograms says something only beside the mode that it is measured in. */
export function hasLoadMode({ resistance, loadKg }: Pick<HangboardContext, 'resistance' | 'loadKg'>): boolean {
  // Zero counts as a stated load: { loadKg: 0 } without a mode fails, while an absent loadKg
  // passes with any mode. The schema above can refer to this function because function
  // declarations are hoisted.
  return loadKg === undefined || resistance === HangResistance.Assisted || resistance === HangResistance.Added
}

/** What the comparison and progression rules read of a logged session. */
export interface LoggedHangboardSession {
  /**
   * These four values tie a session to one place in a run; programmeRunSessions compares all of
   * them.
   */
  programme?: { runId: string; week: number; attempt: number; session: number }
  feedback?: HangFeedback & { confirmed: boolean }
  /**
   * Only an explicit false marks the timings as unknown. Left out, they count as known, and
   * entriesKnown works the same way.
   */
  protocolKnown?: boolean
  entriesKnown?: boolean
  hangs: readonly LoggedHang[]
  settings: Omit<HangboardProtocol, 'prepare'>
  holdKind?: HangboardHoldKind
  board?: string
}

export interface LoggedHang {
  context: HangboardContext
  seconds: number
  /** Missing where the hang was never planned. */
  plannedSeconds?: number
}
