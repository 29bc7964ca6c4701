/*
 * Validates an endurance workout as a list of single steps and repeat blocks, and derives the
 * TypeScript types from the same schemas. Ranges and goals are checked on each step, while the
 * outer schema looks across the whole list for duplicate ids and for a length that grows too large
 * once repeats are unrolled. Blocks hold single steps only, so nesting stops at one level.
 */
import { z } from 'zod'
import { text, trimmed } from '@/contract/records/textFormats'
import { RunningSetting } from './sports'

export const EndurancePurpose = {
  Easy: 'easy',
  Recovery: 'recovery',
  Long: 'long',
  Tempo: 'tempo',
  Intervals: 'intervals',
  Race: 'race',
} as const
export type EndurancePurpose = (typeof EndurancePurpose)[keyof typeof EndurancePurpose]

export const EnduranceStepKind = {
  WarmUp: 'warm_up',
  Work: 'work',
  Recovery: 'recovery',
  CoolDown: 'cool_down',
} as const
export type EnduranceStepKind = (typeof EnduranceStepKind)[keyof typeof EnduranceStepKind]

export const EnduranceStepActivity = { Move: 'move', Walk: 'walk', Rest: 'rest' } as const
export type EnduranceStepActivity = (typeof EnduranceStepActivity)[keyof typeof EnduranceStepActivity]

export const EnduranceEffort = { Easy: 'easy', Moderate: 'moderate', Hard: 'hard' } as const
export type EnduranceEffort = (typeof EnduranceEffort)[keyof typeof EnduranceEffort]

/**
 * Shared by time, distance, pace and heart rate, so zero is refused as a bound for any of them.
 */
const goalBound = z.number().positive().max(1_000_000)
/**
 * Equal bounds are allowed and express an exact goal: 600 to 600 passes, 90 to 60 fails.
 */
export const EnduranceRangeSchema = z
  .object({ lower: goalBound, upper: goalBound })
  .refine(({ lower, upper }) => lower <= upper, { message: 'The lower bound must not exceed the upper bound.' })
export type EnduranceRange = z.infer<typeof EnduranceRangeSchema>

/**
 * Time and distance exclude each other, and a step with neither is open-ended. Pace, heart rate
 * and effort are independent of that choice.
 */
export const EnduranceStepSchema = z
  .object({
    id: trimmed(1, 80),
    kind: z.enum(EnduranceStepKind),
    activity: z.enum(EnduranceStepActivity),
    durationSeconds: EnduranceRangeSchema.optional(),
    distanceMetres: EnduranceRangeSchema.optional(),
    effort: z.enum(EnduranceEffort).optional(),
    paceSecondsPerKm: EnduranceRangeSchema.optional(),
    heartRateBpm: EnduranceRangeSchema.optional(),
  })
  .refine((step) => !step.durationSeconds || !step.distanceMetres, {
    message: 'Choose a time or distance step goal; omit both for open completion.',
  })
export type EnduranceStep = z.infer<typeof EnduranceStepSchema>

export const EnduranceRepeatBlockSchema = z.object({
  id: trimmed(1, 80),
  repeat: z.int().min(1).max(30),
  steps: z.array(EnduranceStepSchema).min(1).max(20),
})
export type EnduranceRepeatBlock = z.infer<typeof EnduranceRepeatBlockSchema>

/**
 * Week and session count from zero, so 51 is the fifty-second week.
 */
export const EnduranceProgrammeLinkSchema = z.object({
  runId: z.uuid(),
  programmeId: text(1, 80),
  week: z.int().min(0).max(51),
  attempt: z.int().min(0).max(100),
  session: z.int().min(0).max(6),
})
export type EnduranceProgrammeLink = z.infer<typeof EnduranceProgrammeLinkSchema>

// What carries `repeat` is a block, so a faulty block is never read as a single step.
const SingleStepSchema = EnduranceStepSchema.safeExtend({ repeat: z.undefined().optional() })

export const EndurancePrescriptionSchema = z
  .object({
    purpose: z.enum(EndurancePurpose).optional(),
    setting: z.enum(RunningSetting).optional(),
    steps: z
      .array(z.union([SingleStepSchema, EnduranceRepeatBlockSchema]))
      .min(1)
      .max(30),
    templateId: trimmed(1, 80).optional(),
    programme: EnduranceProgrammeLinkSchema.optional(),
  })
  .superRefine(({ steps }, context) => {
    const report = (message: string) => context.addIssue({ code: 'custom', path: ['steps'], message })
    // A block contributes its own id as well as those of its steps, so a step may share a name
    // neither with its block nor with a step of another block. Ids are compared as authored, so
    // repetition itself creates no duplicate.
    const ids = steps.flatMap((element) =>
      element.repeat === undefined ? [element.id] : [element.id, ...element.steps.map((step) => step.id)],
    )
    if (new Set(ids).size < ids.length) report('Each authored step and block needs a unique ID.')
    // A single step counts as 1 and a block as repeats times steps: 5 × 20 gives 100 and passes, 6
    // × 20 gives 120 and is reported.
    const expanded = steps.reduce(
      (count, element) => count + (element.repeat === undefined ? 1 : element.repeat * element.steps.length),
      0,
    )
    if (expanded > 100) report('Use at most 100 expanded steps.')
  })
export type EndurancePrescription = z.infer<typeof EndurancePrescriptionSchema>
