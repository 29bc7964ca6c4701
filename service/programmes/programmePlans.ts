/*
 * Lists the training blocks whose programme includes a given exercise, and stores how a person
 * found one of them. Both parts work on the same stored plans. The list hands out each block's
 * revision, and a review has to send it back as the expected one. Saving the review raises the
 * revision by one, so a second review needs the new number first.
 */
import {
  TrainingProgrammeId,
  type TrainingProgrammePlans,
  type TrainingProgrammeReview,
  type TrainingProgrammeReviewResult,
} from '@/contract/programmes/trainingProgrammes'
import { findProgramme } from '@/foundation/planning/trainingPlanTemplate'
import { Refusal } from '../http/refusal'
import { planKind, plansByProgramme } from '../plans/plans'
import { currentPlan, itemsOfPlan } from '../plans/sessionPlans'
import type { Workspace } from '../storage/workspace'

const mostPlans = 20

/** A block that is over makes way for a later one of the same programme. */
export function programmePlans(
  workspace: Workspace,
  { exerciseCode }: { exerciseCode: string },
): TrainingProgrammePlans {
  // An exercise that no programme includes ends here with an empty list, before any plan is read.
  const ids = Object.values(TrainingProgrammeId).filter((id) => findProgramme(id)?.exerciseCodes.includes(exerciseCode))
  if (ids.length === 0) return []
  const plans = workspace
    .list(planKind, { where: [plansByProgramme.is(...ids)], newestFirst: true, limit: mostPlans })
    .flatMap(({ id: planId, body: { revision, title, planning } }) => {
      if (!planning?.command.programme) return []
      const sessions = itemsOfPlan(workspace, planId).map(({ id, at, body }) => ({
        planItemId: id,
        title: body.title,
        scheduledAt: at,
        status: body.status,
        hasRecording: Boolean(body.outcomeRecordIds?.length),
        substituted: body.substituted ?? false,
      }))
      return { planId, revision, title, ...planning.command.programme, review: planning.review, sessions }
    })
  const now = workspace.now.toISOString()
  // The plans come newest first, so `find` gives the newest of each template. Of two finished
  // blocks of one template only the newer stays; an older one stays too while one of its sessions
  // is still ahead. The times are compared as strings, so both sides need the same ISO form.
  return plans.filter(
    (plan) =>
      plan.sessions.some(({ scheduledAt }) => scheduledAt >= now) ||
      plan === plans.find(({ templateId }) => templateId === plan.templateId),
  )
}

export function reviewProgramme(
  workspace: Workspace,
  { planId, expectedRevision, response }: TrainingProgrammeReview,
): TrainingProgrammeReviewResult {
  const { body } = currentPlan(workspace, planId, expectedRevision)
  if (!body.planning?.command.programme) throw new Refusal(422, 'This plan is no training program.')
  const revision = body.revision + 1
  const review = { response, reviewedAt: workspace.now.toISOString() }
  workspace.save(planKind, planId, { ...body, revision, planning: { ...body.planning, review } })
  return { revision, review }
}
