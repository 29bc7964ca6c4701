import { shallowReactive } from 'vue'
import {
  PagedHistorySearch,
  type HistoryReader,
  type HistorySearchQuery,
} from '@/foundation/history/pagedHistorySearch'
import { Debouncer } from '@/foundation/async/debouncer'

const typingPause = 200

/** A history that is browsed, and a search in it beside; the person returns from the search to what was browsed. */
export class HistorySearchSession<Item> {
  readonly browse: PagedHistorySearch<Item>
  readonly search: PagedHistorySearch<Item>
  private readonly state = shallowReactive<{ searching: boolean; filters: HistorySearchQuery }>({
    searching: false,
    filters: {},
  })
  private readonly debouncer = new Debouncer(typingPause)
  private active = false
  /** The filters changed, and have not been searched with yet. */
  private pending = false

  constructor(read: HistoryReader<Item>) {
    this.browse = new PagedHistorySearch(read)
    this.search = new PagedHistorySearch(read)
  }

  get searching(): boolean {
    return this.state.searching
  }
  get filters(): HistorySearchQuery {
    return this.state.filters
  }
  get current(): PagedHistorySearch<Item> {
    return this.searching ? this.search : this.browse
  }

  /** Reads what is shown, or reads it again. */
  refresh(): void {
    this.active = true
    void this.browse.refresh()
    if (!this.searching) return
    if (this.pending) this.run()
    else void this.search.refresh()
  }

  /** Keeps what is shown, and reads nothing more until the next refresh. */
  pause(): void {
    this.active = false
    this.debouncer.cancel()
    this.browse.dispose()
    this.search.dispose()
  }

  open(): void {
    this.state.searching = true
    this.state.filters = {}
    this.run()
  }

  change(filters: HistorySearchQuery): void {
    this.state.filters = filters
    this.search.dispose()
    this.pending = true
    if (this.searching && this.active) this.debouncer.schedule(() => this.run())
  }

  close(): void {
    this.debouncer.cancel()
    this.search.dispose()
    this.state.searching = false
    this.state.filters = {}
  }

  private run(): void {
    this.debouncer.cancel()
    this.pending = false
    void this.search.search(this.filters)
  }
}
