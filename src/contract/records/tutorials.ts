/*
 * Names the tutorials and their statuses, and infers the progress types from the schemas. The
 * schemas use these constants at run time, so the import from them must stay type-only.
 */
import type { z } from 'zod'
import type { TutorialProgressSchema, TutorialsSchema } from './tutorialSchemas'

export const TutorialId = {
  Meal: 'meal',
  Exercise: 'exercise',
  GoalsPlans: 'goals_plans',
  Sharing: 'sharing',
  Program: 'program',
  Outdoor: 'outdoor',
} as const
export type TutorialId = (typeof TutorialId)[keyof typeof TutorialId]

export const TutorialStatus = { Started: 'started', Completed: 'completed', Skipped: 'skipped' } as const
export type TutorialStatus = (typeof TutorialStatus)[keyof typeof TutorialStatus]

export type TutorialProgress = z.infer<typeof TutorialProgressSchema>
export type Tutorials = z.infer<typeof TutorialsSchema>
