// @vitest-environment happy-dom
import { describe, expect, it } from 'vitest'
import { computed, nextTick, reactive, ref } from 'vue'
import { manualAnswers } from '@tests/support/manualAnswers'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { InsightsLoader } from './insightsLoader'
import { pageRefresh, PageRefreshRegistry } from './pageRefresh'
import { useLoader } from './useLoader'
import { type Page, usePagedLoader } from './usePagedLoader'

describe('useLoader', () => {
  // Mounts a loader whose inputs are all reactive. `inputs.weeks` is neither key nor version: it
  // is tracked only because the read looks at it synchronously.
  function start(enabledAtFirst = true) {
    const server = manualAnswers<string, [number, AbortSignal]>()
    const inputs = reactive({ weeks: 12, record: 1, snapshot: { version: 1 }, enabled: enabledAtFirst })
    const refreshes = new PageRefreshRegistry()
    const { result: loader, unmount } = setUpWithApp(
      () =>
        useLoader((signal) => server.ask(inputs.weeks, signal), {
          key: () => inputs.record,
          version: () => inputs.snapshot.version,
          enabled: () => inputs.enabled,
        }),
      { provide: { [pageRefresh]: refreshes } },
    )
    // Waits a tick after the change, because the loader's effect runs again only when Vue flushes
    // its queue.
    const change = (values: Partial<typeof inputs>) => (Object.assign(inputs, values), nextTick())
    return { server, loader, refreshes, change, unmount }
  }

  it('follows its inputs, and takes only the newest answer', async () => {
    const { server, loader, change } = start()
    await change({ weeks: 26 })
    await change({ weeks: 52 })
    // Each change starts a new read and aborts the signal of the one before, so only the 52-week
    // read is still wanted.
    expect(server.calls.map(([weeks, signal]) => [weeks, signal.aborted])).toEqual([
      [12, true],
      [26, true],
      [52, false],
    ])
    // The failure goes to call 0, the 12-week read, and must neither show as failed nor end the
    // loading of the newest read.
    await server.fail(new Error('late'), 0)
    expect(loader).toMatchObject({ loading: true, failed: false })
    await server.answer('a year')
    // Call 1 is the 26-week read; its answer comes after the newest one and must not replace it.
    await server.answer('half a year', 1)
    expect(loader).toMatchObject({ data: 'a year', loading: false })
  })

  it('keeps what is shown through a new version and its failure, but never for another record', async () => {
    const { server, loader, change } = start()
    await server.answer('first')
    // A new snapshot object with the same version number: the effect depends on the computed
    // version, which is still 1, so nothing is read.
    await change({ snapshot: { version: 1 } })
    expect(server.calls).toHaveLength(1)
    await change({ snapshot: { version: 2 } })
    expect(loader).toMatchObject({ data: 'first', loading: true })
    await server.fail()
    expect(loader).toMatchObject({ data: 'first', loading: false, failed: true })
    // A changed key empties the data before the new read starts, so record 2 never shows what
    // belonged to record 1.
    await change({ record: 2 })
    expect(loader).toMatchObject({ data: undefined, loading: true, failed: false })
    expect(server.calls).toHaveLength(3)
  })

  it('reads nothing until it is enabled, and then also on a page refresh', async () => {
    const { server, refreshes, change } = start(false)
    // While disabled, both ways to a read are closed: the effect returns before its reload, and
    // the page refresh checks `enabled` itself.
    await refreshes.refresh()
    expect(server.calls).toHaveLength(0)
    await change({ enabled: true })
    void refreshes.refresh()
    // One call comes from enabling and one from the page refresh.
    expect(server.calls).toHaveLength(2)
  })

  it('repeats a failed read when the connection returns, unless it is no longer wanted', async () => {
    const { server, loader, change, unmount } = start()
    const reconnect = () => dispatchEvent(new Event('online'))
    await server.fail()
    reconnect()
    expect(server.calls).toHaveLength(2)
    await server.answer('data')
    // After a success there is nothing to repeat, so the event sends no call.
    reconnect()
    expect(loader).toMatchObject({ data: 'data', failed: false })

    await change({ weeks: 26 })
    await server.fail()
    await change({ enabled: false })
    reconnect()
    await change({ enabled: true })
    await server.fail()
    unmount()
    reconnect()
    // The four calls are the first read, its repeat on reconnecting, the one for 26 weeks and the
    // one on enabling again. The events while disabled and after unmounting add none.
    expect(server.calls).toHaveLength(4)
  })

  it('lets no earlier read overwrite what a write answered', async () => {
    const { server, loader } = start()
    // Setting data supersedes the read in flight: its later answer is dropped, and `loading` ends
    // without it.
    loader.set('saved')
    await server.answer('stale')
    expect(loader).toMatchObject({ data: 'saved', loading: false })
  })

  it('ends with its view', async () => {
    const { server, loader, unmount } = start()
    unmount()
    await server.answer('late')
    // A reload after disposal sends nothing, so the server still has the single call, whose signal
    // was aborted.
    await loader.reload()
    expect([loader.data, server.calls.length, server.calls[0]?.[1].aborted]).toEqual([undefined, 1, true])
  })
})

describe('usePagedLoader', () => {
  // Answers the first page, so every case begins with 'a' shown and the cursor 'after a' at hand.
  async function start() {
    const server = manualAnswers<Page<string, string>>()
    const sport = ref('running')
    const { result: list } = setUpWithApp(() =>
      usePagedLoader((cursor?: string) => server.ask(cursor), { key: () => sport.value }),
    )
    await server.answer({ items: ['a'], next: 'after a' })
    return { server, list, sport }
  }

  it('appends a page once on a double tap, also after a failure', async () => {
    const { server, list } = await start()
    void list.loadMore()
    await server.fail()
    // A failed further page sets only `moreFailed`; the list and its own `failed` stay as they
    // were.
    expect(list).toMatchObject({ data: ['a'], failed: false, moreFailed: true })
    void list.loadMore()
    // The call before has already set `more.loading`, so this one returns without asking for the
    // same cursor again.
    void list.loadMore()
    await server.answer({ items: ['b'], next: null })
    expect(server.calls).toEqual([[undefined], ['after a'], ['after a']])
    expect(list).toMatchObject({ data: ['a', 'b'], hasMore: false, moreFailed: false })
  })

  it('reloads as far as it had read, and replaces the list in one step', async () => {
    const { server, list } = await start()
    void list.loadMore()
    await server.answer({ items: ['b'], next: 'after b' })
    // Two pages are shown, so the reload reads two: first without a cursor, then with 'after new'.
    // The old cursors are not used again.
    void list.reload()
    await server.answer({ items: ['new'], next: 'after new' })
    // Between the two answers the old list stays whole, since the pages are handed over only when
    // all are read.
    expect(list.data).toEqual(['a', 'b'])
    await server.answer({ items: ['a'], next: 'after a' })
    expect(list).toMatchObject({ data: ['new', 'a'], loading: false, hasMore: true })
  })

  it('drops a page that belongs to the list before', async () => {
    const { server, list, sport } = await start()
    void list.loadMore()
    // The new key starts a new round, which aborts the signal that the running `loadMore` holds.
    sport.value = 'cycling'
    await nextTick()
    await server.answer({ items: ['ride'], next: null })
    // Call 1 is the further page of the running list. Its signal is aborted, so 'b' is not
    // appended to the cycling list.
    await server.answer({ items: ['b'], next: null }, 1)
    expect(list).toMatchObject({ data: ['ride'], loadingMore: false })
  })
})

it('repeats the last window of an InsightsLoader until it is disposed', async () => {
  const server = manualAnswers<string>()
  const loader = new InsightsLoader(server.ask)
  // Read through a computed, so the test also fails if `insights` is not reactive.
  const shown = computed(() => loader.insights)
  expect(shown.value).toBeNull()
  void loader.load()
  void loader.load(26)
  await server.answer('half a year')
  expect(shown.value).toBe('half a year')
  // Without an argument it repeats the last window, 26, where the very first call fell back to 12.
  void loader.load()
  loader.dispose()
  // After disposal the call resolves without asking the server, and `weeks` stays at 26 instead of
  // becoming 4.
  await loader.load(4)
  await server.answer('late')
  expect(server.calls).toEqual([[12], [26], [26]])
  expect([loader.insights, loader.weeks, loader.active]).toEqual(['half a year', 26, false])
})
