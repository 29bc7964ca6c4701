/*
 * Validates the commands that create, edit or delete a training plan. A plan command draws its
 * content from exactly one of three places: a saved routine, a list of exercises or individually
 * scheduled sessions. The field schemas check shape and size, and the refinement then checks the
 * parts against each other and tries the recurrence out. Deletion has a schema of its own.
 */
import { z } from 'zod'
import { text, trimmed } from '@/contract/records/textFormats'
import { PrescriptionSchema } from '@/contract/exercises/prescription'
import { expandRecurrence, RecurrenceSchema, ScheduledForSchema } from './recurrence'
import { RoutineReferenceSchema } from './routine'

const positiveId = z.int().positive()

export const PlanExerciseSchema = z.object({
  exerciseCode: trimmed(1, 80),
  variant: trimmed(1, 80).optional(),
  prescription: PrescriptionSchema,
})
export type PlanExercise = z.infer<typeof PlanExerciseSchema>

export const PlanSessionSchema = z.object({
  title: trimmed(1, 160),
  notes: trimmed(0, 3000).optional(),
  scheduledFor: ScheduledForSchema,
  exercises: z.array(PlanExerciseSchema).min(1).max(30),
})
export type PlanSession = z.infer<typeof PlanSessionSchema>

/**
 * `exercises` defaults to an empty list, which lets the refinement read its length when the caller
 * omits it. The top-level `scheduledFor` stays required even when `sessions` carry their own.
 */
export const PlanCommandSchema = z
  .object({
    requestId: z.uuid(),
    planId: positiveId.optional(),
    expectedRevision: positiveId.optional(),
    planItemId: positiveId.optional(),
    programme: z.object({ templateId: text(1, 80), version: positiveId }).optional(),
    title: trimmed(1, 160),
    notes: trimmed(0, 3000).optional(),
    scheduledFor: ScheduledForSchema,
    recurrence: RecurrenceSchema.optional(),
    routine: RoutineReferenceSchema.optional(),
    exercises: z.array(PlanExerciseSchema).max(30).default([]),
    sessions: z.array(PlanSessionSchema).min(1).max(100).optional(),
  })
  .superRefine((command, context) => {
    // Issues are added without stopping, so one command can collect several: a plan id alone lacks
    // both its revision and its exercises.
    const report = (field: string, message: string) => context.addIssue({ code: 'custom', path: [field], message })
    const { planId, planItemId, sessions, routine, recurrence } = command
    const hasExercises = command.exercises.length > 0
    if (command.programme && !sessions) report('programme', 'A programme needs its individual sessions.')
    if (planId && !command.expectedRevision) report('expectedRevision', 'Reload this plan before editing.')
    if (planItemId && !planId) report('planItemId', 'Choose a plan for this occurrence.')
    // Individual sessions already fix their dates and exercises, so anything that describes one
    // repeated workout or one occurrence conflicts with them.
    if (sessions && (routine || recurrence || hasExercises || planItemId)) {
      report('sessions', 'Choose individual sessions or a repeated workout.')
    }
    // The two sides are equal when both sources are given or neither is, which makes this an
    // exclusive choice.
    if (!sessions && Boolean(routine) === hasExercises) {
      report('exercises', 'Choose a saved routine or at least one exercise.')
    }
    // The expansion runs only for its errors and its dates are discarded. It catches what single
    // fields cannot show, such as an end before the start, or Fridays wanted between Tuesday 7 and
    // Wednesday 8 January 2025.
    try {
      expandRecurrence(command.scheduledFor, recurrence)
    } catch (error) {
      // The schedule's own fields have reported what is wrong with them.
      if (!(error instanceof z.ZodError) && error instanceof Error) report('recurrence', error.message)
    }
  })
export type PlanCommand = z.infer<typeof PlanCommandSchema>

export const PlanDeleteScope = { Occurrence: 'occurrence', Series: 'series' } as const
export type PlanDeleteScope = (typeof PlanDeleteScope)[keyof typeof PlanDeleteScope]

/**
 * Only the occurrence scope demands an item id; a series command passes with or without one.
 */
export const PlanDeleteCommandSchema = z
  .object({
    requestId: z.uuid(),
    planId: positiveId,
    expectedRevision: positiveId,
    scope: z.enum(PlanDeleteScope),
    planItemId: positiveId.optional(),
  })
  .refine((command) => command.scope !== PlanDeleteScope.Occurrence || command.planItemId !== undefined, {
    path: ['planItemId'],
    message: 'Choose a session to delete.',
  })
export type PlanDeleteCommand = z.infer<typeof PlanDeleteCommandSchema>

export const PlanSessionPlanningSchema = z.object({
  planId: positiveId,
  revision: positiveId,
  command: PlanCommandSchema,
})
export type PlanSessionPlanning = z.infer<typeof PlanSessionPlanningSchema>
