import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import { ToneDomain } from '@/foundation/kit/layout/toneDomain'
import type { MessageKey } from '@/messages/messageKey'

interface RegisteredCard {
  readonly title: MessageKey
  readonly icon: NavigationIconName
  readonly domain: ToneDomain
}

/** Every card that the home screen can show. */
export const overviewCardRegistry = Object.freeze({
  orientation: { title: 'overview.context', icon: 'profile', domain: ToneDomain.Care },
  next_plan: { title: 'current.todayTomorrow', icon: 'plans', domain: ToneDomain.Plans },
  goals_summary: { title: 'common.goals', icon: 'goals', domain: ToneDomain.Goals },
  sleep: { title: 'healthData.sleep', icon: 'sleep', domain: ToneDomain.Wellbeing },
  stress: { title: 'current.recentLoad', icon: 'mindfulness', domain: ToneDomain.Wellbeing },
  readiness: { title: 'recoveryOverview.title', icon: 'recovery', domain: ToneDomain.Overall },
  training_status: { title: 'trainingStatus.title', icon: 'activity', domain: ToneDomain.Movement },
  cycle: { title: 'cycle.title', icon: 'cycle', domain: ToneDomain.Cycle },
  endurance_status: { title: 'trainingStatus.enduranceTitle', icon: 'movement', domain: ToneDomain.Movement },
  strength_status: { title: 'trainingStatus.strengthTitle', icon: 'exercises', domain: ToneDomain.Movement },
  climbing_status: { title: 'trainingStatus.climbingTitle', icon: 'climbing', domain: ToneDomain.Movement },
  hangboard_status: { title: 'trainingStatus.hangboardTitle', icon: 'hangboarding', domain: ToneDomain.Movement },
  energy_balance: { title: 'energyOverview.title', icon: 'energy', domain: ToneDomain.Nutrition },
  nutrients: { title: 'common.nutrients', icon: 'nutrients', domain: ToneDomain.Nutrition },
  care: { title: 'current.careSchedule', icon: 'health', domain: ToneDomain.Care },
  body_context: { title: 'common.bodyLabs', icon: 'body', domain: ToneDomain.Measurements },
  recent_updates: { title: 'current.latestUpdates', icon: 'history', domain: ToneDomain.Other },
  week_review: { title: 'notificationCenter.weekReview.title', icon: 'calendar', domain: ToneDomain.Plans },
} as const satisfies Readonly<Record<string, RegisteredCard>>)
export type OverviewCardCode = keyof typeof overviewCardRegistry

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
  readonly featured: boolean
  readonly defaultVisible: boolean
}

const isRegistered = (code: string): code is OverviewCardCode => Object.hasOwn(overviewCardRegistry, code)
const registered = (code: string): RegisteredCard | undefined =>
  isRegistered(code) ? overviewCardRegistry[code] : undefined
const registryCodes = Object.keys(overviewCardRegistry).filter(isRegistered)

/** The home screen's cards: the default ones first, then as the service orders them, then all others. */
export function overviewCardChoices(
  sections: readonly { readonly code: string; readonly featured: boolean }[],
  _hasProgramme: boolean,
  tracksCycle: boolean,
): OverviewCardChoice[] {
  const featured = new Map(sections.map((section) => [section.code, section.featured]))
  const codes = new Set([...defaultOverviewCards, ...[...featured.keys()].filter(isRegistered), ...registryCodes])
  return [...codes]
    .filter((code) => code !== 'cycle' || tracksCycle)
    .map((code) => ({
      code,
      featured: featured.get(code) ?? false,
      defaultVisible: defaultOverviewCards.includes(code),
    }))
}

export const overviewCardTitle = (code: string, text: TextFunction): string =>
  text(registered(code)?.title ?? 'overview.summary')

export const overviewCardDomain = (code: string): ToneDomain => registered(code)?.domain ?? ToneDomain.Other

export const overviewCardIcon = (code: string): NavigationIconName => registered(code)?.icon ?? 'home'
