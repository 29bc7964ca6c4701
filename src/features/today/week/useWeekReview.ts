import { computed } from 'vue'
import { TimelineCategory } from '@/contract/reads/timeline'
import { personalFormatter } from '@/core/locale/personalFormatter'
import { text } from '@/core/locale/textAccess'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { addDays, formatZonedDate, weekStart } from '@/foundation/dates/dayKeys'
import { textForCode } from '@/foundation/formatting/textFunction'

/** The review of the past week, or why there is none, and what its texts are written with. */
export function useWeekReview() {
  const { state } = useCompanionStore()
  const formatting = personalFormatter({ label: (key, fallback) => textForCode(text, key) ?? fallback })

  const absence = computed(() => {
    const { serverTime = '', timezone, workspace } = state.bootstrap ?? {}
    const monday = weekStart(formatZonedDate(serverTime, timezone))
    // A week without any entry has no review, and everything older belonged to one.
    const hadReviews = workspace?.timeline.some(
      ({ category, occurredAt }) =>
        category !== TimelineCategory.Profile && formatZonedDate(occurredAt, timezone) < monday,
    )
    if (!hadReviews) return text('notificationCenter.weekReview.empty')
    const [from, to] = [addDays(monday, -7), addDays(monday, -1)].map((day) =>
      formatting.date(day, { day: 'numeric', month: 'short' }),
    )
    return text('notificationCenter.weekReview.nothingRecorded', { from, to })
  })
  return { review: computed(() => state.bootstrap?.workspace?.weekReview), absence, formatting }
}
