import type { ProgrammeReview } from '@/contract/endurance/programmes'
import type { CompanionPlan } from '@/contract/sync/plan'
import type { PlanItem } from '@/contract/sync/planItem'
import type { Recipe } from '@/contract/sync/recipe'
import type { ShoppingItem } from '@/contract/sync/shoppingList'
import type { PlanCommand } from '@/contract/workouts/planCommand'
import { recordIndex } from '../storage/recordIndex'
import { kind } from '../storage/workspace'

/** What only a plan has that the person made with the planner. */
export interface Planning {
  /** As it was last saved for the whole plan. */
  command: PlanCommand
  /** The day up to which a series that goes on has its sessions. */
  continuesAfter?: string | undefined
  review?: ProgrammeReview
}

export type StoredPlan = Omit<CompanionPlan, 'id' | 'sessionPlanning'> & { planning?: Planning }
export type StoredPlanItem = Omit<PlanItem, 'id' | 'planId' | 'recipeId' | 'scheduledAt'> & {
  planId: number
  recipeId?: number
  /** The chosen variants, by planned exercise. */
  variants?: Record<string, string>
}
export type StoredRecipe = Omit<Recipe, 'id'>

export interface StoredShoppingList {
  planId: number
  summary: string
  items: ShoppingItem[]
}

/** A plan is dated by its first day, an item by the time it is due. */
export const planKind = kind<StoredPlan>('plan')
export const planItemKind = kind<StoredPlanItem>('plan_item')
export const recipeKind = kind<StoredRecipe>('recipe')
export const shoppingListKind = kind<StoredShoppingList>('shopping_list')

const yearOf = (day: string) => Number(day.slice(0, 4))

/** By each year in which a plan holds. */
export const plansByYear = recordIndex(planKind, 'year', ({ validFrom, validThrough }) =>
  Array.from({ length: yearOf(validThrough) - yearOf(validFrom) + 1 }, (_, years) => yearOf(validFrom) + years),
)
export const plansByProgramme = recordIndex(planKind, 'programme', ({ planning }) =>
  planning?.command.programme ? [planning.command.programme.templateId] : [],
)
export const plansByRoutine = recordIndex(planKind, 'routine', ({ planning }) =>
  planning?.command.routine ? [planning.command.routine.routineId] : [],
)
export const planItemsByRoutine = recordIndex(planItemKind, 'routine', ({ workout }) =>
  workout?.routineId ? [workout.routineId] : [],
)
export const planItemsByPlan = recordIndex(planItemKind, 'plan', ({ planId }) => [planId])
export const planItemsByOutcome = recordIndex(planItemKind, 'outcome', (item) => item.outcomeRecordIds ?? [])
export const shoppingListsByPlan = recordIndex(shoppingListKind, 'plan', ({ planId }) => [planId])
