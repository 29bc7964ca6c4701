/*
 * Turns destinations, in-app links and plan items into router navigations, and brings the entry
 * that an address names into view. Plan lookups go through the store. When a linked entry is not
 * known there, a general page opens first, and a second attempt follows once the store's change
 * check has ended, provided the person has not moved on. The router and store watchers work only
 * after install has been called. Pages that fail to load end in a full reload or an error message.
 */
import { computed, inject, type InjectionKey, ref, watch } from 'vue'
import type { LocationQueryRaw, RouteLocationNormalized, RouteLocationRaw, Router } from 'vue-router'
import type { ExerciseCategory, ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import { paths, socialInvitationPath } from '@/contract/sync/paths'
import type { CompanionPlan, PlanDay } from '@/contract/sync/plan'
import type { PlanItem, PlannedExercise } from '@/contract/sync/planItem'
import { singleGuidedExercise } from '@/contract/workouts/guidedExercises'
import { text } from '@/core/locale/textAccess'
import { afterNextPaint } from './afterNextPaint'
import { notificationElementId, planItemElementId } from './elementIds'
import { revealAndFocus } from './focusTarget'
import { guidedStartLocation } from './guidedStartLocation'
import { isReachable, loadAnewAt } from './loadAnew'
import { MobileSectionTracker } from './mobileSectionTracker'
import type { NavigationDestination } from './navigationDestination'
import { planLink } from './planLink'

/**
 * Only the fields that navigation reads, so a store can be supplied without building complete plan
 * items.
 */
type LinkedItem = Pick<PlanItem, 'planId' | 'kind' | 'status' | 'recipeId'> & {
  readonly workout?: {
    readonly blocks: readonly {
      readonly exercises: readonly Pick<PlannedExercise, 'exerciseCode' | 'plannedExerciseInstanceId'>[]
    }[]
  }
}

/** What the store tells about the places that a link can name. */
interface PlanStore {
  readonly state: {
    readonly ready: boolean
    readonly bootstrap: {
      readonly plans: readonly Pick<CompanionPlan, 'id' | 'type'>[]
      readonly shopping: object | null
      readonly exercises: readonly Pick<ExerciseDefinition, 'code' | 'categoryCode'>[]
      readonly exerciseCategories: readonly Pick<ExerciseCategory, 'code' | 'domain'>[]
    } | null
  }
  readonly days: readonly PlanDay[]
  item(id: string): LinkedItem | null
  dayForItem(id: string): PlanDay | null
  itemsForDay(day: PlanDay): readonly LinkedItem[]
  showNotice(text: string, kind: 'info'): void
  resume(): Promise<void>
  /**
   * Returns the function that takes the message away again; the controller keeps it as
   * clearFailure.
   */
  readonly messages: { showError(text: string): () => void }
}

export const CompanionNavigation: InjectionKey<CompanionNavigationController> = Symbol('CompanionNavigation')

export function useCompanionNavigation(): CompanionNavigationController {
  // The explicit default keeps Vue from warning about a missing injection, and the error below
  // reports it instead.
  const controller = inject(CompanionNavigation, undefined)
  if (!controller) throw new Error('CompanionNavigationController was not provided')
  return controller
}

/** Every jump inside the app that no plain link makes. */
export class CompanionNavigationController {
  readonly screens: MobileSectionTracker
  /**
   * A count rather than a flag, because two links can wait at once and the first to finish must
   * not end the other's wait.
   */
  private readonly awaitedEntries = ref(0)
  /** True while a linked entry waits for fresh data. */
  readonly awaitingEntry = computed(() => this.awaitedEntries.value > 0)
  /** Clears what was said about a page that could not be opened. */
  private clearFailure: () => void = () => undefined

  constructor(
    private readonly router: Router,
    private readonly store: PlanStore,
  ) {
    // An exercise of the mindfulness domain is reached from the practices, so back leads there;
    // for other routes undefined leaves the choice to the tracker.
    this.screens = new MobileSectionTracker(router, (route) =>
      this.categoryDomain(route) === 'mindfulness' ? paths.practices : undefined,
    )
  }

  /**
   * Returns a function that undoes all four registrations. The watch runs at once as well, so a
   * store that was ready before install still gets its focus step.
   */
  install(): () => void {
    const removers = [
      this.screens.install(),
      this.router.onError((_error, to) => void this.showFailure(to)),
      this.router.afterEach((to) => {
        // A completed navigation makes an earlier failure message obsolete.
        this.clearFailure()
        void this.focusRouteTarget(to)
      }),
      watch(
        () => this.store.state.ready,
        (ready) => {
          // The entry may be absent from the page until the data is ready, so an earlier attempt
          // for the same address can have found nothing.
          if (ready) void this.focusRouteTarget(this.router.currentRoute.value)
        },
        { immediate: true },
      ),
    ]
    return () => removers.forEach((remove) => remove())
  }

  /**
   * Workspace links and plan items depend on what the store knows; the other kinds translate
   * directly into a route.
   */
  async navigate(destination: NavigationDestination): Promise<void> {
    switch (destination.kind) {
      case 'workspace':
        return this.openWorkspaceEntry(destination.route)
      case 'plan-item':
        return this.openPlanItem(destination.planItemId)
      default:
        await this.router.push(locationOf(destination))
    }
  }

  /** Tells whether the snapshot knows what the route names; `force` opens it in any case. */
  async openWorkspaceRoute(route: string, force = false): Promise<boolean> {
    // The base only makes a relative route parseable. For '/plans?item=meal' the pathname is
    // '/plans' and the query { item: 'meal' }; a hash is not carried over, and of a repeated key
    // the last value stays.
    const { pathname, searchParams } = new URL(route, 'https://in-app')
    const query: LocationQueryRaw = Object.fromEntries(searchParams)
    let found = true
    if (pathname === paths.plans && typeof query.item === 'string') {
      // The bare plan page opens so that the person sees something, and false tells
      // openWorkspaceEntry to try again after the check.
      if (!force && !this.store.item(query.item)) {
        await this.router.push({ name: 'plan' })
        return false
      }
      // A forced attempt replaces the bare page that the first one pushed, so going back does not
      // stop there. Should the item still be missing, openPlanItem shows the notice.
      await this.openPlanItem(query.item, false, force)
      return true
    }
    if (pathname === paths.plans && typeof query.plan === 'string') {
      const place = planLink(this.store, query.plan)
      // An unknown plan still opens the page, with its id left in the query, but reports false
      // unless forced. Assigning undefined then changes nothing.
      found = force || place !== undefined
      Object.assign(query, place)
    }
    if (pathname === paths.nutrition && query.record) {
      // Links name the entry record while the page and namedElementId read meal, so
      // '/nutrition?record=5' becomes '/nutrition?meal=5'.
      query.meal = query.record
      delete query.record
    }
    await this.open({ path: pathname, query }, force)
    // Not awaited, so the caller gets its answer without waiting for the frames before the scroll.
    void this.focusRouteTarget(this.router.currentRoute.value)
    return found
  }

  /**
   * The order decides: a workout wins, then the shopping list if the snapshot has one, then the
   * item's day in the plan. An item without a day leads to a notice and the bare plan page.
   */
  async openPlanItem(planItemId: string, withRecipe = false, replace = false): Promise<void> {
    const item = this.store.item(planItemId)
    if (item?.workout) return this.open({ name: 'plan-item-workout', params: { planItemId } }, replace)
    if (item?.kind === PlanItemKind.Shopping && this.store.state.bootstrap?.shopping) {
      return this.open({ name: 'shopping', query: { item: planItemId } }, replace)
    }
    const location = this.planItemLocation(planItemId, withRecipe)
    if (!location) this.store.showNotice(text('mobile.feedback.missingPlanStep'), 'info')
    return this.open(location ?? { name: 'plan' }, replace)
  }

  /**
   * Gives null when the item has no day. The category is left out when the plan is unknown, and
   * the recipe unless it was asked for and exists, because spreading a false or undefined value
   * adds no key.
   */
  planItemLocation(planItemId: string, withRecipe = false): RouteLocationRaw | null {
    const day = this.store.dayForItem(planItemId)
    if (!day) return null
    const item = this.store.item(planItemId)
    const plan = this.store.state.bootstrap?.plans.find(({ id }) => id === item?.planId)
    return {
      name: 'plan',
      query: {
        day: day.date,
        ...(plan && { category: plan.type }),
        item: planItemId,
        ...(withRecipe && item?.recipeId && { recipe: item.recipeId }),
      },
    }
  }

  async startPlanItem(planItemId: string): Promise<void> {
    const item = this.store.item(planItemId)
    // A missing item, one that is no longer pending, or one without a single guided exercise falls
    // back to openPlanItem, which also handles the missing case.
    const guided = item?.status === PlanItemStatus.Pending ? singleGuidedExercise(item.workout) : null
    if (!guided) return this.openPlanItem(planItemId)
    await this.router.push(guidedStartLocation(guided.exerciseCode, guided.plannedExerciseInstanceId))
  }

  async openRecipeForPlanItem(planItemId: string): Promise<void> {
    // Without a recipe the person stays on the current page and only gets the notice.
    if (this.store.item(planItemId)?.recipeId) return this.openPlanItem(planItemId, true)
    this.store.showNotice(text('mobile.feedback.missingRecipe'), 'info')
  }

  /** Brings the entry that the route names into view and gives it the focus. */
  async focusRouteTarget(route: RouteLocationNormalized, elementId = namedElementId(route)): Promise<void> {
    if (!elementId) return
    // The element may not exist until the new page has been rendered.
    await afterNextPaint()
    // During those frames the person may have gone elsewhere, and a late scroll would disturb the
    // page they now see. Comparing the full path also catches a change in the query alone.
    if (this.router.currentRoute.value.fullPath !== route.fullPath) return
    const element = document.getElementById(elementId)
    if (element) revealAndFocus(element).scrollIntoView({ block: 'center', behavior: 'smooth' })
  }

  /**
   * The script of a page may be out of reach. The person stays where they are, or sees today if they only just came. Many
   * browsers never ask again for a script that they once could not get, until the whole page is loaded anew.
   */
  private async showFailure(to: RouteLocationNormalized): Promise<void> {
    // Before the first completed navigation the current route has no matched records, which tells
    // a fresh start from a failed jump inside the app.
    const justCame = this.router.currentRoute.value.matched.length === 0
    // Loading anew is tried only when the check succeeds; doing it while out of reach would lose
    // the page that still works.
    if (!justCame && (await isReachable())) return loadAnewAt(this.router.resolve(to).href)
    // The replacement must finish before the message is shown, since its afterEach hook calls
    // clearFailure and would otherwise remove the message at once.
    if (justCame) await this.router.replace(paths.current)
    this.clearFailure = this.store.messages.showError(text('mobile.feedback.pageFailed'))
  }

  private async openWorkspaceEntry(route: string): Promise<void> {
    // Started before the local lookup, so the check already runs while the page opens, and it runs
    // even when the entry is known. The catch is attached here so that a failure neither goes
    // unhandled nor stops the second attempt.
    const checked = this.store.resume().catch(() => {
      // What the snapshot already holds is then shown.
    })
    if (await this.openWorkspaceRoute(route)) return
    // Noted after the first attempt has navigated, so it is the address on which the person waits.
    const { fullPath } = this.router.currentRoute.value
    this.awaitedEntries.value += 1
    await checked
    // Reached after a failed check too, because checked never rejects; otherwise awaitingEntry
    // could stay true.
    this.awaitedEntries.value -= 1
    // The attempt is forced: whatever the store holds by now is opened, and no further wait
    // follows.
    if (this.router.currentRoute.value.fullPath === fullPath) await this.openWorkspaceRoute(route, true)
  }

  private async open(location: RouteLocationRaw, replace: boolean): Promise<void> {
    await (replace ? this.router.replace(location) : this.router.push(location))
  }

  private categoryDomain({ name, params }: RouteLocationNormalized): string | undefined {
    const snapshot = this.store.state.bootstrap
    // An exercise page finds its category through the exercise, a category page names it directly.
    // On other routes the code is false, which equals no category's code, so the domain is
    // undefined.
    const code =
      name === 'exercise'
        ? snapshot?.exercises.find((exercise) => exercise.code === params.exerciseCode)?.categoryCode
        : name === 'exercise-category' && params.categoryCode
    return snapshot?.exerciseCategories.find((category) => category.code === code)?.domain
  }
}

/**
 * The two excluded kinds need the store and are handled in navigate, so locationOf can stay a
 * plain function.
 */
type PlainDestination = Exclude<NavigationDestination, { kind: 'workspace' | 'plan-item' }>

function locationOf(destination: PlainDestination): RouteLocationRaw {
  switch (destination.kind) {
    case 'recipe':
      return { name: 'recipe', params: { recipeId: destination.recipeId } }
    case 'exercise':
      return { name: 'exercise', params: { exerciseCode: destination.exerciseCode } }
    case 'plan':
      return { name: 'plan', query: { plan: destination.planId } }
    case 'plan-day':
      return { name: 'plan', query: { day: destination.day } }
    case 'goal':
      return { name: 'goals', query: { goal: destination.goalId } }
    case 'week-review':
      return { name: 'week' }
    case 'social-invitation':
      return socialInvitationPath(destination.invitationRef)
    case 'notifications': {
      const { notificationId, discuss } = destination
      // Without an id the list itself opens, with neither hash nor query.
      if (notificationId === null) return { name: 'notifications' }
      return {
        name: 'notifications',
        hash: `#${notificationElementId(notificationId)}`,
        query: discuss ? { discuss: notificationId } : {},
      }
    }
    default:
      // The remaining kinds serve as route names themselves. A new kind therefore needs a route of
      // the same name or a case of its own above.
      return { name: destination.kind }
  }
}

/** The id of the element that a route's query names, as the first of its keys that is set. */
function namedElementId({ name, query }: RouteLocationNormalized): string | undefined {
  // A repeated key arrives as an array and a key without a value as null; both, like an empty
  // string, count as not set.
  const named = (key: string, elementId: (value: string) => string) => {
    const value = query[key]
    return typeof value === 'string' && value ? elementId(value) : undefined
  }
  const withPrefix = (prefix: string) => (value: string) => prefix + value
  switch (name) {
    case 'timeline':
      return named('entry', withPrefix('activity-'))
    case 'goals':
      return named('goal', withPrefix('goal-'))
    case 'profile':
      // The target wins when both are present: target=3 with program=5 gives 'target-3'.
      return named('target', withPrefix('target-')) ?? named('program', withPrefix('program-'))
    case 'exercise':
    case 'mindfulness-practice':
      // A recorded exercise goes before a planned one, and both routes share this rule because a
      // practice is an exercise too.
      return named('recorded', withPrefix('recorded-exercise-')) ?? named('planned', withPrefix('planned-exercise-'))
    case 'nutrition':
      return named('meal', withPrefix('meal-'))
    case 'movement':
    case 'mindfulness':
      return named('session', withPrefix('session-'))
    case 'current':
    case 'plan':
      // The id comes from the shared helper instead of a prefix written here, so the pages and
      // this lookup can agree on it.
      return named('item', planItemElementId)
    default:
      // Without an id focusRouteTarget returns at once and leaves scroll and focus alone.
      return undefined
  }
}
