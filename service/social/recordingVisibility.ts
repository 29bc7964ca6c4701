/*
 * Keeps and reads who may see a recorded workout, as one choice per session with a revision that
 * rises at each write. The choice arrives either with a workout being saved, through
 * applyChosenVisibility, or later through saveVisibility, which refuses a stale revision and tells
 * viewers both before and after the change. Reading puts the stored choice beside the audience
 * that follows from the person's sharing settings.
 */
import type { ShareScope } from '@/contract/social/shareScope'
import { RecordingAudience, RecordingVisibility } from '@/contract/social/social'
import { personExercises } from '../catalogue/personExercises'
import { Refusal } from '../http/refusal'
import { type Training, trainings } from '../movement/trainings'
import { alsoHeldBy, sessionOf, shownRecording } from '../movement/sessions'
import type { Workspace } from '../storage/workspace'
import { tellViewers, visibilityOf } from './access'
import { type Answer, type Asked, type Circle, type Command, parsed, profileKind, unavailable } from './circle'
import { lists } from './scopes'

/**
 * A profile that is switched off counts the same as none.
 */
const hasProfile = (workspace: Workspace) => workspace.setting(profileKind)?.enabled === true

/**
 * Stores the choice under the session of the record, not under the record's own id. The first
 * write gives revision 1 and each later one adds 1, even if the visibility stays the same.
 */
function keepVisibility(workspace: Workspace, recordId: number, visibility: RecordingVisibility): void {
  const sql = `INSERT INTO social_visibility (session, visibility, revision) VALUES (?, ?, 1)
    ON CONFLICT DO UPDATE SET visibility = excluded.visibility, revision = revision + 1`
  workspace.database.run(sql, sessionOf(workspace, recordId), visibility)
}

/** A workout is saved even when the profile that its choice needs has gone meanwhile; it is then not public. */
export function applyChosenVisibility(workspace: Workspace, recordId: number, chosen?: RecordingVisibility): void {
  // Hiding needs no profile, so it is applied in any case. A missing choice, or one that is
  // neither private nor public, writes nothing.
  const applies = chosen === RecordingVisibility.Private || (chosen === 'public' && hasProfile(workspace))
  if (applies) keepVisibility(workspace, recordId, chosen)
}

export function ownTraining({ workspace }: Circle, recordId: number): Training {
  const training = trainings.find(workspace, recordId)
  if (!training) throw unavailable()
  return training
}

const exerciseCodesOf = ({ body }: Training): string[] =>
  body.data.details.exercises.map(({ exerciseCode }) => exerciseCode)

/** Tells for the person's own exercises the widest audience that any of them has by the sharing settings. */
function defaultAudiences(circle: Circle): (exerciseCodes: readonly string[]) => RecordingAudience {
  // Exercises and shares are read once here; the returned function then only compares codes.
  const exercises = personExercises(circle.workspace)
  const shares = circle.database.all('SELECT scope FROM social_share WHERE owner = ?', circle.account)
  return (exerciseCodes) => {
    // One listed exercise is enough: if only the second of two codes is in the public scope, the
    // answer is Public. A code that isn't among the person's exercises counts for nothing.
    const isIn = (scope: ShareScope | null | undefined) =>
      exerciseCodes.some((code) => {
        const exercise = exercises.get(code)
        return exercise && scope?.[exercise.domain].history && lists(scope[exercise.domain], exercise)
      })
    if (isIn(circle.me?.profile.publicScope)) return RecordingAudience.Public
    return shares.some(({ scope }) => isIn(parsed(scope))) ? RecordingAudience.Selected : RecordingAudience.Private
  }
}

export function readVisibility(
  circle: Circle,
  { subject }: Asked<'recording_visibility'>,
): Answer<'recording_visibility'> {
  const training = 'recordId' in subject ? shownRecording(circle.workspace, subject.recordId) : undefined
  if ('recordId' in subject && !training) throw unavailable()
  // The subject is either a recording or bare exercise codes. With codes there is no training, and
  // the visibility is looked up for id 0.
  const codes = 'exerciseCodes' in subject ? subject.exerciseCodes : training ? exerciseCodesOf(training) : []
  return {
    kind: 'recording_visibility',
    ...visibilityOf(circle.workspace, training?.id ?? 0),
    profileEnabled: hasProfile(circle.workspace),
    defaultAudience: defaultAudiences(circle)(codes),
    shareRoutes: circle.me?.profile.shareRoutes ?? false,
  }
}

export function saveVisibility(circle: Circle, command: Command<'recording_visibility'>) {
  const { workspace } = circle
  const training = ownTraining(circle, command.recordId)
  const { id } = training
  // Comes before any telling or writing, and makes the returned number right: from an expected 2,
  // keepVisibility stores 3.
  if (visibilityOf(workspace, id).revision !== command.expectedRevision) {
    throw new Refusal(409, "This recording's audience changed. Reload before saving.")
  }
  // Here the person is asking for this very change, so it is refused openly, whereas
  // applyChosenVisibility quietly skips it to let the workout be saved.
  if (command.visibility === RecordingVisibility.Public && !hasProfile(workspace)) {
    throw new Refusal(422, 'Create or enable your social profile before making a recording public.')
  }
  const isHidden = command.visibility === RecordingVisibility.Private
  // Hiding extends to the recordings that alsoHeldBy finds, or the same training could still be
  // seen through them. Any wider choice stays with the one recording named.
  const concerned = [training, ...(isHidden ? alsoHeldBy(workspace, training) : [])]
  // Those who lose sight of it, and those who gain it.
  for (const one of concerned) tellViewers(circle, circle.account, one)
  // Must stand between the two rounds of telling: the first needs the old visibility in place, the
  // second the new one.
  for (const one of concerned) keepVisibility(workspace, one.id, command.visibility)
  for (const one of concerned) tellViewers(circle, circle.account, one)
  return { revision: command.expectedRevision + 1 }
}
