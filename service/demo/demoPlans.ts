/*
 * Keeps a demo person's stored plans, recipes, plan items and shopping list in step with the
 * calendar and their language. `extendDemoPlans` is the way in: it compares a saved setting with
 * today, creates the records once through `begin`, rewrites texts through `translate`, adds
 * missing days through `addDay` and saves the setting last. That setting alone tells what was
 * written before, so its ids and last day must stay true to the store. The functions at the end
 * let the diary find a planned item, see whether to keep silent about it, and mark it completed.
 */
import { type PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import { brandLabel } from '@/contract/sync/brand'
import { addDays, formatZonedDate, weekdayOf } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { instantAt } from '@/foundation/dates/wallClock'
import {
  planItemKind,
  planKind,
  recipeKind,
  shoppingListKind,
  type StoredPlanItem,
  type StoredRecipe,
} from '../plans/plans'
import { kind, type Stored, type Workspace } from '../storage/workspace'
import { demoFoods, type DemoMeal, type DemoMealKey, demoMeals, type Words } from './demoMeals'
import {
  demoDayNumber,
  demoEntriesOn,
  type DemoEntry,
  demoEntryTitled,
  type DemoPlanKey,
  demoPlanTable,
  isDemoEntryDone,
} from './demoSchedule'
import { ingredientQuantity, shoppingItems } from './demoShopping'
import { demoTrainings, demoWorkout } from './demoTrainings'
import { isVisitedDay } from './diary'
import { saturday } from './maraStory'

interface WrittenPlans {
  readonly locale: keyof Words
  /**
   * The last day whose items are stored, that day included; the next run goes on from the day
   * after.
   */
  readonly through: string
  /** The first day of the shopping list. */
  readonly shoppingFrom: string
  readonly plans: Readonly<Record<DemoPlanKey, number>>
  readonly recipes: Readonly<Record<DemoMealKey, number>>
  readonly shopping: number
}
const writtenKind = kind<WrittenPlans>('demo_plans')

/**
 * Used just for the first run, which covers 14 + 1 + 21 = 36 days.
 */
const daysBack = 14
const daysAhead = 21
/** What was due longer ago today counts as done when the plan is made. */
const hoursUntilDone = 4

function keysOf<Key extends string>(table: Readonly<Record<Key, unknown>>): Key[] {
  return Object.keys(table) as Key[]
}
function mapped<Key extends string, Value>(table: Readonly<Record<Key, unknown>>, value: (key: Key) => Value) {
  return Object.fromEntries(keysOf(table).map((key) => [key, value(key)])) as Record<Key, Value>
}

function storedRecipe(meal: DemoMeal, locale: keyof Words): StoredRecipe {
  const { servings, preparationMinutes, cookingMinutes } = meal
  return {
    title: meal.title[locale],
    servings,
    preparationMinutes,
    cookingMinutes,
    sourceLabel: brandLabel,
    ingredients: meal.ingredients.map((ingredient) => ({
      id: ingredient[0],
      name: demoFoods[ingredient[0]].name[locale],
      quantity: ingredientQuantity(ingredient, locale),
    })),
    steps: meal.steps.map((step) => step[locale]),
  }
}

/** The texts of an entry; `instance` numbers the exercises of its workout. */
function labelled(entry: DemoEntry, locale: keyof Words, instance: number) {
  return {
    title: entry.title[locale],
    summary: entry.summary[locale],
    ...(entry.training && { workout: demoWorkout(demoTrainings[entry.training], locale, instance) }),
  }
}

/**
 * Writes the items of one day with the status they have at this moment. It doesn't look for items
 * that are there already, so a second call for the same day would add them twice.
 */
function addDay(workspace: Workspace, day: string, written: Pick<WrittenPlans, 'locale' | 'plans' | 'recipes'>): void {
  const { timezone } = workspace.person()
  const doneBefore = new Date(workspace.now.getTime() - hoursUntilDone * 3_600_000).toISOString()
  const today = formatZonedDate(workspace.now, timezone)
  // The index gives each entry ten exercise numbers of its own: on day 2000 the third entry starts
  // at 200020. More than ten entries a day, or ten exercises in a workout, would run into
  // another's numbers.
  demoEntriesOn(day).forEach((entry, index) => {
    const scheduledAt = instantAt(day, entry.time, timezone)
    // A day before today is over whatever the hour: at 00:30 yesterday's 21:30 breathing counts,
    // though it is just three hours old. Both comparisons are of text, so they need instants in
    // the form that `toISOString` gives.
    const isOver = day < today || scheduledAt < doneBefore
    const outcome = isDemoEntryDone(entry, day) ? PlanItemStatus.Completed : PlanItemStatus.Skipped
    const status = isOver ? outcome : PlanItemStatus.Pending
    // A `stateVersion` of 1 marks an item settled here, 0 one still untouched; `isLeftOut` reads a
    // pending item above 0 as opened again.
    const item: StoredPlanItem = {
      planId: written.plans[entry.plan],
      kind: entry.kind,
      ...labelled(entry, written.locale, demoDayNumber(day) * 100 + index * 10),
      activeEnergy: null,
      ...(entry.minutes === undefined ? {} : { durationMinutes: entry.minutes }),
      ...(entry.meal && { recipeId: written.recipes[entry.meal] }),
      status,
      completedAt: status === PlanItemStatus.Completed ? scheduledAt : null,
      stateVersion: isOver ? 1 : 0,
      confirmationEligible: true,
    }
    workspace.add(planItemKind, scheduledAt, item)
  })
}

/**
 * A dish planned three times in the week is passed on three times, so that its amounts count three
 * times; entries without a meal drop out through the empty array.
 */
function shoppingList(planId: number, from: string, locale: keyof Words) {
  const week = Array.from({ length: 7 }, (_, count) => addDays(from, count))
  const meals = week.flatMap(demoEntriesOn).flatMap(({ meal }) => (meal ? demoMeals[meal] : []))
  const summary = { en: 'For the meals of this week', de: 'Für die Mahlzeiten dieser Woche' }
  return { planId, summary: summary[locale], items: shoppingItems(meals, locale) }
}

/**
 * Runs once, when no setting is stored. The plans come first because the shopping list carries the
 * id of the meals plan.
 */
function begin(workspace: Workspace, first: string, shoppingFrom: string): WrittenPlans {
  const { timezone, locale } = workspace.person()
  const start = instantAt(first, '00:00', timezone)
  const plans = mapped(demoPlanTable, (key) => {
    const { type, title, summary } = demoPlanTable[key]
    return workspace.add(planKind, start, {
      revision: 1,
      type,
      title: title[locale],
      summary: summary[locale],
      validFrom: first,
      validThrough: first,
      freshness: 'current',
      sourceLabel: brandLabel,
    })
  })
  const recipes = mapped(demoMeals, (key) => workspace.add(recipeKind, start, storedRecipe(demoMeals[key], locale)))
  const shopping = workspace.add(shoppingListKind, start, shoppingList(plans.meals, shoppingFrom, locale))
  // `through` lies one day before the first, so the loop in `extendDemoPlans` starts with the
  // first day itself.
  return { locale, through: addDays(first, -1), shoppingFrom, plans, recipes, shopping }
}

/** The person's language has changed since the plans were written. */
function translate(workspace: Workspace, { locale: before, plans, recipes }: WrittenPlans): void {
  const { locale } = workspace.person()
  for (const key of keysOf(plans)) {
    const plan = workspace.get(planKind, plans[key])
    const { title, summary } = demoPlanTable[key]
    if (plan) workspace.save(planKind, plan.id, { ...plan.body, title: title[locale], summary: summary[locale] })
  }
  for (const key of keysOf(recipes)) workspace.save(recipeKind, recipes[key], storedRecipe(demoMeals[key], locale))
  for (const { id, body } of workspace.list(planItemKind)) {
    // An item whose title matches no entry in the old language keeps its texts.
    const entry = demoEntryTitled(body.title, before)
    if (!entry) continue
    const [exercise] = body.workout?.blocks[0]?.exercises ?? []
    // `demoWorkout` gives the first exercise the instance number itself, so reading it back keeps
    // the exercise ids the same in the new language. Without a workout the 0 goes unused.
    const instance = Number(exercise?.plannedExerciseInstanceId ?? 0)
    workspace.save(planItemKind, id, { ...body, ...labelled(entry, locale, instance) })
  }
}

/** The demo person's plans from two weeks back to three weeks ahead, in their language and grown by a day each day. */
export function extendDemoPlans(workspace: Workspace): void {
  const { timezone, locale } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const through = addDays(today, daysAhead)
  // The Saturday on or before today. With Saturday as 6, a Wednesday gives (3 - 6 + 7) % 7 = 4
  // days back, a Sunday 1 and a Saturday 0.
  const shoppingFrom = addDays(today, -((weekdayOf(today) - saturday + 7) % 7))
  const known = workspace.setting(writtenKind)
  if (known && known.locale === locale && known.through >= through && known.shoppingFrom === shoppingFrom) return

  const written = known ?? begin(workspace, addDays(today, -daysBack), shoppingFrom)
  if (written.locale !== locale) translate(workspace, written)
  // Day keys sort as text in date order. After the first run, a call on the following day adds a
  // single day.
  for (let day = addDays(written.through, 1); day <= through; day = addDays(day, 1)) {
    addDay(workspace, day, { ...written, locale })
  }
  for (const id of Object.values(written.plans)) {
    const plan = workspace.get(planKind, id)
    if (!plan) continue
    // On the first run both dates are equal, so the revision stays 1; later it goes up by one when
    // a new Saturday brings a new list.
    const hasNewList = id === written.plans.meals && written.shoppingFrom !== shoppingFrom
    const revision = plan.body.revision + (hasNewList ? 1 : 0)
    workspace.save(planKind, id, { ...plan.body, revision, validThrough: through })
  }
  workspace.save(shoppingListKind, written.shopping, shoppingList(written.plans.meals, shoppingFrom, locale))
  workspace.saveSetting(writtenKind, { ...written, locale, through, shoppingFrom })
}

/**
 * Looks in the one minute that starts at `time`, so this has to be the time that `demoEntriesOn`
 * gives for the day, such as 07:30 for a weekday breakfast.
 */
export function plannedAt(workspace: Workspace, itemKind: PlanItemKind, day: string, time: string) {
  const from = instantAt(day, time, workspace.person().timezone)
  return workspace
    .list(planItemKind, { from, before: minutesAfter(from, 1) })
    .filter(({ body }) => body.kind === itemKind)
}

/** Whether the diary must not tell of an item: it was skipped or cancelled, or is left for the person to do. */
export function isLeftOut(workspace: Workspace, { at, body }: Stored<StoredPlanItem>): boolean {
  if (body.status !== PlanItemStatus.Pending) return body.status !== PlanItemStatus.Completed
  // They have opened it again, or their own record of it may still wait on their phone.
  return body.stateVersion > 0 || isVisitedDay(workspace, workspace.dayOf(at))
}

export const wasLeftOut = (workspace: Workspace, itemKind: PlanItemKind, day: string, time: string): boolean =>
  plannedAt(workspace, itemKind, day, time).some((item) => isLeftOut(workspace, item))

/**
 * Ticks an item that the diary has told of. Its version stays, so that what the person said of it without a
 * connection is still taken when it arrives.
 */
export function tickOff(
  workspace: Workspace,
  { id, body }: Stored<StoredPlanItem>,
  at: string,
  recordId?: number,
): void {
  // An earlier completion time is kept. Without a record id, `outcomeRecordIds` stay as they were;
  // with one, they are replaced.
  workspace.save(planItemKind, id, {
    ...body,
    status: PlanItemStatus.Completed,
    completedAt: body.completedAt ?? at,
    ...(recordId !== undefined && { outcomeRecordIds: [String(recordId)] }),
  })
}
