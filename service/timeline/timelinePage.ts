import { z } from 'zod'
import { highlightEntityTypes, type TimelineEntry, TimelineHighlights } from '@/contract/reads/timeline'
import { type TimelinePage, TimelineQuerySchema } from '@/contract/reads/timelineQuery'
import { RecordType, TimelineChangeAction } from '@/contract/records/timelineEntity'
import type { Workspace } from '../storage/workspace'
import { changeKind, toTimelineEntry } from './changes'

const entriesOnPage = 200
/** Some six weeks of a busy person. */
const entriesInSnapshot = 500

const list = z
  .string()
  .transform((text) => text.split(','))
  .optional()

/** The same query as it stands in an address. */
export const TimelineAddressSchema = z
  .object({ ...TimelineQuerySchema.shape, actions: list, types: list })
  .pipe(TimelineQuerySchema)
export type TimelineAddress = z.output<typeof TimelineAddressSchema>

const recordTypes: ReadonlySet<string> = new Set(Object.values(RecordType))
const undoableActions: ReadonlySet<string> = new Set([
  TimelineChangeAction.Create,
  TimelineChangeAction.Correct,
  TimelineChangeAction.Retract,
])

/** The changes, newest first. Only the latest change of a record can be undone: the earlier ones lie beneath it. */
function* timelineEntries(workspace: Workspace, limit?: number): Generator<TimelineEntry> {
  const laterRecords = new Set<number>()
  for (const change of workspace.list(changeKind, { newestFirst: true, ...(limit ? { limit } : {}) })) {
    const { recordId, entityType, action } = change.body
    const isLatest = recordId !== undefined && !laterRecords.has(recordId)
    if (recordId !== undefined) laterRecords.add(recordId)
    yield toTimelineEntry(change, isLatest && recordTypes.has(entityType) && undoableActions.has(action))
  }
}

export const timelineInSnapshot = (workspace: Workspace): TimelineEntry[] => [
  ...timelineEntries(workspace, entriesInSnapshot),
]

function isHighlight({ entityType }: TimelineEntry): boolean {
  return highlightEntityTypes.some((type) => type === entityType)
}

function matchesText(entry: TimelineEntry, { q, actions, types }: TimelineAddress): boolean {
  const words = q?.toLowerCase()
  if (!words || actions?.includes(entry.action) || types?.includes(entry.entityType)) return true
  const { beforeData, afterData, reason, source, action, entityType } = entry
  return JSON.stringify([beforeData, afterData, reason, source, action, entityType]).toLowerCase().includes(words)
}

function matches(entry: TimelineEntry, query: TimelineAddress): boolean {
  const { category } = query
  if (query.entry !== undefined && entry.id !== query.entry) return false
  if (query.record !== undefined && entry.recordId !== query.record) return false
  if (query.source !== undefined && entry.source?.type !== query.source) return false
  if (category === TimelineHighlights.Highlights ? !isHighlight(entry) : category && entry.category !== category) {
    return false
  }
  return matchesText(entry, query)
}

export function timelinePage(workspace: Workspace, query: TimelineAddress): TimelinePage {
  const isFiltered = Object.values(query).some((value) => value !== undefined && value !== '')
  const entries: TimelineEntry[] = []
  for (const entry of timelineEntries(workspace, isFiltered ? undefined : entriesOnPage + 1)) {
    if (!matches(entry, query)) continue
    if (entries.length === entriesOnPage) return { entries, hasMore: true }
    entries.push(entry)
  }
  return { entries, hasMore: false }
}
