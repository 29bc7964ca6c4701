import { computed } from 'vue'
import { GoalStatus } from '@/contract/records/vocabulary'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { hasCycleData } from '@/foundation/health/cycleEntries'
import { type OverviewCardChoice, overviewCardChoices } from './overviewCardRegistry'
import { provideCurrentReadiness } from '@/features/health/readiness/currentReadiness'
import { hasTrainingStatusCard, isTrainingStatusCard } from '@/features/insights/status/trainingStatusCards'
import {
  energyBalanceFacts,
  hasHomeContent,
  type HomeSectionFacts,
  hasWeekReviewContent,
  mostHomeGoals,
  overviewSectionAvailable,
} from './homeSections'
import { stressMarkers } from './stressMarkers'
import { useTodayPlan } from './useTodayPlan'

export interface HomeCard extends OverviewCardChoice {
  readonly empty: boolean
}

/** The cards that the home screen can offer, and whether it has anything to tell at all. */
export function useHomeOverview() {
  const { state } = useCompanionStore()
  const plan = useTodayPlan()
  const readiness = provideCurrentReadiness()
  return computed(() => {
    const workspace = state.bootstrap?.workspace
    if (!workspace) return { cards: [], hasContent: false }
    const { current, program, weekReview, timeline, body, goals } = workspace
    const energy = energyBalanceFacts(current.energy)
    const facts: HomeSectionFacts = {
      hasWeekReview: hasWeekReviewContent(weekReview),
      hasPregnancyProgress: current.pregnancy !== null,
      hasProgram: program !== null,
      hasPlannedItems: Boolean(
        plan.value.next ?? [...plan.value.completed, ...plan.value.inactive, ...plan.value.tomorrow][0],
      ),
      mealCount: current.nutritionToday?.mealsRecorded ?? 0,
      goalCount: Math.min(mostHomeGoals, goals.filter(({ status }) => status === GoalStatus.Active).length),
      hasSleepDuration: body.labs.some(({ code }) => code === 'sleep_duration'),
      hasEnergyEstimate: readiness.available.value,
      stressMarkerCount: stressMarkers(workspace).length,
      energy,
      careCount: current.nextCare.length,
      bodyContextCount: current.bodyContext.length,
      recentCount: timeline.length,
    }
    const { cycle } = body
    const isEmpty = (code: string) => {
      if (code === 'cycle') return !hasCycleData(cycle)
      if (isTrainingStatusCard(code)) return !hasTrainingStatusCard(current.trainingStatus ?? undefined, code)
      return !overviewSectionAvailable(code, facts)
    }
    const cards: HomeCard[] = overviewCardChoices(current.sections, program !== null, cycle !== null).map((card) => ({
      ...card,
      empty: isEmpty(card.code),
    }))
    return { cards, hasContent: hasHomeContent(cards, energy, timeline) }
  })
}
