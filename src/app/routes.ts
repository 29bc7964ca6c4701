import type { RouteRecordRaw } from 'vue-router'
import { text } from '@/core/locale/textAccess'
import '@/core/navigation/routeMeta'
import MoreView from '@/features/connections/MoreView.vue'
import SettingsView from '@/features/connections/SettingsView.vue'
import SignInView from '@/features/connections/SignInView.vue'
import CurrentView from '@/features/today/CurrentView.vue'
import GoalsView from '@/features/today/goals/GoalsView.vue'
import NotificationSettingsView from '@/features/today/NotificationSettingsView.vue'
import NotificationsView from '@/features/today/NotificationsView.vue'
import PlanView from '@/features/today/PlanView.vue'
import ShoppingView from '@/features/today/ShoppingView.vue'
import TimelineView from '@/features/today/timeline/TimelineView.vue'
import WorkoutView from '@/features/today/WorkoutView.vue'
import WelcomeView from './WelcomeView.vue'

export const routes: readonly RouteRecordRaw[] = [
  { path: '/', redirect: '/current' },
  { path: '/current', name: 'current', component: CurrentView, meta: { tab: 'current', navigation: 'root' } },
  { path: '/more', name: 'more', component: MoreView, meta: { tab: 'more', navigation: 'root' } },
  { path: '/sign-in', name: 'sign-in', component: SignInView, meta: { tab: '', navigation: 'standalone' } },
  { path: '/welcome', name: 'welcome', component: WelcomeView, meta: { tab: '', hideTabs: true } },
  { path: '/plans', name: 'plan', component: PlanView, meta: { tab: 'plans', navigation: 'root' } },
  { path: '/plans/recipes/:recipeId', name: 'recipe', component: PlanView, meta: { tab: 'plans', parent: '/plans' } },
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
    component: WorkoutView,
    meta: { tab: 'plans', parent: ({ params }) => ({ path: '/plans', query: { item: String(params.planItemId) } }) },
  },
  { path: '/shopping', name: 'shopping', component: ShoppingView, meta: { tab: 'plans', parent: '/plans' } },
  {
    path: '/notifications',
    name: 'notifications',
    component: NotificationsView,
    meta: { tab: '', ownTab: true, parent: '/current' },
  },
  {
    path: '/notifications/settings',
    name: 'notification-settings',
    component: NotificationSettingsView,
    meta: { tab: 'more', parent: '/notifications' },
  },
  {
    path: '/week',
    name: 'week',
    component: () => import('@/features/today/week/WeekView.vue'),
    meta: { tab: 'current', parent: '/current' },
  },
  { path: '/goals', name: 'goals', component: GoalsView, meta: { tab: 'goals', parent: '/more' } },
  {
    path: '/timeline',
    name: 'timeline',
    component: TimelineView,
    meta: { tab: 'more', ownTab: true, parent: '/more' },
  },
  { path: '/account', name: 'settings', component: SettingsView, meta: { tab: 'more', parent: '/more' } },
  {
    path: '/explanations/:topic',
    component: () => import('@/foundation/kit/ExplanationsView.vue'),
    props: ({ params }) => ({ topic: String(params.topic), text }),
    meta: { tab: 'more', parent: '/movement' },
  },
  // An old or mistyped address.
  { path: '/:unknown(.*)*', redirect: '/current' },
]
