/*
 * Defines the query and the result of a food search and of a lookup of brand names. Query values
 * may come as text: they are trimmed or converted, then checked, and missing ones get defaults.
 * Products come from two providers and are told apart by `provider`.
 */
import { z } from 'zod'
import {
  FoodServingSchema,
  NutrientAmountSchema,
  OpenFoodFactsReferenceSchema,
  SwissFoodReferenceSchema,
} from '@/contract/records/food'
import { text, trimmed } from '@/contract/records/textFormats'

export const FoodNutritionSchema = z.object({
  nutrients: z.array(NutrientAmountSchema).max(100),
  density: z.number().positive().nullable(),
  sourceUrl: z.url(),
  attribution: text(1, 500),
  serving: FoodServingSchema.optional(),
})
export type FoodNutrition = z.infer<typeof FoodNutritionSchema>

const productTexts = {
  name: text(1, 250),
  brands: text(0, 250),
  packageSize: text(0, 100),
}

/**
 * The provider picks the branch, so a failed product reports the issues of that branch alone. Only
 * the Swiss branch carries `nutrition`, and code must narrow by `provider` before reading it.
 */
export const FoodProductSchema = z.discriminatedUnion('provider', [
  OpenFoodFactsReferenceSchema.extend(productTexts),
  SwissFoodReferenceSchema.extend({ ...productTexts, nutrition: FoodNutritionSchema }),
])
export type FoodProduct = z.infer<typeof FoodProductSchema>

export const FoodLabel = { Any: '', Organic: 'organic', Vegan: 'vegan', Vegetarian: 'vegetarian' } as const
export type FoodLabel = (typeof FoodLabel)[keyof typeof FoodLabel]

/**
 * The defaults apply to absent keys, so a parsed query has all five fields. `page` is converted
 * before its range is checked: '2' becomes 2, while an empty string becomes 0 and is refused.
 */
export const FoodSearchQuerySchema = z.strictObject({
  q: trimmed(2, 100),
  brand: trimmed(0, 80).default(''),
  label: z.enum(FoodLabel).default(FoodLabel.Any),
  page: z.coerce.number().int().min(1).max(50).default(1),
  language: z
    .string()
    .regex(/^[a-z]{2}$/)
    .default('en'),
})
export type FoodSearchQuery = z.infer<typeof FoodSearchQuerySchema>

export const FoodSearchResultSchema = z.object({ products: z.array(FoodProductSchema), hasMore: z.boolean() })
export type FoodSearchResult = z.infer<typeof FoodSearchResultSchema>

export const FoodBrandsQuerySchema = z.strictObject({ q: trimmed(2, 80) })
export type FoodBrandsQuery = z.infer<typeof FoodBrandsQuerySchema>

/**
 * A brand has at most 80 characters, as many as `brand` accepts in the search, so a suggestion can
 * be used there unchanged.
 */
export const FoodBrandsSchema = z.object({ brands: z.array(text(1, 80)).max(20) })
export type FoodBrands = z.infer<typeof FoodBrandsSchema>
