/*
 * Checks how the target of a link is turned into a record: which ids are read, what shows
 * meanwhile, and which answer counts when loads overlap.
 */
import { expect, it, vi } from 'vitest'
import type { HistoryPage } from '@/contract/reads/historyPage'
import { HistoryTarget, type HistoryItem } from './historyTarget'

const record = (id: number | string, occurredAt = '2024-03-05T10:00:00Z') => ({ id, occurredAt })
const page = (...items: HistoryItem[]): HistoryPage<HistoryItem> => ({ items, total: items.length, next: null })

it.each([
  ['12', [record(12)]],
  [12, [record(12)]],
  [null, []],
  ['0', []],
  ['-3', []],
  ['12.5', []],
  ['12 or 1', []],
  ['99999999999999999999', []],
])('reads the record %j by its number only', async (target, items) => {
  // Would answer any request with record 12, so an empty result shows that it was not asked.
  const read = vi.fn(async () => page(record(12)))
  const wanted = new HistoryTarget<HistoryItem>()
  await wanted.load({ target, read })
  expect(wanted.items).toEqual(items)
  expect(read.mock.calls).toEqual(items.length ? [[{ record: 12 }]] : [])
})

it('shows what is known of it at once, and keeps that when the rest cannot be read', async () => {
  const wanted = new HistoryTarget<HistoryItem>()
  const known = record(12, '2024-01-01T10:00:00Z')
  // Not awaited yet: the known item must be there before the read settles.
  const loading = wanted.load({
    target: '12',
    targetItem: known,
    read: async () => Promise.reject(new Error('offline')),
  })
  expect(wanted.items).toEqual([known])
  await loading
  expect(wanted).toMatchObject({ items: [known], failed: true })

  await wanted.load({ target: '12', targetItem: known, read: async () => page(record(12)) })
  expect(wanted).toMatchObject({ items: [record(12)], failed: false })
  // The known item has another id than this target, so it is not shown, and `draft` is no number
  // to read by.
  await wanted.load({ target: 'draft', targetItem: known, read: async () => page(record(12)) })
  expect(wanted.items).toEqual([])
})

it('drops the answer for a target that is no longer wanted', async () => {
  const wanted = new HistoryTarget<HistoryItem>()
  let answer: (page: HistoryPage<HistoryItem>) => void = () => {}
  const slow = wanted.load({ target: 1, read: () => new Promise((resolve) => (answer = resolve)) })
  // Takes over while the first load is still open. Its id is no number, so `readTarget` finds it,
  // and `read` is never needed.
  await wanted.load({ target: 'sleep:2', read: vi.fn(), readTarget: async (target) => page(record(`${target}!`)) })
  // Arrives late and must not replace the newer record.
  answer(page(record(1)))
  await slow
  expect(wanted.items).toEqual([record('sleep:2!')])
})
