/*
 * Builds a function that moves instants out of quiet hours, for one person and time zone. Instants
 * are compared as strings, so they must share one UTC format.
 */
import type { NotificationPreferences } from '@/contract/sync/notifications'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'

type QuietHours = Pick<NotificationPreferences, 'quietHoursStart' | 'quietHoursEnd'>

/** Gives for an instant that falls into quiet hours their end, and for any other the instant itself. */
export function quietHours(
  { quietHoursStart, quietHoursEnd }: QuietHours,
  timezone: string,
): (instant: string) => string {
  const overMidnight = quietHoursEnd < quietHoursStart
  // Each day's limits are worked out once and reused.
  const nights = new Map<string, { start: string; end: string }>()
  const nightOf = (day: string) => {
    const night = nights.get(day) ?? {
      start: instantAt(day, quietHoursStart, timezone),
      end: instantAt(overMidnight ? addDays(day, 1) : day, quietHoursEnd, timezone),
    }
    nights.set(day, night)
    return night
  }
  return (instant) => {
    const today = formatZonedDate(instant, timezone)
    // At 02:00 the quiet hours that began yesterday still run, so both days are tried.
    const night = (overMidnight ? [addDays(today, -1), today] : [today])
      .map(nightOf)
      .find(({ start, end }) => start <= instant && instant < end)
    return night?.end ?? instant
  }
}
