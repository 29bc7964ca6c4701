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
  if (day.pendingCount + day.completedCount + day.mealCount > 0) return false
  return !day.recordedAt.some((instant) => {
    if (!instant || Number.isNaN(parseInstant(instant).getTime())) return false
    return formatZonedDate(instant, day.timeZone) === day.today
  })
}
