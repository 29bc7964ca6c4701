import { computed } from 'vue'
import { useRouter } from 'vue-router'
import { useAccountScope } from '@/core/account/useAccountScope'
import { useAssistantDiscussion } from '@/core/assistant/assistantDiscussion'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { mealLink } from '../routes'
import type { RecordedMeal } from './review/mealReviewDraft'

/** What a page hands to a composer of the signed-in person's meals. A saved meal opens in the history. */
export function useMealRecording() {
  const store = useCompanionStore()
  const router = useRouter()
  const scope = useAccountScope()
  const handoff = useAssistantDiscussion()?.handoff
  const now = () => store.guidedSessionInstant()
  const onRecorded = ({ recordId }: RecordedMeal) => void router.push(mealLink(String(recordId)))
  return {
    composing: computed(() => ({ preferenceScope: scope.value, handoff, now, onRecorded })),
    timezone: computed(() => store.state.bootstrap?.timezone ?? 'UTC'),
    recordMeal: store.recordMeal,
  }
}
