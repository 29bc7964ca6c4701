import { PlanFreshness, PlanItemStatus } from '@/contract/records/vocabulary'
import type { CompanionPlan } from '@/contract/sync/plan'
import type { PlanItem, PlannedExercise } from '@/contract/sync/planItem'
import {
  GuidedExerciseCode,
  isGuidedExercise,
  isHangboardRepeaters,
  singleGuidedExercise,
} from '@/contract/workouts/guidedExercises'
import { compareInstants } from '@/foundation/dates/instants'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { byLabel } from '../browse/exerciseCatalogue'
import { ExerciseLabels } from '../exercises/exerciseLabels'
import type { ExerciseOption } from '../exercises/exerciseOptionsLoader'

/** Breathing and meditation; the hangboard is guided too, but it is training. */
export const isGuidedPractice = (code: string): code is GuidedExerciseCode =>
  isGuidedExercise(code) && !isHangboardRepeaters(code)

/** Every guided practice, the recent ones first. */
export function practiceChoices(recent: readonly ExerciseOption[], text: TextFunction): ExerciseOption[] {
  const labels = new ExerciseLabels(text)
  const others = Object.values(GuidedExerciseCode)
    .filter((code) => !recent.some(({ exerciseCode }) => exerciseCode === code))
    .map((code) => ({ exerciseCode: code, label: labels.name(code, code) }))
  return [...recent, ...others.sort(byLabel)].filter(({ exerciseCode }) => isGuidedPractice(exerciseCode))
}

export interface PlannedPractice {
  readonly item: PlanItem
  readonly plan: CompanionPlan
  /** Its only exercise, if the app can guide through it. */
  readonly guided: PlannedExercise | null
}

/** What is still open in the mindfulness plans that hold, the soonest first. */
export const pendingMindfulnessPlanItems = (
  plans: readonly CompanionPlan[],
  items: readonly PlanItem[],
): PlannedPractice[] =>
  plans
    .filter(({ type, freshness }) => type === 'mindfulness' && freshness !== PlanFreshness.Superseded)
    .flatMap((plan) =>
      items
        .filter(({ planId, status }) => planId === plan.id && status === PlanItemStatus.Pending)
        .map((item) => ({ item, plan, guided: singleGuidedExercise(item.workout) })),
    )
    .sort((a, b) => compareInstants(a.item.scheduledAt, b.item.scheduledAt))
