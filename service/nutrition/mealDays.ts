import { addDays, dayOf, instantAt } from '../days'
import type { Workspace } from '../workspace'
import { type Meal, meals } from './meals'

export interface MealDay {
  readonly date: string
  readonly meals: readonly Meal[]
}

/** As many days as the contract's lists of days may hold. */
export const daysInRead = 120

/** The last days on which meals were recorded, oldest first. */
export function mealDays(workspace: Workspace): MealDay[] {
  const { timezone } = workspace.person()
  const today = dayOf(workspace.now, timezone)
  const days = new Map<string, Meal[]>()
  const from = instantAt(addDays(today, 1 - daysInRead), '00:00', timezone)
  for (const meal of meals.list(workspace, { from, before: instantAt(addDays(today, 1), '00:00', timezone) })) {
    const date = dayOf(meal.at, timezone)
    const others = days.get(date)
    if (others) others.push(meal)
    else days.set(date, [meal])
  }
  return [...days].map(([date, own]) => ({ date, meals: own }))
}
