import { shallowReactive } from 'vue'
import type { HistoryPage } from '@/contract/reads/historyPage'
import type { HistoryQuery } from '@/contract/reads/historyQuery'
import { Latest } from '@/foundation/async/latest'

/** What a person searches a history for; the reader of each history knows what an activity is there. */
export type HistorySearchQuery = HistoryQuery & { activity?: string }

export type HistoryReader<Item> = (query: HistorySearchQuery) => Promise<HistoryPage<Item>>

interface State<Item> extends HistoryPage<Item> {
  loading: boolean
  failed: boolean
  loaded: boolean
}

/**
 * Reads a history page by page; what it holds can be observed. After each search, refresh and disposal, whatever
 * an earlier read still brings is dropped.
 */
export class PagedHistorySearch<Item> {
  query: HistorySearchQuery = {}
  /** What `retry` repeats. */
  failedOperation: 'initial' | 'more' | 'refresh' = 'initial'
  private readonly latest = new Latest()
  private readonly state: State<Item>

  constructor(readonly read: HistoryReader<Item>) {
    this.state = shallowReactive<State<Item>>({
      items: [],
      total: 0,
      next: null,
      loading: false,
      failed: false,
      loaded: false,
    })
  }

  get items(): readonly Item[] {
    return this.state.items
  }
  get total(): number {
    return this.state.total
  }
  get next(): string | null {
    return this.state.next
  }
  get loading(): boolean {
    return this.state.loading
  }
  get failed(): boolean {
    return this.state.failed
  }
  get loaded(): boolean {
    return this.state.loaded
  }

  async search({ before: _cursor, ...query }: HistorySearchQuery): Promise<void> {
    this.query = query
    this.latest.cancel()
    Object.assign(this.state, { items: [], total: 0, next: null, loaded: false })
    await this.fetch(false)
  }

  async more(): Promise<void> {
    if (!this.loading && this.next !== null) await this.fetch(true)
  }

  /** Reads the newest page, or the next one to append. */
  async fetch(more: boolean): Promise<void> {
    await this.run(more ? 'more' : 'initial', async () => {
      const page = await this.readPage(more ? this.next : null)
      return more ? { ...page, items: [...this.items, ...page.items] } : page
    })
  }

  /** Reads again as far as was read before, and replaces the list in one step. */
  async refresh(): Promise<void> {
    const ticket = this.latest.take()
    const held = this.items.length
    await this.run('refresh', async () => {
      let page = await this.readPage(null)
      while (page.items.length < held && page.next !== null && ticket.current) {
        const older = await this.readPage(page.next)
        page = { ...older, items: [...page.items, ...older.items] }
      }
      return page
    })
  }

  async retry(): Promise<void> {
    // A second tap must not append the same page twice.
    if (this.loading) return
    if (this.failedOperation === 'refresh') await this.refresh()
    else await this.fetch(this.failedOperation === 'more')
  }

  dispose(): void {
    this.latest.cancel()
  }

  private readPage(cursor: string | null): Promise<HistoryPage<Item>> {
    return this.read(cursor === null ? this.query : { ...this.query, before: cursor })
  }

  private async run(operation: typeof this.failedOperation, read: () => Promise<HistoryPage<Item>>): Promise<void> {
    const ticket = this.latest.join()
    this.failedOperation = operation
    Object.assign(this.state, { loading: true, failed: false })
    try {
      const { items, total, next } = await read()
      if (ticket.current) Object.assign(this.state, { items, total, next, loaded: true })
    } catch {
      if (ticket.current) this.state.failed = true
    }
    if (ticket.current) this.state.loading = false
  }
}
