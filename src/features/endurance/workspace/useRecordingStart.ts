/*
 * Runs the start of a workout from a button press to the opened workout page, and exposes its
 * progress as reactive state. A controller is loaded on demand and opened first, so that a workout
 * already under way is found before a new one is started.
 */
import { onScopeDispose, reactive } from 'vue'
import { useRouter } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import { isUnstartedRouteSession } from '@/contract/workouts/liveExercise'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { isLiveWorkout } from '@/contract/workouts/workoutParts'
import { usePersistedResume } from '@/features/recording/workout/persistedResume'
import type { WorkoutSessionController } from '@/features/recording/workout/session/workoutSessionController'
import { deviceStorage } from '@/foundation/storage/deviceStorage'
import type { SportPage } from './sportPage'

/**
 * The query asks the workout page to resume.
 */
export const liveWorkoutLink = { path: paths.workout, query: { resume: '1' } }

/** Starts a workout and opens it; one that is under way is opened instead. */
export function useRecordingStart({
  workoutRepository,
  workoutStorageKey,
}: Pick<SportPage, 'workoutRepository' | 'workoutStorageKey'>) {
  const router = useRouter()
  let controller: WorkoutSessionController | undefined
  let isLeft = false
  // A start may still be waiting when the page goes; the flag keeps it from navigating afterwards.
  onScopeDispose(() => {
    isLeft = true
    void controller?.leaveStart()
  })
  const recording = reactive({
    starting: false,
    failed: false,
    underWay: usePersistedResume(() => workoutStorageKey),
    start,
  })

  async function start(source: () => WorkoutStartSource): Promise<void> {
    // A second press during a start is ignored.
    if (recording.starting) return
    recording.starting = true
    recording.failed = false
    try {
      const { workoutSessionFor } = await import('@/features/recording/workout/session/workoutSessionFor')
      controller = workoutSessionFor(workoutRepository, deviceStorage(), workoutStorageKey)
      await controller.open()
      // Checked again after each wait, as the person may have left in the meantime.
      if (isLeft) return
      // Only the last start counts.
      controller.cancelStart()
      const { session } = controller
      const goesOn = session && isLiveWorkout(session) && !isUnstartedRouteSession(session)
      // The source is called only if nothing is under way, so its value is as late as possible.
      const isUnderWay = goesOn || (await controller.start(source()))
      if (isLeft) return
      if (isUnderWay) return void (await router.push(liveWorkoutLink))
      // It is said to have failed, so it must not begin by itself later.
      controller.cancelStart()
      recording.failed = true
    } catch {
      recording.failed = true
    } finally {
      // Runs on the early returns too, so the button can't stay locked.
      recording.starting = false
    }
  }

  return recording
}

export type RecordingStart = ReturnType<typeof useRecordingStart>
