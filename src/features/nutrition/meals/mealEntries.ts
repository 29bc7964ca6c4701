/*
 * Turns recorded meals and pending plan items into entries that a list can show, with their times
 * and amounts already formatted. Recorded meals go through `recordedMealEntry`, which takes its
 * energy text from `mealAmountText`. Planned ones are first joined to their active plans and
 * narrowed to one day, then mapped in time order. Both kinds keep the raw instant beside the
 * formatted time, so that a list can still sort by it.
 */
import type { RouteLocationRaw } from 'vue-router'
import type { WorkspaceMeal } from '@/contract/reads/nutrition'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import { paths } from '@/contract/sync/paths'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import type { CompanionPlan } from '@/contract/sync/plan'
import type { PlanItem } from '@/contract/sync/planItem'
import { formatWorkspaceValue } from '@/core/locale/workspaceFormatting'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { inTimeOrder } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'

export interface MealEntry {
  readonly id: string
  readonly title: string
  readonly occurredAt: string
  /** On the account's clock. */
  readonly time: string
  readonly destination: RouteLocationRaw
}
export interface RecordedMealEntry extends MealEntry {
  readonly energy?: string
}
export interface PlannedMealEntry extends MealEntry {
  readonly date: string
  readonly planTitle: string
}

export function mealSummaryText(meal: Pick<WorkspaceMeal, 'description' | 'components'>, locale: string): string {
  const names = meal.components.map(({ name }) => name)
  // An empty description falls through to the names as well, hence `||`. Without components
  // either, the result is an empty string.
  return meal.description || new Intl.ListFormat(locale, { style: 'short', type: 'conjunction' }).format(names)
}

/** The amount of a nutrient in a meal, or the least of it where some food has none. */
export function mealAmountText(
  { partialNutrientCodes }: Pick<WorkspaceMeal, 'partialNutrientCodes'>,
  code: string,
  amount: WorkspaceValue | null,
  formatting: Formatter,
): string {
  // A meal without partial codes counts as complete. A null amount goes to the formatter as it is,
  // whatever the codes say.
  if (!amount || !partialNutrientCodes?.includes(code)) return formatWorkspaceValue(amount, code, formatting.locale())
  // The lower bound is the only sure part of an estimate: 700 with a range of 600 to 800 becomes
  // at least 600. Without a lower bound the value itself serves. Both bounds are cleared, so that
  // no range is shown beside the least amount.
  const least = { ...amount, value: amount.lower ?? amount.value, lower: null, upper: null }
  return formatWorkspaceValue(least, code, formatting.locale(), true)
}

/**
 * An empty text becomes undefined, so that the optional `energy` of an entry is absent rather than
 * blank.
 */
export const mealEnergyText = (meal: WorkspaceMeal, formatting: Formatter): string | undefined =>
  mealAmountText(meal, 'energy', meal.energy, formatting) || undefined

export function recordedMealEntry(
  meal: WorkspaceMeal,
  formatting: Formatter,
  destination: RouteLocationRaw,
): RecordedMealEntry {
  const { id, title, occurredAt } = meal
  return {
    id,
    title,
    occurredAt,
    time: formatting.time(occurredAt),
    energy: mealEnergyText(meal, formatting),
    destination,
  }
}

/** What is still to be done of the active plans on a day, earliest first. */
export function pendingPlanItemsOfKindOnDay(
  activePlans: readonly CompanionPlan[],
  items: readonly PlanItem[],
  kind: PlanItemKind,
  day: string,
  timeZone: string | undefined,
): { plan: CompanionPlan; item: PlanItem }[] {
  // Filters and joins in one pass: each item yields either no pair or one pair with its plan.
  const pending = items.flatMap((item) => {
    if (item.kind !== kind || item.status !== PlanItemStatus.Pending) return []
    const plan = activePlans.find(({ id }) => id === item.planId)
    // An item whose plan is not among the active ones is dropped. The day is compared as text, so
    // `day` must be written just as `formatZonedDate` writes it, and in the same time zone.
    return plan && formatZonedDate(item.scheduledAt, timeZone) === day ? [{ plan, item }] : []
  })
  return inTimeOrder(pending, ({ item }) => item.scheduledAt)
}

export const plannedMealEntries = (
  activePlans: readonly CompanionPlan[],
  items: readonly PlanItem[],
  day: string,
  formatting: Formatter,
): PlannedMealEntry[] =>
  pendingPlanItemsOfKindOnDay(activePlans, items, PlanItemKind.Meal, day, formatting.timeZone()).map(
    ({ plan, item: { id, title, scheduledAt } }) => ({
      id,
      title,
      occurredAt: scheduledAt,
      time: formatting.time(scheduledAt),
      date: formatting.date(scheduledAt),
      planTitle: plan.title,
      destination: { path: paths.plans, query: { plan: plan.id, item: id } },
    }),
  )
