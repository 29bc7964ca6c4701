/*
 * Validates a value given as a point estimate, a range or both, and checks how the numbers fit
 * together.
 */
import { z } from 'zod'
import { trimmed } from './textFormats'

export const WorkspaceValueSchema = z
  .strictObject({
    value: z.number().nullable(),
    lower: z.number().nullable(),
    upper: z.number().nullable(),
    unit: trimmed(1, 40),
    coverageProbability: z.number().min(0).max(1).nullable().optional(),
  })
  .superRefine(({ value, lower, upper }, context) => {
    const report = (message: string) => context.addIssue({ code: 'custom', message })
    // A single bound cannot replace the point: without a value, both bounds are needed.
    if (value === null && (lower === null || upper === null)) {
      report('A workspace value needs a point or a complete range.')
    }
    if (lower !== null && upper !== null && lower > upper) report('A workspace value range must be ordered.')
    // A null bound is open, so 5 with only a lower bound of 1 passes. A bound equal to the value
    // passes too.
    if (value !== null && ((lower !== null && lower > value) || (upper !== null && upper < value))) {
      report('Workspace bounds must contain the point estimate.')
    }
  })
export type WorkspaceValue = z.infer<typeof WorkspaceValueSchema>
