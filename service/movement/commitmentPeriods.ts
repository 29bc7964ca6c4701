import type { ActivityTargetRule } from '@/contract/records/activityTargets'
import { IndicatorResult } from '@/contract/records/goal'
import { ActivityTargetPeriod, type Threshold, ThresholdOperator } from '@/contract/records/target'
import { addDays, firstOfMonth, lastOfMonth, weekStart } from '@/foundation/dates/dayKeys'
import { targetMet } from '@/foundation/targets/targetEvaluation'

const pastPeriods = 12

type Recurring = Pick<ActivityTargetRule, 'period'> & Partial<Pick<ActivityTargetRule, 'startsOn' | 'endsOn'>>

export interface Period {
  readonly startOn: string
  readonly endOn: string
}

export function periodAround(day: string, { period, startsOn, endsOn }: Recurring): Period {
  switch (period) {
    case ActivityTargetPeriod.Day:
      return { startOn: day, endOn: day }
    case ActivityTargetPeriod.Week:
      return { startOn: weekStart(day), endOn: addDays(weekStart(day), 6) }
    case ActivityTargetPeriod.Month:
      return { startOn: firstOfMonth(day), endOn: lastOfMonth(day) }
    case ActivityTargetPeriod.Year:
      return { startOn: `${day.slice(0, 4)}-01-01`, endOn: `${day.slice(0, 4)}-12-31` }
    default:
      return { startOn: startsOn ?? day, endOn: endsOn ?? day }
  }
}

/** The periods that are over, oldest first, back to the one in which the rule began. */
export function periodsBefore(current: Period, rule: Recurring, since: string): Period[] {
  const periods: Period[] = []
  const repeats = rule.period !== ActivityTargetPeriod.Goal && rule.period !== ActivityTargetPeriod.SinceStart
  let period = current
  while (repeats && period.startOn > since && periods.length < pastPeriods) {
    period = periodAround(addDays(period.startOn, -1), rule)
    periods.unshift(period)
  }
  return periods
}

/** A minimum is met as soon as it is reached; anything else can still be missed until its period is over. */
export function verdict(
  value: number | null,
  threshold: Threshold,
  shortfall: number,
  isOver: boolean,
): IndicatorResult {
  const isMet = value !== null && targetMet(value + shortfall, threshold)
  if (isMet && (isOver || threshold.operator === ThresholdOperator.Minimum)) return IndicatorResult.Met
  return isOver ? IndicatorResult.NotMet : IndicatorResult.InProgress
}

/** What every commitment says, before its owner adds how it is judged. */
export const bareCommitment = (effectiveFromOn: string, timezone: string) => ({
  effectiveFromOn,
  timezone,
  linkedGoals: [],
  scheduled: [],
  rule: null,
  definition: null,
  movement: null,
  goalEvaluation: null,
  userProgramId: null,
  userProgramPhaseId: null,
})
