import { computed } from 'vue'
import { useText } from '@/core/locale/textAccess'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { Formatter } from '@/foundation/formatting/formatter'
import { textForCode } from '@/foundation/formatting/textFunction'

/** The review of the past week, if there is one yet, and what its texts are written with. */
export function useWeekReview() {
  const { state } = useCompanionStore()
  const { text, locale } = useText()
  const formatting = new Formatter(
    () => locale.value,
    text,
    (_code, fallback) => fallback,
    (key, fallback) => textForCode(text, key) ?? fallback,
  )
  return { review: computed(() => state.bootstrap?.workspace?.weekReview), formatting }
}
