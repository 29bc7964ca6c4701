/*
 * Corrects a recorded session and reads the drafts from which such corrections start. A correction
 * loads the training, compares versions, applies the exercise edits and removals to a map in
 * memory, and hands the finished data to the records in a single call. A refusal thrown while the
 * edits are applied therefore leaves the stored record as it was. Reading and editing share one
 * lookup and one way of deriving instance ids, so an id taken from a draft finds the same exercise
 * when the edit arrives.
 */
import type { SessionEditCommand } from '@/contract/exercises/exerciseRecords'
import type { ExerciseEditDraft, RecordedEditResult } from '@/contract/reads/recordedEdits'
import { personExercises } from '../catalogue/personExercises'
import { measureAgain } from '../endurance/activity/activitySeries'
import { instanceIdOf, type Training, type TrainingData, trainings } from '../movement/trainings'
import { correctRecord, versionOf } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { refusalFor } from '../wording/refusalFor'
import { readExerciseEditDraft, sessionEditDraft } from './editDrafts'
import { sessionChanged, editedExercise } from './editedExercise'
import { sessionStart } from './exerciseRecording'
import { withExercises } from './recordSession'

/**
 * Throws a 404 refusal in place of returning undefined, so callers can use the result without a
 * check of their own.
 */
function trainingOf(workspace: Workspace, recordId: number): Training {
  const training = trainings.find(workspace, recordId)
  if (!training)
    throw refusalFor(workspace, 404, {
      en: 'This session no longer exists.',
      de: 'Diese Einheit gibt es nicht mehr.',
    })
  return training
}

/**
 * Rounds to whole minutes: 3570 seconds are 59.5 minutes and become 60. An elapsed time of 75
 * minutes then stays, while one of 50 is dropped, because a session can't take less time than its
 * own length. Null stays null, and null or 0 drops the elapsed time too.
 */
function withDuration(data: TrainingData, seconds: number | null): TrainingData {
  const durationMinutes = seconds && Math.round(seconds / 60)
  // The time from start to end goes where it would contradict the length that was told.
  const { elapsedMinutes = 0, ...details } = data.details
  return {
    ...data,
    durationMinutes,
    details: durationMinutes && elapsedMinutes >= durationMinutes ? data.details : details,
  }
}

/** One correction, whatever it touches, so that one undo takes all of it back. The record keeps its id. */
export function editSession(
  workspace: Workspace,
  { recordId, expectedVersion, edit }: Omit<SessionEditCommand, 'mutationId'>,
): RecordedEditResult {
  const {
    occurredAt,
    sessionTitle,
    sessionNotes,
    durationSeconds,
    exercises: edits = [],
    removeInstanceIds = [],
  } = edit
  const stored = trainingOf(workspace, recordId)
  // Without an expected version the stored one is compared with itself, so the edit goes through
  // whatever happened in between.
  if ((expectedVersion ?? versionOf(stored)) !== versionOf(stored)) throw sessionChanged(workspace)
  const { data: before } = stored.body
  const catalogue = personExercises(workspace)
  // A map keeps the order of insertion, and setting an existing key keeps its place, so an edited
  // exercise stays where it was in the session.
  const exercises = new Map(before.details.exercises.map((exercise) => [instanceIdOf(recordId, exercise), exercise]))
  for (const exerciseEdit of edits) {
    const exercise = exercises.get(exerciseEdit.instanceId)
    // An edit for an exercise that the record doesn't hold counts as a changed session, not as a
    // new exercise.
    if (!exercise) throw sessionChanged(workspace)
    exercises.set(exerciseEdit.instanceId, editedExercise(workspace, catalogue, exercise, exerciseEdit))
  }
  // Runs after the edits, so an exercise that is both edited and removed ends up removed. An id
  // that isn't there is ignored.
  for (const instanceId of removeInstanceIds) exercises.delete(instanceId)

  const data: TrainingData = {
    ...withExercises(catalogue, before, [...exercises.values()]),
    ...(sessionTitle !== undefined && { title: sessionTitle }),
    ...(sessionNotes !== undefined && { notes: sessionNotes || null }),
  }
  // Undefined leaves the duration alone, while null is a value of its own and clears it.
  const corrected = durationSeconds === undefined ? data : withDuration(data, durationSeconds)
  const movedTo = occurredAt && sessionStart(workspace, occurredAt)
  const activityId = correctRecord(workspace, recordId, corrected, { movedTo })
  measureAgain(workspace, recordId)
  return { recordId, activityId }
}

export const readSessionEdit = (workspace: Workspace, { recordId }: { recordId: number }) =>
  sessionEditDraft(workspace, trainingOf(workspace, recordId))

export function readExerciseEdit(
  workspace: Workspace,
  { recordId, instanceId }: { recordId: number; instanceId: number },
): ExerciseEditDraft {
  const training = trainingOf(workspace, recordId)
  const exercise = training.body.data.details.exercises.find(
    (candidate) => instanceIdOf(recordId, candidate) === instanceId,
  )
  if (!exercise)
    throw refusalFor(workspace, 404, {
      en: 'This exercise no longer exists.',
      de: 'Diese Übung gibt es nicht mehr.',
    })
  // The version goes along so that the edit can send it back as the expected one; if the record
  // has changed by then, the edit is refused.
  return {
    ...readExerciseEditDraft(personExercises(workspace), recordId, exercise, workspace.person().locale),
    version: versionOf(training),
  }
}
