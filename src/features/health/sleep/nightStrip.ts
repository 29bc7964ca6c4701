/*
 * Turns a list of nights into data for two charts of seven daily columns. Both start from
 * `sevenNightStrip`, which fixes the dates first and then looks up a night for each, so that a
 * missing night still keeps its place. `stripChart` gets its scale and ticks from
 * `sleepChartScale`, while `sleepWeekChart` ends on today and computes its own top so that the
 * usual night fits in too. Heights leave here as percentages of the chart's maximum, not as
 * minutes.
 */
import type { SleepModel } from '@/contract/reads/sleep'
import { daysEnding, formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { type OverviewNight, sleepDuration, sleepWeekSummary } from '@/foundation/health/sleepNight'
import type { Column } from '@/foundation/kit/charts/columnShapes'
import { percentOf } from '@/foundation/kit/charts/plot'
import type { SleepFormatter } from './sleepFormatter'

const stripDays = 7
const eightHours = 480

export interface StripDay {
  readonly date: string
  readonly night: OverviewNight | undefined
}

/** `nights` are newest first, and the strip is oldest first. */
export const sevenNightStrip = (nights: readonly OverviewNight[], endDate = nights[0]?.date): StripDay[] =>
  (endDate ? daysEnding(endDate, stripDays) : []).map((date) => ({
    date,
    night: nights.find((night) => night.date === date),
  }))

/** The strip's end, which moves only when the chosen night falls outside of the strip. */
export const selectedNightWithinWeek = (selected: string, end: string | null | undefined): string =>
  end && selected <= end && selected >= windowStart(end, stripDays) ? end : selected

/**
 * Leaves at least 30 minutes above the longest night and rounds up to a multiple of 120, never
 * below 480. A longest night of 451 gives 481 / 120, rounded up to 5, so the maximum is 600, while
 * 450 still fits into 480.
 */
export function sleepChartScale(minutes: readonly (number | null | undefined)[]): { maximum: number; ticks: number[] } {
  const longest = Math.max(0, ...minutes.map((value) => value ?? 0))
  const maximum = Math.max(eightHours, 120 * Math.ceil((longest + 30) / 120))
  // Above 720 the ticks are 240 apart, and the last one may lie below the maximum: 840 gets 0,
  // 240, 480 and 720.
  const step = maximum > 720 ? 240 : 120
  return { maximum, ticks: Array.from({ length: Math.floor(maximum / step) + 1 }, (_, index) => index * step) }
}

/**
 * A day without a night has a null value rather than 0, which keeps "not recorded" distinct from a
 * very short night.
 */
function nightColumn({ date, night }: StripDay, maximum: number, formatter: SleepFormatter): Column {
  const duration = night && sleepDuration(night.main)
  return {
    value: duration ? percentOf(duration.minutes, 0, maximum) : null,
    partial: duration && duration.label !== 'sleep.overview.asleep',
    label: formatter.weekday(date),
  }
}

const minutesOf = ({ night }: StripDay) => night && sleepDuration(night.main).minutes

export function stripChart(strip: readonly StripDay[], formatter: SleepFormatter) {
  const { maximum, ticks } = sleepChartScale(strip.map(minutesOf))
  return {
    columns: strip.map((day) => ({
      ...nightColumn(day, maximum, formatter),
      note: formatter.nightDay(day.date),
      disabled: !day.night,
    })),
    ticks: ticks.map((minutes) => ({ at: percentOf(minutes, 0, maximum), label: formatter.durationHours(minutes) })),
  }
}

/** The seven nights up to today, against the usual one. */
export function sleepWeekChart(
  { nights, generatedAt, timezone }: SleepModel,
  formatter: SleepFormatter,
  text: TextFunction,
) {
  const today = formatZonedDate(generatedAt, timezone)
  // The usual night is worked out from all the nights given, not just the seven that are drawn.
  const hours = nights.map(({ date, main }) => ({ date, value: sleepDuration(main).minutes / 60 }))
  const { usualHours } = sleepWeekSummary(hours, today)
  const usualMinutes = usualHours && usualHours * 60
  const week = sevenNightStrip(nights, today)
  // The usual night counts towards the top, since its line could otherwise end up above 100
  // percent.
  const top = Math.max(eightHours, usualMinutes ?? 0, ...week.map((day) => minutesOf(day) ?? 0))
  const told = week.map(
    ({ date, night }) =>
      `${formatter.weekday(date)}: ${night ? formatter.periodDuration(night.main) : text('trainingStatus.notRecorded')}`,
  )
  return {
    label: `${text('trainingStatus.sleepWeek')}. ${told.join(', ')}`,
    columns: week.map((day) => ({ ...nightColumn(day, top, formatter), current: day.date === today })),
    usual: usualMinutes && percentOf(usualMinutes, 0, top),
    note: usualMinutes
      ? text('trainingStatus.usualNight', { duration: formatter.duration(usualMinutes) })
      : text('trainingStatus.sleepBaseline'),
  }
}
