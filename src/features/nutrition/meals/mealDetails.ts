import type { WorkspaceMeal } from '@/contract/reads/nutrition'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { recordSourceInfo } from '@/foundation/kit/icons/recordSourceInfo'
import { groupNutrientsByLabel } from '../nutrients/nutrientLabels'
import { mealAmountText } from './mealEntries'

/** Names the nutrients that some of a meal's foods say nothing about; empty when the totals are complete. */
export function partialTotalsNote(
  formatter: Pick<Formatter, 'text' | 'metricLabel'>,
  nutrientCodes: readonly string[] = [],
): string {
  if (nutrientCodes.length === 0) return ''
  const nutrients = nutrientCodes.map((code) => formatter.metricLabel(code, code)).join(', ')
  return formatter.text('mealAssistant.direct.partialTotals', { nutrients })
}

type MealNutrient = WorkspaceMeal['nutrients'][number]

/** The unit of a recorded food in the person's language. A package of unknown size is recorded as a piece. */
export function foodUnitText(unit: string, text: TextFunction, quantity = 1): string {
  // Half a pack is one pack's part.
  const count = Math.ceil(quantity)
  if (unit === 'serving') return text('mealAssistant.units.serving', { count })
  return unit === 'piece' ? text('mealAssistant.units.package', { count }) : unit
}

/** What an opened meal shows; the nutrients that the person has a target for come first. */
export function mealDetails(meal: WorkspaceMeal, targetCodes: readonly string[], formatting: Formatter) {
  const { text } = formatting
  const isTargeted = ({ code, amount }: MealNutrient) => amount !== null && targetCodes.includes(code)
  const grouped = (nutrients: MealNutrient[]) =>
    groupNutrientsByLabel({ nutrients }, text).map((group) => ({
      label: group.label,
      rows: group.nutrients.map(({ code, label, amount }) => ({
        label,
        amount: amount ? mealAmountText(meal, code, amount, formatting) : text('mobile.charts.notEstimated'),
        unknown: !amount,
      })),
    }))
  const { source } = meal
  return {
    targeted: grouped(meal.nutrients.filter(isTargeted)).flatMap(({ rows }) => rows),
    further: grouped(meal.nutrients.filter((nutrient) => !isTargeted(nutrient))),
    components: meal.components.map(({ name, quantity, unit }) => ({
      label: name,
      amount: quantity
        ? `${formatting.number(quantity, { maximumFractionDigits: 2 })} ${foodUnitText(unit ?? '', text, quantity)}`.trim()
        : '',
    })),
    assumptions: [...meal.assumptions, partialTotalsNote(formatting, meal.partialNutrientCodes)].filter(Boolean),
    source:
      source && !recordSourceInfo(source)
        ? `${source.label} · ${text(`mobile.common.confidence.${meal.confidence}`)}`
        : null,
  }
}
