import { enduranceSportForExercise } from '@/contract/endurance/sports'
import { ActiveEnergyExplanation } from '@/contract/reads/energyBalance'
import type { EstimateRange } from '@/foundation/estimates/estimate'
import { meanOfKnown } from '@/foundation/numbers/statistics'
import type { CategoryCode } from '../catalogue/categories'
import { within } from '../snapshot/workspaceValue'
import { countedDistance, numbersOf, totalOf } from './fieldNumbers'
import type { Training, TrainingData } from './trainings'

/** How many times more energy than at rest an hour of it takes. */
const intensities: Readonly<Record<CategoryCode, number>> = {
  strength: 5,
  calisthenics: 5,
  climbing: 6.5,
  running: 9,
  walking: 3.5,
  hiking: 5.5,
  cycling: 7,
  swimming: 6.5,
  open_water_swimming: 7,
  conditioning: 7,
  mobility: 2.5,
  mind_body: 3,
  alpine: 6,
  snowshoeing: 7,
  skating: 7,
  rowing: 7,
  kayaking: 5,
  canoeing: 5,
  stand_up_paddleboarding: 5,
  meditation: 1,
  breathwork: 1,
}
const categories: Readonly<Record<string, number>> = intensities

/** Kilocalories that a kilogram uses in an hour at rest. */
const restingRate = 1
/** Kilocalories beyond rest that a kilogram uses to run a kilometre, at almost any pace. */
const runningCost = 0.9
const estimateSpread = 0.25

/** Of a session that is a single outdoor activity: the backpack's kilograms, and the kilometres of a run. */
function outdoorEffort({ details }: TrainingData, categoryCode: string | undefined) {
  const [exercise, another] = details.exercises
  const sport = exercise && !another ? enduranceSportForExercise(exercise.exerciseCode) : undefined
  if (!exercise || !sport) return { load: 0, kilometresRun: 0 }
  const load = sport.supportsBackpackLoad ? meanOfKnown(numbersOf(exercise, 'weight')) : null
  const metres = categoryCode === 'running' ? countedDistance(exercise) : null
  // With a slip in one lap, the others don't stand for the whole run.
  const isWhole = metres === totalOf(exercise, 'distance')
  return { load: load ?? 0, kilometresRun: isWhole ? (metres ?? 0) / 1000 : 0 }
}

export interface SessionEnergy {
  readonly energy: EstimateRange | null
  readonly estimated: boolean
  readonly explanation?: ActiveEnergyExplanation
}

/** The active energy that was recorded, else an estimate from the kind of training, its length and the weight moved. */
export function sessionEnergy(
  { body: { data } }: Training,
  categoryCode: string | undefined,
  weight: number | null,
): SessionEnergy {
  const { energyKcal, energyKcalLower, energyKcalUpper, durationMinutes } = data
  if (energyKcal !== null) {
    const energy = { value: energyKcal, lower: energyKcalLower ?? energyKcal, upper: energyKcalUpper ?? energyKcal }
    return { energy, estimated: energy.lower < energy.upper }
  }
  const intensity = categories[categoryCode ?? '']
  if (weight === null) return { energy: null, estimated: false, explanation: ActiveEnergyExplanation.MissingProfile }
  const { load, kilometresRun } = outdoorEffort(data, categoryCode)
  if (intensity === undefined || (durationMinutes === null && kilometresRun === 0))
    return { energy: null, estimated: false }
  const perKilogram =
    kilometresRun > 0 ? kilometresRun * runningCost : ((intensity - 1) * restingRate * (durationMinutes ?? 0)) / 60
  // A backpack heavier than its bearer is a slip of the finger.
  const weightMoved = load < weight ? weight + load : weight
  return {
    energy: within(perKilogram * weightMoved, estimateSpread),
    estimated: true,
    explanation: ActiveEnergyExplanation.ProfileEstimate,
  }
}
