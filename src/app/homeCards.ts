import type { OverviewCardCode } from '@/features/today/home/overviewCardRegistry'
import type { LoadComponent } from './startup/lazyPages'

/** A card takes no properties: it reads what it shows from the store. */
export const homeCardLoaders: Readonly<Partial<Record<OverviewCardCode, LoadComponent>>> = {
  next_plan: () => import('@/features/today/home/NextPlanCard.vue'),
  goals_summary: () => import('@/features/today/home/GoalsSummaryCard.vue'),
  orientation: () => import('@/features/today/home/OrientationCard.vue'),
  care: () => import('@/features/today/home/CareCard.vue'),
  recent_updates: () => import('@/features/today/home/RecentUpdatesCard.vue'),
  week_review: () => import('@/features/today/home/WeekReviewCard.vue'),
  stress: () => import('@/features/health/measurements/StressCard.vue'),
  body_context: () => import('@/features/health/measurements/BodyContextCard.vue'),
}
