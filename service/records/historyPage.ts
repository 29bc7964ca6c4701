import type { HistoryPage } from '@/contract/reads/historyPage'
import { type HistoryQuery, latestSearched } from '@/contract/reads/historyQuery'
import { addDays } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { Refusal } from '../http/refusal'
import { type Filter, recordIndex, searchIndex, textsIn } from '../storage/recordIndex'
import type { Span } from '../storage/selection'
import type { Stored, Workspace } from '../storage/workspace'
import { inKeptYears } from '../storage/years'
import type { ChangeData } from '../timeline/changes'
import type { StoredRecord } from './records'
import type { RecordsOf } from './recordsOf'

const itemsOnPage = 30

/** Where a page ends: the instant and the id of its last record. */
function readCursor(cursor: string): { at: string; id: number } {
  const [at = '', id = ''] = cursor.split('_')
  if (Number.isNaN(Date.parse(at)) || !/^\d{1,15}$/.test(id)) throw new Refusal(422, 'This page no longer exists.')
  return { at, id: Number(id) }
}

/** One page of a history, newest first; `where` narrows it beyond what all histories' queries have in common. */
export type HistoryPager<Data extends ChangeData> = <Item>(
  workspace: Workspace,
  query: Partial<HistoryQuery>,
  where: readonly Filter[],
  toItem: (record: Stored<StoredRecord<Data>>) => Item,
) => HistoryPage<Item>

/**
 * Gives a type of record a history that can be paged, filtered and searched; once for each type, at the top level of a
 * module. `isListed` spares the indexes the records that no history shows; `namesIn` gives the search the names that a
 * history shows for codes.
 */
export function historyOf<Data extends ChangeData>(
  { kind }: RecordsOf<Data>,
  isListed: (data: Data) => boolean = () => true,
  namesIn: (data: Data) => readonly string[] = () => [],
): HistoryPager<Data> {
  const bySource = recordIndex(kind, 'source', ({ data, source }) => (isListed(data) ? [source?.type] : []))
  const search = searchIndex(kind, 'texts and names', (body) =>
    isListed(body.data) ? [...textsIn(body), ...namesIn(body.data)] : [],
  )

  return (workspace, { from, through, source, record, q, includeOlder, before }, ownFilters, toItem) => {
    const { timezone } = workspace.person()
    const where = [...ownFilters, ...(source === undefined ? [] : [bySource.is(source)])]
    const span: Span = { newestFirst: true, where }
    if (from !== undefined) span.from = startOfDay(inKeptYears(workspace, from), timezone)
    if (through !== undefined) span.before = startOfDay(addDays(inKeptYears(workspace, through), 1), timezone)
    if (record !== undefined) span.id = record
    if (q) {
      const oldest = includeOlder ? undefined : workspace.list(kind, { ...span, limit: latestSearched }).at(-1)
      if (oldest) span.from = oldest.at
      where.push(...search.has(q))
    }
    const olderThan = before === undefined ? undefined : readCursor(before)
    const rest = workspace.list(kind, { ...span, ...(olderThan && { olderThan }), limit: itemsOnPage + 1 })
    const page = rest.slice(0, itemsOnPage)
    const last = page.at(-1)
    return {
      items: page.map(toItem),
      next: last && rest.length > page.length ? `${last.at}_${last.id}` : null,
      total: workspace.count(kind, span),
    }
  }
}
