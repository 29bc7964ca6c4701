/*
 * Describes the input for logging a meal, editing one, and setting or tracking a nutrient target.
 * Meals are built from shared item and text schemas, and target codes are checked against the
 * nutrient catalogue.
 */
import { z } from 'zod'
import { FoodReferenceSchema, FoodServingSchema, NutrientAmountSchema } from './food'
import { MealTextsSchema } from './mealTexts'
import { nutrientCatalogue } from './nutrients'
import { ThresholdOperator } from './target'
import { localDateTime, text, trimmed } from './textFormats'

/**
 * Zero is refused and 100,000 is still accepted, for item quantities and serving counts alike.
 */
const amount = z.number().positive().max(100_000)

export const MealItemSchema = z.object({
  food: FoodReferenceSchema,
  serving: FoodServingSchema.extend({ count: amount }).optional(),
  name: trimmed(1, 180),
  quantity: amount,
  unit: z.enum(['g', 'ml', 'serving', 'piece']),
  nutrients: z.array(NutrientAmountSchema).max(100),
})
export type MealItem = z.infer<typeof MealItemSchema>

export const MealLogSchema = MealTextsSchema.extend({
  requestId: z.uuid(),
  occurredAt: localDateTime,
  items: z.array(MealItemSchema).min(1).max(50),
})
export type MealLog = z.infer<typeof MealLogSchema>

/**
 * Every field may be left out, so an edit carries only what changes. Positions in products count
 * from 0. A quantity of 0 is refused, so it cannot stand for taking a product out.
 */
export const MealEditSchema = MealTextsSchema.partial().extend({
  occurredAt: localDateTime.optional(),
  products: z
    .array(z.object({ index: z.int().min(0), quantity: amount }))
    .max(80)
    .optional(),
  addedItems: z.array(MealItemSchema).max(50).optional(),
})
export type MealEdit = z.infer<typeof MealEditSchema>

export const MealEditCommandSchema = z.object({
  recordId: z.int().positive(),
  mutationId: z.uuid(),
  expectedVersion: text(1, 64).optional(),
  edit: MealEditSchema,
})
export type MealEditCommand = z.infer<typeof MealEditCommandSchema>

export const mealEditRejectionCodes = ['changed', 'future', 'noFoods', 'tooManyFoods', 'foodData'] as const
export type MealEditRejectionCode = (typeof mealEditRejectionCodes)[number]

/**
 * Compares the whole text with the known codes; anything else, such as a free error message, gives
 * null.
 */
export const mealEditRejectionCode = (text: string): MealEditRejectionCode | null =>
  mealEditRejectionCodes.find((code) => code === text) ?? null

/**
 * Unlike an amount, a bound may be 0, so a maximum of 0 is a valid target.
 */
const bound = z.number().min(0)

/**
 * The operator decides which fields are needed: one value for a minimum or maximum, two for a
 * range. A range from 50 to 50 passes, one from 50 to 40 does not.
 */
export const NutritionTargetUpsertSchema = z.object({
  requestId: z.uuid(),
  metricCode: z.string().refine((code) => nutrientCatalogue.some((nutrient) => nutrient.code === code)),
  /** Null gives the person's own target up for the recommendation. */
  target: z
    .discriminatedUnion('operator', [
      z.object({ operator: z.literal(ThresholdOperator.Minimum), value: bound }),
      z.object({ operator: z.literal(ThresholdOperator.Maximum), value: bound }),
      z
        .object({ operator: z.literal(ThresholdOperator.Range), lowerValue: bound, upperValue: bound })
        .refine((range) => range.upperValue >= range.lowerValue, {
          message: 'The upper bound must not be below the minimum.',
        }),
    ])
    .nullable(),
})
export type NutritionTargetUpsert = z.infer<typeof NutritionTargetUpsertSchema>

export const NutrientTrackingSchema = z.object({
  requestId: z.uuid(),
  metricCode: text(1, 80),
  tracked: z.boolean(),
})
export type NutrientTracking = z.infer<typeof NutrientTrackingSchema>
