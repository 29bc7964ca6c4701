import { addDays, formatZonedDate, weekStart, windowStart } from '@/foundation/dates/dayKeys'
import { noonOf, type DateValue } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { groupHistoryItems, type HistoryGroup } from './groupHistoryItems'
import { HistoryDateLabels } from './historyDateLabels'

/** The records of one day; the key is the day. */
export type HistoryDay<Item> = HistoryGroup<Item>

export interface HistoryArchiveGroup<Item> {
  /** The Monday of a week, or a month as YYYY-MM. */
  readonly key: string
  readonly label: string
  readonly itemCount: number
  readonly valueTotal: number
  readonly days: readonly HistoryDay<Item>[]
}

const recentDayCount = 7

/** Records by day, newest first: the last days one by one, the month before them by week, older ones by month. */
export class DatedHistory<Item extends object> {
  readonly historyDates: HistoryDateLabels
  readonly recentItems: readonly Item[]
  readonly earlierItems: readonly Item[]
  readonly recentDays: readonly HistoryDay<Item>[]
  readonly allDays: readonly HistoryDay<Item>[]
  readonly pastWeekGroups: readonly HistoryArchiveGroup<Item>[]
  readonly pastMonthGroups: readonly HistoryArchiveGroup<Item>[]
  private readonly dayKeys = new WeakMap<Item, string>()

  constructor(
    records: readonly Item[],
    readonly instantFor: (record: Item) => DateValue,
    readonly timeZone: string | undefined,
    now: DateValue,
    readonly format: Formatter,
    readonly valueFor: (record: Item) => number = () => 0,
  ) {
    const today = formatZonedDate(now, timeZone)
    this.historyDates = new HistoryDateLabels(today, format)

    const sorted = [...records].sort((a, b) => {
      const [dayA, dayB] = [this.dayKeyFor(a), this.dayKeyFor(b)]
      if (dayA === dayB) return 0
      return dayA < dayB ? 1 : -1
    })
    const recentStart = windowStart(today, recentDayCount)
    const monthStart = DatedHistory.monthEarlier(today)
    const isSince = (day: string) => (record: Item) => this.dayKeyFor(record) >= day
    this.recentItems = sorted.filter(isSince(recentStart))
    this.earlierItems = sorted.slice(this.recentItems.length)
    const pastWeeks = this.earlierItems.filter(isSince(monthStart))
    const olderMonths = this.earlierItems.slice(pastWeeks.length)

    this.recentDays = this.dayGroups(this.recentItems)
    this.allDays = this.dayGroups(sorted)
    this.pastWeekGroups = this.archiveGroups(pastWeeks, weekStart, (monday) => this.weekLabel(monday))
    this.pastMonthGroups = this.archiveGroups(
      olderMonths,
      (day) => day.slice(0, 7),
      (month) => format.date(`${month}-01`, { month: 'long', year: 'numeric' }),
    )
  }

  dayKeyFor(record: Item): string {
    const known = this.dayKeys.get(record)
    if (known !== undefined) return known
    const day = formatZonedDate(this.instantFor(record), this.timeZone)
    this.dayKeys.set(record, day)
    return day
  }

  dayGroups(records: readonly Item[]): HistoryDay<Item>[] {
    return groupHistoryItems(records, (record) => this.dayKeyFor(record), this.historyDates)
  }

  archiveGroups(
    records: readonly Item[],
    keyOf: (day: string) => string,
    labelOf: (key: string) => string,
  ): HistoryArchiveGroup<Item>[] {
    const groups = new Map<string, HistoryDay<Item>[]>()
    for (const day of this.dayGroups(records)) {
      const key = keyOf(day.key)
      groups.set(key, [...(groups.get(key) ?? []), day])
    }
    return [...groups].map(([key, days]) => {
      const items = days.flatMap((day) => day.items)
      const valueTotal = items.reduce((total, item) => total + this.valueFor(item), 0)
      return {
        key,
        // Written only when shown, like the labels of the days.
        get label() {
          return labelOf(key)
        },
        itemCount: items.length,
        valueTotal,
        days,
      }
    })
  }

  weekLabel(monday: string): string {
    return this.format.range(
      this.format.date(monday, { month: 'short', day: 'numeric' }),
      this.format.date(addDays(monday, 6), { month: 'short', day: 'numeric', year: 'numeric' }),
    )
  }

  /** The same day of the month before; a day that it lacks runs over into the next one. */
  static monthEarlier(day: string): string {
    const date = noonOf(day)
    date.setUTCMonth(date.getUTCMonth() - 1)
    return date.toISOString().slice(0, 10)
  }
}
