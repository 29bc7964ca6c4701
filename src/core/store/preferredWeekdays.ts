import { computed, type ComputedRef, inject } from 'vue'
import { ProfileFactCode } from '@/contract/records/profileFacts'
import { weekdaysIn } from '@/foundation/planning/preferredDays'
import { CompanionStoreKey } from './companionStoreKey'

/** The days on which the person likes to train, Monday being 1, as their profile tells them. */
export function usePreferredWeekdays(): ComputedRef<readonly number[]> {
  const store = inject(CompanionStoreKey, null)
  return computed(() => {
    const facts = store?.state.bootstrap?.workspace?.profile.sections.flatMap((section) => section.facts) ?? []
    const days = facts.find(({ code }) => code === ProfileFactCode.PreferredTrainingDays)?.input
    return Array.isArray(days) ? weekdaysIn(days) : []
  })
}
