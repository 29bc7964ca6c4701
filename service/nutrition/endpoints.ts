/*
 * Ties each nutrition operation of the contract to the function that answers it. Reads pass a bare
 * function, while writes spread `writing` and add their own `run`, so that they share the domain
 * and the way to find the client's id.
 */
import { operations } from '@/contract/operations/operations'
import { searchBrands, searchFoods } from './foods/foodSearch'
import { answering, type Endpoint } from '../http/endpoint'
import { editMeal, mealEditDraft } from './mealEdit'
import { mealNotes } from './mealNotes'
import { mealPage } from './meals'
import { chosenNutrients, setNutritionTarget, trackNutrient } from './nutritionPreferences'
import { recordMeal } from './recordMeal'
import { toWorkspaceMeal } from './workspaceMeal'

/**
 * The id comes from `requestId` unless an entry names another after the spread, as the meal edit
 * does with `mutationId`.
 */
const writing = { domains: ['nutrition'], clientId: ({ requestId }: { requestId: string }) => requestId } as const

export const nutritionEndpoints: readonly Endpoint[] = [
  answering(operations.recordMeal, { ...writing, run: recordMeal }),
  answering(operations.loadMealEdit, (workspace, { recordId }) => mealEditDraft(workspace, recordId)),
  answering(operations.saveMealEdit, { ...writing, clientId: ({ mutationId }) => mutationId, run: editMeal }),
  answering(operations.loadMealHistory, (workspace, query) => {
    // Locale, notes and chosen nutrients are fetched once for the query and then serve every meal
    // on the page.
    const { locale } = workspace.person()
    const notesOf = mealNotes(workspace)
    const chosen = chosenNutrients(workspace)
    return mealPage(workspace, query, [], (meal) => toWorkspaceMeal(meal, locale, notesOf(meal), chosen))
  }),

  answering(operations.searchFood, (_, query) => searchFoods(query)),
  answering(operations.searchFoodBrands, (_, query) => searchBrands(query)),

  answering(operations.saveNutrientTracking, { ...writing, run: trackNutrient }),
  answering(operations.saveNutritionTarget, { ...writing, run: setNutritionTarget }),
]
