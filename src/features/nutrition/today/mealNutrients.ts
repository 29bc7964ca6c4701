import type { WorkspaceMeal } from '@/contract/reads/nutrition'
import { formatZonedDate } from '@/foundation/dates/dayKeys'

export interface MealNutrient {
  readonly code: string
  readonly label: string
  readonly unit: string | null
  readonly value: number
  readonly lower: number | null
  readonly upper: number | null
  /** Some food of the meal has no amount of it. */
  readonly partial?: boolean
}

/** One list for each meal. A meal of which nothing is known has an empty one, which makes every total partial. */
export type MealNutrients = readonly (readonly MealNutrient[])[]

type NutrientsOfMeal = Pick<WorkspaceMeal, 'occurredAt' | 'nutrients' | 'partialNutrientCodes'>

export const mealNutrientsOn = (meals: readonly NutrientsOfMeal[], day: string, timeZone: string): MealNutrients =>
  meals
    .filter(({ occurredAt }) => formatZonedDate(occurredAt, timeZone) === day)
    .map(({ nutrients, partialNutrientCodes = [] }) =>
      nutrients.flatMap(({ code, label, amount }) =>
        typeof amount?.value === 'number'
          ? {
              code,
              label,
              unit: amount.unit,
              value: amount.value,
              lower: amount.lower,
              upper: amount.upper,
              partial: partialNutrientCodes.includes(code),
            }
          : [],
      ),
    )

/** The size of each unit, in the smallest of its kind. */
const unitFamilies: readonly ReadonlyMap<string | null, number>[] = [
  { µg: 1, ug: 1, mcg: 1, mg: 1e3, g: 1e6, kg: 1e9 },
  { kJ: 1, kj: 1, kcal: 4.184 },
  { ml: 1, mL: 1, l: 1e3, L: 1e3 },
].map((sizes) => new Map(Object.entries(sizes)))

/** Nothing where the units don't convert, as international units don't into a weight. */
export function amountIn(unit: string | null, amount: MealNutrient): MealNutrient | undefined {
  if (amount.unit === unit) return amount
  const family = unitFamilies.find((sizes) => sizes.has(unit))
  const [from, to] = [family?.get(amount.unit), family?.get(unit)]
  if (!from || !to) return undefined
  const convert = (number: number) => (number * from) / to
  const { value, lower, upper } = amount
  return { ...amount, unit, value: convert(value), lower: lower && convert(lower), upper: upper && convert(upper) }
}
