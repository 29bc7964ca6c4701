/*
 * Changes, times and completes the sets of the live workout. Edits go into the controller's
 * working copy first and are saved afterwards, at once or soon. Completing by tap and completing
 * by timer both run through `follow`, which moves the workout on and sounds the rest. A timed set
 * lives in the controller as `timedSet`: starting puts it there, reports replace it, and
 * completing does nothing without it.
 */
import { definitionOf, originOf, runningActivity } from '@/contract/workouts/workoutParts'
import { clearStaleRest } from '@/contract/workouts/workoutRest'
import type { WorkoutExercise } from '@/contract/workouts/workoutSession'
import { useUndoOffer } from '@/foundation/kit/feedback/useUndoOffer'
import { restoreUndoneSet, type SetChange, type WorkoutSetUndo } from '../exercises/setUndo'
import { type TimedSet, timedSetSpec } from '../timers/timedSet'
import { TimedSetClock } from '../timers/timedSetClock'
import type { CurrentExercise } from './useCurrentExercise'
import type { WorkoutSound } from './useWorkoutSound'
import type { WorkoutScreen } from './workoutScreen'

/** Editing, timing and completing sets. */
export function useSetWork(
  { controller, live, locks, serverNow }: WorkoutScreen,
  current: CurrentExercise,
  sound: WorkoutSound,
) {
  const exerciseOf = (exerciseKey: string) => live.value?.exercises.find(({ key }) => key === exerciseKey)

  const undo = useUndoOffer<WorkoutSetUndo>((offer) => {
    const restored = controller.edit((session) => {
      const isRestored = restoreUndoneSet(session, offer, serverNow())
      session.rest = clearStaleRest(session).rest
      return isRestored
    })
    if (restored) void controller.save()
  })

  function update(edited: WorkoutExercise, saveNow: boolean, change?: SetChange): void {
    const before = exerciseOf(edited.key)
    if (!before || !live.value) return
    // Made before the edit, because the offer must hold the exercise and the rest as they were.
    if (change) undo.offer({ ...change, exercise: before, rest: live.value.rest })
    controller.edit((session) => {
      session.exercises = session.exercises.map((exercise) => (exercise.key === edited.key ? edited : exercise))
      session.rest = clearStaleRest(session).rest
    })
    // Only the edit that settles a climbing exercise moves on. Changes to one that was settled
    // before take the ordinary ways of saving below.
    if (current.isClimbing(edited) && current.isSettled(edited) && !current.isSettled(before)) {
      void (edited.activity?.runningSince ? controller.setActivityRunning(edited.key, false) : controller.save())
      current.moveOn(edited.key, false)
    } else if (saveNow || edited.skipped) void controller.save()
    else controller.saveSoon()
  }

  /** The working copy has the completion at once, so the workout moves on without waiting for the server. */
  async function follow(deliver: () => Promise<boolean>, exerciseKey: string, setKey: string): Promise<void> {
    // `deliver` has to run before the set is looked up, since it is what brings `completedAt` into
    // the working copy. If the set still lacks it, the workout stays where it is.
    const delivery = controller.together(() => {
      const underWay = deliver()
      const set = exerciseOf(exerciseKey)?.sets.find(({ key }) => key === setKey)
      if (set?.completedAt) current.moveOn(exerciseKey, true)
      return underWay
    })
    if (await delivery) sound.play('rest')
  }

  async function complete(exerciseKey: string, setKey: string): Promise<void> {
    if (!live.value) return
    current.open(exerciseKey)
    await follow(() => controller.completeSet(exerciseKey, setKey), exerciseKey, setKey)
  }

  function startTimer(exerciseKey: string, setKey: string): void {
    const [session, exercise] = [live.value, exerciseOf(exerciseKey)]
    const definition = session && exercise && definitionOf(session, exercise)
    // A running activity clock keeps a set timer from starting, and so do locked sets, which
    // include the case of a set already being timed.
    if (!session || !exercise || !definition || locks.value.sets || runningActivity(session)) return
    current.open(exerciseKey)
    const spec = timedSetSpec(
      definition,
      exercise,
      setKey,
      originOf(session, exercise),
      true,
      controller.repetitionSeconds(definition),
    )
    if (!spec) return
    controller.edit((copy) => (copy.rest = null))
    const clock = new TimedSetClock(spec, Date.now).snapshot()
    // The fresh id marks this run of the timer, so that `report` can tell it from an earlier run
    // of the same set.
    controller.remember({
      timedSet: { ...spec, id: crypto.randomUUID(), sessionId: session.sessionId, exerciseKey, setKey, clock },
    })
  }

  const timer = {
    start: startTimer,
    report(timedSet: TimedSet): void {
      // A late report from a timer that was cancelled or replaced would otherwise bring it back.
      if (timedSet.id === controller.timedSet?.id) controller.remember({ timedSet })
    },
    cancel: () => controller.remember({ timedSet: null }),
    async complete(seconds: number): Promise<void> {
      const { timedSet } = controller
      if (!timedSet) return
      await follow(() => controller.completeTimedSet(seconds), timedSet.exerciseKey, timedSet.setKey)
    },
  }

  return { undo, update, complete, timer }
}
