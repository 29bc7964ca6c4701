import type { MealEditDraft, RecordedEditResult } from '@/contract/reads/recordedEdits'
import { isFoodDatabaseSource } from '@/contract/records/food'
import type { MealEdit, MealEditCommand, MealEditRejectionCode } from '@/contract/records/nutritionLog'
import { FoodSource } from '@/contract/records/vocabulary'
import { zonedDateAndTime } from '@/foundation/dates/zonedDateAndTime'
import { sum } from '@/foundation/numbers/statistics'
import { Refusal } from '../http/refusal'
import { correctRecord, versionOf } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { isStillToCome, requestedInstant } from '../storage/years'
import { amountsIn, itemisedMeal, type MealPart, scaledAmounts, textsOf, withTexts } from './composedMeal'
import { plainFoods } from './foods/plainFoods'
import { type MealData, meals } from './meals'
import { trackedNutrientsKind } from './nutritionPreferences'
import { toPart } from './recordMeal'

const mostFoods = 40

/** The app has the words for these, and knows them by the refusal's text. */
const rejection = (code: MealEditRejectionCode) => new Refusal(code === 'changed' ? 409 : 422, code)

export function mealEditDraft(workspace: Workspace, recordId: number): MealEditDraft {
  const meal = meals.find(workspace, recordId)
  if (!meal) throw new Refusal(404, 'This meal no longer exists.')
  const { data } = meal.body
  return {
    recordId,
    version: versionOf(meal),
    occurredAt: zonedDateAndTime(meal.at, workspace.person().timezone),
    ...textsOf(data),
    components: data.details.components.map(({ name, quantity, unit, provider }, index) => ({
      index,
      name,
      quantity: quantity ?? 1,
      unit: unit ?? '',
      provider,
    })),
    trackedCodes: workspace.setting(trackedNutrientsKind) ?? [],
  }
}

/**
 * What each food gave. A meal that doesn't say is made of the table's foods, or was estimated as a whole; then its foods
 * can't be changed here, and any division of the totals among them will do.
 */
function partsOf({ energyKcal, details }: MealData): MealPart[] {
  const { components, shares } = details
  const totals = { ...details.nutrients, ...(energyKcal !== null && { energy: energyKcal }) }
  const weight = sum(components.map(({ quantity }) => quantity ?? 1))
  return components.map((component, index) => {
    const share = shares?.[index]
    if (share) return { component, ...share }
    const grams = component.quantity ?? 1
    const food = plainFoods.find(
      ({ id }) => component.provider === FoodSource.SwissFoodComposition && id === component.providerFoodId,
    )
    if (!food) return { component, grams, nutrients: scaledAmounts(totals, grams / weight) }
    const counted = Object.entries(food.nutrients).filter(([code]) => code in totals)
    return { component, grams, nutrients: amountsIn(Object.fromEntries(counted), grams) }
  })
}

const isEditable = (part: MealPart | undefined) => part !== undefined && isFoodDatabaseSource(part.component.provider)

/** A food of a database that is not listed is taken out. */
function withAmounts(parts: readonly MealPart[], products: NonNullable<MealEdit['products']>): MealPart[] {
  if (!products.every(({ index }) => isEditable(parts[index]))) throw rejection('changed')
  return parts.flatMap((part, index) => {
    if (!isEditable(part)) return [part]
    const quantity = products.find((product) => product.index === index)?.quantity
    if (quantity === undefined) return []
    const factor = quantity / (part.component.quantity ?? 1)
    const nutrients = scaledAmounts(part.nutrients, factor)
    if (!Object.values(nutrients).every((amount) => amount <= 1e9)) throw rejection('foodData')
    return [{ component: { ...part.component, quantity }, grams: part.grams * factor, nutrients }]
  })
}

function withFoods(meal: MealData, { products, addedItems = [] }: MealEdit): MealData {
  if (!products && addedItems.length === 0) return meal
  const keptFoods = products ? withAmounts(partsOf(meal), products) : partsOf(meal)
  const parts = [...keptFoods, ...addedItems.map((item) => toPart(item, () => rejection('foodData')))]
  if (parts.length === 0) throw rejection('noFoods')
  if (addedItems.length > 0 && parts.length > mostFoods) throw rejection('tooManyFoods')
  // What is not about the amounts stays. The old range must not: new totals may have none.
  const { energyKcalLower: _, energyKcalUpper: __, ...kept } = meal
  const totals = itemisedMeal(meal.title, parts, meal.details)
  return { ...kept, ...totals, details: { ...meal.details, ...totals.details } }
}

/** One correction, so that one undo takes all of it back. The record keeps its id. */
export function editMeal(
  workspace: Workspace,
  { recordId, expectedVersion, edit }: MealEditCommand,
): RecordedEditResult {
  const stored = meals.find(workspace, recordId)
  if (!stored || (expectedVersion ?? versionOf(stored)) !== versionOf(stored)) throw rejection('changed')
  const before = stored.body.data
  const movedTo = edit.occurredAt && requestedInstant(workspace, edit.occurredAt)
  if (movedTo && isStillToCome(movedTo, workspace.now)) throw rejection('future')
  const data = withTexts(withFoods(before, edit), { ...textsOf(before), ...edit })
  return { recordId, activityId: correctRecord(workspace, recordId, data, { movedTo }) }
}
