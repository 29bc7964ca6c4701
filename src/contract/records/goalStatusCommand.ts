/*
 * Checks a request to act on one goal; a key outside these three is refused.
 */
import { z } from 'zod'
import { GoalAction } from './goal'
import { identifier } from './textFormats'

export const GoalStatusCommandSchema = z.strictObject({
  contractVersion: z.literal(1),
  goalId: identifier,
  action: z.enum(GoalAction),
})
export type GoalStatusCommand = z.infer<typeof GoalStatusCommandSchema>
