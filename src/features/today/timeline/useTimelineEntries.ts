import { computed, type Ref, shallowRef, watch } from 'vue'
import { highlightEntityTypes, type TimelineEntry, TimelineHighlights } from '@/contract/reads/timeline'
import type { TimelineQuery } from '@/contract/reads/timelineQuery'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { useLoader } from '@/foundation/async/useLoader'

/** What of the saved entries a query finds, for when the service cannot be asked. */
export function filterTimelineEntries(entries: readonly TimelineEntry[], query: TimelineQuery): TimelineEntry[] {
  const { entry: id, record, category, source, actions, types } = query
  const words = query.q?.trim().toLowerCase()
  const hasText = (entry: TimelineEntry) =>
    JSON.stringify([entry.beforeData, entry.afterData, entry.reason, entry.source, entry.action, entry.entityType])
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
  const key = computed(() => JSON.stringify(query.value))
  const page = useLoader(() => store.loadTimeline(query.value), {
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
  const saved = computed(() => filterTimelineEntries(store.state.bootstrap?.workspace?.timeline ?? [], query.value))

  return computed(() => ({
    data: page.data?.entries ?? (failed.value ? saved.value : undefined),
    hasMore: page.data?.hasMore ?? false,
    loading: page.loading,
    failed: failed.value,
    reload: page.reload,
  }))
}
