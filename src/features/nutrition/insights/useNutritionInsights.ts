/*
 * Derives the nutrition data, the current phase and the selected window from the app's store and
 * the page's query. Everything is computed from these two, so a new bootstrap or a changed address
 * reaches the screens without a call to refresh.
 */
import { computed } from 'vue'
import { type NutritionInsights, NutritionWindowCode } from '@/contract/reads/nutrition'
import { useTimelineFormatting } from '@/core/locale/timelineFormatting'
import { nutritionWindowQuery } from '@/core/navigation/listLocation'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { usePageQuery } from '@/foundation/storage/useQueryParam'
import { mealNutrientsOn } from '../today/mealNutrients'
import { nutritionPhase, nutritionWindowOptions } from './nutritionWindow'

/** What the nutrition screens share. The window is kept in the address. */
export function useNutritionInsights() {
  const { state } = useCompanionStore()
  const formatting = useTimelineFormatting()
  const { query, change } = usePageQuery()

  const timeZone = computed(() => state.bootstrap?.timezone ?? 'UTC')
  const nutrition = computed(() => state.bootstrap?.workspace?.nutrition)
  // Before the bootstrap brings insights, the screens get empty lists and a today in the person's
  // time zone, or in UTC where none is known.
  const insights = computed<NutritionInsights>(
    () =>
      nutrition.value?.insights ?? {
        today: formatZonedDate(state.bootstrap?.serverTime ?? new Date(), timeZone.value),
        targets: [],
        overviewCodes: [],
        dailyCodes: [],
        suppressedCodes: [],
      },
  )
  const phase = computed(() => nutritionPhase(state.bootstrap?.workspace?.program, insights.value.today, formatting))

  return {
    nutrition,
    formatting,
    insights,
    phase,
    selectedWindow: computed<NutritionWindowCode>({
      get() {
        const asked = nutritionWindowQuery({ query: query.value })
        // The fallback applies on reading and leaves the address alone. A link to the phase window
        // shows seven days while the program is still absent, and the phase once it arrives.
        return asked === NutritionWindowCode.Phase && !phase.value ? NutritionWindowCode.SevenDays : asked
      },
      set: (window) => void change({ window }),
    }),
    windowOptions: computed(() => nutritionWindowOptions(phase.value, formatting.text)),
    todayMealNutrients: computed(() =>
      mealNutrientsOn(nutrition.value?.meals ?? [], insights.value.today, timeZone.value),
    ),
  }
}
