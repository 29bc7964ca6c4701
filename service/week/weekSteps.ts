import type { WeekReview } from '@/contract/reads/weekReview'
import { addDays, dayOf } from '../days'
import type { Observation } from '../health/observations'
import { mean } from '../statistics'

const stepMetric = 'step_count'

export const weekDays = (from: string): string[] => Array.from({ length: 7 }, (_, index) => addDays(from, index))

/** The latest count of each day, and the mean of the days that have one. */
export function weekSteps(
  measured: readonly Observation[],
  from: string,
  timezone: string,
): Pick<WeekReview, 'days' | 'stepsAverage' | 'stepsRecordedDays'> {
  const counts = new Map(
    measured
      .filter(({ body }) => body.data.metricCode === stepMetric)
      .map(({ at, body }) => [dayOf(at, timezone), body.data]),
  )
  const days = weekDays(from).map((date) => {
    const count = counts.get(date)
    return {
      date,
      steps: count ? { value: count.value, lower: count.lower ?? null, upper: count.upper ?? null } : null,
    }
  })
  const recorded = days.flatMap(({ steps }) => steps?.value ?? [])
  const average = mean(recorded)
  return {
    days,
    stepsAverage: average === null ? null : { value: average, lower: null, upper: null },
    stepsRecordedDays: recorded.length,
  }
}
