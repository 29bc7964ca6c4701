import { defineAsyncComponent } from 'vue'
import { defineSessionStage, type RegisteredSessionStage } from '@/features/recording/stages/sessionStage'
import {
  activitySetupStage,
  climbingReviewStage,
  climbingSetupStage,
  effortStage,
} from '@/features/recording/stages/stageDefinitions'

/** The questions before a recording starts and when it is saved, each with its page, in the order of asking. */
export const sessionStages: readonly RegisteredSessionStage[] = [
  defineSessionStage(
    activitySetupStage,
    defineAsyncComponent(() => import('@/features/endurance/recorder/screen/ActivitySetupStage.vue')),
  ),
  defineSessionStage(
    climbingSetupStage,
    defineAsyncComponent(() => import('@/features/climbing/sessions/recording/ClimbingSetupStage.vue')),
  ),
  defineSessionStage(
    climbingReviewStage,
    defineAsyncComponent(() => import('@/features/climbing/sessions/recording/ClimbingReviewStage.vue')),
  ),
  defineSessionStage(
    effortStage,
    defineAsyncComponent(() => import('@/features/recording/stages/SessionEffortStage.vue')),
  ),
]
