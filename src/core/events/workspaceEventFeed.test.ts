import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { type EventStream, WorkspaceEventFeed, type WorkspaceEventFeedOptions } from './workspaceEventFeed'

type Listener = (event: MessageEvent<unknown>) => void

class Stream implements EventStream {
  closed = false
  private readonly listeners = new Map<string, Listener>()
  constructor(readonly url: string) {}
  addEventListener(name: string, listener: Listener): void {
    this.listeners.set(name, listener)
  }
  send(name: string, data: unknown = {}): void {
    this.listeners.get(name)?.(new MessageEvent(name, { data: JSON.stringify(data) }))
  }
  close(): void {
    this.closed = true
  }
}

let streams: Stream[]
let feed: WorkspaceEventFeed
const ticket = vi.fn<WorkspaceEventFeedOptions['ticket']>()
const fallback = vi.fn<WorkspaceEventFeedOptions['fallback']>()
const ready = vi.fn<WorkspaceEventFeedOptions['ready']>()
const changed = vi.fn<WorkspaceEventFeedOptions['changed']>()

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(Math, 'random').mockReturnValue(0)
  streams = []
  let tickets = 0
  ticket.mockReset().mockImplementation(async () => ({ url: `stream-${++tickets}` }))
  fallback.mockReset().mockRejectedValue(new Error('offline'))
  ready.mockReset()
  changed.mockReset()
  const source = (url: string) => {
    const stream = new Stream(url)
    streams.push(stream)
    return stream
  }
  feed = new WorkspaceEventFeed({ ticket, fallback, ready, changed, source })
})

afterEach(() => {
  feed.stop()
  vi.restoreAllMocks()
  vi.useRealTimers()
})

const pass = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds)

async function started(): Promise<Stream> {
  feed.start()
  feed.start()
  await pass()
  const [stream, ...others] = streams
  if (!stream || others.length > 0) throw new Error(`Opened ${streams.length} streams instead of one`)
  return stream
}

it('tells what the server sends, and takes a new ticket when asked to', async () => {
  const stream = await started()
  stream.send('ready', { marker: 4, revision: 'r' })
  stream.send('change', { workspace: true, social: false })
  expect(ready).toHaveBeenCalledWith(4, 'r')
  expect(changed).toHaveBeenCalledWith({ workspace: true, social: false })
  stream.send('renew')
  await pass()
  expect(stream.closed).toBe(true)
  expect(streams.map(({ url }) => url)).toEqual(['stream-1', 'stream-2'])
  expect(fallback).not.toHaveBeenCalled()
})

it('gives up a stream that is pinged but never ready, or ready but silent', async () => {
  const stream = await started()
  await pass(19_000)
  stream.send('ping')
  await pass(1_000)
  expect(stream.closed).toBe(true)

  await pass(30_000)
  const second = streams[1]
  second?.send('ready', { marker: 1 })
  await pass(44_000)
  second?.send('ping')
  await pass(44_000)
  expect(second?.closed).toBe(false)
  await pass(1_000)
  expect(second?.closed).toBe(true)
})

it('waits twice as long after each failure, up to five minutes, until the server is back', async () => {
  ticket.mockResolvedValue({ url: null })
  feed.start()
  await pass()
  for (const delay of [30_000, 60_000, 120_000, 240_000, 300_000, 300_000]) {
    const tries = ticket.mock.calls.length
    await pass(delay - 1)
    expect(ticket).toHaveBeenCalledTimes(tries)
    await pass(1)
    expect(ticket).toHaveBeenCalledTimes(tries + 1)
  }
  fallback.mockResolvedValue(undefined)
  await pass(300_000)
  const tries = ticket.mock.calls.length
  await pass(30_000)
  expect(ticket).toHaveBeenCalledTimes(tries + 1)
})

it.each([
  ['an event that breaks its form', (stream: Stream) => stream.send('change', {})],
  ['an error', (stream: Stream) => stream.send('error')],
])('connects again after %s', async (_name, breakDown) => {
  const stream = await started()
  breakDown(stream)
  expect(stream.closed).toBe(true)
  await pass(30_000)
  expect(streams).toHaveLength(2)
})

it('opens nothing after it was stopped, and hears nothing more', async () => {
  feed.start()
  feed.stop()
  await pass()
  expect(streams).toHaveLength(0)
  expect(ticket.mock.lastCall?.[0].aborted).toBe(true)

  const stream = await started()
  feed.stop()
  stream.send('change', { workspace: true, social: true })
  expect(changed).not.toHaveBeenCalled()
  expect([stream.closed, vi.getTimerCount()]).toEqual([true, 0])
})
