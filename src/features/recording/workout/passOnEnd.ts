import { isLiveWorkout } from '@/contract/workouts/workoutParts'
import { deviceStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'
import { endingOf, isUnheard, type StoredEnding } from './session/workoutEnding'
import type { WorkoutPort } from './session/workoutSessionController'

/** A workout that was finished or discarded, and a start that was called off or lost its page. */
function hasUnheardEnd(storageKey: string): boolean {
  const stored: StoredEnding = JSON.parse(storedText(storageKey).read() ?? '{}')
  return stored.pending?.action === 'start' || isUnheard(endingOf(stored))
}

/** The app may have been closed before the server heard how a workout ended. Never fails. */
export async function passOnEnd(port: WorkoutPort, storageKey: string): Promise<void> {
  try {
    if (!hasUnheardEnd(storageKey)) return
    const { workoutSessionFor } = await import('./session/workoutSessionFor')
    const controller = workoutSessionFor(port, deviceStorage(), storageKey)
    await controller.open()
    await controller.retry()
  } catch {
    // The next workout passes it on before it starts.
  }
}

/** Another device has ended the workout. What only this one has of it waits for its screen. Never fails. */
export async function takeOverEnd(port: WorkoutPort, storageKey: string, sessionId: string): Promise<void> {
  try {
    const current = await port.read(sessionId)
    // It may have been this device, which has yet to hear the answer.
    if ((current && isLiveWorkout(current)) || hasUnheardEnd(storageKey)) return
    const [{ workoutSessionFor }, { routeRecordingOf }] = await Promise.all([
      import('./session/workoutSessionFor'),
      import('./panel/routeRecorder'),
    ])
    const controller = workoutSessionFor(port, deviceStorage(), storageKey)
    await controller.open()
    const { session, busy, unsynced, hasUnsentWork } = controller
    if (session?.sessionId !== sessionId || !isLiveWorkout(session) || busy || unsynced || hasUnsentWork) return
    const isRecorded = session.exercises.some((exercise) => routeRecordingOf(storageKey, session, exercise).read())
    if (!isRecorded) await controller.reload(true)
  } catch {
    // The workout's own screen finds out.
  }
}
