/*
 * Ends the live workout, by finishing or by discarding it. A finish may first want a confirmation,
 * then asks the questions before saving, and then closes the session through the controller. The
 * sound, the celebration and the callbacks don't follow that call but the watcher on
 * `controller.ended`. Callbacks gathered during the questions wait in `afterSave` until there is a
 * record id to give them.
 */
import { onScopeDispose, ref, watch } from 'vue'
import { runningActivity } from '@/contract/workouts/workoutParts'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import { useRecordCelebration } from '@/features/recording/recorded/recordCelebration'
import { type AfterSave, SessionStagePhase } from '@/features/recording/stages/sessionStage'
import { openSetCount, unstartedExercises } from '../exercises/exerciseList'
import { releaseRecordingsOf } from './routeRecorder'
import type { WorkoutSound } from './useWorkoutSound'
import type { WorkoutScreen } from './workoutScreen'

/** Finishing and discarding. */
export function useWorkoutEnd(
  { controller, live, stageBusy, stageSubject, ask, serverNow, isSingleActivity, recorder }: WorkoutScreen,
  sound: WorkoutSound,
  { onChanged, celebrate }: { onChanged: () => void; celebrate?: () => void },
) {
  const celebration = useRecordCelebration()
  const confirming = ref<'finish' | 'discard'>()
  let afterSave: AfterSave[] = []
  let disposed = false
  onScopeDispose(() => (disposed = true))

  // Whoever got the command through: the button, the returning signal or the controller's own retry.
  watch(
    () => controller.ended,
    () => {
      // The watcher also runs at once on setup, so an ending that came in before is handled too.
      const ended = controller.takeEnded()
      if (!ended) return
      if (recorder) releaseRecordingsOf(ended, recorder)
      const { recordId, status } = ended
      if (status === WorkoutStatus.Finished && !isSingleActivity.value) sound.play('finish')
      if (recordId !== undefined) {
        void celebration?.celebrate(recordId)
        // `splice(0)` empties the list as it is read, so a callback runs for one record only.
        for (const callback of afterSave.splice(0)) callback(recordId)
      }
      onChanged()
    },
    { immediate: true },
  )

  const unstartedKeys = () => (live.value ? unstartedExercises(live.value, serverNow()) : []).map(({ key }) => key)

  async function askSaveStages(): Promise<boolean> {
    stageBusy.value = true
    try {
      const clocked = live.value && runningActivity(live.value)
      if (clocked) void controller.setActivityRunning(clocked.key, false)
      // Callbacks from an earlier attempt that was called off must not run after this one.
      afterSave = []
      const subject = stageSubject()
      // What was never begun is not recorded, so there is nothing to ask about it.
      const unstarted = unstartedKeys()
      return await ask(SessionStagePhase.Save, {
        ...subject,
        exercises: subject.exercises.filter(({ key }) => !unstarted.some((other) => other === key)),
        afterSave: (callback) => afterSave.push(callback),
        celebrate,
      })
    } finally {
      stageBusy.value = false
    }
  }

  async function finish(detachPlan = false): Promise<void> {
    confirming.value = undefined
    if (stageBusy.value || !live.value || controller.closing) return
    // A finish that already waits for the server is tried again without repeating the questions.
    if (controller.finishing) return void (await controller.retry())
    // The questions can stay open for long: by the time they are answered, the screen may be gone
    // or the workout no longer live.
    if (!(await askSaveStages()) || disposed || !live.value) return
    // The unstarted keys are worked out again, since the workout and the time may have moved on
    // during the questions.
    await controller.close('finish', detachPlan, undefined, controller.visibility, unstartedKeys())
  }

  function requestFinish(): void {
    const hasOpenSets = live.value && !isSingleActivity.value && openSetCount(live.value) > 0
    if (hasOpenSets && !controller.finishing) confirming.value = 'finish'
    else void finish()
  }

  async function discard(): Promise<void> {
    confirming.value = undefined
    await controller.discard()
  }

  return { confirming, requestFinish, finish, discard }
}
