/*
 * Answers questions about the workspace snapshot: which plans are active, which day is today, and
 * which item comes next. The selectors keep no results of their own; each getter works from
 * `state.bootstrap` when it is asked, and gives null or an empty list until a snapshot is there.
 * Today is the calendar day in the snapshot's time zone, taken from the clock that the constructor
 * receives.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { ReadMethods } from '@/contract/operations/operations'
import { PlanFreshness, PlanItemStatus } from '@/contract/records/vocabulary'
import type { CompanionPlan, PlanDay } from '@/contract/sync/plan'
import type { PlanItem } from '@/contract/sync/planItem'
import type { Recipe } from '@/contract/sync/recipe'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import type { CompanionRepository } from '@/core/client/companionRepository'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { compareInstants, type DateValue } from '@/foundation/dates/instants'
import { type CompanionStoreState, createCompanionStoreState } from './companionStoreKey'

const activePlansOf = (snapshot: CompanionSnapshot): CompanionPlan[] =>
  snapshot.plans.filter((plan) => plan.freshness !== PlanFreshness.Superseded)

/**
 * Compares instants and not the text of `scheduledAt`, since offsets may differ: 15:00+09:00 comes
 * before 09:00+01:00.
 */
function earliestPending(items: readonly PlanItem[]): PlanItem | null {
  // `filter` makes a new array, so the sort below leaves the snapshot's own order alone.
  const pending = items.filter((item) => item.status === PlanItemStatus.Pending)
  return pending.sort((a, b) => compareInstants(a.scheduledAt, b.scheduledAt))[0] ?? null
}

/** The next item of an active plan that is still to do, today or on a later day. */
export function nextPendingUpcomingItem(snapshot: CompanionSnapshot | null, now: DateValue): PlanItem | null {
  if (!snapshot) return null
  const today = formatZonedDate(now, snapshot.timezone)
  // Day keys such as 2026-03-03 sort as text in calendar order. An item counts by the day that
  // lists it, not by its time, so one from earlier today that is still pending is found too.
  const upcoming = new Set(snapshot.days.filter(({ date }) => date >= today).flatMap(({ itemIds }) => itemIds))
  const plans = new Set(activePlansOf(snapshot).map((plan) => plan.id))
  return earliestPending(snapshot.items.filter((item) => upcoming.has(item.id) && plans.has(item.planId)))
}

/** Finds plans, days, items, recipes and exercises in the current workspace snapshot. */
export class PlanSelectors {
  readonly state: CompanionStoreState = createCompanionStoreState()

  constructor(
    protected readonly client: CompanionRepository,
    readonly now: () => Date,
  ) {}

  /** For the reads that the store doesn't keep. It offers no writes: only the store knows what to read anew after them. */
  get repository(): ReadMethods {
    return this.client
  }

  get activePlans(): CompanionPlan[] {
    return this.state.bootstrap ? activePlansOf(this.state.bootstrap) : []
  }

  get days(): readonly PlanDay[] {
    return this.state.bootstrap?.days ?? []
  }

  get todayDate(): string | null {
    // Views follow the clock only through this field.
    void this.state.day
    return this.state.bootstrap && formatZonedDate(this.now(), this.state.bootstrap.timezone)
  }

  get today(): PlanDay | null {
    // Null before a snapshot arrives, and then no day matches it.
    const date = this.todayDate
    return this.days.find((day) => day.date === date) ?? null
  }

  get nextPendingTodayItem(): PlanItem | null {
    // Considers whatever today lists, without looking at the plan an item belongs to;
    // `nextPendingUpcomingItem` does look at it.
    return this.today && earliestPending(this.itemsForDay(this.today))
  }

  item(id: string): PlanItem | null {
    return this.state.bootstrap?.items.find((item) => item.id === id) ?? null
  }

  dayForItem(id: string): PlanDay | null {
    return this.days.find((day) => day.itemIds.includes(id)) ?? null
  }

  itemsForDay(day: PlanDay): PlanItem[] {
    // Keeps the order of the day's ids. An id without an item in the snapshot is left out, because
    // `flatMap` flattens the empty array away.
    return day.itemIds.flatMap((id) => this.item(id) ?? [])
  }

  recipe(id: string): Recipe | null {
    return this.state.bootstrap?.recipes.find((recipe) => recipe.id === id) ?? null
  }

  exercise(code: string): ExerciseDefinition | null {
    return this.state.bootstrap?.exercises.find((exercise) => exercise.code === code) ?? null
  }

  recipeContext(itemId: string, recipeId: string): { item: PlanItem; recipe: Recipe } | null {
    const item = this.item(itemId)
    const recipe = this.recipe(recipeId)
    // Both must exist and the item must name this very recipe, so a pair of ids that don't belong
    // together gives null.
    return item && recipe && item.recipeId === recipe.id ? { item, recipe } : null
  }
}
