/*
 * Decides from the workspace what the home screen has to show. homeSectionFacts boils the
 * workspace down to flags and counts, and overviewSectionAvailable lets a registered card judge by
 * these whether it has content. hasHomeContent answers for the whole screen: intake or activity, a
 * filled card beyond the everyday ones, or a timeline entry other than a profile one is enough.
 */
import type { EnergyBalance } from '@/contract/reads/energyBalance'
import type { WeekReview } from '@/contract/reads/weekReview'
import { GoalStatus } from '@/contract/records/vocabulary'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { energyBalance } from '@/foundation/estimates/energyBalance'
import { registeredCard } from './overviewCardRegistry'
import { stressMarkers } from './stressMarkers'

/**
 * Upper limit for goalCount below: five active goals count as three.
 */
export const mostHomeGoals = 3

export interface EnergyFacts {
  readonly hasIntake: boolean
  readonly hasActive: boolean
  readonly hasResting: boolean
  readonly hasBalance: boolean
}

/**
 * Missing energy data makes all four flags false, so callers need no check of their own. A balance
 * is worked out only when there is data to work with.
 */
export function energyBalanceFacts(energy: EnergyBalance | null | undefined): EnergyFacts {
  return {
    hasIntake: Boolean(energy?.consumed),
    hasActive: Boolean(energy?.active),
    hasResting: Boolean(energy?.baseline),
    hasBalance: Boolean(energy && energyBalance(energy).balance),
  }
}

/**
 * A day with zero steps counts as content, because only null means that no steps are known.
 */
export const hasWeekReviewContent = (review: WeekReview | null | undefined): boolean =>
  Boolean(review && (review.activities.length > 0 || review.days.some(({ steps }) => steps !== null)))

/** What there is to show today. What a card needs to know beyond this is added here. */
export const homeSectionFacts = (
  workspace: SnapshotWorkspace,
  { hasPlannedItems, hasEnergyEstimate }: { readonly hasPlannedItems: boolean; readonly hasEnergyEstimate: boolean },
) => {
  const { current, program, weekReview, timeline, body, goals } = workspace
  // Two of the facts are passed in, as the workspace alone does not supply them here. Missing
  // nutrition for today counts as no meals, and goals count only while active.
  return {
    hasWeekReview: hasWeekReviewContent(weekReview),
    hasPregnancyProgress: current.pregnancy !== null,
    hasProgram: program !== null,
    hasPlannedItems,
    mealCount: current.nutritionToday?.mealsRecorded ?? 0,
    goalCount: Math.min(mostHomeGoals, goals.filter(({ status }) => status === GoalStatus.Active).length),
    hasSleepDuration: body.labs.some(({ code }) => code === 'sleep_duration'),
    hasEnergyEstimate,
    stressMarkerCount: stressMarkers(workspace).length,
    energy: energyBalanceFacts(current.energy),
    careCount: current.nextCare.length,
    bodyContextCount: current.bodyContext.length,
    recentCount: timeline.length,
  }
}
/**
 * Derived from the function, so a fact added there reaches the cards' checks without a second
 * declaration.
 */
export type HomeSectionFacts = ReturnType<typeof homeSectionFacts>

/**
 * A card is held back only if its own check says no. A code that is not registered, or a card
 * without a check, counts as available.
 */
export const overviewSectionAvailable = (code: string, facts: HomeSectionFacts): boolean =>
  registeredCard(code)?.hasContent?.(facts) ?? true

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
