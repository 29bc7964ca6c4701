import { z } from 'zod'
import { displayText, identifier, trimmed } from '@/contract/records/textFormats'

const minutes = z.int().min(0).max(1440)

export const RecipeSchema = z.strictObject({
  id: identifier,
  title: trimmed(1, 180),
  servings: z.number().positive().max(100),
  preparationMinutes: minutes,
  cookingMinutes: minutes,
  sourceLabel: trimmed(1, 160),
  ingredients: z
    .array(z.strictObject({ id: identifier, name: trimmed(1, 160), quantity: displayText }))
    .min(1)
    .max(100),
  steps: z.array(trimmed(1, 1000)).min(1).max(50),
})
export type Recipe = z.infer<typeof RecipeSchema>
