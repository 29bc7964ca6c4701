/*
 * Describes the requests for recording, editing and listing meals, searching foods and setting
 * nutrient goals. Recording and editing take their answers unchecked, while the meal history and
 * both searches are checked. The two searches also share a time limit and can be given up by the
 * caller, and the last two writes only report success or refusal.
 */
import { z } from 'zod'
import {
  FoodBrandsQuerySchema,
  FoodBrandsSchema,
  type FoodSearchQuery,
  FoodSearchQuerySchema,
  FoodSearchResultSchema,
} from '@/contract/reads/foodSearch'
import { MealHistoryPageSchema } from '@/contract/reads/historyPage'
import { type HistoryQuery, HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { toQueryParams } from '@/contract/reads/queryParams'
import { MealEditDraftSchema, RecordedEditResultSchema } from '@/contract/reads/recordedEdits'
import {
  MealEditCommandSchema,
  MealLogSchema,
  NutrientTrackingSchema,
  NutritionTargetUpsertSchema,
} from '@/contract/records/nutritionLog'
import { historyAddress, idInAddress, type RecordId, withSourceApps } from './address'
import { noAnswer, reads, writes } from './operation'

/**
 * Fifteen seconds, for the food search and the brand search alike.
 */
const searchTimeoutMs = 15_000

/** Meals, foods and nutrients. */
export const nutritionOperations = {
  recordMeal: writes('meal-recording.php', {
    request: MealLogSchema,
    answer: z.object({ recordId: z.number() }),
    checked: false,
  }),
  loadMealEdit: reads('meal-edit.php', {
    query: z.object({ recordId: idInAddress }),
    answer: MealEditDraftSchema,
    // An id given as text is fine, as the query coerces it to a number.
    ask: (recordId: RecordId) => ({ recordId }),
    checked: false,
  }),
  saveMealEdit: writes('meal-edit.php', {
    request: MealEditCommandSchema,
    answer: RecordedEditResultSchema,
    checked: false,
  }),
  loadMealHistory: reads('companion-meal-history.php', {
    query: HistoryQuerySchema.extend(historyAddress),
    answer: MealHistoryPageSchema,
    // `withSourceApps` is spread last, after parsing, so this history asks for the source apps
    // whatever the query holds.
    ask: (query: HistoryQuery) => ({ ...toQueryParams(HistoryQuerySchema.parse(query)), ...withSourceApps }),
  }),

  searchFood: reads('food-search.php', {
    query: FoodSearchQuerySchema,
    answer: FoodSearchResultSchema,
    // The signal is declared so that callers may pass one, but it is no part of the address.
    ask: (query: FoodSearchQuery, _signal?: AbortSignal) => query,
    timeoutMs: searchTimeoutMs,
  }),
  searchFoodBrands: reads('food-brands.php', {
    query: FoodBrandsQuerySchema,
    answer: FoodBrandsSchema,
    // The typed text travels as `q`; the signal again stays out.
    ask: (text: string, _signal?: AbortSignal) => ({ q: text }),
    timeoutMs: searchTimeoutMs,
    // Callers get the bare list of brands without its wrapper.
    result: ({ brands }) => brands,
  }),

  saveNutrientTracking: writes('nutrient-tracking.php', { request: NutrientTrackingSchema, ...noAnswer }),
  saveNutritionTarget: writes('nutrition-targets.php', { request: NutritionTargetUpsertSchema, ...noAnswer }),
}
