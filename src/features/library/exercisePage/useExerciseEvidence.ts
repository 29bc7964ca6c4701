/*
 * Reads an exercise's evidence through the store and wraps two of the store's writes so that they
 * answer only after a fresh read. The loader holds the data and the failure, and the returned
 * values are derived from it.
 */
import { computed } from 'vue'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { useLoader } from '@/foundation/async/useLoader'

/** All that the server has recorded of an exercise, and the writes after which it is read again. */
export function useExerciseEvidence(exerciseCode: () => string, enabled: () => boolean) {
  const store = useCompanionStore()
  const loader = useLoader(() => store.loadExerciseEvidence(exerciseCode()), {
    key: exerciseCode,
    // A new snapshot object counts as a new version.
    version: () => store.state.bootstrap,
    enabled,
  })

  async function reload(): Promise<void> {
    if (enabled()) await loader.reload()
  }

  const thenReload =
    <Command, Answer>(write: (command: Command) => Promise<Answer>) =>
    async (command: Command) => {
      // A rejected write goes straight to the caller, without a reload.
      const answer = await write(command)
      await reload()
      return answer
    }

  // After a failed read the evidence is undefined, even if the loader still holds older data.
  return {
    evidence: computed(() => (loader.failed ? undefined : loader.data)),
    failed: computed(() => loader.failed),
    reload,
    changeProject: thenReload(store.changeExerciseProject.bind(store)),
    recordExercise: thenReload(store.recordExercise.bind(store)),
  }
}
