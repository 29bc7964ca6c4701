/*
 * Sorts records into the days of one time zone and archives older days by week and month, for a
 * list that gets coarser with age. The constructor groups the records by day, sorts the days
 * newest first and cuts that single list at two dates, so a day lands in exactly one of the three
 * parts. Day keys are YYYY-MM-DD strings, whose alphabetical order is their order in time; the
 * sort and both cuts rely on that. The grouping methods can also be called later with a selection
 * of records.
 */
import { addDays, formatZonedDate, weekStart, windowStart } from '@/foundation/dates/dayKeys'
import { noonOf, type DateValue } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { groupBy } from '@/foundation/numbers/groupBy'
import { groupHistoryItems, type HistoryGroup } from './groupHistoryItems'
import { HistoryDateLabels } from './historyDateLabels'

/** The records of one day; the key is the day. */
export type HistoryDay<Item> = HistoryGroup<Item>

export interface HistoryArchiveGroup<Item> {
  /** The Monday of a week, or a month as YYYY-MM. */
  readonly key: string
  readonly label: string
  readonly itemCount: number
  /**
   * The sum of valueFor over the items, which is 0 unless the constructor was given a function for
   * it.
   */
  readonly valueTotal: number
  readonly days: readonly HistoryDay<Item>[]
}

const recentDayCount = 7

const itemsOf = <Item>(days: readonly HistoryDay<Item>[]): Item[] => days.flatMap(({ items }) => items)

/** Records by day, newest first: the last days one by one, the month before them by week, older ones by month. */
export class DatedHistory<Item extends object> {
  readonly historyDates: HistoryDateLabels
  readonly recentDays: readonly HistoryDay<Item>[]
  readonly allDays: readonly HistoryDay<Item>[]
  readonly pastWeekGroups: readonly HistoryArchiveGroup<Item>[]
  readonly pastMonthGroups: readonly HistoryArchiveGroup<Item>[]
  /**
   * Remembers the day per record object, so its instant is read and formatted once. A record whose
   * instant changes afterwards keeps its old day. The weak map does not keep records alive.
   */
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
    // Has to be set before dayGroups runs, which hands it on for the labels.
    this.historyDates = new HistoryDateLabels(today, format)

    const days = this.dayGroups(records).sort((a, b) => (a.key < b.key ? 1 : -1))
    this.allDays = days

    const recentStart = windowStart(today, recentDayCount)
    const monthStart = DatedHistory.monthEarlier(today)
    // Only the lower bound is tested, so days after today count as recent. For 20 March the window
    // of seven days, today included, begins on the 14th.
    this.recentDays = days.filter(({ key }) => key >= recentStart)
    // Cutting by length is right only because the days are sorted newest first: those that pass
    // the filter are the front of the list. The same holds for the older months below.
    const earlierDays = days.slice(this.recentDays.length)
    const pastWeeks = earlierDays.filter(({ key }) => key >= monthStart)
    const olderMonths = earlierDays.slice(pastWeeks.length)
    // A week is built only from days on or after the month's start, so the week at that border can
    // be split. With the border on 20 February, that day goes under the week of the 19th, while
    // the 19th itself goes under its month.
    this.pastWeekGroups = this.archiveGroups(itemsOf(pastWeeks), weekStart, (monday) => this.weekLabel(monday))
    this.pastMonthGroups = this.archiveGroups(
      itemsOf(olderMonths),
      (day) => day.slice(0, 7),
      (month) => format.date(`${month}-01`, { month: 'long', year: 'numeric' }),
    )
  }

  get recentItems(): Item[] {
    return itemsOf(this.recentDays)
  }

  get earlierItems(): Item[] {
    return itemsOf(this.allDays.slice(this.recentDays.length))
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
    return [...groupBy(this.dayGroups(records), ({ key }) => keyOf(key))].map(([key, days]) => {
      const items = itemsOf(days)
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
    // setUTCMonth rolls over by itself: one month before January is December of the year before.
    // Reading and writing both use UTC, as toISOString does; local methods could give another day
    // on a device far from UTC.
    const date = noonOf(day)
    date.setUTCMonth(date.getUTCMonth() - 1)
    return date.toISOString().slice(0, 10)
  }
}
