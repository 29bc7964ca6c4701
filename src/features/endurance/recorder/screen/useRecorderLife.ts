/*
 * Ties a recorder to its screen: it is restored once on mount, polled each second while the page
 * is visible, and disposed of together with the cue player when the scope ends. The `restored`
 * flag holds back polls, GPS checks and cues until the stored state is back. Two further watchers
 * warm up the GPS during setup and sound a cue when the guided step changes.
 */
import { useDocumentVisibility, useEventListener, useIntervalFn } from '@vueuse/core'
import { computed, onMounted, onScopeDispose, ref, watch } from 'vue'
import { EnduranceStepActivity } from '@/contract/endurance/endurancePrescription'
import { GuidedCuePlayer } from '@/foundation/timing/guidedCuePlayer'
import { preconnectMaps } from '@/features/endurance/maps/mapLibrary'
import type { ActivitySetup } from './activitySetup'

/** Restores the recording and keeps it up to date while its screen is shown; it goes on without the screen. */
export function useRecorderLife({ recorder, source }: ActivitySetup) {
  const restored = ref(false)
  const visibility = useDocumentVisibility()
  const isShown = computed(() => restored.value && visibility.value === 'visible')
  const cues = new GuidedCuePlayer()
  const checkGps = () => isShown.value && void recorder.checkSetupGps()

  onMounted(async () => {
    await recorder.restore()
    restored.value = true
    // A focus or visibility event during the restore has been ignored, so the check is made here
    // once.
    checkGps()
  })
  onScopeDispose(() => {
    cues.dispose()
    recorder.dispose()
  })

  useEventListener('focus', checkGps)
  useIntervalFn(() => isShown.value && recorder.live && void recorder.poll(), 1000)
  watch(visibility, async () => {
    // For a hidden page `checkGps` does nothing either, so this branch acts only when the page is
    // visible and no recording is live.
    if (!isShown.value || !recorder.live) return checkGps()
    await recorder.syncLocation()
    await recorder.poll()
  })

  watch(
    () => isShown.value && recorder.inSetup && recorder.recordsRoute && !recorder.screenOffGpsRestricted,
    (isAboutToStart, _, onEnd) => {
      if (!isAboutToStart) return
      // A cold receiver only takes longer to find the first position.
      const warm = (enabled: boolean) => void source?.warmGps?.(enabled).catch(() => {})
      const removeHint = preconnectMaps()
      warm(true)
      // Runs when the condition turns false and also when the scope ends, so the receiver is not
      // left warm after the screen is gone.
      onEnd(() => {
        removeHint()
        warm(false)
      })
    },
  )

  watch(
    [() => recorder.progress?.index, () => recorder.progress?.complete],
    ([index, complete], [before, wasComplete]) => {
      // Without a previous index the progress has only just appeared, which is no change of step
      // and gets no cue.
      if (recorder.status !== 'recording' || !restored.value || index === undefined || before === undefined) return
      const moves = recorder.progress?.steps[index]?.step.activity === EnduranceStepActivity.Move
      // The finish goes first, so an update that changes both the index and the completion sounds
      // one cue, not two.
      if (complete && !wasComplete) cues.cue('finish')
      else if (index !== before) cues.cue(moves ? 'work' : 'rest')
    },
  )

  return { restored, unlockSound: () => void cues.unlock() }
}
