import { addDays } from '@/foundation/dates/dayKeys'
import { isDayKey } from '@/foundation/dates/instants'

const daysAhead = [0, 1, 2, 3, 4, 5, 6] as const

/** Today and the six days after it. */
export class UpcomingWeek {
  readonly dates: readonly string[]

  constructor(readonly today: string) {
    this.dates = daysAhead.map((days) => addDays(today, days))
  }

  contains(date: string): boolean {
    return this.dates.includes(date)
  }

  /** With one more day that a link asks for, if the calendar has it. */
  withSelectedDate(date: string | null | undefined): readonly string[] {
    return !isDayKey(date) || this.contains(date) ? this.dates : [...this.dates, date].sort()
  }

  firstScheduledDate(scheduled: ReadonlySet<string>): string {
    return this.dates.find((date) => scheduled.has(date)) ?? this.today
  }
}
