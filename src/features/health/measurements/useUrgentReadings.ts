/*
 * Derives the urgent readings of the loaded workspace as a computed list, so that a change of the
 * bootstrap state recalculates them; as long as there is no workspace, the list is empty.
 */
import { computed, type ComputedRef } from 'vue'
import { useTimelineFormatting } from '@/core/locale/timelineFormatting'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { type UrgentReadings, urgentReadings } from './urgentReadings'

export function useUrgentReadings(): ComputedRef<UrgentReadings[]> {
  const { state } = useCompanionStore()
  const formatting = useTimelineFormatting()
  return computed(() => {
    const { workspace, serverTime = '', timezone = 'UTC' } = state.bootstrap ?? {}
    return workspace ? urgentReadings(workspace.body, serverTime, timezone, formatting) : []
  })
}
