import { deviceStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'
import type { WorkoutPort } from './session/workoutSessionController'

/** A workout that was finished or discarded, and a start that was called off or lost its page. */
const unheardEnd = /"discardPending":true|"finishing":\{|"calledOff":\["|"pending":\{"action":"start"/

/** The app may have been closed before the server heard how a workout ended. Never fails. */
export async function passOnEnd(port: WorkoutPort, storageKey: string): Promise<void> {
  if (!unheardEnd.test(storedText(storageKey).read() ?? '')) return
  try {
    const { workoutSessionFor } = await import('./session/workoutSessionFor')
    const controller = workoutSessionFor(port, deviceStorage(), storageKey)
    await controller.open()
    await controller.retry()
  } catch {
    // The next workout passes it on before it starts.
  }
}
