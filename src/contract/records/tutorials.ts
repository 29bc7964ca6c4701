import { z } from 'zod'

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

export const TutorialProgressSchema = z.object({
  id: z.enum(TutorialId),
  status: z.enum(TutorialStatus),
  step: z.int().min(0).max(2),
})
export type TutorialProgress = z.infer<typeof TutorialProgressSchema>

export const TutorialsSchema = z.object({ tutorials: z.array(TutorialProgressSchema) })
export type Tutorials = z.infer<typeof TutorialsSchema>
