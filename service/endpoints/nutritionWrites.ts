/*
 * Three writes for nutrition: a meal, the tracking of a nutrient and a target. Each hands its
 * parsed request straight to a function of the nutrition area and names that domain as changed.
 */
import { z } from 'zod'
import { MealLogSchema, NutrientTrackingSchema, NutritionTargetUpsertSchema } from '@/contract/records/nutritionLog'
import { type Endpoint, write } from '../http/endpoint'
import { setNutritionTarget, trackNutrient } from '../nutrition/nutritionPreferences'
import { recordMeal } from '../nutrition/recordMeal'

/**
 * Shared by the three writes, whose requests therefore all need a requestId. Of their answers,
 * only that of a recorded meal carries data.
 */
const clientId = ({ requestId }: { requestId: string }) => requestId

export const mealRecording: Endpoint = {
  file: 'meal-recording.php',
  post: write({
    request: MealLogSchema,
    answer: z.object({ recordId: z.number() }),
    domains: ['nutrition'],
    clientId,
    run: recordMeal,
  }),
}

export const nutrientTracking: Endpoint = {
  file: 'nutrient-tracking.php',
  post: write({
    request: NutrientTrackingSchema,
    answer: z.null(),
    domains: ['nutrition'],
    clientId,
    run: trackNutrient,
  }),
}

export const nutritionTargets: Endpoint = {
  file: 'nutrition-targets.php',
  post: write({
    request: NutritionTargetUpsertSchema,
    answer: z.null(),
    domains: ['nutrition'],
    clientId,
    run: setNutritionTarget,
  }),
}
