/*
 * Defines the server calls for goals, programmes and planned sessions as a table built with
 * `reads` and `writes`. An entry names its PHP endpoint and the schemas of what is sent and
 * answered, and `ask` turns the caller's arguments into the request where the two differ. The
 * programme calls use one endpoint for both the read and the write, so a change to such an address
 * concerns two entries.
 */
import { z } from 'zod'
import {
  type ProgramEnrollmentUpdate,
  ProgramEnrollmentUpdateSchema,
  ProgramsSchema,
} from '@/contract/programmes/enrolment'
import {
  TrainingProgrammePlansSchema,
  TrainingProgrammeReviewResultSchema,
  TrainingProgrammeReviewSchema,
} from '@/contract/programmes/trainingProgrammes'
import { GoalAction } from '@/contract/records/goal'
import type { GoalStatusCommand } from '@/contract/records/goalStatusCommand'
import { PlanTrainingSessionsSchema } from '@/contract/sync/planItemEventSchemas'
import { PlanCommandSchema, PlanDeleteCommandSchema } from '@/contract/workouts/planCommand'
import { ExerciseRecordingError } from '@/contract/workouts/refusals'
import { idInAddress } from './address'
import { noAnswer, reads, writes } from './operation'

/** Goals, programmes and planned sessions. */
export const planOperations = {
  setGoalStatus: writes('goal_status.php', {
    request: z.object({ goalId: z.int().positive(), action: z.enum(GoalAction) }),
    // Passes on only these two fields of the command. The schema wants a positive integer, so '12'
    // becomes 12; a text that is no number becomes NaN, which `z.int()` rejects.
    ask: ({ goalId, action }: Pick<GoalStatusCommand, 'goalId' | 'action'>) => ({ goalId: Number(goalId), action }),
    ...noAnswer,
  }),

  loadPrograms: reads('programs.php', { answer: ProgramsSchema }),
  setProgram: writes('programs.php', {
    request: ProgramEnrollmentUpdateSchema,
    answer: ProgramsSchema,
    // Throws at the caller when the update breaks a rule of the schema, such as a phase given
    // together with a null programme.
    ask: (update: ProgramEnrollmentUpdate) => ProgramEnrollmentUpdateSchema.parse(update),
  }),
  loadTrainingProgrammes: reads('training-programmes.php', {
    query: z.object({ exerciseCode: z.string() }),
    answer: TrainingProgrammePlansSchema,
    ask: (exerciseCode: string) => ({ exerciseCode }),
  }),
  reviewTrainingProgramme: writes('training-programmes.php', {
    request: TrainingProgrammeReviewSchema,
    answer: TrainingProgrammeReviewResultSchema,
    checked: false,
  }),

  loadPlanTrainingSessions: reads('plan-training-sessions.php', {
    query: z.object({ planItemId: idInAddress, wholeDay: z.stringbool().default(false) }),
    answer: PlanTrainingSessionsSchema,
    // `z.stringbool()` reads texts and not booleans, hence '1' and '0'. An omitted `wholeDay` is
    // sent as '0', the same as the schema's default.
    ask: (planItemId: string, wholeDay = false) => ({ planItemId, wholeDay: wholeDay ? '1' : '0' }),
  }),
  planExerciseSession: writes('exercise-session-plan.php', {
    request: PlanCommandSchema,
    answer: z.object({ planId: z.int(), firstDate: z.string() }),
    checked: false,
    refusal: ExerciseRecordingError,
  }),
  removeExerciseSessionPlan: writes('exercise-session-plan-remove.php', {
    request: PlanDeleteCommandSchema,
    ...noAnswer,
  }),
}
