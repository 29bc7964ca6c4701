/*
 * Turns recorded meals and nutrient targets into evidence: one meal with its day, a list of recent
 * meals, totals per day, and the targets to judge them by. Nutrient amounts go through totalOf, so
 * a meal and a day word what is unknown or partial in the same way. The callers choose the
 * nutrient codes, and passing the same codes to totals and targets is what makes them comparable.
 */
import { assistantToolNames as tools } from '@/contract/assistant/tools'
import {
  coreNutrientCodes,
  nutrientCatalogue,
  type NutrientCode,
  trackedNutrientCodes,
} from '@/contract/records/nutrients'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sum } from '@/foundation/numbers/statistics'
import { isFood, type Meal, meals } from '../nutrition/meals'
import { trackedNutrientsKind } from '../nutrition/nutritionPreferences'
import { nutrientTargets } from '../nutrition/nutritionRead'
import { lacks, mayHideSome, mealNutrient, nutrientUnit } from '../nutrition/workspaceMeal'
import { currentBasics } from '../profile/currentBasics'
import type { Workspace } from '../storage/workspace'
import { targetText } from '../wording/targetText'
import { type Evidence, evidence, type Period, spanOf } from './evidence'
import { plannedMeals } from './plannedItems'

const mostMeals = 12

/** A total that lacks some of the meals says so: it is a lower bound. */
function totalOf(eaten: readonly Meal[], code: NutrientCode): string {
  // A meal without a value for the nutrient drops out here, but a recorded 0 stays, because ??
  // replaces only null and undefined.
  const known = eaten.flatMap((meal) => mealNutrient(meal, code)?.value ?? [])
  // A sum of 0 is told as 0 only if no meal may hide some of the nutrient; otherwise it is
  // "unknown".
  if (known.length === 0 || (sum(known) === 0 && mayHideSome(eaten, code))) return 'unknown'
  const isPartial = eaten.some((meal) => lacks(meal, code))
  // 4.2 and 3.15 mg with a third meal that lacks the value give "at least 7.35 mg". Number()
  // undoes the padding and exponents of toPrecision: 12345.6 becomes "1.235e+4" and then 12350.
  return `${isPartial ? 'at least ' : ''}${Number(sum(known).toPrecision(4))} ${nutrientUnit(code)}`
}

const totalsOf = (eaten: readonly Meal[], codes: readonly NutrientCode[]) =>
  Object.fromEntries(codes.map((code) => [code, totalOf(eaten, code)]))

/** Those that the person follows. */
export const followedNutrients = (workspace: Workspace): NutrientCode[] =>
  trackedNutrientCodes(workspace.setting(trackedNutrientsKind) ?? [])

/**
 * The nutrients are totals over a list of one, so a single meal can also say "unknown" or "at
 * least".
 */
export function mealInFull(meal: Meal, codes: readonly NutrientCode[] = coreNutrientCodes) {
  const { title, description, details } = meal.body.data
  return {
    recordId: meal.id,
    occurredAt: meal.at,
    title,
    description,
    components: details.components,
    nutrients: totalsOf([meal], codes),
    assumptions: details.assumptions,
    confidence: details.confidence,
  }
}

/** A meal with every nutrient that its page shows, and the day that it has to be judged by. */
export function mealInItsDay(workspace: Workspace, recordId: number): Evidence[] {
  const meal = meals.find(workspace, recordId)
  // Without the meal there is no date, so no day, target or plan can follow.
  if (!meal) return [evidence('workspace/meal', { recordId }, undefined)]
  const followed = followedNutrients(workspace)
  // Keeps the order of the catalogue. A followed nutrient stays even if this meal has no value for
  // it, and one that isn't followed is added if the meal has a value.
  const codes = nutrientCatalogue
    .map(({ code }) => code)
    .filter((code) => followed.includes(code) || mealNutrient(meal, code) !== null)
  const date = workspace.dayOf(meal.at)
  const day = { fromDate: date, toDate: date }
  // Meal, day and target get the same codes, so each amount can be set against the other two.
  // Planned meals are added only if the meal's local day is today.
  return [
    evidence('workspace/meal', { recordId }, mealInFull(meal, codes)),
    dailyTotals(workspace, day, codes),
    nutritionTargetEvidence(workspace, codes),
    recentMeals(workspace, day),
    ...(date === workspace.dayOf() ? [plannedMeals(workspace, date)] : []),
  ]
}

export function recentMeals(workspace: Workspace, period: Period): Evidence {
  // Only the newest twelve meals are listed, and the same limit is named in the arguments.
  // kcalIsPartial appears only where the energy is partial.
  const eaten = meals
    .list(workspace, { ...spanOf(workspace, period), newestFirst: true, limit: mostMeals })
    .map(({ id, at, body: { data } }) => ({
      recordId: id,
      occurredAt: at,
      title: data.title,
      kcal: data.energyKcal,
      ...(data.details.partial.includes('energy') && { kcalIsPartial: true }),
    }))
  return evidence(tools.queryHistory, { domain: 'nutrition', ...period, limit: mostMeals }, eaten)
}

export function dailyTotals(
  workspace: Workspace,
  period: Period,
  codes: readonly NutrientCode[] = coreNutrientCodes,
): Evidence {
  // Days are the person's local days, and a day without records has no row, not a row of zeros.
  // The count takes in only what isFood accepts, while the totals add up all records of the day.
  const days = [...groupBy(meals.list(workspace, spanOf(workspace, period)), ({ at }) => workspace.dayOf(at))].map(
    ([date, eaten]) => ({ date, meals: eaten.filter(isFood).length, ...totalsOf(eaten, codes) }),
  )
  return evidence(tools.getAggregates, { ...period, metricCodes: codes }, days)
}

export function nutritionTargetEvidence(
  workspace: Workspace,
  codes: readonly NutrientCode[] = coreNutrientCodes,
): Evidence {
  // A personal target is labelled as such even if it is also from the programme. A missing caution
  // is filtered out, so it leaves no trailing space. The wording is English whatever the person's
  // locale.
  const targets = nutrientTargets(workspace, currentBasics(workspace))
    .filter(({ code }) => codes.includes(code))
    .map(({ code, target, isPersonal, isFromProgram, caution }) => [
      code,
      [
        targetText(target, nutrientUnit(code), 'en'),
        isPersonal ? '(personal)' : isFromProgram ? '(from my program)' : '(general reference)',
        caution,
      ]
        .filter(Boolean)
        .join(' '),
    ])
  return evidence(tools.getTargets, { domain: 'nutrition' }, Object.fromEntries(targets))
}
