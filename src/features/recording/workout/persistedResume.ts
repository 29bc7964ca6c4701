import { computed, type ComputedRef, onScopeDispose, ref } from 'vue'
import { parseWorkoutResume, type WorkoutResume } from './workoutResume'

/** Raised by the live workout whenever it has stored itself: a window does not hear of its own writes. */
export const persistedResumeVersion = ref(0)

/** The stored workout that is under way, in this window or another one. */
export function usePersistedResume(storageKey: () => string | null | undefined): ComputedRef<WorkoutResume | null> {
  const changesElsewhere = ref(0)
  const count = () => void (changesElsewhere.value += 1)
  window.addEventListener('storage', count)
  onScopeDispose(() => window.removeEventListener('storage', count))

  return computed(() => {
    void changesElsewhere.value
    void persistedResumeVersion.value
    const key = storageKey()
    if (!key) return null
    try {
      return parseWorkoutResume(localStorage.getItem(key))
    } catch {
      return null
    }
  })
}
