/*
 * Filters timeline entries in memory by the fields of a query and keeps their order. A field that
 * is absent or empty sets no limit, and those that are set must all hold.
 */
import { highlightEntityTypes, type TimelineEntry, TimelineHighlights } from '@/contract/reads/timeline'
import type { TimelineQuery } from '@/contract/reads/timelineQuery'

/** What of the saved entries a query finds, for when the service cannot be asked. */
export function filterTimelineEntries(entries: readonly TimelineEntry[], query: TimelineQuery): TimelineEntry[] {
  const { entry: id, record, category, source, actions, types } = query
  const words = query.q?.trim().toLowerCase()
  // The search runs over JSON text, so property names can match as well as values.
  const hasText = (entry: TimelineEntry) =>
    JSON.stringify([entry.beforeData, entry.afterData, entry.reason, entry.source, entry.action, entry.entityType])
      .toLowerCase()
      .includes(words ?? '')
  // Highlights are a set of entity types, not a category that an entry carries.
  const hasCategory = (entry: TimelineEntry) =>
    category === TimelineHighlights.Highlights
      ? highlightEntityTypes.some((type) => type === entry.entityType)
      : entry.category === category

  // For the searched words one hit is enough: the action, the type or the text.
  return entries.filter(
    (entry) =>
      (!id || entry.id === id) &&
      (!record || entry.recordId === record) &&
      (!category || hasCategory(entry)) &&
      (!source || entry.source?.type === source) &&
      (!words || actions?.includes(entry.action) || types?.includes(entry.entityType) || hasText(entry)),
  )
}
