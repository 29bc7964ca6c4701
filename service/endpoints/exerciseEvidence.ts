/*
 * Serves the evidence for one exercise, named by its code; the address must also say
 * view=evidence, or the query is refused.
 */
import { z } from 'zod'
import { ExerciseEvidenceSchema } from '@/contract/reads/exerciseEvidence'
import { type Endpoint, read } from '../http/endpoint'
import { exerciseEvidence } from '../movement/exerciseEvidence'

export const exerciseEvidenceRead: Endpoint = {
  file: 'exercise.php',
  get: read({
    query: z.object({ code: z.string(), view: z.literal('evidence') }),
    answer: ExerciseEvidenceSchema,
    run: (workspace, { code }) => exerciseEvidence(workspace, code),
  }),
}
