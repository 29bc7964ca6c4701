/*
 * Sets the recorded figures of the last full week beside the plan's sessions for that same week.
 */
import type { EnduranceProgressRecord } from '@/contract/reads/enduranceProgress'
import { addDays, weekStart } from '@/foundation/dates/dayKeys'

/** The last full week and the one before it, with what was planned for the last. */
export function enduranceReviewWeek(
  { weeks, plan }: Pick<EnduranceProgressRecord, 'weeks' | 'plan'>,
  throughOn: string,
) {
  // The week of throughOn is never taken, even on its last day: the last full one starts seven
  // days before it.
  const startsOn = addDays(weekStart(throughOn), -7)
  const weekOf = (monday: string) => weeks.find((week) => week.startsOn === monday) ?? null
  const week = weekOf(startsOn)
  // A session without a date belongs to no week.
  const planned = (plan?.sessions ?? []).filter(({ scheduledOn }) => scheduledOn && weekStart(scheduledOn) === startsOn)
  return {
    startsOn,
    endsOn: addDays(startsOn, 6),
    week,
    previous: weekOf(addDays(startsOn, -7)),
    plannedSessions: planned.length,
    linkedSessions: planned.filter(({ matched }) => matched).length,
    measured: week !== null && week.sessions > 0 && week.sessionsWithElapsedTime === week.sessions,
  }
}
