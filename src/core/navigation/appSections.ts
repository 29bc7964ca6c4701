/*
 * Keeps one table of the places that the app's navigation can lead to, and derives the rest from
 * it. The bottom bar and the groups of further places hold only keys of that table, so a
 * misspelled key fails the type check. Small lookups turn a key into its description, an unknown
 * value into a tab, and an address into whether a screen answers it.
 */
import type { RouteLocationRaw, Router } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import type { ToneDomain } from '@/foundation/kit/layout/toneDomain'
import type { MessageKey } from '@/messages/messageKey'

/**
 * The label and description are message keys, not finished text, so they still have to be
 * translated where they are shown.
 */
interface AppSection {
  readonly to: string
  readonly label: MessageKey
  readonly icon: NavigationIconName
  readonly domain: ToneDomain
  readonly description?: MessageKey
}

/**
 * The satisfies clause checks each entry against AppSection, while as const keeps the exact keys
 * for the types below. A key need not match its path: body leads to the labs path. Icons and
 * domains may repeat, as practices and mindfulness share both.
 */
export const navigationDestinations = {
  current: { to: paths.current, label: 'mobile.nav.today', icon: 'home', domain: 'plans' },
  nutrition: { to: paths.nutrition, label: 'common.nutrition', icon: 'nutrition', domain: 'nutrition' },
  movement: { to: paths.movement, label: 'common.movement', icon: 'movement', domain: 'movement' },
  plans: { to: paths.plans, label: 'common.plans', icon: 'plans', domain: 'plans' },
  more: { to: paths.more, label: 'common.more', icon: 'more', domain: 'other' },
  mindfulness: { to: paths.mindfulness, label: 'common.mindfulness', icon: 'mindfulness', domain: 'mindfulness' },
  health: { to: paths.health, label: 'mobile.nav.health', icon: 'health', domain: 'measurements' },
  sleep: { to: paths.sleep, label: 'healthData.sleep', icon: 'sleep', domain: 'wellbeing' },
  body: { to: paths.labs, label: 'mobile.more.items.body.title', icon: 'body', domain: 'measurements' },
  goals: { to: paths.goals, label: 'common.goals', icon: 'goals', domain: 'goals' },
  programs: {
    to: paths.programs,
    label: 'programs.title',
    icon: 'programs',
    domain: 'care',
    description: 'programs.description',
  },
  timeline: { to: paths.timeline, label: 'mobile.nav.timeline', icon: 'timeline', domain: 'other' },
  nutrients: { to: paths.nutrients, label: 'common.nutrients', icon: 'nutrients', domain: 'nutrition' },
  supplements: { to: paths.supplements, label: 'common.supplements', icon: 'supplements', domain: 'nutrition' },
  exercises: { to: paths.exercises, label: 'common.exercises', icon: 'exercises', domain: 'movement' },
  practices: {
    to: paths.practices,
    label: 'mindfulness.library.title',
    icon: 'mindfulness',
    domain: 'mindfulness',
  },
  profile: { to: paths.profile, label: 'common.profile', icon: 'profile', domain: 'other' },
  social: { to: paths.social, label: 'social.shareAndFollow', icon: 'people', domain: 'social' },
  sources: {
    to: paths.sources,
    label: 'common.sources',
    icon: 'sources',
    domain: 'other',
    description: 'mobile.more.items.sources.summary',
  },
  settings: { to: paths.settings, label: 'common.settings', icon: 'settings', domain: 'other' },
  connect: { to: paths.connect, label: 'mobile.more.items.connect.title', icon: 'connect', domain: 'care' },
  about: { to: paths.about, label: 'common.about', icon: 'about', domain: 'other' },
} as const satisfies Record<string, AppSection>
export type NavigationDestinationKey = keyof typeof navigationDestinations

/**
 * The order here is the order of the list, and BottomTab is derived from it, so a new tab also
 * widens that type.
 */
export const bottomTabs = [
  'current',
  'nutrition',
  'movement',
  'plans',
  'more',
] as const satisfies readonly NavigationDestinationKey[]
export type BottomTab = (typeof bottomTabs)[number]

/**
 * A place in the table appears here only when it is listed. Sleep, for instance, is in neither
 * this list nor the bottom tabs, so adding a table entry alone does not add it to either.
 */
export const moreGroups = [
  {
    label: 'mobile.more.groups.health',
    destinations: ['health', 'body', 'mindfulness', 'goals', 'programs', 'timeline'],
  },
  { label: 'social.title', destinations: ['social'] },
  { label: 'mobile.more.groups.libraries', destinations: ['nutrients', 'supplements', 'exercises', 'practices'] },
  { label: 'mobile.more.groups.account', destinations: ['profile', 'sources', 'connect', 'settings', 'about'] },
] as const satisfies readonly { label: MessageKey; destinations: readonly NavigationDestinationKey[] }[]

export function destinationDescription(key: NavigationDestinationKey): MessageKey | undefined {
  // The wider type is needed because the exact types of most entries have no description property,
  // and reading it from them would not compile. Entries without one give undefined.
  const destination: AppSection = navigationDestinations[key]
  return destination.description
}

/**
 * Takes any value, such as a route parameter, and narrows it by comparison: 'plans' comes back as
 * a tab, while 'health' or null gives undefined.
 */
export const bottomTabOf = (value: unknown): BottomTab | undefined => bottomTabs.find((tab) => tab === value)

/** For an address that came with the data: whether the app has a screen there, and not only a way around it. */
export const hasScreen = (router: Router, to: RouteLocationRaw): boolean =>
  router.resolve(to).matched.some(({ redirect }) => !redirect)
