import type { ProgrammePhase } from '@/contract/endurance/library'
import {
  EnduranceScheduleIssue,
  type EnduranceSessionSlot,
  findEnduranceProgramme,
} from '@/contract/endurance/programmes'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { isDayKey } from '@/foundation/dates/instants'

export const usualSessionTime = '17:00'
/** From one session of a week to the next, so that a day of rest lies between them. */
export const daysToNextSession = 2
const mostDaysOfWeek = 5

export interface ScheduleChoice {
  readonly programmeId: string
  /** The week that is being scheduled, counted from 0. */
  readonly currentWeek?: number
  readonly sessions: readonly { readonly date: string; readonly time?: string }[]
  /** The day of the programme's last session. */
  readonly targetOn?: string | undefined
  /** Today. */
  readonly on: string
}

export interface ProgrammeSchedule {
  readonly weeks: readonly { index: number; phase: ProgrammePhase; sessions: EnduranceSessionSlot[] }[]
  /** Those of the current week. */
  readonly sessions: EnduranceSessionSlot[]
  readonly startsOn: string | null
  readonly finishesOn: string | null
  readonly issue: EnduranceScheduleIssue | null
}

function isWellSpaced(dates: readonly string[], frequency: number): boolean {
  const offsets = dates.map((date) => daysBetween(dates[0] ?? date, date))
  return (
    dates.length === frequency &&
    offsets.every((offset, position) => offset - (offsets[position - 1] ?? -Infinity) >= daysToNextSession) &&
    offsets.every((offset) => offset <= mostDaysOfWeek)
  )
}

/** Lays a programme out on the calendar: onwards from the chosen dates, or backwards from its finish date. */
export function projectProgrammeSchedule(choice: ScheduleChoice): ProgrammeSchedule {
  const { currentWeek = 0, sessions: chosen, targetOn, on } = choice
  const programme = findEnduranceProgramme(choice.programmeId)
  if (!programme) throw new Error('Unknown endurance programme.')
  const { frequency } = programme
  const lastWeek = programme.weeks.length - 1

  function dateOf(week: number, slot: number): string {
    if (isDayKey(targetOn)) {
      return addDays(targetOn, -((lastWeek - week) * 7 + (frequency - 1 - slot) * daysToNextSession))
    }
    const date = chosen[slot]?.date
    return addDays(isDayKey(date) ? date : on, (week - currentWeek) * 7)
  }
  const weeks = programme.weeks.map(({ phase }, index) => ({
    index,
    phase,
    sessions: Array.from({ length: frequency }, (_, slot) => ({
      date: dateOf(index, slot),
      time: chosen[slot]?.time ?? usualSessionTime,
    })),
  }))
  const sessions = weeks[currentWeek]?.sessions ?? []

  function issue(): EnduranceScheduleIssue | null {
    const dates = chosen.map(({ date }) => date)
    if (!dates.every(isDayKey) || (targetOn && !isDayKey(targetOn))) return EnduranceScheduleIssue.Spacing
    if (sessions.length === 0 || sessions.some(({ date }) => date < on)) return EnduranceScheduleIssue.TooSoon
    if (targetOn && dates.some((date, slot) => date !== sessions[slot]?.date)) return EnduranceScheduleIssue.DatesDiffer
    return isWellSpaced(dates, frequency) ? null : EnduranceScheduleIssue.Spacing
  }

  return {
    weeks,
    sessions,
    startsOn: weeks[0]?.sessions[0]?.date ?? null,
    finishesOn: weeks.at(-1)?.sessions.at(-1)?.date ?? null,
    issue: issue(),
  }
}

/** What keeps a week from being scheduled at `timeNow` (HH:mm) of the day `on`. */
export function scheduleIssue(choice: ScheduleChoice, timeNow: string): EnduranceScheduleIssue | null {
  const { issue } = projectProgrammeSchedule(choice)
  // The text of `too_soon` blames the finish date.
  if (issue === EnduranceScheduleIssue.TooSoon && !choice.targetOn) return EnduranceScheduleIssue.FutureTime
  const hasPassed = choice.sessions.some(({ date, time = usualSessionTime }) => date === choice.on && time <= timeNow)
  return issue ?? (hasPassed ? EnduranceScheduleIssue.FutureTime : null)
}
