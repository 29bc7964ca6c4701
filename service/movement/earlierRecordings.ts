/*
 * Builds sessions for accounts that have recordings but no sessions yet, then moves reactions from
 * single recordings to the sessions they ended up in. Recordings are described together with how
 * they were before correction, and removed imports take part with their times alone. What overlaps
 * becomes one session. The reactions must come last, since they look up the session of a
 * recording.
 */
import { RecordType, TimelineChangeAction } from '@/contract/records/timelineEntity'
import { removedImportKind } from '../connections/removedImports'
import { moveReactions } from '../social/sessionReactions'
import type { Database } from '../storage/database'
import { Workspace } from '../storage/workspace'
import { changeKind } from '../timeline/changes'
import { changesByAction } from '../timeline/timelinePage'
import { overlapping } from './sameSession'
import { beginSessions, described, type KeptRecording, sessionOf, sessionsByRecording } from './sessions'
import { type TrainingData, trainings } from './trainings'

/** How the recordings that the person has corrected were before, by their ids. */
function originalsOf(workspace: Workspace): Map<number, { at?: string | undefined; data: TrainingData }> {
  // The first correction listed for a recording is kept and later ones are passed over, because
  // their beforeData would already contain an earlier change.
  const originals = new Map<number, { at?: string | undefined; data: TrainingData }>()
  for (const { body } of workspace.list(changeKind, { where: [changesByAction.is(TimelineChangeAction.Correct)] })) {
    const { entityType, recordId, movedFrom, beforeData } = body
    if (entityType === RecordType.Training && recordId !== undefined && beforeData && !originals.has(recordId))
      originals.set(recordId, { at: movedFrom, data: beforeData as TrainingData })
  }
  return originals
}

/** What the person had removed for good: nothing but its time is known any more. */
function removedForGood(workspace: Workspace): KeptRecording[] {
  const unknown = { kinds: [], tellsWhatWasDone: false, isOnlyNoticed: true, values: 0, metres: null, digest: '' }
  return workspace.list(removedImportKind).flatMap(({ id, body }) => {
    const { recordId, subject, source, start, end } = body
    if (subject !== RecordType.Training) return []
    // The entry is taken off the list as it is read. If the recording still exists it is left out
    // here, since it comes in with the ordinary recordings and would otherwise be counted twice.
    workspace.remove(removedImportKind, id)
    const isGone = workspace.get(trainings.kind, recordId) === undefined
    return isGone ? { id: recordId, isOwn: false, told: { ...unknown, start, end }, source, isGone: 'removed' } : []
  })
}

/** Comments, kudos and visibility used to refer to one of a session's recordings. */
function moveEarlierReactions(database: Database, now: Date): void {
  const reactions = ['social_visibility', 'social_comment', 'social_kudos'].map(
    (table) => `SELECT session FROM ${table}`,
  )
  const sql = `SELECT id, account FROM record WHERE kind = ? AND id IN (${reactions.join(' UNION ')})`
  for (const { id, account } of database.all(sql, trainings.kind.name)) {
    const session = sessionOf(new Workspace(database, Number(account), now), Number(id))
    // The visibility is copied before the old row is deleted, as the copy reads from it. Where
    // several recordings share a session, the first one copied stays and the others are ignored.
    const audience = `INSERT OR IGNORE INTO social_visibility (session, visibility, revision)
      SELECT ?, visibility, revision FROM social_visibility WHERE session = ?`
    database.run(audience, session, Number(id))
    moveReactions(database, Number(id), session)
    for (const table of ['social_visibility', 'social_kudos'])
      database.run(`DELETE FROM ${table} WHERE session = ?`, Number(id))
  }
}

/** For a file from before there were sessions. */
export function joinEarlierRecordings(database: Database, now: Date): void {
  // An account with at least one session record is skipped, so a later run doesn't join its
  // recordings again.
  const withSessions = 'SELECT account FROM record WHERE kind = ?'
  const accounts = `SELECT id FROM account WHERE id NOT IN (${withSessions})`
  for (const { id: account } of database.all(accounts, sessionsByRecording.kind.name)) {
    const workspace = new Workspace(database, Number(account), now)
    const sql = 'SELECT id FROM record WHERE account = ? AND kind = ?'
    const originals = originalsOf(workspace)
    const recordings = database.all(sql, workspace.account, trainings.kind.name).flatMap(({ id }) => {
      const training = workspace.get(trainings.kind, Number(id))
      if (!training) return []
      const original = originals.get(training.id)
      // A correction that didn't move the recording has no earlier time, and the default then
      // falls back to the present one. Without any correction, no original is passed on at all.
      const { at = training.at, data = training.body.data } = original ?? {}
      return described(workspace, training, undefined, original && { at, body: { ...training.body, data } })
    })
    // Removed recordings are grouped with the kept ones, so that one of them can belong to the
    // same session as a recording it overlaps.
    for (const together of overlapping([...recordings, ...removedForGood(workspace)]))
      beginSessions(workspace, together)
  }
  moveEarlierReactions(database, now)
}
