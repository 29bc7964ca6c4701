import { formatZonedDate } from '@/foundation/dates/dayKeys'

const shortlyAhead = 2 * 60 * 60 * 1000

/** The start of a workout that the person dates: nothing starts in the future, and nothing dated well ahead starts at all. */
export function workoutStartTime(chosen: Date | null | undefined, now: Date, timeZone: string): Date | undefined {
  if (!chosen) return now
  if (chosen <= now) return chosen
  const isSoon =
    chosen.getTime() - now.getTime() <= shortlyAhead ||
    formatZonedDate(chosen, timeZone) === formatZonedDate(now, timeZone)
  return isSoon ? now : undefined
}
