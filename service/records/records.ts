import type { WorkoutHeartRate } from '@/contract/reads/movement'
import type { RecordSource } from '@/contract/records/recordSource'
import { RecordType, TimelineChangeAction } from '@/contract/records/timelineEntity'
import type { Confidence } from '@/contract/records/vocabulary'
import type { MeasuredActivity } from '../endurance/activity/measuredActivity'
import type { Span } from '../storage/selection'
import { sha256 } from '../storage/sha256'
import { addChange, type ChangeData } from '../timeline/changes'
import { type Kind, kind, type Stored, type Workspace } from '../storage/workspace'

/** What the other recordings of a session know and the one that counts leaves open. */
export interface Completion {
  readonly durationMinutes?: number | null
  readonly energyKcal?: number | null
  readonly heartRate?: WorkoutHeartRate | undefined
}

/** What the person recorded. It is dated by when it happened, and stays when it is retracted. */
export interface StoredRecord<Data extends object = ChangeData> {
  data: Data
  source: RecordSource | null
  retracted?: true
  /** The plan items that had a record as their outcome when the person removed it, for when it comes back. */
  outcomeOf?: number[]
  /** What the series of a session's exercises say, by the exercises' numbers. */
  measured?: Readonly<Record<number, MeasuredActivity>>
  /** Another recording of the same session counts instead. */
  isLeftOut?: true
  completion?: Completion
}

/** How a record or its change came about. */
export interface Circumstances {
  source?: RecordSource | null
  reason?: string
  confidence?: Confidence
  destination?: string
  /** When it was written down; now unless told otherwise. */
  changedAt?: string
  /** What the system that a new record comes from calls it; one that is known already adds nothing. */
  externalId?: string
  /** For a correction: when it really happened. */
  movedTo?: string
}

export const recordKindOf = (type: RecordType): Kind<StoredRecord> => kind(`record_${type}`)

/** Records that count; every write of one also writes its change into the timeline. */
export const listRecords = (workspace: Workspace, type: RecordType, span?: Span): Stored<StoredRecord>[] =>
  workspace.list(recordKindOf(type), span)

export function findRecord(
  workspace: Workspace,
  id: number,
): { readonly type: RecordType; readonly record: Stored<StoredRecord> } | undefined {
  const row = workspace.database.get('SELECT kind FROM record WHERE id = ? AND account = ?', id, workspace.account)
  const type = Object.values(RecordType).find((candidate) => recordKindOf(candidate).name === row?.['kind'])
  const record = type && workspace.get(recordKindOf(type), id)
  return record && { type, record }
}

/**
 * Changes with whatever an edit form shows of a record. It is no count of its corrections, because an import changes
 * records without one. The plan item that a session belongs to is not edited, and so doesn't count.
 */
export const versionOf = ({ at, body }: Stored<StoredRecord>): string =>
  sha256(JSON.stringify([at, body.data], (member, value: unknown) => (member === 'planItemId' ? undefined : value)))

/** The timeline tells of a new record without its `details`: they would be stored twice, and nobody reads them there. */
export function addRecord(
  workspace: Workspace,
  type: RecordType,
  at: Date | string,
  data: ChangeData,
  { changedAt = workspace.now.toISOString(), source = null, externalId, ...circumstances }: Circumstances = {},
): number {
  const imported = externalId === undefined ? undefined : workspace.idOfImported(recordKindOf(type), externalId)
  if (imported !== undefined) return imported
  const recordId = workspace.add(recordKindOf(type), at, { data, source }, externalId)
  // A further recording of a session that the person has removed is no news.
  if (workspace.get(recordKindOf(type), recordId)?.body.retracted) return recordId
  const { details: _, ...afterData } = data
  const change = { action: TimelineChangeAction.Create, beforeData: null, afterData }
  addChange(
    workspace,
    { ...circumstances, ...change, entityType: type, recordId, recordOccurredAt: new Date(at).toISOString(), source },
    changedAt,
  )
  return recordId
}

function changeRecord(
  workspace: Workspace,
  id: number,
  action: TimelineChangeAction,
  changed: (record: StoredRecord) => StoredRecord,
  { changedAt = workspace.now.toISOString(), movedTo, ...circumstances }: Circumstances = {},
): number {
  const found = findRecord(workspace, id)
  if (!found || found.record.body.retracted) throw new Error(`There is no record ${id} to change`)
  const { type, record } = found
  const body = changed(record.body)
  workspace.save(recordKindOf(type), id, body, movedTo)
  return addChange(
    workspace,
    {
      ...circumstances,
      entityType: type,
      action,
      beforeData: record.body.data,
      afterData: body.data,
      recordId: id,
      recordOccurredAt: movedTo ?? record.at,
      ...(movedTo && { movedFrom: record.at, movedTo }),
      source: circumstances.source ?? body.source,
    },
    changedAt,
  )
}

/** Tells the id of its change, by which it can be undone. */
export const correctRecord = (workspace: Workspace, id: number, data: ChangeData, circumstances?: Circumstances) =>
  changeRecord(workspace, id, TimelineChangeAction.Correct, (record) => ({ ...record, data }), circumstances)

/** `outcomeOf` where the person removes it. */
export const retractRecord = (
  workspace: Workspace,
  id: number,
  { outcomeOf, ...circumstances }: Circumstances & Pick<StoredRecord, 'outcomeOf'> = {},
) =>
  changeRecord(
    workspace,
    id,
    TimelineChangeAction.Retract,
    (record) => ({ ...record, retracted: true, ...(outcomeOf && { outcomeOf }) }),
    circumstances,
  )
