import { defineSessionStage, type RegisteredSessionStage } from '@/features/recording/stages/sessionStage'
import {
  activitySetupStage,
  climbingReviewStage,
  climbingSetupStage,
  effortStage,
} from '@/features/recording/stages/stageDefinitions'
import { onDemand } from '@/foundation/kit/feedback/onDemand'

/** The questions before a recording starts and when it is saved, each with its page, in the order of asking. */
export const sessionStages: readonly RegisteredSessionStage[] = [
  defineSessionStage(
    activitySetupStage,
    onDemand(() => import('@/features/endurance/recorder/screen/ActivitySetupStage.vue')),
  ),
  defineSessionStage(
    climbingSetupStage,
    onDemand(() => import('@/features/climbing/sessions/recording/ClimbingSetupStage.vue')),
  ),
  defineSessionStage(
    climbingReviewStage,
    onDemand(() => import('@/features/climbing/sessions/recording/ClimbingReviewStage.vue')),
  ),
  defineSessionStage(
    effortStage,
    onDemand(() => import('@/features/recording/stages/SessionEffortStage.vue')),
  ),
]
