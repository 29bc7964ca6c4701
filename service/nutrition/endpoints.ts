import { z } from 'zod'
import {
  FoodSearchQuerySchema,
  FoodSearchResultSchema,
  FoodBrandsQuerySchema,
  FoodBrandsSchema,
} from '@/contract/reads/foodSearch'
import { MealHistoryPageSchema } from '@/contract/reads/historyPage'
import { HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { MealEditDraftSchema, RecordedEditResultSchema } from '@/contract/reads/recordedEdits'
import {
  MealEditCommandSchema,
  MealLogSchema,
  NutrientTrackingSchema,
  NutritionTargetUpsertSchema,
} from '@/contract/records/nutritionLog'
import { searchFoods, searchBrands } from './foods/foodSearch'
import { idInAddress } from '../http/address'
import { type Endpoint, write, read } from '../http/endpoint'
import { historyAddress } from '../records/historyPage'
import { editMeal, mealEditDraft } from './mealEdit'
import { mealPage } from './meals'
import { setNutritionTarget, trackNutrient } from './nutritionPreferences'
import { recordMeal } from './recordMeal'
import { toWorkspaceMeal } from './workspaceMeal'

const clientId = ({ requestId }: { requestId: string }) => requestId

const mealRecording: Endpoint = {
  file: 'meal-recording.php',
  post: write({
    request: MealLogSchema,
    answer: z.object({ recordId: z.number() }),
    domains: ['nutrition'],
    clientId,
    run: recordMeal,
  }),
}

const mealEdit: Endpoint = {
  file: 'meal-edit.php',
  get: read({
    query: z.object({ recordId: idInAddress }),
    answer: MealEditDraftSchema,
    run: (workspace, { recordId }) => mealEditDraft(workspace, recordId),
  }),
  post: write({
    request: MealEditCommandSchema,
    answer: RecordedEditResultSchema,
    domains: ['nutrition'],
    clientId: ({ mutationId }) => mutationId,
    run: editMeal,
  }),
}

const nutrientTracking: Endpoint = {
  file: 'nutrient-tracking.php',
  post: write({
    request: NutrientTrackingSchema,
    answer: z.null(),
    domains: ['nutrition'],
    clientId,
    run: trackNutrient,
  }),
}

const nutritionTargets: Endpoint = {
  file: 'nutrition-targets.php',
  post: write({
    request: NutritionTargetUpsertSchema,
    answer: z.null(),
    domains: ['nutrition'],
    clientId,
    run: setNutritionTarget,
  }),
}

const mealHistory: Endpoint = {
  file: 'companion-meal-history.php',
  get: read({
    query: HistoryQuerySchema.extend(historyAddress),
    answer: MealHistoryPageSchema,
    run(workspace, query) {
      const { locale } = workspace.person()
      return mealPage(workspace, query, [], (meal) => toWorkspaceMeal(meal, locale))
    },
  }),
}

const foodSearch: Endpoint = {
  file: 'food-search.php',
  get: read({
    query: FoodSearchQuerySchema,
    answer: FoodSearchResultSchema,
    run: (_, query) => searchFoods(query),
  }),
}

const foodBrands: Endpoint = {
  file: 'food-brands.php',
  get: read({ query: FoodBrandsQuerySchema, answer: FoodBrandsSchema, run: (_, query) => searchBrands(query) }),
}

export const nutritionEndpoints: readonly Endpoint[] = [
  mealRecording,
  mealEdit,
  nutrientTracking,
  nutritionTargets,
  mealHistory,
  foodSearch,
  foodBrands,
]
