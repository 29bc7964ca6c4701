import { computed, shallowReactive, toRaw } from 'vue'
import type { Loadable } from './loader'
import { type LoaderOptions, useLoader } from './useLoader'

export interface Page<Item, Cursor> {
  readonly items: readonly Item[]
  /** Null or undefined on the last page. */
  readonly next: Cursor | null | undefined
}

/** The part of a list that is still on the server. */
export interface FurtherPages {
  readonly hasMore: boolean
  readonly loadingMore: boolean
  readonly moreFailed: boolean
  /** Never fails. */
  loadMore(): Promise<void>
}

/** `useLoader` for a list that comes in pages. A reload reads as many pages as are shown, so the list keeps its length. */
export function usePagedLoader<Item, Cursor = string>(
  readPage: (cursor: Cursor | undefined, signal: AbortSignal) => Promise<Page<Item, Cursor>>,
  options: LoaderOptions = {},
): Loadable<readonly Item[]> & FurtherPages {
  type Pages = readonly Page<Item, Cursor>[]
  const more = shallowReactive({ loading: false, failed: false })
  /** Aborted by the next reload, which makes the cursors of the shown pages worthless. */
  let round: AbortSignal | undefined
  let shownPages = () => 0

  const pages = useLoader(async (signal): Promise<Pages> => {
    round = signal
    more.loading = false
    more.failed = false
    const wanted = shownPages()
    let page = await readPage(undefined, signal)
    const read = [page]
    while (read.length < wanted && page.next !== null && page.next !== undefined && !signal.aborted) {
      page = await readPage(page.next, signal)
      read.push(page)
    }
    return read
  }, options)
  // Untracked: a further page is no reason to read all of them again.
  shownPages = () => toRaw(pages).data?.length ?? 0

  const items = computed(() => pages.data?.flatMap((page) => page.items))
  const next = computed(() => pages.data?.at(-1)?.next ?? undefined)

  async function loadMore(): Promise<void> {
    const signal = round
    if (!signal || next.value === undefined || pages.loading || more.loading) return
    more.loading = true
    more.failed = false
    try {
      const page = await readPage(next.value, signal)
      if (!signal.aborted) pages.data = [...(pages.data ?? []), page]
    } catch {
      if (!signal.aborted) more.failed = true
    } finally {
      if (!signal.aborted) more.loading = false
    }
  }

  return {
    get data() {
      return items.value
    },
    get loading() {
      return pages.loading
    },
    get failed() {
      return pages.failed
    },
    get hasMore() {
      return next.value !== undefined
    },
    get loadingMore() {
      return more.loading || pages.loading
    },
    get moreFailed() {
      return more.failed
    },
    reload: pages.reload,
    loadMore,
  }
}
