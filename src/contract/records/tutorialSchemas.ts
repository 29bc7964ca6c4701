/*
 * Validates tutorial progress; steps count from 0, so 0 to 2 makes three.
 */
import { z } from 'zod'
import { TutorialId, TutorialStatus } from './tutorials'

export const TutorialProgressSchema = z.object({
  id: z.enum(TutorialId),
  status: z.enum(TutorialStatus),
  step: z.int().min(0).max(2),
})

export const TutorialsSchema = z.object({ tutorials: z.array(TutorialProgressSchema) })
