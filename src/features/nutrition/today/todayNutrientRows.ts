/*
 * Turns the amounts in the meals of a day into one progress row for each visible nutrient. The
 * constructor fixes the choices, from the leading nutrients and those with a target. rows() then
 * applies a layout to them, converts each amount to the unit of the row, adds the amounts up and
 * judges whether the total lacks something.
 */
import { leavesGap } from '@/contract/records/nutrients'
import { sumEstimatesByDate } from '@/foundation/estimates/estimate'
import type { Formatter } from '@/foundation/formatting/formatter'
import { OverviewLayoutStore } from '@/foundation/kit/overview/overviewLayoutStore'
import { leadingNutrientCodes } from '../markers/markerOrder'
import type { MarkerChoice } from '../markers/NutritionMarkerPicker.vue'
import { amountIn, type MealNutrient, type MealNutrients } from './mealNutrients'
import { type NutrientTarget, TodayNutrientProgress } from './todayNutrientProgress'

/**
 * Undefined where the meal gives no energy, which is not the same as 0 for the check of gaps.
 */
const energyOf = (meal: MealNutrients[number] = []) => meal.find(({ code }) => code === 'energy')?.value

export class TodayNutrientRows {
  readonly choices: readonly (MarkerChoice & { readonly code: string })[]
  /**
   * By metric code; of two targets for one metric the later counts.
   */
  private readonly targets: ReadonlyMap<string, NutrientTarget>

  constructor(
    readonly formatting: Formatter,
    readonly meals: MealNutrients,
    targets: readonly NutrientTarget[],
    includeEnergy: boolean,
  ) {
    // Has to come before the choices, which read the targets for their codes, labels and
    // operators.
    this.targets = new Map(targets.map((target) => [target.metricCode, target]))
    // The set keeps the first place of each code, so a leading nutrient that also has a target is
    // listed once, among the leading ones.
    this.choices = [...new Set([...leadingNutrientCodes, ...this.targets.keys()])]
      .filter((code) => includeEnergy || code !== 'energy')
      .map((code) => {
        const target = this.targets.get(code)
        const label = formatting.metricLabel(code, target?.label ?? this.firstAmount(code)?.label ?? code)
        return { code, metricCode: code, label, operator: target?.operator }
      })
  }

  /** A nutrient that no meal has an amount of gets no row: unknown is not 0. */
  rows(hidden: readonly string[], order: readonly string[] = []): TodayNutrientProgress[] {
    return OverviewLayoutStore.visible(this.choices, { order, hidden }).flatMap(({ code, label }) => {
      const target = this.targets.get(code) ?? null
      // The target's unit comes first, so that the total can be compared with its bounds.
      const unit = target?.unit ?? this.firstAmount(code)?.unit ?? null
      // Kept apart by meal, since the check for gaps needs to know which meal came out empty. An
      // amount that doesn't convert is dropped and counts as absent.
      const byMeal = this.meals.map((meal) =>
        meal.flatMap((amount) => (amount.code === code && amountIn(unit, amount)) || []),
      )
      // The sum works by date, so all amounts get the same made-up one. With no amounts there is
      // no entry, and the row is left out.
      const total = sumEstimatesByDate(byMeal.flat().map((amount) => ({ ...amount, date: 'today' }))).get('today')
      // A meal without the nutrient makes the total partial only if leavesGap says so for its
      // energy; otherwise one partial amount is enough.
      const partial = byMeal.some((amounts, index) =>
        amounts.length === 0 ? leavesGap(code, energyOf(this.meals[index])) : amounts.some((amount) => amount.partial),
      )
      return total ? new TodayNutrientProgress(this.formatting, code, label, unit, total, target, partial) : []
    })
  }

  private firstAmount(code: string): MealNutrient | undefined {
    return this.meals.flat().find((amount) => amount.code === code)
  }
}
