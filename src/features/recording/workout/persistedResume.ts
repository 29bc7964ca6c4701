import { useEventListener } from '@vueuse/core'
import { computed, type ComputedRef, ref } from 'vue'
import { storedText } from '@/foundation/storage/storedValue'
import { parseWorkoutResume, type WorkoutResume } from './workoutResume'

/** Raised by the live workout whenever it has stored itself: a window does not hear of its own writes. */
export const persistedResumeVersion = ref(0)

/** The stored workout that is under way, in this window or another one. */
export function usePersistedResume(storageKey: () => string | null | undefined): ComputedRef<WorkoutResume | null> {
  const changesElsewhere = ref(0)
  useEventListener('storage', () => (changesElsewhere.value += 1))

  return computed(() => {
    void changesElsewhere.value
    void persistedResumeVersion.value
    return parseWorkoutResume(storedText(storageKey()).read())
  })
}
