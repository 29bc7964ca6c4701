/*
 * Sets the day's totals so far against the given targets, one entry for each up to the cap, in the
 * order they come in. It doesn't filter them, so the caller chooses which ones to pass.
 */
import type { WorkspaceCurrent } from '@/contract/sync/workspace'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { attainmentOf } from '@/foundation/targets/targetEvaluation'
import { workspaceValue } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { targetText } from '../wording/targetText'
import type { MealDay } from './mealDays'
import type { NutrientTarget } from './nutritionInsights'
import { nutrientName, nutrientUnit } from './workspaceMeal'

const mostTargets = 20

/** What was eaten so far today against the targets that the person follows. */
export function nutritionToday(
  workspace: Workspace,
  days: readonly MealDay[],
  targets: readonly NutrientTarget[],
): NonNullable<WorkspaceCurrent['nutritionToday']> {
  const { timezone, locale } = workspace.person()
  const date = formatZonedDate(workspace.now, timezone)
  const today = days.find((day) => day.date === date)
  return {
    date,
    mealsRecorded: today?.meals.length ?? 0,
    targets: targets.slice(0, mostTargets).map(({ code, target }) => {
      // Null where the day has no entry or no total for this nutrient. It stays null in current,
      // so the card can tell an unknown amount from a measured 0.
      const eaten = today?.totals.get(code) ?? null
      const unit = nutrientUnit(code)
      return {
        code,
        label: nutrientName(locale, code),
        targetLabel: targetText(target, unit, locale),
        current: eaten && workspaceValue(eaten, unit),
        state: attainmentOf(eaten, target),
      }
    }),
  }
}
