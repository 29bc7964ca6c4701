import type { Commitment } from '@/contract/reads/commitment'
import type { ActivityTargetRule } from '@/contract/records/activityTargets'
import { IndicatorResult } from '@/contract/records/goal'
import {
  ActivityTargetPeriod,
  EvidenceMeasure,
  RuleCoverage,
  type Threshold,
  ThresholdOperator,
} from '@/contract/records/target'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { GoalStatus } from '@/contract/records/vocabulary'
import { addDays, daysBetween, firstOfMonth, formatZonedDate, lastOfMonth, weekStart } from '@/foundation/dates/dayKeys'
import { entriesBetween, spanOfDays } from '@/foundation/dates/wallClock'
import { goalQuantityKind } from '@/foundation/targets/goalProgress'
import { targetMet } from '@/foundation/targets/targetEvaluation'
import { personExercises } from '../catalogue/personExercises'
import { goalKind } from '../goals/goals'
import { indicatorEvidence } from '../goals/indicatorEvidence'
import { kind, type Workspace } from '../storage/workspace'
import { activityEvidence } from './activityEvidence'
import { trainings, trainingsByDomain } from './trainings'

/** What a person has set out to do in training, apart from any goal. It is dated by when it was set. */
export const activityTargetKind = kind<{ label: string; rule: ActivityTargetRule }>('activity_target')

const mostCommitments = 50
const pastPeriods = 12

interface Period {
  readonly startOn: string
  readonly endOn: string
}

function periodAround(day: string, { period, startsOn, endsOn }: ActivityTargetRule): Period {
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
function periodsBefore(current: Period, rule: ActivityTargetRule, since: string): Period[] {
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
function verdict(value: number | null, threshold: Threshold, shortfall: number, isOver: boolean): IndicatorResult {
  const isMet = value !== null && targetMet(value + shortfall, threshold)
  if (isMet && (isOver || threshold.operator === ThresholdOperator.Minimum)) return IndicatorResult.Met
  return isOver ? IndicatorResult.NotMet : IndicatorResult.InProgress
}

function byRule(workspace: Workspace, label: string, rule: ActivityTargetRule, since: string) {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const catalogue = personExercises(workspace)
  const { evidence, allowedShortfall } = rule
  const current = periodAround(today, rule)
  const past = periodsBefore(current, rule, since)
  const sessions = trainings.list(workspace, {
    where: [trainingsByDomain.is(evidence.activityDomain ?? SessionDomain.Movement)],
    ...spanOfDays((past[0] ?? current).startOn, addDays(today, 1), timezone),
  })
  const fieldUnit =
    [...catalogue.values()].flatMap(
      ({ schema }) => (evidence.fieldCode && schema?.fields.find(({ code }) => code === evidence.fieldCode)) || [],
    )[0]?.unitCode ?? null
  const unitCode =
    evidence.measure === EvidenceMeasure.Sum || evidence.measure === EvidenceMeasure.Best ? fieldUnit : null

  function evaluated({ startOn, endOn }: Period) {
    const found = activityEvidence(
      rule,
      entriesBetween(sessions, startOn, addDays(endOn, 1), timezone),
      catalogue,
      timezone,
    )
    const { threshold } =
      rule.expectationOverrides.find(({ startsOn, endsOn }) => startsOn <= startOn && startOn <= endsOn) ?? rule
    return {
      ...found,
      threshold,
      unitCode,
      evaluation: verdict(found.value, threshold, allowedShortfall, endOn < today),
    }
  }

  const periodComplete = current.endOn < today
  return {
    rule,
    dailyMinimumUnitCode: fieldUnit,
    movement: {
      ...evaluated(current),
      window: {
        startOn: current.startOn,
        endOn: periodComplete ? current.endOn : today,
        periodEndOn: current.endOn,
        periodComplete,
      },
      daysRemaining: Math.max(0, daysBetween(today, current.endOn)),
    },
    history: past.map((period) => {
      const { contributions, issues: _, ...result } = evaluated(period)
      return {
        ...period,
        ...result,
        label,
        applicability: period.startOn < since ? RuleCoverage.Partial : RuleCoverage.Full,
        allowedShortfall,
        quantityKind: goalQuantityKind(rule, null),
        recorded: contributions.length > 0,
        goalRevisionId: null,
        targetRevisionId: null,
      }
    }),
  }
}

/** The activity targets of a domain and the indicators of open goals that speak of it, each as it stands today. */
export function commitmentsOf(workspace: Workspace, domain: SessionDomain): Commitment[] {
  const { timezone } = workspace.person()
  const domainOf = ({ evidence }: ActivityTargetRule) => evidence.activityDomain ?? SessionDomain.Movement
  const setOn = (at: string) => ({
    effectiveFromOn: formatZonedDate(at, timezone),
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

  const targets = workspace
    .list(activityTargetKind, { limit: mostCommitments })
    .filter(({ body }) => domainOf(body.rule) === domain)
    .map(({ id, at, body: { label, rule } }): Commitment => ({
      ...setOn(at),
      key: `activity_target:${id}`,
      label,
      status: GoalStatus.Active,
      owner: { kind: 'activity_target', targetId: id, latestRevisionId: id, appliedRevisionId: id },
      ...byRule(workspace, label, rule, rule.startsOn ?? formatZonedDate(at, timezone)),
    }))

  const indicators = workspace
    .list(goalKind, { newestFirst: true, limit: mostCommitments })
    .filter(({ body }) => body.status === GoalStatus.Active || body.status === GoalStatus.Paused)
    .flatMap(({ id, at, body: { status, definition } }) =>
      definition.indicators
        .filter(({ activityDomain }) => activityDomain === domain)
        .map((indicator): Commitment => ({
          ...setOn(at),
          key: `goal:${id}:${indicator.indicatorKey}`,
          label: indicator.label,
          status,
          owner: {
            kind: 'goal',
            goalId: id,
            indicatorKey: indicator.indicatorKey,
            latestRevisionId: id,
            appliedRevisionId: id,
          },
          definition: indicator,
          goalEvaluation: indicatorEvidence(workspace, { id, definition }, indicator).evaluation,
        })),
    )
  return [...targets, ...indicators]
}
