import { TimelineChangeAction } from '@/contract/records/timelineEntity'
import { recordOfInstance, type TrainingData } from '../movement/trainings'
import { recordIndex } from '../storage/recordIndex'
import type { Stored, Workspace } from '../storage/workspace'
import { changeKind, changesByRecord, type StoredChange } from './changes'

/** An import has taken in an own recording: stored as two changes, one change to the person. */
export interface Merge {
  /** Of the import. */
  readonly correction: Stored<StoredChange>
  /** Of the own recording. */
  readonly removal: Stored<StoredChange>
}

function mergedFrom(data: StoredChange['afterData']): number | undefined {
  const details = data?.['details'] as Partial<TrainingData['details']> | undefined
  return details?.exercises?.[0]?.mergedFrom
}

/** The own recording that a change took into an import. Later corrections of the import only go on naming it. */
function recordTakenIn({ beforeData, afterData }: StoredChange): number | undefined {
  const instanceId = mergedFrom(afterData)
  return instanceId === undefined || mergedFrom(beforeData) === instanceId ? undefined : recordOfInstance(instanceId)
}

const mergesByRecordTakenIn = recordIndex(changeKind, 'record taken in', (change) => [recordTakenIn(change)])

/** The merges that these changes are a part of, by the ids of both of their changes. */
export function mergesAmong(workspace: Workspace, changes: readonly Stored<StoredChange>[]): Map<number, Merge> {
  const takenIn = changes.flatMap(
    ({ body }) => recordTakenIn(body) ?? (body.action === TimelineChangeAction.Retract ? (body.recordId ?? []) : []),
  )
  const merges = workspace.latestIds(mergesByRecordTakenIn, takenIn).flatMap((id): Merge[] => {
    const correction = workspace.get(changeKind, id)
    const recordId = correction && recordTakenIn(correction.body)
    if (!correction || recordId === undefined) return []
    const [latest] = workspace.latestIds(changesByRecord, [recordId])
    const removal = latest === undefined ? undefined : workspace.get(changeKind, latest)
    // The recording may have come back on its own: earlier versions undid the two changes one by one.
    return removal?.body.action === TimelineChangeAction.Retract ? [{ correction, removal }] : []
  })
  return new Map(merges.flatMap((merge) => [merge.correction, merge.removal].map(({ id }) => [id, merge])))
}
