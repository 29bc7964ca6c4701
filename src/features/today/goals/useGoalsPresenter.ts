import { computed, type ComputedRef } from 'vue'
import { useTimelineFormatting } from '@/core/locale/timelineFormatting'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { GoalList } from './goalList'

/** The goals of the signed-in person, as the latest snapshot has them. */
export function useGoalsPresenter(): ComputedRef<GoalList> {
  const { state } = useCompanionStore()
  const formatting = useTimelineFormatting()
  return computed(
    () => new GoalList({ formatting, dates: formatting.dates }, { items: state.bootstrap?.workspace?.goals ?? [] }),
  )
}
