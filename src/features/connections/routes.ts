/*
 * Maps the addresses of the More tab's pages and of the welcome page to their views, and builds
 * two links into the connect page. The views are imported inside functions, so the code of a page
 * is fetched when its route is first needed.
 */
import type { RouteLocationRaw, RouteRecordRaw } from 'vue-router'
import { paths } from '@/contract/sync/paths'

export const serviceDirectoryLink = `${paths.connect}#connection-services`

/**
 * The `welcome` key is present only after the welcome; spreading `false` adds nothing, so the
 * default query is just `setup=assistant`.
 */
export const assistantSetupLink = ({ afterWelcome = false } = {}): RouteLocationRaw => ({
  path: paths.connect,
  query: { setup: 'assistant', ...(afterWelcome && { welcome: '1' }) },
})

export const connectionsRoutes: readonly RouteRecordRaw[] = [
  {
    path: paths.more,
    name: 'more',
    component: () => import('./settings/MoreView.vue'),
    meta: { tab: 'more', navigation: 'root' },
  },
  {
    path: paths.settings,
    name: 'settings',
    component: () => import('./settings/SettingsView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: paths.profile,
    name: 'profile',
    component: () => import('./profile/ProfileView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: paths.connect,
    name: 'health-connect',
    component: () => import('./sources/page/HealthConnectView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: paths.about,
    name: 'about',
    component: () => import('./settings/AboutView.vue'),
    meta: { tab: 'more', parent: paths.more },
  },
  {
    path: paths.welcome,
    name: 'welcome',
    // The empty tab marks none as current.
    component: () => import('./welcome/WelcomeView.vue'),
    meta: { tab: '', hideTabs: true },
  },
]
