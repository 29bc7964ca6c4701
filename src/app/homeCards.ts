/*
 * Maps the code of each home card to a function that imports its component, so a card's code is
 * fetched only when its loader is called. The record type covers every card code but the day's
 * plan, so a new code without a loader here fails type checking.
 */
import type { OverviewCardCode } from '@/features/today/home/overviewCardRegistry'
import type { LoadComponent } from '@/foundation/kit/feedback/onDemand'

/**
 * Five codes share this loader and so show the same component. As cards get no properties, the
 * component isn't told by this map which of the five it stands for.
 */
const trainingStatusCard = () => import('@/features/insights/status/CurrentTrainingStatus.vue')

/** The cards beside the day's plan, which comes with the start. None takes properties: they read the store. */
export const homeCardLoaders: Readonly<Record<Exclude<OverviewCardCode, 'next_plan'>, LoadComponent>> = {
  energy_balance: () => import('@/features/nutrition/energy/HomeEnergyCard.vue'),
  nutrients: () => import('@/features/nutrition/today/HomeNutrientsCard.vue'),
  goals_summary: () => import('@/features/today/home/GoalsSummaryCard.vue'),
  orientation: () => import('@/features/today/home/OrientationCard.vue'),
  care: () => import('@/features/today/home/CareCard.vue'),
  recent_updates: () => import('@/features/today/home/RecentUpdatesCard.vue'),
  week_review: () => import('@/features/today/home/WeekReviewCard.vue'),
  training_status: trainingStatusCard,
  endurance_status: trainingStatusCard,
  strength_status: trainingStatusCard,
  climbing_status: trainingStatusCard,
  hangboard_status: trainingStatusCard,
  readiness: () => import('@/features/health/readiness/CurrentRecoveryCard.vue'),
  sleep: () => import('@/features/health/sleep/CurrentSleepCard.vue'),
  cycle: () => import('@/features/health/cycle/HomeCycleCard.vue'),
  stress: () => import('@/features/health/measurements/StressCard.vue'),
  body_context: () => import('@/features/health/measurements/BodyContextCard.vue'),
}
