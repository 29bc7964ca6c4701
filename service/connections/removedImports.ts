import type { RecordSource } from '@/contract/records/recordSource'
import { RecordType } from '@/contract/records/timelineEntity'
import type { ObservationData } from '../health/observations'
import { isImported } from '../records/recordOrigin'
import type { StoredRecord } from '../records/records'
import { kind, type Stored, type Workspace } from '../storage/workspace'

export interface Time {
  readonly start: number
  readonly end: number
}

/** The routes of a source may differ by this much on when a single value was measured. */
const toleranceMinutes = 10

const lasting = (start: number, minutes: number): Time => ({ start, end: start + minutes * 60_000 })
export const momentAt = (at: string): Time => lasting(Date.parse(at) - toleranceMinutes * 60_000, 2 * toleranceMinutes)

export function timeOfReading(at: string, { details }: ObservationData): Time {
  const recording = details?.sleep ?? details?.recording
  return recording ? { start: Date.parse(recording.startedAt), end: Date.parse(recording.endedAt) } : momentAt(at)
}

interface RemovedImport extends Time {
  recordId: number
  /** The type of the record, or what it measured. */
  subject: string
  source: RecordSource | null
}

/** What the person has removed of a source's records, without what it told: another route must not bring it back. */
export const removedImportKind = kind<RemovedImport>('removed_import')

/** To be called when a record is removed for good or for now. Of a workout, its session sees to that. */
export function rememberRemoved(workspace: Workspace, type: RecordType, { id, at, body }: Stored<StoredRecord>): void {
  if (!isImported(body) || type === RecordType.Training) return
  const isReading = type === RecordType.Observation
  const time = isReading ? timeOfReading(at, body.data as ObservationData) : momentAt(at)
  const subject = isReading ? String(body.data['metricCode']) : type
  workspace.add(removedImportKind, at, { ...time, recordId: id, subject, source: body.source })
}

/** For a record that comes back. */
export function forgetRemoved(workspace: Workspace, { id, at }: Stored<StoredRecord>): void {
  for (const removed of workspace.list(removedImportKind, { from: at })) {
    if (removed.body.recordId === id) workspace.remove(removedImportKind, removed.id)
  }
}
