/*
 * Lays step readings out over the seven days of a week and averages them. A day without a reading
 * keeps its place with null, so it does not pull the mean down as a zero would.
 */
import type { WeekReview } from '@/contract/reads/weekReview'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { meanOfKnown } from '@/foundation/numbers/statistics'
import type { Observation } from '../health/observations'

export const stepMetric = 'step_count'

export const weekDays = (from: string): string[] => Array.from({ length: 7 }, (_, index) => addDays(from, index))

/** The count of each day, and the mean of the days that have one. */
export function weekSteps(
  measured: readonly Observation[],
  from: string,
  timezone: string,
): Pick<WeekReview, 'days' | 'stepsAverage' | 'stepsRecordedDays'> {
  // If two readings fall on the same day, the one later in the list wins.
  const counts = new Map(measured.map(({ at, body }) => [formatZonedDate(at, timezone), body.data]))
  const days = weekDays(from).map((date) => {
    const count = counts.get(date)
    return {
      date,
      steps: count ? { value: count.value, lower: count.lower ?? null, upper: count.upper ?? null } : null,
    }
  })
  // A recorded count of 0 stays in, since only null and undefined are replaced here.
  const recorded = days.flatMap(({ steps }) => steps?.value ?? [])
  const average = meanOfKnown(recorded)
  return {
    days,
    stepsAverage: average === null ? null : { value: average, lower: null, upper: null },
    stepsRecordedDays: recorded.length,
  }
}
