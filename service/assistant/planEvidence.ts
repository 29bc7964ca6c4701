/*
 * Looks up plans, plan items and goals in the workspace and wraps each answer as evidence under a
 * source name and the arguments that identify it. An id that leads nowhere still yields evidence,
 * with undefined as its data, so the question stays visible in the result. A single item also
 * brings the records it led to; a whole plan gives only short outlines around the present.
 */
import { assistantToolNames as tools } from '@/contract/assistant/tools'
import { GoalStatus } from '@/contract/records/vocabulary'
import { goalsInSnapshot } from '../goals/goalsInSnapshot'
import { trainings } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import { planItemKind, planItemsByPlan, planKind, type StoredPlanItem } from '../plans/plans'
import type { Stored, Workspace } from '../storage/workspace'
import { type Evidence, evidence } from './evidence'
import { mealInFull } from './nutritionEvidence'
import { trainingInFull } from './trainingEvidence'

/** Of a long plan, as many items on each side of now. */
const itemsAroundNow = 8

const outline = (workspace: Workspace, { id, at, body }: Stored<StoredPlanItem>) => ({
  planItemId: id,
  date: workspace.dayOf(at),
  title: body.title,
  status: body.status,
})

/**
 * The item itself comes first, followed by one piece of evidence for each outcome record, in
 * stored order.
 */
export function planItem(workspace: Workspace, planItemId: number): Evidence[] {
  const item = workspace.get(planItemKind, planItemId)
  if (!item) return [evidence(tools.getPlan, { planItemId }, undefined)]
  const { planId, kind, summary, durationMinutes, substituted, workout, outcomeRecordIds = [] } = item.body
  // An id is tried as a training first, then as a meal. If it is neither, its evidence stays in
  // the list without data.
  const linked = outcomeRecordIds.map(Number).map((recordId) => {
    const training = trainings.find(workspace, recordId)
    const meal = meals.find(workspace, recordId)
    const record = training ? trainingInFull(workspace, training) : meal && mealInFull(meal)
    return evidence('workspace/record', { recordId }, record)
  })
  // Without a workout the whole chain gives undefined, not an empty list.
  const exercises = workout?.blocks.flatMap((block) => block.exercises).map(({ exerciseCode }) => exerciseCode)
  const details = { planId, kind, scheduledAt: item.at, summary, durationMinutes, substituted, exercises }
  return [evidence(tools.getPlan, { planItemId }, { ...outline(workspace, item), ...details }), ...linked]
}

export function wholePlan(workspace: Workspace, planId: number): Evidence {
  const plan = workspace.get(planKind, planId)?.body
  const now = workspace.now.toISOString()
  // The limit holds for each side, so at most 16 items appear, while itemCount uses the filter
  // alone. With 20 items before now and 20 after, the outline shows the 13th to the 28th and the
  // count says 40. The past side is read newest first to get the nearest items, then reversed into
  // time order.
  const ofPlan = { where: [planItemsByPlan.is(planId)], limit: itemsAroundNow }
  const summary = plan && {
    title: plan.title,
    summary: plan.summary,
    validFrom: plan.validFrom,
    validThrough: plan.validThrough,
    itemCount: workspace.count(planItemKind, { where: ofPlan.where }),
    itemsAroundNow: [
      ...workspace.list(planItemKind, { ...ofPlan, before: now, newestFirst: true }).reverse(),
      ...workspace.list(planItemKind, { ...ofPlan, from: now }),
    ].map((item) => outline(workspace, item)),
  }
  return evidence(tools.getPlan, { planId }, summary)
}

export function activeGoals(workspace: Workspace): Evidence {
  const goals = goalsInSnapshot(workspace)
    .filter(({ status }) => status === GoalStatus.Active)
    .map(({ goalId, definition, latestReview }) => ({
      goalId,
      title: definition.title,
      lastReviewedAt: latestReview?.createdAt,
    }))
  return evidence(tools.getGoals, { statuses: [GoalStatus.Active] }, goals)
}

/** The definition, then how it stands, then the last review: what doesn't fit is dropped from the end. */
export function oneGoal(workspace: Workspace, goalId: number): Evidence[] {
  const goal = goalsInSnapshot(workspace).find((candidate) => candidate.goalId === goalId)
  const section = (name: string, data: object | undefined) => evidence(tools.getGoals, { goalId, section: name }, data)
  if (!goal) return [section('definition', undefined)]
  // Evaluations get a section even if there are none; the review gets one only if it exists.
  return [
    section('definition', { status: goal.status, ...goal.definition }),
    section('evaluations', goal.evaluations),
    ...(goal.latestReview ? [section('latestReview', goal.latestReview)] : []),
  ]
}
