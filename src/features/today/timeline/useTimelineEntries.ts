import { computed, type Ref, ref, shallowRef, watch } from 'vue'
import { highlightEntityTypes, type TimelineEntry, TimelineHighlights } from '@/contract/reads/timeline'
import type { TimelineQuery } from '@/contract/reads/timelineQuery'
import { useTimelineFormatting } from '@/core/locale/timelineFormatting'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { useLoader } from '@/foundation/async/useLoader'
import { timelineEntryView } from './timelineEntryView'

/** What of the saved entries a query finds, for when the service cannot be asked. */
export function filterTimelineEntries(
  entries: readonly TimelineEntry[],
  query: TimelineQuery,
  titleOf: (entry: TimelineEntry) => string,
): TimelineEntry[] {
  const { entry: id, record, category, source, actions, types } = query
  const words = query.q?.trim().toLowerCase()
  const hasText = (entry: TimelineEntry) =>
    `${titleOf(entry)} ${JSON.stringify([entry.beforeData, entry.afterData, entry.reason, entry.source, entry.action, entry.entityType])}`
      .toLowerCase()
      .includes(words ?? '')
  const hasCategory = (entry: TimelineEntry) =>
    category === TimelineHighlights.Highlights
      ? highlightEntityTypes.some((type) => type === entry.entityType)
      : entry.category === category

  return entries.filter(
    (entry) =>
      (!id || entry.id === id) &&
      (!record || entry.recordId === record) &&
      (!category || hasCategory(entry)) &&
      (!source || entry.source?.type === source) &&
      (!words || actions?.includes(entry.action) || types?.includes(entry.entityType) || hasText(entry)),
  )
}

/** The entries that answer a query: the service's, or, when it can't be reached, those saved in the snapshot. */
export function useTimelineEntries(query: Readonly<Ref<TimelineQuery>>) {
  const store = useCompanionStore()
  const formatting = useTimelineFormatting()
  const key = computed(() => JSON.stringify(query.value))

  const pages = ref(1)
  watch(key, () => (pages.value = 1), { flush: 'sync' })
  /** Reads again as far as was read before; the store still has the pages that haven't changed. */
  async function readPages(wanted: number) {
    const asked = query.value
    const found = new Map<string, TimelineEntry>()
    let hasMore = true
    for (let number = 0; number < wanted && hasMore; number++) {
      const before = [...found.keys()].at(-1)
      const answer = await store.loadTimeline(before === undefined ? asked : { ...asked, before })
      for (const entry of answer.entries) found.set(entry.id, entry)
      hasMore = answer.hasMore
    }
    return { entries: [...found.values()], hasMore }
  }
  // Whoever comes back finds the first page at once, before the place that they left is looked for.
  const read = () => (pages.value === 1 ? store.loadTimeline(query.value) : readPages(pages.value))
  const page = useLoader(read, {
    key: () => key.value,
    version: () => store.state.bootstrap?.syncCursor,
  })

  // The saved entries stay on the screen while the same query is tried again.
  const failedKey = shallowRef<string>()
  watch(
    () => page.loading,
    (loading) => {
      if (!loading) failedKey.value = page.failed ? key.value : undefined
    },
  )
  const failed = computed(() => failedKey.value === key.value)
  const titleOf = (entry: TimelineEntry) => timelineEntryView(entry, formatting).title
  const saved = computed(() =>
    filterTimelineEntries(store.state.bootstrap?.workspace?.timeline ?? [], query.value, titleOf),
  )

  return computed(() => ({
    data: page.data?.entries ?? (failed.value ? saved.value : undefined),
    hasMore: page.data?.hasMore ?? false,
    loading: page.loading,
    failed: failed.value,
    reload: page.reload,
    readMore: page.data?.hasMore && !page.loading && !page.failed ? () => void pages.value++ : undefined,
  }))
}
