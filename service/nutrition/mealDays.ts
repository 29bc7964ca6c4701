import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { Workspace } from '../storage/workspace'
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
  const today = formatZonedDate(workspace.now, timezone)
  const eaten = meals.list(workspace, spanOfDays(addDays(today, 1 - daysInRead), addDays(today, 1), timezone))
  return [...groupBy(eaten, ({ at }) => formatZonedDate(at, timezone))].map(([date, own]) => ({ date, meals: own }))
}
