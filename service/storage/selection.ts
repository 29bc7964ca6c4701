import type { Value } from './database'
import { isCounted } from './migrations'
import type { Filter } from './recordIndex'

/** Which records of a kind are meant. */
export interface Span {
  id?: number
  from?: string
  before?: string
  /** All of them have to hold. The first one is walked, so it should be the one that lets the fewest through. */
  where?: readonly Filter[]
  /** Only what lies before this record, for the next page of a list that is newest first. */
  olderThan?: { readonly at: string; readonly id: number }
  newestFirst?: boolean
  limit?: number
}

/** A piece of a statement with the values of its parameters. */
type Sql = readonly [text: string, ...values: Value[]]

/** The search index holds runs of three characters. */
const shortestIndexed = 3

const hasKey = ({ index, keys }: Extract<Filter, { index: string }>): Sql =>
  keys.length === 1
    ? ['name = ? AND key = ?', index, ...keys]
    : ['name = ? AND key IN (SELECT value FROM json_each(?))', index, JSON.stringify(keys)]

function condition(filter: Filter): Sql {
  if ('words' in filter) {
    return ['EXISTS (SELECT 1 FROM record_text t WHERE t.rowid = found.id AND instr(t.text, ?))', filter.words]
  }
  const [text, ...values] = hasKey(filter)
  return [`EXISTS (SELECT 1 FROM record_key k WHERE k.id = found.id AND ${text})`, ...values]
}

function source(kind: string, walked: Filter | undefined): Sql {
  if (!walked) return [`record found WHERE kind = ? AND ${isCounted}`, kind]
  if ('words' in walked) {
    const phrase = `"${walked.words.replaceAll('"', '""')}"`
    const join = 'record_text CROSS JOIN record found ON found.id = record_text.rowid'
    return [`${join} WHERE record_text MATCH ? AND kind = ?`, phrase, kind]
  }
  const [text, ...values] = hasKey(walked)
  return [`record_key found WHERE ${text}`, ...values]
}

/** Selects `at` and `id` of the records in a span, in no order, from indexes alone. */
export function selection(account: number, kind: string, span: Span): Sql {
  const { id, from, before, where = [], olderThan } = span
  // Within a span of time, to look at each text is quicker than to gather the matches of all years.
  const isSearched = (filter: Filter) =>
    'words' in filter && from === undefined && [...filter.words].length >= shortestIndexed
  const walked = where.find(isSearched) ?? where.find((filter) => 'index' in filter)
  const parts: Sql[] = [source(kind, walked), ['account = ?', account]]
  if (id !== undefined) parts.push(['id = ?', id])
  if (from !== undefined) parts.push(['at >= ?', new Date(from).toISOString()])
  if (before !== undefined) parts.push(['at < ?', new Date(before).toISOString()])
  if (olderThan) parts.push(['(at, id) < (?, ?)', olderThan.at, olderThan.id])
  parts.push(...where.filter((filter) => filter !== walked).map(condition))
  const mayRepeat = walked && 'keys' in walked && walked.keys.length > 1
  return [
    `SELECT ${mayRepeat ? 'DISTINCT' : ''} at, id FROM ${parts.map(([text]) => text).join(' AND ')}`,
    ...parts.flatMap(([, ...values]) => values),
  ]
}
