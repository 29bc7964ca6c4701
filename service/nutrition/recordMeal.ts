/*
 * Turns a meal given as separate food items into one stored meal. Each item becomes a part with
 * its weight and nutrient amounts, and the parts are combined and given the texts before
 * `meals.add` runs as the last step. A refusal on the way therefore leaves nothing added.
 */
import { nutrientCatalogue } from '@/contract/records/nutrients'
import type { MealItem, MealLog } from '@/contract/records/nutritionLog'
import { Confidence } from '@/contract/records/vocabulary'
import { Refusal } from '../http/refusal'
import type { Workspace } from '../storage/workspace'
import { isStillToCome, requestedInstant } from '../storage/years'
import { textOf } from '../wording/texts'
import { itemisedMeal, type MealPart, withTexts } from './composedMeal'
import { meals, type NutrientAmounts } from './meals'

/** What a serving or a piece counts for when nobody knows its weight. */
const usualGrams = 100

export function toPart(item: MealItem, refusal: (reason: string) => Refusal): MealPart {
  const { food, serving, name, quantity, unit, nutrients } = item
  const amounts: NutrientAmounts = {}
  for (const { code, unitCode } of nutrientCatalogue) {
    const given = nutrients.find((nutrient) => nutrient.code === code)
    // A differing unit is refused, not converted. A nutrient that the item doesn't give stays
    // absent instead of becoming 0.
    if (given && given.unit !== unitCode) throw refusal(`The amount of ${code} is needed in ${unitCode}.`)
    if (given) amounts[code] = given.amount
  }
  // Millilitres count one to one as grams. Otherwise 2 servings of 30 g give 60, or 200 where the
  // serving's weight is unknown.
  const isWeighed = unit === 'g' || unit === 'ml'
  return {
    component: { name, quantity, unit, provider: food.provider, providerFoodId: food.foodId },
    grams: isWeighed ? quantity : quantity * (serving?.gramWeight ?? usualGrams),
    nutrients: amounts,
  }
}

export function recordMeal(workspace: Workspace, { occurredAt, items, ...texts }: MealLog): { recordId: number } {
  const { locale } = workspace.person()
  const at = requestedInstant(workspace, occurredAt)
  // Checked before the items, so a future time is the reason given even if a unit is wrong too.
  if (isStillToCome(at, workspace.now)) throw new Refusal(422, textOf(locale, 'mealAssistant.edit.rejected.future'))
  const meal = itemisedMeal(
    texts.title,
    items.map((item) => toPart(item, (reason) => new Refusal(422, reason))),
    { spread: 0, confidence: Confidence.High },
  )
  return { recordId: meals.add(workspace, at, withTexts(meal, texts)) }
}
