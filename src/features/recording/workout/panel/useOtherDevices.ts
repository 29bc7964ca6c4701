import { useDocumentVisibility, useIntervalFn } from '@vueuse/core'
import { watch } from 'vue'
import type { WorkoutSessionController } from '../session/workoutSessionController'

const readInterval = 15_000

/** Takes over what other devices do with the workout, which only the server tells. The result does so now. */
export function useOtherDevices(controller: WorkoutSessionController, isOpen = () => true): () => void {
  const visibility = useDocumentVisibility()

  function follow(): void {
    // In a conflict, a copy from earlier may hold nothing of this device's own.
    const isFree = controller.idle || (controller.conflict && !controller.busy)
    if (isOpen() && isFree && visibility.value === 'visible') void controller.reload(!controller.hasUnsentWork)
  }

  watch([visibility, () => controller.conflict], follow)
  useIntervalFn(follow, readInterval)
  return follow
}
