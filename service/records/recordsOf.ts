import type { RecordSource } from '@/contract/records/recordSource'
import type { RecordType } from '@/contract/records/timelineEntity'
import type { ChangeData } from '../timeline/changes'
import { type Kind, kind, type Span, type Stored, type Workspace } from '../storage/workspace'
import { addRecord, type Circumstances, recordKindOf, type StoredRecord } from './records'

/** The records of one type, with the shape of their data. */
export interface RecordsOf<Data extends ChangeData> {
  readonly kind: Kind<StoredRecord<Data>>
  /** Those that count. */
  list(workspace: Workspace, span?: Span): Stored<StoredRecord<Data>>[]
  find(workspace: Workspace, id: number): Stored<StoredRecord<Data>> | undefined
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
    add: (workspace, at, data, circumstances) => addRecord(workspace, type, at, data, circumstances),
    import: (workspace, at, data, source) => workspace.add(of, at, { data, source }),
  }
}
