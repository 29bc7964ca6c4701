/*
 * Describes what a session planner is opened with and what it answers, and builds the common part
 * from the companion store. The setup carries services and personal settings, the start says what
 * is to be planned, and an opening joins both with a callback for the answer. From that answer a
 * link to the new plan can be made.
 */
import { computed } from 'vue'
import type { RouteLocationRaw } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import type { PlanCommand, PlanExercise, PlanSessionPlanning } from '@/contract/workouts/planCommand'
import type { ScheduledFor } from '@/contract/workouts/recurrence'
import type { BuiltinRoutineRead } from '@/contract/workouts/routine'
import { currentLocale, text } from '@/core/locale/textAccess'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { usePreferredWeekdays } from '@/core/store/preferredWeekdays'
import { sessionPlannerPort, type SessionPlannerPort } from '@/features/library/exercises/sessionPlannerPort'
import type { ExerciseLabel } from '@/features/library/routines/routineTexts'
import { type TextFunction, textForCode } from '@/foundation/formatting/textFunction'
import type { TrainingPlanTemplate } from '@/foundation/planning/trainingPlanTemplate'

/** What everything that plans a session needs. */
export interface PlannerSetup {
  /**
   * The three picked methods are required. The others may be absent, so check for them before a
   * call.
   */
  repository: Pick<SessionPlannerPort, 'loadRoutines' | 'loadExercise' | 'saveSession'> & Partial<SessionPlannerPort>
  timezone: string
  locale: string
  now?: () => string
  text: TextFunction
  exerciseLabel: ExerciseLabel
  /** Monday is 1. */
  preferredWeekdays?: readonly number[]
}

export interface SessionTemplate {
  readonly title: string
  readonly notes?: string
  readonly exercises: readonly PlanExercise[]
}

/** One session of a plan, at its local date and time. */
export interface SessionOccurrence extends ScheduledFor {
  readonly planItemId: number
  readonly session: SessionTemplate & Pick<PlanCommand, 'routine'>
}

/** What the planner opens with: at most one of routine, built-in routine, programme, session and plan. */
export interface PlannerStart {
  initialDate?: string
  earliestDate?: string
  initialRoutineId?: number
  initialBuiltIn?: BuiltinRoutineRead
  initialTrainingPlan?: TrainingPlanTemplate
  initialSession?: SessionTemplate
  initialPlan?: PlanSessionPlanning
  initialOccurrence?: SessionOccurrence
}

export interface PlannedAnswer {
  readonly planId: number
  readonly firstDate: string
}

export interface PlannerOpening {
  readonly start: PlannerSetup & PlannerStart
  readonly onPlanned: (answer: PlannedAnswer) => void
}

/**
 * The id becomes text for the query, and the link opens on the plan's first date.
 */
export const newPlanLink = ({ planId, firstDate }: PlannedAnswer): RouteLocationRaw => ({
  path: paths.plans,
  query: { category: 'training', day: firstDate, plan: String(planId) },
})

/** The planner's setup for the signed-in person, to be bound with `v-bind`. */
export function usePlannerSetup() {
  const store = useCompanionStore()
  // Made once, outside the computed value, so a change of language or timezone keeps the same
  // repository and functions.
  const fixed = {
    repository: sessionPlannerPort(store, text),
    // The store is asked at each call, so the time doesn't freeze when the planner opens.
    now: () => store.guidedSessionInstant(),
    text,
    // For 'back_squat' the key is exercise.names.back_squat; a code without a text gets the
    // fallback.
    exerciseLabel: (code: string, fallback: string) => textForCode(text, `exercise.names.${code}`) ?? fallback,
  }
  const preferredWeekdays = usePreferredWeekdays()
  // Until the bootstrap is there the timezone is UTC; the value follows once the store has it.
  return computed(() => ({
    ...fixed,
    timezone: store.state.bootstrap?.timezone ?? 'UTC',
    locale: currentLocale.value,
    preferredWeekdays: preferredWeekdays.value,
  }))
}
