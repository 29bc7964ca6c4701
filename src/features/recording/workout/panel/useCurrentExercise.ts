/*
 * Works out which exercise of the live workout is current and carries out each move to another
 * one. The current exercise follows from the key remembered in the controller, so every move goes
 * through remember and the rest is derived from it. A move also marks the clock as due, and a
 * watcher starts the clock of planned climbing once no rest and no editing stands in the way.
 * Reordering is an edit of the session that is saved right after.
 */
import { computed, nextTick, ref, watch } from 'vue'
import { runningActivity } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise } from '@/contract/workouts/workoutSession'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import {
  exerciseSettled,
  isPlannedClimbing,
  moveWorkoutExercise,
  nextExerciseIndex,
  supersetRoundProgress,
} from '../exercises/exerciseList'
import type { WorkoutRestControl } from './useWorkoutRest'
import type { WorkoutScreen } from './workoutScreen'

export const cardOf = (exerciseKey: string): HTMLElement | null =>
  document.querySelector<HTMLElement>(`[data-exercise-key="${exerciseKey}"]`)

/** Which exercise is being done, and how the workout moves on from it. */
export function useCurrentExercise({ controller, live, locks }: WorkoutScreen, rest: WorkoutRestControl) {
  const exercises = () => live.value?.exercises ?? []
  const isSettled = (exercise: WorkoutExercise) => live.value !== null && exerciseSettled(live.value, exercise)
  const isClimbing = (exercise: WorkoutExercise) => live.value !== null && isPlannedClimbing(live.value, exercise)

  // A remembered key wins while its exercise exists, then the first unsettled one, then the first.
  // With A settled and B and C open, that is B; with all settled, A.
  const exercise = computed(
    () =>
      exercises().find(({ key }) => key === controller.activeExerciseKey) ??
      exercises().find((one) => !isSettled(one)) ??
      exercises()[0],
  )
  // An empty workout gives no key, and the one remembered before stays. Writing only on a change
  // keeps the watcher below from repeating itself.
  function remember(key: string | undefined): void {
    if (key && key !== controller.activeExerciseKey) controller.remember({ activeExerciseKey: key })
  }
  watch(() => exercise.value?.key, remember, { immediate: true })

  /** Planned climbing that is to be done now, and whose clock stands. */
  const waitingClimb = computed(() => {
    const current = exercise.value
    return current && isClimbing(current) && !isSettled(current) && !current.activity?.runningSince
      ? current
      : undefined
  })
  // A request that outlasts a rest or an edit: it stays true until the clock may start.
  const clockDue = ref(false)
  const mayStartClock = () => clockDue.value && !locks.value.editing && rest.remaining.value === 0
  watch(mayStartClock, (may) => {
    if (!may) return
    // The request is used up even if no clock starts below, so it cannot start one later by
    // surprise.
    clockDue.value = false
    const isFree = live.value?.status === WorkoutStatus.Active && !runningActivity(live.value)
    if (isFree && waitingClimb.value) void controller.setActivityRunning(waitingClimb.value.key, true)
  })

  async function goTo(key: string): Promise<void> {
    remember(key)
    // Lets the cards render for the new exercise before one is looked up and scrolled to.
    await nextTick()
    clockDue.value = true
    cardOf(key)?.scrollIntoView({
      block: 'start',
      behavior: matchMedia('(prefers-reduced-motion: reduce)').matches ? 'auto' : 'smooth',
    })
  }

  /** An exercise that is begun out of turn moves up to be the next one to do. */
  function open(key: string): void {
    const position = exercises().findIndex((one) => one.key === key)
    const opened = exercises()[position]
    if (!opened || key === exercise.value?.key) return
    const firstOpen = exercises().findIndex((one) => !isSettled(one))
    if (!isSettled(opened) && firstOpen < position && !locks.value.editing) {
      // An unsettled exercise at position 3 with the first open one at 1 moves by 1 - 3 = -2,
      // right in front of it. Settled ones are only shown, not moved.
      controller.edit((session) => moveWorkoutExercise(session, key, firstOpen - position))
      void controller.save()
    }
    void goTo(key)
  }

  function moveOn(key: string, afterCompletion: boolean): void {
    // A late call for an exercise that is no longer current must not move the person on again.
    if (!live.value || key !== exercise.value?.key) return
    const next = exercises()[nextExerciseIndex(live.value, key, isSettled, afterCompletion)]
    if (next) void goTo(next.key)
  }

  /** Takes a stored workout up where it was left. */
  function resume(): void {
    if (!live.value) return
    const clocked = runningActivity(live.value)
    // A climb can have been completed while its clock ran on; that clock is stopped before a next
    // one can be due.
    if (clocked && isClimbing(clocked) && isSettled(clocked)) void controller.setActivityRunning(clocked.key, false)
    const current = exercise.value
    if (current && isClimbing(current) && isSettled(current)) moveOn(current.key, false)
    else clockDue.value = true
  }

  function move(key: string, delta: number): void {
    // Null from the edit ends it here: no hint is marked as seen and nothing is saved.
    if (controller.edit((session) => moveWorkoutExercise(session, key, delta)) === null) return
    controller.remember({ dragHintSeen: true })
    void controller.save()
  }

  return {
    exercise,
    waitingClimb,
    round: computed(
      () => live.value && exercise.value && supersetRoundProgress(live.value, exercise.value.key, isSettled),
    ),
    isSettled,
    isClimbing,
    startClockWhenDue: () => (clockDue.value = true),
    goTo,
    open,
    moveOn,
    resume,
    move,
  }
}

export type CurrentExercise = ReturnType<typeof useCurrentExercise>
