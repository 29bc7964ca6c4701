import { useThrottleFn } from '@vueuse/core'
import { onScopeDispose, type ShallowRef, watch } from 'vue'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { completedSets, isLiveWorkout } from '@/contract/workouts/workoutParts'
import type { WorkoutSession } from '@/contract/workouts/workoutSession'
import {
  adoptStrandedRecording,
  finishStrandedRecording,
  releaseRecordingsOf,
  routeRecordingOf,
  strandRecordingOf,
} from './routeRecorder'
import type { WorkoutScreen } from './workoutScreen'

/** Until the next attempt, when the signal went before the saved workout could be read. */
const settlingInterval = 5000

/** Looks after a phone recording whose workout ends without a save from the recorder's screen. */
export function useRecordingEnd(
  { controller, recorder }: WorkoutScreen,
  requested: ShallowRef<WorkoutStartSource | undefined>,
): void {
  if (!recorder) return
  const isRecorded = (session: WorkoutSession | null) =>
    session?.exercises.some((exercise) => routeRecordingOf(recorder.storageKey, session, exercise).read()) === true

  // Without a signal a discard takes long. Should it be refused, the recorder's screen starts the source again.
  watch(
    () => controller.discardPending,
    (discards) => discards && isRecorded(controller.session) && void recorder.source.stop(),
  )

  // What another device has changed leaves the recording as it is, so there is nothing to ask the person.
  const isOverruled = () => controller.conflict && !controller.busy && isRecorded(controller.session)
  const loadSaved = async () => {
    if (!isOverruled()) return
    // A result that could not be saved would go on without its route. The recording gives it again.
    controller.edit((session) => {
      for (const exercise of session.exercises) {
        if (!routeRecordingOf(recorder.storageKey, session, exercise).read()) continue
        exercise.guide = undefined
        for (const set of exercise.sets) Object.assign(set, { values: [], completedAt: null })
      }
    })
    await controller.reload(true)
  }
  const settle = useThrottleFn(loadSaved, settlingInterval, true)
  watch(isOverruled, (overruled) => overruled && void settle(), { immediate: true })

  watch(
    [() => controller.session, () => controller.conflict] as const,
    ([session], [before, wasInConflict]) => {
      const hasEnded = before && isLiveWorkout(before) && (!session || !isLiveWorkout(session))
      if (!hasEnded || (session && session.sessionId !== before.sessionId)) return
      const hasResult = session?.exercises.some((exercise) => exercise.guide || completedSets(exercise).length > 0)
      // Another device can end the workout, but it has neither the route nor the recorder.
      if (!wasInConflict || hasResult) releaseRecordingsOf(before, recorder)
      else if (strandRecordingOf(before, recorder)) requested.value = before.source
    },
    // After the discard of this device has been dealt with.
    { flush: 'post' },
  )

  watch(
    () => !requested.value && !controller.busy && controller.pending?.action !== 'start',
    (hasSettled) => {
      if (!hasSettled) return
      const { session } = controller
      if (session && isLiveWorkout(session))
        for (const exercise of session.exercises) adoptStrandedRecording(recorder.storageKey, session, exercise)
      finishStrandedRecording(recorder)
    },
  )
  onScopeDispose(() => finishStrandedRecording(recorder))
}
