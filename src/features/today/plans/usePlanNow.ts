import { computed, type ComputedRef } from 'vue'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { parseInstant } from '@/foundation/dates/instants'
import { useNow } from '@/foundation/timing/clock'

/**
 * The later of the snapshot's time and the device's: with the snapshot's alone, nothing could be done offline, or on a
 * page left open, whose time came after the last read.
 */
export function usePlanNow(): ComputedRef<string> {
  const { state } = useCompanionStore()
  const now = useNow()
  return computed(() => {
    const serverTime = state.bootstrap ? parseInstant(state.bootstrap.serverTime).getTime() : 0
    return new Date(Math.max(now.value, serverTime || 0)).toISOString()
  })
}
