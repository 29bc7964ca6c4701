/*
 * Puts together what the nutrition pages show, from days of meals and targets that the caller
 * passes in. nutrientTargets decides which target holds for each nutrient, and its result is meant
 * to be handed to nutritionRead. There the daily amounts are worked out once per nutrient, and the
 * insights, markers and other readings share them, so their averages rest on the same days.
 * Supplements are read separately from the regimen and its intakes. Dates follow the person's time
 * zone, and the caps keep the lists bounded.
 */
import { isDeepStrictEqual } from 'node:util'
import type { z } from 'zod'
import {
  type NutritionReadings,
  NutritionWindowCode,
  type SupplementIntakeDay,
  type WorkspaceNutritionSchema,
} from '@/contract/reads/nutrition'
import { nutrientCatalogue, type NutrientCode, trackedNutrientCodes } from '@/contract/records/nutrients'
import { TargetAttainment } from '@/contract/records/target'
import { DoseStatus, RegimenKind } from '@/contract/records/profileFacts'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { estimateAggregator } from '@/foundation/estimates/estimate'
import { attainmentOf, type TargetBounds } from '@/foundation/targets/targetEvaluation'
import { currentLifeStage } from '../health/careRead'
import { usualTrainingEnergy } from '../movement/usualTraining'
import { missingBasics, type PersonBasics, referenceStatus } from '../profile/personBasics'
import { currentProgramChange } from '../programmes/personalProgram'
import { workspaceValue } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { targetText } from '../wording/targetText'
import type { MealDay } from './mealDays'
import { mealNotes } from './mealNotes'
import { countedAmounts, dailyAmounts, type NutrientTarget, nutritionInsights, windowStarts } from './nutritionInsights'
import { chosenNutrients, personalTargetsKind, trackedNutrientsKind } from './nutritionPreferences'
import { referenceIntakes } from './referenceIntakes'
import { dailyIntakes, regimenKind } from './regimen'
import { safeFoods } from './safeFoods'
import { targetCaution } from './targetCaution'
import { nutrientName, nutrientUnit, toWorkspaceMeal } from './workspaceMeal'

/** Older meals come page by page; these are enough for today and for the start of the history. */
const daysWithMeals = 7
const mostMeals = 300
const mostMarkers = 40
const mostSupplements = 100
/** A supplement's page counts its intakes as those of the last 30 days. */
const daysOfIntakes = 30

export function nutrientTargets(workspace: Workspace, basics: PersonBasics): NutrientTarget[] {
  const stage = currentLifeStage(workspace, basics.dueDate)
  const training = usualTrainingEnergy(workspace, basics.weight)
  const personal = workspace.setting(personalTargetsKind) ?? {}
  const cautionOf = (code: NutrientCode, target: TargetBounds, isPersonal: boolean) =>
    targetCaution(workspace, code, { target, isPersonal }, basics, stage, training)
  // Nobody's fat and carbohydrate follow an energy that is too little for them.
  const { energy: ownEnergy, ...others } = personal
  // An own energy target that draws a caution is kept out of the calculation of the other
  // references. It still holds as the target for energy itself, since personal is looked up first
  // further down, and it is shown with its caution.
  const own = ownEnergy && !cautionOf('energy', ownEnergy, true) ? personal : others
  const eating = { training, restingEnergy: basics.restingEnergy, own }
  const general = referenceIntakes(basics, stage, eating)
  const program = currentProgramChange(workspace, basics)
  // The references are worked out twice, with and without the programme's change. Only by
  // comparing the two can a target be recognised as the programme's.
  const references = referenceIntakes(basics, stage, { ...eating, program })
  return nutrientCatalogue.flatMap(({ code }) => {
    // The person's own target comes before the reference. A nutrient with neither gets no entry,
    // so callers must expect codes to be missing.
    const target = personal[code] ?? references.get(code)
    if (!target) return []
    const isPersonal = personal[code] !== undefined
    // The targets are objects, so they are compared by content; === would take equal ones for
    // different. A target that exists only with the programme also counts as the programme's.
    const isFromProgram = !isPersonal && !isDeepStrictEqual(target, general.get(code))
    return [{ code, target, isPersonal, isFromProgram, caution: cautionOf(code, target, isPersonal) }]
  })
}

function supplements(workspace: Workspace, timezone: string) {
  // Going back 29 days makes 30 with today. Starting at midnight in the person's time zone keeps
  // the first day whole.
  const from = startOfDay(addDays(formatZonedDate(workspace.now, timezone), 1 - daysOfIntakes), timezone)
  const current = workspace
    .list(regimenKind, { newestFirst: true })
    .filter(({ body }) => body.kind === RegimenKind.Supplement)
    .slice(0, mostSupplements)
  // Intakes hold names and not ids, so the name links a dose to its supplement. Doses under a name
  // that is not in this list are passed over.
  const ids = new Map(current.map(({ id, body }) => [body.name, String(id)]))
  const intakes = new Map<string, string[]>()
  for (const { at, body } of dailyIntakes.list(workspace, { from })) {
    const taken = body.data.items.flatMap(({ name, status }) =>
      status === DoseStatus.Taken ? (ids.get(name) ?? []) : [],
    )
    const date = formatZonedDate(at, timezone)
    // Several records can fall on one date. The set joins them: ids 4 and 5 from one record and 5
    // from another give 4 and 5. A day on which nothing listed was taken gets no entry.
    if (taken.length > 0) intakes.set(date, [...new Set([...(intakes.get(date) ?? []), ...taken])])
  }
  return {
    current: current.map(({ id, body: { itemKey, name, routine, instructions } }) => ({
      id: String(id),
      itemKey,
      name,
      routine,
      instructions,
    })),
    intakes: [...intakes]
      .map(([date, itemIds]): SupplementIntakeDay => ({ date, itemIds }))
      .reverse()
      .slice(0, daysOfIntakes),
  }
}

/** What the nutrition pages read: recorded food against the person's targets. */
export function nutritionRead(
  workspace: Workspace,
  basics: PersonBasics,
  targets: readonly NutrientTarget[],
  days: readonly MealDay[],
  phaseStart: string | null,
): z.input<typeof WorkspaceNutritionSchema> {
  const { timezone, locale } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const starts = windowStarts(today, phaseStart)
  // The phase may have begun before the thirty days, and then its start decides how far back to
  // read: 90 days for a phase that began 90 days ago. Without a phase today stands in, which is
  // later than the other start and so changes nothing. Day keys sort as text in the order of time.
  const firstInWindows = [starts[NutritionWindowCode.ThirtyDays], phaseStart ?? today].sort()[0] ?? today
  const inWindows = days.filter(({ date }) => date >= firstInWindows)
  // Covers the whole catalogue and not just the tracked nutrients, because nutrientReadings below
  // also reports on the others.
  const amounts = new Map(nutrientCatalogue.map(({ code }) => [code, dailyAmounts(inWindows, code, today)]))
  const amountsOf = (code: NutrientCode) => amounts.get(code) ?? []

  const tracked = trackedNutrientCodes(workspace.setting(trackedNutrientsKind) ?? [])
  const readingsOf = (code: NutrientCode): NutritionReadings => {
    const target = targets.find((candidate) => candidate.code === code)?.target
    const amounts = amountsOf(code)
    return Object.values(NutritionWindowCode).flatMap((period) => {
      const start = starts[period]
      if (start === null) return []
      // The same counted days as in the insights, so both agree. Where there is no mean, current
      // is null, and attainmentOf gets that null to judge by.
      const average = estimateAggregator.mean(countedAmounts(amounts, start, today).map(({ amount }) => amount)) ?? null
      return {
        period,
        current: average && workspaceValue(average, nutrientUnit(code)),
        state: target ? attainmentOf(average, target) : TargetAttainment.Missing,
      }
    })
  }
  const recommendations = targets.map(({ code, target, isPersonal, isFromProgram, caution }) => ({
    code,
    targetLabel: targetText(target, nutrientUnit(code), locale),
    generalReference: !isPersonal && !isFromProgram,
    ...(caution && { caution }),
  }))
  // Markers come from the recommendations, so a tracked nutrient without a target is not among
  // them. If it has a reading it turns up in nutrientReadings, which takes what the markers leave.
  const markers = recommendations
    .filter(({ code }) => tracked.includes(code))
    .slice(0, mostMarkers)
    .map(({ code, targetLabel, generalReference }) => ({
      code,
      targetLabel,
      generalReference,
      label: nutrientName(locale, code),
      readings: readingsOf(code),
    }))
  const needs = missingBasics(basics)
  // Today and the six days before it.
  const latestMeals = addDays(today, 1 - daysWithMeals)
  const notesOf = mealNotes(workspace, basics)
  const chosen = chosenNutrients(workspace)
  const foods = safeFoods(workspace, basics.dueDate)

  return {
    insights: nutritionInsights(amountsOf, targets, tracked, { today, starts, locale }),
    generalReferenceStatus: referenceStatus(basics),
    ...(needs.length > 0 && { generalReferenceNeeds: needs }),
    markers,
    featuredMarkerCode: markers[0]?.code ?? null,
    recommendations,
    ...(foods.length > 0 && { safeFoods: foods }),
    nutrientReadings: nutrientCatalogue
      .filter(({ code }) => !markers.some((marker) => marker.code === code))
      .map(({ code }) => ({ code, readings: readingsOf(code) }))
      .filter(({ readings }) => readings.some(({ current }) => current !== null)),
    meals: days
      .flatMap(({ date, meals, totals }) => {
        // Where the day's total is open, a single meal without any must not stand for it.
        const known = chosen.filter((code) => totals.has(code))
        // Each meal carries its day's known codes along, because the day is lost once the list is
        // flat. The list is reversed before it is cut, so with days in order of time the cap drops
        // the oldest meals.
        return date >= latestMeals ? meals.map((meal) => ({ meal, known })) : []
      })
      .reverse()
      .slice(0, mostMeals)
      .map(({ meal, known }) => toWorkspaceMeal(meal, locale, notesOf(meal), known)),
    supplements: supplements(workspace, timezone),
    days: days.toReversed().map(({ date, meals, totals }) => {
      // A day whose energy is unknown gives null here and still reports its number of meals.
      const energy = totals.get('energy') ?? null
      return { date, mealsRecorded: meals.length, energy: energy && workspaceValue(energy, 'kcal') }
    }),
  }
}
