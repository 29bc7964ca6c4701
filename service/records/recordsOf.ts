import type { RecordSource } from '@/contract/records/recordSource'
import type { RecordType } from '@/contract/records/timelineEntity'
import type { Span } from '../storage/selection'
import { type Kind, kind, type Stored, type Workspace } from '../storage/workspace'
import type { ChangeData } from '../timeline/changes'
import { addRecord, type Circumstances, recordKindOf, type StoredRecord } from './records'

/** The records of one type, with the shape of their data. */
export interface RecordsOf<Data extends ChangeData> {
  readonly kind: Kind<StoredRecord<Data>>
  /** Those that count. */
  list(workspace: Workspace, span?: Span): Stored<StoredRecord<Data>>[]
  find(workspace: Workspace, id: number): Stored<StoredRecord<Data>> | undefined
  add(workspace: Workspace, at: Date | string, data: Data, circumstances?: Circumstances): number
  /**
   * For what a device sends by itself, day after day: it is no change that the person made. An external id that is
   * known already adds nothing, even when the person has removed its record.
   */
  import(workspace: Workspace, at: Date | string, data: Data, source: RecordSource, externalId: string): number
}

export function recordsOf<Data extends ChangeData>(type: RecordType): RecordsOf<Data> {
  const of = kind<StoredRecord<Data>>(recordKindOf(type).name)
  return {
    kind: of,
    list: (workspace, span) => workspace.list(of, span),
    find(workspace, id) {
      const record = workspace.get(of, id)
      return record?.body.retracted ? undefined : record
    },
    add: (workspace, at, data, circumstances) => addRecord(workspace, type, at, data, circumstances),
    import: (workspace, at, data, source, externalId) =>
      workspace.idOfImported(of, externalId) ?? workspace.add(of, at, { data, source }, externalId),
  }
}
