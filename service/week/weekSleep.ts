import type { WeekReview } from '@/contract/reads/weekReview'
import { addDays } from '@/foundation/dates/dayKeys'
import { sleepDuration } from '@/foundation/health/sleepNight'
import { meanOfKnown } from '@/foundation/numbers/statistics'
import type { Observation } from '../health/observations'
import { recordedSleeps, sleepNights } from '../health/sleepNights'
import { weekDays } from './weekSteps'

/** The nights that ended in the week; nothing for a week without one. */
export function weekSleep(measured: readonly Observation[], from: string, timezone: string): WeekReview['sleep'] {
  const minutes = new Map(
    sleepNights(recordedSleeps(measured), timezone).map(({ date, main }) => [date, sleepDuration(main).minutes]),
  )
  const average = (days: readonly string[]) => meanOfKnown(days.flatMap((day) => minutes.get(day) ?? []))
  const days = weekDays(from)
  const averageMinutes = average(days)
  if (averageMinutes === null) return null
  return {
    nights: days.map((date) => ({ date, minutes: minutes.get(date) ?? null })),
    averageMinutes,
    previousAverageMinutes: average(weekDays(addDays(from, -7))),
  }
}
