import { deviceStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'
import type { WorkoutPort } from './session/workoutSessionController'

/** The app may have been closed before the server heard that a workout was discarded. Never fails. */
export async function passOnDiscard(port: WorkoutPort, storageKey: string): Promise<void> {
  if (!storedText(storageKey).read()?.includes('"discardPending":true')) return
  try {
    const { workoutSessionFor } = await import('./session/workoutSessionFor')
    const controller = workoutSessionFor(port, deviceStorage(), storageKey)
    await controller.open()
    await controller.retry()
  } catch {
    // The next workout passes it on before it starts.
  }
}
