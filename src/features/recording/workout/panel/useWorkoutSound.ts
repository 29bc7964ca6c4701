import { onScopeDispose, ref, watchEffect } from 'vue'
import { type GuidedCue, GuidedCuePlayer } from '@/foundation/timing/guidedCuePlayer'
import type { WorkoutScreen } from './workoutScreen'

export function useWorkoutSound({ controller, mode, guidedKey }: WorkoutScreen) {
  const player = new GuidedCuePlayer()
  /** Sound is on, but the device gives none. */
  const unavailable = ref(false)

  // An activity without rests has nothing to sound for, and its person may be listening to music.
  watchEffect(() => (player.enabled = controller.soundEnabled && !guidedKey.value && mode.value?.kind !== 'activity'), {
    flush: 'sync',
  })
  onScopeDispose(() => player.dispose())

  /** Browsers allow sound only from a tap. */
  async function unlock(): Promise<void> {
    if (player.enabled && player.context?.state === 'running') return
    unavailable.value = player.enabled && !(await player.unlock())
  }

  async function toggle(): Promise<void> {
    controller.remember({ soundEnabled: !controller.soundEnabled })
    await unlock()
    player.cue('work')
  }

  return { unavailable, unlock, toggle, play: (cue: GuidedCue) => player.cue(cue) }
}

export type WorkoutSound = ReturnType<typeof useWorkoutSound>
