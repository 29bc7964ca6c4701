/*
 * Assembles the goals of a workspace for the snapshot, joining each stored goal with its reviews,
 * its evidence, its linked plans and its documents. Nothing is written back: the freshness of a
 * review and the standing of each indicator are worked out anew on every read. Links whose target
 * cannot be found are left out.
 */
import { GoalLinkKind, GoalLinkRole, GoalReviewTrigger, type WorkspaceGoal } from '@/contract/records/goal'
import { sourceKind } from '../health/sourceDocuments'
import { planKind } from '../plans/plans'
import type { Stored, Workspace } from '../storage/workspace'
import { goalKind, goalReviewKind, reviewsByGoal, type StoredGoal, type StoredGoalReview } from './goals'
import { indicatorEvidence } from './indicatorEvidence'

const mostGoals = 100
const mostReviews = 100

/**
 * A record counts as gone when it was retracted, when its row does not exist, or when it belongs
 * to another account. The JSON operator yields NULL for an absent field, so a record never marked
 * as retracted passes.
 */
const isGone = ({ database, account }: Workspace, recordId: number): boolean => {
  const sql = "SELECT 1 FROM record WHERE id = ? AND account = ? AND body ->> '$.retracted' IS NULL"
  return database.get(sql, recordId, account) === undefined
}

function reviewOf(
  workspace: Workspace,
  { id, at, body }: Stored<StoredGoalReview>,
  goal: Stored<StoredGoal>,
): WorkspaceGoal['reviews'][number] {
  // Takes the stored references out of the body, so that the spread below passes on only the
  // fields of the contract.
  const { goalId, goalRevision, recordIds, ...review } = body
  const definitionStale = goalRevision !== goal.body.revision
  // A review without records can never be invalidated this way, because `some` is false for an
  // empty list.
  const dependencyInvalidated = recordIds.some((recordId) => isGone(workspace, recordId))
  const today = workspace.dayOf()
  // Day keys sort as text in calendar order. A review is due on the day itself, and one without a
  // next day is never due.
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
    // The title is read from the plan as it stands now, and a missing plan yields an empty list
    // that `flatMap` drops.
    const plan = workspace.get(planKind, entityId)?.body
    const link = { kind: GoalLinkKind.Plan, entityId, role: GoalLinkRole.Strategy, href: `/plans?plan=${entityId}` }
    return plan ? [{ ...link, title: plan.title }] : []
  })
}

function sourcesOf(workspace: Workspace, { sources }: WorkspaceGoal['definition']['links']) {
  return sources.flatMap(({ entityId, role }) => {
    const source = workspace.get(sourceKind, entityId)?.body
    return source ? [{ sourceMaterialId: entityId, title: source.title, authoredOn: null, role }] : []
  })
}

/**
 * Fetching the newest first makes the limit drop the oldest goals, and reversing then restores the
 * order from old to new. Of 120 goals, the first 20 are left out.
 */
export function goalsInSnapshot(workspace: Workspace): WorkspaceGoal[] {
  return workspace
    .list(goalKind, { newestFirst: true, limit: mostGoals })
    .reverse()
    .map((goal) => {
      const { status, revision, definition, provenance } = goal.body
      // The order matters, because the first entry is passed on as the latest review.
      const ownReviews = workspace
        .list(goalReviewKind, { where: [reviewsByGoal.is(goal.id)], newestFirst: true, limit: mostReviews })
        .map((review) => reviewOf(workspace, review, goal))
      // Worked out once per indicator and then split into evaluations and evidence, which
      // therefore agree and keep the order of the definition.
      const evidence = definition.indicators.map((indicator) => ({
        indicatorKey: indicator.indicatorKey,
        ...indicatorEvidence(workspace, { id: goal.id, definition }, indicator),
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
        sources: sourcesOf(workspace, definition.links),
      }
    })
}
