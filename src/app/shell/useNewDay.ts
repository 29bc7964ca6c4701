import { type Ref, watch } from 'vue'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { formatZonedDate } from '@/foundation/dates/dayKeys'

/** A page left open past midnight shows the new day: at once what is known of it, then what the server adds. */
export function useNewDay(now: Readonly<Ref<number>>): void {
  const store = useCompanionStore()
  const { state } = store
  watch(
    () => state.bootstrap && formatZonedDate(now.value, state.bootstrap.timezone),
    (day, before) => {
      if (!day || !before) return
      state.day = day
      void store.refresh()
    },
  )
}
