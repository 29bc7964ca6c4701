import { type CalendarItemType, PlanItemStatus } from '@/contract/records/vocabulary'
import type { CompanionPlan, PlanDay } from '@/contract/sync/plan'
import type { PlanItem } from '@/contract/sync/planItem'
import { addDays } from '@/foundation/dates/dayKeys'
import { isDayKey } from '@/foundation/dates/instants'
import type { DayChoice } from './planCalendarDays'

const daysAhead = [0, 1, 2, 3, 4, 5, 6] as const

/** Today and the six days after it. */
class UpcomingWeek {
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

/** What the address asks for. */
export interface PlanPageRequest {
  readonly category?: string | undefined
  readonly day?: string | undefined
  readonly item?: string | undefined
  /** Names the recipe of an item to show when no item is named. */
  readonly recipe?: string | undefined
}

interface PlanSource {
  readonly todayDate: string | null
  readonly days: readonly PlanDay[]
  readonly activePlans: readonly CompanionPlan[]
  readonly items: readonly PlanItem[]
  item(id: string): PlanItem | null
  dayForItem(id: string): PlanDay | null
  itemsForDay(day: PlanDay): readonly PlanItem[]
  /** Settled a moment ago, and still listed. */
  lingers?(item: PlanItem): boolean
}

export interface PlanPage {
  readonly focusedItem: PlanItem | null
  readonly categories: readonly { readonly code: CalendarItemType; readonly planIds: readonly string[] }[]
  readonly category: CalendarItemType | 'all'
  readonly plans: readonly CompanionPlan[]
  readonly days: readonly DayChoice[]
  readonly selectedDate: string
  readonly items: readonly PlanItem[]
  /** Nothing is left of what was planned: on the selected day, or without any category on all of them. */
  readonly isSettled: boolean
  /** The last day that is known, when the selected one lies beyond it and so cannot be called empty. */
  readonly knownThrough: string | undefined
}

/** The next time that a recipe is planned, or else the first. */
function itemWithRecipe({ items }: PlanSource, recipe: string | undefined): PlanItem | null {
  const planned = recipe === undefined ? [] : items.filter(({ recipeId }) => recipeId === recipe)
  return planned.find(({ status }) => status === PlanItemStatus.Pending) ?? planned[0] ?? null
}

/** What the plan view shows: one day of the plans of one category, or of all. */
export function planPage(source: PlanSource, request: PlanPageRequest): PlanPage {
  const { days, activePlans, todayDate } = source
  const focusedItem = request.item === undefined ? itemWithRecipe(source, request.recipe) : source.item(request.item)
  const isVisible = (item: PlanItem) =>
    item.status === PlanItemStatus.Pending || item.id === focusedItem?.id || source.lingers?.(item)
  const requestedDay = request.day ?? (focusedItem ? source.dayForItem(focusedItem.id)?.date : undefined)

  const week = todayDate === null ? null : new UpcomingWeek(todayDate)
  const dates = week?.withSelectedDate(requestedDay) ?? []
  const dayByDate = new Map(days.map((day) => [day.date, day]))
  const itemsOn = (date: string) => {
    const day = dayByDate.get(date)
    return day ? source.itemsForDay(day).filter(isVisible) : []
  }
  const planIds = new Set(dates.flatMap(itemsOn).map(({ planId }) => planId))
  const plansInWindow = activePlans.filter(({ id }) => planIds.has(id))
  const categories = [...new Set(plansInWindow.map(({ type }) => type))].map((code) => ({
    code,
    planIds: plansInWindow.filter(({ type }) => type === code).map(({ id }) => id),
  }))

  const typeOf = ({ planId }: PlanItem) => activePlans.find(({ id }) => id === planId)?.type
  const wanted = request.category ?? (focusedItem ? typeOf(focusedItem) : undefined)
  const category = categories.find(({ code }) => code === wanted)?.code ?? 'all'
  const plans = plansInWindow.filter(({ type }) => category === 'all' || type === category)
  const shownPlanIds = new Set(plans.map(({ id }) => id))
  const shownOn = (date: string) => itemsOn(date).filter(({ planId }) => shownPlanIds.has(planId))

  const choices = dates.map((date) => ({ date, hasEntries: shownOn(date).length > 0 }))
  const scheduled = new Set(choices.filter(({ hasEntries }) => hasEntries).map(({ date }) => date))
  const selectedDate =
    requestedDay !== undefined && dates.includes(requestedDay)
      ? requestedDay
      : (week?.firstScheduledDate(scheduled) ?? '')
  const lastKnown = days.at(-1)?.date
  const items = shownOn(selectedDate)
  const hadPlans = (date: string) => {
    const day = dayByDate.get(date)
    return day !== undefined && source.itemsForDay(day).some((item) => category === 'all' || typeOf(item) === category)
  }
  const isBeyond = lastKnown !== undefined && selectedDate > lastKnown && !week?.contains(selectedDate)
  return {
    focusedItem,
    categories,
    category,
    plans,
    days: choices,
    selectedDate,
    items,
    isSettled: items.length === 0 && (categories.length > 0 ? [selectedDate] : dates).some(hadPlans),
    knownThrough: isBeyond ? lastKnown : undefined,
  }
}
