import { deviceStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'
import { endingOf, isUnheard, type StoredEnding } from './session/workoutEnding'
import type { WorkoutPort } from './session/workoutSessionController'

/** A workout that was finished or discarded, and a start that was called off or lost its page. */
function hasUnheardEnd(text: string): boolean {
  const stored: StoredEnding = JSON.parse(text)
  return stored.pending?.action === 'start' || isUnheard(endingOf(stored))
}

/** The app may have been closed before the server heard how a workout ended. Never fails. */
export async function passOnEnd(port: WorkoutPort, storageKey: string): Promise<void> {
  try {
    if (!hasUnheardEnd(storedText(storageKey).read() ?? '{}')) return
    const { workoutSessionFor } = await import('./session/workoutSessionFor')
    const controller = workoutSessionFor(port, deviceStorage(), storageKey)
    await controller.open()
    await controller.retry()
  } catch {
    // The next workout passes it on before it starts.
  }
}
