/*
 * Checks that overlapping reads leave the list consistent, using a reader whose answers the test
 * releases by hand. Reads are recorded in call order, so reads[0] is the first, and a test decides
 * which one resolves or fails, and when. Calls on the history are not awaited, because their
 * promises settle only after such an answer.
 */
import { expect, it } from 'vitest'
import type { HistoryPage } from '@/contract/reads/historyPage'
import { PagedHistorySearch, type HistorySearchQuery } from './pagedHistorySearch'

type Answer = HistoryPage<string> | 'fails'

/** Every read waits until the test answers it. */
function setUp() {
  const reads: { query: HistorySearchQuery; answer: (answer: Answer) => Promise<void> }[] = []
  const history = new PagedHistorySearch<string>(
    (query) =>
      new Promise((resolve, reject) => {
        const answer = async (page: Answer) => {
          if (page === 'fails') reject(new Error('offline'))
          else resolve(page)
          // The timer fires after pending promise callbacks, so the history has taken in the
          // answer and sent any follow-up read before the test goes on.
          await new Promise((done) => setTimeout(done))
        }
        reads.push({ query, answer })
      }),
  )
  return { history, reads }
}

const page = (items: string, next: string | null): HistoryPage<string> => ({ items: [...items], next, total: 9 })

it('shows only the newest search, in whatever order the answers come', async () => {
  const { history, reads } = setUp()
  void history.search({ q: 'old', before: 'ignored' })
  void history.search({ q: 'new' })
  await reads[1]?.answer(page('n', null))
  await reads[0]?.answer(page('o', null))
  expect(reads.map(({ query }) => query)).toEqual([{ q: 'old' }, { q: 'new' }])
  expect(history.items).toEqual(['n'])
  expect([history.loading, history.loaded, history.total]).toEqual([false, true, 9])
})

it('appends a page once, however often it is asked for', async () => {
  const { history, reads } = setUp()
  void history.search({ q: 'x' })
  // Does nothing, because the first read is still loading.
  void history.more()
  await reads[0]?.answer(page('ab', 'c1'))
  void history.more()
  void history.more()
  await reads[1]?.answer('fails')
  expect([history.failed, history.items]).toEqual([true, ['a', 'b']])

  void history.retry()
  // The first retry sets loading before it returns, so this one stops early and only three reads
  // exist.
  void history.retry()
  expect(reads).toHaveLength(3)
  expect(reads[2]?.query).toEqual({ q: 'x', before: 'c1' })
  await reads[2]?.answer(page('c', null))
  expect([history.failed, history.items]).toEqual([false, ['a', 'b', 'c']])
  void history.more()
  expect(reads).toHaveLength(3)
})

it('refreshes as far as was read, in one step, and gives up when disposed', async () => {
  const { history, reads } = setUp()
  void history.refresh()
  await reads[0]?.answer(page('ab', 'c1'))
  void history.more()
  await reads[1]?.answer(page('cd', 'c2'))

  void history.refresh()
  await reads[2]?.answer('fails')
  void history.retry()
  // Three items are fewer than the four held, so the refresh follows c3 and leaves the old list
  // standing until 'cde' makes it six.
  await reads[3]?.answer(page('zab', 'c3'))
  expect(history.items).toEqual([...'abcd'])
  expect(reads[4]?.query).toEqual({ before: 'c3' })
  await reads[4]?.answer(page('cde', 'c4'))
  expect([history.items, history.next]).toEqual([[...'zabcde'], 'c4'])

  void history.refresh()
  history.dispose()
  // One item of six with a further cursor would normally lead to another read; the cancelled
  // ticket ends the loop.
  await reads[5]?.answer(page('y', 'c5'))
  expect(reads).toHaveLength(6)
  expect(history.items).toEqual([...'zabcde'])
})
