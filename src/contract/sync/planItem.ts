/*
 * Defines a plan item and, for a training, the workout nested in it: blocks hold exercises, and
 * exercises hold targets. The field types set the limits of single values, while refinements on
 * targets, exercises and items keep fields consistent with each other. Parsing an item runs the
 * checks of all the levels inside it. Unknown fields are refused by the objects defined here.
 */
import { z } from 'zod'
import { PrescriptionSchema } from '@/contract/exercises/prescription'
import { PlannedHangboardSettingsSchema } from '@/contract/hangboard/context'
import { code, identifier, instantWithOffset, longText, trimmed } from '@/contract/records/textFormats'
import {
  CompletionKind,
  PlanItemKind,
  PlanItemStatus,
  SessionFocus,
  WorkoutBlockKind,
  WorkoutTargetRole,
} from '@/contract/records/vocabulary'
import { WorkspaceValueSchema } from '@/contract/records/workspaceValue'

export const WorkoutTargetSchema = z
  .strictObject({
    id: identifier,
    metricCode: z.string().optional(),
    label: trimmed(1, 160),
    role: z.enum(WorkoutTargetRole),
    value: z.number().nullable(),
    lower: z.number().nullable(),
    upper: z.number().nullable(),
    unit: trimmed(1, 32),
  })
  .superRefine(({ value, lower, upper }, context) => {
    // Both bounds are needed. Keeping the test in a constant also lets TypeScript know further
    // down that neither bound is null.
    const hasRange = lower !== null && upper !== null
    // Equal answers mean that both or neither are given. With value null and lower 4 alone it is
    // false === false, an issue; with value 5 and lower 4 it is true === false, which passes.
    if ((value !== null) === hasRange) {
      context.addIssue({ code: 'custom', message: 'A workout target needs one value or one complete range.' })
    }
    // Equal bounds are allowed. This test is separate from the one above, so value 5 with the
    // range 10 to 8 gets both issues.
    if (hasRange && lower > upper) {
      context.addIssue({ code: 'custom', message: 'A workout target range must be ordered.' })
    }
  })
export type WorkoutTarget = z.infer<typeof WorkoutTargetSchema>

/**
 * An open exercise has neither a completion value nor a unit, and every other kind has both. The
 * value must be above zero, so "nothing to reach" is expressed by the open kind and not by 0.
 */
export const PlannedExerciseSchema = z
  .strictObject({
    plannedExerciseInstanceId: identifier,
    notPerformed: z.boolean().optional(),
    exerciseCode: code,
    schemaCode: code,
    label: trimmed(1, 180),
    completionKind: z.enum(CompletionKind),
    completionValue: z.number().positive().nullable(),
    completionUnit: trimmed(1, 32).nullable(),
    hangboard: PlannedHangboardSettingsSchema.nullable().optional(),
    prescription: PrescriptionSchema.nullable().optional(),
    description: longText.nullable(),
    videoUrl: z.url().max(2000).nullable(),
    targets: z.array(WorkoutTargetSchema).max(12),
  })
  .refine(
    ({ completionKind, completionValue, completionUnit }) =>
      completionKind === CompletionKind.Open
        ? completionValue === null && completionUnit === null
        : completionValue !== null && completionUnit !== null,
    'Workout completion value and unit must match its kind.',
  )
export type PlannedExercise = z.infer<typeof PlannedExerciseSchema>

/**
 * A block without exercises is refused. One that is done once has a repeatCount of 1, not 0.
 */
export const WorkoutBlockSchema = z.strictObject({
  id: identifier,
  kind: z.enum(WorkoutBlockKind),
  label: trimmed(1, 180),
  repeatCount: z.int().min(1).max(100),
  notes: longText.nullable(),
  exercises: z.array(PlannedExerciseSchema).min(1).max(100),
})
export type WorkoutBlock = z.infer<typeof WorkoutBlockSchema>

/**
 * The routine fields may be null or missing, and readers have to treat both as no routine. A
 * workout needs at least one block and takes up to 30.
 */
export const PlanWorkoutSchema = z.strictObject({
  routineId: z.int().positive().nullable().optional(),
  routineVersion: z.int().positive().nullable().optional(),
  kind: z.enum(SessionFocus),
  summary: longText,
  blocks: z.array(WorkoutBlockSchema).min(1).max(30),
})
export type PlanWorkout = z.infer<typeof PlanWorkoutSchema>

export const PlanItemSchema = z
  .strictObject({
    id: identifier,
    planId: identifier,
    kind: z.enum(PlanItemKind),
    title: trimmed(1, 255),
    summary: trimmed(1, 5000),
    scheduledAt: instantWithOffset,
    activeEnergy: WorkspaceValueSchema.nullable(),
    durationMinutes: z.int().min(1).max(1440).optional(),
    recipeId: identifier.optional(),
    workout: PlanWorkoutSchema.optional(),
    status: z.enum(PlanItemStatus),
    completedAt: instantWithOffset.nullable(),
    stateVersion: z.int().min(0),
    confirmationEligible: z.boolean(),
    outcomeRecordIds: z.array(identifier).optional(),
    substituted: z.boolean().optional(),
  })
  .superRefine((item, context) => {
    // Gives the issue the path of its field, so that it is reported there and not on the whole
    // item.
    const report = (field: keyof typeof item, message: string) =>
      context.addIssue({ code: 'custom', path: [field], message })
    // The status and the completion time must agree in both directions: completed needs a time,
    // and every other status, skipped included, must have null. Code that changes one has to
    // change the other.
    const completed = item.status === PlanItemStatus.Completed
    if (completed && item.completedAt === null) report('completedAt', 'A completed item requires a completion time.')
    if (!completed && item.completedAt !== null) {
      report('completedAt', 'Only a completed item can carry a completion time.')
    }
    // Whoever cancels an item must also clear its eligibility, or the item no longer parses.
    if (item.status === PlanItemStatus.Cancelled && item.confirmationEligible) {
      report('confirmationEligible', 'A cancelled item cannot be confirmed.')
    }
    // Only the presence of a workout is restricted; a training item without one is valid.
    if (item.workout && item.kind !== PlanItemKind.Training) {
      report('workout', 'Only a training item can contain a structured workout.')
    }
  })
export type PlanItem = z.infer<typeof PlanItemSchema>
