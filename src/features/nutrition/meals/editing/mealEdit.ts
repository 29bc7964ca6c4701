/*
 * Turns a saved meal into a form, and the form back into an edit that holds just the changes.
 * Amounts live in the form as typed text and are parsed when the edit is built or checked. Whether
 * the form can be saved is judged from that same edit, so a form without changes cannot be.
 */
import type { MealEditDraft } from '@/contract/reads/recordedEdits'
import { isFoodDatabaseSource } from '@/contract/records/food'
import { type MealTextFields, mealTextFields, mealTextNames } from '@/contract/records/mealTexts'
import type { MealEdit } from '@/contract/records/nutritionLog'
import { type CapturedItem, mealItemsFromCapture } from '@/features/nutrition/capture/mealItems'
import { isEatableAmount, parseQuantity, quantityFractionLabel } from '@/features/nutrition/capture/portion'

export interface MealForm extends MealTextFields {
  date: string
  time: string
  /** As typed, by index, for the foods of a database that are still in the meal. */
  amounts: Map<number, string>
  added: CapturedItem[]
}

/**
 * Foods of other providers have no amount in the form and do not appear among the products of an
 * edit.
 */
const editableFoods = ({ components }: MealEditDraft) =>
  components.filter(({ provider }) => isFoodDatabaseSource(provider))

export const mealForm = (saved: MealEditDraft): MealForm => ({
  ...saved.occurredAt,
  ...mealTextFields(saved),
  amounts: new Map(editableFoods(saved).map(({ index, quantity }) => [index, quantityFractionLabel(quantity)])),
  added: [],
})

/**
 * A database food is gone once its amount is deleted from the form; other foods stay.
 */
export const shownFoods = ({ components }: MealEditDraft, { amounts }: MealForm): MealEditDraft['components'] =>
  components.filter(({ index, provider }) => !isFoodDatabaseSource(provider) || amounts.has(index))

/** Only what differs from the saved meal. */
export function mealEditFromForm(saved: MealEditDraft, form: MealForm): MealEdit {
  const { date, time, amounts, added } = form
  // Trims the title alone, so 'Lunch ' equals the saved 'Lunch' and is no change, while a space
  // added to the notes is one.
  const texts = { ...form, title: form.title.trim() }
  const changedTexts = mealTextNames.filter((name) => texts[name] !== (saved[name] ?? ''))
  const before = editableFoods(saved)
  const products = before.flatMap(({ index, quantity }) => {
    const typed = amounts.get(index)
    // Removal is told by absence: the food is left out of the list.
    if (typed === undefined) return []
    // "1/3" reads back a hair off the amount that it was shown for.
    return [{ index, quantity: typed === quantityFractionLabel(quantity) ? quantity : parseQuantity(typed) }]
  })
  // Compares place by place. A removed food makes the list shorter, so its last place meets
  // undefined and counts as a change even where the amounts are equal.
  const foodsChanged = before.some(({ quantity }, place) => products[place]?.quantity !== quantity)
  // Each spread adds its field only where something changed. Date and time go together, and
  // products lists all remaining database foods, including those whose amount is the same.
  return {
    ...((date !== saved.occurredAt.date || time !== saved.occurredAt.time) && { occurredAt: { date, time } }),
    ...Object.fromEntries(changedTexts.map((name) => [name, texts[name]])),
    ...(foodsChanged && { products }),
    ...(added.length > 0 && { addedItems: mealItemsFromCapture(added, saved.trackedCodes) }),
  }
}

export const isValidAmount = (typed: string): boolean => isEatableAmount(parseQuantity(typed))

/**
 * Needs a change, a title, valid amounts and at least one food. Removing the pizza from pizza and
 * salad leaves 1 + 0 foods and can be saved; removing it from a meal of its own leaves 0 and
 * cannot.
 */
export const canSaveMeal = (saved: MealEditDraft, form: MealForm): boolean =>
  Object.keys(mealEditFromForm(saved, form)).length > 0 &&
  form.title.trim() !== '' &&
  [...form.amounts.values()].every(isValidAmount) &&
  shownFoods(saved, form).length + form.added.length > 0
