import { watch } from 'vue'
import { useCompanionStore } from '@/core/store/companionStoreKey'

/** Confirms the training item that waits to be completed, wherever the person has ticked it. */
export function useTrainingCompletion(): void {
  const store = useCompanionStore()
  const { trainingCompletion } = store
  watch(
    () => trainingCompletion.itemId,
    async (itemId) => {
      if (itemId === null) return
      try {
        await store.confirmTrainingSession(itemId)
      } finally {
        if (trainingCompletion.itemId === itemId) trainingCompletion.itemId = null
      }
    },
    { immediate: true },
  )
}
