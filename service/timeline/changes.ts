import { type TimelineEntry, timelineCategoryOf } from '@/contract/reads/timeline'
import { RegimenKind } from '@/contract/records/profileFacts'
import type { RecordSource } from '@/contract/records/recordSource'
import {
  RecordType,
  SessionDomain,
  type TimelineChangeAction,
  type TimelineEntityType,
} from '@/contract/records/timelineEntity'
import type { Confidence } from '@/contract/records/vocabulary'
import { movementSessionPath } from '@/contract/sync/notificationVocabulary'
import { paths } from '@/contract/sync/paths'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { isHealthMetricCode } from '@/foundation/health/healthMetricCodes'
import { recordIndex } from '../storage/recordIndex'
import { kind, type Stored, type Workspace } from '../storage/workspace'

export type ChangeData = Record<string, unknown>

/** One change of the person's data. It is dated by when it was made; an imported record by when it happened. */
export interface StoredChange {
  entityType: TimelineEntityType
  action: TimelineChangeAction
  beforeData: ChangeData | null
  afterData: ChangeData | null
  /** For a change of a record. */
  recordId?: number
  recordOccurredAt?: string
  /** The time that a corrected record had before, and the one that it was given. */
  movedFrom?: string
  movedTo?: string
  /** For a change of anything else, such as a goal. */
  entityId?: number
  reason?: string
  confidence?: Confidence
  destination?: string
  source?: RecordSource | null
}
export const changeKind = kind<StoredChange>('timeline_change')
export const changesByRecord = recordIndex(changeKind, 'record', ({ recordId }) => [recordId])

export function addChange(
  workspace: Workspace,
  change: StoredChange,
  at: Date | string = workspace.now,
  externalId?: string,
): number {
  const { recordOccurredAt, ...rest } = change
  const { timezone } = workspace.person()
  // Told only when a record is for another day than the one on which it was written down.
  const isForOtherDay =
    recordOccurredAt !== undefined && formatZonedDate(recordOccurredAt, timezone) !== formatZonedDate(at, timezone)
  return workspace.add(changeKind, at, isForOtherDay ? change : rest, externalId)
}

const isMedication = (item: unknown): boolean =>
  typeof item === 'object' && item !== null && 'kind' in item && item.kind === RegimenKind.Medication

/** The details would make up most of a snapshot, and no screen reads them here. */
export function shownData(data: ChangeData | null): ChangeData | null {
  if (!data?.['details']) return data
  const { details: _, ...shown } = data
  return shown
}

export function categoryOfChange({
  entityType,
  action,
  beforeData,
  afterData,
}: StoredChange): TimelineEntry['category'] {
  const data = afterData ?? beforeData ?? {}
  return timelineCategoryOf(action, entityType, {
    ...(data['domain'] === SessionDomain.Mindfulness ? { sessionDomain: SessionDomain.Mindfulness } : {}),
    hasMedication: Array.isArray(data['items']) && data['items'].some(isMedication),
  })
}

function metricPath(code: string): string {
  if (code === 'sleep_duration') return paths.sleep
  return isHealthMetricCode(code) ? paths.health : paths.labs
}

/** The page that shows a changed record. An appointment or a milestone has none but the timeline. */
function recordPath({ entityType, recordId, afterData }: StoredChange): string | undefined {
  switch (entityType) {
    case RecordType.Meal:
      return `${paths.nutrition}?meal=${recordId}`
    case RecordType.Training:
      return afterData?.['domain'] === SessionDomain.Mindfulness
        ? `${paths.mindfulness}?session=${recordId}`
        : movementSessionPath(String(recordId))
    case RecordType.Observation:
      return metricPath(String(afterData?.['metricCode']))
    case RecordType.Subjective:
      return paths.labs
    case RecordType.DailyIntake:
      return paths.supplements
    case RecordType.MenstrualPeriod:
      return paths.cycle
    case RecordType.Condition:
      return paths.profile
    default:
      return undefined
  }
}

export function toTimelineEntry(
  { id, at, body }: Stored<StoredChange>,
  { undoable, isRemoved }: { undoable: boolean; isRemoved: boolean },
): TimelineEntry {
  const { entityType, action, beforeData, afterData, recordId, recordOccurredAt, entityId } = body
  return {
    id: String(id),
    entityType,
    action,
    beforeData: shownData(beforeData),
    afterData: shownData(afterData),
    ...(recordId === undefined ? {} : { recordId: String(recordId) }),
    ...(entityId === undefined ? {} : { entityId: String(entityId) }),
    ...(recordOccurredAt === undefined ? {} : { recordOccurredAt }),
    occurredAt: at,
    category: categoryOfChange(body),
    reason: body.reason ?? null,
    confidence: body.confidence ?? null,
    destination: body.destination ?? (isRemoved ? undefined : recordPath(body)) ?? null,
    source: body.source ?? null,
    undoable,
  }
}
