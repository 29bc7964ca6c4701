import type { Component } from 'vue'
import type { OverviewCardCode } from '@/features/today/home/overviewCardRegistry'
import BodyContextCard from '@/features/today/home/BodyContextCard.vue'
import CareCard from '@/features/today/home/CareCard.vue'
import GoalsSummaryCard from '@/features/today/home/GoalsSummaryCard.vue'
import NextPlanCard from '@/features/today/home/NextPlanCard.vue'
import OrientationCard from '@/features/today/home/OrientationCard.vue'
import RecentUpdatesCard from '@/features/today/home/RecentUpdatesCard.vue'
import StressCard from '@/features/today/home/StressCard.vue'
import WeekReviewCard from '@/features/today/home/WeekReviewCard.vue'

/** What each card of the home screen shows; a registered card without an entry here is not offered. */
export const homeCards: Readonly<Partial<Record<OverviewCardCode, Component>>> = {
  next_plan: NextPlanCard,
  goals_summary: GoalsSummaryCard,
  orientation: OrientationCard,
  stress: StressCard,
  care: CareCard,
  body_context: BodyContextCard,
  recent_updates: RecentUpdatesCard,
  week_review: WeekReviewCard,
}
