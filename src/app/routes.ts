import type { RouteRecordRaw } from 'vue-router'
import '@/core/navigation/routeMeta'
import MoreView from '@/features/connections/MoreView.vue'
import SignInView from '@/features/connections/SignInView.vue'
import CurrentView from '@/features/today/CurrentView.vue'
import WelcomeView from './WelcomeView.vue'

export const routes: readonly RouteRecordRaw[] = [
  { path: '/', redirect: '/current' },
  { path: '/current', name: 'current', component: CurrentView, meta: { tab: 'current', navigation: 'root' } },
  { path: '/more', name: 'more', component: MoreView, meta: { tab: 'more', navigation: 'root' } },
  { path: '/sign-in', name: 'sign-in', component: SignInView, meta: { tab: '', navigation: 'standalone' } },
  { path: '/welcome', name: 'welcome', component: WelcomeView, meta: { tab: '', hideTabs: true } },
  // An old or mistyped address.
  { path: '/:unknown(.*)*', redirect: '/current' },
]
