import type { WeekReview } from '@/contract/reads/weekReview'
import { addDays } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { nightAsleepMinutes } from '@/foundation/health/sleepNight'
import { meanOfKnown } from '@/foundation/numbers/statistics'
import { nightsAmong } from '../health/countedReadings'
import { readingsOf } from '../health/observations'
import { sleepMetric } from '../health/sleepNights'
import type { Workspace } from '../storage/workspace'
import { weekDays } from './weekSteps'

/** The time asleep in the nights that ended in the week; nothing for a week without one. */
export function weekSleep(workspace: Workspace, from: string): WeekReview['sleep'] {
  // The first night may have begun with a recording that ended on the day before.
  const span = spanOfDays(addDays(from, -8), addDays(from, 7), workspace.person().timezone)
  const minutes = new Map(
    nightsAmong(workspace, readingsOf(workspace, sleepMetric, span)).map(({ date, main }) => [
      date,
      nightAsleepMinutes([main])?.minutes,
    ]),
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
