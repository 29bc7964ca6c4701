import { defineAsyncComponent } from 'vue'
import { defineSessionStage, type RegisteredSessionStage } from '@/features/recording/stages/sessionStage'
import { effortStage } from '@/features/recording/stages/stageDefinitions'

/** The questions before a recording starts and when it is saved, each with its page, in the order of asking. */
export const sessionStages: readonly RegisteredSessionStage[] = [
  defineSessionStage(
    effortStage,
    defineAsyncComponent(() => import('@/features/recording/stages/SessionEffortStage.vue')),
  ),
]
