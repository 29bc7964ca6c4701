/*
 * Turns sleep periods into the durations, clock times and weekly summary that can be shown for a
 * night. `sleepDuration` passes a single period through `nightAsleepMinutes`, which refuses
 * contradictory data and otherwise adds up what `periodAsleep` finds for each period. Results
 * carry an `estimated` flag when unstaged time had to be weighed in. Clock times prefer the offset
 * stored with a recording over the account's timezone.
 */
import type { SleepModel, SleepPeriod } from '@/contract/reads/sleep'
import { SleepDurationKind, SleepIssue, SleepStage } from '@/contract/reads/sleepVocabulary'
import { addDays, daysEnding, formatZonedDate, formatZonedTime } from '@/foundation/dates/dayKeys'
import { isPositiveNumber, median, sum } from '@/foundation/numbers/statistics'
import { unclassifiedSleepFraction } from './sleepScore'
import { isAwakeStage } from './sleepStages'

export type OverviewNight = SleepModel['nights'][number]

export interface NightAsleep {
  readonly minutes: number
  /** Time without stages was counted as mostly asleep. */
  readonly estimated: boolean
}

export interface PeriodDuration extends NightAsleep {
  readonly label: 'sleep.overview.asleep' | 'sleep.overview.estimatedAsleep' | 'sleep.sessionDuration'
}

/** Null where no stage is known, which is not the same as never awake. */
export function awakeMinutes({ stages }: Pick<SleepPeriod, 'stages'>): number | null {
  // A stage of zero minutes doesn't count as known.
  if (!stages.some(({ stage, minutes }) => stage !== SleepStage.Unknown && minutes > 0)) return null
  return sum(stages.map(({ stage, minutes }) => (isAwakeStage(stage) ? minutes : 0)))
}

/** Less than this between a reported duration and its stages is rounding. */
const roundingMinutes = 0.1

/**
 * Tries the most direct source first: a measured time without issues, then a single session's own
 * reported duration, then an estimate. Contradictory periods never get here, because
 * `nightAsleepMinutes` returns null before.
 */
function periodAsleep(period: SleepPeriod): NightAsleep {
  const { asleepMinutes, issues, sessions, recordedMinutes } = period
  if (asleepMinutes !== null && issues.length === 0) return { minutes: asleepMinutes, estimated: false }
  const asleep = asleepMinutes ?? 0
  const only = sessions.length === 1 ? sessions[0] : undefined
  // The reported duration wins only when it exceeds the staged time by more than rounding; a
  // missing staged time counts as 0.
  if (only?.durationKind === SleepDurationKind.Asleep && only.durationMinutes - asleep > roundingMinutes) {
    return { minutes: only.durationMinutes, estimated: false }
  }
  // Recorded time that is neither asleep nor awake. With 450 recorded, 300 asleep and 50 awake,
  // 100 remain, 90 of them count, and the result is 390, estimated. The floor of 0 keeps stages
  // longer than the recording from reducing the time asleep.
  const unclassified = Math.max(0, recordedMinutes - asleep - (awakeMinutes(period) ?? 0))
  return { minutes: asleep + unclassified * unclassifiedSleepFraction, estimated: unclassified > 0 }
}

const isContradictory = ({ issues }: SleepPeriod) =>
  issues.includes(SleepIssue.ConflictingStages) || issues.includes(SleepIssue.DurationMismatch)

/**
 * One contradictory period voids the whole night, as a sum over the others would look complete. No
 * periods give null as well, not 0.
 */
export function nightAsleepMinutes(periods: readonly SleepPeriod[]): NightAsleep | null {
  if (periods.length === 0 || periods.some(isContradictory)) return null
  const parts = periods.map(periodAsleep)
  return { minutes: sum(parts.map(({ minutes }) => minutes)), estimated: parts.some(({ estimated }) => estimated) }
}

/** The time asleep; where the recordings contradict each other, the time recorded. */
export function sleepDuration(period: SleepPeriod): PeriodDuration {
  const asleep = nightAsleepMinutes([period])
  if (!asleep) return { minutes: period.recordedMinutes, estimated: false, label: 'sleep.sessionDuration' }
  return { ...asleep, label: asleep.estimated ? 'sleep.overview.estimatedAsleep' : 'sleep.overview.asleep' }
}

/** The time and zone that show an instant as the clocks stood where it was recorded. */
export const onRecordedClock = (instant: string | number, offsetSeconds: number | null, timeZone: string) => ({
  time: new Date(instant).getTime() + (offsetSeconds ?? 0) * 1000,
  timeZone: offsetSeconds === null ? timeZone : 'UTC',
})

export function localDateAndMinute(
  instant: string,
  offsetSeconds: number | null,
  timezone: string,
): { date: string; minutes: number } {
  // With a stored offset the time comes back already shifted and is read in UTC; applying the
  // timezone too would shift it twice.
  const { time, timeZone } = onRecordedClock(instant, offsetSeconds, timezone)
  const [hour = 0, minute = 0] = formatZonedTime(time, timeZone).split(':').map(Number)
  return { date: formatZonedDate(time, timeZone), minutes: hour * 60 + minute }
}

/** When a sleep began and ended, as minutes of the day. */
export interface SleepTiming {
  readonly start: number
  readonly end: number
}

/**
 * The dates are dropped, so `start` is often the larger number: 23:05 to 06:45 gives 1385 and 405.
 */
export const sleepTimingOf = (period: SleepPeriod, timezone: string): SleepTiming => ({
  start: localDateAndMinute(period.startedAt, period.startZoneOffsetSeconds, timezone).minutes,
  end: localDateAndMinute(period.endedAt, period.endZoneOffsetSeconds, timezone).minutes,
})

export interface SleepWeekSummary {
  readonly nights: readonly { readonly date: string; readonly hours: number | null }[]
  readonly usualHours: number | null
}

const usualDays = 30
const fewestUsualNights = 14

/** The last seven nights and the usual one, from hours by wake date. */
export function sleepWeekSummary(
  entries: readonly { readonly date: string; readonly value: number }[],
  today: string,
): SleepWeekSummary {
  // Zero or negative hours are treated as no record, so such a night shows null and doesn't count
  // towards the usual one.
  const slept = entries.filter(({ value }) => isPositiveNumber(value))
  const from = addDays(today, -usualDays)
  // Covers the thirty dates before today. Today is left out so that the newest night isn't
  // compared with itself.
  const earlier = slept.filter(({ date }) => date >= from && date < today)
  return {
    nights: daysEnding(today, 7).map((date) => ({
      date,
      hours: slept.find((entry) => entry.date === date)?.value ?? null,
    })),
    usualHours: earlier.length >= fewestUsualNights ? median(earlier.map(({ value }) => value)) : null,
  }
}
