/*
 * Describes the recorded evidence for exercises: occurrences with their entries, and projects with
 * the observations made on them. One list of coded values serves at four levels, from an
 * occurrence down to a single observation.
 */
import { z } from 'zod'

const textOrNull = z.string().nullable()
/**
 * Accepts both kinds of id without converting them, so 7 and '7' stay different and code that
 * compares ids must bring them to one type first.
 */
const anyId = z.union([z.number(), z.string()])

const values = z.array(z.object({ code: z.string(), value: z.number().nullable(), option: textOrNull }))

export const ExerciseEvidenceSchema = z.object({
  occurrences: z.array(
    z.object({
      instanceId: anyId,
      sessionId: anyId,
      variantCode: textOrNull.optional(),
      variantLabel: textOrNull.optional(),
      occurredAt: z.string(),
      durationMinutes: z.number().nullable(),
      values,
      entries: z.array(z.object({ values })),
    }),
  ),
  projects: z.array(
    z.object({
      projectId: z.number(),
      label: textOrNull,
      location: textOrNull,
      section: textOrNull,
      externalUrl: textOrNull,
      notes: textOrNull,
      setAside: z.boolean().optional(),
      identityValues: values,
      observations: z.array(
        z.object({
          instanceId: anyId.optional(),
          recordId: z.number(),
          occurredAt: z.string(),
          sessionTitle: z.string(),
          sessionExternalUrl: textOrNull,
          values,
        }),
      ),
    }),
  ),
})
export type ExerciseEvidence = z.infer<typeof ExerciseEvidenceSchema>
