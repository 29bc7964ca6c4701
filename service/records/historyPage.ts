import { z } from 'zod'
import type { HistoryPage } from '@/contract/reads/historyPage'
import type { HistoryQuery } from '@/contract/reads/historyQuery'
import { addDays, startOfDay } from '../days'
import { Refusal } from '../http/refusal'
import type { ChangeData } from '../timeline/changes'
import type { Stored, Workspace } from '../storage/workspace'
import type { StoredRecord } from './records'
import type { RecordsOf } from './recordsOf'

const itemsOnPage = 30
/** A search looks through these unless it asks for older ones. */
const latestSearched = 100

/** What the app's history reads add to a query; an address carries everything as text. */
export const historyAddress = {
  sourceApps: z.string().optional(),
  includeOlder: z.stringbool().optional(),
}

type Query = Partial<HistoryQuery>

/** Where a page ends: the instant and the id of its last record. */
function readCursor(cursor: string | undefined): { at: string; id: number } | undefined {
  if (cursor === undefined) return undefined
  const [at = '', id = ''] = cursor.split('_')
  if (Number.isNaN(Date.parse(at)) || !/^\d+$/.test(id)) throw new Refusal(422, 'This page no longer exists.')
  return { at, id: Number(id) }
}

/** One page of a history, newest first. `matches` sees the records that the shared part of the query lets through. */
export function historyPage<Data extends ChangeData, Item>(
  workspace: Workspace,
  of: RecordsOf<Data>,
  query: Query,
  matches: (record: Stored<StoredRecord<Data>>) => boolean,
  toItem: (record: Stored<StoredRecord<Data>>) => Item,
): HistoryPage<Item> {
  const { timezone } = workspace.person()
  const { from, through, source, record, q, includeOlder } = query
  const words = q?.toLowerCase()
  const matching = of
    .list(workspace, {
      newestFirst: true,
      ...(from === undefined ? {} : { from: startOfDay(from, timezone) }),
      ...(through === undefined ? {} : { before: startOfDay(addDays(through, 1), timezone) }),
    })
    .slice(0, words && !includeOlder ? latestSearched : undefined)
    .filter(
      (candidate) =>
        (record === undefined || candidate.id === record) &&
        (source === undefined || candidate.body.source?.type === source) &&
        (!words || JSON.stringify(candidate.body).toLowerCase().includes(words)) &&
        matches(candidate),
    )
  const cursor = readCursor(query.before)
  const rest = cursor
    ? matching.filter(({ at, id }) => at < cursor.at || (at === cursor.at && id < cursor.id))
    : matching
  const page = rest.slice(0, itemsOnPage)
  const last = page.at(-1)
  return {
    items: page.map(toItem),
    next: last && rest.length > page.length ? `${last.at}_${last.id}` : null,
    total: matching.length,
  }
}
