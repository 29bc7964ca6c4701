import type { Commitment } from '@/contract/reads/commitment'
import type { ActivityTargetRule } from '@/contract/records/activityTargets'
import { EvidenceMeasure, RuleCoverage } from '@/contract/records/target'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { GoalStatus } from '@/contract/records/vocabulary'
import { addDays, daysBetween, formatZonedDate } from '@/foundation/dates/dayKeys'
import { entriesBetween, spanOfDays } from '@/foundation/dates/wallClock'
import { goalQuantityKind } from '@/foundation/targets/goalProgress'
import { personExercises } from '../catalogue/personExercises'
import { goalKind } from '../goals/goals'
import { indicatorEvidence } from '../goals/indicatorEvidence'
import { kind, type Workspace } from '../storage/workspace'
import { activityEvidence } from './activityEvidence'
import { bareCommitment, type Period, periodAround, periodsBefore, verdict } from './commitmentPeriods'
import { indicatorHistory } from './indicatorHistory'
import { trainings, trainingsByDomain } from './trainings'

/** What a person has set out to do in training, apart from any goal. It is dated by when it was set. */
export const activityTargetKind = kind<{ label: string; rule: ActivityTargetRule }>('activity_target')

const mostCommitments = 50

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
  const setOn = (at: string) => bareCommitment(formatZonedDate(at, timezone), timezone)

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
    .flatMap((goal) => {
      const {
        id,
        at,
        body: { status, definition },
      } = goal
      return definition.indicators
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
          history: indicatorHistory(workspace, goal, indicator),
        }))
    })
  return [...targets, ...indicators]
}
