import { useDocumentVisibility } from '@vueuse/core'
import { type Ref, watch } from 'vue'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { takeOverEnd } from '@/features/recording/workout/passOnEnd'
import { type WorkoutResume, workoutStorageKey } from '@/features/recording/workout/workoutResume'

/** Another device may end the workout that is shown here: each news of the account asks, and each return to the app. */
export function useEndElsewhere(workout: Readonly<Ref<WorkoutResume | null>>): void {
  const { state, workouts } = useCompanionStore()
  const visibility = useDocumentVisibility()
  watch(
    [() => state.ready && state.connected && visibility.value === 'visible', () => state.bootstrap?.syncCursor],
    ([isAwake]) => {
      if (isAwake && workout.value && state.bootstrap)
        void takeOverEnd(workouts, workoutStorageKey(state.bootstrap.account.id), workout.value.sessionId)
    },
    { immediate: true },
  )
}
