import { computed } from 'vue'
import { PlanReadDomain } from '@/contract/records/vocabulary'
import { currentLocale, text } from '@/core/locale/textAccess'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { languageTag } from '@/foundation/dates/dateTime'

/** The properties that the sleep card and the sleep panel have in common. */
export function useSleepOverviewSource() {
  const store = useCompanionStore()
  return computed(() => ({
    loadOverview: store.loadSleepOverview,
    refreshKey: store.readVersion(PlanReadDomain.Recovery),
    locale: languageTag(currentLocale.value),
    timezone: store.state.bootstrap?.timezone ?? 'UTC',
    text,
  }))
}
