/*
 * Defines climbing sessions as schemas that build on one another, with their types inferred from
 * them. `ClimbingSessionSchema` is the base; the saved form makes the summary compulsory, and the
 * stored form adds an id and a version. Commands carry the saved form to the server, and results
 * bring the stored form back.
 */
import { z } from 'zod'
import { PrescriptionSchema } from '@/contract/exercises/prescription'
import { trimmed } from '@/contract/records/textFormats'

/** Both values are exercise codes. */
export const ClimbingDiscipline = { Bouldering: 'bouldering', Climbing: 'climbing' } as const
export type ClimbingDiscipline = (typeof ClimbingDiscipline)[keyof typeof ClimbingDiscipline]
/**
 * Frozen because the same array is handed out as the `disciplines` of templates.
 */
export const climbingDisciplines = Object.freeze(Object.values(ClimbingDiscipline))

export const ClimbingFocus = {
  Technique: 'technique',
  Power: 'power',
  PowerEndurance: 'power_endurance',
  Endurance: 'endurance',
} as const
export type ClimbingFocus = (typeof ClimbingFocus)[keyof typeof ClimbingFocus]

/**
 * Shared so that the optional and the compulsory summary keep the same limits.
 */
const summary = trimmed(1, 180)

/**
 * A session lasts 1 to 480 minutes and must have `entries` in its prescription, which the general
 * prescription leaves optional. The omitted parts belong to other kinds of exercise.
 */
export const ClimbingSessionSchema = z.object({
  title: trimmed(1, 160),
  summary: summary.optional(),
  description: trimmed(1, 5000),
  exerciseCode: z.enum(ClimbingDiscipline),
  focus: z.enum(ClimbingFocus),
  minutes: z.int().min(1).max(480),
  gradeHint: trimmed(0, 160).optional(),
  prescription: PrescriptionSchema.omit({ endurance: true, hangboarding: true, supersetGroup: true }).required({
    entries: true,
  }),
})
export type ClimbingSession = z.infer<typeof ClimbingSessionSchema>

/**
 * `extend` replaces the optional summary with the compulsory one.
 */
export const SavedClimbingSessionSchema = ClimbingSessionSchema.extend({ summary })
export type SavedClimbingSession = z.infer<typeof SavedClimbingSessionSchema>

const id = z.int().positive()

export const StoredClimbingSessionSchema = ClimbingSessionSchema.extend({ sessionId: id, version: id })
export type StoredClimbingSession = z.infer<typeof StoredClimbingSessionSchema>

/** Holds the stored session after a save. */
export const ClimbingSessionResultSchema = z.object({ session: StoredClimbingSessionSchema.nullish() })
export type ClimbingSessionResult = z.infer<typeof ClimbingSessionResultSchema>

/**
 * A save may come without an id and a version, as for a session not stored before. A delete needs
 * both, so that it names the version it means to remove.
 */
export const ClimbingSessionCommandSchema = z.discriminatedUnion('action', [
  z.object({
    action: z.literal('save'),
    requestId: z.uuid(),
    sessionId: id.optional(),
    expectedVersion: id.optional(),
    session: SavedClimbingSessionSchema,
  }),
  z.object({ action: z.literal('delete'), requestId: z.uuid(), sessionId: id, expectedVersion: id }),
])
export type ClimbingSessionCommand = z.infer<typeof ClimbingSessionCommandSchema>
