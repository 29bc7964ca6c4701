/*
 * Takes records, exercises, timeline changes and plan items back out of a workspace.
 * `removeRecord` turns the target into a `RemovalPlan` first, where lookups and refusals happen,
 * and runs the plan's `carryOut` unless a preview was asked for. Plan items that name a record as
 * their outcome are kept in step: `detachFromPlans` lets go of a removed record, `attachToPlans`
 * gives a restored one back. Restoring can lead into `removeRecord` again, because a session that
 * was merely ticked off gives way to the record that returns.
 */
import type { RecordRemovalResult } from '@/contract/records/recordRemoval'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { PlanItemStatus, UndoOperation } from '@/contract/records/vocabulary'
import { measureAgain, undoSeriesCorrection } from '../endurance/activity/activitySeries'
import { forgetRemoved, rememberRemoved } from '../connections/removedImports'
import { goalReviewKind, reviewsByRecord } from '../goals/goals'
import { instanceIdOf, linkToPlanItem, trainings } from '../movement/trainings'
import { othersOf, removedWith, sessionOf } from '../movement/sessions'
import { planItemKind, planItemsByOutcome } from '../plans/plans'
import { isTalkedAbout } from '../social/access'
import { moveReactions } from '../social/sessionReactions'
import { addChange, changeKind, changesByRecord } from '../timeline/changes'
import { type Merge, mergesAmong } from '../timeline/merges'
import type { Stored, Workspace } from '../storage/workspace'
import { correctRecord, findRecord, recordKindOf, retractRecord, type StoredRecord } from './records'
import { personExercises } from '../catalogue/personExercises'
import { withExercises } from '../workouts/recordSession'
import { refusalFor } from '../wording/refusalFor'

/** A removal as the app asks for it. */
export type RemovalTarget =
  | { readonly kind: 'record'; readonly recordId: number }
  | { readonly kind: 'exercise'; readonly recordId: number; readonly instanceId: number }
  | { readonly kind: 'activity'; readonly activityId: number }
  | { readonly kind: 'planItem'; readonly planItemId: number }

/**
 * What a removal would do, worked out before it is done. The fields are enough to answer a
 * preview; the writes wait in `carryOut`, which uses what was looked up when the plan was made.
 */
interface RemovalPlan {
  readonly operation: UndoOperation
  readonly reversible: boolean
  /** The record that no longer counts afterwards. */
  readonly recordId?: number
  /** How many other recordings of the same session go along. */
  readonly otherRecordings?: number
  carryOut(): void
}

const goneWords = {
  entry: { en: 'This entry no longer exists.', de: 'Diesen Eintrag gibt es nicht mehr.' },
  planEntry: { en: 'This plan entry no longer exists.', de: 'Diesen Planeintrag gibt es nicht mehr.' },
  exercise: { en: 'This exercise no longer exists.', de: 'Diese Übung gibt es nicht mehr.' },
}
/**
 * Builds the refusal without throwing it, so callers write `throw gone(...)` and the compiler can
 * narrow types after it.
 */
const gone = (workspace: Workspace, thing: keyof typeof goneWords) => refusalFor(workspace, 404, goneWords[thing])

/**
 * No plan item, or none of the given ones, keeps the record as its outcome. Without any other, what was planned is open
 * again, unless one of the session's `others` is left.
 */
function detachFromPlans(
  workspace: Workspace,
  recordId: number,
  others: readonly number[] = [],
  among?: readonly number[],
): void {
  const items = workspace.list(planItemKind, { where: [planItemsByOutcome.is(recordId)] })
  // The first other recording that is still found as a training and belongs to no plan item yet.
  // Ids that `find` doesn't know drop out through the empty array.
  const left = others
    .flatMap((id) => trainings.find(workspace, id) ?? [])
    .find(({ body }) => body.data.details.planItemId === undefined)
  items
    .filter(({ id }) => !among || among.includes(id))
    .forEach(({ id, body }) => {
      // Outcome ids are stored as strings, hence the conversion. With outcomes ['7', '9'],
      // removing 7 leaves ['9'] and the item stays completed. With just ['7'] and a free recording
      // 9, 9 moves in and is linked to the item. With neither, the list ends up empty.
      const kept = (body.outcomeRecordIds ?? []).filter((outcome) => Number(outcome) !== recordId)
      if (kept.length === 0 && left) {
        kept.push(String(left.id))
        linkToPlanItem(workspace, left.id, id)
      }
      // A completed item alone is reopened. One that was skipped or cancelled loses the outcome
      // but keeps its status.
      const reopened =
        kept.length === 0 && body.status === PlanItemStatus.Completed
          ? { status: PlanItemStatus.Pending, completedAt: null }
          : {}
      const stateVersion = body.stateVersion + 1
      workspace.save(planItemKind, id, { ...body, ...reopened, outcomeRecordIds: kept, stateVersion })
    })
}

/**
 * Unless the person has skipped or cancelled them meanwhile. What stood in for the record, another recording of the same
 * session or a tick, makes room for it.
 */
function attachToPlans(workspace: Workspace, { id: recordId, at }: Stored<unknown>, planItemIds: readonly number[]) {
  // The other recordings of the same session. They are treated differently from foreign outcomes
  // below: unlinked, but not removed.
  const twins = new Set(othersOf(workspace, recordId).map(({ id }) => id))
  for (const id of planItemIds) {
    const item = workspace.get(planItemKind, id)?.body
    // An item that no longer exists has an undefined status and is passed over here too.
    if (item?.status !== PlanItemStatus.Completed && item?.status !== PlanItemStatus.Pending) continue
    const outcomes = (item.outcomeRecordIds ?? []).map(Number).filter((outcome) => outcome !== recordId)
    // Saved before the loop below, because `replaceAsPlanned` can end in `detachFromPlans`, which
    // reads the item afresh. With tick 5 as outcome and 7 coming back, ['5', '7'] is stored first
    // and taking back 5 leaves ['7']. Were 7 not in the list yet, the item would be reopened in
    // between.
    workspace.save(planItemKind, id, {
      ...item,
      status: PlanItemStatus.Completed,
      completedAt: item.completedAt ?? at,
      outcomeRecordIds: [...outcomes.filter((outcome) => !twins.has(outcome)), recordId].map(String),
      stateVersion: item.stateVersion + 1,
    })
    for (const outcome of outcomes) {
      // A twin has already been dropped from the outcomes above and just loses its link. Another
      // outcome goes if it is merely a tick; otherwise it stays beside the restored record.
      if (twins.has(outcome)) linkToPlanItem(workspace, outcome, undefined)
      else replaceAsPlanned(workspace, outcome, recordId)
    }
  }
}

function removalOfRecord(workspace: Workspace, recordId: number): RemovalPlan {
  const found = findRecord(workspace, recordId)
  // A retracted record is refused like a missing one; `changeRecord` would otherwise throw a plain
  // error for it.
  if (!found || found.record.body.retracted) throw gone(workspace, 'entry')
  const others = othersOf(workspace, recordId).map(({ id }) => id)
  const recordings = [recordId, ...others]
  // Collected for the whole session before anything is detached, since detaching wipes these
  // references. The ids are stored with the retracted record, and undoing the removal hands them
  // to `attachToPlans`.
  const outcomeOf = workspace.list(planItemKind, { where: [planItemsByOutcome.is(...recordings)] }).map(({ id }) => id)
  return {
    operation: UndoOperation.Retract,
    reversible: true,
    recordId,
    otherRecordings: removedWith(workspace, recordId, outcomeOf).length,
    carryOut() {
      retractRecord(workspace, recordId, { outcomeOf })
      rememberRemoved(workspace, found.type, found.record)
      // Inside this loop `gone` is a record id and hides the function of that name. The retraction
      // has to come first, as the check reads the stored state: a recording that still counts
      // keeps its plan items.
      for (const gone of recordings) {
        if (findRecord(workspace, gone)?.record.body.retracted) detachFromPlans(workspace, gone, others)
      }
    },
  }
}

/** Both recordings stand again as before, each with the plan items that it had. */
function undoOfMerge(workspace: Workspace, { correction, removal }: Merge): RemovalPlan {
  // In a merge the correction belongs to the imported record and the removal to the person's own.
  const [importedId, ownId] = [Number(correction.body.recordId), Number(removal.body.recordId)]
  // Read while the own record is still retracted, because restoring it strips `outcomeOf`.
  const planItemIds = findRecord(workspace, ownId)?.record.body.outcomeOf ?? []
  // Both plans are made before either is carried out, so a refusal of the second comes before the
  // first has written anything.
  const undone = [correction, removal].map(({ id }) => undoOfChange(workspace, id))
  return {
    operation: UndoOperation.PurgeCorrection,
    reversible: false,
    carryOut() {
      for (const { carryOut } of undone) carryOut()
      // Not before the own recording is back, or what was planned would be open in between.
      detachFromPlans(workspace, importedId, [], planItemIds)
    },
  }
}

/** Takes back the latest change of a record. */
function undoOfChange(workspace: Workspace, changeId: number): RemovalPlan {
  const change = workspace.get(changeKind, changeId)?.body
  const recordId = change?.recordId
  const found = recordId === undefined ? undefined : findRecord(workspace, recordId)
  if (!change || recordId === undefined || !found) throw gone(workspace, 'entry')
  // Changes come off like a stack. If a record has changes 11 and 12, undoing 11 is refused until
  // 12 is gone, because restoring the older state would silently drop the newer one.
  if (!workspace.latestIds(changesByRecord, [recordId]).includes(changeId))
    throw refusalFor(workspace, 422, {
      en: 'This entry was changed again since. Undo the latest change first.',
      de: 'Dieser Eintrag wurde seitdem erneut geändert. Mache zuerst die letzte Änderung rückgängig.',
    })

  // Writes the record back, at its earlier date if the change had moved it, and deletes the change
  // itself. The change before it is then the latest and can be undone next.
  const saveRecord = (record: StoredRecord) => {
    workspace.save(recordKindOf(found.type), recordId, record, change.movedFrom)
    workspace.remove(changeKind, changeId)
  }
  // Leaves out both marks of a retraction, so that a saved `record` counts again. The plan items
  // stay at hand in `outcomeOf`, empty if none were noted.
  const { retracted: _, outcomeOf = [], ...record } = found.record.body
  switch (change.action) {
    case TimelineChangeAction.Create:
      return {
        operation: UndoOperation.PurgeCreate,
        reversible: false,
        recordId,
        // Here the stored record itself goes, not just its standing. The other recordings are
        // looked up by its id beforehand, so that one of them can take over its plan items.
        carryOut() {
          const others = othersOf(workspace, recordId).map(({ id }) => id)
          workspace.remove(recordKindOf(found.type), recordId)
          rememberRemoved(workspace, found.type, found.record)
          workspace.remove(changeKind, changeId)
          detachFromPlans(workspace, recordId, others)
        },
      }
    case TimelineChangeAction.Correct:
      return {
        operation: UndoOperation.PurgeCorrection,
        reversible: false,
        // Gives no `recordId` in the plan, as the record goes on counting; `removeRecord`
        // therefore reports no stale reviews.
        carryOut() {
          saveRecord({ ...record, data: change.beforeData ?? record.data })
          undoSeriesCorrection(workspace, recordId, changeId)
          measureAgain(workspace, recordId)
        },
      }
    case TimelineChangeAction.Retract:
      return {
        operation: UndoOperation.RestoreRetracted,
        reversible: true,
        carryOut() {
          saveRecord(record)
          forgetRemoved(workspace, found.record)
          attachToPlans(workspace, found.record, outcomeOf)
        },
      }
    default:
      throw refusalFor(workspace, 422, {
        en: 'This change can’t be undone.',
        de: 'Diese Änderung lässt sich nicht rückgängig machen.',
      })
  }
}

function removalOfPlanItem(workspace: Workspace, planItemId: number): RemovalPlan {
  const item = workspace.get(planItemKind, planItemId)
  if (!item) throw gone(workspace, 'planEntry')
  return {
    operation: UndoOperation.DeletePlanItem,
    reversible: false,
    // The item was read when the plan was made, so its title, kind and date can still be written
    // to the timeline after the deletion. The change carries an `entityId` but no `recordId`,
    // which `undoOfChange` would need.
    carryOut() {
      workspace.remove(planItemKind, planItemId)
      const { title, kind } = item.body
      addChange(workspace, {
        entityType: TimelineEntityType.PlanItem,
        action: TimelineChangeAction.Retract,
        entityId: planItemId,
        beforeData: { title, kind, scheduledFor: item.at },
        afterData: null,
      })
    },
  }
}

/** Without its last exercise a session goes as a whole. */
function removalOfExercise(workspace: Workspace, recordId: number, instanceId: number): RemovalPlan {
  const data = trainings.find(workspace, recordId)?.body.data
  const kept = data?.details.exercises.filter((exercise) => instanceIdOf(recordId, exercise) !== instanceId)
  // An unchanged length means that no exercise had this instance id.
  if (!data || !kept || kept.length === data.details.exercises.length) throw gone(workspace, 'exercise')
  if (kept.length === 0) {
    // Same plan under another operation name. With one exercise, removing it keeps 0 and retracts
    // the session; with three it keeps 2 and becomes a correction.
    return { ...removalOfRecord(workspace, recordId), operation: UndoOperation.RetractEmptiedSession }
  }
  return {
    operation: UndoOperation.RemoveExercise,
    reversible: true,
    recordId,
    carryOut() {
      const corrected = withExercises(personExercises(workspace), data, kept)
      // Goes through `correctRecord`, so the timeline gets a change that can be undone as an
      // 'activity' target.
      correctRecord(workspace, recordId, corrected)
    },
  }
}

function planOf(workspace: Workspace, target: RemovalTarget): RemovalPlan {
  switch (target.kind) {
    case 'record':
      return removalOfRecord(workspace, target.recordId)
    case 'activity': {
      const change = workspace.get(changeKind, target.activityId)
      // A change that is half of a merge is undone together with its counterpart. An unknown id
      // skips this lookup and is refused in `undoOfChange`.
      const merge = change && mergesAmong(workspace, [change]).get(change.id)
      return merge ? undoOfMerge(workspace, merge) : undoOfChange(workspace, target.activityId)
    }
    case 'planItem':
      return removalOfPlanItem(workspace, target.planItemId)
    default:
      return removalOfExercise(workspace, target.recordId, target.instanceId)
  }
}

export function removeRecord(
  workspace: Workspace,
  { target, preview }: { readonly target: RemovalTarget; readonly preview?: boolean | undefined },
): RecordRemovalResult {
  // `carryOut` can be taken out of its plan because no implementation uses `this`.
  const { operation, reversible, recordId, otherRecordings, carryOut } = planOf(workspace, target)
  const staleReviews =
    recordId === undefined ? 0 : workspace.count(goalReviewKind, { where: [reviewsByRecord.is(recordId)] })
  // Reviews are counted before this point, so a preview and the real removal count from the same
  // state.
  if (!preview) carryOut()
  // Zero other recordings are left out of the answer, just like an unknown number.
  return { operation, reversible, staleReviews, ...(otherRecordings && { otherRecordings }) }
}

/** The tick that recorded the session. What the person has changed since is their own account of it. */
function tickOf(workspace: Workspace, recordId: number): number | undefined {
  // If the latest change is still the creation, nothing has been changed since. That change's id
  // is returned because undoing it is what removes the record.
  const [changeId] = workspace.latestIds(changesByRecord, [recordId])
  const isUntouched =
    changeId !== undefined && workspace.get(changeKind, changeId)?.body.action === TimelineChangeAction.Create
  return isUntouched && trainings.find(workspace, recordId)?.body.data.details.asPlanned ? changeId : undefined
}

export const isOnlyTicked = (workspace: Workspace, recordId: number): boolean =>
  tickOf(workspace, recordId) !== undefined

/** What only a tick has recorded goes with it. Where people have talked about it, that can be undone. */
export function takeBackAsPlanned(workspace: Workspace, recordId: number): void {
  const activityId = tickOf(workspace, recordId)
  if (activityId === undefined) return
  const isKept = isTalkedAbout(workspace, recordId)
  // A 'record' target retracts and can be restored; an 'activity' target undoes the creation and
  // deletes the record.
  removeRecord(workspace, { target: isKept ? { kind: 'record', recordId } : { kind: 'activity', activityId } })
}

/** What was really done takes the place of what only a tick has recorded, and is as private and as talked about. */
export function replaceAsPlanned(workspace: Workspace, recordId: number, doneId: number): void {
  if (!isOnlyTicked(workspace, recordId)) return
  // Sessions are looked up and reactions moved before the tick is taken back, while its record
  // still stands. If both belong to one session, the reactions are already in place.
  const [ticked, done] = [sessionOf(workspace, recordId), sessionOf(workspace, doneId)]
  if (ticked !== done) moveReactions(workspace.database, ticked, done)
  takeBackAsPlanned(workspace, recordId)
}
