import { nutrientCatalogue, type NutrientCode } from '@/contract/records/nutrients'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { estimateAggregator, type EstimateRange } from '@/foundation/estimates/estimate'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { Workspace } from '../storage/workspace'
import { type Meal, meals } from './meals'
import { lacks, mayHideSome, mealNutrient } from './workspaceMeal'

/** Without the nutrients that no meal of the day names. */
type Totals = ReadonlyMap<NutrientCode, EstimateRange>

export interface MealDay {
  readonly date: string
  readonly meals: readonly Meal[]
  readonly totals: Totals
  /** The nutrients that some food of the day has no amount of: their totals are only the least that was eaten. */
  readonly partial: ReadonlySet<NutrientCode>
}

/** As many days as the contract's lists of days may hold. */
export const daysInRead = 120

/** By a day's first meal. A stored body stays the same object until it is changed, so only changed days are added up. */
const knownTotals = new WeakMap<object, Omit<MealDay, 'date'>>()

function totalsOf(own: readonly Meal[]): Omit<MealDay, 'date'> {
  const first = own[0]?.body ?? {}
  const known = knownTotals.get(first)
  if (known?.meals.length === own.length && known.meals.every(({ body }, index) => body === own[index]?.body)) {
    // They may have been moved since: their time is no part of their bodies.
    return { ...known, meals: own }
  }
  const totals = new Map<NutrientCode, EstimateRange>()
  const partial = new Set<NutrientCode>()
  for (const { code } of nutrientCatalogue) {
    const total = estimateAggregator.sum(own.flatMap((meal) => mealNutrient(meal, code) ?? []))
    if (total && (total.value > 0 || !mayHideSome(own, code))) totals.set(code, total)
    if (own.some((meal) => lacks(meal, code))) partial.add(code)
  }
  const day = { meals: own, totals, partial }
  knownTotals.set(first, day)
  return day
}

/** The last days on which meals were recorded, oldest first. */
export function mealDays(workspace: Workspace): MealDay[] {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const eaten = meals.list(workspace, spanOfDays(addDays(today, 1 - daysInRead), addDays(today, 1), timezone))
  return [...groupBy(eaten, ({ at }) => formatZonedDate(at, timezone))].map(([date, own]) => ({
    date,
    ...totalsOf(own),
  }))
}
