/*
 * Defines the addresses of the plan, shopping, goal, notification and programme pages, and builds
 * links to some of them. The link functions put ids in the query where a page picks out one
 * record, and in the params where the id is part of the path. Views are imported on demand, so a
 * page's code loads when it is first visited. `meta` names the tab and the parent page, which may
 * be a function when it depends on the params.
 */
import type { RouteLocationRaw, RouteRecordRaw } from 'vue-router'
import { paths } from '@/contract/sync/paths'

type Id = string | number

/**
 * Ids become strings, as query values are. The item is compared with undefined, so an id of 0 is
 * still passed on.
 */
export const wholePlanLink = (planId: Id, planItemId?: Id): RouteLocationRaw => ({
  path: paths.plans,
  query: { plan: String(planId), ...(planItemId !== undefined && { item: String(planItemId) }) },
})

export const planItemLink = (planItemId: Id): RouteLocationRaw => ({
  path: paths.plans,
  query: { item: String(planItemId) },
})

/**
 * Goes by route name, so the name must match the record in `todayRoutes`, which fills `planItemId`
 * into the path.
 */
export const plannedSessionLink = (planItemId: Id): RouteLocationRaw => ({
  name: 'plan-item-workout',
  params: { planItemId },
})

export const goalLink = (goalId: Id): RouteLocationRaw => ({ path: paths.goals, query: { goal: String(goalId) } })

export const timelineRecordLink = (recordId: Id): RouteLocationRaw => ({
  path: paths.timeline,
  query: { record: String(recordId) },
})

/**
 * Shared by the plan and the recipe route, so both show the same component.
 */
const PlanView = () => import('./plans/PlanView.vue')

export const todayRoutes: readonly RouteRecordRaw[] = [
  { path: paths.plans, name: 'plan', component: PlanView, meta: { tab: 'plans', navigation: 'root' } },
  {
    path: `${paths.plans}/recipes/:recipeId`,
    name: 'recipe',
    component: PlanView,
    meta: { tab: 'plans', parent: paths.plans },
  },
  {
    path: '/plan-items/:planItemId/recipes/:recipeId',
    name: 'plan-item-recipe',
    // A redirect to a named route takes over the current params unless it gives its own. The empty
    // object drops them, since both ids travel in the query from here: item 5 with recipe 7
    // becomes `item=5` and `recipe=7`.
    redirect: ({ params }) => ({
      name: 'plan',
      params: {},
      query: { item: String(params.planItemId), recipe: String(params.recipeId) },
    }),
  },
  {
    path: '/plan-items/:planItemId/workout',
    name: 'plan-item-workout',
    // The parent is computed from the params, so that it leads to the plan with this very item and
    // not just to the plans page.
    component: () => import('./planDetails/WorkoutView.vue'),
    meta: { tab: 'plans', parent: ({ params }) => planItemLink(String(params.planItemId)) },
  },
  {
    path: paths.shopping,
    name: 'shopping',
    component: () => import('./shopping/ShoppingView.vue'),
    meta: { tab: 'plans', parent: paths.plans },
  },
  {
    path: paths.notifications,
    name: 'notifications',
    component: () => import('./notifications/NotificationsView.vue'),
    meta: { tab: '', ownTab: true, parent: paths.current },
  },
  {
    path: paths.notificationSettings,
    name: 'notification-settings',
    component: () => import('./notifications/NotificationSettingsView.vue'),
    meta: { tab: 'more', parent: paths.notifications },
  },
  {
    path: paths.week,
    name: 'week',
    component: () => import('./week/WeekView.vue'),
    meta: { tab: 'current', parent: paths.current },
  },
  {
    path: paths.goals,
    name: 'goals',
    component: () => import('./goals/GoalsView.vue'),
    meta: { tab: 'goals', parent: paths.more },
  },
  {
    path: paths.programs,
    name: 'programs',
    component: () => import('./programmes/ProgramsView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: paths.trainingProgrammes,
    name: 'training-programmes',
    component: () => import('./programmes/TrainingProgrammesView.vue'),
    meta: { tab: 'movement', parent: paths.exercises },
  },
  {
    path: paths.timeline,
    name: 'timeline',
    component: () => import('./timeline/TimelineView.vue'),
    meta: { tab: 'more', ownTab: true, parent: paths.more },
  },
]
