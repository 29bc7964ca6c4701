/*
 * Checks when a search session reads and which answer it shows, on fake timers. `sessionWith` logs
 * each query and answers it after a chosen delay with its own text as the only item.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { HistorySearchQuery } from '@/foundation/history/pagedHistorySearch'
import { HistorySearchSession } from './historySearchSession'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

function sessionWith(delayOf: (query: HistorySearchQuery) => number = () => 0) {
  const reads: HistorySearchQuery[] = []
  const session = new HistorySearchSession(async (query) => {
    reads.push(query)
    await new Promise((resolve) => setTimeout(resolve, delayOf(query)))
    return { items: [query.q ?? 'all'], total: 1, next: null }
  })
  return { reads, session }
}

it('searches once for a burst of letters, and not at all once it is closed', async () => {
  const { reads, session } = sessionWith()
  session.refresh()
  session.open()
  await vi.runAllTimersAsync()
  // Forgets the reads of `refresh` and `open`, so that only typing is counted.
  reads.length = 0
  for (const q of ['s', 'sq', 'squ']) {
    session.change({ q })
    // Shorter than the pause of 200, so each letter starts the wait again; the 50 below complete
    // it.
    await vi.advanceTimersByTimeAsync(150)
  }
  expect(reads).toEqual([])
  await vi.advanceTimersByTimeAsync(50)
  expect(reads).toEqual([{ q: 'squ' }])

  session.change({ q: 'squa' })
  session.close()
  await vi.runAllTimersAsync()
  expect(reads).toHaveLength(1)
  expect(session).toMatchObject({ searching: false, filters: {}, current: session.browse })
})

it('never shows the late answer to an earlier text', async () => {
  // The slow search starts at 200 and would answer at 1200; the quick one starts at 500 and
  // answers at 510.
  const { session } = sessionWith(({ q }) => (q === 'slow' ? 1000 : 10))
  session.refresh()
  session.open()
  session.change({ q: 'slow' })
  await vi.advanceTimersByTimeAsync(300)
  session.change({ q: 'quick' })
  await vi.advanceTimersByTimeAsync(300)
  expect(session.search.items).toEqual(['quick'])
  await vi.runAllTimersAsync()
  expect(session.search).toMatchObject({ items: ['quick'], loading: false })
})

it('searches with the changed filters when it is shown again, and reads nothing while it is not', async () => {
  const { reads, session } = sessionWith()
  session.refresh()
  session.open()
  session.pause()
  session.change({ source: 'document' })
  await vi.runAllTimersAsync()
  // Only the reads from before the pause: one for browsing, one for the opened search.
  expect(reads).toHaveLength(2)
  session.refresh()
  await vi.runAllTimersAsync()
  expect(reads.slice(2)).toEqual([{}, { source: 'document' }])
})
