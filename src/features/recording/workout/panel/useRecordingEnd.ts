import { watch } from 'vue'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { isLiveWorkout } from '@/contract/workouts/workoutParts'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import { routeRecordingOf, releaseRecordingsOf, strandRecordingOf } from './routeRecorder'
import type { WorkoutScreen } from './workoutScreen'

/** Looks after a phone recording whose workout ends without a save from the recorder's screen. */
export function useRecordingEnd(
  { controller, recorder }: WorkoutScreen,
  startAgain: (source: WorkoutStartSource) => void,
): void {
  if (!recorder) return

  // Without a signal a discard takes long. Should it be refused, the recorder's screen starts the source again.
  watch(
    () => controller.discardPending,
    (discards) => {
      const { session } = controller
      if (
        discards &&
        session?.exercises.some((exercise) => routeRecordingOf(recorder.storageKey, session, exercise).read())
      )
        void recorder.source.stop()
    },
  )

  watch(
    () => controller.session,
    (session, before) => {
      if (!session || isLiveWorkout(session) || session.sessionId !== before?.sessionId || !isLiveWorkout(before))
        return
      // A recording that began without a signal looks unstarted elsewhere, and gives way to any workout started there.
      const wasUnknown =
        session.status === WorkoutStatus.Discarded && session.exercises.every(({ recording }) => !recording)
      if (!wasUnknown) releaseRecordingsOf(before, recorder)
      else if (strandRecordingOf(before, recorder)) startAgain(before.source)
    },
    // After the discard of this device has been dealt with.
    { flush: 'post' },
  )
}
