/*
 * Describes nutrient amounts, servings and references to foods in two public databases. `provider`
 * decides which form of `foodId` a reference needs.
 */
import { z } from 'zod'
import { text } from './textFormats'
import { FoodSource } from './vocabulary'

export const NutrientAmountSchema = z.object({
  code: text(1, 80),
  amount: z.number().min(0).max(1_000_000_000),
  unit: text(1, 40),
})
export type NutrientAmount = z.infer<typeof NutrientAmountSchema>

/**
 * Takes 8, 12, 13 or 14 digits, not 9 to 11. The id stays a string because a number would lose
 * leading zeros.
 */
export const OpenFoodFactsReferenceSchema = z.object({
  provider: z.literal(FoodSource.OpenFoodFacts),
  foodId: z.string().regex(/^(?:\d{8}|\d{12,14})$/),
})

export const SwissFoodReferenceSchema = z.object({
  provider: z.literal(FoodSource.SwissFoodComposition),
  foodId: z.string().regex(/^[1-9]\d{0,9}$/),
  version: text(1, 40),
})

export const FoodReferenceSchema = z.discriminatedUnion('provider', [
  OpenFoodFactsReferenceSchema,
  SwissFoodReferenceSchema,
])
export type FoodReference = z.infer<typeof FoodReferenceSchema>

export const FoodServingSchema = z.object({
  gramWeight: z.number().positive().max(100_000),
  label: text(1, 100),
  sourceFoodId: text(1, 80),
  sourcePortionId: text(1, 80),
  sourceUrl: z.url(),
  attribution: text(1, 500),
  estimated: z.literal(true),
})
export type FoodServing = z.infer<typeof FoodServingSchema>

/**
 * A further provider in FoodReferenceSchema must be added here by hand; the compiler doesn't
 * notice a missing one.
 */
export function isFoodDatabaseSource(source: FoodSource): source is FoodReference['provider'] {
  return source === FoodSource.OpenFoodFacts || source === FoodSource.SwissFoodComposition
}
