import type { EnergyBalance } from '@/contract/reads/energyBalance'
import type { WeekReview } from '@/contract/reads/weekReview'
import { energyBalance } from '@/foundation/estimates/energyBalance'

export const mostHomeGoals = 3

export interface EnergyFacts {
  readonly hasIntake: boolean
  readonly hasActive: boolean
  readonly hasResting: boolean
  readonly hasBalance: boolean
}

/** What there is to show today. */
export interface HomeSectionFacts {
  readonly hasWeekReview: boolean
  readonly hasPregnancyProgress: boolean
  readonly hasProgram: boolean
  readonly hasPlannedItems: boolean
  readonly mealCount: number
  readonly goalCount: number
  readonly hasSleepDuration: boolean
  readonly hasEnergyEstimate: boolean
  readonly stressMarkerCount: number
  readonly energy: EnergyFacts
  readonly careCount: number
  readonly bodyContextCount: number
  readonly recentCount: number
}

export function energyBalanceFacts(energy: EnergyBalance | null | undefined): EnergyFacts {
  return {
    hasIntake: Boolean(energy?.consumed),
    hasActive: Boolean(energy?.active),
    hasResting: Boolean(energy?.baseline),
    hasBalance: Boolean(energy && energyBalance(energy).balance),
  }
}

export const hasWeekReviewContent = (review: WeekReview | null | undefined): boolean =>
  Boolean(review && (review.activities.length > 0 || review.days.some(({ steps }) => steps !== null)))

const availability: Readonly<Record<string, (facts: HomeSectionFacts) => boolean>> = {
  week_review: (facts) => facts.hasWeekReview,
  orientation: (facts) => facts.hasPregnancyProgress || facts.hasProgram,
  next_plan: (facts) => facts.hasPlannedItems,
  nutrients: (facts) => facts.mealCount > 0,
  goals_summary: (facts) => facts.goalCount > 0,
  sleep: (facts) => facts.hasSleepDuration,
  readiness: (facts) => facts.hasEnergyEstimate,
  stress: (facts) => facts.stressMarkerCount > 0,
  energy_balance: ({ energy }) => Object.values(energy).some(Boolean),
  care: (facts) => facts.careCount > 0,
  body_context: (facts) => facts.bodyContextCount > 0,
  recent_updates: (facts) => facts.recentCount > 0,
}

export const overviewSectionAvailable = (code: string, facts: HomeSectionFacts): boolean =>
  !Object.hasOwn(availability, code) || availability[code]?.(facts) === true

/** These two alone are no content: everybody has them from the first day. */
const everydayCards: readonly string[] = ['energy_balance', 'recent_updates']

/** Whether the home screen has anything to tell, or should show a new person around instead. */
export const hasHomeContent = (
  cards: readonly { readonly code: string; readonly empty: boolean }[],
  { hasIntake, hasActive }: Pick<EnergyFacts, 'hasIntake' | 'hasActive'>,
  timeline: readonly { readonly category: string }[],
): boolean =>
  hasIntake ||
  hasActive ||
  cards.some(({ code, empty }) => !empty && !everydayCards.includes(code)) ||
  timeline.some(({ category }) => category !== 'profile')
