import { computed, type Ref, ref } from 'vue'
import { isLiveWorkout } from '@/contract/workouts/workoutParts'
import type { WorkoutSession } from '@/contract/workouts/workoutSession'
import type { SessionStagePhase, SessionStageSubject } from '@/features/recording/stages/sessionStage'
import { steadyComputed } from '@/foundation/async/steadyComputed'
import { useNow } from '@/foundation/timing/clock'
import { startedExerciseCount } from '../exercises/exerciseList'
import type { WorkoutSessionController } from '../session/workoutSessionController'
import { liveStageSubject } from './liveStageSubject'
import type { RouteRecorder } from './routeRecorder'
import { workoutLocks, workoutMode } from './workoutMode'

/** Resolves to whether the person wants to go on. */
export type AskStages = (phase: SessionStagePhase, subject: SessionStageSubject) => Promise<boolean>

/** What every part of the workout's screen stands on. */
export function useWorkoutScreen(controller: WorkoutSessionController, ask: AskStages, recorder?: RouteRecorder) {
  const tick = useNow(500)
  /** The server's time, read afresh: a rest that began since the last tick must not look longer than it is. */
  const serverNow = () => {
    const now = controller.serverNow(Math.max(tick.value, Date.now()))
    // Without a signal, a workout that was finished is still here, and its clocks stand.
    return controller.finishing ? Math.min(now, Date.parse(controller.finishing.at)) : now
  }
  const live: Readonly<Ref<WorkoutSession | null>> = computed(() => {
    const { session } = controller
    return session && isLiveWorkout(session) && !controller.discardPending ? session : null
  })
  const mode = computed(
    () =>
      controller.session &&
      workoutMode(controller.session, controller.timedSet !== null, recorder && live.value !== null),
  )
  const startedCount = computed(() => (controller.session ? startedExerciseCount(controller.session, serverNow()) : 0))
  /** One of the questions before the start or the end is open. */
  const stageBusy = ref(false)

  return {
    controller,
    ask,
    serverNow,
    live,
    mode,
    isSingleActivity: computed(() => mode.value?.kind === 'activity' || mode.value?.kind === 'climbing'),
    /** A phone records this workout's route, and nothing can be added to it. */
    isRecording: computed(() => live.value?.exercises.some(({ recording }) => recording) === true),
    recorder,
    recorderStage: ref<'setup' | 'live' | 'review'>('setup'),
    startedCount,
    stageBusy,
    /** The exercise whose guided player is open. */
    guidedKey: ref<string>(),
    locks: steadyComputed(() => workoutLocks(controller, stageBusy.value, startedCount.value > 0)),
    stageSubject: () =>
      liveStageSubject(
        () => controller.session,
        (change) => controller.edit(change),
      ),
  }
}

export type WorkoutScreen = ReturnType<typeof useWorkoutScreen>
