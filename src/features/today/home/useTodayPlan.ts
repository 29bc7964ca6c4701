/*
 * Splits today's plan items by status, adds tomorrow's, and tells whether the day is quiet. Days
 * and items come from the store; meals, sessions, labs and wellbeing scores come from the
 * workspace and count only towards the quiet day. Everything is computed, so it follows the store.
 * A caller can list an item under another status through `listedAs` without changing the item.
 */
import { computed } from 'vue'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { parseInstant } from '@/foundation/dates/instants'

interface DayRecords {
  readonly today: string
  readonly timeZone: string
  readonly pendingCount: number
  readonly completedCount: number
  readonly mealCount: number
  /** When anything was recorded, as far as known. */
  readonly recordedAt: readonly (string | null | undefined)[]
}

/** Nothing to do today and nothing recorded: then tomorrow is of interest. */
export function isQuietDay(day: DayRecords): boolean {
  // Skipped and cancelled items are in none of these counts, so a day that has only those can
  // still be quiet.
  if (day.pendingCount + day.completedCount + day.mealCount > 0) return false
  return !day.recordedAt.some((instant) => {
    // A missing or unreadable time cannot show that something was recorded today, so it is passed
    // over before it is formatted.
    if (!instant || Number.isNaN(parseInstant(instant).getTime())) return false
    // Compares calendar days in the person's zone: 23:30 UTC on 1 March is already 2 March at
    // UTC+1.
    return formatZonedDate(instant, day.timeZone) === day.today
  })
}

/** Today's and tomorrow's plan items, in the order of the day. `listedAs` says under which status to list one. */
export function useTodayPlan(listedAs = (item: PlanItem): PlanItemStatus => item.status) {
  const store = useCompanionStore()
  return computed(() => {
    const { days, today, todayDate } = store
    const items = today ? store.itemsForDay(today) : []
    // Undefined when today is the last of the days; tomorrow's list is then empty.
    const tomorrow = today ? days[days.indexOf(today) + 1] : undefined
    const withStatus = (...statuses: PlanItemStatus[]) => items.filter((item) => statuses.includes(listedAs(item)))
    // The first pending item is `next` and the others are `later`. The pending count below puts
    // them together again: with three pending items `later` has two, and 2 + 1 = 3.
    const [next, ...later] = withStatus(PlanItemStatus.Pending)
    const completed = withStatus(PlanItemStatus.Completed)
    // Before the bootstrap is there, the zone is UTC and the record lists are empty.
    const { timezone = 'UTC', workspace } = store.state.bootstrap ?? {}
    return {
      date: todayDate,
      next,
      later,
      tomorrow: tomorrow ? store.itemsForDay(tomorrow) : [],
      completed,
      inactive: withStatus(PlanItemStatus.Skipped, PlanItemStatus.Cancelled),
      isQuiet: isQuietDay({
        today: todayDate ?? '',
        timeZone: timezone,
        pendingCount: next ? later.length + 1 : 0,
        completedCount: completed.length,
        mealCount: workspace?.current.nutritionToday?.mealsRecorded ?? 0,
        recordedAt: [
          ...(workspace?.movement.sessions ?? []).map(({ occurredAt }) => occurredAt),
          ...(workspace?.body.labs ?? []).map(({ latest }) => latest.observedAt),
          ...(workspace?.current.wellbeing ?? []).map(({ latest }) => latest?.recordedAt),
        ],
      }),
    }
  })
}
