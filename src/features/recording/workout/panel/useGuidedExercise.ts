/*
 * Builds the options for the guided player from the exercise whose key is in guidedKey, and
 * decides when the player opens by itself. Opening sets that key after making the exercise
 * current, closing clears it, and the player's options follow from it. Results go back through the
 * controller under the same exercise key, after which the workout can move on to the next
 * exercise.
 */
import { computed } from 'vue'
import { isGuidedExercise } from '@/contract/workouts/guidedExercises'
import { definitionOf, hasGuidedCompletion, isSameChoice, originOf } from '@/contract/workouts/workoutParts'
import type { GuidedSessionOptions } from '@/features/climbing/guided/guidedSession'
import { guidedSettingsFromPlanItem } from '@/features/climbing/guided/plannedSettings'
import type { CurrentExercise } from './useCurrentExercise'
import type { WorkoutScreen } from './workoutScreen'

/** The exercise whose guide a link asks for; a workout's only exercise needs no naming. */
export interface WantedGuide {
  readonly exerciseCode?: string
  readonly plannedExerciseId?: number
}

/** Leading one exercise of the workout with the guided player. */
export function useGuidedExercise(
  { controller, live, serverNow, guidedKey }: WorkoutScreen,
  current: CurrentExercise,
  { storageKey, wantedGuide }: { storageKey: string; wantedGuide: () => WantedGuide | undefined },
) {
  const player = computed((): GuidedSessionOptions | undefined => {
    const session = live.value
    const exercise = session?.exercises.find(({ key }) => key === guidedKey.value)
    if (!session || !exercise || !isGuidedExercise(exercise.exerciseCode)) return undefined
    const { key, exerciseCode: code } = exercise
    const origin = originOf(session, exercise)
    // An exercise swapped for another choice must not take over the settings planned for the first
    // one.
    const planned = origin && isSameChoice(origin, exercise) ? origin : undefined
    const routine = planned?.prescription.hangboarding
    return {
      code,
      label: definitionOf(session, exercise)?.label ?? code,
      variantCode: exercise.variant,
      storageKey: `${storageKey}:${session.sessionId}:${key}`,
      preferenceScope: storageKey,
      save: (request) => controller.stageGuided(key, request),
      // Uses the server's time, not the device's clock, which may be off.
      now: () => new Date(serverNow()).toISOString(),
      initialSettings:
        routine?.settings ??
        guidedSettingsFromPlanItem(code, { ...planned?.guidedSettings, hangboard: planned?.hangboard }),
      initialHangboard: routine?.context ?? planned?.hangboard ?? undefined,
    }
  })

  function open(key: string): void {
    // Goes first, since it may move the exercise up in the workout; the key stays the same
    // wherever it lands.
    current.open(key)
    guidedKey.value = key
  }

  function offer(): void {
    const [session, wanted] = [live.value, wantedGuide()]
    if (!session || !wanted || controller.timedSet) return
    const { exercises } = session
    const { exerciseCode, plannedExerciseId } = wanted
    // The planned id is the most exact and goes first, then the code, then a workout's only
    // exercise. With two hangs of the same code, only the id can tell the second from the first.
    const exercise =
      exercises.find(
        (one) => plannedExerciseId && originOf(session, one)?.plannedExerciseInstanceId === plannedExerciseId,
      ) ??
      exercises.find((one) => one.exerciseCode === exerciseCode) ??
      (exercises.length === 1 ? exercises[0] : undefined)
    if (!exercise || !isGuidedExercise(exercise.exerciseCode)) return
    // A link that is opened again must not restart a guide already completed or bring back a
    // skipped exercise.
    if (!exercise.skipped && !hasGuidedCompletion(session, exercise)) open(exercise.key)
  }

  /** The workout may have moved on by itself while the result was saved. */
  function moveOnFrom(key: string): void {
    const exercises = live.value?.exercises ?? []
    // Counts from the exercise that was guided, not from the current one, which may be further on.
    // If its key is gone, findIndex gives -1 and the search begins at the first exercise.
    const next = exercises.slice(exercises.findIndex((one) => one.key === key) + 1).find(({ skipped }) => !skipped)
    if (next) void current.goTo(next.key)
  }

  return { player, open, offer, moveOnFrom, close: () => (guidedKey.value = undefined) }
}
