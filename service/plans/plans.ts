import type { CompanionPlan } from '@/contract/sync/plan'
import type { PlanItem } from '@/contract/sync/planItem'
import type { Recipe } from '@/contract/sync/recipe'
import type { ShoppingItem } from '@/contract/sync/shoppingList'
import { kind } from '../storage/workspace'

export type StoredPlan = Omit<CompanionPlan, 'id'>
export type StoredPlanItem = Omit<PlanItem, 'id' | 'planId' | 'recipeId' | 'scheduledAt'> & {
  planId: number
  recipeId?: number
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
