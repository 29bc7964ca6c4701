/*
 * Turns a day key into the heading of its group: a word for today and yesterday, a formatted date
 * for other days.
 */
import { addDays } from '@/foundation/dates/dayKeys'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { HistoryLabels } from './groupHistoryItems'

export class HistoryDateLabels implements HistoryLabels {
  constructor(
    readonly today: string,
    readonly format: Formatter,
  ) {}

  label(day: string): string {
    if (day === this.today) return this.format.text('historyDates.today')
    if (day === addDays(this.today, -1)) return this.format.text('historyDates.yesterday')
    // Compares calendar years, not distance: on 2024-01-05 the day 2023-12-28 still shows its
    // year.
    const year = day.slice(0, 4) === this.today.slice(0, 4) ? undefined : 'numeric'
    return this.format.date(day, { weekday: 'short', day: 'numeric', month: 'short', year })
  }

  fullLabel(day: string): string {
    return this.format.date(day, { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' })
  }
}
