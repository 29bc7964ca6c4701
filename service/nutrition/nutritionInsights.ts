/*
 * Turns recorded days into one amount per day for a nutrient, averages these over time windows and
 * sets them against targets. Control runs in two steps: dailyAmounts marks the days that are too
 * thin to judge, and countedAmounts then picks those that an average may use. nutritionInsights
 * gets the amounts through a callback, so the caller can work them out once and use the same ones
 * for its other readings. The series keeps excluded days with their flag, while the window
 * summaries leave them out.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import {
  type NutritionInsights,
  type NutritionTargetInsight,
  NutritionWindowCode,
  type NutritionWindowSummary,
} from '@/contract/reads/nutrition'
import { coreNutrientCodes, type NutrientCode } from '@/contract/records/nutrients'
import { TargetOrigin, TargetPeriod } from '@/contract/records/target'
import { addDays } from '@/foundation/dates/dayKeys'
import type { EstimateRange } from '@/foundation/estimates/estimate'
import { targetAttainmentSummary, type TargetBounds } from '@/foundation/targets/targetEvaluation'
import { rounded } from '../snapshot/workspaceValue'
import type { MealDay } from './mealDays'
import { isFood } from './meals'
import { nutrientName, nutrientUnit } from './workspaceMeal'

export interface NutrientTarget {
  readonly code: NutrientCode
  readonly target: TargetBounds
  readonly isPersonal: boolean
  /** The enrolled programme has changed the general recommendation. */
  readonly isFromProgram: boolean
  readonly caution?: string | undefined
}

export interface DailyAmount {
  readonly date: string
  readonly amount: EstimateRange
  readonly excluded: boolean
  readonly partial: boolean
}

/** A day with a single meal says nothing about what the person eats in a day. */
const fewestMeals = 2
const mostTargets = 40

export function dailyAmounts(days: readonly MealDay[], code: NutrientCode, today: string): DailyAmount[] {
  const amounts: DailyAmount[] = []
  for (const { date, meals, totals, partial } of days) {
    const amount = totals.get(code)
    const eaten = code === 'hydration' ? meals : meals.filter(isFood)
    // A past day needs two meals that pass isFood, but for hydration each meal counts. A breakfast
    // and a drink that isFood turns down leave one for energy, so the day is excluded there and
    // still counts for hydration. Today is never marked here, because countedAmounts drops it by
    // its date.
    const excluded = date !== today && eaten.length < fewestMeals
    // A day without a total gets no entry instead of a zero, which would pull the average down.
    if (amount) amounts.push({ date, amount, excluded, partial: partial.has(code) })
  }
  return amounts
}

/** The first day of each window; the phase only while there is one. */
export const windowStarts = (today: string, phaseStart: string | null) => ({
  [NutritionWindowCode.SevenDays]: addDays(today, -6),
  [NutritionWindowCode.ThirtyDays]: addDays(today, -29),
  [NutritionWindowCode.Phase]: phaseStart,
})
export type WindowStarts = ReturnType<typeof windowStarts>

/** Today is not over yet, so it doesn't count. */
export const countedAmounts = (amounts: readonly DailyAmount[], from: string | null, today: string): DailyAmount[] =>
  from === null ? [] : amounts.filter(({ date, excluded }) => date >= from && date < today && !excluded)

function windowSummary(counted: readonly DailyAmount[], target: TargetBounds): NutritionWindowSummary {
  const { average, averageLower, averageUpper, attainment, periodsWithData } = targetAttainmentSummary(
    counted.map(({ amount }) => amount),
    target,
  )
  // The && passes a null on as null, so a window without an average doesn't show a rounded 0. One
  // partial day is enough to mark the whole window as partial.
  return {
    average: average && rounded(average),
    averageLower: averageLower && rounded(averageLower),
    averageUpper: averageUpper && rounded(averageUpper),
    attainment: attainment && rounded(attainment),
    periodsWithData,
    ...(counted.some(({ partial }) => partial) && { partial: true }),
  }
}

export function nutritionInsights(
  amountsOf: (code: NutrientCode) => readonly DailyAmount[],
  targets: readonly NutrientTarget[],
  tracked: readonly NutrientCode[],
  { today, starts, locale }: { today: string; starts: WindowStarts; locale: ContentLanguage },
): NutritionInsights {
  const insightOf = ({ code, target, isPersonal, caution }: NutrientTarget): NutritionTargetInsight => {
    const amounts = amountsOf(code)
    // The seven-day window starts six days back and today is not counted, so at most six finished
    // days go into its average. A null start gives an empty list, and the phase is then summarised
    // without days.
    const summary = (from: string | null) => windowSummary(countedAmounts(amounts, from, today), target)
    return {
      metricCode: code,
      label: nutrientName(locale, code),
      unit: nutrientUnit(code),
      ...target,
      period: TargetPeriod.Day,
      rationale: '',
      ...(caution && { caution }),
      origin: isPersonal ? TargetOrigin.PersonalOverride : 'population_reference',
      windows: {
        [NutritionWindowCode.SevenDays]: summary(starts[NutritionWindowCode.SevenDays]),
        [NutritionWindowCode.ThirtyDays]: summary(starts[NutritionWindowCode.ThirtyDays]),
        [NutritionWindowCode.Phase]: summary(starts[NutritionWindowCode.Phase]),
      },
      series: amounts.map(({ date, amount, excluded, partial }) => ({
        date,
        value: rounded(amount.value),
        lower: rounded(amount.lower),
        upper: rounded(amount.upper),
        coverageProbability: null,
        excluded,
        ...(partial && { partial }),
      })),
    }
  }
  // The cap comes after the filter, so targets that nobody asked for take up no room. Those kept
  // stay in the order in which they were given.
  return {
    today,
    // Today's card shows every one of them, so they are those that the person has asked for.
    targets: targets
      .filter(({ code, isPersonal }) => isPersonal || tracked.includes(code))
      .slice(0, mostTargets)
      .map(insightOf),
    overviewCodes: [...tracked],
    dailyCodes: [...coreNutrientCodes],
    suppressedCodes: [],
  }
}
