/*
 * Collects what a person is committed to in one domain, as a single list with activity targets
 * first and goal indicators after them. Both start from the same bare commitment and then lay
 * their own fields over it, so the order of the spreads matters. Rules are judged by judgedByRule;
 * an indicator without a rule gets its history from indicatorHistory instead. Indicators that
 * merely point to a target are left out and show up as links on that target.
 */
import type { Commitment } from '@/contract/reads/commitment'
import { type GoalIndicator, IndicatorKind } from '@/contract/records/goal'
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { GoalStatus } from '@/contract/records/vocabulary'
import { goalKind, type StoredGoal } from '../goals/goals'
import { indicatorEvidence } from '../goals/indicatorEvidence'
import { indicatorRule } from '../goals/indicatorRule'
import type { Stored, Workspace } from '../storage/workspace'
import { type ActivityRule, activityTargetKind, domainOfRule, judgedByRule } from './activityRules'
import { bareCommitment } from './commitmentPeriods'
import { coverageOf, indicatorBegan, indicatorHistory } from './indicatorHistory'

/**
 * Applies to the stored records before they are filtered by status or domain, so closed goals use
 * up places too.
 */
const mostCommitments = 50

const goalsLinkedTo = (targetId: number, goals: readonly Stored<StoredGoal>[]): Commitment['linkedGoals'] =>
  goals.flatMap(({ id: goalId, body: { definition } }) =>
    definition.indicators.flatMap((indicator) =>
      indicator.kind === IndicatorKind.ActivityTarget && indicator.activityTargetId === targetId
        ? { goalId, title: definition.title, indicatorKey: indicator.indicatorKey, bindingMode: indicator.bindingMode }
        : [],
    ),
  )

/**
 * A rule may start later than its indicator, and judging begins at the later of the two: with a
 * goal from 2024-01-31 and startsOn 2024-02-05, it is the latter. Day keys compare correctly as
 * strings. The coverage from judgedByRule is replaced, because it knows nothing of the times when
 * the goal was paused.
 */
function byOwnRule(workspace: Workspace, goal: Stored<StoredGoal>, indicator: GoalIndicator, own: ActivityRule) {
  const began = indicatorBegan(workspace, goal, indicator)
  const { startsOn } = own.rule
  const since = startsOn !== null && startsOn > began ? startsOn : began
  const judged = judgedByRule(workspace, own, since)
  const history = judged.history.map((period) => ({
    ...period,
    applicability: coverageOf(period, since, goal.body),
    goalRevisionId: goal.id,
  }))
  return { ...judged, history }
}

/** The activity targets of a domain and the indicators of open goals that speak of it, each as it stands today. */
export function commitmentsOf(workspace: Workspace, domain: SessionDomain): Commitment[] {
  const { timezone } = workspace.person()
  const setOn = (at: string) => bareCommitment(workspace.dayOf(at), timezone)
  // Paused goals stay listed, and goalsLinkedTo sees the same selection, so a target never links
  // to a goal that is closed.
  const goals = workspace
    .list(goalKind, { newestFirst: true, limit: mostCommitments })
    .filter(({ body }) => body.status === GoalStatus.Active || body.status === GoalStatus.Paused)

  const targets = workspace
    .list(activityTargetKind, { limit: mostCommitments })
    .filter(({ body }) => domainOfRule(body.rule) === domain)
    .map(({ id, at, body }): Commitment => ({
      ...setOn(at),
      key: `activity_target:${id}`,
      label: body.label,
      status: GoalStatus.Active,
      owner: { kind: 'activity_target', targetId: id, latestRevisionId: id, appliedRevisionId: id },
      linkedGoals: goalsLinkedTo(id, goals),
      ...judgedByRule(workspace, body, body.rule.startsOn ?? workspace.dayOf(at)),
    }))

  const indicators = goals.flatMap((goal) => {
    const { id, at, body } = goal
    const { status, definition } = body
    return definition.indicators.flatMap((indicator): Commitment | [] => {
      // The target is listed itself, and names the goal.
      if (indicator.kind === IndicatorKind.ActivityTarget) return []
      const own = indicatorRule(workspace, definition, indicator)
      // A rule decides the domain where there is one, with movement as its default; otherwise the
      // indicator must name the domain itself, or it is skipped.
      if ((own ? domainOfRule(own.rule) : indicator.activityDomain) !== domain) return []
      const { indicatorKey, label } = indicator
      // The judged part comes last so that its rule, movement and history replace the empty fields
      // of the bare commitment.
      return {
        ...setOn(at),
        key: `goal:${id}:${indicatorKey}`,
        label,
        status,
        owner: { kind: 'goal', goalId: id, indicatorKey, latestRevisionId: id, appliedRevisionId: id },
        definition: indicator,
        goalEvaluation: indicatorEvidence(workspace, { id, definition }, indicator).evaluation,
        ...(own
          ? byOwnRule(workspace, goal, indicator, own)
          : { history: indicatorHistory(workspace, goal, indicator) }),
      }
    })
  })
  return [...targets, ...indicators]
}
