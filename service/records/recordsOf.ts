import type { RecordSource } from '@/contract/records/recordSource'
import { type RecordType, TimelineChangeAction } from '@/contract/records/timelineEntity'
import { addChange, type ChangeData } from '../timeline/changes'
import { type Kind, kind, type Span, type Stored, type Workspace } from '../workspace'
import { type Circumstances, recordKindOf, type StoredRecord } from './records'

/** The records of one type, with the shape of their data. */
export interface RecordsOf<Data extends ChangeData> {
  readonly kind: Kind<StoredRecord<Data>>
  /** Those that count. */
  list(workspace: Workspace, span?: Span): Stored<StoredRecord<Data>>[]
  find(workspace: Workspace, id: number): Stored<StoredRecord<Data>> | undefined
  /** The timeline tells of a new record without its `details`, which would make up most of a snapshot. */
  add(workspace: Workspace, at: Date | string, data: Data, circumstances?: Circumstances): number
  /** For what a device sends by itself, day after day: it is no change that the person made. */
  import(workspace: Workspace, at: Date | string, data: Data, source: RecordSource): number
}

export function recordsOf<Data extends ChangeData>(type: RecordType): RecordsOf<Data> {
  const of = kind<StoredRecord<Data>>(recordKindOf(type).name)
  return {
    kind: of,
    list: (workspace, span) => workspace.list(of, span).filter(({ body }) => !body.retracted),
    find(workspace, id) {
      const record = workspace.get(of, id)
      return record?.body.retracted ? undefined : record
    },
    add(workspace, at, data, { changedAt, source = null, ...circumstances } = {}) {
      const recordId = workspace.add(of, at, { data, source })
      const { details: _, ...afterData } = data
      const change = { action: TimelineChangeAction.Create, beforeData: null, afterData }
      const record = { entityType: type, recordId, recordOccurredAt: new Date(at).toISOString(), source }
      addChange(workspace, { ...circumstances, ...change, ...record }, changedAt ?? workspace.now)
      return recordId
    },
    import: (workspace, at, data, source) => workspace.add(of, at, { data, source }),
  }
}
