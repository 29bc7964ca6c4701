import { Refusal } from '../http/refusal'

export interface Paging {
  readonly cursor?: string | undefined
  readonly limit?: number | undefined
}

export const pageSize = 10

const invalidCursor = () => new Refusal(422, 'This page no longer exists. Reload the list.')

export function numberInCursor(cursor: string | undefined): number {
  if (cursor && !/^\d{1,15}$/.test(cursor)) throw invalidCursor()
  return Number(cursor ?? 0)
}

/** A page of a list that is short enough to be read whole, such as the people whom someone follows. */
export function pageOf<Item>(all: readonly Item[], { cursor, limit = pageSize }: Paging) {
  const start = numberInCursor(cursor)
  const end = start + limit
  return { items: all.slice(start, end), nextCursor: end < all.length ? String(end) : null }
}

/** A page of a list that grows meanwhile. `rest` is what follows the cursor, or at least one more than a page. */
export function nextPage<Item>(rest: readonly Item[], limit: number, cursorOf: (last: Item) => string) {
  const items = rest.slice(0, limit)
  const last = items.at(-1)
  return { items, nextCursor: last && rest.length > limit ? cursorOf(last) : null }
}

export function recordInCursor(cursor: string | undefined): { at: string; id: number } | undefined {
  if (!cursor) return undefined
  const [at = '', id] = cursor.split(' ')
  if (!id || Number.isNaN(Date.parse(at))) throw invalidCursor()
  return { at, id: numberInCursor(id) }
}

export const matches = (query: string | undefined, ...texts: string[]): boolean =>
  texts.some((text) => text.toLowerCase().includes((query ?? '').trim().replace(/^@/, '').toLowerCase()))
