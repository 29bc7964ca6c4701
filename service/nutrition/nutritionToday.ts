import type { WorkspaceCurrent } from '@/contract/sync/workspace'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { estimateAggregator } from '@/foundation/estimates/estimate'
import { attainmentOf } from '@/foundation/targets/targetEvaluation'
import { workspaceValue } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { targetText } from '../wording/targetText'
import type { MealDay } from './mealDays'
import type { NutrientTarget } from './nutritionInsights'
import { mealNutrient, nutrientName, nutrientUnit } from './workspaceMeal'

const mostTargets = 20

/** What was eaten so far today against the targets that the person follows. */
export function nutritionToday(
  workspace: Workspace,
  days: readonly MealDay[],
  targets: readonly NutrientTarget[],
): NonNullable<WorkspaceCurrent['nutritionToday']> {
  const { timezone, locale } = workspace.person()
  const date = formatZonedDate(workspace.now, timezone)
  const today = days.find((day) => day.date === date)?.meals ?? []
  return {
    date,
    mealsRecorded: today.length,
    targets: targets.slice(0, mostTargets).map(({ code, target }) => {
      const eaten = estimateAggregator.sum(today.flatMap((meal) => mealNutrient(meal, code) ?? [])) ?? null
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
