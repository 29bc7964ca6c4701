/*
 * Sorts entries by when they occurred, newest first, and keeps the first one met for each subject,
 * up to a limit. The caller's `describe` supplies ids and times, so entries can have any shape and
 * come back as they are.
 */
import { compareInstants } from '@/foundation/dates/instants'

interface UpdateDescription {
  readonly id: string
  readonly occurredAt: string
  readonly recordId?: string | null | undefined
  readonly entityType?: string | null | undefined
  readonly entityId?: string | null | undefined
}

/**
 * Settles ties between equal instants by id. Numeric order puts "10" above "9", which plain text
 * order would reverse.
 */
const byNumbersInText = new Intl.Collator('en', { numeric: true })

function subjectOf({ id, recordId, entityType, entityId }: UpdateDescription): string {
  if (entityType && entityId) return `entity:${entityType}:${entityId}`
  return recordId ? `record:${recordId}` : `entry:${id}`
}

/** The newest entries, only the last about each thing. */
export function latestDistinctUpdates<Entry>(
  entries: readonly Entry[],
  describe: (entry: Entry) => UpdateDescription,
  limit: number,
): Entry[] {
  const latest = new Map<string, Entry>()
  const newestFirst = entries
    .map((entry) => ({ entry, update: describe(entry) }))
    .sort(
      (a, b) =>
        compareInstants(b.update.occurredAt, a.update.occurredAt) || byNumbersInText.compare(b.update.id, a.update.id),
    )
  for (const { entry, update } of newestFirst) {
    const subject = subjectOf(update)
    // The list runs newest first, so the first entry of a subject is its latest and later ones are
    // skipped.
    if (!latest.has(subject)) latest.set(subject, entry)
  }
  // Without the floor at 0, a limit of -1 would cut off just the last entry instead of returning
  // none.
  return [...latest.values()].slice(0, Math.max(0, limit))
}
