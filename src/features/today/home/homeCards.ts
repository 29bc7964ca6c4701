import type { Component } from 'vue'
import type { OverviewCardCode } from './overviewCardRegistry'
import BodyContextCard from './BodyContextCard.vue'
import CareCard from './CareCard.vue'
import GoalsSummaryCard from './GoalsSummaryCard.vue'
import NextPlanCard from './NextPlanCard.vue'
import OrientationCard from './OrientationCard.vue'
import RecentUpdatesCard from './RecentUpdatesCard.vue'
import StressCard from './StressCard.vue'
import WeekReviewCard from './WeekReviewCard.vue'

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
