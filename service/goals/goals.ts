/*
 * Defines how goals and their reviews are stored and moves a goal from one status to another by a
 * fixed table. A change loads the goal, checks the move, saves the new status together with its
 * breaks, and then adds an entry to the timeline. Both refusals are thrown before anything is
 * saved, so a refused command leaves no trace. The indexes let other code find reviews by their
 * goal or by a record that they judged.
 */
import type { GoalAction, GoalReview, WorkspaceGoal } from '@/contract/records/goal'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { GoalStatus } from '@/contract/records/vocabulary'
import { recordIndex } from '../storage/recordIndex'
import { addChange } from '../timeline/changes'
import { kind, type Workspace } from '../storage/workspace'
import { refusalFor } from '../wording/refusalFor'

export interface StoredGoal {
  status: GoalStatus
  revision: number
  definition: WorkspaceGoal['definition']
  provenance: WorkspaceGoal['definitionProvenance']
  /** The days on which it was left aside and taken up again. */
  breaks?: { fromOn: string; untilOn: string | null }[]
}

/** The assistant's review of a goal, with the records that it judged. */
export interface StoredGoalReview extends Omit<
  GoalReview,
  'goalReviewId' | 'goalRevisionId' | 'createdAt' | 'freshness' | 'indicatorResults'
> {
  goalId: number
  /**
   * The goal's revision that was judged. The snapshot calls the review stale once this differs
   * from the goal's current revision.
   */
  goalRevision: number
  recordIds: number[]
}

/** A goal is dated by when it was set, a review by when it was made. */
export const goalKind = kind<StoredGoal>('goal')
export const goalReviewKind = kind<StoredGoalReview>('goal_review')
export const reviewsByGoal = recordIndex(goalReviewKind, 'goal', ({ goalId }) => [goalId])
/**
 * A review is indexed under each of its records, so any one of them leads to it.
 */
export const reviewsByRecord = recordIndex(goalReviewKind, 'record', ({ recordIds }) => recordIds)

export const goalPath = (goalId: number): string => `/goals?goal=${goalId}`

/**
 * A retired goal can only be reopened, and no action leads back to it from itself.
 */
const transitions: Readonly<Record<GoalAction, { readonly from: readonly GoalStatus[]; readonly to: GoalStatus }>> = {
  pause: { from: [GoalStatus.Active], to: GoalStatus.Paused },
  resume: { from: [GoalStatus.Paused], to: GoalStatus.Active },
  complete: { from: [GoalStatus.Active, GoalStatus.Paused], to: GoalStatus.Achieved },
  reopen: { from: [GoalStatus.Achieved, GoalStatus.Retired], to: GoalStatus.Active },
  retire: { from: [GoalStatus.Active, GoalStatus.Paused, GoalStatus.Achieved], to: GoalStatus.Retired },
}

/**
 * Must be given the goal as it was before the change. Becoming active closes the open break,
 * leaving the active status opens one, and a move between two inactive statuses keeps the list.
 * Paused on the 2nd, completed on the 5th and reopened on the 9th gives one break from the 2nd to
 * the 9th.
 */
function breaksAfter({ status, breaks = [] }: StoredGoal, next: GoalStatus, day: string) {
  if (next === GoalStatus.Active) return breaks.map(({ fromOn, untilOn }) => ({ fromOn, untilOn: untilOn ?? day }))
  return status === GoalStatus.Active ? [...breaks, { fromOn: day, untilOn: null }] : breaks
}

export function changeGoalStatus(
  workspace: Workspace,
  { goalId, action }: { readonly goalId: number; readonly action: GoalAction },
  changedAt: Date | string = workspace.now,
): null {
  const goal = workspace.get(goalKind, goalId)?.body
  if (!goal)
    throw refusalFor(workspace, 404, { en: 'This goal no longer exists.', de: 'Dieses Ziel gibt es nicht mehr.' })
  const { from, to } = transitions[action]
  // A command that is repeated because its answer was lost has done its work already.
  if (goal.status === to) return null
  if (!from.includes(goal.status))
    throw refusalFor(workspace, 422, {
      en: 'This goal was changed elsewhere. Open it again.',
      de: 'Dieses Ziel wurde an anderer Stelle geändert. Öffne es neu.',
    })
  const breaks = breaksAfter(goal, to, workspace.dayOf(changedAt))
  // The revision stays as it is, so a change of status alone does not make a review's definition
  // stale.
  workspace.save(goalKind, goalId, { ...goal, status: to, breaks })
  const { title } = goal.definition
  addChange(
    workspace,
    {
      entityType: TimelineEntityType.Goal,
      action: TimelineChangeAction.GoalStatusChange,
      entityId: goalId,
      beforeData: { title, status: goal.status },
      afterData: { title, status: to },
      destination: goalPath(goalId),
    },
    changedAt,
  )
  return null
}
