import { GoalLinkKind, GoalLinkRole, GoalReviewTrigger, type WorkspaceGoal } from '@/contract/records/goal'
import { RecordType } from '@/contract/records/timelineEntity'
import { dayOf } from '../days'
import type { Observation } from '../health/observations'
import { planKind } from '../plans/plans'
import { findRecord, listRecords } from '../records/records'
import type { Stored, Workspace } from '../workspace'
import { goalKind, goalReviewKind, type StoredGoal, type StoredGoalReview } from './goals'
import { indicatorEvidence } from './indicatorEvidence'

const mostGoals = 100
const mostReviews = 100

const isGone = (workspace: Workspace, recordId: number) => {
  const record = findRecord(workspace, recordId)?.record
  return !record || record.body.retracted === true
}

function reviewOf(
  workspace: Workspace,
  { id, at, body }: Stored<StoredGoalReview>,
  goal: Stored<StoredGoal>,
): WorkspaceGoal['reviews'][number] {
  const { goalId, goalRevision, recordIds, ...review } = body
  const definitionStale = goalRevision !== goal.body.revision
  const dependencyInvalidated = recordIds.some((recordId) => isGone(workspace, recordId))
  const today = dayOf(workspace.now, workspace.person().timezone)
  const reviewDue = review.nextReviewOn !== null && review.nextReviewOn <= today
  return {
    ...review,
    goalReviewId: id,
    goalRevisionId: goalId,
    createdAt: at,
    indicatorResults: [],
    freshness: {
      definitionStale,
      dependencyInvalidated,
      reviewDue,
      reasons: [
        ...(definitionStale ? [GoalReviewTrigger.DefinitionChanged] : []),
        ...(dependencyInvalidated ? [GoalReviewTrigger.DependencyInvalidated] : []),
        ...(reviewDue ? [GoalReviewTrigger.ReviewDue] : []),
      ],
    },
  }
}

function relationshipsOf(workspace: Workspace, { plans }: WorkspaceGoal['definition']['links']) {
  return plans.flatMap(({ entityId }) => {
    const plan = workspace.get(planKind, entityId)?.body
    const link = { kind: GoalLinkKind.Plan, entityId, role: GoalLinkRole.Strategy, href: `/plans?plan=${entityId}` }
    return plan ? [{ ...link, title: plan.title }] : []
  })
}

/** `readings` are all that the person has, by their metric, oldest first. */
export function goalsInSnapshot(
  workspace: Workspace,
  readings: ReadonlyMap<string, readonly Observation[]>,
): WorkspaceGoal[] {
  const reviews = workspace.list(goalReviewKind, { newestFirst: true })
  const records = { checkIns: listRecords(workspace, RecordType.GoalCheckIn), readings }
  return workspace
    .list(goalKind, { newestFirst: true, limit: mostGoals })
    .reverse()
    .map((goal) => {
      const { status, revision, definition, provenance } = goal.body
      const ownReviews = reviews
        .filter(({ body }) => body.goalId === goal.id)
        .slice(0, mostReviews)
        .map((review) => reviewOf(workspace, review, goal))
      const evidence = definition.indicators.map((indicator) => ({
        indicatorKey: indicator.indicatorKey,
        ...indicatorEvidence(workspace, records, { id: goal.id, definition }, indicator),
      }))
      return {
        goalId: goal.id,
        goalRevisionId: goal.id,
        revisionNumber: revision,
        status,
        sortOrder: definition.sortOrder,
        currentProminence: definition.currentProminence,
        definition,
        evaluations: evidence.map(({ evaluation }) => evaluation),
        reviews: ownReviews,
        latestReview: ownReviews[0] ?? null,
        definitionProvenance: provenance,
        indicatorEvidence: evidence.map(({ indicatorKey, contributions, relatedPlan }) => ({
          indicatorKey,
          contributions,
          relatedPlan,
        })),
        relationships: relationshipsOf(workspace, definition.links),
        sources: [],
      }
    })
}
