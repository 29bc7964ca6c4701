/*
 * Drives the queue with reads and writes that the tests settle by hand, so that each overlap
 * happens in a chosen order. `reads` holds the reads that have begun, `applied` the values that
 * were let through and `reported` the errors. All of them start afresh before each test.
 */
import { beforeEach, expect, it } from 'vitest'
import { RefreshMutationQueue } from './refreshMutationQueue'

interface Waiting {
  succeed: (value?: unknown) => void
  fail: (error: unknown) => void
}

let reads: Waiting[]
let applied: unknown[]
let reported: unknown[]
let queue: RefreshMutationQueue<unknown>

/**
 * The new promise stays open until the test calls one of the functions put on the list; the length
 * of the list tells how many calls have begun.
 */
function pending(list: Waiting[]): Promise<unknown> {
  return new Promise((succeed, fail) => list.push({ succeed, fail }))
}

beforeEach(() => {
  reads = []
  applied = []
  reported = []
  queue = new RefreshMutationQueue<unknown>(
    () => pending(reads),
    async (value) => void applied.push(value),
    (error) => void reported.push(error),
  )
})

/**
 * Polls, because the queue begins a read only some promise steps after the request.
 */
const readsBegun = (count: number) => expect.poll(() => reads, { interval: 1 }).toHaveLength(count)

async function settled(): Promise<void> {
  // A timer fires after the promise steps that are already waiting, so what the queue could do by
  // itself is done by then.
  await new Promise((resolve) => setTimeout(resolve))
}

it('reads once after requests made together, and once more after those made meanwhile', async () => {
  void queue.refresh()
  void queue.refresh()
  await readsBegun(1)
  void queue.refresh()
  const done = queue.refresh()
  // Two more requests came in since this read began, so its value must not be applied.
  reads[0]?.succeed('overtaken')
  await readsBegun(2)
  reads[1]?.succeed('current')
  await done
  expect(applied).toEqual(['current'])
  expect(queue.busy).toBe(false)
})

it('never begins a read while a write runs', async () => {
  const writes: Waiting[] = []
  const both = [1, 2].map(() => queue.mutate(() => pending(writes), { refresh: 'background' }))
  void queue.refresh()
  // One write is still running, so the read has to go on waiting.
  writes[0]?.succeed()
  await settled()
  expect(reads).toHaveLength(0)
  writes[1]?.succeed()
  await Promise.all(both)
  await readsBegun(1)
})

it('replaces a read that a write overtook, whatever the write asked for', async () => {
  void queue.refresh()
  await readsBegun(1)
  // The policy asks for no read, but one was under way when the write began, and its value may
  // predate the write.
  await queue.mutate(async () => 'written', { refresh: 'none' })
  reads[0]?.succeed('from before the write')
  await readsBegun(2)
  expect(applied).toEqual([])
})

it('follows a write as its policy says, and a failed one always', async () => {
  expect(await queue.mutate(async () => 'same', { refresh: (result) => (result === 'same' ? 'none' : 'await') })).toBe(
    'same',
  )
  await settled()
  expect(reads).toHaveLength(0)

  await expect(queue.mutate(() => Promise.reject(new Error('refused')), { refresh: 'none' })).rejects.toThrow('refused')
  await readsBegun(1)
  reads[0]?.succeed('the server’s state')
  await settled()
  expect(applied).toEqual(['the server’s state'])

  let finished = false
  const awaited = queue.mutate(async () => 1, { refresh: 'await' }).then(() => (finished = true))
  await readsBegun(2)
  expect(finished).toBe(false)
  // A failed read is reported and doesn't reject the write that waited for it.
  reads[1]?.fail('offline')
  await awaited
  expect(reported).toEqual(['offline'])
})

it('loses no request that arrives just as the last read ends', async () => {
  // Moves the second request later by one promise step each round, from 0 to 7, to hit the moments
  // around the end of the first read.
  for (let turns = 0; turns < 8; turns += 1) {
    const count = reads.length
    void queue.refresh()
    await readsBegun(count + 1)
    reads[count]?.succeed(turns)
    for (let turn = 0; turn < turns; turn += 1) await Promise.resolve()
    void queue.refresh()
    await readsBegun(count + 2)
    reads[count + 1]?.succeed(turns)
    await settled()
    expect(queue.busy).toBe(false)
  }
})
