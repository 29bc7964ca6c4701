import type { RouteLocationRaw, Router } from 'vue-router'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import type { ToneDomain } from '@/foundation/kit/layout/toneDomain'

interface AppSection {
  readonly to: string
  readonly label: string
  readonly icon: NavigationIconName
  readonly domain: ToneDomain
  readonly description?: string
}

export const navigationDestinations = {
  current: { to: '/current', label: 'mobile.nav.today', icon: 'home', domain: 'plans' },
  nutrition: { to: '/nutrition', label: 'common.nutrition', icon: 'nutrition', domain: 'nutrition' },
  movement: { to: '/movement', label: 'common.movement', icon: 'movement', domain: 'movement' },
  plans: { to: '/plans', label: 'common.plans', icon: 'plans', domain: 'plans' },
  more: { to: '/more', label: 'common.more', icon: 'more', domain: 'other' },
  mindfulness: { to: '/mindfulness', label: 'common.mindfulness', icon: 'mindfulness', domain: 'mindfulness' },
  health: { to: '/health', label: 'mobile.nav.health', icon: 'health', domain: 'measurements' },
  sleep: { to: '/sleep', label: 'healthData.sleep', icon: 'sleep', domain: 'wellbeing' },
  body: { to: '/labs', label: 'mobile.more.items.body.title', icon: 'body', domain: 'measurements' },
  goals: { to: '/goals', label: 'common.goals', icon: 'goals', domain: 'goals' },
  programs: {
    to: '/programs',
    label: 'programs.title',
    icon: 'programs',
    domain: 'care',
    description: 'programs.description',
  },
  timeline: { to: '/timeline', label: 'mobile.nav.timeline', icon: 'timeline', domain: 'other' },
  nutrients: { to: '/nutrients', label: 'common.nutrients', icon: 'nutrients', domain: 'nutrition' },
  supplements: { to: '/supplements', label: 'common.supplements', icon: 'supplements', domain: 'nutrition' },
  exercises: { to: '/exercises', label: 'common.exercises', icon: 'exercises', domain: 'movement' },
  practices: {
    to: '/mindfulness/practices',
    label: 'mindfulness.library.title',
    icon: 'mindfulness',
    domain: 'mindfulness',
  },
  profile: { to: '/profile', label: 'common.profile', icon: 'profile', domain: 'other' },
  social: { to: '/social', label: 'social.shareAndFollow', icon: 'people', domain: 'social' },
  sources: {
    to: '/sources',
    label: 'common.sources',
    icon: 'sources',
    domain: 'other',
    description: 'mobile.more.items.sources.summary',
  },
  settings: { to: '/account', label: 'common.settings', icon: 'settings', domain: 'other' },
  connect: { to: '/connect', label: 'mobile.more.items.connect.title', icon: 'connect', domain: 'care' },
  about: { to: '/about', label: 'common.about', icon: 'about', domain: 'other' },
} as const satisfies Record<string, AppSection>
export type NavigationDestinationKey = keyof typeof navigationDestinations

export const bottomTabs = [
  'current',
  'nutrition',
  'movement',
  'plans',
  'more',
] as const satisfies readonly NavigationDestinationKey[]
export type BottomTab = (typeof bottomTabs)[number]

export const moreGroups = [
  {
    label: 'mobile.more.groups.health',
    destinations: ['health', 'body', 'mindfulness', 'goals', 'programs', 'timeline'],
  },
  { label: 'social.title', destinations: ['social'] },
  { label: 'mobile.more.groups.libraries', destinations: ['nutrients', 'supplements', 'exercises', 'practices'] },
  { label: 'mobile.more.groups.account', destinations: ['profile', 'sources', 'connect', 'settings', 'about'] },
] as const satisfies readonly { label: string; destinations: readonly NavigationDestinationKey[] }[]

export function destinationDescription(key: NavigationDestinationKey): string | undefined {
  const destination: AppSection = navigationDestinations[key]
  return destination.description
}

export const bottomTabOf = (value: unknown): BottomTab | undefined => bottomTabs.find((tab) => tab === value)

/** Whether this build has a screen there, and not only a way around it. */
export const hasScreen = (router: Router, to: RouteLocationRaw): boolean =>
  router.resolve(to).matched.some(({ redirect }) => !redirect)
