import { computed, watch } from 'vue'
import { originOf } from '@/contract/workouts/workoutParts'
import { defaultRestSeconds } from '@/contract/workouts/workoutRest'
import type { WorkoutExercise } from '@/contract/workouts/workoutSession'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import { clamp } from '@/foundation/numbers/statistics'
import { longestRestSeconds, RestCountdownCue, restEndingIn } from '../timers/restCountdown'
import type { WorkoutSound } from './useWorkoutSound'
import type { WorkoutScreen } from './workoutScreen'

export function useWorkoutRest({ controller, live, serverNow }: WorkoutScreen, sound: WorkoutSound) {
  const remaining = computed(() =>
    live.value && !controller.finishing ? controller.remainingRest(serverNow() - controller.clockOffset) : 0,
  )

  /** What the dial measures against: lengthening a rest makes it grow, shortening does not. */
  const measure = computed<{ anchor: string; total: number }>((before) => {
    const anchor = `${live.value?.rest?.exerciseKey}:${live.value?.rest?.setKey}`
    const earlier = before?.anchor === anchor && remaining.value > 0 ? before.total : 0
    return { anchor, total: Math.max(earlier, remaining.value) }
  })

  const cues = new RestCountdownCue(sound.play)
  const deadline = () => (live.value?.rest ? `${live.value.sessionId}:${live.value.rest.endsAt}` : null)
  // Watched also while no dial is shown, so that the measure learns of the end of a rest.
  watch([deadline, remaining, measure], ([key, seconds]) => cues.update(key, seconds), { immediate: true })

  /** Null ends the rest. */
  function set(seconds: number | null): void {
    const [lone, other] = live.value?.exercises ?? []
    const isPaused = live.value?.status === WorkoutStatus.Paused
    // Whoever rests goes on afterwards, and during a pause a rest would stand still.
    if (seconds && isPaused && lone?.activity && !other) void controller.setActivityRunning(lone.key, true)
    controller.edit((session) => (session.rest = restEndingIn(session, seconds, serverNow())))
    void controller.save()
  }

  const lengthFor = (exercise: WorkoutExercise) =>
    controller.restByExercise[exercise.exerciseCode] ??
    (live.value && originOf(live.value, exercise))?.prescription.restSeconds ??
    defaultRestSeconds

  /** Without seconds, the planned length applies again. */
  function choose({ exerciseCode }: WorkoutExercise, seconds: number | undefined): void {
    const { [exerciseCode]: _chosen, ...others } = controller.restByExercise
    const own = seconds === undefined ? {} : { [exerciseCode]: clamp(Math.round(seconds), 0, longestRestSeconds) }
    controller.remember({ restByExercise: { ...others, ...own } })
  }

  return {
    remaining,
    total: computed(() => measure.value.total),
    set,
    adjust: (seconds: number) => set(Math.max(0, remaining.value + seconds)),
    lengthFor,
    choose,
  }
}

export type WorkoutRestControl = ReturnType<typeof useWorkoutRest>
