import { enduranceSportForExercise } from '@/contract/endurance/sports'
import { ActiveEnergyExplanation } from '@/contract/reads/energyBalance'
import type { EstimateRange } from '@/foundation/estimates/estimate'
import { meanOfKnown, sum } from '@/foundation/numbers/statistics'
import type { CategoryCode } from '../catalogue/categories'
import { within } from '../snapshot/workspaceValue'
import { countedDistance, exerciseMinutes, numbersOf, totalOf } from './fieldNumbers'
import type { SessionContext } from './movementSession'
import type { RecordedExercise, Training, TrainingData } from './trainings'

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

/** What a session's energy is estimated from, beside what it tells itself. */
type Basis = Pick<SessionContext, 'exercises' | 'weight'>

/** Of a session that is a single outdoor activity: the backpack's kilograms, and the kilometres of a run. */
function outdoorEffort({ details }: TrainingData, { exercises }: Basis) {
  const [exercise, another] = details.exercises
  const sport = exercise && !another ? enduranceSportForExercise(exercise.exerciseCode) : undefined
  if (!exercise || !sport) return { load: 0, kilometresRun: 0 }
  const load = sport.supportsBackpackLoad ? meanOfKnown(numbersOf(exercise, 'weight')) : null
  const isRun = exercises.get(exercise.exerciseCode)?.categoryCode === 'running'
  const metres = isRun ? countedDistance(exercise) : null
  // With a slip in one lap, the others don't stand for the whole run.
  const isWhole = metres === totalOf(exercise, 'distance')
  return { load: load ?? 0, kilometresRun: isWhole ? (metres ?? 0) / 1000 : 0 }
}

/**
 * What a kilogram uses beyond rest in a session of this length; null for exercises of no known kind. Each counts for its
 * own time, and those that tell none share what is left: ten minutes on the treadmill make no run of a gym session.
 */
function energyOfKilogram(minutes: number, recorded: readonly RecordedExercise[], { exercises }: Basis): number | null {
  const parts = recorded.flatMap((exercise) => {
    const intensity = categories[exercises.get(exercise.exerciseCode)?.categoryCode ?? '']
    return intensity === undefined
      ? []
      : { minutes: exerciseMinutes(exercise), rate: ((intensity - 1) * restingRate) / 60 }
  })
  if (parts.length === 0) return null
  const told = sum(parts.map((part) => part.minutes ?? 0))
  const open = parts.filter((part) => part.minutes === null)
  const moving = parts.filter(({ rate }) => rate > 0)
  const restRate = meanOfKnown((open.length > 0 ? open : moving).map(({ rate }) => rate)) ?? 0
  const ofTold = sum(parts.map((part) => (part.minutes ?? 0) * part.rate))
  return ofTold * Math.min(1, minutes / (told || 1)) + Math.max(0, minutes - told) * restRate
}

export interface SessionEnergy {
  readonly energy: EstimateRange | null
  readonly estimated: boolean
  readonly explanation?: ActiveEnergyExplanation
}

/** The active energy that was recorded, else an estimate from the kinds of training, their length and the weight moved. */
export function sessionEnergy({ body: { data } }: Pick<Training, 'body'>, basis: Basis): SessionEnergy {
  const { energyKcal, energyKcalLower, energyKcalUpper, durationMinutes, details } = data
  if (energyKcal !== null) {
    const energy = { value: energyKcal, lower: energyKcalLower ?? energyKcal, upper: energyKcalUpper ?? energyKcal }
    return { energy, estimated: energy.lower < energy.upper }
  }
  const { weight } = basis
  if (weight === null) return { energy: null, estimated: false, explanation: ActiveEnergyExplanation.MissingProfile }
  const { load, kilometresRun } = outdoorEffort(data, basis)
  const ofTime = durationMinutes === null ? null : energyOfKilogram(durationMinutes, details.exercises, basis)
  const perKilogram = kilometresRun > 0 ? kilometresRun * runningCost : ofTime
  if (perKilogram === null) return { energy: null, estimated: false }
  // A backpack heavier than its bearer is a slip of the finger.
  const weightMoved = load < weight ? weight + load : weight
  return {
    energy: within(perKilogram * weightMoved, estimateSpread),
    estimated: true,
    explanation: ActiveEnergyExplanation.ProfileEstimate,
  }
}

/** Of one exercise, whatever else its session held. */
export function exerciseEnergy({ body }: Training, exercise: RecordedExercise, basis: Basis): SessionEnergy {
  const { energyKcalLower: _lower, energyKcalUpper: _upper, ...data } = body.data
  if (data.details.exercises.length === 1) return sessionEnergy({ body }, basis)
  const { value = null, lower, upper } = exercise.activeEnergy ?? {}
  const own: TrainingData = {
    ...data,
    energyKcal: value,
    ...(lower !== undefined && { energyKcalLower: lower }),
    ...(upper !== undefined && { energyKcalUpper: upper }),
    durationMinutes: exerciseMinutes(exercise),
    details: { ...data.details, exercises: [exercise] },
  }
  return sessionEnergy({ body: { ...body, data: own } }, basis)
}
