import { nutrientCatalogue, type NutrientCode } from '@/contract/records/nutrients'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { estimateAggregator, type EstimateRange } from '@/foundation/estimates/estimate'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { Workspace } from '../storage/workspace'
import { type Meal, meals } from './meals'
import { mealNutrient } from './workspaceMeal'

/** Without the nutrients that no meal of the day names. */
type Totals = ReadonlyMap<NutrientCode, EstimateRange>

export interface MealDay {
  readonly date: string
  readonly meals: readonly Meal[]
  readonly totals: Totals
}

/** As many days as the contract's lists of days may hold. */
export const daysInRead = 120

/** By a day's first meal. A stored body stays the same object until it is changed, so only changed days are added up. */
const knownTotals = new WeakMap<object, Omit<MealDay, 'date'>>()

function totalsOf(own: readonly Meal[]): Totals {
  const first = own[0]?.body ?? {}
  const known = knownTotals.get(first)
  if (known?.meals.length === own.length && known.meals.every(({ body }, index) => body === own[index]?.body)) {
    return known.totals
  }
  const totals = new Map<NutrientCode, EstimateRange>()
  for (const { code } of nutrientCatalogue) {
    const total = estimateAggregator.sum(own.flatMap((meal) => mealNutrient(meal, code) ?? []))
    if (total) totals.set(code, total)
  }
  knownTotals.set(first, { meals: own, totals })
  return totals
}

/** The last days on which meals were recorded, oldest first. */
export function mealDays(workspace: Workspace): MealDay[] {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const eaten = meals.list(workspace, spanOfDays(addDays(today, 1 - daysInRead), addDays(today, 1), timezone))
  return [...groupBy(eaten, ({ at }) => formatZonedDate(at, timezone))].map(([date, own]) => ({
    date,
    meals: own,
    totals: totalsOf(own),
  }))
}
