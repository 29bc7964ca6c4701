/*
 * Records an exercise done with a guided timer as a training, and links it to the planned item it
 * came from if there is one. The exercise is checked first, then the start time is settled, then
 * completedItem checks the plan link and may release an earlier tick. Only after that is the
 * session recorded, and a released tick is replaced by the new record at the end.
 */
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { singleGuidedExercise } from '@/contract/workouts/guidedExercises'
import {
  type GuidedPlanLink,
  guidedRecordingExercise,
  type GuidedSessionRequest,
  type GuidedSessionSubmission,
} from '@/contract/workouts/guidedSession'
import { personExercises } from '../catalogue/personExercises'
import type { DoneExercise } from '../movement/trainings'
import { releaseFromTick } from '../plans/plannedRecording'
import { planItemKind } from '../plans/plans'
import { replaceAsPlanned } from '../records/recordRemoval'
import type { Circumstances } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { isKeptYear } from '../storage/years'
import { checkExerciseRecord } from '../workouts/exerciseRecording'
import { requireDefinition, recordSession } from '../workouts/recordSession'
import { refusalFor } from '../wording/refusalFor'

/**
 * Keeps the timer's protocol and the feedback with the exercise, which logOf later reads back;
 * without hangboard data the exercise is returned unchanged.
 */
export function withHangGuide(exercise: DoneExercise, request: GuidedSessionRequest | undefined): DoneExercise {
  if (!request?.hangboard) return exercise
  const { protocol, feedback } = request.hangboard
  return { ...exercise, hangGuide: { protocol, feedback } }
}

/** An item with more to do than this exercise stays open, and one that has its outcome keeps it. */
function completedItem(workspace: Workspace, exerciseCode: string, link: GuidedPlanLink) {
  // A function and not a value, because the item is read again after releaseFromTick, which may
  // have changed it.
  const itself = () => workspace.get(planItemKind, link.planItemId)?.body
  // True only if the planned workout consists of a single guided exercise, so that recording it
  // completes the whole item.
  const isWhole = singleGuidedExercise(itself()?.workout) !== null
  const ticked = isWhole ? releaseFromTick(workspace, link.planItemId, link.stateVersion) : undefined
  const item = itself()
  // Once a tick was released, the stored version is no longer compared with the link's, which was
  // handed to releaseFromTick instead.
  if (!item || (ticked === undefined && item.stateVersion !== link.stateVersion))
    throw refusalFor(workspace, 409, {
      en: 'The planned session was changed elsewhere.',
      de: 'Die geplante Einheit wurde an anderer Stelle geändert.',
    })
  // The plan holds instance ids as strings, hence the conversion of the link's id before
  // comparing.
  const planned = item.workout?.blocks
    .flatMap(({ exercises }) => exercises)
    .find(({ plannedExerciseInstanceId }) => plannedExerciseInstanceId === String(link.plannedExerciseInstanceId))
  if (planned?.exerciseCode !== exerciseCode)
    throw refusalFor(workspace, 422, {
      en: 'This exercise is not part of the planned session.',
      de: 'Diese Übung gehört nicht zur geplanten Einheit.',
    })
  const isOpen = item.status !== PlanItemStatus.Cancelled && !item.outcomeRecordIds?.length
  // An item with two exercises gives undefined for both values: the session is then recorded
  // without a link and the item stays open.
  return { planItemId: isOpen && isWhole ? link.planItemId : undefined, ticked }
}

export function recordGuidedSession(
  workspace: Workspace,
  { request, plan }: GuidedSessionSubmission,
  circumstances?: Circumstances,
): number {
  const { exerciseCode, title, notes, durationSeconds } = request
  const exercise = { entries: [], ...guidedRecordingExercise(request) }
  // Has to come before completedItem, so that an invalid exercise is refused before a tick is
  // released.
  checkExerciseRecord(workspace, requireDefinition(personExercises(workspace), exerciseCode), exercise)
  // The review has no field for the start, so a device with a wrong clock must not cost the session.
  const isPlausible = isKeptYear(request.startedAt) && Date.parse(request.startedAt) <= workspace.now.getTime()
  // Otherwise the session is taken to have ended just now: 600 seconds recorded at 10:00 start at
  // 9:50.
  const startedAt = isPlausible ? request.startedAt : new Date(workspace.now.getTime() - durationSeconds * 1000)
  const { planItemId, ticked } = plan ? completedItem(workspace, exerciseCode, plan) : {}
  const session = {
    startedAt,
    title,
    notes,
    durationSeconds,
    exercises: [withHangGuide(exercise, request)],
    planItemId,
  }
  const recordId = recordSession(workspace, session, circumstances)
  // Needs the id of the new record, so it can only follow recordSession.
  if (ticked !== undefined) replaceAsPlanned(workspace, ticked, recordId)
  return recordId
}
