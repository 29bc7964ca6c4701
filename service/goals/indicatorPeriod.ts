/*
 * Turns the window of an indicator into concrete days, seen from the day that the caller passes as
 * today. Calendar periods and goals with a target day have a last day and a countdown, while
 * rolling windows and goals without a target day simply end today.
 */
import { IndicatorKind, IndicatorWindow, type WorkspaceGoal } from '@/contract/records/goal'
import { IndicatorPeriod } from '@/contract/records/target'
import { addDays, daysBetween, firstOfMonth, lastOfMonth, weekStart } from '@/foundation/dates/dayKeys'

type Definition = WorkspaceGoal['definition']
type Indicator = Definition['indicators'][number]

/** The days that an indicator looks at, in the account's time zone. */
export interface EvaluatedPeriod {
  /** Nothing when all days up to today count. */
  readonly start: string | null
  /** Today at the latest. */
  readonly end: string
  /** The last day, where the period has one. */
  readonly periodEnd: string | null
  /**
   * Days after today up to the last day: 0 on the last day and later, null where there is none.
   */
  readonly daysRemaining: number | null
}

/**
 * Cuts the window at today but keeps the real last day. On Wednesday 4 March the week from the 2nd
 * to the 8th ends on the 4th with 4 days remaining. Once the last day has passed, the window ends
 * there.
 */
function bounded(start: string | null, lastDay: string, today: string): EvaluatedPeriod {
  return {
    start,
    end: lastDay < today ? lastDay : today,
    periodEnd: lastDay,
    daysRemaining: Math.max(0, daysBetween(today, lastDay)),
  }
}

const week = (today: string) => bounded(weekStart(today), addDays(weekStart(today), 6), today)
const month = (today: string) => bounded(firstOfMonth(today), lastOfMonth(today), today)
const open = (start: string | null, today: string): EvaluatedPeriod => ({
  start,
  end: today,
  periodEnd: null,
  daysRemaining: null,
})

function wholeGoal({ startsOn, targetOn }: Definition, today: string): EvaluatedPeriod {
  return targetOn === null ? open(startsOn, today) : bounded(startsOn, targetOn, today)
}

export function evaluatedPeriod(indicator: Indicator, definition: Definition, today: string): EvaluatedPeriod {
  if (indicator.kind === IndicatorKind.Recurrence) {
    switch (indicator.period) {
      case IndicatorPeriod.Day:
        return bounded(today, today, today)
      case IndicatorPeriod.Week:
        return week(today)
      case IndicatorPeriod.Month:
        return month(today)
      case IndicatorPeriod.Year:
        return bounded(`${today.slice(0, 4)}-01-01`, `${today.slice(0, 4)}-12-31`, today)
      default:
        return wholeGoal(definition, today)
    }
  }
  // Kinds without a window of their own are judged over the whole goal.
  if (indicator.kind !== IndicatorKind.MetricWindow) return wholeGoal(definition, today)
  switch (indicator.windowKind) {
    case IndicatorWindow.RollingDays:
      // Today is one of the days, hence the 1. A size of 7 on 4 March 2026 starts 6 days earlier,
      // on 26 February, and a missing size means today alone.
      return open(addDays(today, 1 - (indicator.windowSize ?? 1)), today)
    case IndicatorWindow.CalendarWeek:
      return week(today)
    case IndicatorWindow.CalendarMonth:
      return month(today)
    default:
      return wholeGoal(definition, today)
  }
}
