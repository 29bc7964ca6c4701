/*
 * Builds the part of a sync snapshot that concerns plans, as one consistent cut around today. The
 * window of days is fixed first, then the plans are chosen, and the items, recipes and shopping
 * list follow from that choice, so the order of the steps matters. Stored records carry numeric
 * ids, while everything handed out carries strings, and the lookups between plans, items and
 * recipes after the conversion compare strings. Nothing is written to the workspace.
 */
import type { CompanionSnapshotPatch } from '@/contract/sync/snapshot'
import type { CompanionPlan, PlanDay } from '@/contract/sync/plan'
import type { PlanItem } from '@/contract/sync/planItem'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { compareInstants } from '@/foundation/dates/instants'
import { spanOfDays, startOfDay } from '@/foundation/dates/wallClock'
import type { Stored, Workspace } from '../storage/workspace'
import {
  planItemKind,
  planKind,
  plansByYear,
  recipeKind,
  shoppingListKind,
  shoppingListsByPlan,
  type StoredPlan,
  type StoredPlanItem,
} from './plans'

export const plannedDaysBack = 14
const daysInView = 45
const itemsInView = 500
const itemsADay = 50
const plansInView = 50
const recipesInView = 100

export type PlansInView = Pick<CompanionSnapshotPatch, 'plans' | 'days' | 'items' | 'recipes' | 'shopping'>

function toPlan({ id, body: { planning, ...plan } }: Stored<StoredPlan>): CompanionPlan {
  // A plan without planning gets no sessionPlanning key at all. The command goes out with the
  // plan's current revision.
  const sessionPlanning = planning && { planId: id, revision: plan.revision, command: planning.command }
  return { id: String(id), ...plan, ...(sessionPlanning && { sessionPlanning }) }
}

function toPlanItem({ id, at, body }: Stored<StoredPlanItem>): PlanItem {
  // The variants stay behind here, as they are no part of the item that is handed out.
  const { planId, recipeId, variants: _variants, ...item } = body
  return {
    ...item,
    id: String(id),
    planId: String(planId),
    scheduledAt: at,
    ...(recipeId === undefined ? {} : { recipeId: String(recipeId) }),
  }
}

/** The plans around today, cut to what one snapshot may hold; whatever refers to something outside is left out with it. */
export function plansInSnapshot(workspace: Workspace): PlansInView {
  const { timezone, locale } = workspace.person()
  // With today at 2026-03-16 the window starts on 2026-03-02 and ends before 2026-04-16, which
  // makes 45 days.
  const first = addDays(formatZonedDate(workspace.now, timezone), -plannedDaysBack)
  const end = addDays(first, daysInView)

  const storedItems = workspace.list(planItemKind, spanOfDays(first, end, timezone))
  // Where there are too many plans, those stay that have something coming soonest.
  const today = startOfDay(addDays(first, plannedDaysBack), timezone)
  const coming = storedItems.filter(({ at }) => at >= today).map(({ body }) => body.planId)
  // A plan ranks by the place of its first coming item in the list. One with nothing to come ranks
  // behind all that have something.
  const urgency = ({ id }: Stored<StoredPlan>) => (coming.includes(id) ? coming.indexOf(id) : coming.length)

  // The year index only narrows the search, and the filter then tests for a real overlap with the
  // window. The first sort decides which plans survive the cut, the second puts the survivors in
  // order, newest first and by falling id on a tie.
  const plans = workspace
    .list(planKind, { newestFirst: true, where: [plansByYear.is(first.slice(0, 4), end.slice(0, 4))] })
    .filter(({ body }) => body.validThrough >= first && body.validFrom < end)
    .sort((a, b) => urgency(a) - urgency(b))
    .slice(0, plansInView)
    .sort((a, b) => compareInstants(b.at, a.at) || b.id - a.id)
    .map(toPlan)
  const planIds = new Set(plans.map(({ id }) => id))
  const recipeOf = (id: string) => {
    const stored = workspace.get(recipeKind, Number(id))
    return stored && { id, ...stored.body }
  }

  const label = new Intl.DateTimeFormat(locale === 'de' ? 'de-DE' : 'en-GB', { weekday: 'long', timeZone: 'UTC' })
  const days = new Map<string, PlanDay>()
  for (let date = first; date < end; date = addDays(date, 1)) {
    // Noon in UTC, formatted in UTC, gives the weekday of the day key itself, whatever the
    // person's timezone.
    days.set(date, { date, label: label.format(new Date(`${date}T12:00:00Z`)), itemIds: [] })
  }

  const items: PlanItem[] = []
  const recipes = new Map<string, CompanionSnapshotPatch['recipes'][number]>()
  for (const item of storedItems.map(toPlanItem)) {
    const day = days.get(formatZonedDate(item.scheduledAt, timezone))
    // A full day only loses its own further items, so later days still fill up until the total is
    // reached.
    if (!day || !planIds.has(item.planId) || day.itemIds.length === itemsADay || items.length === itemsInView) continue
    const recipe = item.recipeId === undefined ? undefined : (recipes.get(item.recipeId) ?? recipeOf(item.recipeId))
    // A recipe that is already in the map costs no further place. Where the recipe is gone or the
    // map is full, the item stays and only loses its reference.
    if (recipe && (recipes.has(recipe.id) || recipes.size < recipesInView)) recipes.set(recipe.id, recipe)
    else delete item.recipeId
    day.itemIds.push(item.id)
    items.push(item)
  }

  const [list] = workspace.list(shoppingListKind, {
    where: [shoppingListsByPlan.is(...planIds)],
    newestFirst: true,
    limit: 1,
  })
  // The list is shown with the revision of its plan, so both have to come from the same cut.
  const listedPlan = list && plans.find(({ id }) => id === String(list.body.planId))
  return {
    plans,
    days: [...days.values()],
    items,
    recipes: [...recipes.values()],
    shopping:
      list && listedPlan
        ? { planId: listedPlan.id, revision: listedPlan.revision, summary: list.body.summary, items: list.body.items }
        : null,
  }
}
