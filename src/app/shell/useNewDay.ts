import { type Ref, watch } from 'vue'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { formatZonedDate } from '@/foundation/dates/dayKeys'

/** Whatever snapshot is held, the pages read one of today: at once what is known of the new day, then what the server adds. */
export function useNewDay(now: Readonly<Ref<number>>): void {
  const store = useCompanionStore()
  const { state } = store
  const today = () => state.bootstrap && formatZonedDate(now.value, state.bootstrap.timezone)
  watch([() => state.bootstrap, now], () => store.showToday(), { immediate: true, flush: 'sync' })
  watch(today, (day, before) => {
    if (day && before) void store.refresh()
  })
}
