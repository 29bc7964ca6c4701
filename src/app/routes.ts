import type { RouteRecordRaw } from 'vue-router'
import { text } from '@/core/locale/textAccess'
import '@/core/navigation/routeMeta'
import CurrentView from '@/features/today/home/CurrentView.vue'

export const routes: readonly RouteRecordRaw[] = [
  { path: '/', redirect: '/current' },
  { path: '/current', name: 'current', component: CurrentView, meta: { tab: 'current', navigation: 'root' } },
  {
    path: '/more',
    name: 'more',
    component: () => import('@/features/connections/settings/MoreView.vue'),
    meta: { tab: 'more', navigation: 'root' },
  },
  {
    path: '/sign-in',
    name: 'sign-in',
    component: () => import('@/core/account/signIn/SignInView.vue'),
    meta: { tab: '', navigation: 'standalone' },
  },
  {
    path: '/welcome',
    name: 'welcome',
    component: () => import('@/features/connections/welcome/WelcomeView.vue'),
    meta: { tab: '', hideTabs: true },
  },
  {
    path: '/plans',
    name: 'plan',
    component: () => import('@/features/today/plans/PlanView.vue'),
    meta: { tab: 'plans', navigation: 'root' },
  },
  {
    path: '/plans/recipes/:recipeId',
    name: 'recipe',
    component: () => import('@/features/today/plans/PlanView.vue'),
    meta: { tab: 'plans', parent: '/plans' },
  },
  {
    path: '/plan-items/:planItemId/recipes/:recipeId',
    name: 'plan-item-recipe',
    redirect: ({ params }) => ({
      name: 'plan',
      params: {},
      query: { item: String(params.planItemId), recipe: String(params.recipeId) },
    }),
  },
  {
    path: '/plan-items/:planItemId/workout',
    name: 'plan-item-workout',
    component: () => import('@/features/today/plans/WorkoutView.vue'),
    meta: { tab: 'plans', parent: ({ params }) => ({ path: '/plans', query: { item: String(params.planItemId) } }) },
  },
  {
    path: '/shopping',
    name: 'shopping',
    component: () => import('@/features/today/shopping/ShoppingView.vue'),
    meta: { tab: 'plans', parent: '/plans' },
  },
  {
    path: '/notifications',
    name: 'notifications',
    component: () => import('@/features/today/notifications/NotificationsView.vue'),
    meta: { tab: '', ownTab: true, parent: '/current' },
  },
  {
    path: '/notifications/settings',
    name: 'notification-settings',
    component: () => import('@/features/today/notifications/NotificationSettingsView.vue'),
    meta: { tab: 'more', parent: '/notifications' },
  },
  {
    path: '/week',
    name: 'week',
    component: () => import('@/features/today/week/WeekView.vue'),
    meta: { tab: 'current', parent: '/current' },
  },
  {
    path: '/goals',
    name: 'goals',
    component: () => import('@/features/today/goals/GoalsView.vue'),
    meta: { tab: 'goals', parent: '/more' },
  },
  {
    path: '/timeline',
    name: 'timeline',
    component: () => import('@/features/today/timeline/TimelineView.vue'),
    meta: { tab: 'more', ownTab: true, parent: '/more' },
  },
  {
    path: '/account',
    name: 'settings',
    component: () => import('@/features/connections/settings/SettingsView.vue'),
    meta: { tab: 'more', parent: '/more' },
  },
  {
    path: '/explanations/:topic',
    component: () => import('@/foundation/kit/explanations/ExplanationsView.vue'),
    props: ({ params }) => ({ topic: String(params.topic), text }),
    meta: { tab: 'more', parent: '/movement' },
  },
  // An old or mistyped address.
  { path: '/:unknown(.*)*', redirect: '/current' },
]
