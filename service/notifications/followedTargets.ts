/*
 * Finds which targets a person follows and on which day they last did something for them, for the
 * planning of check-ins. At most one nutrition and one activity target result, each with a name
 * that can be given in any language. A target without an entry to date it by is left out.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { ActivityTargetMetric, ActivityTargetMode } from '@/contract/records/activityTargets'
import { type NutrientCode, nutrientCatalogue } from '@/contract/records/nutrients'
import { trainings } from '../movement/trainings'
import { isFood, meals } from '../nutrition/meals'
import { personalTargetsKind } from '../nutrition/nutritionPreferences'
import { nutrientName } from '../nutrition/workspaceMeal'
import { chosenOnKind, dailyActivityTargets } from '../profile/activityTargets'
import { currentProgramChange } from '../programmes/personalProgram'
import type { Workspace } from '../storage/workspace'
import { textOf } from '../wording/texts'
import type { FollowedTarget } from './planned'

const latest = { newestFirst: true, limit: 10 }

/** Whoever eats by a programme follows its target for energy. */
function energyOfProgram(workspace: Workspace): NutrientCode | undefined {
  const { deficit, surplus } = currentProgramChange(workspace)
  return deficit || surplus ? 'energy' : undefined
}

function nutritionTarget(workspace: Workspace): FollowedTarget[] {
  const own = workspace.setting(personalTargetsKind) ?? {}
  // The first nutrient in the catalogue's order with a target of the person's own wins. The
  // programme only matters if there is none.
  const code = nutrientCatalogue.find((nutrient) => own[nutrient.code])?.code ?? energyOfProgram(workspace)
  // Only the ten newest entries are searched for food. If none of them is, there is no nutrition
  // target.
  const meal = code && meals.list(workspace, latest).find(isFood)
  if (!meal) return []
  const name = (locale: ContentLanguage) => nutrientName(locale, code)
  return [{ subject: 'nutrition', name, lastEntry: workspace.dayOf(meal.at) }]
}

function activityTarget(workspace: Workspace): FollowedTarget[] {
  const chosenOn = workspace.setting(chosenOnKind)
  const code =
    chosenOn && dailyActivityTargets(workspace).find(({ mode }) => mode === ActivityTargetMode.Custom)?.metricCode
  if (!code) return []
  const [training] = trainings.list(workspace, latest)
  // The later of two days counts, and day keys sort as text. With a target chosen on 2024-03-10
  // and the last training on 2024-03-08, it is the 10th, so a new target is not overdue from the
  // start. Without either day the list is empty, and so is the result.
  const days = [chosenOn[code] ?? [], training ? workspace.dayOf(training.at) : []].flat()
  const label = code === ActivityTargetMetric.Energy ? 'activityTargets.energy' : 'activityTargets.minutes'
  const name = (locale: ContentLanguage) => textOf(locale, label)
  return days
    .sort()
    .slice(-1)
    .map((lastEntry) => ({ subject: 'movement', name, lastEntry }))
}

/** One of each at the most: what is recorded for one target counts for the others too. */
export const followedTargets = (workspace: Workspace): FollowedTarget[] => [
  ...nutritionTarget(workspace),
  ...activityTarget(workspace),
]
