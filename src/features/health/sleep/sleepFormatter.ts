/*
 * Writes the numbers, durations, clock times and dates of sleep for one locale and one fallback
 * time zone. The methods for dates and times all end in the private `format`, which asks
 * `onRecordedClock` for the instant and zone to use; they differ only in their options and offset.
 * Durations take whole periods or minutes, and an estimated one is marked by `markEstimate`.
 */
import type { SleepPeriod } from '@/contract/reads/sleep'
import { cachedDateTimeFormat, cachedNumberFormat } from '@/foundation/dates/formatterCache'
import { onRecordedClock, sleepDuration } from '@/foundation/health/sleepNight'
import { formatMinutes } from '@/foundation/units/formatMinutes'

/**
 * Just the four fields that `times` reads, so that other records with the same fields can be
 * passed as well.
 */
type ZonedSpan = Pick<SleepPeriod, 'startedAt' | 'endedAt' | 'startZoneOffsetSeconds' | 'endZoneOffsetSeconds'>

const clockTime = { hour: '2-digit', minute: '2-digit' } as const

export const markEstimate = (value: string | number, estimated = false): string => `${estimated ? '≈ ' : ''}${value}`

/** Writes times as the clocks stood where the sleep was recorded; the time zone serves where that is unknown. */
export class SleepFormatter {
  constructor(
    readonly locale: string,
    readonly timezone: string,
  ) {}

  number(value: number): string {
    return cachedNumberFormat(this.locale, { maximumFractionDigits: 1 }).format(value)
  }

  duration(minutes: number): string {
    return formatMinutes(minutes)
  }

  periodDuration(period: SleepPeriod): string {
    const { minutes, estimated } = sleepDuration(period)
    return markEstimate(this.duration(minutes), estimated)
  }

  durationHours(minutes: number): string {
    return `${this.number(minutes / 60)} h`
  }

  time(instant: string | number, offset: number | null): string {
    return this.format(instant, offset, clockTime)
  }

  recordingTime(instant: string, offset: number | null): string {
    return this.format(instant, offset, { month: 'short', day: 'numeric', ...clockTime })
  }

  /** The start and the end, each in its own offset. */
  times(span: ZonedSpan, style: 'time' | 'recordingTime' = 'time', join = '–'): string {
    // `style` is the name of the method to call. Separate offsets matter when the clocks change
    // overnight: 22:10 UTC at +1 h and 05:00 UTC at +2 h read 23:10 – 07:00.
    const start = this[style](span.startedAt, span.startZoneOffsetSeconds)
    return `${start} ${join} ${this[style](span.endedAt, span.endZoneOffsetSeconds)}`
  }

  date(instant: string, offset: number | null): string {
    return this.format(instant, offset, { dateStyle: 'medium' })
  }

  /**
   * A night is a calendar date, not an instant. The offset of 0 keeps it on that date, where a
   * zone west of UTC, such as Honolulu, would show the day before.
   */
  nightDate(date: string, short = false): string {
    const style = short ? ({ month: 'short' } as const) : ({ weekday: 'short', month: 'long' } as const)
    return this.format(date, 0, { day: 'numeric', ...style })
  }

  nightDay(date: string): string {
    return this.format(date, 0, { day: 'numeric' })
  }

  weekday(date: string): string {
    return this.format(date, 0, { weekday: 'short' })
  }

  private format(instant: string | number, offset: number | null, options: Intl.DateTimeFormatOptions): string {
    const { time, timeZone } = onRecordedClock(instant, offset, this.timezone)
    // `timeZone` comes after the spread, so the zone chosen for the instant wins over one in the
    // options.
    return cachedDateTimeFormat(this.locale, { ...options, timeZone }).format(time)
  }
}
