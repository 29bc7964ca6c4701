/*
 * Sets the energy a person ate against the energy they used, day by day for a week up to today in
 * their own time zone. The resting need and the everyday movement are worked out once from the
 * person's basics and serve the whole week, while food is looked up by date and movement comes
 * from the sessions of that date. Rest has to be known first, because everyday movement is what
 * the daily need holds beyond it. The latest day is then repeated at the top level of the answer,
 * beside the targets for food and activity.
 */
import type { EnergyAmount, EnergyBalance, EnergyBalanceDay } from '@/contract/reads/energyBalance'
import { RestingEnergyMethod } from '@/contract/reads/energyBalance'
import { ActivityTargetMetric } from '@/contract/records/activityTargets'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import type { EstimateRange } from '@/foundation/estimates/estimate'
import type { TargetBounds } from '@/foundation/targets/targetEvaluation'
import { currentLifeStage } from '../health/careRead'
import type { SessionContext } from '../movement/movementSession'
import { sessionEnergy } from '../movement/sessionEnergy'
import { trainingDays } from '../movement/trainingDays'
import type { Training } from '../movement/trainings'
import { dailyActivityTargets } from '../profile/activityTargets'
import { adultBasics, knownBasics, type PersonBasics } from '../profile/personBasics'
import { exactly, rounded, within } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { type ActiveEnergy, activeEnergy } from './activeEnergy'
import type { MealDay } from './mealDays'
import { dailyEnergyNeed, energyInMilk, type LifeStage, needSpread, restingEnergyNeed } from './referenceIntakes'

const daysOfHistory = 7
const restingSpread = 0.1

type Parts = Omit<EnergyBalanceDay, 'date' | 'complete'>

function amountOf(
  estimate: EstimateRange | null | undefined,
  isPartial = false,
  isEstimated = false,
): EnergyAmount | null {
  // Nothing known stays null, which readers can tell apart from a known zero.
  if (!estimate) return null
  const { value, lower, upper } = estimate
  // Compared before rounding, so even a narrow range is still marked as estimated.
  const hasRange = lower < upper
  return {
    value: rounded(value),
    ...((hasRange || isEstimated) && { estimated: true }),
    ...(isPartial && { partial: true as const }),
    lower: hasRange ? Math.max(0, rounded(lower)) : null,
    upper: hasRange ? rounded(upper) : null,
  }
}

/** What the body needs lying still, its milk included. */
function restingEnergy(basics: PersonBasics, milk: number): Pick<Parts, 'baseline' | 'restingMethod'> {
  // A recorded rate wins over the formula and needs none of the other basics.
  if (basics.restingEnergy !== null) {
    return { baseline: amountOf(exactly(basics.restingEnergy + milk)), restingMethod: RestingEnergyMethod.RecordedRate }
  }
  // Without these basics the baseline is null, and everydayMovement then gives null as well.
  const known = knownBasics(basics)
  if (!known) return { baseline: null }
  return {
    baseline: amountOf(within(restingEnergyNeed(known) + milk, restingSpread)),
    restingMethod: RestingEnergyMethod.MifflinStJeor,
  }
}

/** What the daily need, which the food target rests on too, holds beyond rest: the steps and chores of a usual day. */
function everydayMovement(basics: PersonBasics, stage: LifeStage, baseline: EnergyAmount | null): EstimateRange | null {
  const known = adultBasics(basics)
  if (!known || !baseline) return null
  const need = dailyEnergyNeed(known, stage)
  // The spread is a share of the whole need, not of the difference. With a need of 2,200, a
  // baseline of 1,600 and a spread of 0.1, the value is 600 and the range 380 to 820. A need below
  // the baseline counts as no movement.
  const value = Math.max(0, need - baseline.value)
  return { value, lower: Math.max(0, value - need * needSpread), upper: value + need * needSpread }
}

/** Only what was recorded reaches a target for activity: it is left out while the assumed movement alone would. */
function activeTarget(workspace: Workspace, active: ActiveEnergy | undefined): TargetBounds | null {
  const target = dailyActivityTargets(workspace).find(
    ({ metricCode }) => metricCode === ActivityTargetMetric.Energy,
  )?.target
  if (!target) return null
  const { operator, value, lowerValue, upperValue } = target
  const { recorded = 0, energy } = active ?? {}
  // One such bound is enough. With 300 recorded and 600 in total, a bound of 500 is passed only
  // through the assumed movement, so the target is dropped. With 520 recorded it stays, and so it
  // does when the total is 450.
  const isReachedByAssumption = [value, lowerValue, upperValue].some(
    (bound) => bound !== null && recorded < bound && bound <= (energy?.value ?? 0),
  )
  return isReachedByAssumption ? null : { operator, value, lowerValue, upperValue }
}

/** Energy eaten and used today and on the six days before. */
export function energyRead(
  workspace: Workspace,
  basics: PersonBasics,
  mealDays: readonly MealDay[],
  trainings: readonly Training[],
  context: SessionContext,
  foodTarget: TargetBounds | null,
): EnergyBalance {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  // Today is one of the seven days, so the first lies six days back.
  const first = addDays(today, 1 - daysOfHistory)
  const eaten = new Map(mealDays.map((day) => [day.date, day]))
  const stage = currentLifeStage(workspace, basics.dueDate)
  const resting = restingEnergy(basics, energyInMilk(stage))
  const everyday = everydayMovement(basics, stage, resting.baseline)

  const days = trainingDays(trainings, first, today, timezone).map(({ date, sessions }) => {
    // The training stays beside its figures, because sessions without an estimate are listed below
    // by its id, title and time.
    const used = sessions.map((training) => ({
      training,
      ...sessionEnergy(training, context),
    }))
    return { date, active: activeEnergy(workspace, date, used, everyday) }
  })
  const history = days.map(({ date, active }): EnergyBalanceDay => {
    const food = eaten.get(date)
    // A day without meals counts as complete here, though its consumed amount is null.
    const foodComplete = !food?.partial.has('energy')
    return {
      date,
      consumed: amountOf(food?.totals.get('energy'), !foodComplete),
      ...resting,
      active: amountOf(active.energy, active.isPartial),
      ...(active.unestimated.length > 0 && {
        unestimatedSessions: active.unestimated.map(({ training: { id, at, body } }) => ({
          recordId: id,
          title: body.data.title,
          occurredAt: at,
        })),
      }),
      foodComplete,
      complete: date < today,
    }
  })
  // The date and the complete flag belong to a day of the history only. The fallback keeps the
  // resting figures even if the history is empty.
  const {
    date: _,
    complete: __,
    ...current
  } = history.at(-1) ?? {
    date: today,
    complete: false,
    consumed: null,
    ...resting,
    active: null,
    foodComplete: true,
  }
  return {
    ...current,
    asOf: workspace.now.toISOString(),
    history,
    foodTarget,
    activeTarget: activeTarget(workspace, days.at(-1)?.active),
  }
}
