import { useRafFn } from '@vueuse/core'
import { type Ref, ref, watch } from 'vue'

// A little under a thirtieth of a second: two frames of a 60 Hz screen may fall just short of it.
const shortestGapMs = 1000 / 30 - 1

/** The place in a rep from 0 to 1, read at most 30 times a second while playing, and 0 otherwise. */
export function useRepPhase(playing: () => boolean, phaseAt: (frameTime: number) => number): Readonly<Ref<number>> {
  const phase = ref(0)
  let updatedAt = -Infinity
  const frames = useRafFn(
    ({ timestamp }) => {
      if (timestamp - updatedAt < shortestGapMs) return
      updatedAt = timestamp
      phase.value = phaseAt(timestamp)
    },
    { immediate: false },
  )
  watch(
    playing,
    (on) => {
      if (on) return frames.resume()
      frames.pause()
      phase.value = 0
    },
    { immediate: true },
  )
  return phase
}
