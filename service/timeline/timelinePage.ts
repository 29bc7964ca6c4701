/*
 * Builds the history of changes that a person reads, both as a snapshot of fixed size and as pages
 * narrowed by words, record, source and category. Stored changes are indexed by category, source,
 * action, type and searchable text. A page query becomes filters on these indexes, runs one
 * listing for each way to match, and merges the results newest first. Both routes end in
 * toEntries, which judges what is undoable, removed, merged or urgent against the whole workspace
 * and not just the changes at hand. The next page starts from the id of an earlier entry, which is
 * resolved to its time and id.
 */
import { supportedLanguages } from '@/contract/exercises/contentLanguage'
import { highlightEntityTypes, type TimelineEntry, TimelineHighlights } from '@/contract/reads/timeline'
import type { TimelinePage, TimelineQuery } from '@/contract/reads/timelineQuery'
import { RecordType, TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { metricNameKeys } from '@/messages/codes/metricKeys'
import { profileFactLabelKeys } from '@/messages/codes/profileFactKeys'
import { Refusal } from '../http/refusal'
import { canBeCritical } from '../health/criticalValues'
import { urgentReadings } from '../health/labPerson'
import { trainings } from '../movement/trainings'
import { type Filter, recordIndex, searchIndex, textsIn } from '../storage/recordIndex'
import type { Stored, Workspace } from '../storage/workspace'
import { textOf } from '../wording/texts'
import {
  categoryOfChange,
  type ChangeData,
  changeKind,
  changesByRecord,
  shownData,
  type StoredChange,
  toTimelineEntry,
} from './changes'
import { withCorrectedDetails } from './correctedDetails'
import { mergesAmong } from './merges'

const entriesOnPage = 200
/** Some six weeks of a busy person. */
const entriesInSnapshot = 500

const recordTypes: ReadonlySet<string> = new Set(Object.values(RecordType))
const highlightTypes: ReadonlySet<string> = new Set(highlightEntityTypes)
/**
 * A change with any other action is listed without an offer to undo it.
 */
const undoableActions: ReadonlySet<string> = new Set([
  TimelineChangeAction.Create,
  TimelineChangeAction.Correct,
  TimelineChangeAction.Retract,
])

/**
 * A change can stand under two categories, its own and the highlights, so the highlights cut
 * across the others.
 */
const byCategory = recordIndex(changeKind, 'category', (change) => [
  categoryOfChange(change),
  highlightTypes.has(change.entityType) ? TimelineHighlights.Highlights : null,
])
const bySource = recordIndex(changeKind, 'source', ({ source }) => [source?.type])
export const changesByAction = recordIndex(changeKind, 'action', ({ action }) => [action])
const byType = recordIndex(changeKind, 'type', ({ entityType }) => [entityType])

/** What the timeline writes for the codes of a change, in each language that the person may read it in. */
function namesIn(data: ChangeData | null): string[] {
  // An absent code becomes the key "undefined" through String(); keys that have no name are
  // dropped further down.
  const { metricCode, factCode, programCode, phaseCode } = data ?? {}
  const keys = [metricNameKeys[String(metricCode)], profileFactLabelKeys[String(factCode)]]
  // Names go in for every supported language, so a search does not depend on the current locale.
  // Codes are also written with spaces: step_count is found as "step count".
  return [
    ...supportedLanguages.flatMap((locale) => keys.flatMap((key) => (key ? textOf(locale, key) : []))),
    ...textsIn([metricCode, factCode, programCode, phaseCode]).map((code) => code.replaceAll('_', ' ')),
  ]
}

/**
 * Both sides of a change are indexed, so a correction is also found by the value that it replaced.
 */
const search = searchIndex(changeKind, 'texts and names', (change) => {
  const { beforeData, afterData, reason, source, action, entityType } = change
  const shown = [shownData(beforeData), shownData(afterData)]
  // Only numbers at the top level of the data are taken; a value of 60 is found by typing 60.
  const figures = shown.flatMap((data) => Object.values(data ?? {}).filter((value) => typeof value === 'number'))
  return [...textsIn([shown, reason, source, action, entityType]), ...shown.flatMap(namesIn), ...figures.map(String)]
})

type Change = Stored<StoredChange>

/**
 * Only the latest change of a record can be undone: the earlier ones lie beneath it. A merge of two recordings is one
 * entry.
 */
function toEntries(workspace: Workspace, found: readonly Change[]): TimelineEntry[] {
  const merges = mergesAmong(workspace, found)
  // Each part of a merge is replaced by the merge's correction, and the set then folds equal
  // objects into one entry. The result can therefore be shorter than what was found.
  const changes = [...new Set(found.map((change) => merges.get(change.id)?.correction ?? change))]
  const recordIds = changes.flatMap(({ body }) => body.recordId ?? [])
  const latest = new Set(workspace.latestIds(changesByRecord, recordIds))
  const listed = new Map(changes.map((change) => [change.id, change]))
  // The latest change of a record may lie outside the listed ones, in which case it is fetched. An
  // old entry thus shows as removed even when the retraction stands on another page.
  const removed = new Set(
    [...latest].flatMap((id) => {
      const change = (listed.get(id) ?? workspace.get(changeKind, id))?.body
      return change?.action === TimelineChangeAction.Retract ? [change.recordId] : []
    }),
  )
  // Urgent readings are worked out only if some listed change has a metric that can be critical;
  // otherwise this is false and the look-up below is skipped.
  const urgent = changes.some(({ body }) => canBeCritical(body.afterData?.['metricCode'])) && urgentReadings(workspace)
  return changes.map((change) => {
    const { entityType, action, recordId } = change.body
    const undoable = latest.has(change.id) && recordTypes.has(entityType) && undoableActions.has(action)
    // A workout may have gone with another recording of its session.
    const workout = entityType === RecordType.Training && workspace.get(trainings.kind, recordId ?? 0)
    const isRemoved = removed.has(recordId) || (workout && workout.body.retracted) === true
    const entry = toTimelineEntry(change, { undoable, isRemoved })
    // Only the latest change of a record takes on the alert, since the judgement is about the
    // value that stands now and not one that was corrected since.
    const judged = urgent && recordId !== undefined && undoable ? urgent.get(recordId) : undefined
    // What is to be done within the hour has no place in a history.
    if (judged && !judged.alertUntil) return { ...entry, afterData: { ...entry.afterData, alert: judged.alert } }
    // This comes before the check for corrections, so a change that is both is shown as a merge.
    if (merges.has(change.id)) return { ...entry, entityType: TimelineEntityType.EnduranceMerge }
    return action === TimelineChangeAction.Correct ? withCorrectedDetails(workspace, change.body, entry) : entry
  })
}

export const timelineInSnapshot = (workspace: Workspace): TimelineEntry[] =>
  toEntries(workspace, workspace.list(changeKind, { newestFirst: true, limit: entriesInSnapshot }))

/** The app sends along the actions and types whose names in its language hold the words: any of them is a match. */
const waysToMatch = ({ q, actions = [], types = [] }: TimelineQuery): Filter[][] =>
  q
    ? [
        search.has(q),
        ...actions.map((action) => [changesByAction.is(action)]),
        ...types.map((type) => [byType.is(type)]),
      ]
    : [[]]

/**
 * Text that is no number falls back to id 0. If no change is found the page is refused, rather
 * than silently starting again from the newest.
 */
function endOfPage(workspace: Workspace, entry: string): { at: string; id: number } {
  const last = workspace.get(changeKind, Number(entry) || 0)
  if (!last) throw new Refusal(422, 'This page no longer exists.')
  return last
}

/**
 * Changes of the same instant are ordered by the higher id first, which leaves no ties and keeps
 * the break between two pages stable.
 */
const newestFirst = (a: Change, b: Change) => Date.parse(b.at) - Date.parse(a.at) || b.id - a.id

export function timelinePage(workspace: Workspace, query: TimelineQuery): TimelinePage {
  const { entry, record, source, category, before } = query
  // These filters hold for every way to match, while the ways themselves are alternatives to each
  // other.
  const shared = [
    ...(record === undefined ? [] : [changesByRecord.is(record)]),
    ...(category ? [byCategory.is(category)] : []),
    ...(source === undefined ? [] : [bySource.is(source)]),
  ]
  // One more than a page is asked of each way. As each gives its own newest 201, the newest 200 of
  // all of them together are sure to be among the results.
  const span = {
    newestFirst: true,
    limit: entriesOnPage + 1,
    ...(entry !== undefined && { id: Number(entry) || 0 }),
    ...(before !== undefined && { olderThan: endOfPage(workspace, before) }),
  }
  const found = waysToMatch(query).flatMap((way) => workspace.list(changeKind, { ...span, where: [...shared, ...way] }))
  // A change that matches by its text and by its action is found twice; the map keeps it once.
  const changes = [...new Map(found.map((change) => [change.id, change])).values()].sort(newestFirst)
  // Whether there is more is judged on the changes before merges are folded: 201 changes give a
  // further page, even if this one ends up with fewer than 200 entries.
  return { entries: toEntries(workspace, changes.slice(0, entriesOnPage)), hasMore: changes.length > entriesOnPage }
}
