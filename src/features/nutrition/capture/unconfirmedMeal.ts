import { z } from 'zod'
import { MealLogSchema } from '@/contract/records/nutritionLog'
import { storedValue, type StoredValue } from '@/foundation/storage/storedValue'
import type { CapturedItem } from './mealItems'

/** What a meal is put together from. */
export const InterruptedMealSchema = z.object({
  products: z.array(z.custom<CapturedItem>((item) => typeof item === 'object' && item !== null)),
  notes: z.string(),
})

/** The parts are kept in case the server refuses the meal. */
const UnconfirmedMealSchema = InterruptedMealSchema.extend({ meal: MealLogSchema })

/** The account's meal that was sent, and neither confirmed nor refused. The page may be left, or end, before that. */
export const unconfirmedMeal = (scope: string | undefined): StoredValue<z.infer<typeof UnconfirmedMealSchema>> =>
  storedValue(scope && `unconfirmed-meal:${scope}`, UnconfirmedMealSchema)
