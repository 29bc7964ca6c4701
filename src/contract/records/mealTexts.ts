import { z } from 'zod'
import { text, trimmed } from './textFormats'

/** What a person writes about a meal. A text that older records lack is optional. */
export const MealTextsSchema = z.object({ title: trimmed(1, 180), notes: text(0, 5000) })
export type MealTexts = z.infer<typeof MealTextsSchema>
/** As a form holds them: what is not there is empty. */
export type MealTextFields = Required<MealTexts>

export const mealTextNames = MealTextsSchema.keyof().options

/** The texts of whatever holds them, without the rest of it. */
export const mealTextFields = (holder: Partial<MealTexts>): MealTextFields =>
  Object.fromEntries(mealTextNames.map((name) => [name, holder[name] ?? ''])) as MealTextFields
