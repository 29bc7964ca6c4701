import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { WorkspaceMeal } from '@/contract/reads/nutrition'
import { mealTextFields } from '@/contract/records/mealTexts'
import { isNamedWherePresent, leavesGap, nutrientCatalogue, type NutrientCode } from '@/contract/records/nutrients'
import { RecordRevisionStatus } from '@/contract/records/vocabulary'
import type { EstimateRange } from '@/foundation/estimates/estimate'
import { metricGroupNameKeys, metricNameKeys } from '@/messages/codes/metricKeys'
import { within, workspaceValue } from '../snapshot/workspaceValue'
import { clip, textOf } from '../wording/texts'
import { unitSymbol } from '@/foundation/units/unitSymbols'
import { knownAmounts } from './knownAmounts'
import type { Meal } from './meals'

/** What a meal gave of a nutrient; null when that is not known. */
export function mealNutrient({ body: { data } }: Meal, code: NutrientCode): EstimateRange | null {
  const { energyKcal, energyKcalLower, energyKcalUpper, details } = data
  if (code === 'energy') {
    if (energyKcal === null) return null
    return { value: energyKcal, lower: energyKcalLower ?? energyKcal, upper: energyKcalUpper ?? energyKcal }
  }
  const amount = knownAmounts(data).nutrients[code]
  return amount === undefined ? null : within(amount, details.spread)
}

/** Whether some food of the meal has no amount of it: a total is then only the least that was eaten. */
export const lacks = (meal: Meal, code: NutrientCode): boolean =>
  leavesGap(code, meal.body.data.energyKcal) &&
  (mealNutrient(meal, code) === null || knownAmounts(meal.body.data).partial.includes(code))

/** Whether a total of nothing may only come from what nobody knows of some of the meals. */
export const mayHideSome = (meals: readonly Meal[], code: NutrientCode): boolean =>
  isNamedWherePresent(code) &&
  meals.some((meal) => mealNutrient(meal, code) === null || knownAmounts(meal.body.data).partial.includes(code))

export const nutrientName = (locale: ContentLanguage, code: string): string =>
  textOf(locale, metricNameKeys[code] ?? code)

/** The unit that an amount of the nutrient is written with. */
export const nutrientUnit = (code: NutrientCode): string =>
  unitSymbol(nutrientCatalogue.find((nutrient) => nutrient.code === code)?.unitCode ?? '')

/** That there was no alcohol or caffeine is only said to whom it matters: those nutrients are `chosen`. */
export function toWorkspaceMeal(
  meal: Meal,
  locale: ContentLanguage,
  notes: WorkspaceMeal['notes'],
  chosen: readonly NutrientCode[],
): WorkspaceMeal {
  const { id, at, body } = meal
  const { title, description, details } = body.data
  const { notes: _, ...texts } = mealTextFields(body.data)
  const energy = mealNutrient(meal, 'energy')
  const partial = knownAmounts(body.data).partial.filter((code) => lacks(meal, code))
  return {
    id: String(id),
    ...texts,
    description: clip(description, 3000) || title,
    occurredAt: at,
    revisionStatus: RecordRevisionStatus.Active,
    energy: energy && workspaceValue(energy, 'kcal'),
    components: details.components,
    assumptions: details.assumptions,
    ...(partial.length > 0 && { partialNutrientCodes: partial }),
    confidence: details.confidence,
    source: body.source,
    nutrients: nutrientCatalogue.flatMap(({ code, groupCode, unitCode }) => {
      const amount = mealNutrient(meal, code)
      const saysNone = chosen.includes(code) && !mayHideSome([meal], code)
      return amount && (amount.value > 0 || !isNamedWherePresent(code) || saysNone)
        ? [
            {
              code,
              label: nutrientName(locale, code),
              groupLabel: textOf(locale, metricGroupNameKeys[groupCode] ?? groupCode),
              amount: workspaceValue(amount, unitSymbol(unitCode)),
            },
          ]
        : []
    }),
    notes,
  }
}
