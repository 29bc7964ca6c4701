import { defineAsyncComponent } from 'vue'
import { defineSessionStage, type RegisteredSessionStage } from '@/features/recording/stages/sessionStage'
import {
  activitySetupStage,
  climbingReviewStage,
  climbingSetupStage,
  effortStage,
} from '@/features/recording/stages/stageDefinitions'

export const sessionStageLoaders = {
  activitySetup: () => import('@/features/endurance/recorder/screen/ActivitySetupStage.vue'),
  climbingSetup: () => import('@/features/climbing/sessions/recording/ClimbingSetupStage.vue'),
  climbingReview: () => import('@/features/climbing/sessions/recording/ClimbingReviewStage.vue'),
  effort: () => import('@/features/recording/stages/SessionEffortStage.vue'),
}

/** The questions before a recording starts and when it is saved, each with its page, in the order of asking. */
export const sessionStages: readonly RegisteredSessionStage[] = [
  defineSessionStage(activitySetupStage, defineAsyncComponent(sessionStageLoaders.activitySetup)),
  defineSessionStage(climbingSetupStage, defineAsyncComponent(sessionStageLoaders.climbingSetup)),
  defineSessionStage(climbingReviewStage, defineAsyncComponent(sessionStageLoaders.climbingReview)),
  defineSessionStage(effortStage, defineAsyncComponent(sessionStageLoaders.effort)),
]
