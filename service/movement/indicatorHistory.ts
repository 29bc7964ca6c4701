/*
 * Judges the past calendar periods of a goal's indicator, such as its earlier weeks or months.
 * indicatorHistory finds the repetition, walks the periods between the indicator's beginning and
 * the current one, and evaluates each with the evidence up to its last day. coverageOf then tells
 * how much of the period the goal was pursued, so that a result can be read against breaks and a
 * late start.
 */
import type { Commitment } from '@/contract/reads/commitment'
import { type GoalIndicator, IndicatorKind, IndicatorWindow } from '@/contract/records/goal'
import { ActivityTargetPeriod, RuleCoverage } from '@/contract/records/target'
import { goalProgress } from '@/foundation/targets/goalProgress'
import type { StoredGoal } from '../goals/goals'
import { indicatorEvidence } from '../goals/indicatorEvidence'
import type { Stored, Workspace } from '../storage/workspace'
import { type Period, periodAround, periodsBefore } from './commitmentPeriods'

/**
 * Undefined means the indicator does not repeat with the calendar, and its history is then empty.
 */
function repetitionOf(indicator: GoalIndicator): ActivityTargetPeriod | undefined {
  if (indicator.kind === IndicatorKind.Recurrence) return indicator.period
  if (indicator.kind !== IndicatorKind.MetricWindow) return undefined
  if (indicator.windowKind === IndicatorWindow.CalendarWeek) return ActivityTargetPeriod.Week
  return indicator.windowKind === IndicatorWindow.CalendarMonth ? ActivityTargetPeriod.Month : undefined
}

/** Only a period through which the goal was pursued counts. A break ends on the day before the goal is taken up. */
export function coverageOf({ startOn, endOn }: Period, since: string, { breaks = [] }: StoredGoal): RuleCoverage {
  // untilOn is the first day back. For a period of days 8 to 14, a break until day 8 does not
  // touch it, while one until day 9 takes away day 8. The last condition drops a break that was
  // taken up again on the day it began.
  const touching = breaks.filter(
    ({ fromOn, untilOn }) => fromOn <= endOn && (untilOn === null || (untilOn > startOn && untilOn > fromOn)),
  )
  // To cover days 8 to 14 a break must run until day 15 or later; until day 14 leaves that day
  // pursued, hence partial.
  if (touching.some(({ fromOn, untilOn }) => fromOn <= startOn && (untilOn === null || untilOn > endOn)))
    return RuleCoverage.Inactive
  return touching.length > 0 || startOn < since ? RuleCoverage.Partial : RuleCoverage.Full
}

/**
 * The most specific date wins: the indicator's own, then the goal's start, then the day on which
 * the goal was stored.
 */
export const indicatorBegan = (
  workspace: Workspace,
  { at, body }: Stored<StoredGoal>,
  indicator: GoalIndicator,
): string => indicator.effectiveFromOn ?? body.definition.startsOn ?? workspace.dayOf(at)

/** The past periods of an indicator that starts afresh with the calendar, judged as the goal judges the current one. */
export function indicatorHistory(
  workspace: Workspace,
  goal: Stored<StoredGoal>,
  indicator: GoalIndicator,
): Commitment['history'] {
  const period = repetitionOf(indicator)
  if (!period) return []
  const { id, body } = goal
  const { definition } = body
  const since = indicatorBegan(workspace, goal, indicator)
  const current = periodAround(workspace.dayOf(), { period })
  return periodsBefore(current, { period }, since).flatMap((past) => {
    // The end of the past period stands in for today, so the evidence is that of the period's own
    // window.
    const evidence = indicatorEvidence(workspace, { id, definition }, indicator, past.endOn)
    const { value, evaluation, threshold, unitCode, allowedShortfall, quantityKind } = goalProgress({
      definition: indicator,
      goalEvaluation: evidence.evaluation,
      rule: null,
      movement: null,
    })
    // Without a threshold there is nothing to judge against, and flatMap drops the period.
    if (!threshold) return []
    return {
      ...past,
      label: indicator.label,
      applicability: coverageOf(past, since, body),
      evaluation,
      value,
      threshold,
      unitCode,
      allowedShortfall,
      quantityKind,
      recorded: evidence.contributions.length > 0,
      goalRevisionId: id,
      targetRevisionId: null,
    }
  })
}
