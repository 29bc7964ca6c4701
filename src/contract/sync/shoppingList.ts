import { z } from 'zod'
import { displayText, identifier, trimmed } from '@/contract/records/textFormats'

const ShoppingItemSchema = z.strictObject({
  id: identifier,
  name: trimmed(1, 160),
  quantity: displayText,
  category: displayText,
  optional: z.boolean(),
  usedBy: z.array(trimmed(1, 180)).max(20),
})
export type ShoppingItem = z.infer<typeof ShoppingItemSchema>

export const ShoppingListSchema = z.strictObject({
  planId: identifier,
  /** The revision of the plan that the list was made from. */
  revision: z.int().positive(),
  summary: trimmed(1, 500),
  items: z.array(ShoppingItemSchema).max(200),
})
export type ShoppingList = z.infer<typeof ShoppingListSchema>
