/*
 * Turns a row of day choices into the words a calendar shows, in one language. Every getter
 * computes from the days, the selected day and today as given to the constructor, and nothing is
 * changed afterwards.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { DateFormatter } from '@/foundation/dates/dateFormatter'

export interface DayChoice {
  readonly date: string
  readonly hasEntries: boolean
}

export interface CalendarDay extends DayChoice {
  readonly weekday: string
  readonly day: string
  /** Where the month begins to be this one. */
  readonly month?: string
  readonly fullLabel: string
}

/** The words of a row of days. */
export class PlanCalendarDays {
  private readonly dates: DateFormatter

  constructor(
    readonly days: readonly DayChoice[],
    readonly selectedDate: string | null | undefined,
    readonly today: string | null | undefined,
    locale: ContentLanguage,
  ) {
    this.dates = new DateFormatter(() => locale)
  }

  get monthLabel(): string {
    // An empty selected date falls through to today, and then to the first day.
    const date = this.selectedDate || this.today || this.days[0]?.date
    return date ? this.dates.date(date, { month: 'long', year: 'numeric' }) : ''
  }

  get choices(): CalendarDay[] {
    return this.days.map((choice, index) => {
      const { date } = choice
      // Compares year and month only: 2026-03-01 after 2026-02-28 begins a month. The first day
      // has no predecessor and so names its month too.
      const isNewMonth = this.days[index - 1]?.date.slice(0, 7) !== date.slice(0, 7)
      return {
        ...choice,
        weekday: this.dates.date(date, { weekday: 'short' }),
        day: this.dates.date(date, { day: 'numeric' }),
        ...(isNewMonth && { month: this.dates.date(date, { month: 'short' }) }),
        fullLabel: this.dates.date(date, { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' }),
      }
    })
  }

  get nextScheduledDate(): string | undefined {
    // Without a selection the empty string sorts before any date, so the first day with entries is
    // found.
    const after = this.selectedDate ?? ''
    return this.days.find(({ date, hasEntries }) => hasEntries && date > after)?.date
  }

  shortDate(date: string): string {
    return this.dates.date(date, { weekday: 'short', day: 'numeric', month: 'short' })
  }
}
