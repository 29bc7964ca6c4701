/*
 * Holds the fixed table of home cards and answers from it which cards to offer, in which order,
 * and with which title, icon and domain. The card codes are the table's own keys, so the code type
 * and the check at run time both follow from it. Lookups accept any string: it is checked against
 * the table first, and an unknown code gets a fallback. The list of choices merges the default
 * cards, the service's sections and the rest of the table, each code once.
 */
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import { ToneDomain } from '@/foundation/kit/layout/toneDomain'
import type { MessageKey } from '@/messages/messageKey'
import type { HomeSectionFacts } from './homeSections'

export interface RegisteredCard {
  readonly title: MessageKey
  readonly icon: NavigationIconName
  readonly domain: ToneDomain
  /** For a card with a look of its own within its domain. */
  readonly surface?: string
  /** Whether the card has anything to show. The training-status cards and the cycle's go by their features' rules. */
  readonly hasContent?: (facts: HomeSectionFacts) => boolean
}

/** Every card that the home screen can show. What it shows is in `app/homeCards.ts`, which the compiler asks for. */
export const overviewCardRegistry = Object.freeze({
  orientation: {
    title: 'overview.context',
    icon: 'profile',
    domain: ToneDomain.Care,
    // One of the two is enough; the card stays empty only if both are missing.
    hasContent: ({ hasPregnancyProgress, hasProgram }) => hasPregnancyProgress || hasProgram,
  },
  next_plan: {
    title: 'current.todayTomorrow',
    icon: 'plans',
    domain: ToneDomain.Plans,
    hasContent: ({ hasPlannedItems }) => hasPlannedItems,
  },
  goals_summary: {
    title: 'common.goals',
    icon: 'goals',
    domain: ToneDomain.Goals,
    hasContent: ({ goalCount }) => goalCount > 0,
  },
  sleep: {
    title: 'healthData.sleep',
    icon: 'sleep',
    domain: ToneDomain.Wellbeing,
    surface: 'sleep',
    hasContent: ({ hasSleepDuration }) => hasSleepDuration,
  },
  stress: {
    title: 'current.recentLoad',
    icon: 'mindfulness',
    domain: ToneDomain.Wellbeing,
    surface: 'stress',
    hasContent: ({ stressMarkerCount }) => stressMarkerCount > 0,
  },
  readiness: {
    title: 'recoveryOverview.title',
    icon: 'recovery',
    domain: ToneDomain.Overall,
    surface: 'recovery',
    hasContent: ({ hasEnergyEstimate }) => hasEnergyEstimate,
  },
  training_status: {
    title: 'trainingStatus.title',
    icon: 'activity',
    domain: ToneDomain.Movement,
  },
  cycle: {
    title: 'cycle.title',
    icon: 'cycle',
    domain: ToneDomain.Cycle,
  },
  endurance_status: {
    title: 'trainingStatus.enduranceTitle',
    icon: 'movement',
    domain: ToneDomain.Movement,
    surface: 'endurance',
  },
  strength_status: {
    title: 'trainingStatus.strengthTitle',
    icon: 'exercises',
    domain: ToneDomain.Movement,
    surface: 'strength',
  },
  climbing_status: {
    title: 'trainingStatus.climbingTitle',
    icon: 'climbing',
    domain: ToneDomain.Movement,
    surface: 'climbing',
  },
  hangboard_status: {
    title: 'trainingStatus.hangboardTitle',
    icon: 'hangboarding',
    domain: ToneDomain.Movement,
    surface: 'climbing',
  },
  energy_balance: {
    title: 'energyOverview.title',
    icon: 'energy',
    domain: ToneDomain.Nutrition,
    // A single truthy value among the energy facts is enough; zero, null and false do not count.
    hasContent: ({ energy }) => Object.values(energy).some(Boolean),
  },
  nutrients: {
    title: 'common.nutrients',
    icon: 'nutrients',
    domain: ToneDomain.Nutrition,
    hasContent: ({ mealCount }) => mealCount > 0,
  },
  care: {
    title: 'current.careSchedule',
    icon: 'health',
    domain: ToneDomain.Care,
    hasContent: ({ careCount }) => careCount > 0,
  },
  body_context: {
    title: 'common.bodyLabs',
    icon: 'body',
    domain: ToneDomain.Measurements,
    hasContent: ({ bodyContextCount }) => bodyContextCount > 0,
  },
  recent_updates: {
    title: 'current.latestUpdates',
    icon: 'history',
    domain: ToneDomain.Other,
    hasContent: ({ recentCount }) => recentCount > 0,
  },
  week_review: {
    title: 'notificationCenter.weekReview.title',
    icon: 'calendar',
    domain: ToneDomain.Plans,
    surface: 'review',
    hasContent: ({ hasWeekReview }) => hasWeekReview,
  },
} as const satisfies Readonly<Record<string, RegisteredCard>>)
/**
 * Stays a union of the literal keys because the table is checked with `satisfies`. Annotating the
 * table as a record would widen this to `string`, and misspelt codes in the default list would
 * compile.
 */
export type OverviewCardCode = keyof typeof overviewCardRegistry

/**
 * The order counts: `overviewCardChoices` puts these first in just this order and marks them as
 * visible by default.
 */
export const defaultOverviewCards: readonly OverviewCardCode[] = Object.freeze([
  'next_plan',
  'energy_balance',
  'nutrients',
  'readiness',
  'sleep',
  'training_status',
  'cycle',
])

export interface OverviewCardChoice {
  readonly code: OverviewCardCode
  /**
   * Taken from the service's section; false for a card that has none.
   */
  readonly featured: boolean
  readonly defaultVisible: boolean
}

/**
 * Asks for own keys only. With `in`, an inherited name such as 'toString' would pass as a card.
 */
const isRegistered = (code: string): code is OverviewCardCode => Object.hasOwn(overviewCardRegistry, code)
export const registeredCard = (code: string): RegisteredCard | undefined =>
  isRegistered(code) ? overviewCardRegistry[code] : undefined
/**
 * `Object.keys` gives plain strings; the filter drops nothing here but narrows them to card codes.
 */
const registryCodes = Object.keys(overviewCardRegistry).filter(isRegistered)

/** The home screen's cards: the default ones first, then as the service orders them, then all others. */
export function overviewCardChoices(
  sections: readonly { readonly code: string; readonly featured: boolean }[],
  _hasProgramme: boolean,
  tracksCycle: boolean,
): OverviewCardChoice[] {
  // Should a code come twice, it keeps its first position but takes the last flag.
  const featured = new Map(sections.map((section) => [section.code, section.featured]))
  // A set keeps the first position of each code. With the sections 'sleep' and 'care', 'sleep'
  // stays fifth among the defaults, 'care' follows the last default, and 'orientation' opens the
  // rest. Section codes that the table lacks are dropped.
  const codes = new Set([...defaultOverviewCards, ...[...featured.keys()].filter(isRegistered), ...registryCodes])
  // The cycle is a default card and so is in the set for everyone; it is taken out here for those
  // who do not track it.
  return [...codes]
    .filter((code) => code !== 'cycle' || tracksCycle)
    .map((code) => ({
      code,
      featured: featured.get(code) ?? false,
      defaultVisible: defaultOverviewCards.includes(code),
    }))
}

/**
 * A code outside the table gets the general summary title, so callers need not check it first.
 */
export const overviewCardTitle = (code: string, text: TextFunction): string =>
  text(registeredCard(code)?.title ?? 'overview.summary')

/**
 * `overviewCardToneClass` relies on this fallback: 'toString' ends up as 'tone-other'.
 */
export const overviewCardDomain = (code: string): ToneDomain => registeredCard(code)?.domain ?? ToneDomain.Other

export const overviewCardIcon = (code: string): NavigationIconName => registeredCard(code)?.icon ?? 'home'
