/*
 * Brings together the stored workspace, today's plan and the current readiness into the ordered
 * list of home cards. The registry gives the basic order, then featured cards move to the front in
 * the order of the service's sections. Each card is marked as empty or not, and the marked list
 * helps to decide whether the screen has content.
 */
import { computed } from 'vue'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { hasCycleData } from '@/foundation/health/cycleEntries'
import { type OverviewCardChoice, overviewCardChoices } from './overviewCardRegistry'
import { provideCurrentReadiness } from '@/features/health/readiness/currentReadiness'
import { hasTrainingStatusCard, isTrainingStatusCard } from '@/features/insights/status/trainingStatusCards'
import { hasHomeContent, homeSectionFacts, overviewSectionAvailable } from './homeSections'
import { useTodayPlan } from './useTodayPlan'

export interface HomeCard extends OverviewCardChoice {
  /**
   * An empty card stays in the list; this only marks it.
   */
  readonly empty: boolean
}

/** What the programme puts first stands first, in its order. */
function programFirst(
  cards: readonly OverviewCardChoice[],
  sections: readonly { readonly code: string }[],
): OverviewCardChoice[] {
  // A section without a featured card on offer yields an empty list, which `flatMap` drops.
  const featured = sections.flatMap(({ code }) => cards.find((card) => card.featured && card.code === code) ?? [])
  // `includes` compares by identity, which works because `featured` holds the very objects of
  // `cards`.
  return [...featured, ...cards.filter((card) => !featured.includes(card))]
}

/** The cards that the home screen can offer, and whether it has anything to tell at all. */
export function useHomeOverview() {
  const store = useCompanionStore()
  const plan = useTodayPlan()
  const readiness = provideCurrentReadiness()
  return computed(() => {
    const { workspace } = store.state.bootstrap ?? {}
    if (!workspace) return { cards: [], hasContent: false }
    const { current, program, timeline, body } = workspace
    const { next, completed, inactive, tomorrow } = plan.value
    // `later` needs no look, as it has items only when `next` exists. A day with nothing but
    // completed, inactive or tomorrow's items still counts as planned.
    const facts = homeSectionFacts(workspace, {
      hasPlannedItems: Boolean(next ?? [...completed, ...inactive, ...tomorrow][0]),
      hasEnergyEstimate: readiness.available.value,
    })
    const { cycle } = body
    // The cycle and training-status cards have no `hasContent` in the registry, so their features'
    // rules are asked before the general one.
    const isEmpty = (code: string) => {
      if (code === 'cycle') return !hasCycleData(cycle)
      if (isTrainingStatusCard(code)) return !hasTrainingStatusCard(current.trainingStatus ?? undefined, code)
      return !overviewSectionAvailable(code, facts)
    }
    // A cycle of null removes its card altogether; a cycle without data keeps the card but marks
    // it as empty.
    const choices = overviewCardChoices(current.sections, program !== null, cycle !== null)
    const cards = programFirst(choices, current.sections).map((card): HomeCard => ({
      ...card,
      empty: isEmpty(card.code),
    }))
    return { cards, hasContent: hasHomeContent(cards, facts.energy, timeline) }
  })
}
